/** A URL from `cdnUrl`, or a sound file in the app. */
export type Sound = { uri: string } | number;

/** Plays a sound once. Errors are ignored. The returned function stops it. */
export type PlaySoundEffect = (sound: Sound, volume?: number) => () => void;

/** Downloads a sound in advance, so that it starts without delay. */
export type PreloadSound = (sound: { uri: string }) => void;
