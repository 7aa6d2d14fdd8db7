import { HERO_CARDS } from '@/data/cards/catalogue';
import { NTO_100 } from '@/data/sites';

import { addCompletedCards, computeCollectedCards } from './cards';

const everySite = new Set(NTO_100.map((site) => site.id));
const everyQuiz = new Set(HERO_CARDS.map((card) => card.id));

test.each([
  [55, ['orpheus', 'dionysus']],
  [82, ['benkovski', 'zahari-stoyanov-hero', 'rayna', 'bonus-rayna']],
  [125, ['simeon', 'kliment-ohridski', 'preslavska-kultura', 'samuil']],
])('a visit to site %i alone', (site, cards) => {
  expect([...computeCollectedCards(new Set([site]))].sort()).toEqual(cards.sort());
});

test('how much of the collection visits and quizzes win', () => {
  expect(computeCollectedCards(new Set()).size).toBe(0);
  expect(computeCollectedCards(new Set(), everyQuiz).size).toBe(44);
  expect(computeCollectedCards(everySite).size).toBe(36);

  const all = computeCollectedCards(everySite, everyQuiz);
  expect(all.size).toBe(103);

  // The two last ones follow when the flying band has been bought.
  all.add('hvarkovatata-cheta');
  addCompletedCards(all);
  expect(all.size).toBe(105);
});
