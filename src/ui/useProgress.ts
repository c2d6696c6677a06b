import { useEffect, useRef } from 'react';
import { Animated, Easing } from 'react-native';

const TIME = 150;

/**
 * A value that runs to 1 when something begins to hold, and back to 0 when it ends. For what `Transition` does not
 * move: letters and colours.
 */
export function useProgress(isOn: boolean) {
  const progress = useRef(new Animated.Value(isOn ? 1 : 0)).current;
  const wasOn = useRef(isOn);
  useEffect(() => {
    if (wasOn.current === isOn) return;
    wasOn.current = isOn;
    const easing = isOn ? Easing.out(Easing.quad) : Easing.in(Easing.quad);
    const timing = { toValue: isOn ? 1 : 0, duration: TIME, easing, useNativeDriver: false };
    Animated.timing(progress, timing).start();
  }, [isOn, progress]);
  return progress;
}
