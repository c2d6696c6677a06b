import { useEffect } from 'react';

import { askHere } from '#/core/alerts';
import { opener } from '#/device/opener';
import { t } from '#/i18n';

/** Some content plays in another app, if the learner has that. */
export function usePlayLink(link: string | undefined, onClose: () => void) {
  useEffect(() => {
    if (!link) return;
    opener.openApp(link).then(async isOpen => {
      if (!isOpen) {
        const message = t('mobile.Unfortunate your request can’t  be satisfied');
        await askHere(t('mobile.Alert'), message, { ok: t('standard.OK') });
      }
      onClose();
    });
  }, [link]);
}
