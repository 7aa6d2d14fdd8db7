import { buildNavigatorContext } from '@/rules/guide/context';
import { generateResponse } from '@/rules/guide/replies';
import { subjectOf } from '@/rules/guide/subjects';
import type { Voice } from '@/rules/guide/voice';

/** The guide answers on the thread that also draws: a question may cost one frame. */
const chat = new Proxy({}, { get: () => '' }) as Voice['chat'];
const voice: Voice = { locale: 'bg', chat, say: (text) => text, random: Math.random };
const context = buildNavigatorContext(
  { location: { latitude: 43.0812, longitude: 25.6485 }, visitedIds: new Set() },
  new Date(),
);

for (const question of [
  'Кога работи Рилският манастир?',
  'Какво има наблизо?',
  'Какво да видя днес с децата, докато чакаме автобуса за морето?',
]) {
  const start = performance.now();
  generateResponse(question, context, voice, { subjectOf: (text) => subjectOf(text, voice) });
  console.log(`„${question}" ${(performance.now() - start).toFixed(1)} ms`);
}
