import { listOf } from './listOf';

test.each([
  ['nothing', undefined, []],
  ['null', null, []],
  ['false', false, []],
  ['an empty text', '', []],
  ['a list with gaps', [1, null, 2], [1, 2]],
  ['a record by position', { 0: 'a', 2: 'c' }, ['a', 'c']],
])('%s is a list to the platform', (_, sent, expected) => expect(listOf(sent as never)).toEqual(expected));
