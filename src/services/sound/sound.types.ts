/** An address from `cdnUrl`, or a sound that ships with the app. */
export type Sound = { uri: string } | number;

/** Plays a sound to its end, without waiting. One that cannot play stays silent. The answer stops it early. */
export type PlayOnce = (sound: Sound, volume?: number) => () => void;

/** Fetches a sound that will soon be played, so that it begins in its moment. */
export type GetReady = (sound: { uri: string }) => void;
