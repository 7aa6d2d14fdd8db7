import { startAmbience } from '@/services/sound/ambience';
import { speak, stop, useSpeech } from '@/services/sound/speech';

interface Telling {
  /** The address of a song that lies under the words. */
  song: string;
  parts: readonly string[];
  /** The part to begin with. */
  from: number;
  locale: string;
  /** Whose voice it is. */
  id: string;
  onTold: (parts: number) => void;
}

/** Milliseconds a letter: faster than any voice. Where there is none, one reads along with the song. */
const READING = 45;

/** Reads a tale aloud over a song, until the signal. Answers whether it came to its end. */
export async function narrate({ song, parts, from, locale, id, onTold }: Telling, signal: AbortSignal) {
  const music = await startAmbience({ uri: song }, { loop: true, volume: 0.35 }).catch((error: unknown) =>
    console.warn('Myth audio error:', error),
  );
  signal.addEventListener('abort', () => {
    music?.stop();
    if (useSpeech.getState().speakingId === id) stop();
  });
  let next = from;
  while (next < parts.length && !signal.aborted) {
    const part = parts[next]!;
    const read = new Promise((resolve) => setTimeout(resolve, part.length * READING));
    // Somebody else may speak now, or the phone be back in a pocket.
    if (!(await speak(part, id, locale))) break;
    await read;
    next += 1;
    if (!signal.aborted) onTold(next);
  }
  music?.stop();
  return next === parts.length;
}
