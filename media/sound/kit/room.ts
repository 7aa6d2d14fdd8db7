import { applyAudioFilter, createAudioFilter } from './filters';
import { SAMPLE_RATE, type AudioSamples } from './samples';

/** Rooms for the echo: size, length of the echo in seconds, its loudness, and how muffled it is. */
const rooms = {
  chamber: { size: 0.55, echoSeconds: 0.7, loudness: 0.16, muffling: 0.35 },
  church: { size: 1.25, echoSeconds: 2.4, loudness: 0.3, muffling: 0.3 },
  cave: { size: 1.6, echoSeconds: 3, loudness: 0.36, muffling: 0.5 },
  square: { size: 0.9, echoSeconds: 1, loudness: 0.14, muffling: 0.55 },
  valley: { size: 2.6, echoSeconds: 1.8, loudness: 0.2, muffling: 0.62 },
} as const;

export type RoomName = keyof typeof rooms;

const DELAY_SECONDS = [0.0297, 0.0371, 0.0411, 0.0437];

/** Adds the echo of a room, in place. Four delay lines feed each other. */
export function addRoomEcho(sound: AudioSamples, name: RoomName, amount = 1): AudioSamples {
  const { size, echoSeconds, loudness, muffling } = rooms[name];
  const delayLines = DELAY_SECONDS.map(
    (seconds) => new Float32Array(Math.round(seconds * size * SAMPLE_RATE)),
  );
  const kept = delayLines.map((line) => 10 ** ((-3 * line.length) / (echoSeconds * SAMPLE_RATE)));
  const at = [0, 0, 0, 0];
  const damped = [0, 0, 0, 0];
  const echo = new Float32Array(sound.length);
  const [l0, l1, l2, l3] = delayLines as [AudioSamples, AudioSamples, AudioSamples, AudioSamples];
  const [k0, k1, k2, k3] = kept as [number, number, number, number];
  for (let i = 0; i < sound.length; i++) {
    const x = sound[i]!;
    damped[0]! += (1 - muffling) * (l0[at[0]!]! - damped[0]!);
    damped[1]! += (1 - muffling) * (l1[at[1]!]! - damped[1]!);
    damped[2]! += (1 - muffling) * (l2[at[2]!]! - damped[2]!);
    damped[3]! += (1 - muffling) * (l3[at[3]!]! - damped[3]!);
    const a = damped[0]! * k0;
    const b = damped[1]! * k1;
    const c = damped[2]! * k2;
    const d = damped[3]! * k3;
    echo[i] = a - b + c - d;
    const half = (a + b + c + d) / 2;
    l0[at[0]!] = x + half - a;
    l1[at[1]!] = x + half - b;
    l2[at[2]!] = x + half - c;
    l3[at[3]!] = x + half - d;
    if (++at[0]! === l0.length) at[0] = 0;
    if (++at[1]! === l1.length) at[1] = 0;
    if (++at[2]! === l2.length) at[2] = 0;
    if (++at[3]! === l3.length) at[3] = 0;
  }
  applyAudioFilter(echo, createAudioFilter('high', 180));
  const gain = loudness * amount;
  for (let i = 0; i < sound.length; i++) sound[i]! += echo[i]! * gain;
  return sound;
}
