import { getHttpClient } from './client';
import { getErrorCode, getErrorStatus, serverMessage } from './errors';

let sent: { address: string; headers: Headers };
const answer = (make: () => Response | Promise<Response>) => {
  globalThis.fetch = async (address, options) => {
    sent = { address: String(address), headers: new Headers(options?.headers) };
    return make();
  };
};
beforeEach(() => answer(() => Response.json({})));

test.each<[string, string, string, string]>([
  ['a path without its slash', 'https://a.example', 'course/1', 'https://a.example/course/1?lang=en'],
  ['a platform with a path', 'https://a.example/b/', '/course/1', 'https://a.example/b/course/1?lang=en'],
  ['what a user has typed', 'https://{a}.|example"<>', '/x', 'https://a.example/x?lang=en'],
  ['a whole address', 'https://a.example', 'https://b.example/x?y=1', 'https://b.example/x?y=1&lang=en'],
])('%s', async (_, baseUrl, path, address) => {
  await getHttpClient({ baseUrl }).get(path);
  expect(sent.address).toBe(address);
});

test('a query holds lists as the platform reads them, and no empty values', async () => {
  await getHttpClient({ baseUrl: '' }).get('/x?a=1', { ids: [1, 2], text: 'b&c', none: undefined });
  expect(sent.address).toBe('/x?a=1&ids[]=1&ids[]=2&text=b%26c&lang=en');
});

const auth = { username: 'app', password: 'secret' };
test.each([
  ['the app itself before the user', { auth, accessToken: 'token' }, 'Basic YXBwOnNlY3JldA=='],
  ['the user', { accessToken: 'token' }, 'Bearer token'],
  ['nobody', { accessToken: '' }, null],
])('%s is named', async (_, who, authorisation) => {
  await getHttpClient({ baseUrl: '', ...who }).get('/x');
  expect(sent.headers.get('Authorization')).toBe(authorisation);
});

const refusal = (body: object) => () => Response.json(body, { status: 404 });
test.each<[string, () => Response | Promise<Response>, [number, number, string?]]>([
  ['a refusal', refusal({ code: 7, message: ['No such course'] }), [404, 7, 'No such course']],
  ['a code within the message', refusal({ message: { code: 100 } }), [404, 100, undefined]],
  ['a code beside a single text', refusal({ code: 7, message: 'No such course' }), [404, 7, undefined]],
  ['a single text alone', refusal({ message: 'No such course' }), [404, -1, undefined]],
  ['a page in place of an answer', () => new Response('<html>', { status: 502 }), [502, -1, undefined]],
  ['an answer that breaks off', () => new Response('{"data":[{"id":1'), [-2, -1, undefined]],
  ['no answer', () => Promise.reject(new TypeError('Failed to fetch')), [-2, -1, undefined]],
])('%s', async (_, make, expected) => {
  answer(make);
  const error = await getHttpClient({ baseUrl: '' })
    .get('/x')
    .catch((caught: unknown) => caught);
  expect([getErrorStatus(error), getErrorCode(error), serverMessage(error)]).toEqual(expected);
});

test('the platform has twenty seconds', async () => {
  jest.useFakeTimers();
  globalThis.fetch = (_, options) =>
    new Promise((_resolve, reject) => options?.signal?.addEventListener('abort', reject));
  const status = getHttpClient({ baseUrl: '' }).get('/x').catch(getErrorStatus);
  await jest.advanceTimersByTimeAsync(20_000);
  expect(await status).toBe(-2);
});

test('a fault of the app is no failure of a request', () => {
  expect([undefined, 'course_suspended', new TypeError()].map(getErrorStatus)).toEqual([-1, -1, -1]);
});
