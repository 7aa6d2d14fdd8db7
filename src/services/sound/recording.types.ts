import type { Sound } from './sound.types';

/** Seconds. The duration is 0 while the recording has not said how long it is. */
export interface Position {
  at: number;
  duration: number;
}

export interface Listener {
  onPosition(position: Position): void;
  onEnd(): void;
  /** It cannot be played: no network, no file, or a browser that wants a touch first. */
  onFailure(error: unknown): void;
}

export interface Recording {
  play(): void;
  pause(): void;
  /** Ends it for good. The listener hears no more. */
  stop(): void;
}

/** Plays something that a traveller listens to, with its place in time. What may still go wrong, the listener hears. */
export type PlayRecording = (sound: Sound, listener: Listener) => Promise<Recording>;
