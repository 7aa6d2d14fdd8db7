export interface SoundEvents {
  /** It goes on: something was heard. */
  onProgress(): void;
  onEnd(): void;
  onError(error: unknown): void;
}

/** Plays the sound at an address. The answer stops it; after that it reports nothing. */
export type PlayAloud = (uri: string, events: SoundEvents) => () => void;
