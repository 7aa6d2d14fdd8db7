import {
  at,
  circle,
  distinctMotif,
  embroider,
  fill,
  gouge,
  grain,
  line,
  mix,
  palette,
  rays,
  render,
  seeded,
  seedOf,
  sticker,
  svg,
  times,
  tremble,
  type Picture,
} from './kit';
import { drawScene } from './landscapes';
import { coast } from './landscapes/coasts';
import type { HourName } from './landscapes/hours';
import { open } from './landscapes/open';
import type { Scene } from './landscapes/view';
import * as churches from './motifs/churches';
import { ink } from './motifs/colours';
import { together, type Figure } from './motifs/figure';
import * as fortresses from './motifs/fortresses';
import * as houses from './motifs/houses';
import * as monuments from './motifs/monuments';
import * as plants from './motifs/plants';
import * as rocks from './motifs/rocks';
import * as treasures from './motifs/treasures';
import * as vessels from './motifs/vessels';

interface RouteMotif {
  /** Shown on the crest that a player wins at the end of the route. */
  crest: Figure;
  enamel: string;
  figure: Figure;
  scene: Scene;
  hour: HourName;
}

/** The twelve routes, by the folder of their pictures. */
const routes: Readonly<Record<string, RouteMotif>> = {
  'april-uprising': {
    crest: treasures.banner(),
    enamel: '#8E2A1E',
    figure: together(
      [houses.house({ width: 130, floors: 1, wall: '#3C5F86', yoke: true }), -190, -10],
      [houses.house({ width: 130, floors: 1, wall: '#C9694A' }), 190, -10],
      [vessels.cannon(), 10, 10, 1.1],
    ),
    hour: 'sunset',
    scene: open({
      behind: 'ridge',
      trees: 'firs',
      ground: 'square',
      front: 'none',
      sky: { sun: [600, 300], beams: true },
      near: [[treasures.banner(), 330, 790, 0.8]],
    }),
  },
  'levski-path': {
    crest: monuments.lion(),
    enamel: '#23406E',
    figure: together([monuments.heroBust('levski', 130), 0], [monuments.lion(), 150, 8, 0.8]),
    hour: 'dawn',
    scene: open({ behind: 'snowy', trees: 'firs', ground: 'hill', front: 'firs', size: 1.15 }),
  },
  'heroes-revolution': {
    crest: treasures.oath(),
    enamel: '#6E1A16',
    figure: together([vessels.steamer(), 0]),
    hour: 'dusk',
    scene: open({ behind: 'ridge', trees: 'firs', ground: 'lake', front: 'firs', size: 1.3 }),
  },
  fortresses: {
    crest: fortresses.gatehouse(),
    enamel: '#3E5A6E',
    figure: together([fortresses.castle(), 0]),
    hour: 'gold',
    scene: open({ behind: 'ridge', trees: 'leaves', ground: 'crag', front: 'leaves', size: 1.15 }),
  },
  'holy-places': {
    crest: churches.domedChurch({ domes: 3, stripes: '#9B3A2B' }),
    enamel: '#2C5A8A',
    figure: together(
      [churches.galleries(), -190, -6],
      [churches.galleries(), 190, -6],
      [churches.domedChurch({ domes: 5, stripes: '#9B3A2B' }), 0, 10, 1.25],
    ),
    hour: 'morning',
    scene: open({
      behind: 'snowy',
      trees: 'firs',
      ground: 'meadow',
      front: 'firs',
      sky: { beams: true, sun: [600, 170] },
    }),
  },
  revival: {
    crest: treasures.book({ letter: 'И' }),
    enamel: '#7A5A24',
    figure: together(
      [churches.belfry({ height: 250, clock: true }), -170],
      [houses.house({ width: 190, floors: 1, wall: '#3C5F86', yoke: true, ornament: '#F1DDAE' }), 0],
      [houses.house({ width: 140, floors: 1, wall: '#DDAA52' }), 220, -4],
    ),
    hour: 'clear',
    scene: open({ behind: 'hills', trees: 'leaves', ground: 'square', front: 'roses' }),
  },
  'liberation-war': {
    crest: monuments.freedomTower(),
    enamel: '#2F5A44',
    figure: together(
      [monuments.freedomTower(), 0],
      [vessels.cannon(), -120, 8, 0.5],
      [vessels.cannon(), 120, 8, 0.5],
    ),
    hour: 'winter',
    scene: open({ behind: 'ridge', trees: 'firs', ground: 'hill', front: 'firs', size: 1.15 }),
  },
  'thracian-heritage': {
    crest: treasures.rhyton(),
    enamel: '#5C3A5E',
    figure: rocks.rockCity(),
    hour: 'dusk',
    scene: open({
      behind: 'ridge',
      trees: 'leaves',
      ground: 'steppe',
      front: 'grass',
      size: 1.15,
      sky: { sun: [930, 230], beams: true },
    }),
  },
  'nature-wonders': {
    crest: rocks.mushrooms(),
    enamel: '#3F7A52',
    figure: rocks.naturalArch({ tone: 'white' }),
    hour: 'noon',
    scene: open({ behind: 'snowy', trees: 'firs', ground: 'lake', front: 'firs', size: 1.2 }),
  },
  ilinden: {
    crest: monuments.obelisk({ height: 190, crest: 'cross' }),
    enamel: '#9B4A20',
    figure: together(
      [monuments.obelisk({ height: 210, crest: 'cross' }), 0],
      [treasures.banner({ cloth: '#2B1F22' }), -150, 4, 0.7],
      [churches.chapel(), 130, 4],
    ),
    hour: 'autumn',
    scene: open({ behind: 'hills', trees: 'leaves', ground: 'hill', front: 'leaves' }),
  },
  'bulgarian-tsars': {
    crest: fortresses.royalHill(),
    enamel: '#8A6A24',
    figure: fortresses.royalHill(),
    hour: 'sunset',
    scene: open({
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
    figure: together(
      [monuments.lighthouse(), 80],
      [plants.pine(170), -60, 0],
      [houses.cottage({ wall: '#F7EBCB', timber: false }), 200, 0, 0.7],
    ),
    hour: 'gold',
    scene: coast({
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
  routes[folder] ?? Object.values(routes)[seedOf(folder) % 12]!;

/** The wide picture at the top of a route's page. */
export function routeHeader(folder: string): Picture {
  const { scene, figure, hour } = getRouteMotif(folder);
  return drawScene(scene, figure, hour, seedOf(folder), [0, 90, 1200, 790]);
}

/** The crest for a completed route, on a transparent ground. */
export function routeCrest(folder: string): Picture {
  const { crest, enamel } = getRouteMotif(folder);
  const seed = seedOf(folder);
  const random = seeded(seed);
  const laurel = times(34, (i) => {
    const side = i % 2 ? 1 : -1;
    const t = Math.floor(i / 2) / 17;
    const angle = Math.PI / 2 + side * (0.3 + t * 2.5);
    const x = Math.cos(angle) * 254;
    const y = Math.sin(angle) * 254;
    const leaf = (turn: number, long: number, wide: number) => gouge(x, y, angle + side * turn, long, wide);
    return (
      `<g stroke="${ink}" stroke-width="4" stroke-linejoin="round">${fill(leaf(1.95, 74, 21), palette.gold) + fill(leaf(1.1, 60, 17), palette.goldDark)}</g>` +
      fill(leaf(1.95, 50, 4), palette.goldLight)
    );
  }).join('');
  const scale = Math.min(270 / crest.width, 250 / crest.height);
  const ribbon = 'M-210 196L-150 176H150L210 196L184 226L210 262H-210L-184 226Z';
  const drawing =
    laurel +
    circle(0, 0, 232, ink) +
    circle(0, 0, 222, palette.gold) +
    fill(
      times(60, (i) =>
        gouge(
          Math.cos((i / 60) * 6.283) * 202,
          Math.sin((i / 60) * 6.283) * 202,
          (i / 60) * 6.283,
          16,
          i % 5 ? 2 : 4,
        ),
      ).join(''),
      '#6F5316',
    ) +
    circle(0, 0, 194, ink) +
    circle(0, 0, 186, enamel) +
    fill(rays(0, 20, 30, 184, 54, 5, random), mix(enamel, '#FFFFFF', 0.2)) +
    at(0, 112, scale, sticker(crest.draw(random), ink, ink, 0, 7 / scale)) +
    `<path d="${ribbon}" fill="${palette.madder}" stroke="${ink}" stroke-width="8" stroke-linejoin="round"/>` +
    line('M-176 188H176M-176 250H176', palette.goldLight, 3.5) +
    [-110, -55, 0, 55, 110]
      .map((x) =>
        embroider(distinctMotif(seed, 4, 2), 5, [palette.goldLight, palette.parchment], x, 219, 'square'),
      )
      .join('');
  return grain(
    tremble(render(svg(640, 640, drawing, { viewBox: '-320 -320 640 640' })), {
      scale: 3.4,
      frequency: 0.028,
      seed,
    }),
    7,
  );
}
