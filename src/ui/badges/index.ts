export { BadgeIcon, type BadgeIconData } from './BadgeIcon';
export { BadgeStatus, type BadgeStatusData } from './BadgeStatus';
export type { BadgeTheme } from './badgeColors';
export {
  nameOfBadgeIcon,
  toBadgeIcon,
  toBadgeStatus,
  toCatalogBadgeStatus,
  toFormalBadgeStatus,
  toInformalBadgeStatus,
} from './badgeMappers';
