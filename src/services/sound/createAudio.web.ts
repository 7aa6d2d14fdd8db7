import { Asset } from 'expo-asset';

import type { Sound } from './soundEffects.types';

/** Safari blocks a sound that starts seconds after a click, unless `load` was called on its element during a click. */
const spareElements: HTMLAudioElement[] = [];
document.addEventListener(
  'click',
  () => {
    while (spareElements.length < 3) {
      const audio = new Audio();
      audio.load();
      spareElements.push(audio);
    }
  },
  { capture: true },
);

export function createAudio(sound: Sound): HTMLAudioElement {
  const audio = spareElements.pop() ?? new Audio();
  audio.src = typeof sound === 'object' ? sound.uri : Asset.fromModule(sound).uri;
  return audio;
}
