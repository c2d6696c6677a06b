import { type ComponentProps, useRef, useState } from 'react';

import { Transition } from '#/device/Transition';

type Props = Omit<ComponentProps<typeof Transition>, 'from' | 'to' | 'onEnd'> & {
  isShown: boolean;
  /** Where it comes from and leaves to. */
  hidden: ComponentProps<typeof Transition>['to'];
};

/** Comes and goes, and is drawn only in between. What is shown from the start is there at once. */
export function Appearing({ isShown, hidden, ...view }: Props) {
  const [isDrawn, setDrawn] = useState(isShown);
  if (isShown && !isDrawn) setDrawn(true);
  const from = useRef(isShown ? undefined : hidden).current;
  if (!isDrawn) return null;
  return <Transition {...view} from={from} to={isShown ? {} : hidden} onEnd={() => setDrawn(isShown)} />;
}
