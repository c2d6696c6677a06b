import { marginsOfList, topOfList } from './topOfList';

test.each([
  ['in the middle, over the field', { y: 400, height: 60 }, 6, 400 + 30 - 88 - 8],
  ['with fewer rows', { y: 400, height: 60 }, 2, 400 + 30 - 44 - 8],
  ['near the top, from the field on', { y: 130, height: 60 }, 6, 130],
  ['near the bottom, ending over the field', { y: 640, height: 61 }, 6, 640 - 176 + 61 - 16],
  ['of no options', { y: 400, height: 60 }, 0, 422],
])('a list %s', (_, field, options, top) => {
  expect(topOfList(field, options, 800)).toBe(top);
});

test.each([
  ['a form', { x: 24, width: 312 }, { paddingLeft: 16, paddingRight: 16 }],
  ['a side sheet', { x: 128, width: 216 }, { paddingLeft: 128, paddingRight: 16 }],
])('the list of a field in %s stays there', (_, field, margins) => {
  expect(marginsOfList(field, 360)).toEqual(margins);
});
