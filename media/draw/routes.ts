import {
  placeDrawing,
  drawCircle,
  getDistinctStitchMotif,
  drawStitches,
  fillPath,
  taperedStroke,
  addPaperGrain,
  strokePath,
  mixColors,
  paletteColors,
  rayStrokes,
  renderSvg,
  createRandom,
  hashToSeed,
  outlineDrawing,
  createSvg,
  createArray,
  wobbleEdges,
  type Picture,
} from './kit';
import { renderScene } from './landscapes';
import { coastScene } from './landscapes/coastScene';
import type { HourName } from './landscapes/hourColors';
import { openLandScene } from './landscapes/openLand';
import type { Scene } from './landscapes/scene';
import * as churches from './motifs/churches';
import { inkColor } from './motifs/colors';
import { combineFigures, type FigureDrawing } from './motifs/figure';
import * as fortresses from './motifs/fortresses';
import * as houses from './motifs/houses';
import * as monuments from './motifs/monuments';
import * as plants from './motifs/plants';
import * as rocks from './motifs/rocks';
import * as treasures from './motifs/treasures';
import * as vessels from './motifs/vessels';

interface RouteMotif {
  /** Shown on the crest that a player wins at the end of the route. */
  crest: FigureDrawing;
  enamel: string;
  figure: FigureDrawing;
  scene: Scene;
  hour: HourName;
}

/** The twelve routes, by the folder of their pictures. */
const routes: Readonly<Record<string, RouteMotif>> = {
  'april-uprising': {
    crest: treasures.uprisingBanner(),
    enamel: '#8E2A1E',
    figure: combineFigures(
      [houses.revivalHouse({ width: 130, floors: 1, wall: '#3C5F86', yoke: true }), -190, -10],
      [houses.revivalHouse({ width: 130, floors: 1, wall: '#C9694A' }), 190, -10],
      [vessels.wheeledCannon(), 10, 10, 1.1],
    ),
    hour: 'sunset',
    scene: openLandScene({
      behind: 'ridge',
      trees: 'firs',
      ground: 'square',
      front: 'none',
      sky: { sun: [600, 300], beams: true },
      near: [[treasures.uprisingBanner(), 330, 790, 0.8]],
    }),
  },
  'levski-path': {
    crest: monuments.lionMonument(),
    enamel: '#23406E',
    figure: combineFigures([monuments.heroBust('levski', 130), 0], [monuments.lionMonument(), 150, 8, 0.8]),
    hour: 'dawn',
    scene: openLandScene({ behind: 'snowy', trees: 'firs', ground: 'hill', front: 'firs', size: 1.15 }),
  },
  'heroes-revolution': {
    crest: treasures.rebelOathObjects(),
    enamel: '#6E1A16',
    figure: combineFigures([vessels.radetzkySteamer(), 0]),
    hour: 'dusk',
    scene: openLandScene({ behind: 'ridge', trees: 'firs', ground: 'lake', front: 'firs', size: 1.3 }),
  },
  fortresses: {
    crest: fortresses.gatehouse(),
    enamel: '#3E5A6E',
    figure: combineFigures([fortresses.vidinCastle(), 0]),
    hour: 'gold',
    scene: openLandScene({ behind: 'ridge', trees: 'leaves', ground: 'crag', front: 'leaves', size: 1.15 }),
  },
  'holy-places': {
    crest: churches.domedChurch({ domes: 3, stripes: '#9B3A2B' }),
    enamel: '#2C5A8A',
    figure: combineFigures(
      [churches.monasteryWing(), -190, -6],
      [churches.monasteryWing(), 190, -6],
      [churches.domedChurch({ domes: 5, stripes: '#9B3A2B' }), 0, 10, 1.25],
    ),
    hour: 'morning',
    scene: openLandScene({
      behind: 'snowy',
      trees: 'firs',
      ground: 'meadow',
      front: 'firs',
      sky: { beams: true, sun: [600, 170] },
    }),
  },
  revival: {
    crest: treasures.slavonicBook({ letter: 'И' }),
    enamel: '#7A5A24',
    figure: combineFigures(
      [churches.bellOrClockTower({ height: 250, clock: true }), -170],
      [houses.revivalHouse({ width: 190, floors: 1, wall: '#3C5F86', yoke: true, ornament: '#F1DDAE' }), 0],
      [houses.revivalHouse({ width: 140, floors: 1, wall: '#DDAA52' }), 220, -4],
    ),
    hour: 'clear',
    scene: openLandScene({ behind: 'hills', trees: 'leaves', ground: 'square', front: 'roses' }),
  },
  'liberation-war': {
    crest: monuments.shipkaFreedomTower(),
    enamel: '#2F5A44',
    figure: combineFigures(
      [monuments.shipkaFreedomTower(), 0],
      [vessels.wheeledCannon(), -120, 8, 0.5],
      [vessels.wheeledCannon(), 120, 8, 0.5],
    ),
    hour: 'winter',
    scene: openLandScene({ behind: 'ridge', trees: 'firs', ground: 'hill', front: 'firs', size: 1.15 }),
  },
  'thracian-heritage': {
    crest: treasures.stagRhyton(),
    enamel: '#5C3A5E',
    figure: rocks.perperikonStairs(),
    hour: 'dusk',
    scene: openLandScene({
      behind: 'ridge',
      trees: 'leaves',
      ground: 'steppe',
      front: 'grass',
      size: 1.15,
      sky: { sun: [930, 230], beams: true },
    }),
  },
  'nature-wonders': {
    crest: rocks.stoneMushrooms(),
    enamel: '#3F7A52',
    figure: rocks.naturalRockBridge({ tone: 'white' }),
    hour: 'noon',
    scene: openLandScene({ behind: 'snowy', trees: 'firs', ground: 'lake', front: 'firs', size: 1.2 }),
  },
  ilinden: {
    crest: monuments.obelisk({ height: 190, crest: 'cross' }),
    enamel: '#9B4A20',
    figure: combineFigures(
      [monuments.obelisk({ height: 210, crest: 'cross' }), 0],
      [treasures.uprisingBanner({ cloth: '#2B1F22' }), -150, 4, 0.7],
      [churches.chapel(), 130, 4],
    ),
    hour: 'autumn',
    scene: openLandScene({ behind: 'hills', trees: 'leaves', ground: 'hill', front: 'leaves' }),
  },
  'bulgarian-tsars': {
    crest: fortresses.tsarevetsHill(),
    enamel: '#8A6A24',
    figure: fortresses.tsarevetsHill(),
    hour: 'sunset',
    scene: openLandScene({
      behind: 'ridge',
      trees: 'leaves',
      ground: 'lake',
      front: 'leaves',
      size: 1.4,
      sky: { sun: [600, 260], beams: true },
    }),
  },
  'black-sea-odyssey': {
    crest: vessels.anchor(),
    enamel: '#1F5A72',
    figure: combineFigures(
      [monuments.lighthouse(), 80],
      [plants.umbrellaPine(170), -60, 0],
      [houses.stoneRoofCottage({ wall: '#F7EBCB', timber: false }), 200, 0, 0.7],
    ),
    hour: 'gold',
    scene: coastScene({
      form: 'cape',
      rock: 'red',
      boats: [
        [300, 650, 1.7],
        [130, 540, 0.7],
      ],
      size: 0.9,
    }),
  },
};

const getRouteMotif = (folder: string): RouteMotif =>
  routes[folder] ?? Object.values(routes)[hashToSeed(folder) % 12]!;

/** The wide picture at the top of a route's page. */
export function renderRouteHeader(folder: string): Picture {
  const { scene, figure, hour } = getRouteMotif(folder);
  return renderScene(scene, figure, hour, hashToSeed(folder), [0, 90, 1200, 790]);
}

/** The crest for a completed route, on a transparent ground. */
export function renderRouteCrest(folder: string): Picture {
  const { crest, enamel } = getRouteMotif(folder);
  const seed = hashToSeed(folder);
  const random = createRandom(seed);
  const laurel = createArray(34, (i) => {
    const side = i % 2 ? 1 : -1;
    const t = Math.floor(i / 2) / 17;
    const angle = Math.PI / 2 + side * (0.3 + t * 2.5);
    const x = Math.cos(angle) * 254;
    const y = Math.sin(angle) * 254;
    const leaf = (turn: number, long: number, wide: number) =>
      taperedStroke(x, y, angle + side * turn, long, wide);
    return (
      `<g stroke="${inkColor}" stroke-width="4" stroke-linejoin="round">${fillPath(leaf(1.95, 74, 21), paletteColors.gold) + fillPath(leaf(1.1, 60, 17), paletteColors.goldDark)}</g>` +
      fillPath(leaf(1.95, 50, 4), paletteColors.goldLight)
    );
  }).join('');
  const scale = Math.min(270 / crest.width, 250 / crest.height);
  const ribbon = 'M-210 196L-150 176H150L210 196L184 226L210 262H-210L-184 226Z';
  const drawing =
    laurel +
    drawCircle(0, 0, 232, inkColor) +
    drawCircle(0, 0, 222, paletteColors.gold) +
    fillPath(
      createArray(60, (i) =>
        taperedStroke(
          Math.cos((i / 60) * 6.283) * 202,
          Math.sin((i / 60) * 6.283) * 202,
          (i / 60) * 6.283,
          16,
          i % 5 ? 2 : 4,
        ),
      ).join(''),
      '#6F5316',
    ) +
    drawCircle(0, 0, 194, inkColor) +
    drawCircle(0, 0, 186, enamel) +
    fillPath(rayStrokes(0, 20, 30, 184, 54, 5, random), mixColors(enamel, '#FFFFFF', 0.2)) +
    placeDrawing(0, 112, scale, outlineDrawing(crest.draw(random), inkColor, inkColor, 0, 7 / scale)) +
    `<path d="${ribbon}" fill="${paletteColors.madder}" stroke="${inkColor}" stroke-width="8" stroke-linejoin="round"/>` +
    strokePath('M-176 188H176M-176 250H176', paletteColors.goldLight, 3.5) +
    [-110, -55, 0, 55, 110]
      .map((x) =>
        drawStitches(
          getDistinctStitchMotif(seed, 4, 2),
          5,
          [paletteColors.goldLight, paletteColors.parchment],
          x,
          219,
          'square',
        ),
      )
      .join('');
  return addPaperGrain(
    wobbleEdges(renderSvg(createSvg(640, 640, drawing, { viewBox: '-320 -320 640 640' })), {
      scale: 3.4,
      frequency: 0.028,
      seed,
    }),
    7,
  );
}
