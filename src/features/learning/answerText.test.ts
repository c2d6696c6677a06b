import { toAnswerText } from './answerText';

const picture = (rest: string) => `<p><img src="https://learn.example/a.png"${rest}></p>`;

test.each([
  ['A caf&eacute; at <b>80&nbsp;&deg;C</b>', 'A café at 80 °C'],
  [picture(' alt="A red sign &gt; 1 m"'), 'A red sign > 1 m'],
  [`Stop${picture(" alt='at once'")}!`, 'Stop at once !'],
  [picture(''), 'Image'],
  [picture(' alt=""'), 'Image'],
])('%s is named %s', (sent, text) => {
  const html = sent.includes('<img') ? sent : undefined;
  expect(toAnswerText(sent)).toEqual({ text, html });
});
