import { View } from 'react-native';

import { InstructorsList } from '../instructors/InstructorsList';
import { personPicture } from './samples';
import type { Kind, Story } from './story';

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

const story = (vertical: boolean): Story => ({
  layout: 'stretched',
  draw: knobs => (
    <View style={{ width: '100%' }}>
      <InstructorsList
        vertical={vertical}
        title={knobs.text('Title', 'Instructors')}
        limit={knobs.number('Limit', 3)}
        instructors={teachers.slice(0, knobs.number('Count', teachers.length))}
      />
    </View>
  ),
});

export const instructors: Kind = {
  kind: 'Instructors',
  stories: { 'Side by side': story(false), 'In rows': story(true) },
};
