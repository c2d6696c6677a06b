import { useContext } from 'react';

import { askByItself } from './OwnAnswers';
import { PlaceContext } from './useFocusEvents';
import { useReturn } from './useReturn';

/**
 * A page may stay open for a night, while its learner goes on at a desk. When they are back it is read again, without a
 * word. One that another screen covers is read when it comes into view.
 */
export function useReadAfterReturn(read: () => void) {
  const isFocused = useContext(PlaceContext)?.isFocused;
  useReturn(wasLong => {
    if (wasLong && isFocused) askByItself(read);
  });
}
