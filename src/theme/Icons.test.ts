import { Icons } from './Icons';

test.each([
  ['a type, although a glyph has its name', 'video', 'play-circle-outline'],
  ['a shared asset', '7', 'image'],
  ['a glyph', 'lock', 'lock'],
  ['neither', 'PDF', 'document'],
  ['a name that every object has', 'constructor', 'document'],
])('the icon for %s', (_, key, icon) => {
  expect(Icons.get(key)).toBe(icon);
});
