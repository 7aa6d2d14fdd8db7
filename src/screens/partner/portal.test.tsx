import { act, fireEvent, screen } from '@testing-library/react-native';

import { findBusiness } from '@/services/server/businesses';
import { signInPartner, signUpPartner } from '@/services/server/partnerAccount';
import { useAlertStore } from '@/stores/useAlertStore';
import { useBusinessStore } from '@/stores/useBusinessStore';
import { openAt, pathname } from '@/testing/screens';

import { BusinessLogin } from './BusinessLogin';
import { BusinessRegister } from './BusinessRegister';

jest.mock('@/services/server/businesses');
jest.mock('@/services/server/partnerAccount');
jest.mock('expo-font', () => ({ isLoaded: () => true, loadAsync: async () => undefined }));

const find = jest.mocked(findBusiness);
const signIn = jest.mocked(signInPartner);
const signUp = jest.mocked(signUpPartner);
const house = { id: 'house', owner_id: 'anna', name: 'Къща' } as Awaited<ReturnType<typeof findBusiness>>;
const refused = Object.assign(new Error('Invalid login credentials'), { status: 400 });
const noNetwork = new Error('Failed to fetch');

const Dashboard = () => null;

async function fillIn(url: string, button: string) {
  openAt(url, {
    '(business)/login': BusinessLogin,
    '(business)/register': BusinessRegister,
    '(business)/dashboard': Dashboard,
  });
  fireEvent.changeText(screen.getByTestId('email'), ' anna@velmora.example ');
  fireEvent.changeText(screen.getByTestId('password'), ' secret ');
  await act(async () => fireEvent.press(screen.getByTestId(button)));
}

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  useBusinessStore.getState().reset();
  signIn.mockReset().mockResolvedValue('anna');
});

test.each([
  ['a partner comes home', async () => house, '/dashboard', undefined],
  ['a traveller without a listing is asked for one', async () => null, '/register', undefined],
  ['a lost network sends nobody to the form', () => Promise.reject(noNetwork), '/login', /не отговаря/],
])('%s', async (_, answer, page, words) => {
  find.mockImplementation(answer);
  await fillIn('/(business)/login', 'partner-sign-in');
  expect(signIn).toHaveBeenCalledWith('anna@velmora.example', ' secret ');
  expect(pathname()).toBe(page);
  if (words) expect(screen.getByText(words)).toBeTruthy();
});

test.each([
  ['a known address with its password', 'known', undefined, '/dashboard', undefined],
  ['a known address with another password', 'known', refused, '/register', /вече е регистриран/],
  ['an address to confirm', 'unconfirmed', refused, '/register', /потвърдете имейла/],
  ['a network that goes in between', 'known', noNetwork, '/register', /не отговаря/],
] as const)('%s', async (_, answer, failure, page, words) => {
  find.mockResolvedValue(house);
  signUp.mockResolvedValue(answer);
  if (failure) signIn.mockRejectedValue(failure);
  await fillIn('/(business)/register', 'partner-continue');
  expect(pathname()).toBe(page);
  if (words) expect(useAlertStore.getState().message).toMatch(words);
});
