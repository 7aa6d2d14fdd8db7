import { act, renderHook } from '@testing-library/react-native';

import { playRecording } from '@/services/sound/recording';
import { removeKeys, writeText } from '@/services/storage';

import { useCardSound } from './useCardSound';

jest.mock('@/services/sound/recording', () => ({ playRecording: jest.fn() }));

const stop = jest.fn();

beforeEach(() => {
  jest.clearAllMocks();
  jest
    .mocked(playRecording)
    .mockResolvedValue({ play: jest.fn(), pause: jest.fn(), isPaused: () => false, stop });
});
afterEach(() => removeKeys(['tts-enabled']));

const open = async () => {
  const hook = await renderHook(() => useCardSound('orpheus'));
  await act(async () => undefined);
  return { ...hook, press: () => act(async () => hook.result.current!.toggle()) };
};

test('plays when a card opens, until it is stopped or closed', async () => {
  const { result, press, unmount } = await open();
  expect(result.current).toMatchObject({ isPlaying: true });
  await press();
  expect(result.current).toMatchObject({ isPlaying: false });
  expect(stop).toHaveBeenCalledTimes(1);
  await press();
  expect(playRecording).toHaveBeenCalledTimes(2);
  stop.mockClear();
  await act(async () => unmount());
  expect(stop).toHaveBeenCalled();
});

test('plays only after a press when the narrator is off', async () => {
  await writeText('tts-enabled', 'false');
  const { result, press } = await open();
  expect(playRecording).not.toHaveBeenCalled();
  await press();
  expect(result.current).toMatchObject({ isPlaying: true });
  expect(playRecording).toHaveBeenCalledTimes(1);
});
