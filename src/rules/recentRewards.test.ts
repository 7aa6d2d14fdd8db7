import { recentRewards } from './recentRewards';

const NOW = Date.parse('2027-05-10T12:00:00Z');
const hoursAgo = (hours: number) => new Date(NOW - hours * 3_600_000).toISOString();
const after = (visits: Record<number, string>) =>
  recentRewards(
    {
      visitedIds: new Set(Object.keys(visits).map(Number)),
      visitTimestamps: visits,
      totalXP: 0,
      completedTasks: [],
    },
    new Set(),
    NOW,
  );

test('a stamp is recent for two days, and then counts only in the total', () => {
  const fresh = after({ 64: hoursAgo(47) });
  expect(fresh.stamps.map((site) => site.id)).toEqual([64]);
  expect(fresh.badges.length + fresh.cards.length).toBeGreaterThan(0);

  const old = after({ 64: hoursAgo(48) });
  expect(old).toMatchObject({
    anyRecent: false,
    heroes: [],
    stamps: [],
    badges: [],
    cards: [],
    stampTotal: 1,
  });
  expect(old.cardTotal).toBe(fresh.cardTotal);
});

test('shows the last four items of the table, the last one first', () => {
  const visits = Object.fromEntries([1, 2, 3, 4, 5, 6].map((id) => [id, hoursAgo(1)]));
  expect(after(visits).stamps.map((site) => site.id)).toEqual([6, 5, 4, 3]);
});

test('a damaged visit time does not count as recent', () => {
  expect(after({ 64: 'yesterday' })).toMatchObject({ anyRecent: false, stampTotal: 1 });
});
