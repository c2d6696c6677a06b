import { t } from '#/i18n';

/** The options of a field that is answered with yes or no, by the numbers that the platform knows them by. */
export const yesAndNo = () => [
  { id: '1', label: t('standard.Yes') },
  { id: '2', label: t('standard.No') },
];
