import { titleOf } from '#/core/textOf';
import { BottomAction } from '../BottomAction';
import type { Kind } from './story';

const onPress = () => {};

export const bottomAction: Kind = {
  kind: 'Bottom action',
  stories: {
    Single: {
      draw: ({ text, boolean }) => (
        <BottomAction.Single
          label={titleOf(text('Label', 'Start Learning'))}
          isLoading={boolean('isLoading', false)}
          disabled={boolean('disabled', false)}
          accessibilityLabel="bottom-action-single-raised-button"
          onPress={onPress}
        />
      ),
    },
    Multiple: {
      draw: ({ text }) => (
        <BottomAction.Multiple
          accessibilityLabel="bottom-action-multiple"
          iconInfoLabel="time"
          labelInfoLabel={titleOf(text('Label', '1h 30m'))}
          secondaryTextButtonProp={{
            label: 'leave test',
            accessibilityLabel: 'secondary-text-button',
            onPress,
          }}
          primaryTextButtonProp={{
            label: 'save for later',
            accessibilityLabel: 'primary-text-button',
            onPress,
          }}
        />
      ),
    },
  },
};
