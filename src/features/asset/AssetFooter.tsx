import { accessibilityProperties } from '#/core/accessibilityProperties';
import { NewCommentButton } from '#/features/detail/comments/NewCommentButton';
import { DetailFooter } from '#/features/detail/DetailFooter';
import { t } from '#/i18n';
import { Button } from '#/ui/Button';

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
