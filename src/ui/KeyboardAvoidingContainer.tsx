import { KeyboardAvoidingView, type KeyboardAvoidingViewProps } from 'react-native';

/** Keeps a form clear of the keyboard. Android no longer makes room for it by itself. */
export const KeyboardAvoidingContainer = (props: KeyboardAvoidingViewProps) => (
  <KeyboardAvoidingView behavior="padding" {...props} />
);
