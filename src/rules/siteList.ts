import { NTO_100, type NTOSite, type SiteCategory } from '@/data/sites';

export type SiteFilter = {
  category: SiteCategory | null;
  sort: 'id' | 'region' | 'city';
  visits: 'all' | 'visited' | 'not-visited';
};

const bulgarian = new Intl.Collator('bg');
const byId = (a: NTOSite, b: NTOSite) => a.id - b.id;
const byCity = (a: NTOSite, b: NTOSite) => bulgarian.compare(a.city, b.city) || byId(a, b);

const orders: Record<SiteFilter['sort'], (a: NTOSite, b: NTOSite) => number> = {
  id: byId,
  city: byCity,
  region: (a, b) => bulgarian.compare(a.region, b.region) || byCity(a, b),
};

export function siteList({ category, sort, visits }: SiteFilter, visitedIds: ReadonlySet<number>): NTOSite[] {
  return NTO_100.filter(
    (site) =>
      (!category || site.category === category) &&
      (visits === 'all' || visitedIds.has(site.id) === (visits === 'visited')),
  ).sort(orders[sort]);
}

/** How many sites of each kind there are in all. */
export const CATEGORY_COUNTS = NTO_100.reduce<Partial<Record<SiteCategory, number>>>(
  (counts, { category }) => ({ ...counts, [category]: (counts[category] ?? 0) + 1 }),
  {},
);
