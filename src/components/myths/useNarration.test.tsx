import { act, renderHook } from '@testing-library/react-native';

import { startBackgroundSound } from '@/services/sound/backgroundSound';
import { speak, stopSpeaking, useSpeech } from '@/services/sound/speech';

import { useNarration } from './useNarration';

jest.mock('@/services/sound/backgroundSound', () => ({ startBackgroundSound: jest.fn() }));
jest.mock('@/services/sound/speech', () => ({
  speak: jest.fn(),
  stopSpeaking: jest.fn(),
  useSpeech: jest
    .requireActual<typeof import('zustand')>('zustand')
    .create(() => ({ speakingId: null as string | null })),
}));

const [first, second] = ['а', 'б'].map((letter) => `${letter.repeat(100)}.`);
const TALE = `${first} ${second}`;

/** Ends the current part. `isComplete` is false when it was stopped. */
let endPart: (isComplete: boolean) => void;
const songs = new Set<symbol>();
const getSpokenTexts = () => jest.mocked(speak).mock.calls.map(([text]) => text);
const advanceTime = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  songs.clear();
  jest.mocked(startBackgroundSound).mockImplementation(async () => {
    const song = Symbol();
    songs.add(song);
    return { stop: () => songs.delete(song) } as never;
  });
  jest.mocked(speak).mockImplementation((_text, id) => {
    useSpeech.setState({ speakingId: id });
    return new Promise((resolve) => {
      endPart = (isComplete) => {
        useSpeech.setState({ speakingId: null });
        resolve(isComplete);
      };
    });
  });
  jest.mocked(stopSpeaking).mockImplementation(() => endPart(false));
});

const open = async () => {
  const { result, unmount } = await renderHook(() => useNarration('tatul', TALE, 'bg'));
  const press = () => act(async () => result.current.toggle());
  return { result, unmount, press };
};

test('continues a paused legend where it stopped, and can play it again after its end', async () => {
  const { result, press } = await open();
  await press();
  endPart(true);
  await advanceTime(10_000);
  expect(result.current).toMatchObject({ isTelling: true, told: 0.5 });

  await press();
  expect(stopSpeaking).toHaveBeenCalled();
  expect(songs.size).toBe(0);
  await press();
  expect(getSpokenTexts()).toEqual([first, second, second]);
  endPart(true);
  await advanceTime(10_000);
  expect(result.current).toMatchObject({ isTelling: false, told: 0 });
});

test('without a voice, the music plays for as long as reading takes', async () => {
  const { result, press } = await open();
  await press();
  endPart(true);
  await advanceTime(1000);
  expect(getSpokenTexts()).toEqual([first]);
  expect(result.current.isTelling).toBe(true);
  expect(songs.size).toBe(1);
});

test('says until the next press that no voice works, while the music plays', async () => {
  jest.mocked(speak).mockRejectedValueOnce(new Error('No voice can read this text'));
  const { result, press } = await open();
  await press();
  expect(result.current).toMatchObject({ isTelling: true, hasVoiceFailed: true });
  expect(songs.size).toBe(1);
  await press();
  expect(result.current).toMatchObject({ isTelling: false, hasVoiceFailed: false });
});

test('without a voice, the music ends when something else is played', async () => {
  jest.mocked(speak).mockRejectedValueOnce(new Error('No voice can read this text'));
  const { result, press } = await open();
  await press();
  await advanceTime(1000);
  expect(songs.size).toBe(1);
  // This is what `stopSpeaking` does when nothing speaks.
  await act(async () => useSpeech.setState({ speakingId: null }));
  expect(songs.size).toBe(0);
  expect(result.current.isTelling).toBe(false);
});

test('stops when another text is read aloud and when the page closes', async () => {
  const { result, press, unmount } = await open();
  await press();
  endPart(false);
  await advanceTime(0);
  expect(result.current.isTelling).toBe(false);
  await press();
  await act(async () => unmount());
  await advanceTime(10_000);
  expect(songs.size).toBe(0);
  expect(getSpokenTexts()).toEqual([first, first]);
});
