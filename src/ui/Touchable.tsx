import { Pressable, type PressableProps } from 'react-native';

import { ripple } from '#/device/ripple';
import { designTokens } from '#/theme/designTokens';

type Props = Omit<PressableProps, 'onPress'> & {
  onPress?: () => void;
  /** Of the ripple that answers a touch: "light" on dark surfaces. */
  theme?: 'dark' | 'light';
};

export function Touchable({ theme = 'dark', disabled, onPress, ...pressable }: Props) {
  const wave = disabled ? undefined : ripple(designTokens.get(`color_interaction_ripple_${theme}`));
  return (
    <Pressable
      accessibilityRole="button"
      disabled={disabled}
      onPress={() => onPress?.()}
      {...wave}
      {...pressable}
    />
  );
}
