import { HERO_SITE_MAP } from '@/data/heroes/sites';
import { POEMS } from '@/data/poems/catalogue';
import { NTO_100 } from '@/data/sites';

import { AUTHOR_GROUPS, countUnlockedPoems, getPoemUnlockSite, isPoemUnlocked, SONGS } from './poems';

const open = (author: string, visited: number[]) => {
  const group = AUTHOR_GROUPS.get(author)!;
  return group
    .filter((poem, index) => isPoemUnlocked(poem, index, new Set(visited), group.length))
    .map((poem) => poem.id);
};

test('the first of several pieces is free, each visit opens the next, and an only piece has to be earned', () => {
  expect(open('konstantinov', [])).toEqual(['bay-ganyo']);
  expect(open('konstantinov', [93])).toEqual(['bay-ganyo', 'do-chikago']);
  expect(open('konstantinov', [93, 25])).toEqual(['bay-ganyo', 'do-chikago', 'razni-hora']);
  expect(open('paisiy', [])).toEqual([]);
  expect(open('paisiy', [3])).toEqual(['paisiy-predgovor']);
});

test('a locked piece leads to the first place not yet visited', () => {
  expect(getPoemUnlockSite('smirnenski', new Set([192]))).toBe(172);
  expect(getPoemUnlockSite('vazov', new Set(HERO_SITE_MAP.vazov))).toBe(95);
  expect(getPoemUnlockSite('constructor', new Set())).toBeUndefined();
});

test('a life of travelling opens every piece', () => {
  const everySite = new Set(NTO_100.map((site) => site.id));
  expect(countUnlockedPoems(everySite, new Set(SONGS.map((song) => song.id)))).toBe(POEMS.length);
  expect(countUnlockedPoems(everySite, new Set())).toBe(POEMS.length - SONGS.length);
});
