import { createContext, type ReactNode, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

// biome-ignore lint/suspicious/noExplicitAny: a group hears the values of its own buttons
type Group = { value?: string | number; onValueChange?: (value: any) => void; disabled?: boolean };

export const RadioGroupContext = createContext<Group>({});

export function RadioGroup({
  value,
  onValueChange,
  disabled = false,
  children,
}: Group & { children?: ReactNode }) {
  const group = useMemo(() => ({ value, onValueChange, disabled }), [value, onValueChange, disabled]);
  return (
    <RadioGroupContext.Provider value={group}>
      <View accessibilityRole="radiogroup" style={styles.column}>
        {children}
      </View>
    </RadioGroupContext.Provider>
  );
}

const styles = StyleSheet.create({ column: { gap: 4 } });
