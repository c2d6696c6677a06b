import { View } from 'react-native';

import { ChipsInput } from './ChipsInput';
import type { Tag, TemplateProps } from './template';

/** Draws the tags of a form. */
export function ChipsForm({ value, hidden, config = {}, ...field }: TemplateProps<Tag[]>) {
  if (hidden) return <View />;
  return (
    <ChipsInput
      ref={field.input}
      values={value}
      source={config.source}
      onChange={field.onChange}
      onBegun={config.onBegun}
      onFocus={() => {
        field.onFocus?.();
        config.onFocus?.();
      }}
      onBlur={() => {
        field.onBlur?.();
        config.onBlur?.();
      }}
    />
  );
}
