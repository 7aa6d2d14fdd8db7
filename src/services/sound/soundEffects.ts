import { preload } from 'expo-audio';

import { createSoundPlayer } from './createSoundPlayer';
import type { PreloadSound, PlaySoundEffect } from './soundEffects.types';

/** Longer than any effect. In silent mode the player does not report the end, so it is released after this time. */
const MAX_EFFECT_MS = 60_000;

export const playSoundEffect = ((sound, volume = 1) => {
  try {
    const { player, ready, play, end } = createSoundPlayer(sound, { isListened: false });
    player.volume = volume;
    player.addListener('playbackStatusUpdate', ({ didJustFinish, error }) => {
      if (didJustFinish || error) end();
    });
    void ready.then(play);
    setTimeout(end, MAX_EFFECT_MS);
    return end;
  } catch {
    return () => undefined;
  }
}) satisfies PlaySoundEffect;

export const preloadSound = (async (sound) => {
  try {
    await preload(sound);
  } catch {
    // The sound is loaded again when it is played.
  }
}) satisfies PreloadSound;
