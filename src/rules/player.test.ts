import { computeBadges } from './badges';
import { getPlayerStats, hasVisibleName, getProfileBadges } from './player';

const row = { display_name: '', xp: 0, shop_spent_points: 0, total_visits: 0 };
const phone = { totalXP: 5000, visitedIds: new Set([1, 2]) };

test('reads the numbers of an account from its row, and those of a guest from the phone', () => {
  const player = getPlayerStats({ isAuthenticated: true, user: row }, phone);
  expect(player).toMatchObject({
    name: 'Пътешественик',
    xp: 0,
    visits: 0,
    progress: { current: 0, needed: 300 },
  });
  const guest = getPlayerStats({ isAuthenticated: false, user: null }, phone);
  expect(guest).toMatchObject({ xp: 5000, visits: 2, level: { level: 4 } });
  // Signed in, but the row has not loaded yet.
  expect(getPlayerStats({ isAuthenticated: true, user: null }, phone)).toMatchObject({ xp: 0, visits: 2 });
});

test('spent points lower the level, and the highest level has no next one', () => {
  const getFigures = (xp: number, spent: number) =>
    getPlayerStats({ isAuthenticated: true, user: { ...row, xp, shop_spent_points: spent } }, phone);
  expect(getFigures(1200, 900)).toMatchObject({
    level: { level: 2 },
    next: { level: 3 },
    progress: { needed: 700 },
  });
  expect(getFigures(60_000, 0)).toMatchObject({
    next: undefined,
    progress: { current: 60_000, needed: 60_000 },
  });
});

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
