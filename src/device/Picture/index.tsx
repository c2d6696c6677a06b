import { Image } from 'expo-image';

import type { Picture as Contract } from './contract';

export const Picture: Contract = ({ source, style, onError, accessibilityLabel }) => (
  <Image
    source={source}
    priority="high"
    contentFit="cover"
    onError={onError}
    accessible={!!accessibilityLabel}
    accessibilityLabel={accessibilityLabel}
    style={style}
  />
);
