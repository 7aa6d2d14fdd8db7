import { balkan } from './sites/balkan';
import { blackSea } from './sites/blackSea';
import type { SiteMotif, SiteMotifs } from './sites/siteMotif';
import { northEast } from './sites/northEast';
import { northWest } from './sites/northWest';
import { rhodopes } from './sites/rhodopes';
import { sofia } from './sites/sofia';
import { southWest } from './sites/southWest';
import { thrace } from './sites/thrace';

/** The main picture of each of the 219 sites, by the id of the site. */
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

export function getSiteMotif(site: number): SiteMotif {
  const motif = siteMotifs[site];
  if (!motif) throw new Error(`Site ${site} has no picture yet: give it a record in draw/sites`);
  return motif;
}
