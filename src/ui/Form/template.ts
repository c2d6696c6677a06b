import type { ReactNode, RefCallback } from 'react';
import type { KeyboardTypeOptions } from 'react-native';

/** A tag, as learners choose and invent them. */
export type Tag = { key: string; value: string };

export type TemplateOptions = {
  label?: string;
  help?: string;
  hidden?: boolean;
  /** A text cannot be changed without it. */
  editable?: boolean;
  multiline?: boolean;
  secureTextEntry?: boolean;
  keyboardType?: KeyboardTypeOptions;
  autoCorrect?: boolean;
  stylesheet?: { backgroundColor?: string };
  config?: {
    /** A text that the learner may paste into the empty field. */
    clipboard?: string;
    /** Leaves only the footer. */
    hideTextInput?: boolean;
    footer?: { height: number; content: ReactNode };
    /** Tags to suggest from. */
    source?: Tag[];
    /** Hears which tag stands in the field without being confirmed. */
    onBegun?: (tag?: Tag) => void;
    onFocus?: () => void;
    onBlur?: () => void;
  };
  onFocus?: () => void;
  onBlur?: () => void;
  onSubmitEditing?: () => void;
};

/** What a form gives to the template of a field. */
export type TemplateProps<Value> = TemplateOptions & {
  input: RefCallback<{ focus(): void; blur(): void }>;
  /** The name of the field. */
  path: string[];
  value?: Value;
  error?: string;
  hasError: boolean;
  onChange: (value: Value) => void;
};
