import { Asset } from 'expo-asset';

import type { PlayOnce } from './sound.types';

/** expo-audio leaves a blocked or missing sound as an unhandled rejection in browsers. */
export const playOnce = ((sound, volume = 1) => {
  const audio = new Audio(typeof sound === 'number' ? Asset.fromModule(sound).uri : sound.uri);
  audio.volume = volume;
  audio.play().catch(() => undefined);
  return () => audio.pause();
}) satisfies PlayOnce;
