import { ScrollView, View } from 'react-native';

import { colorLayoutSurface } from '#/theme/colors';
import { Metrics } from '#/theme/Metrics';
import { Dropdown } from '../Dropdown/Dropdown';
import { Kept } from './Kept';
import { longText } from './samples';
import type { Kind } from './story';

const options = [
  { idOption: '0', value: 'None', emptyOption: true },
  { idOption: '1', value: 'First value' },
  { idOption: '2', value: 'Second value' },
  { idOption: '3', value: longText },
];
const block = (height: number) => <View style={{ height, backgroundColor: colorLayoutSurface }} />;

export const inputSelect: Kind = {
  kind: 'Input Select',
  stories: {
    Selectable: {
      layout: 'stretched',
      draw(knobs) {
        const chosen = {
          required: knobs.boolean('Required', true),
          errorMessage: knobs.text('errorMessage', ''),
          labelText: knobs.text('Label Text', 'Label'),
        };
        return (
          <ScrollView>
            {block(Metrics.screenHeight / 3)}
            <Kept initial="0">
              {(currentId, setCurrentId) => (
                <Dropdown
                  {...chosen}
                  options={options}
                  currentId={currentId}
                  onPressChoice={({ idOption }) => setCurrentId(idOption)}
                />
              )}
            </Kept>
            {block(Metrics.screenHeight)}
          </ScrollView>
        );
      },
    },
  },
};
