import { openFacebookSignIn } from './accounts';

let mockUrl = '';
jest.mock('expo-linking', () => ({ createURL: () => 'velmora://auth/callback' }));
jest.mock('expo-web-browser', () => ({
  openAuthSessionAsync: async () => ({ type: 'success', url: `velmora://auth/callback${mockUrl}` }),
}));
jest.mock('./backend', () => ({
  getBackendClient: async () => ({ auth: { signInWithOAuth: async () => ({ data: { url: 'https://…' } }) } }),
}));

test.each([
  ['#access_token=a&refresh_token=r', { access_token: 'a', refresh_token: 'r' }],
  ['?error=access_denied#error=access_denied', null],
  ['', null],
])('returns the tokens from the sign-in URL %s', async (url, tokens) => {
  mockUrl = url;
  expect(await openFacebookSignIn()).toEqual(tokens);
});

test.each(['?error=server_error', '#error=server_error'])(
  'throws for an error other than a refusal: %s',
  async (url) => {
    mockUrl = url;
    await expect(openFacebookSignIn()).rejects.toThrow('server_error');
  },
);
