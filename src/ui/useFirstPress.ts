import { useRef } from 'react';

/**
 * Acts on a press that comes after a while without any, so that one in a hurry does not count twice. Tells whether it has
 * acted.
 */
export function useFirstPress(onPress: () => void, quietTime: number) {
  const pressedAt = useRef(Number.NEGATIVE_INFINITY);
  return () => {
    const isFirst = Date.now() - pressedAt.current >= quietTime;
    pressedAt.current = Date.now();
    if (isFirst) onPress();
    return isFirst;
  };
}
