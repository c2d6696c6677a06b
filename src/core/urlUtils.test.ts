import {
  ASSIGNMENT_YOUTUBE_REGEX,
  EMAIL_REGEX,
  OPEN_COURSE_URL_REGEX,
  PLAY_LO_INSIDE_COURSE_URL_REGEX,
  URL_REGEX,
} from './regexes';
import {
  getQueryStringFromUrl,
  getUriWithCdnQs,
  getUrlParam,
  getUrlParamValue,
  getVimeoVideoId,
  getWistiaVideoId,
  getYoutubeVideoId,
  isReadableOnTheWay,
  mayHaveSignature,
  replaceAliasDomainWithCustomDomain,
  updateParam,
} from './urlUtils';

const VIDEO = 'dQw4w9WgXcQ';
test.each([
  ['http://learn.example', true],
  ['https://learn.example', false],
  ['http://localhost:3000/harbour', false],
  ['http://localhost.example', true],
  ['http://127.evil.example', true],
])('others can read what is sent to %s: %p', (address, expected) => {
  expect(isReadableOnTheWay(address)).toBe(expected);
});

test.each([
  ['https://cdn.example/a', true],
  ['//cdn.example/a', true],
  ['https://learn.example/a?b', true],
  ['https://author.example/learn.example//cdn', false],
  ['https://learn.example.evil.example', false],
])('%s has the signature: %p', (address, expected) => {
  expect(mayHaveSignature(address, [undefined, 'https://learn.example/domain'])).toBe(expected);
});

const cdnQs = { 'CloudFront-Policy': 'a b', 'CloudFront-Key-Pair-Id': 'K' };

test.each([
  ['a parameter with escapes', getUrlParamValue('/a?x=1#name=Ada+L%C3%A9', 'name'), 'Ada Lé'],
  ['a parameter in capitals', getUrlParamValue('/a?NAME=1', 'name'), ''],
  ['the end of another name', getUrlParamValue('/a?surname=1', 'name'), ''],
  ['a broken escape', getUrlParamValue('/a?name=50%+off', 'name'), '50%+off'],
  ['a whole parameter', getUrlParam('/a?x=1&name=A%20L', 'name'), '&name=A L'],
  ['a new parameter', updateParam('/a', 'lang', 'en'), '/a?lang=en'],
  ['a further parameter', updateParam('/a?x=1', 'to', 'b/c', true), '/a?x=1&to=b%2Fc'],
  ['an empty parameter', updateParam('/a?lang=&x=1', 'lang', 'en'), '/a?lang=en&x=1'],
  ['a value that stands elsewhere too', updateParam('/en?lang=en', 'lang', '$1'), '/en?lang=$1'],
  ['a query', getQueryStringFromUrl('/a?x=1=2&y&z=%26'), { x: '1=2', y: '', z: '&' }],
  [
    'signed media',
    getUriWithCdnQs({ uri: 'https://cdn.example/a', cdnQs, toggle: true }),
    'https://cdn.example/a?Policy=a%20b&Key-Pair-Id=K',
  ],
  ['other media', getUriWithCdnQs({ uri: 'https://a.example', cdnQs, toggle: true }), 'https://a.example'],
  [
    'a page of a service',
    replaceAliasDomainWithCustomDomain('https://a.example/learn/course/1', 'https://b.example'),
    'https://b.example/learn/course/1',
  ],
  [
    'a page below the domain of a branch',
    replaceAliasDomainWithCustomDomain('https://a.example/sales/learn/course/1', 'https://b.example'),
    'https://b.example/learn/course/1',
  ],
  ['a watched video', getYoutubeVideoId(`https://www.youtube.com/watch?v=${VIDEO}&t=1`), VIDEO],
  [
    'a video shared by its app',
    getYoutubeVideoId(`https://m.youtube.com/watch?app=desktop&v=${VIDEO}`),
    VIDEO,
  ],
  ['a short link', getYoutubeVideoId(`https://youtu.be/${VIDEO}?t=1`), VIDEO],
  ['an embedded video', getYoutubeVideoId(`//www.youtube.com/embed/${VIDEO}`), VIDEO],
  ['a cut link', getYoutubeVideoId('https://youtu.be/dQw4w9'), ''],
  ['a video of a group', getVimeoVideoId('https://vimeo.com/groups/cats/videos/123456'), '123456'],
  ['a video of a channel', getVimeoVideoId('https://vimeo.com/channels/cats/123456?a'), '123456'],
  ['too short an id', getVimeoVideoId('https://vimeo.com/12345'), ''],
  ['a Wistia video', getWistiaVideoId('https://ada.wistia.com/medias/abc1234?x'), 'abc1234'],
])('%s', (_, result, expected) => {
  expect(result).toEqual(expected);
});

test.each([
  ['ada.l+x@mail.example.com', true, EMAIL_REGEX],
  ['ada@example', false, EMAIL_REGEX],
  ['ada..l@example.com', false, EMAIL_REGEX],
  ['two words@example.com', false, EMAIL_REGEX],
  ['see http://müller.example:8080/a?b#c.', true, URL_REGEX],
  ['learn.example', true, URL_REGEX],
  ['http://8.8.8.8/a', true, URL_REGEX],
  ['http://192.168.1.10/a', false, URL_REGEX],
  ['http://172.20.1.10', false, URL_REGEX],
  ['no address', false, URL_REGEX],
  [`youtube.com/watch?v=${VIDEO}`, true, ASSIGNMENT_YOUTUBE_REGEX],
  [`https://evil.example/youtube.com/watch?v=${VIDEO}`, false, ASSIGNMENT_YOUTUBE_REGEX],
  ['/learn/course/12', true, OPEN_COURSE_URL_REGEX],
  ['/learn/course/1', false, OPEN_COURSE_URL_REGEX],
  ['learn/course/1/play/2:3/title', true, PLAY_LO_INSIDE_COURSE_URL_REGEX],
  ['learn/course/1/play/2', false, PLAY_LO_INSIDE_COURSE_URL_REGEX],
])('%s is found: %p', (text, isFound, pattern) => {
  expect(pattern.test(text)).toBe(isFound);
});
