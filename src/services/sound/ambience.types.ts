import type { Sound } from './sound.types';

export interface Ambience {
  play(): void;
  pause(): void;
  setMuted(muted: boolean): void;
  /** Stops the sound and releases the player. */
  stop(): void;
}

/** Starts a background sound. */
export type StartAmbience = (sound: Sound, options: { loop: boolean; volume: number }) => Promise<Ambience>;
