import { View } from 'react-native';

import { InstructorsList } from '../instructors/InstructorsList';
import { personPicture } from './samples';
import type { Kind } from './story';

const teachers = [
  ['Ada', 'Lovelace', personPicture],
  ['Grace', 'Hopper'],
  ['', 'Hypatia'],
  ['Emmy', 'Noether'],
  ['', ''],
].map(([firstname = '', lastname = '', avatarUrl], at) => ({
  instructorId: String(at),
  username: `teacher${at}`,
  firstname,
  lastname,
  avatarUrl,
}));

export const instructors: Kind = {
  kind: 'Instructors',
  stories: {
    Basic: {
      layout: 'stretched',
      draw: knobs => (
        <View style={{ width: '100%' }}>
          <InstructorsList
            title={knobs.text('Title', 'Instructors')}
            limit={knobs.number('Limit', 3)}
            vertical={knobs.boolean('Vertical', false)}
            instructors={teachers.slice(0, knobs.number('Count', teachers.length))}
          />
        </View>
      ),
    },
  },
};
