/** The menu that a development build opens when the phone is shaken. */
export type DeveloperMenu = { add(title: string, onPress: () => void): void };
