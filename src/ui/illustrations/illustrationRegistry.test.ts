import documents from '../../../App/Assets/built/keyedPictures.json';

test('a browser finds all shapes of a picture, and none of another one, on a page with all of them', () => {
  const page = Object.values(documents).join('');
  const ids = [...page.matchAll(/ id="([^"]+)"/g)].map(([, id]) => id);
  const references = [...page.matchAll(/(?:href="|url\()#([^")]+)/g)].map(([, id]) => id);
  expect(new Set(ids).size).toBe(ids.length);
  expect(new Set(references)).toEqual(new Set(ids));
  expect(page).not.toMatch(/NaN|undefined/);
});
