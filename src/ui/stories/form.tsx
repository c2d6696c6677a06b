import { ScrollView, StyleSheet, View } from 'react-native';

import { colorLayoutSurface } from '#/theme/colors';
import { Typography } from '#/theme/Typography';
import { CheckboxForm } from '../Form/CheckboxForm';
import { ChipsForm } from '../Form/ChipsForm';
import { Form, type FormFields, type FormValue } from '../Form/Form';
import { TextboxForm } from '../Form/TextboxForm';
import { FormField } from '../FormField/FormField';
import { Kept } from './Kept';
import { Reports } from './Reports';
import type { Kind } from './story';

const tag = (value: string) => ({ key: value, value });
const source = ['New York', 'York', 'New Delhi', 'Yokohama', 'Nairobi'].map(tag);
const fieldTypes = ['textfield', 'codicefiscale', 'freetext', 'dropdown', 'country', 'yesno', 'date', 'none'];
const options = ['One', 'Two', 'Three'].map((label, at) => ({ id: String(at + 1), label }));

export const form: Kind = {
  kind: 'Form',
  stories: {
    Field: {
      layout: 'none',
      draw(knobs) {
        const field = {
          fieldType: knobs.select('Field type', fieldTypes, 'textfield'),
          type: knobs.select('Type', ['', 'email', 'url', 'password'], ''),
          label: knobs.text('Label', 'Label'),
          defaultValue: knobs.text('Default value', ''),
          error: knobs.text('Error', ''),
          maxLength: knobs.number('Max Length', 0),
          mandatory: knobs.boolean('Mandatory', true),
          prefillMandatoryDate: knobs.boolean('Today', true),
        };
        return (
          <View style={styles.page}>
            <Reports>
              {report => (
                <FormField
                  key={JSON.stringify({ ...field, error: '' })}
                  id="field"
                  visible
                  options={options}
                  {...field}
                  setValue={(_, value) => report('value', value)}
                  validated={(_, isValid) => report('valid', isValid)}
                  setError={(_, error) => report('error', error)}
                />
              )}
            </Reports>
          </View>
        );
      },
    },
    Templates: {
      layout: 'none',
      draw(knobs) {
        const label = knobs.text('Label', 'Title');
        const clipboard = knobs.text('Clipboard', 'https://learn.example/an/address');
        const editable = knobs.boolean('Editable', true);
        const fields: FormFields = {
          TITLE: {
            template: TextboxForm,
            label,
            editable,
            config: { clipboard },
            isValid: Boolean,
            error: 'There must be one',
          },
          PASSWORD: { template: TextboxForm, label: 'Password', editable, secureTextEntry: true },
          FOOTER: {
            template: TextboxForm,
            config: {
              hideTextInput: true,
              footer: { height: 60, content: <Typography typography="body">A footer</Typography> },
            },
          },
          DESCRIPTION: { template: TextboxForm, label: 'Description', editable, multiline: true },
          PRIVATE: { template: CheckboxForm, label, help: knobs.text('Help', 'Nobody else will see it') },
          TAGS: { template: ChipsForm, config: { source } },
        };
        return (
          <ScrollView keyboardShouldPersistTaps="handled" style={styles.page}>
            <Kept<FormValue> initial={{ TAGS: [tag('Nairobi')] }}>
              {(value, keep) => <Form fields={fields} value={value} onChange={keep} />}
            </Kept>
          </ScrollView>
        );
      },
    },
  },
};

const styles = StyleSheet.create({ page: { flex: 1, padding: 16, backgroundColor: colorLayoutSurface } });
