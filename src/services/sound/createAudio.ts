import type { Sound } from './soundEffects.types';

/** Only browsers play sounds with audio elements, see `createAudio.web.ts`. */
export declare function createAudio(sound: Sound): HTMLAudioElement;
