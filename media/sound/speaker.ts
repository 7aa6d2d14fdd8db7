import { spawn } from 'node:child_process';
import { filtered, filterOf } from './kit/filters';
import { RATE, type Sound } from './kit/tape';

export interface Manner {
  /** Words a minute. */
  speed?: number;
  /** 0 is deepest, 99 highest. */
  pitch?: number;
  woman?: boolean;
}

const HEADER = 44;

/** Turns what the synthesiser writes (16 bits at its own rate) into a sound of ours. */
function heard(wav: Buffer): Sound | undefined {
  const count = (wav.length - HEADER) >> 1;
  if (count < 1000) return undefined;
  const rate = wav.readUInt32LE(24);
  const sample = (i: number) => (i < count ? wav.readInt16LE(HEADER + 2 * i) / 32768 : 0);
  const sound = new Float32Array(Math.floor((count * RATE) / rate));
  for (let i = 0; i < sound.length; i++) {
    const at = (i * rate) / RATE;
    const index = Math.floor(at);
    sound[i] = sample(index) + (sample(index + 1) - sample(index)) * (at - index);
  }
  // takes the tin out of the voice
  filtered(sound, filterOf('high', 95));
  filtered(sound, filterOf('peak', 220, 0.8, 3));
  return filtered(sound, filterOf('low', 6500));
}

/** Reads a Bulgarian text aloud, where this machine has a speech synthesiser; else nobody speaks. */
export function speak(
  text: string,
  { speed = 132, pitch = 32, woman = false }: Manner = {},
): Promise<Sound | undefined> {
  return new Promise((resolve) => {
    const voice = woman ? 'bg+f2' : 'bg+m3';
    const speaker = spawn(
      'espeak-ng',
      ['-v', voice, '-s', `${speed}`, '-p', `${pitch}`, '--stdout', '--stdin'],
      {
        stdio: ['pipe', 'pipe', 'ignore'],
      },
    );
    const parts: Buffer[] = [];
    speaker.on('error', () => resolve(undefined));
    speaker.stdin.on('error', () => undefined);
    speaker.stdout.on('data', (part: Buffer) => parts.push(part));
    speaker.on('close', () => resolve(heard(Buffer.concat(parts))));
    speaker.stdin.end(text);
  });
}

/** How long somebody takes to read a text: a syllable for each vowel, and a breath after each sentence. */
export function readingTime(text: string): number {
  const syllables = text.match(/[аеиоуъюя]/gi)?.length ?? 0;
  const breaths = text.match(/[.!?…:;]/g)?.length ?? 0;
  return syllables * 0.205 + breaths * 0.42;
}
