import { balkan } from './sites/balkan';
import { blackSea } from './sites/blackSea';
import type { SiteMotif, SiteMotifs } from './sites/motif';
import { northEast } from './sites/northEast';
import { northWest } from './sites/northWest';
import { rhodopes } from './sites/rhodopes';
import { sofia } from './sites/sofia';
import { southWest } from './sites/southWest';
import { thrace } from './sites/thrace';

/** The picture of each of the 219 sites, by its id. */
export const siteMotifs: SiteMotifs = {
  ...southWest,
  ...northWest,
  ...balkan,
  ...northEast,
  ...blackSea,
  ...thrace,
  ...rhodopes,
  ...sofia,
};

/** A site that came later and has no motif yet borrows that of a neighbour in the list, never an empty frame. */
export function motifOf(site: number): SiteMotif {
  const known = siteMotifs[site];
  if (known) return known;
  const all = Object.values(siteMotifs);
  return all[site % all.length]!;
}
