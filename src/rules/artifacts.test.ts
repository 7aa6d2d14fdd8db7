import { bg } from '@/translations/ui/bg';

import { getArtifactHint } from './artifacts';

test.each([
  ['glagolitsa', '📍 Посети Археологически резерват Плиска'],
  ['krumova-chasha', '🗺️ Комбо: Посети Мадарски конник ⭐ ЮНЕСКО + Археологически резерват Мадара'],
  ['coin-tsar-ivan-asen', '🎲 Случаен шанс при чекин: Крепост „Царевец"'],
  ['orfej-lira', '📍 Посети свързания обект'],
])('the hint for the artifact %s', (slug, hint) => {
  expect(getArtifactHint(slug, bg.ar)).toBe(hint);
});
