import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { useAuthGate } from '@/stores/useAuthGate';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';

import { NTOSitePage } from './NTOSitePage';

let mockId: string | undefined;
let mockMeasurements = 0;

jest.mock('expo-router', () => ({
  useLocalSearchParams: () => ({ id: mockId }),
  useFocusEffect: (effect: () => void) =>
    jest.requireActual<typeof import('react')>('react').useEffect(effect, [effect]),
  router: { push: jest.fn(), setParams: jest.fn(), canGoBack: () => false, replace: jest.fn() },
}));
jest.mock('@/services/server/backend', () => ({
  backend: async () => Promise.reject(new Error('no network')),
}));
jest.mock('@/services/sound/sound', () => ({ playOnce: () => () => undefined }));
jest.mock('@/services/sound/recording', () => ({}));
jest.mock('@/services/phone/location', () => ({
  locationAllowed: async () => true,
  currentPosition: async () => {
    mockMeasurements += 1;
    throw new Error('no position');
  },
}));

// Nobody has written about site 174.
jest.mock('@/translations/siteTexts', () => {
  const { loadSiteTexts } =
    jest.requireActual<typeof import('@/translations/siteTexts')>('@/translations/siteTexts');
  return { loadSiteTexts: async (siteId: number) => (siteId === 174 ? {} : loadSiteTexts(siteId)) };
});

const { router } = jest.requireMock<{ router: Record<'push' | 'replace', jest.Mock> }>('expo-router');
const wait = (milliseconds: number) =>
  act(async () => void (await jest.advanceTimersByTimeAsync(milliseconds)));

async function open(id?: string) {
  mockId = id;
  render(<NTOSitePage />);
  await wait(100);
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  mockMeasurements = 0;
  useNTOVisitStore.setState({ visitedIds: new Set(), isLoaded: true });
});
afterEach(() => jest.useRealTimers());

test.each([undefined, '', '0', '220', '-4', 'abc'])('there is no site "%s"', async (id) => {
  await open(id);
  expect(screen.getByText('Обектът не е намерен')).toBeTruthy();
  expect(screen.queryByTestId('check-in')).toBeNull();
});

test('a site shows what is written about it, and where it has nothing yet it says so', async () => {
  await open('64abc');
  expect(screen.getByText('Обект #64')).toBeTruthy();
  expect(screen.getByText('Крепост отвън, празник отвътре')).toBeTruthy();
  expect(screen.getByText('42.1334°N, 23.3402°E')).toBeTruthy();
  fireEvent.press(screen.getByTestId('back'));
  expect(router.replace).toHaveBeenCalledWith('/(tabs)/home');

  screen.unmount();
  await open('174');
  expect(screen.getByText('Описание ще бъде добавено скоро.')).toBeTruthy();
  fireEvent.press(screen.getByTestId('tab-history'));
  expect(screen.getByText('Историята за този обект ще бъде добавена скоро.')).toBeTruthy();
});

test('the first chapter is open, and only one at a time', async () => {
  await open('64');
  fireEvent.press(screen.getByTestId('tab-history'));
  expect(screen.getByText(/Иван Рилски търси самота/)).toBeTruthy();
  fireEvent.press(screen.getByTestId('chapter-1'));
  expect(screen.queryByText(/Иван Рилски търси самота/)).toBeNull();
  fireEvent.press(screen.getByTestId('tab-gallery'));
  fireEvent.press(screen.getByTestId('tab-history'));
  expect(screen.getByText(/Феодалът Хрельо/)).toBeTruthy();
  fireEvent.press(screen.getByTestId('chapter-1'));
  expect(screen.queryByText(/Феодалът Хрельо/)).toBeNull();
});

test('a visited site measures no position, and its legend is open', async () => {
  useNTOVisitStore.setState({ visitedIds: new Set([64]) });
  await open('64');
  await wait(60_000);
  expect(mockMeasurements).toBe(0);
  expect(screen.getByText('Посетен')).toBeTruthy();
  fireEvent.press(screen.getByTestId('myth-link'));
  expect(router.push).toHaveBeenCalledWith(expect.stringMatching(/^\/myth\/place\//));
});

test('a guest is invited to sign in, and checks in nowhere', async () => {
  await open('64');
  fireEvent.press(screen.getByTestId('check-in'));
  await wait(1000);
  expect(useAuthGate.getState().gateModalVisible).toBe(true);
  expect(useNTOVisitStore.getState().visitedIds.size).toBe(0);
});
