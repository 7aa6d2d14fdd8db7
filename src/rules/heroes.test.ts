import { getWonHeroSlugs, canRevealHero } from './heroes';

test.each([
  ['no visit', [], [], false, false],
  ['a visit to another of his places', [67], [], false, false],
  ['a visit to his own place', [97], [], true, false],
  ['a visit to his own place and a revealed portrait', [97], ['levski'], true, true],
  ['visits to both required places', [97, 67], [], true, true],
])('tells whether Levski can be revealed and is won after %s', (_, visited, revealed, isMet, isWon) => {
  const visitedIds = new Set(visited);
  expect(canRevealHero('levski', visitedIds)).toBe(isMet);
  expect(getWonHeroSlugs(visitedIds, new Set(revealed)).has('levski')).toBe(isWon);
});
