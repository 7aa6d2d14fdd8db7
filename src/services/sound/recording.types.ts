import type { Sound } from './soundEffects.types';

/** In seconds. The duration is 0 until it is known. */
export interface PlaybackPosition {
  at: number;
  duration: number;
}

export interface PlaybackListener {
  onPosition(position: PlaybackPosition): void;
  onEnd(): void;
  /** For example without a network, or when a browser blocks sound until the first touch. */
  onFailure(error: unknown): void;
}

export interface Recording {
  play(): void;
  pause(): void;
  /** Also true when a call or another app has paused it. */
  isPaused(): boolean;
  /** Stops the recording and releases the player. The listener is not called any more. */
  stop(): void;
}

/** Plays a recording and reports its position. Later errors go to `onFailure`. */
export type PlayRecording = (sound: Sound, listener: PlaybackListener) => Promise<Recording>;
