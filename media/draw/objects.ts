/*
 * Collects small pictures under their file names as functions to be called later, so looking up a
 * name costs no drawing. Three helpers share the work for finds: a cut-out centred on a viewBox
 * from -300 to 300, a portrait on rays, and a stamp with a fixed frame and seed. The same find can
 * go through two of them, as lodging does for both the hotel icon and the hotel stamp, so a change
 * to it shows in both. Entries written after the icons override an icon of the same name.
 */
import { badge } from './badges/badge';
import { digit } from './digits';
import { threeFlasks } from './emblem';
import { icons } from './icons';
import { plainStar } from './interface/logo';
import { countryMap } from './countryMap';
import { at, palette, render, seeded, sticker, svg, times, tremble, type Picture } from './kit';
import { hours } from './landscapes/hours';
import { traveller } from './landscapes/view';
import { figure } from './motifs/figure';
import { portrait, type Ground } from './people/person';
import { drawStamp } from './stamps';
import { summits } from './summits';
import { onRays } from './treasure/finds';
import type { Find } from './treasure/metalwork';
import { elixir, flask, lodging, supper, tasting } from './treasure/table';

/** Draws a thing on a transparent ground. */
const renderCutOut = (find: Find, scale = 1.16): Picture =>
  tremble(render(svg(600, 600, at(0, 0, scale, find(seeded(4))), { viewBox: '-300 -300 600 600' })), {
    scale: 4,
    frequency: 0.028,
  });

/**
 * Unlike renderCutOut, this makes no random source of its own: the find goes undrawn to onRays,
 * whose result portrait turns into the picture. A find used here must therefore work with whatever
 * source onRays supplies.
 */
const renderOnRays = (ground: Ground, find: Find): Picture => portrait(onRays(ground, find, 6));

/** The stamp that all venues of one kind share. */
const renderVenueStamp = (title: string, place: string, find: Find): Picture =>
  drawStamp({
    title,
    place,
    figure: figure(460, 420, (random) => at(0, -214, 1, find(random))),
    ground: 'rays',
    ink: 'madder',
    outline: 'scallop',
    seed: 5,
  });

/** Small pictures, by the name of their file. */
export const objects: Readonly<Record<string, () => Picture>> = {
  ...icons,
  ...Object.fromEntries(
    times(10, (i) => [
      [`digit-${i}`, () => digit(String(i), 'gold')],
      [`myth-digit-${i}`, () => digit(String(i), 'silver')],
    ]).flat() as [string, () => Picture][],
  ),
  'badge-revolutionary': () =>
    badge({ kind: 'badge', type: 'special', rarity: 'legendary', name: 'revolutionary' }),
  'zvezda-clean': () => plainStar(300, palette.goldLight, palette.gold),
  'booster-x2': () => renderCutOut(elixir, 1.24),
  'booster-x2-reveal': () => threeFlasks(flask(seeded(4))),
  'hotel-icon': () => renderOnRays('indigo', lodging),
  'restaurant-icon': () => renderOnRays('madder', supper),
  'wine-icon': () => renderOnRays('plum', tasting),
  /** The traveller of the landscapes alone, to walk along a route. */
  walker: () =>
    render(
      svg(
        120,
        220,
        at(56, 212, 1, sticker(traveller(0, 0, 2.4, hours.noon), palette.parchmentLight, palette.ink, 9, 0)),
      ),
    ),
  'country-map': countryMap,
  summits,
  'hotel-stamp': () => renderVenueStamp('ПРИЯТЕН ПРЕСТОЙ', 'ХОТЕЛ', lodging),
  'restaurant-stamp': () => renderVenueStamp('ДОБЪР АПЕТИТ', 'РЕСТОРАНТ', supper),
};
