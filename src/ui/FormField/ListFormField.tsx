import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { YESNO_TYPE } from '#/core/appConstants';
import { t } from '#/i18n';
import { Dropdown } from '../Dropdown/Dropdown';
import { type FieldProps, useFieldError, useFirstReport } from './FieldProps';
import { yesAndNo } from './yesAndNo';

export function ListFormField(props: FieldProps) {
  const { id, label, fieldType, mandatory, visible, defaultValue = '' } = props;
  const [value, setValue] = useState(defaultValue);
  const [error, setError] = useFieldError(props);
  useFirstReport(props, defaultValue);
  if (!visible) return null;

  const options = fieldType === YESNO_TYPE ? yesAndNo() : (props.options ?? []);
  const chosen =
    options.find(option => String(option.id) === String(value)) ??
    options.find(option => option.label === value);
  return (
    <View style={styles.field}>
      <Dropdown
        labelText={label}
        required={mandatory}
        options={options.map(option => ({ idOption: String(option.id), value: option.label }))}
        currentId={chosen && String(chosen.id)}
        errorMessage={error}
        onPressChoice={({ idOption }) => {
          props.setValue(id, idOption);
          setValue(idOption);
          props.validated(id, true);
        }}
        onBlur={() => {
          const found = mandatory && !value ? t('standard.This field is required') : '';
          setError(found);
          props.setError(id, found);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ field: { marginTop: 24, marginBottom: 16 } });
