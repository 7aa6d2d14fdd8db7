import { act, renderHook } from '@testing-library/react-native';

import { startAmbience } from '@/services/sound/ambience';
import { speak, stop, useSpeech } from '@/services/sound/speech';

import { useNarration } from './useNarration';

jest.mock('@/services/sound/ambience', () => ({ startAmbience: jest.fn() }));
jest.mock('@/services/sound/speech', () => {
  const state = { speakingId: null as string | null };
  return { speak: jest.fn(), stop: jest.fn(), useSpeech: { getState: () => state } };
});

const [first, second] = ['а', 'б'].map((letter) => `${letter.repeat(100)}.`);
const TALE = `${first} ${second}`;

/** Ends what is being read: to its end, or because somebody stopped it. */
let endPart: (isHeard: boolean) => void;
const songs = new Set<symbol>();
const said = () => jest.mocked(speak).mock.calls.map(([text]) => text);
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  songs.clear();
  jest.mocked(startAmbience).mockImplementation(async () => {
    const song = Symbol();
    songs.add(song);
    return { stop: () => songs.delete(song) } as never;
  });
  jest.mocked(speak).mockImplementation((_text, id) => {
    useSpeech.getState().speakingId = id;
    return new Promise((resolve) => {
      endPart = (isHeard) => {
        useSpeech.getState().speakingId = null;
        resolve(isHeard);
      };
    });
  });
  jest.mocked(stop).mockImplementation(() => endPart(false));
});

const open = async () => {
  const { result, unmount } = await renderHook(() => useNarration('tatul', TALE, 'bg'));
  const press = () => act(async () => result.current.toggle());
  return { result, unmount, press };
};

test('a tale that was paused goes on where it stopped, and can be heard again', async () => {
  const { result, press } = await open();
  await press();
  endPart(true);
  await pass(10_000);
  expect(result.current).toMatchObject({ isTelling: true, told: 0.5 });

  await press();
  expect(stop).toHaveBeenCalled();
  expect(songs.size).toBe(0);
  await press();
  expect(said()).toEqual([first, second, second]);
  endPart(true);
  await pass(10_000);
  expect(result.current).toMatchObject({ isTelling: false, told: 0 });
});

test('where no voice can be had, the song goes on for as long as one reads', async () => {
  const { result, press } = await open();
  await press();
  endPart(true);
  await pass(1000);
  expect(said()).toEqual([first]);
  expect(result.current.isTelling).toBe(true);
  expect(songs.size).toBe(1);
});

test('it makes way for another voice, and falls silent with its page', async () => {
  const { result, press, unmount } = await open();
  await press();
  endPart(false);
  await pass(0);
  expect(result.current.isTelling).toBe(false);
  await press();
  await act(async () => unmount());
  await pass(10_000);
  expect(songs.size).toBe(0);
  expect(said()).toEqual([first, first]);
});
