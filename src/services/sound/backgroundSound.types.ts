import type { Sound } from './soundEffects.types';

export interface BackgroundSound {
  play(): void;
  pause(): void;
  setMuted(muted: boolean): void;
  /** Stops the sound and releases the player. */
  stop(): void;
}

/** Starts a background sound. */
export type StartBackgroundSound = (
  sound: Sound,
  options: { loop: boolean; volume: number },
) => Promise<BackgroundSound>;
