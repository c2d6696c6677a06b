import { View } from 'react-native';
import { SvgXml } from 'react-native-svg';

import type { SvgPicture as Contract } from './contract';

export const SvgPicture: Contract = ({ svg, color, style }) => (
  <View aria-hidden style={style}>
    <SvgXml xml={svg} color={color} width="100%" height="100%" />
  </View>
);
