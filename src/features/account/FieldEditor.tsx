import { View } from 'react-native';

import {
  COUNTRY_TYPE,
  DATE_TYPE,
  DROPDOWN_TYPE,
  FISCAL_CODE_TYPE,
  FREETEXT_TYPE,
  TEXTFIELD_TYPE,
  YESNO_TYPE,
} from '#/core/appConstants';
import { t } from '#/i18n';
import { designTokens } from '#/theme/designTokens';
import { Typography } from '#/theme/Typography';
import { DateField } from '#/ui/DateField';
import { Dropdown } from '#/ui/Dropdown/Dropdown';
import { TextInput } from '#/ui/TextInput/TextInput';
import type { ProfileField } from './profileFields';

type Props = { field: ProfileField; onChange: (value: string) => void };

/** Changes one field of the profile, as its type asks. */
export function FieldEditor({ field: { title, type, value, mandatory, options }, onChange }: Props) {
  switch (type.toLowerCase()) {
    case TEXTFIELD_TYPE:
    case FISCAL_CODE_TYPE:
    case FREETEXT_TYPE:
      return (
        <TextInput
          label={title}
          mandatory={mandatory}
          multiline={type.toLowerCase() === FREETEXT_TYPE}
          text={value}
          onChangeText={onChange}
        />
      );
    case DROPDOWN_TYPE:
    case COUNTRY_TYPE:
    case YESNO_TYPE:
      return (
        <Dropdown
          labelText={title}
          required={mandatory}
          options={options}
          currentId={options.find(({ idOption }) => idOption === value)?.idOption}
          onPressChoice={({ idOption }) => onChange(idOption)}
        />
      );
    case DATE_TYPE:
      return (
        <View>
          <Typography typography="subtitle" style={{ color: designTokens.get('color_typography_accent') }}>
            {title}
            {mandatory && ` ${t('standard.(Required)')}`}
          </Typography>
          <DateField value={value} format="DD-MM-YYYY" label={title} onPick={onChange} />
        </View>
      );
    default:
      return null;
  }
}
