/** A browser fetches what the first screen does without as a file of its own. */
export const fetchFeatures = () => import('./features');
