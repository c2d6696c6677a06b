import { useEffect, useRef, useState } from 'react';
import type { KeyboardTypeOptions } from 'react-native';

import type { Validator } from './fieldValidator';

export type FieldProps = {
  /** Comes back in every report. */
  id: string;
  label: string;
  fieldType: string;
  mandatory?: boolean;
  /** Only then is the field drawn. It reports its first value all the same. */
  visible?: boolean;
  /** Of a list, the id or the label of an option. */
  defaultValue?: string;
  options?: { id: string; label: string }[];
  /** "password" hides the text. */
  type?: 'email' | 'url' | 'password' | (string & {});
  /** In place of what `type` asks for. */
  validator?: Validator;
  /** Compares the two passwords of a form. The owner reports on both fields. */
  validatePasswordEquality?: () => boolean;
  maxLength?: number;
  keyboardType?: KeyboardTypeOptions;
  /** The owner's, such as the platform's refusal. */
  error?: string;
  accessibilityLabel?: string;
  /** Makes the reported value of a picked "MM-DD-YYYY". */
  customDateFormat?: (picked: string) => string;
  /** A mandatory date begins with today. */
  prefillMandatoryDate?: boolean;

  setValue: (id: string, value: string) => void;
  validated: (id: string, isValid: boolean) => void;
  setError: (id: string, error: string) => void;
};

/** Tells the owner what the form begins with: a value counts as valid, none only where the field is optional. */
export function useFirstReport({ id, mandatory, setValue, validated }: FieldProps, value: string) {
  const report = useRef(() => {
    if (value) setValue(id, value);
    validated(id, Boolean(value) || !mandatory);
  });
  useEffect(() => report.current(), []);
}

/** The field's own error or the owner's, whichever came last. */
export function useFieldError({ error: ownersError }: FieldProps) {
  const [error, setError] = useState(ownersError);
  const [seen, setSeen] = useState(ownersError);
  if (seen !== ownersError) {
    setSeen(ownersError);
    setError(ownersError);
  }
  return [error, setError] as const;
}
