import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { EASINGS } from '../Transition/contract';
import type { Elevated as Contract } from './contract';

export const Elevated: Contract = ({ shadow, duration, easing, style, ...view }) => {
  const toValue = shadow.elevation;
  const [elevation] = useState(() => new Animated.Value(toValue));
  useEffect(() => {
    const curve = Easing.bezier(...EASINGS[easing]);
    Animated.timing(elevation, { toValue, duration, easing: curve, useNativeDriver: true }).start();
  }, [elevation, toValue, duration, easing]);
  return <Animated.View {...view} style={[style, { elevation }]} />;
};
