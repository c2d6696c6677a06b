import { StyleSheet, View } from 'react-native';

/**
 * The last part of a layer that swallows presses ("box-only"). A browser needs it: there, what is in a "box-none" part
 * of the layer would take them all the same.
 */
export const PressShield = ({ presses }: { presses: 'auto' | 'none' | 'box-only' }) =>
  presses === 'box-only' ? <View pointerEvents="auto" style={StyleSheet.absoluteFill} /> : null;
