import { Asset } from 'expo-asset';

import nature from '../../../App/Assets/samples/nature.jpg';
import person from '../../../App/Assets/samples/person.jpg';

export const naturePicture = Asset.fromModule(nature).uri;
export const personPicture = Asset.fromModule(person).uri;

export const longText =
  'Somebody who learns beside a full day of work has little time, and reads on a small screen. What matters stands first, then, and what is merely good to know has a place of its own further down, where nobody must pass it.';
