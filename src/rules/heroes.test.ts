import { heroesWon, isHeroMet } from './heroes';

test.each([
  ['nothing of his', [], [], false, false],
  ['another of his places', [67], [], false, false],
  ['his own place', [97], [], true, false],
  ['his own place, and scratched free', [97], ['levski'], true, true],
  ['both of his places', [97, 67], [], true, true],
])('Levski after %s', (_, visited, revealed, isMet, isWon) => {
  const visitedIds = new Set(visited);
  expect(isHeroMet('levski', visitedIds)).toBe(isMet);
  expect(heroesWon(visitedIds, new Set(revealed)).has('levski')).toBe(isWon);
});
