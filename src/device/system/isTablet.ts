import { Dimensions } from 'react-native';

/** As Android tells tablets from phones. */
const NARROWEST_TABLET = 600;

export function isTablet() {
  const { width, height } = Dimensions.get('window');
  return Math.min(width, height) >= NARROWEST_TABLET;
}
