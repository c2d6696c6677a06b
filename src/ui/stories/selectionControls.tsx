import { View } from 'react-native';

import { colorLayoutSurface } from '#/theme/colors';
import { CommentCard } from '../comments/CommentCard';
import { ChoiceItem } from '../selection/ChoiceItem';
import { RadioButton } from '../selection/RadioButton';
import { Toggle } from '../Toggle';
import { Kept } from './Kept';
import { plainClick } from './reactions';
import { longText } from './samples';
import type { Kind } from './story';

export const selectionControls: Kind = {
  kind: 'Selection Controls',
  stories: {
    'Radio group': {
      layout: 'none',
      draw(knobs) {
        const disabled = knobs.boolean('Disabled', false);
        return (
          <Kept initial="value-05">
            {(value, setValue) => (
              <RadioButton.Group value={value} onValueChange={setValue} disabled={disabled}>
                <RadioButton value="value-01" label={longText} description="Description" />
                <RadioButton value="value-02" label="Label [02]">
                  <CommentCard id="1" mode="text" title="comment">
                    this is a comment
                  </CommentCard>
                </RadioButton>
                <RadioButton value="value-03" label="Label [03]" />
                <RadioButton value="value-04" label="Label [04]" />
                <RadioButton value="value-05" label="Label [05]" description="Always disabled" disabled />
              </RadioButton.Group>
            )}
          </Kept>
        );
      },
    },
    Toggle: {
      draw(knobs) {
        const disabled = knobs.boolean('Disabled', false);
        return (
          <Kept initial={false}>
            {(on, turn) => (
              <Toggle
                on={on}
                onPress={() => turn(!on)}
                disabled={disabled}
                accessibilityLabel="toggle_test"
              />
            )}
          </Kept>
        );
      },
    },
    Checkbox: {
      draw(knobs) {
        const chosen = {
          label: knobs.text('Title', 'Label'),
          description: knobs.text('Descrition', 'Description'),
          disabled: knobs.boolean('Disabled', false),
          required: knobs.boolean('Required', false),
          reverseStyle: knobs.boolean('Dark ground', false),
          isChild: knobs.boolean('Child', false),
        };
        const initial = knobs.boolean('Checked', false);
        const backgroundColor = chosen.reverseStyle ? 'black' : colorLayoutSurface;
        return (
          <View style={{ alignSelf: 'stretch', backgroundColor }}>
            <Kept key={String(initial)} initial={initial}>
              {(checked, check) => (
                <ChoiceItem {...chosen} checked={checked} onPress={() => check(!checked)}>
                  {chosen.isChild && <ChoiceItem label="Inside" checked={false} onPress={plainClick} />}
                </ChoiceItem>
              )}
            </Kept>
          </View>
        );
      },
    },
  },
};
