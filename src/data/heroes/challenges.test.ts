import { typographyFaults } from '@/testing/typography';

import { HERO_CHALLENGES, type HeroChallenge } from './challenges';

function faults({ tier, taskType, text, photoPrompt, xp }: HeroChallenge): string[] {
  const photo = taskType === 'photo';
  const opening = photo ? /^Снимай / : /^(Прочети|Прослушай|Научи) /;
  const prices = { 3: [25, 30], 4: [20], 5: [40, 50] }[tier];
  return [
    ...typographyFaults(text),
    ...typographyFaults(photoPrompt ?? ''),
    ...(opening.test(text) ? [] : ['opening']),
    ...(text.includes('Снимай') === photo ? [] : ['camera button']),
    ...((photoPrompt !== undefined) === photo ? [] : ['prompt']),
    ...(prices.includes(xp) ? [] : [`xp ${xp}`]),
  ];
}

test('each hero asks for a photo, something to learn, and a harder photo', () => {
  const wrong = Object.entries(HERO_CHALLENGES).flatMap(([hero, challenges]) => [
    ...(challenges.map((c) => `${c.tier} ${c.taskType}`).join() === '3 photo,4 explore,5 photo'
      ? []
      : [hero]),
    ...challenges.flatMap((challenge) =>
      faults(challenge).map((fault) => `${hero} ${challenge.tier}: ${fault}`),
    ),
  ]);
  expect(wrong).toEqual([]);
  expect(Object.keys(HERO_CHALLENGES)).toHaveLength(24);
});

test('no two challenges are the same', () => {
  const texts = Object.values(HERO_CHALLENGES).flatMap((challenges) => challenges.map((c) => c.text));
  expect(texts.filter((text, index) => texts.indexOf(text) !== index)).toEqual([]);
});
