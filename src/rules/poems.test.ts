import { HERO_SITE_MAP } from '@/data/heroes/sites';
import { POEMS } from '@/data/poems/catalogue';
import { NTO_100 } from '@/data/sites';

import {
  countUnlockedPoems,
  findSongSite,
  getPoemUnlockSite,
  isPoemUnlocked,
  POEMS_BY_AUTHOR,
  SONGS,
} from './poems';

const getUnlocked = (author: string, visited: number[]) => {
  const group = POEMS_BY_AUTHOR.get(author)!;
  return group
    .filter((poem, index) => isPoemUnlocked(poem, index, new Set(visited), group.length))
    .map((poem) => poem.id);
};

test('the first of several poems is free, each visit unlocks the next, and a single poem needs a visit', () => {
  expect(getUnlocked('konstantinov', [])).toEqual(['bay-ganyo']);
  expect(getUnlocked('konstantinov', [93])).toEqual(['bay-ganyo', 'do-chikago']);
  expect(getUnlocked('konstantinov', [93, 25])).toEqual(['bay-ganyo', 'do-chikago', 'razni-hora']);
  expect(getUnlocked('paisiy', [])).toEqual([]);
  expect(getUnlocked('paisiy', [3])).toEqual(['paisiy-predgovor']);
});

test('a locked poem leads to the first unvisited place', () => {
  expect(getPoemUnlockSite('smirnenski', new Set([192]))).toBe(172);
  expect(getPoemUnlockSite('vazov', new Set(HERO_SITE_MAP.vazov))).toBe(95);
  expect(getPoemUnlockSite('constructor', new Set())).toBeUndefined();
});

test('a locked song leads to the site that unlocks it, unless most sites do', () => {
  expect(findSongSite('koga-zashumyat')).toBe(97);
  expect(SONGS.filter(({ id }) => findSongSite(id) === undefined).map(({ id }) => id)).toEqual([
    'po-patya-dreven',
  ]);
});

test('every poem can be unlocked', () => {
  const everySite = new Set(NTO_100.map((site) => site.id));
  expect(countUnlockedPoems(everySite, new Set(SONGS.map((song) => song.id)))).toBe(POEMS.length);
  expect(countUnlockedPoems(everySite, new Set())).toBe(POEMS.length - SONGS.length);
});
