import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createAudioPlayer } from 'expo-audio';
import type { ReactElement } from 'react';
import { BackHandler } from 'react-native';

import { celebrateBadge } from '@/components/badges/celebrateBadge';
import { prefetchPicture } from '@/components/ui/Picture';
import { LEVELS } from '@/data/levels';
import { computeBadges } from '@/rules/badges';
import { removeKeys, writeText } from '@/services/storage';
import { postToFacebook } from '@/stores/progress/postToFacebook';
import { useAlertStore } from '@/stores/useAlertStore';
import { useAuthStore } from '@/stores/useAuthStore';
import { useLanguageStore } from '@/translations/useLanguageStore';

import {
  ArtifactReveal,
  BadgeDrop,
  CardDrop,
  HeroUnlockReveal,
  LevelUpReveal,
  MissionComplete,
  StampDrop,
} from './allCelebrations';
import { useCelebrationQueue } from './celebrate';
import { celebrateMedal } from './celebrateRoute';
import type { BadgeDropProps, StampDropProps } from './types';

// Celebrations must work on phones that cannot play sounds.
jest.mock('expo-audio', () => ({
  createAudioPlayer: jest.fn(() => {
    throw new Error('No player');
  }),
  setAudioModeAsync: async () => undefined,
}));
jest.mock('expo-router', () => ({
  useFocusEffect: (effect: () => void) =>
    jest.requireActual<typeof import('react')>('react').useEffect(effect, [effect]),
}));
jest.mock('@/components/ui/Picture', () => ({
  Picture: () => null,
  prefetchPicture: jest.fn(() => Promise.resolve()),
}));

jest.mock('@/stores/progress/postToFacebook', () => ({ postToFacebook: jest.fn(async () => true) }));

const fetched = jest.mocked(prefetchPicture);
const played = jest.mocked(createAudioPlayer);
const sounds = () =>
  played.mock.calls.map(([source]) => (source as { uri: string }).uri.match(/[^/]+\.mp3/)?.[0]);

const image = { uri: 'picture.webp' };
const shipped = 1;
const done = jest.fn();
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const tap = (name: string) => fireEvent.press(screen.getByTestId(name));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

const stamp = (more: Partial<StampDropProps> = {}) => (
  <StampDrop visible image={shipped} placeName="Царевец" subtitle="Търново" onComplete={done} {...more} />
);
const badge = { visible: true, image: shipped, badgeName: 'Пазител', onComplete: done } as const;

describe('a celebration', () => {
  it.each<[string, number, ReactElement]>([
    ['stamp-drop', 3200, stamp()],
    ['badge-drop', 3200, <BadgeDrop key="1" {...badge} badgeType="visit" rarity="rare" />],
    [
      'badge-drop',
      1200,
      <BadgeDrop key="1" {...badge} badgeType="medal" rarity="rare" showFireworks={false} />,
    ],
    ['level-up-reveal', 1500, <LevelUpReveal key="1" level={LEVELS[4]!} onComplete={done} />],
    [
      'artifact-reveal',
      3200,
      <ArtifactReveal key="1" visible artifactName="Пръстен" rarity="epic" onClose={done} />,
    ],
    [
      'mission-complete-reveal',
      3500,
      <MissionComplete key="1" visible missionName="Левски" onClose={done} />,
    ],
    [
      'card-drop',
      7500,
      <CardDrop
        key="1"
        visible
        cardName="Крум"
        cardTitle=""
        cardType="hero"
        rarity="epic"
        onComplete={done}
      />,
    ],
  ])('%s can be closed after %i ms and calls back once', async (name, ms, element) => {
    render(element);
    await pass(ms - 20);
    tap(name);
    await pass(500);
    expect(done).not.toHaveBeenCalled();
    tap(name);
    tap(name);
    await pass(440);
    expect(done).not.toHaveBeenCalled();
    await pass(20);
    expect(done).toHaveBeenCalledTimes(1);
    expect(screen.queryByTestId(name)).toBeNull();
    await pass(5000);
    expect(done).toHaveBeenCalledTimes(1);
  });

  it('stays until it is closed, and starts again when it is shown again', async () => {
    render(stamp());
    await pass(1000);
    screen.rerender(stamp({ visible: false }));
    await pass(2300);
    tap('stamp-drop');
    await pass(450);
    expect(done).toHaveBeenCalledTimes(1);
    screen.rerender(stamp());
    await pass(3100);
    tap('stamp-drop');
    await pass(450);
    expect(done).toHaveBeenCalledTimes(1);
  });
});

describe('a stamp', () => {
  it.each([
    ['at once when its picture is there', () => Promise.resolve(), 10],
    ['also without a picture', () => Promise.reject(new Error('offline')), 10],
    ['after two seconds at the latest', () => new Promise(() => undefined), 2000],
  ])('falls %s', async (_, answer, ms) => {
    fetched.mockImplementationOnce(answer);
    render(stamp({ image }));
    expect(screen.queryByTestId('stamp-drop')).toBeNull();
    await pass(ms);
    expect(screen.queryByTestId('stamp-drop')).not.toBeNull();
  });

  it('plays sounds on impact and at the end', async () => {
    render(stamp({ extraAudio: { uri: 'https://cdn/place.mp3' } }));
    await pass(660);
    expect(sounds()).toEqual(['achievement.mp3']);
    await pass(2600);
    expect(sounds()).toEqual(['achievement.mp3', 'stamp-congrats.mp3', 'place.mp3']);
  });

  it('plays no sound when muted', async () => {
    render(stamp({ muted: true }));
    await pass(4000);
    expect(sounds()).toEqual([]);
  });
});

it.each([
  ['medal', 'legendary', 'medal-gold.mp3'],
  ['medal', 'rare', 'medal-silver.mp3'],
  ['medal', 'uncommon', 'medal-bronze.mp3'],
  ['region', 'legendary', 'badge-reward.mp3'],
  ['hero', 'legendary', 'badge-unlock.mp3'],
] as const)('plays the sound for a badge of type %s and rarity %s: %s', async (badgeType, rarity, sound) => {
  render(<BadgeDrop {...badge} badgeType={badgeType} rarity={rarity} />);
  await pass(660);
  expect(sounds()).toEqual([sound]);
  expect(screen.queryByTestId('share-facebook')).toBeNull();
  await pass(2600);
  expect(screen.queryByTestId('share-facebook') !== null).toBe(rarity === 'legendary');
});

const scratch = (pageX: number, pageY: number, from = 'scratch') =>
  fireEvent(screen.getByTestId(from), 'responderMove', { nativeEvent: { pageX, pageY } });

it('reveals a hero after enough scratching, but not after a tap', async () => {
  render(<HeroUnlockReveal visible image={shipped} heroName="Калоян" heroSlug="kaloyan" onComplete={done} />);
  await pass(5000);
  tap('hero-unlock-reveal');
  await pass(500);
  expect(done).not.toHaveBeenCalled();

  // The first rows in a movement that began beside the portrait.
  for (let y = 20; y < 70; y += 20) for (let x = 0; x <= 220; x += 20) scratch(x, y, 'scratch-ground');
  expect(screen.queryByText('Калоян')).toBeNull();
  for (let y = 70; y < 220; y += 20) for (let x = 0; x <= 220; x += 20) scratch(x, y);
  expect(screen.queryByText('Калоян')).not.toBeNull();
  await pass(1700);
  expect(sounds()).toEqual(['hero-unlock.mp3', 'hero-kaloian.mp3']);
  tap('hero-unlock-reveal');
  await pass(120);
  tap('hero-unlock-reveal');
  await pass(460);
  expect(done).toHaveBeenCalledTimes(1);
});

it('ends the voice of a hero when the player leaves the page', async () => {
  const view = await render(
    <HeroUnlockReveal visible image={shipped} heroName="Калоян" heroSlug="kaloyan" />,
  );
  for (let y = 0; y < 220; y += 20) for (let x = 0; x <= 220; x += 20) scratch(x, y);
  const player = Object.fromEntries(
    ['addListener', 'play', 'pause', 'remove', 'release'].map((name) => [name, jest.fn()]),
  );
  played.mockReturnValueOnce(player as never);
  await pass(1800);
  expect(sounds()).toEqual(['hero-unlock.mp3', 'hero-kaloian.mp3']);
  tap('hero-unlock-reveal');
  await pass(460);
  expect(player.play).toHaveBeenCalled();
  expect(player.remove).not.toHaveBeenCalled();
  await view.unmount();
  expect(player.remove).toHaveBeenCalled();
});

it('plays no voices of heroes and cards when the narrator is switched off', async () => {
  await writeText('tts-enabled', 'false');
  render(<HeroUnlockReveal visible image={shipped} heroName="Калоян" heroSlug="kaloyan" />);
  for (let y = 0; y < 220; y += 20) for (let x = 0; x <= 220; x += 20) scratch(x, y);
  await pass(1000);
  render(<CardDrop visible cardId="orpheus" cardName="Орфей" cardTitle="" cardType="hero" rarity="rare" />);
  await pass(6000);
  expect(sounds()).toEqual(['hero-unlock.mp3', 'open-card-sound.mp3', 'card-unlocked.mp3']);
  await removeKeys(['tts-enabled']);
});

it("closes with the phone's back button, without leaving the page", async () => {
  const back = jest.spyOn(BackHandler, 'addEventListener');
  render(<LevelUpReveal level={LEVELS[4]!} onComplete={done} />);
  const press = () => (back.mock.lastCall![1] as () => boolean)();
  expect(press()).toBe(true);
  await pass(1500);
  expect(done).not.toHaveBeenCalled();
  act(() => void press());
  await pass(450);
  expect(done).toHaveBeenCalledTimes(1);
});

it('lets the back button leave the page of a hero who is still covered', async () => {
  const back = jest.spyOn(BackHandler, 'addEventListener').mockClear();
  render(<HeroUnlockReveal visible image={shipped} heroName="Калоян" heroSlug="kaloyan" onComplete={done} />);
  expect(back).not.toHaveBeenCalled();
  for (let y = 0; y < 220; y += 20) for (let x = 0; x <= 220; x += 20) scratch(x, y);
  await pass(1800);
  act(() => void (back.mock.lastCall![1] as () => boolean)());
  await pass(450);
  expect(done).toHaveBeenCalledTimes(1);
});

const shipkaBadge = computeBadges({
  visitedIds: new Set([128]),
  visitTimestamps: {},
  totalXP: 0,
  completedTasks: [],
}).find(({ id }) => id === 'site-shipka')!;

test.each([
  [
    'a badge',
    () => celebrateBadge(shipkaBadge, { isNew: true }),
    'Defender of Shipka',
    `🏆 Ана отключи легендарната значка "Защитник на Шипка"!
✨ Посети Паметника на свободата на връх Шипка
📍 Вече 1 обект в колекцията.`,
  ],
  [
    'a medal',
    () => celebrateMedal('gold', 'Апостол на свободата'),
    'Gold Medal',
    `🏆 Ана спечели "Златен медал"!
✨ Апостол на свободата — Златно ниво!
📍 Вече 1 обект в колекцията.`,
  ],
])('posts %s in Bulgarian when the app has another language', async (_, celebratePrize, name, text) => {
  await useLanguageStore.getState().setLocale('en');
  useAuthStore.setState({ isAuthenticated: true });
  useCelebrationQueue.setState(useCelebrationQueue.getInitialState(), true);
  celebratePrize();
  const { props } = useCelebrationQueue.getState().now!.show(done);
  render(<BadgeDrop {...(props as BadgeDropProps)} />);
  await pass(3200);
  expect(screen.getByText(name)).toBeTruthy();
  tap('share-facebook');
  act(() => useAlertStore.getState().buttons.at(-1)!.onPress!());
  const [post] = jest.mocked(postToFacebook).mock.lastCall!;
  expect(post.message!({ userName: 'Ана', totalVisits: 1 })).toContain(text);
  await act(() => useLanguageStore.getState().setLocale('bg'));
});
