import { understand } from '@/rules/guide/understand';
import type { Voice } from '@/rules/guide/voice';

import { median } from './shared/opening';
import { tell } from './shared/tell';

/** The guide answers on the thread that also draws: a question may cost one frame. */
const chat = new Proxy({}, { get: () => '' }) as Voice['chat'];
const voice: Voice = { locale: 'bg', chat, say: (text) => text, random: Math.random };

for (const question of [
  'Кога работи Рилският манастир?',
  'Какво има наблизо?',
  'Какво да видя днес с децата, докато чакаме автобуса за морето?',
]) {
  const times = Array.from({ length: 9 }, () => {
    const start = performance.now();
    understand(question, voice);
    return performance.now() - start;
  });
  tell(`„${question}“`, median(times), 'ms', { atMost: 16 });
}
