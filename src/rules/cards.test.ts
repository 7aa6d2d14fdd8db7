import { HERO_CARDS } from '@/data/cards/catalogue';
import { NTO_100, getSiteById } from '@/data/sites';

import { findQuizSite } from './checkinUnlocks';
import { getOwnedCards, computeCollectedCards, findClosestCardGoals, getCardUnlockSite } from './cards';

const everySite = new Set(NTO_100.map((site) => site.id));
const everyQuiz = new Set(HERO_CARDS.map((card) => card.id));

test.each([
  [55, ['orpheus', 'dionysus']],
  [82, ['benkovski', 'zahari-stoyanov-hero', 'rayna', 'bonus-rayna']],
  [125, ['simeon', 'kliment-ohridski', 'preslavska-kultura', 'samuil']],
])('a visit to site %i unlocks its cards', (site, cards) => {
  expect([...computeCollectedCards(new Set([site]))].sort()).toEqual(cards.sort());
});

test('visits and quizzes together unlock every card', () => {
  expect(computeCollectedCards(new Set()).size).toBe(0);
  expect(computeCollectedCards(new Set(), everyQuiz).size).toBe(44);
  expect(computeCollectedCards(everySite).size).toBe(37);
  expect(computeCollectedCards(everySite, everyQuiz).size).toBe(HERO_CARDS.length);
});

test('every card with a visit condition belongs to a site', () => {
  const visits = HERO_CARDS.filter(({ unlockCondition }) => unlockCondition.type === 'visit');
  const sites = visits.map((card) => getSiteById(getCardUnlockSite(card) ?? 0));
  expect(visits.filter((_, index) => !sites[index]).map(({ id }) => id)).toEqual([]);
});

test('most cards with a quiz have a site whose check-in asks for them', () => {
  const cards = HERO_CARDS.filter(({ unlockCondition }) => unlockCondition.type === 'quiz');
  const withSite = cards.filter((card) => findQuizSite(card, new Set(), new Set(), []));
  expect(withSite.length).toBeGreaterThan((cards.length * 2) / 3);
});

test('a bought card completes its series', () => {
  const passed = new Set(['nikifor-rival', 'omurtag']);
  const pliska = new Set([123]);
  expect(getOwnedCards(pliska, passed, []).has('bonus-krum')).toBe(false);
  expect(getOwnedCards(pliska, passed, ['krumovi-zakoni']).has('bonus-krum')).toBe(true);
});

test('suggests the series with the fewest missing cards, and visits before quizzes', () => {
  const goalsWith = (...cards: string[]) =>
    findClosestCardGoals(new Set(cards), 2).map(({ card, won, all }) => [
      card.id,
      won,
      all,
      getCardUnlockSite(card),
    ]);
  expect(goalsWith('krum', 'nikifor-rival', 'omurtag', 'orpheus', 'dionysus', 'evridika')).toEqual([
    ['sevt-iii', 3, 4, expect.any(Number)],
    ['krumovi-zakoni', 3, 4, undefined],
  ]);
  expect(goalsWith(...HERO_CARDS.map((card) => card.id))).toEqual([]);
});
