import { createAudioPlayer, setAudioModeAsync, type AudioMode } from 'expo-audio';

import { keepScreenOn } from '@/services/phone/keepScreenOn';

import type { Sound } from './soundEffects.types';

/** Short effects do not interrupt the user's music, and respect silent mode. */
const EFFECT_MODE: AudioMode = {
  interruptionMode: 'mixWithOthers',
  playsInSilentMode: false,
  shouldPlayInBackground: false,
  allowsRecording: false,
  shouldRouteThroughEarpiece: false,
};
/** Recordings and background sounds interrupt other apps, and also play in silent mode. */
const LISTENING_MODE: AudioMode = { ...EFFECT_MODE, interruptionMode: 'doNotMix', playsInSilentMode: true };

/** The audio mode applies to the whole app. It is the listening mode while at least one such player exists. */
let mode: Promise<void> | undefined;
let listenedPlayers = 0;
let playerCount = 0;
const setMode = (next: AudioMode) => (mode = setAudioModeAsync(next).catch(() => undefined));

/** Call `play` when `ready` has resolved, because the audio mode must be set first. After `end`, all calls do nothing. */
export function createSoundPlayer(sound: Sound, { isListened }: { isListened: boolean }) {
  const player = createAudioPlayer(sound);
  if (isListened) listenedPlayers += 1;
  let hasEnded = false;
  const name = `sound ${++playerCount}`;
  /** The sounds of the app stop when the screen turns off, which many phones do after 30 seconds without a touch. */
  const setPlaying = (isPlaying: boolean) => isListened && keepScreenOn(name, isPlaying);
  return {
    player,
    ready: isListened ? setMode(LISTENING_MODE) : (mode ?? setMode(EFFECT_MODE)),
    play: () => {
      if (hasEnded) return;
      setPlaying(true);
      player.play();
    },
    pause: () => {
      if (hasEnded) return;
      setPlaying(false);
      player.pause();
    },
    setMuted: (muted: boolean) => {
      if (!hasEnded) player.muted = muted;
    },
    end: () => {
      if (hasEnded) return;
      hasEnded = true;
      setPlaying(false);
      // On Android a player that is only removed continues to play, and other apps resume their sound only after a pause.
      player.pause();
      player.remove();
      player.release();
      if (isListened && --listenedPlayers === 0) void setMode(EFFECT_MODE);
    },
  };
}
