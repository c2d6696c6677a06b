import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { designTokens } from '#/theme/designTokens';

/** Places something over a screen, and darkens the screen beneath it while `visible`. */
export const withOverlay = (
  children: ReactNode,
  style: StyleProp<ViewStyle>,
  visible: boolean,
  onPress: () => void,
) => (
  <>
    {visible && (
      <Pressable
        accessible={false}
        aria-hidden
        tabIndex={-1}
        onPress={onPress}
        style={[styles.overlay, { backgroundColor: designTokens.get('color_layout_overlay_dark') }]}
      />
    )}
    <View pointerEvents="box-none" style={[style, styles.box]}>
      {children}
    </View>
  </>
);

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, zIndex: 1, opacity: 0.8 },
  box: { position: 'absolute', zIndex: 1, margin: 16 },
});
