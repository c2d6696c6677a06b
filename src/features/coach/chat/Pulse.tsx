import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Transition } from '#/device/Transition';

const BEAT = 400;

/** Three dots that light up one after the other. */
export const Pulse = ({ color, style }: { color: string; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.row, style]}>
    {[0, 1, 2].map(place => (
      <Dot key={place} color={color} delay={(place * BEAT) / 2} />
    ))}
  </View>
);

function Dot({ color, delay }: { color: string; delay: number }) {
  const [isLit, setIsLit] = useState(false);
  useEffect(() => {
    const start = setTimeout(setIsLit, delay, true);
    return () => clearTimeout(start);
  }, [delay]);
  return (
    <Transition
      to={{ opacity: isLit ? 1 : 0.3 }}
      duration={BEAT}
      onEnd={() => setIsLit(!isLit)}
      style={[styles.dot, { backgroundColor: color }]}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  dot: { width: 5, height: 5, borderRadius: 2.5 },
});
