import { AccessibilityInfo, Keyboard } from 'react-native';
import type { MoveFocus } from './contract';

/** Android goes back by itself. */
export const moveFocus: MoveFocus = view => {
  Keyboard.dismiss();
  AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
  return () => {};
};
