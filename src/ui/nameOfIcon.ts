import { type TextKey, t } from '#/i18n';
import type { IconName } from '#/theme/Icons';

const NAMES: { [Icon in IconName]?: TextKey } = {
  close: 'standard._CLOSE',
  delete: 'standard.Delete',
  download: 'standard._DOWNLOAD',
  edit: 'standard.Edit',
  eye: 'standard.View',
  'eye-off': 'standard.Hide',
  send: 'standard._SEND',
  'more-vert': 'standard.Show more',
};

/** What a screen reader says of a button that shows nothing else. */
export const nameOfIcon = (icon: IconName) => {
  const key = NAMES[icon];
  return key ? t(key) : icon;
};
