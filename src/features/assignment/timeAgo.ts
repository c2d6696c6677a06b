import { moment } from '#/i18n/dates';

/** How long a date of the platform is ago, in words. */
export const timeAgo = (date?: string | null) => (date ? moment.utc(date).local().fromNow() : '');
