import { act, renderHook } from '@testing-library/react-native';

import { getPoemById } from '@/data/poems/catalogue';
import { playRecording } from '@/services/sound/recording';
import type { Listener } from '@/services/sound/recording.types';

import { usePoemPlayer } from './usePoemPlayer';

let mockIsHere = true;
jest.mock('expo-router', () => ({ useIsFocused: () => mockIsHere }));
jest.mock('@/services/sound/recording', () => ({ playRecording: jest.fn() }));

const [ballad, march] = ['zhiv-e-botev', 'boyat-nastana'].map((id) => getPoemById(id)!);

/** What sounds, and what comes out of the loudspeaker when the phone takes its time. */
const sounding = new Set<string>();
let open: ((fails?: Error) => void)[] = [];
let listeners: Listener[] = [];

beforeEach(() => {
  mockIsHere = true;
  sounding.clear();
  [open, listeners] = [[], []];
  jest.mocked(playRecording).mockImplementation(
    (sound, listener) =>
      new Promise((resolve, reject) => {
        const { uri } = sound as { uri: string };
        listeners.push(listener);
        open.push((error) => {
          if (error) return reject(error);
          sounding.add(uri);
          resolve({ play: jest.fn(), pause: jest.fn(), stop: () => void sounding.delete(uri) });
        });
      }),
  );
});

const flush = (then: () => void) => act(async () => then());

test('one piece sounds at a time, also when two were pressed before the first had loaded', async () => {
  const { result } = await renderHook(() => usePoemPlayer());
  await flush(() => void result.current.start(ballad!));
  await flush(() => void result.current.start(march!));
  await flush(() => open.forEach((go) => go()));
  expect([...sounding]).toEqual([expect.stringContaining('boyat-nastana')]);
  await flush(() => listeners[0]!.onPosition({ at: 1, duration: 180 }));
  expect(result.current.now).toEqual({ id: 'boyat-nastana', state: 'loading' });
  await flush(() => listeners[1]!.onPosition({ at: 1, duration: 200 }));
  expect(result.current.now.state).toBe('playing');
});

test('nothing plays on for nobody', async () => {
  const { result, rerender, unmount } = await renderHook(() => usePoemPlayer());
  await flush(() => void result.current.start(ballad!));
  await flush(() => open[0]!());
  expect(sounding.size).toBe(1);
  mockIsHere = false;
  await rerender({});
  expect(sounding.size).toBe(0);

  mockIsHere = true;
  await rerender({});
  await flush(() => void result.current.start(ballad!));
  await unmount();
  await flush(() => open[1]!());
  expect(sounding.size).toBe(0);
});

test('a recording that cannot be played leaves the page usable', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { result } = await renderHook(() => usePoemPlayer());
  await flush(() => void result.current.start(ballad!));
  await flush(() => open[0]!(new Error('no such file')));
  expect(result.current.now).toEqual({ id: 'zhiv-e-botev', state: 'failed' });
  await flush(() => void result.current.start(ballad!));
  await flush(() => open[1]!());
  await flush(() => listeners[1]!.onEnd());
  expect([result.current.now.state, sounding.size]).toEqual(['idle', 0]);
});
