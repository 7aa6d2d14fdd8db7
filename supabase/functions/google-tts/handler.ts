import { caller, limit } from '../_shared/backend.ts';
import { jsonFunction, Refusal, text } from '../_shared/http.ts';

const VOICES: Record<string, string> = {
  bg: 'bg-BG',
  en: 'en-US',
  zh: 'cmn-CN',
  es: 'es-ES',
  fr: 'fr-FR',
  ro: 'ro-RO',
  el: 'el-GR',
  ru: 'ru-RU',
};
/** What the service takes at once, in bytes; a Cyrillic letter is two. */
const MAX_BYTES = 4_800;

/** Cuts at the end of a sentence or a word. */
function pieces(whole: string): string[] {
  const encoder = new TextEncoder();
  const found: string[] = [];
  for (const part of whole.match(/[^.!?…\n]+[.!?…\n]*|[.!?…\n]+/g) ?? []) {
    for (const word of encoder.encode(part).length > MAX_BYTES ? part.split(/(?<=\s)/) : [part]) {
      const last = found.at(-1);
      if (last !== undefined && encoder.encode(last + word).length <= MAX_BYTES)
        found[found.length - 1] = last + word;
      else found.push(word);
    }
  }
  return found;
}

/**
 * Reads a text aloud as MP3. Guests listen too. Without a key it refuses, and the phone speaks with its own
 * voice, which is better than anything this function could make up.
 */
export const handler = jsonFunction('google-tts', 50_000, async (body, request, env) => {
  const whole = text(body, 'text', 5_000).trim();
  const language = VOICES[String(body.locale)] ?? VOICES.bg;
  if (!whole) throw new Refusal('"text" is empty');
  if (!env.GOOGLE_TTS_KEY) throw new Refusal('No speech service is connected', 503);
  await limit(request, env, await caller(request, env), 'google-tts', { calls: 60, minutes: 60 });

  const sounds = await Promise.all(
    pieces(whole).map(async (piece) => {
      const answer = await fetch('https://texttospeech.googleapis.com/v1/text:synthesize', {
        method: 'POST',
        headers: { 'content-type': 'application/json', 'x-goog-api-key': env.GOOGLE_TTS_KEY! },
        body: JSON.stringify({
          input: { text: piece },
          voice: { languageCode: language },
          audioConfig: { audioEncoding: 'MP3' },
        }),
        signal: AbortSignal.timeout(40_000),
      });
      if (!answer.ok) throw new Error(`the speech service answered ${answer.status}`);
      return atob((await answer.json()).audioContent);
    }),
  );
  // MP3 frames stand on their own: one file after the other is one file.
  return { audioContent: btoa(sounds.join('')) };
});
