import { readAddress, toStartAddress } from './ssoAddresses';

const openId = {
  providerId: 'OpenIDConnect',
  redirectUrl: 'https://learn.example/back?a=1',
  responseType: 'code id',
  scope: 'openid',
  state: 's&1',
};
const saml = { providerId: 'SimpleSaml', redirectUrl: 'https://a/?sso_auth_mode=1&sso_auth_mode=2' };

test.each([
  [
    'a login page of the provider',
    { ...openId, idpLoginUrl: 'https://id.example/in', clientId: 'app' },
    'https://id.example/in?client_id=app&response_type=code%20id&scope=openid&redirect_uri=https%3A%2F%2Flearn.example%2Fback%3Fa%3D1&state=s%261',
  ],
  [
    'the older look of a platform',
    { ...saml, activeTheme: 'legacy' },
    'https://a/?auth_mode=1&sso_auth_mode=2',
  ],
  ['the newer look', saml, saml.redirectUrl],
])('the sign-in begins with %s', (_, provider, address) => {
  expect(toStartAddress(provider)).toBe(address);
});

const response = encodeURIComponent(JSON.stringify({ token: { access_token: 'inner', id_user: 7 } }));

test.each([
  [
    'tokens in pieces',
    'https://a/learn;access_token=a%2Bb;refresh_token=r;id_user=7',
    { login: { accessToken: 'a+b', refreshToken: 'r', userId: '7' } },
  ],
  ['a refusal', 'https://a/learn;error=Not%20today;access_token=x', { error: 'Not today' }],
  ['a refusal without a reason', 'https://a/learn;error=', {}],
  [
    'an answer that wins over a token',
    `https://a/?access_token=outer&oauth2_response=${response}`,
    { login: { accessToken: 'inner', userId: '7' } },
  ],
  [
    'a short token',
    `https://a/#access_token=${'x'.repeat(255)}`,
    { login: { accessToken: 'x'.repeat(255) } },
  ],
  ['a long token', `https://a/?access_token=${'x'.repeat(256)}`, {}],
  ['a broken answer', 'https://a/?oauth2_response=%7B', {}],
  ['a broken escape', 'https://a/?q=%', {}],
  ['any other page', 'https://a/idp/login?x=1', {}],
])('%s', (_, address, result) => {
  expect(readAddress(address)).toMatchObject(result);
  expect(Object.keys(readAddress(address))).toEqual(Object.keys(result));
});
