import { useState } from 'react';

import { type DialogFlags, noDialogYet } from './courseDialog';

export function useDialogFlags() {
  const [flags, setFlags] = useState(noDialogYet);
  const set = (isVisible: boolean) => (flag: keyof DialogFlags) =>
    setFlags(now => ({ ...now, [flag]: isVisible }));
  return { flags, show: set(true), dismiss: set(false) };
}
