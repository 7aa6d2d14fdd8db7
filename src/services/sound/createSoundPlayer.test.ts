import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';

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

it('does not play when it was stopped before it started', async () => {
  const stop = playSoundEffect(song);
  stop();
  await settle();
  expect(player().play).not.toHaveBeenCalled();
});
