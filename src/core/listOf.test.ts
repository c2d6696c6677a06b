import { listOf } from './listOf';
import { plainText } from './plainText';

test.each([
  ['nothing', undefined, []],
  ['null', null, []],
  ['false', false, []],
  ['an empty text', '', []],
  ['a list with gaps', [1, null, 2], [1, 2]],
  ['a record by position', { 0: 'a', 2: 'c' }, ['a', 'c']],
])('%s is a list to the platform', (_, sent, expected) => expect(listOf(sent as never)).toEqual(expected));

test.each([
  [
    '<p>Salute&nbsp;&amp; sicurezza: perch&eacute; s&igrave;</p><p>Poi</p>',
    'Salute & sicurezza: perché sì Poi',
  ],
  ['&#8220;Tea&#x201D;<br/>&lt;b&gt; &unknown; &#0;', '“Tea” <b> &unknown; &#0;'],
])('%s reads %s', (html, expected) => expect(plainText(html)).toBe(expected));
