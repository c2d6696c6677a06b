import { t } from '#/i18n';
import { accentColor } from '#/theme/colors';
import { EmptyVC } from '#/ui/illustrations/legacyIllustrations';
import { Slate, type SlateSize } from '#/ui/slates/Slate';

/** Stands in for the whole chat when the coach cannot be reached. */
export const CoachErrorSlate = (size: SlateSize) => (
  <Slate
    {...size}
    picture={<EmptyVC width={170} height={170} fill={[accentColor()]} />}
    title={t('mobile.OPS_ERROR_OCCURED_PLEASE_TRY_AGAIN')}
    titleColor={accentColor()}
  />
);
