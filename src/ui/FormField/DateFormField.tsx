import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getDatePickerFormat } from '#/core/commonUtils';
import { t } from '#/i18n';
import { designTokens } from '#/theme/designTokens';
import { Typography } from '#/theme/Typography';
import { DateField } from '../DateField';
import { useFieldState } from '../useFieldState';
import type { FieldProps } from './FieldProps';

export function DateFormField(props: FieldProps) {
  const { id, label, mandatory, visible, defaultValue, prefillMandatoryDate = true } = props;
  const beginsToday = mandatory && prefillMandatoryDate;
  const state = useFieldState({ error: props.error });
  const [date, setDate] = useState(defaultValue || (beginsToday ? getDatePickerFormat() : ''));

  const inOwnersForm = (picked: string) => props.customDateFormat?.(picked) ?? picked;
  const report = (value: string) => {
    props.setValue(id, value);
    props.validated(id, true);
  };
  const reportFirst = useRef(() => {
    if (date) report(inOwnersForm(date));
  });
  useEffect(() => reportFirst.current(), []);
  if (!visible) return null;

  const caption = mandatory ? `${label}  *` : `${label} `;
  return (
    <View style={styles.field}>
      {!!date && (
        <Typography typography="subtitle" style={styles.caption}>
          {caption}
        </Typography>
      )}
      <View style={!date && styles.empty}>
        <DateField
          value={date}
          format="MM-DD-YYYY"
          label={mandatory ? `${label} ${t('standard.(Required)')}` : label}
          description={state.description}
          placeholder={caption}
          onPick={picked => {
            setDate(picked);
            report(inOwnersForm(picked));
          }}
          onClose={now => props.setError(id, mandatory && !now ? t('standard.This field is required') : '')}
        />
      </View>
      <View {...state.messages}>
        {!!props.error && (
          <Typography typography="subtitle" style={{ color: designTokens.get('color_typography_error') }}>
            {props.error}
          </Typography>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { minHeight: 96, paddingTop: 16 },
  caption: { color: 'rgba(0, 0, 0, 0.38)' },
  empty: { marginTop: 16 },
});
