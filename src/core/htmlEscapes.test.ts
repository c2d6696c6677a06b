import { typedHtml } from './htmlEscapes';

test('what people type keeps its signs beside its tags', () => {
  const typed = 'Is a<b and 2 < 3 & <name> <b>ok</b>? <a href="https://a.example/?b=1">Here</a>';
  expect(typedHtml(typed)).toBe(
    'Is a&lt;b and 2 &lt; 3 & &lt;name> <b>ok</b>? <a href="https://a.example/?b=1">Here</a>',
  );
});
