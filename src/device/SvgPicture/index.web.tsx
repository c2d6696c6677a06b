import { View } from 'react-native';

import type { SvgPicture as Contract } from './contract';

const FILL = 'style="display:block;width:100%;height:100%;color:inherit"';

export const SvgPicture: Contract = ({ svg, color, style }) => (
  <View aria-hidden style={style}>
    <div
      style={{ height: '100%', color }}
      dangerouslySetInnerHTML={{ __html: svg.replace('<svg ', `<svg ${FILL} `) }}
    />
  </View>
);
