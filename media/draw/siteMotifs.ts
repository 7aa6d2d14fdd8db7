import { balkanSiteMotifs } from './sites/balkan';
import { blackSeaSiteMotifs } from './sites/blackSea';
import type { SiteMotif, SiteMotifs } from './sites/siteMotif';
import { northEastSiteMotifs } from './sites/northEast';
import { northWestSiteMotifs } from './sites/northWest';
import { rhodopesSiteMotifs } from './sites/rhodopes';
import { sofiaSiteMotifs } from './sites/sofia';
import { southWestSiteMotifs } from './sites/southWest';
import { thraceSiteMotifs } from './sites/thrace';

/** The main picture of each of the 219 sites, by the id of the site. */
export const siteMotifs: SiteMotifs = {
  ...southWestSiteMotifs,
  ...northWestSiteMotifs,
  ...balkanSiteMotifs,
  ...northEastSiteMotifs,
  ...blackSeaSiteMotifs,
  ...thraceSiteMotifs,
  ...rhodopesSiteMotifs,
  ...sofiaSiteMotifs,
};

export function getSiteMotif(site: number): SiteMotif {
  const motif = siteMotifs[site];
  if (!motif) throw new Error(`Site ${site} has no picture yet: give it a record in draw/sites`);
  return motif;
}
