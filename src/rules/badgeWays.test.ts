import { HERO_SITE_MAP } from '@/data/heroes/sites';

import { type BadgeInput, computeBadges } from './badges';
import { nearestBadge, wayTo } from './badgeWays';

const levski = HERO_SITE_MAP['levski']!;
const start: BadgeInput = { visitedIds: new Set(), visitTimestamps: {}, totalXP: 0, completedTasks: [] };
const way = (id: string, input: Partial<BadgeInput>) => {
  const all = { ...start, ...input };
  return wayTo(
    computeBadges(all).find((badge) => badge.id === id)!,
    all,
  );
};

test('a badge says how much of it is done, and which sites are missing', () => {
  const visitedIds = new Set([levski[0]!, 64]);
  expect(way('v-10', { visitedIds })).toMatchObject({ unit: 'sites', done: 2, all: 10, missing: [] });
  expect(way('p-1000', { totalXP: 420 })).toMatchObject({ unit: 'points', done: 420, all: 1000 });
  expect(way('r-rila', { visitedIds })?.missing).not.toContain(64);
  expect(way('site-shipka', {})).toMatchObject({ done: 0, all: 1, missing: [128] });
  expect(way('h-levski-5', { visitedIds })).toMatchObject({ done: 1, missing: levski.slice(1) });
  expect(way('s-dawn', {})).toBeUndefined();
});

test('a photo is asked for until it has been taken', () => {
  const visitedIds = new Set(levski);
  const taken = { siteId: levski[0]!, taskIndex: 102, taskType: 'photo' };
  expect(way('h-levski-3', { visitedIds })).toMatchObject({ missing: [], photo: { hero: 'levski' } });
  expect(way('h-levski-3', { visitedIds, completedTasks: [taken] })?.photo).toBeUndefined();
  expect(way('h-levski-4', { visitedIds })?.photo).toBeUndefined();
});

test('an unlocked badge is done to the end, a locked one lacks something', () => {
  for (const visited of [0, 40, 219]) {
    const visitedIds = new Set(Array.from({ length: visited }, (_, index) => index + 1));
    const input = { ...start, visitedIds, totalXP: visited * 100 };
    const contrary = computeBadges(input).filter((badge) => {
      const to = wayTo(badge, input);
      return to && (to.done === to.all && !to.photo) !== badge.unlocked;
    });
    expect(contrary.map(({ id }) => id)).toEqual([]);
  }
});

test('the badge to go for is the one of which most is done', () => {
  const nearest = (visits: number) => {
    const visitedIds = new Set(Array.from({ length: visits }, (_, index) => index + 1));
    const input = { ...start, visitedIds };
    return nearestBadge(
      computeBadges(input).filter(({ id }) => id.startsWith('v-')),
      input,
    )?.badge.id;
  };
  expect([0, 9, 26, 219].map(nearest)).toEqual(['v-1', 'v-10', 'v-30', undefined]);
});
