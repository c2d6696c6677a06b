import { secureStore } from '#/device/secureStore';
import { secureCredentialStore as credentials } from './secureCredentialStore';

const stored = new Map<string, string>();
beforeEach(() => {
  stored.clear();
  jest.spyOn(secureStore, 'get').mockImplementation(async service => stored.get(service) ?? null);
  jest.spyOn(secureStore, 'set').mockImplementation(async (service, secret) => {
    stored.set(service, secret);
  });
});

test('changes made at the same time are all kept, under one name', async () => {
  await Promise.all([
    credentials.updateAccessToken('https://Learn.example', 'Ada', 'token'),
    credentials.updateCdnUrls('learn.example', 'ada', { Policy: 'p' }),
    credentials.updateHashedPassword('learn.example', 'ada', 'digest'),
  ]);
  const record = { accessToken: 'token', cdnUrls: { Policy: 'p' }, password: 'digest' };
  expect([...stored]).toEqual([['learn.example/ada', JSON.stringify(record)]]);

  expect(await credentials.clear('learn.example', 'ada')).toBe(true);
  expect([...stored.values()]).toEqual(['{"password":"digest"}']);
});

test('a token that is renewed during the sign-out is not kept', async () => {
  await credentials.updateRefreshToken('learn.example', 'ada', 'first');
  await credentials.renewTokens('learn.example', 'ada', 'first', { accessToken: 'token' });
  expect(await credentials.getAccessToken('learn.example', 'ada')).toBe('token');
  await credentials.clear('learn.example', 'ada');
  await credentials.renewTokens('learn.example', 'ada', 'first', { accessToken: 'token' });
  expect(await credentials.getAccessToken('learn.example', 'ada')).toBeUndefined();
});

test('a user whose record is unreadable can sign in again', async () => {
  stored.set('learn.example/ada', '{');
  await expect(credentials.getAccessToken('learn.example', 'ada')).rejects.toThrow();
  await credentials.updateAccessToken('learn.example', 'ada', 'token');
  expect(await credentials.getAccessToken('learn.example', 'ada')).toBe('token');
});

test('a record that cannot be read for a moment is not lost', async () => {
  stored.set('learn.example/ada', '{"refreshToken":"kept"}');
  jest.spyOn(secureStore, 'get').mockRejectedValueOnce(new Error('busy'));
  await expect(credentials.updateAccessToken('learn.example', 'ada', 'token')).rejects.toThrow('busy');
  expect(await credentials.getRefreshToken('learn.example', 'ada')).toBe('kept');
});

test('the sign-out goes on when the store fails', async () => {
  jest.spyOn(secureStore, 'set').mockRejectedValueOnce(new Error('locked'));
  expect(await credentials.clear('learn.example', 'ada')).toBe(false);
});
