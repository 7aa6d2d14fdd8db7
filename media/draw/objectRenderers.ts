/*
 * Maps file names to functions that take no arguments and return a finished picture, so building
 * the table draws none of the pictures written out here. The icons are spread in first, and a
 * later entry with the same name would replace the icon. The digits come from ten pairs of
 * entries, flattened into twenty: for i = 3 they are "digit-3" in gold and "myth-digit-3" in
 * silver. An artifact drawing takes a random source and reaches its picture by one of three ways:
 * cut out on a transparent ground, set on rays, or framed as a stamp. The cut-out makes a new
 * source from the number 4 on each call, so it doesn't depend on what was drawn before.
 */
import { renderBadge } from './badges/badge';
import { renderDigit } from './renderDigit';
import { renderThreeFlasks } from './shieldAndFlasks';
import { iconRenderers } from './iconRenderers';
import { renderLogoStar } from './interface/logo';
import { renderCountryMap } from './renderCountryMap';
import {
  placeDrawing,
  paletteColors,
  renderSvg,
  createRandom,
  outlineDrawing,
  createSvg,
  createArray,
  wobbleEdges,
  type Picture,
} from './kit';
import { hourColors } from './landscapes/hourColors';
import { drawTraveller } from './landscapes/scene';
import { createFigure } from './motifs/figure';
import { renderPortrait, type PortraitBackground } from './people/person';
import { renderStamp } from './stamps';
import { renderRankingSummits } from './renderRankingSummits';
import { drawArtifactOnRays } from './treasure/artifacts';
import type { ArtifactDrawing } from './treasure/metalwork';
import {
  sparklingPotion,
  doublePointsPotion,
  houseWithKey,
  steamingPot,
  wineAndGrapes,
} from './treasure/potionsAndMeals';

/** Draws a thing on a transparent ground. */
const renderCutOut = (find: ArtifactDrawing, scale = 1.16): Picture =>
  wobbleEdges(
    renderSvg(
      createSvg(600, 600, placeDrawing(0, 0, scale, find(createRandom(4))), { viewBox: '-300 -300 600 600' }),
    ),
    {
      scale: 4,
      frequency: 0.028,
    },
  );

/**
 * The artifact is passed on as a function, not as a drawing, so drawArtifactOnRays decides which
 * random source it gets. The colour of the ground goes to that call alone, and renderPortrait
 * receives only its result. This is why the icons for hotel, restaurant and wine differ just in
 * their ground and their artifact.
 */
const renderOnRays = (ground: PortraitBackground, find: ArtifactDrawing): Picture =>
  renderPortrait(drawArtifactOnRays(ground, find, 6));

/** The stamp that all venues of one kind share. */
const renderVenueStamp = (title: string, place: string, find: ArtifactDrawing): Picture =>
  renderStamp({
    title,
    place,
    figure: createFigure(460, 420, (random) => placeDrawing(0, -214, 1, find(random))),
    ground: 'rays',
    ink: 'madder',
    outline: 'scallop',
    seed: 5,
  });

/** Small pictures, by the name of their file. */
export const objectRenderers: Readonly<Record<string, () => Picture>> = {
  ...iconRenderers,
  ...Object.fromEntries(
    createArray(10, (i) => [
      [`digit-${i}`, () => renderDigit(String(i), 'gold')],
      [`myth-digit-${i}`, () => renderDigit(String(i), 'silver')],
    ]).flat() as [string, () => Picture][],
  ),
  'badge-revolutionary': () =>
    renderBadge({ kind: 'badge', type: 'special', rarity: 'legendary', name: 'revolutionary' }),
  'zvezda-clean': () => renderLogoStar(300, paletteColors.goldLight, paletteColors.gold),
  'booster-x2': () => renderCutOut(sparklingPotion, 1.24),
  'booster-x2-reveal': () => renderThreeFlasks(doublePointsPotion(createRandom(4))),
  'hotel-icon': () => renderOnRays('indigo', houseWithKey),
  'restaurant-icon': () => renderOnRays('madder', steamingPot),
  'wine-icon': () => renderOnRays('plum', wineAndGrapes),
  /** The traveller of the landscapes alone, to walk along a route. */
  walker: () =>
    renderSvg(
      createSvg(
        120,
        220,
        placeDrawing(
          56,
          212,
          1,
          outlineDrawing(
            drawTraveller(0, 0, 2.4, hourColors.noon),
            paletteColors.parchmentLight,
            paletteColors.ink,
            9,
            0,
          ),
        ),
      ),
    ),
  'country-map': renderCountryMap,
  summits: renderRankingSummits,
  'hotel-stamp': () => renderVenueStamp('ПРИЯТЕН ПРЕСТОЙ', 'ХОТЕЛ', houseWithKey),
  'restaurant-stamp': () => renderVenueStamp('ДОБЪР АПЕТИТ', 'РЕСТОРАНТ', steamingPot),
};
