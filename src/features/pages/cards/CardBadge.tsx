import { BadgeStatus, type BadgeStatusData } from '#/ui/badges';

/** In capitals, in the corner of a card. */
export const CardBadge = ({ badge }: { badge?: BadgeStatusData }) =>
  badge ? <BadgeStatus text={badge.text.toUpperCase()} theme={badge.theme} /> : null;
