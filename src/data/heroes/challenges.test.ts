import { listProblems } from '@/testing/listProblems';
import { findTypographyMistakes } from '@/testing/findTypographyMistakes';

import { HERO_CHALLENGES, type HeroChallenge } from './challenges';

function findProblems({ tier, taskType, text, photoPrompt, xp }: HeroChallenge): string[] {
  const isPhoto = taskType === 'photo';
  const expectedStart = isPhoto ? /^Снимай / : /^(Прочети|Прослушай|Научи) /;
  const expectedXP = { 3: [25, 30], 4: [20], 5: [40, 50] }[tier];
  return [
    ...findTypographyMistakes(text),
    ...findTypographyMistakes(photoPrompt ?? ''),
    ...listProblems({
      'first word': !expectedStart.test(text),
      'camera button': text.includes('Снимай') !== isPhoto,
      'photo prompt': (photoPrompt !== undefined) !== isPhoto,
      [`${xp} XP`]: !expectedXP.includes(xp),
    }),
  ];
}

test('each hero has a photo task, an explore task, and another photo task', () => {
  for (const [hero, challenges] of Object.entries(HERO_CHALLENGES)) {
    const tasks = challenges.map(({ tier, taskType }) => `${tier} ${taskType}`);
    expect([hero, ...tasks]).toEqual([hero, '3 photo', '4 explore', '5 photo']);
    expect([hero, ...challenges.flatMap(findProblems)]).toEqual([hero]);
  }
  expect(Object.keys(HERO_CHALLENGES)).toHaveLength(24);
});

test('each challenge has its own text', () => {
  const texts = Object.values(HERO_CHALLENGES).flatMap((challenges) => challenges.map((c) => c.text));
  expect(texts.filter((text, index) => texts.indexOf(text) !== index)).toEqual([]);
});
