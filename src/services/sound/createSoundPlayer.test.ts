import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';

import { keepScreenOn } from '@/services/phone/keepScreenOn';

import { startBackgroundSound } from './backgroundSound';
import { playRecording } from './recording';
import { playSoundEffect } from './soundEffects';

jest.mock('expo-audio', () => ({
  setAudioModeAsync: jest.fn(async () => undefined),
  createAudioPlayer: jest.fn(() => ({
    addListener: jest.fn(),
    play: jest.fn(),
    pause: jest.fn(),
    remove: jest.fn(),
    release: jest.fn(),
  })),
}));

jest.mock('@/services/phone/keepScreenOn', () => ({ keepScreenOn: jest.fn() }));

const song = { uri: 'song.mp3' };
const listener = { onPosition: jest.fn(), onEnd: jest.fn(), onFailure: jest.fn() };
const settle = () => jest.advanceTimersByTimeAsync(0);
const mode = () => jest.mocked(setAudioModeAsync).mock.lastCall![0];
const player = () => jest.mocked(jest.mocked(createAudioPlayer).mock.results.at(-1)!.value);
const report = (status: object) => player().addListener.mock.lastCall[1](status);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('plays an effect beside other music, and releases the player in every case', async () => {
  for (const end of [
    () => report({ didJustFinish: true }),
    () => report({ error: 'no network' }),
    (stop: () => void) => stop(),
    () => jest.advanceTimersByTime(60_000),
  ]) {
    const stop = playSoundEffect(song);
    await settle();
    expect(mode()).toMatchObject({ interruptionMode: 'mixWithOthers', playsInSilentMode: false });
    expect(player().play).toHaveBeenCalledTimes(1);
    expect(player().release).not.toHaveBeenCalled();
    end(stop);
    stop();
    expect(player().pause).toHaveBeenCalledTimes(1);
    expect(player().release).toHaveBeenCalledTimes(1);
  }
});

it('interrupts other apps while a recording or background sound plays', async () => {
  const first = await playRecording(song, listener);
  const second = await startBackgroundSound(song, { loop: true, volume: 0.5 });
  playSoundEffect(song);
  first.stop();
  first.stop();
  expect(mode()).toMatchObject({ interruptionMode: 'doNotMix', playsInSilentMode: true });
  second.stop();
  expect(mode()).toMatchObject({ interruptionMode: 'mixWithOthers', playsInSilentMode: false });
});

it('keeps the screen on while a recording plays', async () => {
  const reasons = new Set<string>();
  jest.mocked(keepScreenOn).mockImplementation((reason, isOn) => {
    if (isOn) reasons.add(reason);
    else reasons.delete(reason);
  });
  playSoundEffect(song);
  await settle();
  expect(reasons.size).toBe(0);
  const recording = await playRecording(song, listener);
  expect(reasons.size).toBe(1);
  recording.pause();
  expect(reasons.size).toBe(0);
  recording.play();
  expect(reasons.size).toBe(1);
  report({ didJustFinish: true });
  expect(reasons.size).toBe(0);
});

it('reports no position while a recording loads', async () => {
  await playRecording(song, listener);
  report({ isLoaded: false, currentTime: 0, duration: 0 });
  expect(listener.onPosition).not.toHaveBeenCalled();
  report({ isLoaded: true, currentTime: 0.5, duration: 170 });
  expect(listener.onPosition).toHaveBeenCalledWith({ at: 0.5, duration: 170 });
});

it('does not play when it was stopped before it started', async () => {
  const stop = playSoundEffect(song);
  stop();
  await settle();
  expect(player().play).not.toHaveBeenCalled();
});
