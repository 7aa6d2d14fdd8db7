import type { Sound } from './sound.types';

export interface Ambience {
  play(): void;
  pause(): void;
  setMuted(muted: boolean): void;
  /** Ends it for good. */
  stop(): void;
}

/** Starts a sound that goes on while something shows. One that cannot play stays silent. */
export type StartAmbience = (sound: Sound, options: { loop: boolean; volume: number }) => Promise<Ambience>;
