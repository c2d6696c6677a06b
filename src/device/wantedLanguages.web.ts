/** The package for it asks the browser much more, and that takes long. */
export const wantedLanguages = () => navigator.languages;
