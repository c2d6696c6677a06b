import { designTokens } from '#/theme/designTokens';
import { themedStyles } from '#/theme/themedStyles';

/** Shared by a question and the controls of all its types. */
export const useQuestionTypeStyles = themedStyles(() => ({
  /** Boxes and buttons have room of their own around them. */
  choices: { paddingHorizontal: 8 },
  field: { paddingHorizontal: 16 },
  dropdown: { marginTop: 16, paddingHorizontal: 16 },
  pair: { marginTop: 16 },
  pairs: { paddingHorizontal: 16 },
  partner: { marginTop: 32 },
  comment: { marginTop: 8 },
  text: { color: designTokens.get('color_typography_primary') },
  error: { color: designTokens.get('color_typography_error') },
}));
