import { NTO_100, type NTOSite, type SiteCategory } from '@/data/sites';

export type SiteFilter = {
  category: SiteCategory | null;
  sort: 'id' | 'region' | 'city';
  visits: 'all' | 'visited' | 'not-visited';
};

const bulgarianCollator = new Intl.Collator('bg');
const compareById = (a: NTOSite, b: NTOSite) => a.id - b.id;
const compareByCity = (a: NTOSite, b: NTOSite) =>
  bulgarianCollator.compare(a.city, b.city) || compareById(a, b);

const COMPARE: Record<SiteFilter['sort'], (a: NTOSite, b: NTOSite) => number> = {
  id: compareById,
  city: compareByCity,
  region: (a, b) => bulgarianCollator.compare(a.region, b.region) || compareByCity(a, b),
};

export function siteList({ category, sort, visits }: SiteFilter, visitedIds: ReadonlySet<number>): NTOSite[] {
  return NTO_100.filter(
    (site) =>
      (!category || site.category === category) &&
      (visits === 'all' || visitedIds.has(site.id) === (visits === 'visited')),
  ).sort(COMPARE[sort]);
}

export const CATEGORY_COUNTS = NTO_100.reduce<Partial<Record<SiteCategory, number>>>(
  (counts, { category }) => ({ ...counts, [category]: (counts[category] ?? 0) + 1 }),
  {},
);
