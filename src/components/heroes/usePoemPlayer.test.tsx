import { act, renderHook } from '@testing-library/react-native';

import { getPoemById } from '@/data/poems/catalogue';
import { playRecording } from '@/services/sound/recording';
import type { PlaybackListener } from '@/services/sound/recording.types';

import { usePoemPlayer } from './usePoemPlayer';

let mockIsFocused = true;
jest.mock('expo-router', () => ({ useIsFocused: () => mockIsFocused }));
jest.mock('@/services/sound/recording', () => ({ playRecording: jest.fn() }));

const [ballad, march] = ['zhiv-e-botev', 'boyat-nastana'].map((id) => getPoemById(id)!);

const playingUris = new Set<string>();
/** Finish loading a recording, with or without an error. */
let finishLoading: ((error?: Error) => void)[] = [];
let listeners: PlaybackListener[] = [];

beforeEach(() => {
  mockIsFocused = true;
  playingUris.clear();
  [finishLoading, listeners] = [[], []];
  jest.mocked(playRecording).mockImplementation(
    (sound, listener) =>
      new Promise((resolve, reject) => {
        const { uri } = sound as { uri: string };
        listeners.push(listener);
        finishLoading.push((error) => {
          if (error) return reject(error);
          playingUris.add(uri);
          resolve({
            play: jest.fn(),
            pause: jest.fn(),
            isPaused: () => false,
            stop: () => void playingUris.delete(uri),
          });
        });
      }),
  );
});

const runInAct = (callback: () => void) => act(async () => callback());

test('plays one recording at a time, even if two were pressed before the first had loaded', async () => {
  const { result } = await renderHook(() => usePoemPlayer());
  await runInAct(() => void result.current.start(ballad!));
  await runInAct(() => void result.current.start(march!));
  await runInAct(() => finishLoading.forEach((finish) => finish()));
  expect([...playingUris]).toEqual([expect.stringContaining('boyat-nastana')]);
  await runInAct(() => listeners[0]!.onPosition({ at: 1, duration: 180 }));
  expect(result.current.now).toEqual({ id: 'boyat-nastana', state: 'loading' });
  await runInAct(() => listeners[1]!.onPosition({ at: 1, duration: 200 }));
  expect(result.current.now.state).toBe('playing');
});

test('stops when the screen loses focus or closes', async () => {
  const { result, rerender, unmount } = await renderHook(() => usePoemPlayer());
  await runInAct(() => void result.current.start(ballad!));
  await runInAct(() => finishLoading[0]!());
  expect(playingUris.size).toBe(1);
  mockIsFocused = false;
  await rerender({});
  expect(playingUris.size).toBe(0);

  mockIsFocused = true;
  await rerender({});
  await runInAct(() => void result.current.start(ballad!));
  await unmount();
  await runInAct(() => finishLoading[1]!());
  expect(playingUris.size).toBe(0);
});

test('another recording can be played after a failed one', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { result } = await renderHook(() => usePoemPlayer());
  await runInAct(() => void result.current.start(ballad!));
  await runInAct(() => finishLoading[0]!(new Error('no such file')));
  expect(result.current.now).toEqual({ id: 'zhiv-e-botev', state: 'failed' });
  await runInAct(() => void result.current.start(ballad!));
  await runInAct(() => finishLoading[1]!());
  await runInAct(() => listeners[1]!.onEnd());
  expect([result.current.now.state, playingUris.size]).toEqual(['idle', 0]);
});
