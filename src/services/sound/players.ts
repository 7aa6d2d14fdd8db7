import { createAudioPlayer, setAudioModeAsync, type AudioMode } from 'expo-audio';

import type { Sound } from './sound.types';

/** An effect mixes with the traveller's own music, and keeps quiet in a phone set to silent. */
const EFFECT: AudioMode = {
  interruptionMode: 'mixWithOthers',
  playsInSilentMode: false,
  shouldPlayInBackground: false,
  allowsRecording: false,
  shouldRouteThroughEarpiece: false,
};
/** What one listens to has the phone to itself, also a silent one. */
const LISTENED: AudioMode = { ...EFFECT, interruptionMode: 'doNotMix', playsInSilentMode: true };

/** One mode holds for all sounds of the app: that of what is listened to, while there is any. */
let mode: Promise<void> | undefined;
let listened = 0;
const setMode = (next: AudioMode) => (mode = setAudioModeAsync(next).catch(() => undefined));

/** A player that waits for its mode: play when it is `ready`. After its end nothing can be asked of it any more. */
export function openPlayer(sound: Sound, { isListened }: { isListened: boolean }) {
  const player = createAudioPlayer(sound);
  if (isListened) listened += 1;
  let isOver = false;
  return {
    player,
    ready: isListened ? setMode(LISTENED) : (mode ?? setMode(EFFECT)),
    play: () => isOver || player.play(),
    pause: () => isOver || player.pause(),
    setMuted: (muted: boolean) => {
      if (!isOver) player.muted = muted;
    },
    end: () => {
      if (isOver) return;
      isOver = true;
      // Android plays on what is only removed, and gives other apps their turn back at a pause alone.
      player.pause();
      player.remove();
      player.release();
      if (isListened && --listened === 0) void setMode(EFFECT);
    },
  };
}
