import { t } from '#/i18n';
import { Button } from '#/ui/Button';
import { DetailSeparator } from '../DetailSection';
import { Part } from '../Part';

/** Stands at the foot of a detail screen. The name is for test automation. */
export const NewCommentButton = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <>
    <DetailSeparator />
    <Part name={name}>
      <Button.Text icon="new-comment" label={t('event_manager.New Comment')} fullWidth onPress={onPress} />
    </Part>
  </>
);
