import { t } from '#/i18n';
import { designTokens } from '#/theme/designTokens';
import { useTheme } from '#/theme/theme';
import { EmptyComments } from '../illustrations/legacyIllustrations';
import { Slate, type SlateSize } from './Slate';

export function EmptyCommentsSlate(size: SlateSize) {
  useTheme();
  const accent = designTokens.get('color_accent_primary');
  return (
    <Slate
      {...size}
      picture={<EmptyComments fill={[accent]} />}
      title={t('mobile.No comments yet')}
      titleColor={accent}
      text={t('mobile.Be the first to leave your feedback')}
      textColor={designTokens.get('color_typography_secondary')}
    />
  );
}
