/** For browsers: whoever gets sick of movements has told the system so. */
export const isCalm = () => matchMedia('(prefers-reduced-motion: reduce)').matches;
