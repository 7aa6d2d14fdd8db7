import { createMp3Encoder } from 'wasm-media-encoders';
import { SAMPLE_RATE, type AudioSamples } from './kit/samples';

export interface Mp3Quality {
  /** In kilobits per second. */
  bitrate: 32 | 40 | 48 | 64;
  sampleRate: 24000 | 32000;
}

/** Samples that the encoder adds at the start. Decoders remove them if the file names their number. */
const ENCODER_DELAY = 576;

/**
 * A silent first frame that tells players how long the sound is and where it begins. Without it every sound would start
 * a twentieth of a second late, and loops would have a gap.
 */
function infoFrame(audio: Buffer, samples: number, frames: number, samplesInFrame: number): Buffer {
  const header = Buffer.from(audio.subarray(0, 4));
  // the header information does not fit into a frame of a low bitrate
  while (readMp3Frame(header, 0)!.bytes < 190) header[2]! += 0x10;
  const frame = Buffer.alloc(readMp3Frame(header, 0)!.bytes);
  header.copy(frame);
  let at = 4 + (samplesInFrame === 1152 ? 17 : 9);
  at += frame.write('Info', at);
  const allFieldsPresent = 0b1111;
  for (const value of [allFieldsPresent, frames, frame.length + audio.length])
    at = frame.writeUInt32BE(value, at);
  for (let percent = 0; percent < 100; percent++) at = frame.writeUInt8(Math.floor(percent * 2.56), at);
  at = frame.writeUInt32BE(0, at);
  frame.write('LAME3.100', at);
  const padding = Math.max(0, frames * samplesInFrame - samples - ENCODER_DELAY);
  frame.writeUIntBE((ENCODER_DELAY << 12) | Math.min(padding, 4095), at + 21, 3);
  return frame;
}

const bitrates = {
  1152: [0, 32, 40, 48, 56, 64, 80, 96, 112, 128, 160, 192, 224, 256, 320],
  576: [0, 8, 16, 24, 32, 40, 48, 56, 64, 80, 96, 112, 128, 144, 160],
} as const;

/** Reads the header of the MP3 frame at an offset. Undefined if there is none. */
export function readMp3Frame(file: Uint8Array, at: number) {
  const [sync, version, rates] = [file[at], file[at + 1], file[at + 2]];
  if (sync !== 0xff || version === undefined || rates === undefined || (version & 0xe6) !== 0xe2)
    return undefined;
  const samples = version & 0x08 ? 1152 : 576;
  const bitrate = bitrates[samples][rates >> 4];
  const sampleRate = [44100, 48000, 32000][(rates >> 2) & 3]! / (samples === 1152 ? 1 : 2);
  if (!bitrate || !sampleRate) return undefined;
  const bytes = Math.floor(((samples / 8) * bitrate * 1000) / sampleRate) + ((rates >> 1) & 1);
  return { bytes, samples, sampleRate, bitrate };
}

let encoderPromise: ReturnType<typeof createMp3Encoder> | undefined;

export async function encodeMp3(sound: AudioSamples, { bitrate, sampleRate }: Mp3Quality): Promise<Buffer> {
  const encoder = await (encoderPromise ??= createMp3Encoder());
  encoder.configure({ channels: 1, sampleRate: SAMPLE_RATE, outputSampleRate: sampleRate, bitrate });
  // the encoder returns its own memory, which the next call overwrites
  const audio = Buffer.concat([Buffer.from(encoder.encode([sound])), Buffer.from(encoder.finalize())]);
  let frames = 0;
  let samplesInFrame = 0;
  for (let at = 0, frame; (frame = readMp3Frame(audio, at)); at += frame.bytes) {
    frames++;
    samplesInFrame = frame.samples;
  }
  const samples = Math.round((sound.length * sampleRate) / SAMPLE_RATE);
  return Buffer.concat([infoFrame(audio, samples, frames, samplesInFrame), audio]);
}
