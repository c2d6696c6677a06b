import { View } from 'react-native';

import { Button } from '#/ui/Button';
import { TextInput } from '#/ui/TextInput/TextInput';
import { type Code, OTP_LENGTH } from './useCode';

type Props = {
  code: Code;
  label: string;
  accessibilityLabel: string;
  buttonLabel: string;
  loading: boolean;
  onSubmit: () => void;
};

/** The field for a code, and the button that sends it. */
export const CodeForm = ({ code, label, accessibilityLabel, buttonLabel, loading, onSubmit }: Props) => (
  <View style={{ alignSelf: 'stretch' }}>
    <TextInput
      label={label}
      accessibilityLabel={accessibilityLabel}
      mandatory
      keyboardType={code.length === OTP_LENGTH ? 'number-pad' : undefined}
      maxLength={code.length}
      stopAtMax
      text={code.text}
      error={code.error}
      onChangeText={code.type}
      onSubmitEditing={onSubmit}
    />
    <Button.Raised
      label={buttonLabel}
      accessibilityLabel="validate_code_button"
      upperCase
      fullWidth
      flush
      loading={loading}
      onPress={onSubmit}
    />
  </View>
);
