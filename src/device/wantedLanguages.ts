import { getLocales } from 'expo-localization';

/** The languages that the user has chosen for the device, the favourite first. */
export const wantedLanguages = (): readonly string[] => getLocales().map(({ languageTag }) => languageTag);
