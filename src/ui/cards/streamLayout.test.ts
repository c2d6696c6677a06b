import { gridLayout, stepFrom, streamLayout } from './streamLayout';

test.each([
  [360, { boxed: false, itemsForRow: 2, slot: 160, itemWidth: 156 }],
  [411, { boxed: false, itemsForRow: 2, slot: 185.5 }],
  [600, { boxed: false, itemsForRow: 4, slot: 136 }],
  [719, { boxed: false, gap: 8 }],
  [720, { boxed: true, gap: 16, width: 720, itemsForRow: 4, itemWidth: 156 }],
  [1024, { boxed: true, gap: 16, width: 720, itemsForRow: 4, itemWidth: 156 }],
])('a stream %i wide', (width, layout) => expect(streamLayout(width)).toMatchObject(layout));

test.each([
  [360, { itemsForRow: 2, slot: 156, itemWidth: 152 }],
  [411, { itemsForRow: 2, slot: 181.5 }],
  [600, { itemsForRow: 3 }],
  [1024, { width: 720, itemsForRow: 4, itemWidth: 156 }],
])('a grid %i wide', (width, layout) => expect(gridLayout(width)).toMatchObject(layout));

test.each([
  ['on', 1, 0, [3, 6, 9, 12, 13, 13]],
  ['back', -1, 13, [10, 7, 4, 1, 0, 0]],
] as const)('steps %s through 17 cards, of which 4 are shown', (_, direction, start, indexes) => {
  let index: number = start;
  expect(indexes.map(() => (index = stepFrom(index, direction, 4, 17)))).toEqual(indexes);
});
