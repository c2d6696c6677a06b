import { languages } from './languages';
import spokenWords from './spokenWords.json';

test('each language has a word for every picture', () => {
  const names: Record<string, string> = { 'zh-Hans': 'zh', nn: 'no', nb: 'no' };
  const tags = Object.keys(languages).map(tag => names[tag] ?? tag);
  const needed = new Set(tags.map(tag => (tag in spokenWords ? tag : tag.split('-')[0])));
  needed.delete('en'); // the words are English themselves
  expect(Object.keys(spokenWords).sort()).toEqual([...needed].sort());
  for (const words of Object.values(spokenWords))
    expect(Object.keys(words)).toEqual(Object.keys(spokenWords.de));
});
