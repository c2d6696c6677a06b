import { useId } from 'react';

import { t } from '#/i18n';

type State = {
  mandatory?: boolean;
  /** What is wrong with what stands in the field. */
  error?: string;
  /** What else stands below it. */
  note?: string;
  /** The question that the field answers, where its label does not tell. A browser knows it from the group around. */
  question?: string;
};

/**
 * What a screen reader says of a field beside its name. A browser finds it in the messages below the field, Android in a
 * hint, and both say at once what comes up there.
 */
export function useFieldState({ mandatory, error, note, question }: State) {
  const id = useId();
  const hints = [question, mandatory && t('standard.(Required)'), error, note].filter(Boolean);
  const description = {
    'aria-describedby': error || note ? id : undefined,
    accessibilityHint: hints.join(', ') || undefined,
  } as object;
  return {
    field: { ...description, 'aria-required': mandatory, 'aria-invalid': Boolean(error) } as object,
    /** For a button, which can be neither required nor wrong. */
    description,
    /** For the view that holds the messages, and is there before them: what comes up with its view is often not heard. */
    messages: { id, accessibilityLiveRegion: 'polite' } as const,
  };
}
