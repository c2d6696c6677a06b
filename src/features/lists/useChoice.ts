import { useRef } from 'react';

import type { SortSpec, WidgetFilter } from './WidgetFilter';

export type Choice = { filter?: WidgetFilter; sort?: SortSpec };

/**
 * What a list shall show after a choice; without one, after those that have been made. A side sheet that was opened
 * earlier chooses, too: so a choice builds on what is shown by then, or on the last one that the platform has not answered.
 */
export function useChoice(
  entry: (Choice & { sendingRequest: boolean }) | undefined,
  atFirst: Required<Choice>,
) {
  const asked = useRef<Choice>({});
  const latest = useRef({ entry, atFirst });
  latest.current = { entry, atFirst };
  return (choice: Choice = {}): Required<Choice> => {
    const { entry: shown, atFirst: first } = latest.current;
    const current = shown?.sendingRequest ? asked.current : shown;
    const next = {
      filter: choice.filter ?? current?.filter ?? first.filter,
      sort: choice.sort ?? current?.sort ?? first.sort,
    };
    asked.current = next;
    return next;
  };
}
