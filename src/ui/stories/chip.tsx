import { View } from 'react-native';

import { Chip } from '../Chip';
import { reportClick } from './reactions';
import { personPicture } from './samples';
import type { Kind, Knobs } from './story';

const lookOf = ({ text, boolean, number }: Knobs) => ({
  textMaxLength: number('Max Length', 0),
  size: text('Size', 'large'),
  showAvatar: boolean('Show Avatar', true),
  avatarFirstname: text('Avatar first name', 'Name'),
  avatarLastname: text('Avatar last name', 'Last name'),
  avatarUrl: text('Avatar url', personPicture),
});

export const chip: Kind = {
  kind: 'Chip',
  stories: {
    'With close action': {
      draw: knobs => (
        <View>
          <Chip
            label="Label"
            chipKey="key"
            showCloseAnimation={knobs.boolean('Animation', false)}
            {...lookOf(knobs)}
            onAction={reportClick}
            onClose={reportClick}
          />
        </View>
      ),
    },
    'Without close action': {
      draw: knobs => (
        <View>
          <Chip label="Label" chipKey="key2" {...lookOf(knobs)} onAction={reportClick} />
        </View>
      ),
    },
  },
};
