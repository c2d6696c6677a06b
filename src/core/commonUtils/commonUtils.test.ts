import { Dimensions } from 'react-native';

import {
  asciiToBase64,
  base64ToAscii,
  generateUUID,
  getFileExtensionFromUrl,
  getNameUser,
  getScreenNameAndProps,
  sanitizedGoogleDriveLink,
  secondsToString,
  toLongDate,
} from '.';

test.each([
  ['a length without its hours', secondsToString(3661.9), '01:01'],
  ['a picked day', toLongDate('12-31-2026'), '2026-12-31 00:00:00'],
  ['a user without a first name', getNameUser('', 'Lovelace', 'ada'), 'Lovelace'],
  ['a user without a name', getNameUser('', '', 'ada'), 'ada'],
  ['a signed address', getFileExtensionFromUrl('https://cdn.example/v1.2/Plan.PDF?key=a/b.c#top'), 'PDF'],
  ['an address without a file type', getFileExtensionFromUrl('https://cdn.example/v1.2/plan'), 'plan'],
  ['credentials beyond ASCII', asciiToBase64('Zoë'), 'Wm/r'],
  ['credentials beyond Latin', asciiToBase64('Zoë €'), 'Wm/DqyDigqw='],
  ['a Base64 text', base64ToAscii('Wm/r'), 'Zoë'],
  ['what is no Base64', base64ToAscii('a'), ''],
])('%s', (_, result, expected) => {
  expect(result).toBe(expected);
});

test('a new identifier has the usual groups', () => {
  expect(generateUUID()).toMatch(/^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/);
});

test.each([
  ['classroom', 12, undefined, 'CourseScreen', { courseId: 12 }],
  ['classroom', 12, 7, 'CourseScreen', { courseId: '7', loId: 12 }],
  ['learning_plan', 12, null, 'LearningPlanScreen', { learningPlanId: 12 }],
  ['asset', 12, undefined, '', {}],
])('%s %s in %s opens %p', (type, id, parentId, screenName, passProps) => {
  expect(getScreenNameAndProps(type, id, parentId)).toEqual({ screenName, passProps });
});

const DOCUMENT = 'https://docs.google.com/document/d/1';
test.each([
  ['phone', 390, `${DOCUMENT}/edit?usp=sharing`, `${DOCUMENT}/mobilebasic`],
  ['phone', 390, `${DOCUMENT}/pub`, `${DOCUMENT}/pub`],
  ['tablet', 800, `${DOCUMENT}/mobilebasic`, DOCUMENT],
])('on a %s', (_, width, link, shown) => {
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height: 1000, scale: 1, fontScale: 1 });
  expect(sanitizedGoogleDriveLink(link)).toBe(shown);
});
