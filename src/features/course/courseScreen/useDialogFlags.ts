import { useState } from 'react';

import { useModalDialogContext } from '#/ui/ModalDialog/ModalDialogContext';
import { type DialogFlags, noDialogYet } from './courseDialog';

export function useDialogFlags() {
  const [flags, setFlags] = useState(noDialogYet);
  const { hideModalDialog } = useModalDialogContext();
  const set = (flag: keyof DialogFlags, isVisible: boolean) =>
    setFlags(now => ({ ...now, [flag]: isVisible }));
  return {
    flags,
    show: (flag: keyof DialogFlags) => set(flag, true),
    dismiss(flag: keyof DialogFlags) {
      set(flag, false);
      hideModalDialog();
    },
  };
}
