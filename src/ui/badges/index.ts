export { BadgeIcon, type BadgeIconData } from './BadgeIcon';
export { BadgeStatus, type BadgeStatusData } from './BadgeStatus';
export type { BadgeTheme } from './badgeColors';
export {
  toBadgeIcon,
  toBadgeStatus,
  toCatalogBadgeStatus,
  toFormalBadgeStatus,
  toInformalBadgeStatus,
} from './badgeMappers';
