import { View } from 'react-native';

import { EASINGS } from '../Transition/contract';
import type { Elevated as Contract } from './contract';

export const Elevated: Contract = ({ shadow, duration, easing, style, ...view }) => {
  const transition = `box-shadow ${duration}ms cubic-bezier(${EASINGS[easing]})`;
  return <View {...view} style={[style, shadow, { transition } as object]} />;
};
