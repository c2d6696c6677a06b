import { inCapitals } from '#/i18n';
import { BadgeStatus, type BadgeStatusData } from '#/ui/badges';

/** In capitals, in the corner of a card. */
export const CardBadge = ({ badge }: { badge?: BadgeStatusData }) =>
  badge ? <BadgeStatus text={inCapitals(badge.text)} theme={badge.theme} /> : null;
