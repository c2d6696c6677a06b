import type { AccessibilityActionEvent, GestureResponderEvent, ViewProps } from 'react-native';

type Options = {
  label: string;
  value: number;
  /** How the value reads, where the number does not tell. */
  text?: string;
  max: number;
  /** How far from the start edge it is touched, from the first touch on and on every move. */
  onTouch: (x: number) => void;
  onStart?: () => void;
  onEnd?: () => void;
  /** A key or a screen reader asks for the next value up (1) or down (-1). */
  onStep: (direction: 1 | -1) => void;
};

const KEYS: Record<string, 1 | -1> = { ArrowRight: 1, ArrowUp: 1, ArrowLeft: -1, ArrowDown: -1 };

/** For a view on which a value is picked by touching it anywhere and dragging along. */
export function slidingProps({
  label,
  value,
  text,
  max,
  onTouch,
  onStart,
  onEnd,
  onStep,
}: Options): ViewProps {
  const touch = ({ nativeEvent }: GestureResponderEvent) => onTouch(nativeEvent.locationX);
  const forBrowsers = {
    tabIndex: 0,
    onKeyDown(event: KeyboardEvent) {
      const direction = KEYS[event.key];
      if (!direction) return;
      event.preventDefault();
      onStep(direction);
    },
  } as const;
  return {
    ...forBrowsers,
    accessible: true,
    accessibilityRole: 'adjustable',
    accessibilityLabel: label,
    'aria-valuemin': 0,
    'aria-valuemax': max,
    'aria-valuenow': value,
    'aria-valuetext': text,
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
      onStep(nativeEvent.actionName === 'increment' ? 1 : -1),
    pointerEvents: 'box-only',
    onStartShouldSetResponder: () => true,
    onMoveShouldSetResponder: () => true,
    onResponderTerminationRequest: () => false, // or a list around it would begin to scroll
    onResponderGrant(event) {
      onStart?.();
      touch(event);
    },
    onResponderMove: touch,
    onResponderRelease: onEnd,
    onResponderTerminate: onEnd,
  };
}
