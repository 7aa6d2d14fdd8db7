import type { ItemOf } from '../items';
import { drawScene } from './landscapes';
import { mythPlaces } from './mythPlaces';
import { galleryMotifs, type ViewMotif } from './sites/galleries';
import type { SiteMotif } from './sites/motif';
import { hours, type HourName } from './landscapes/hours';
import { seedOf } from './kit';
import { drawNamed } from './named';
import { motifOf } from './siteMotifs';
import { drawStamp } from './stamps';

/** Draws everything that shows a place. */
export const places = {
  ...mythPlaces,
  stamp: ({ site }: ItemOf<'stamp'>) => {
    const { title, place, figure, emblem = figure, stamp, wear = site } = motifOf(site);
    const [ground, ink, outline] = stamp;
    return drawStamp({ title, place, number: site, figure: emblem, ground, ink, outline, seed: wear });
  },
  scene: ({ name }: ItemOf<'scene'>) => drawNamed(name),
  landscape: ({ site, view }: ItemOf<'landscape'>) => {
    if (!view) return drawScene(motifOf(site).scene, motifOf(site).figure, motifOf(site).hour, site);
    const seed = site + seedOf(view);
    const { figure, scene, hour } = galleryMotifs[site]?.[view] ?? showAtAnotherHour(motifOf(site), seed);
    return drawScene(scene, figure, hour, seed);
  },
};

/** A gallery view without a record of its own shows the site at another time of day. */
function showAtAnotherHour({ figure, scene, hour }: SiteMotif, seed: number): ViewMotif {
  const others = (Object.keys(hours) as HourName[]).filter((other) => other !== hour && other !== 'legend');
  return { figure, scene, hour: others[seed % others.length]! };
}
