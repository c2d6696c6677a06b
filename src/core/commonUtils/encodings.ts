import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto';

const fourDigits = () =>
  Math.floor(0x10000 * Math.random())
    .toString(16)
    .padStart(4, '0');

/** Names something within the app. It can be guessed: never a secret. */
export const generateUUID = () =>
  [2, 1, 1, 1, 3].map(groups => Array.from({ length: groups }, fourDigits).join('')).join('-');

/** The SHA-256 digest in hexadecimal. */
export const hash = (text: string) => digestStringAsync(CryptoDigestAlgorithm.SHA256, text);

/** One byte for each character; a text with one that needs more goes as UTF-8. */
export const asciiToBase64 = (text: string) =>
  btoa(/[^\0-\xff]/.test(text) ? String.fromCharCode(...new TextEncoder().encode(text)) : text);

/** Links bring the text from outside: what is no Base64 gives nothing. */
export function base64ToAscii(text: string) {
  try {
    return atob(text);
  } catch {
    return '';
  }
}
