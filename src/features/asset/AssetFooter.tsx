import { accessibilityProperties } from '#/core/accessibilityProperties';
import { t } from '#/i18n';
import { Button } from '#/ui/Button';
import { NewCommentButton } from '../course/comments/NewCommentButton';
import { DetailFooter } from '../course/detail/DetailFooter';

type Props = { onNewComment?: () => void; onOpen: () => void };

export const AssetFooter = ({ onNewComment, onOpen }: Props) => (
  <>
    {onNewComment && <NewCommentButton name="Asset-New-Comment" onPress={onNewComment} />}
    <DetailFooter>
      <Button.Raised
        label={t('mobile.Open this asset')}
        upperCase
        fullWidth
        {...accessibilityProperties('Asset-Bottom', t('mobile.Open this asset'))}
        onPress={onOpen}
      />
    </DetailFooter>
  </>
);
