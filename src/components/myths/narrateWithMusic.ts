import { startBackgroundSound } from '@/services/sound/backgroundSound';
import { speak, stopSpeaking, useSpeech } from '@/services/sound/speech';

interface NarrationOptions {
  /** The URL of the background music. */
  song: string;
  parts: readonly string[];
  /** The index of the first part to read. */
  from: number;
  locale: string;
  /** The id that `speak` uses for this text. */
  id: string;
  /** Called with the number of finished parts. */
  onTold: (parts: number) => void;
  onVoiceFailure: () => void;
}

/**
 * The minimum time for a part, per character. It is shorter than any speech. Without a working voice, the music plays on while
 * the user reads the text.
 */
const MS_PER_CHARACTER = 45;

/** Returns false at once when something else starts: every text and recording first stops the speech, even if nothing speaks. */
const waitWithMusic = (ms: number) =>
  new Promise<boolean>((resolve) => {
    const end = (isComplete: boolean) => {
      clearTimeout(timer);
      unsubscribe();
      resolve(isComplete);
    };
    const timer = setTimeout(() => end(true), ms);
    const unsubscribe = useSpeech.subscribe(() => end(false));
  });

/** Reads a text aloud with background music. Returns whether it was read to its end. */
export async function narrateWithMusic(
  { song, parts, from, locale, id, onTold, onVoiceFailure }: NarrationOptions,
  signal: AbortSignal,
) {
  const music = await startBackgroundSound({ uri: song }, { loop: true, volume: 0.35 }).catch(
    (error: unknown) => console.warn('Myth audio error:', error),
  );
  signal.addEventListener('abort', () => {
    music?.stop();
    if (useSpeech.getState().speakingId === id) stopSpeaking();
  });
  let nextPart = from;
  while (nextPart < parts.length && !signal.aborted) {
    const part = parts[nextPart]!;
    const minimumEnd = Date.now() + part.length * MS_PER_CHARACTER;
    const wasRead = await speak(part, id, locale, parts[nextPart + 1]).catch(() => {
      onVoiceFailure();
      return true;
    });
    // Stopped, because something else is played or the app is in the background.
    if (!wasRead || !(await waitWithMusic(minimumEnd - Date.now()))) break;
    nextPart += 1;
    if (!signal.aborted) onTold(nextPart);
  }
  music?.stop();
  return nextPart === parts.length;
}
