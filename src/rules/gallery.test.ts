import { GALLERY_UNIQUE_REWARDS } from '@/data/artifacts/gallery';
import { ROUTE_SUMMARIES } from '@/data/routes/summaries';
import { NTO_100 } from '@/data/sites';

import { getGalleryItems, type GalleryProgress } from './gallery';

const items = ({
  found = [],
  visited = [],
  met = [],
}: {
  found?: string[];
  visited?: number[];
  met?: string[];
}) => {
  const progress: GalleryProgress = {
    foundSlugs: new Set(found),
    visitedIds: new Set(visited),
    creatures: new Set(met),
  };
  return getGalleryItems(progress);
};
const won = (list: { slug: string; won: boolean }[]) =>
  list.filter((item) => item.won).map(({ slug }) => slug);
const GIVEN = ['chereshova-topka', 'uniforma-opalchenec'];

it('shows a new player 63 models, two of them unlocked, sorted by rarity and without NEW marks', () => {
  const sections = Object.values(items({}));
  expect(sections.map((section) => `${won(section).length}/${section.length}`)).toEqual([
    '2/28',
    '0/14',
    '0/4',
    '0/5',
    '0/12',
  ]);
  expect(sections.flat().filter((item) => item.marked)).toEqual([]);
  const rarities = new Set(sections[0]!.map((item) => item.rarity));
  expect([...rarities]).toEqual(['rare', 'epic', 'legendary']);
});

it('unlocks the models of a visited place', () => {
  const perperikon = items({ visited: [55] });
  expect(won(perperikon.artifacts).sort()).toEqual(
    [...GIVEN, 'dionisii-fire', 'orfej-lira', 'zlaten-riton'].sort(),
  );
  expect(won(perperikon.scenes)).toEqual([]);
  expect(won(items({ visited: [81] }).scenes)).toEqual(['oborishte-scene']);
  expect(won(items({ met: ['zmey'] }).creatures)).toEqual(['zmey']);
});

it('shows and marks every artifact found at a check-in once, even without an own gallery entry', () => {
  const { artifacts, scenes } = items({
    found: ['orfej-lira', 'coin-tsar-ivan-asen', 'shipka-zname', 'oborishte-scene', 'gone'],
    visited: [55],
  });
  expect(artifacts).toHaveLength(30);
  expect(artifacts.filter((item) => item.marked).map((item) => item.nameBg)).toEqual([
    'Монетата от Царевец',
    'Лирата на Орфей',
    'Знамето от Шипка',
  ]);
  expect(won(scenes)).toEqual([]);
});

it('never uses a picture or model for two artifacts', () => {
  const { artifacts } = items({ found: ['trakiyski-riton', 'narodna-nosiya-etara', 'shipka-zname'] });
  expect(artifacts).toHaveLength(31);
  for (const field of ['picture', 'model'] as const)
    expect(new Set(artifacts.map((item) => item[field])).size).toBe(artifacts.length);
});

it('unlocks the reward of a route when all its places are visited', () => {
  const sites = [...ROUTE_SUMMARIES.find((route) => route.id === 'liberation-war')!.siteIds];
  expect(won(items({ visited: sites }).routeRewards)).toContain('liberation-war');
  expect(won(items({ visited: sites.slice(1) }).routeRewards)).toEqual([]);
});

it('unlocks the guardian reward with 200 places and the four other unique rewards', () => {
  const needed = Object.values(GALLERY_UNIQUE_REWARDS).flatMap(({ sites }) =>
    sites ? [...sites.siteIds, ...ROUTE_SUMMARIES.find((route) => route.id === sites.routeId)!.siteIds] : [],
  );
  const all = [...new Set([...needed, ...NTO_100.map((site) => site.id)])];
  expect(won(items({ visited: all.slice(0, 199) }).uniqueRewards)).toHaveLength(4);
  expect(won(items({ visited: all.slice(0, 200) }).uniqueRewards)).toHaveLength(5);
});
