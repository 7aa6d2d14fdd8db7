import type { ItemOf } from '../items';
import { drawScene } from './landscapes';
import { mythPlaces } from './mythPlaces';
import { motifOf } from './siteMotifs';
import { drawStamp } from './stamps';

/** Drawers of everything that shows a place. */
export const places = {
  ...mythPlaces,
  stamp: ({ site }: ItemOf<'stamp'>) => {
    const { title, place, figure, emblem = figure, stamp } = motifOf(site);
    const [ground, ink, outline] = stamp;
    return drawStamp({ title, place, number: site, figure: emblem, ground, ink, outline, seed: site });
  },
  landscape: ({ site, view }: ItemOf<'landscape'>) => {
    const { scene, figure, hour } = motifOf(site);
    return drawScene(scene, figure, hour, site + view * 1000);
  },
};
