import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';

import { HERO_SITE_MAP } from '@/data/heroes/sites';
import { useHeroStore } from '@/stores/useHeroStore';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { renderAppAt, getCurrentPath } from '@/testing/renderAppAt';

import { HeroDetailScreen } from './HeroDetailScreen';

jest.mock('@/services/server/backend', () => ({
  getBackendClient: async () => Promise.reject(new Error('no network')),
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
const open = async (hero: string, visited: readonly number[], heroState: object = {}) => {
  useNTOVisitStore.setState({ visitedIds: new Set(visited), totalXP: 0, isLoaded: true });
  useHeroStore.setState({
    revealed: none,
    read: none,
    asked: none,
    rewarded: none,
    isLoaded: true,
    ...heroState,
  });
  renderAppAt(`/hero/${hero}`, { 'hero/[slug]': HeroDetailScreen, '(tabs)/chat': () => null });
  await act(async () => undefined);
};
const inside = (id: string) => within(screen.getByTestId(id));

test('a locked hero shows neither name nor quotation, and links to the site that unlocks the hero', async () => {
  await open('levski', [67]);
  expect(screen.getByTestId('hero-name')).toHaveTextContent('Заключен герой');
  expect(inside('quote').getByText('„???"')).toBeTruthy();
  expect(mockReveal.visible).toBe(false);
  expect(useHeroStore.getState().read.has('levski')).toBe(false);
  fireEvent.press(inside('how-to-unlock').getByRole('button'));
  await waitFor(() => expect(getCurrentPath()).toBe('/nto/97'));
});

test('the scratch card returns until it is finished, then never again', async () => {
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

test('two quick presses on the bonus of a completed hero pay it once', async () => {
  const all = new Set(['rayna']);
  await open('rayna', HERO_SITE_MAP.rayna!, { revealed: all, read: all, asked: all });
  fireEvent.press(screen.getByTestId('claim-bonus'));
  fireEvent.press(screen.getByTestId('claim-bonus'));
  await waitFor(() => expect(inside('claim-bonus').getByText('Бонус получен! +50 XP')).toBeTruthy());
  expect(useNTOVisitStore.getState().totalXP).toBe(50);
});

test('an unknown hero shows a message', async () => {
  await open('constructor', []);
  expect(screen.getByText('Герой не е намерен')).toBeTruthy();
});
