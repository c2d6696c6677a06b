import { useRef } from 'react';
import { View } from 'react-native';

import { colorLayoutSurface } from '#/theme/colors';
import { Button } from '../Button';
import { TextField, type TextFieldHandle } from '../TextField/TextField';
import { Kept } from './Kept';
import { plainClick } from './reactions';
import type { Kind } from './story';

type Props = Omit<Parameters<typeof TextField>[0], 'onChangeText'>;

function Checked(props: Props) {
  const field = useRef<TextFieldHandle>(null);
  const show = (error?: string) => field.current?.onSetState(error ?? '', !error);
  return (
    <View style={{ padding: 16, backgroundColor: colorLayoutSurface }}>
      <Kept key={props.value} initial={props.value}>
        {(value, keep) => (
          <TextField {...props} ref={field} value={value} onChangeText={keep} onValid={show} />
        )}
      </Kept>
      <Button.Raised label="CHECK" onPress={() => field.current?.validate()} />
    </View>
  );
}

export const textField: Kind = {
  kind: 'Text Field',
  stories: {
    Basic: {
      layout: 'stretched',
      draw: ({ select, text, number, boolean }) => (
        <Checked
          type={select('Type', ['text', 'password', 'with-clear', 'with-search', 'with-action'], 'text')}
          validator={select('Validator', { none: undefined, email: 'email', url: 'url' }, undefined)}
          label={text('Label', 'Label')}
          value={text('Text', '')}
          title={text('Title', '')}
          prefix={text('Prefix', '')}
          suffix={text('Suffix', '')}
          error={text('Error', '')}
          characterRestriction={number('Max Length', 0) || undefined}
          errorOnOverCharRestriction={boolean('Error beyond it', false)}
          lineWidth={number('Line', 0.5)}
          mandatory={boolean('Mandatory', false)}
          disabled={boolean('Disabled', false)}
          onAction={plainClick}
        />
      ),
    },
  },
};
