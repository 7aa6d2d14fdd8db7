import { filtered, filterOf } from './filters';
import { RATE, type Sound } from './tape';

/** Rooms for the echo: size, length of the echo in seconds, its loudness, and how muffled it is. */
const rooms = {
  chamber: { size: 0.55, lasts: 0.7, share: 0.16, dark: 0.35 },
  church: { size: 1.25, lasts: 2.4, share: 0.3, dark: 0.3 },
  cave: { size: 1.6, lasts: 3, share: 0.36, dark: 0.5 },
  square: { size: 0.9, lasts: 1, share: 0.14, dark: 0.55 },
  valley: { size: 2.6, lasts: 1.8, share: 0.2, dark: 0.62 },
} as const;

export type RoomName = keyof typeof rooms;

const lengths = [0.0297, 0.0371, 0.0411, 0.0437];

/** Adds the echo of a room, in place. Four delay lines feed each other. */
export function inRoom(sound: Sound, name: RoomName, amount = 1): Sound {
  const { size, lasts, share, dark } = rooms[name];
  const loops = lengths.map((seconds) => new Float32Array(Math.round(seconds * size * RATE)));
  const keeps = loops.map((loop) => 10 ** ((-3 * loop.length) / (lasts * RATE)));
  const at = [0, 0, 0, 0];
  const soft = [0, 0, 0, 0];
  const wet = new Float32Array(sound.length);
  const [l0, l1, l2, l3] = loops as [Sound, Sound, Sound, Sound];
  const [k0, k1, k2, k3] = keeps as [number, number, number, number];
  for (let i = 0; i < sound.length; i++) {
    const x = sound[i]!;
    soft[0]! += (1 - dark) * (l0[at[0]!]! - soft[0]!);
    soft[1]! += (1 - dark) * (l1[at[1]!]! - soft[1]!);
    soft[2]! += (1 - dark) * (l2[at[2]!]! - soft[2]!);
    soft[3]! += (1 - dark) * (l3[at[3]!]! - soft[3]!);
    const a = soft[0]! * k0;
    const b = soft[1]! * k1;
    const c = soft[2]! * k2;
    const d = soft[3]! * k3;
    wet[i] = a - b + c - d;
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
  filtered(wet, filterOf('high', 180));
  const gain = share * amount;
  for (let i = 0; i < sound.length; i++) sound[i]! += wet[i]! * gain;
  return sound;
}
