import { useTextScale } from '#/theme/textScale';

/** Two lines of a title that are larger do not fit. */
const LARGEST = 1.15;

/** How much larger texts are in a bar, which is always as high. */
export const useBarScale = () => Math.min(useTextScale(), LARGEST);
