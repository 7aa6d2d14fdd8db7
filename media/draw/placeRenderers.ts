import type { MediaItemOf } from '../mediaItems';
import { renderScene } from './landscapes';
import { mythPlaceRenderers } from './mythPlaces';
import { galleryMotifs, type ViewMotif } from './sites/galleries';
import type { SiteMotif } from './sites/siteMotif';
import { hourColors, type HourName } from './landscapes/hourColors';
import { hashToSeed } from './kit';
import { renderNamedPicture } from './renderNamedPicture';
import { getSiteMotif } from './siteMotifs';
import { renderStamp } from './stamps';

/** Draws everything that shows a place. */
export const placeRenderers = {
  ...mythPlaceRenderers,
  stamp: ({ site }: MediaItemOf<'stamp'>) => {
    const { title, place, figure, emblem = figure, stamp, wearSeed = site } = getSiteMotif(site);
    const [ground, ink, outline] = stamp;
    return renderStamp({ title, place, number: site, figure: emblem, ground, ink, outline, seed: wearSeed });
  },
  scene: ({ name }: MediaItemOf<'scene'>) => renderNamedPicture(name),
  landscape: ({ site, view }: MediaItemOf<'landscape'>) => {
    if (!view)
      return renderScene(getSiteMotif(site).scene, getSiteMotif(site).figure, getSiteMotif(site).hour, site);
    const seed = site + hashToSeed(view);
    const { figure, scene, hour } =
      galleryMotifs[site]?.[view] ?? showAtAnotherHour(getSiteMotif(site), seed);
    return renderScene(scene, figure, hour, seed);
  },
};

/** A gallery view without a record of its own shows the site at another time of day. */
function showAtAnotherHour({ figure, scene, hour }: SiteMotif, seed: number): ViewMotif {
  const others = (Object.keys(hourColors) as HourName[]).filter(
    (other) => other !== hour && other !== 'legend',
  );
  return { figure, scene, hour: others[seed % others.length]! };
}
