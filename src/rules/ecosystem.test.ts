import {
  calculateHeroEcosystemXP,
  type EcosystemProgress,
  getHeroNode,
  getHeroSuggestions,
  getPlaceNode,
  getSuggestionsAfterVisit,
} from './ecosystem';

const nothing: EcosystemProgress = {
  visitedIds: new Set(),
  earnedBadgeIds: new Set(),
  foundArtifactSlugs: new Set(),
  collectedCardIds: new Set(),
  completedMissionIds: new Set(),
};

test('finds everything that is connected with a site', () => {
  expect(getPlaceNode(97)).toMatchObject({
    heroSlugs: ['levski', 'rakovski', 'volov', 'april-heroes'],
    artifactSlugs: ['levski-pistolet', 'pechat-BRCK', 'levski-apostol', 'rev-orajia'],
    missionIds: ['patyat-na-levski', 'vazrazhdenska-razhodka', 'dolinata-na-rozite'],
    stamps: ['stamp-97'],
    maxXP: 4445,
  });
  expect(getPlaceNode(97)?.badgeIds).toHaveLength(20);
  expect(getPlaceNode(123)).toMatchObject({
    stamps: [],
    cardIds: ['asparuh', 'pliska-founding', 'kliment-ohridski'],
  });
  expect(getPlaceNode(219)).toMatchObject({ heroSlugs: [], stamps: [], maxXP: 445 });
});

test.each([
  ['levski', 5125, 8375],
  ['kableshkov', 3575, 5950],
  ['botev', 3125, 5725],
  ['debelyanov', undefined, 0],
])('adds up the XP connected with %s', (hero, ownXP, totalXP) => {
  expect(getHeroNode(hero)?.maxXP).toBe(ownXP);
  expect(calculateHeroEcosystemXP(hero).total).toBe(totalXP);
});

test('suggests the closest badge first, and nothing twice', () => {
  const two = getSuggestionsAfterVisit(97, { ...nothing, visitedIds: new Set([97, 67]) });
  expect(two[0]).toMatchObject({ targetId: 'h-levski-3', priority: 1, requiredAction: 'visit:68' });

  const around = getHeroSuggestions('levski', { ...nothing, foundArtifactSlugs: new Set(['pechat-BRCK']) });
  const targets = around.map((suggestion) => suggestion.targetId);
  expect(new Set(targets).size).toBe(targets.length);
  expect(around.find((suggestion) => suggestion.type === 'collection')?.descBg).toContain('(1/3)');
});
