import { CalendarAvatar } from '../listItem/CalendarAvatar';
import { plainClick } from './reactions';
import type { Kind } from './story';

export const calendarAvatar: Kind = {
  kind: 'CalendarAvatar',
  stories: {
    Basic: {
      draw: knobs => (
        <CalendarAvatar
          date={new Date()}
          size={knobs.select('Size', ['medium', 'small'], 'medium')}
          selected={knobs.boolean('Selected', false)}
          onPress={plainClick}
        />
      ),
    },
  },
};
