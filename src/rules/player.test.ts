import { computeBadges } from './badges';
import { hasVisibleName, getProfileBadges } from './player';

test('the badge preview begins with unlocked badges', () => {
  const badges = computeBadges({
    visitedIds: new Set(),
    visitTimestamps: {},
    totalXP: 1000,
    completedTasks: [],
  });
  const preview = getProfileBadges(badges);
  expect(preview).toHaveLength(8);
  expect(preview.map((badge) => badge.unlocked).lastIndexOf(true)).toBe(
    badges.filter((badge) => badge.unlocked).length - 1,
  );
});

test.each([
  ['Ана', true],
  ['  \u200B\uFEFF ', false],
  ['\u3164', false],
  ['🦁', true],
])('whether the name %j has visible characters: %j', (text, isVisible) =>
  expect(hasVisibleName(text)).toBe(isVisible),
);
