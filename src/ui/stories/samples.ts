import { Asset } from 'expo-asset';

import nature from '../../../App/Assets/samples/nature.jpg';
import person from '../../../App/Assets/samples/person.jpg';

export const naturePicture = Asset.fromModule(nature).uri;
export const personPicture = Asset.fromModule(person).uri;
