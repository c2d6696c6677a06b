import { type RefObject, useRef, useState } from 'react';

import { t } from '#/i18n';
import { TextInput, type TextInputHandle } from '#/ui/TextInput/TextInput';

export type Credentials = { username: string; password: string };
export const NO_CREDENTIALS: Credentials = { username: '', password: '' };

type Props = {
  credentials: Credentials;
  isOnImage?: boolean;
  disabled?: boolean;
  passwordField?: RefObject<TextInputHandle | null>;
  onChange: (credentials: Credentials) => void;
  onSubmit: () => void;
};

/** A name and a password, which can be read while it is typed. */
export function CredentialFields({ credentials, isOnImage, disabled, onChange, onSubmit, ...props }: Props) {
  const [isShown, setIsShown] = useState(false);
  const ownField = useRef<TextInputHandle>(null);
  const { passwordField = ownField } = props;
  return (
    <>
      <TextInput
        label={t('standard.Username')}
        text={credentials.username}
        reverseTheme={isOnImage}
        disabled={disabled}
        returnKeyType="next"
        onChangeText={username => onChange({ ...credentials, username })}
        onSubmitEditing={() => passwordField.current?.focus()}
      />
      <TextInput
        ref={passwordField}
        label={t('standard._PASSWORD')}
        text={credentials.password}
        reverseTheme={isOnImage}
        disabled={disabled}
        secureTextEntry={!isShown}
        icon={isShown ? 'eye-off' : 'eye'}
        iconAction={() => setIsShown(!isShown)}
        returnKeyType="done"
        onChangeText={password => onChange({ ...credentials, password })}
        onSubmitEditing={onSubmit}
      />
    </>
  );
}
