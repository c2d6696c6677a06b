import { type ReactElement, useRef } from 'react';

import { useIsFocused } from './useFocusEvents';

/**
 * Around what a screen returns. Whoever goes back sees the page slide away as it was, although what it showed is forgotten
 * by then, and nothing of it has to be drawn or taken apart before it can move.
 */
export function useAsSeen(page: ReactElement): ReactElement {
  const isLeft = useIsFocused() === false;
  const seen = useRef(page);
  if (!isLeft) seen.current = page;
  return seen.current;
}
