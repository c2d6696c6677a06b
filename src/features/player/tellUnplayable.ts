import { alerts } from '#/device/alerts';
import { t } from '#/i18n';

/** Tells that the app cannot play something yet. */
export async function tellUnplayable(onClose: () => void) {
  await alerts.ask(t('mobile.Alert'), t('mobile.Coming soon'), { ok: t('standard.OK') });
  onClose();
}
