import { getCard } from '@/data/cards/catalogue';

import { canUnlockCard, getEraSeries, getSeriesCards, isSeriesComplete } from './cardSeries';

test('a series is complete without its bonus card, and an unknown series never is', () => {
  const orpheus = ['orpheus', 'evridika', 'dionysus', 'sevt-iii'];
  expect(getSeriesCards('series-orpheus').map(({ id }) => id)).toEqual([...orpheus, 'bonus-orpheus']);
  expect(isSeriesComplete('series-orpheus', orpheus)).toBe(true);
  expect(isSeriesComplete('series-orpheus', orpheus.slice(1))).toBe(false);
  expect(isSeriesComplete('series-of-nobody', orpheus)).toBe(false);
  expect(getEraSeries('thracian').map(({ id }) => id)).toEqual(['series-orpheus']);
});

test.each([
  ['orpheus', [], ['trigrad'], true],
  ['orpheus', ['orpheus'], ['pliska'], false],
  ['evridika', [], [], true],
  ['bonus-orpheus', ['orpheus', 'evridika', 'dionysus', 'sevt-iii'], [], true],
  ['bonus-orpheus', ['orpheus'], ['trigrad'], false],
])('whether %s can be unlocked with the cards %j and the places %j', (card, collected, places, can) => {
  expect(canUnlockCard(getCard(card)!, collected, places)).toBe(can);
});
