import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';

import { HERO_SITE_MAP } from '@/data/heroes/sites';
import { useHeroStore } from '@/stores/useHeroStore';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { openAt, pathname } from '@/testing/screens';

import { HeroDetailScreen } from './HeroDetailScreen';

jest.mock('@/services/server/backend', () => ({
  backend: async () => Promise.reject(new Error('no network')),
}));
jest.mock('@/services/sound/recording', () => ({ playRecording: jest.fn() }));
let mockReveal: { visible: boolean; onComplete: () => void };
jest.mock('@/components/reveal', () => ({
  HeroUnlockReveal: (props: typeof mockReveal) => {
    mockReveal = props;
    return null;
  },
}));

const none = new Set<string>();
const open = async (hero: string, visited: readonly number[], deeds: object = {}) => {
  useNTOVisitStore.setState({ visitedIds: new Set(visited), totalXP: 0, isLoaded: true });
  useHeroStore.setState({
    revealed: none,
    read: none,
    asked: none,
    rewarded: none,
    isLoaded: true,
    ...deeds,
  });
  openAt(`/hero/${hero}`, { 'hero/[slug]': HeroDetailScreen, '(tabs)/chat': () => null });
  await act(async () => undefined);
};
const text = (id: string) => within(screen.getByTestId(id));

test('a hero nobody has met keeps his secrets, and names the place where he waits', async () => {
  await open('levski', [67]);
  expect(screen.getByTestId('hero-name')).toHaveTextContent('Заключен герой');
  expect(text('quote').getByText('„???"')).toBeTruthy();
  expect(mockReveal.visible).toBe(false);
  expect(useHeroStore.getState().read.has('levski')).toBe(false);
  fireEvent.press(text('how-to-unlock').getByRole('button'));
  await waitFor(() => expect(pathname()).toBe('/nto/97'));
});

test('the card is scratched once: left in the middle it waits, done it never comes again', async () => {
  await open('levski', [97]);
  expect(mockReveal.visible).toBe(true);
  expect(useHeroStore.getState().revealed.size).toBe(0);

  await act(async () => mockReveal.onComplete());
  expect(mockReveal.visible).toBe(false);
  expect(screen.getByTestId('hero-name')).toHaveTextContent('Васил Левски');
  await waitFor(() => expect(useHeroStore.getState().read.has('levski')).toBe(true));

  await screen.unmount();
  await open('levski', [97], { revealed: new Set(['levski']) });
  expect(mockReveal.visible).toBe(false);
});

test('everywhere, read and asked: two quick presses pay the bonus once', async () => {
  const all = new Set(['rayna']);
  await open('rayna', HERO_SITE_MAP.rayna!, { revealed: all, read: all, asked: all });
  fireEvent.press(screen.getByTestId('claim-bonus'));
  fireEvent.press(screen.getByTestId('claim-bonus'));
  await waitFor(() => expect(text('claim-bonus').getByText('Бонус получен! +50 XP')).toBeTruthy());
  expect(useNTOVisitStore.getState().totalXP).toBe(50);
});

test('an address that names no hero says so', async () => {
  await open('constructor', []);
  expect(screen.getByText('Герой не е намерен')).toBeTruthy();
});
