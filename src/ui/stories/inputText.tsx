import { Icons } from '#/theme/Icons';
import { TextInput } from '../TextInput/TextInput';
import { Kept } from './Kept';
import { plainClick } from './reactions';
import type { Kind } from './story';

export const inputText: Kind = {
  kind: 'Input Text',
  stories: {
    Basic: {
      layout: 'stretched',
      draw(knobs) {
        const chosen = {
          disabled: knobs.boolean('Disabled', false),
          mandatory: knobs.boolean('Mandatory', false),
          maxLength: knobs.number('Max Length', 20),
          multiline: knobs.boolean('Multiline', false),
          stopAtMax: knobs.boolean('Stop At Max', false),
          label: knobs.text('Label', 'Label'),
          error: knobs.text('Error', ''),
          suggestion: knobs.text('Suggestion', ''),
          icon: Icons.get(knobs.text('Icon Name', 'account')),
        };
        return (
          <Kept initial="">
            {(text, setText) => (
              <TextInput
                {...chosen}
                text={text}
                onChangeText={setText}
                iconAction={plainClick}
                accessibilityLabel="acc-label-01"
              />
            )}
          </Kept>
        );
      },
    },
  },
};
