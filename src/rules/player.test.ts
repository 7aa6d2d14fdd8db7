import { computeBadges } from './badges';
import { figuresOf, isName, previewOf } from './player';

const row = { display_name: '', xp: 0, shop_spent_points: 0, total_visits: 0 };
const phone = { totalXP: 5000, visitedIds: new Set([1, 2]) };

test('an account’s figures come from its row, a guest’s from the phone', () => {
  const player = figuresOf({ isAuthenticated: true, user: row }, phone);
  expect(player).toMatchObject({
    name: 'Пътешественик',
    xp: 0,
    visits: 0,
    progress: { current: 0, needed: 300 },
  });
  const guest = figuresOf({ isAuthenticated: false, user: null }, phone);
  expect(guest).toMatchObject({ xp: 5000, visits: 2, level: { level: 4 } });
  // Signed in, but the row has not come yet.
  expect(figuresOf({ isAuthenticated: true, user: null }, phone)).toMatchObject({ xp: 0, visits: 2 });
});

test('what was spent lowers the level, and the last level has no next', () => {
  const of = (xp: number, spent: number) =>
    figuresOf({ isAuthenticated: true, user: { ...row, xp, shop_spent_points: spent } }, phone);
  expect(of(1200, 900)).toMatchObject({ level: { level: 2 }, next: { level: 3 }, progress: { needed: 700 } });
  expect(of(60_000, 0)).toMatchObject({ next: undefined, progress: { current: 60_000, needed: 60_000 } });
});

test('the taste of badges begins with those that were won', () => {
  const badges = computeBadges({
    visitedIds: new Set(),
    visitTimestamps: {},
    totalXP: 1000,
    completedTasks: [],
  });
  const preview = previewOf(badges);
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
])('a name shows something: %j', (text, holds) => expect(isName(text)).toBe(holds));
