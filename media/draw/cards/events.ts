import { placeDrawing, fillPath, taperedStroke, createRandom, createArray } from '../kit';
import { gorgeScene } from '../landscapes/gorges';
import { hourColors, type HourName } from '../landscapes/hourColors';
import { openLandScene, type OpenLandLook } from '../landscapes/openLand';
import { summitScene, summitSign } from '../landscapes/summits';
import type { Scene } from '../landscapes/scene';
import * as churches from '../motifs/churches';
import { combineFigures, type FigureDrawing } from '../motifs/figure';
import * as fortresses from '../motifs/fortresses';
import * as houses from '../motifs/houses';
import * as monuments from '../motifs/monuments';
import * as plants from '../motifs/plants';
import * as rocks from '../motifs/rocks';
import * as vessels from '../motifs/vessels';
import { getSiteMotif } from '../siteMotifs';
import { logWall, marchingTroop, gallopingRiders, coveredWagon, feltTents } from './crowds';

interface EventScene {
  figure: FigureDrawing;
  scene: Scene;
  hour: HourName;
  /** Drawn over the finished scene. */
  over?: () => string;
}

/** A card's window is narrow, so the subject is smaller, and the traveller stands outside of the picture. */
const historicScene = (look: OpenLandLook): Scene =>
  openLandScene({ size: 0.66, travellerPosition: [-200, 0, 1], front: 'grass', ...look });

const drawFlames = (places: readonly (readonly [x: number, y: number, scale: number])[]) => () =>
  places
    .map(([x, y, s]) =>
      placeDrawing(
        x,
        y,
        s,
        fillPath(
          'M-40 10Q-58 -40 -22 -76Q-24 -50 -8 -50Q-14 -96 22 -126Q14 -90 36 -70Q60 -36 38 10Z',
          '#E0702C',
        ) +
          fillPath('M-22 10Q-32 -20 -10 -42Q-6 -26 4 -28Q6 -54 18 -64Q16 -40 26 -28Q34 -8 22 10Z', '#F8D068'),
      ),
    )
    .join('') +
  fillPath(
    createArray(30, (i) =>
      taperedStroke(330 + ((i * 97) % 540), 180 + ((i * 61) % 260), -1.2, 12 + (i % 4) * 4, 3),
    ).join(''),
    '#F8D068',
  );

const historicEventScenes: Record<string, EventScene> = {
  'pliska-founding': {
    figure: combineFigures(
      [feltTents(), 0, -50, 0.8],
      [fortresses.gatehouse({ wall: '#D8C49A' }), 0, 0, 0.9],
    ),
    scene: historicScene({
      behind: 'plain',
      trees: 'none',
      ground: 'steppe',
      near: [[marchingTroop('khan', { count: 7 }), 600, 830, 1.3]],
    }),
    hour: 'morning',
  },
  'bonus-asparuh': {
    figure: combineFigures(
      [coveredWagon(), -190, -30, 0.9],
      [coveredWagon(), 170, -36, 0.8],
      [gallopingRiders('khan', { count: 4, flag: '#7A1F1A' }), 0, 0, 1],
    ),
    scene: historicScene({
      behind: 'plain',
      trees: 'none',
      ground: 'steppe',
      size: 0.78,
      near: [
        [coveredWagon(), 400, 850, 1.5],
        [gallopingRiders('khan', { count: 2 }), 760, 860, 1.3],
      ],
    }),
    hour: 'sunset',
  },
  'bonus-krum': {
    figure: logWall(),
    scene: gorgeScene({
      rock: 'grey',
      gap: 0.34,
      floor: 'road',
      behind: 'ridge',
      size: 0.8,
      near: [[marchingTroop('tsar', { count: 6, flag: '#57304C' }), 600, 860, 1.3]],
    }),
    hour: 'storm',
  },
  'bonus-simeon': {
    figure: getSiteMotif(126).figure,
    scene: historicScene({ behind: 'hills', trees: 'leaves', ground: 'square', size: 0.7 }),
    hour: 'gold',
  },
  'bitkata-pri-belasitsa': {
    figure: marchingTroop('tsar', { count: 9, flag: '#23345A' }),
    scene: historicScene({
      behind: 'peaks',
      trees: 'firs',
      ground: 'meadow',
      size: 0.72,
      near: [[marchingTroop('khan', { count: 8 }), 600, 850, 1.4]],
    }),
    hour: 'storm',
  },
  'bonus-samuil': {
    figure: combineFigures([fortresses.vidinCastle(), 0, 0, 1]),
    scene: historicScene({ behind: 'ridge', trees: 'leaves', ground: 'lake', size: 0.8 }),
    hour: 'dusk',
  },
  'ohridska-shkola': {
    figure: churches.domedChurch(),
    scene: historicScene({ behind: 'ridge', trees: 'leaves', ground: 'lake', size: 0.72 }),
    hour: 'clear',
  },
  'sv-40-muchenitsi': {
    figure: getSiteMotif(215).figure,
    scene: historicScene({ behind: 'hills', trees: 'leaves', ground: 'square', size: 0.72 }),
    hour: 'morning',
  },
  'bonus-asen': {
    figure: churches.domedChurch(),
    scene: historicScene({
      behind: 'hills',
      trees: 'leaves',
      ground: 'square',
      size: 0.7,
      near: [[marchingTroop('torch', { count: 9, flag: '#9B2D20' }), 600, 850, 1.5]],
    }),
    hour: 'night',
  },
  'padaneto-na-tarnovo': {
    figure: fortresses.tsarevetsHill(),
    scene: historicScene({ behind: 'ridge', trees: 'none', ground: 'lake', size: 0.78 }),
    hour: 'dusk',
    over: drawFlames([
      [470, 470, 1.1],
      [620, 420, 1.4],
      [740, 500, 1],
    ]),
  },
  'bonus-ivan-shishman': {
    figure: fortresses.vidinCastle(),
    scene: historicScene({ behind: 'peaks', trees: 'firs', ground: 'crag', size: 0.9, front: 'firs' }),
    hour: 'sunset',
  },
  'bonus-rakovski': {
    figure: marchingTroop('rebel', { count: 8, flag: '#3F5A36' }),
    scene: historicScene({ behind: 'peaks', trees: 'firs', ground: 'hill', size: 0.74, front: 'firs' }),
    hour: 'dawn',
  },
  'bonus-botev': {
    figure: marchingTroop('rebel', { count: 7, flag: '#3F5A36' }),
    scene: historicScene({ behind: 'snowy', trees: 'firs', ground: 'crag', size: 0.74, front: 'firs' }),
    hour: 'sunset',
  },
  'batak-tragedy': {
    figure: getSiteMotif(104).figure,
    scene: historicScene({ behind: 'hills', trees: 'firs', ground: 'meadow', size: 0.7, front: 'none' }),
    hour: 'winter',
  },
  'cherni-vrah-izkachwane': {
    figure: summitSign(),
    scene: summitScene({ near: [[marchingTroop('hiker', { count: 6 }), 640, 800, 1.2]] }),
    hour: 'clear',
  },
  'hvarkovatata-cheta': {
    figure: gallopingRiders('rebel', { count: 5 }),
    scene: historicScene({ behind: 'peaks', trees: 'firs', ground: 'meadow', size: 0.84 }),
    hour: 'gold',
  },
  'saedinenieto-1885': {
    figure: houses.revivalHouse({ width: 190, floors: 2, wall: '#8E2F26' }),
    scene: historicScene({
      behind: 'hills',
      trees: 'none',
      ground: 'square',
      size: 0.74,
      near: [[marchingTroop('torch', { count: 8, flag: '#3F5A36' }), 600, 850, 1.5]],
    }),
    hour: 'night',
  },
  'oborishte-scene': {
    figure: combineFigures(
      [plants.leafyTree({}), -150, -20, 1.2],
      [plants.leafyTree({}), 160, -24, 1.3],
      [marchingTroop('rebel', { count: 8 }), 0, 0, 1],
    ),
    scene: historicScene({
      behind: 'hills',
      trees: 'leaves',
      ground: 'meadow',
      size: 0.8,
      front: 'leaves',
    }),
    hour: 'night',
  },
  'botev-kozloduy': {
    figure: vessels.radetzkySteamer(),
    scene: historicScene({
      behind: 'plain',
      trees: 'none',
      ground: 'beach',
      size: 1,
      near: [[marchingTroop('rebel', { count: 8, flag: '#3F5A36' }), 600, 850, 1.4]],
    }),
    hour: 'gold',
  },
  'zalavyaneto-levski': {
    figure: houses.stoneRoofCottage({ width: 200 }),
    scene: historicScene({
      behind: 'hills',
      trees: 'firs',
      ground: 'meadow',
      size: 0.66,
      front: 'none',
      near: [[gallopingRiders('torch', { count: 3, flag: '#7A1F1A' }), 620, 850, 1.3]],
    }),
    hour: 'winter',
  },
  'era-first-kingdom': {
    figure: rocks.madaraRiderCliff(),
    scene: historicScene({ behind: 'none', trees: 'none', ground: 'steppe', size: 1.2 }),
    hour: 'gold',
  },
  'era-second-kingdom': {
    figure: fortresses.tsarevetsHill(),
    scene: historicScene({ behind: 'ridge', trees: 'leaves', ground: 'lake', size: 0.86 }),
    hour: 'morning',
  },
  'era-liberation': {
    figure: monuments.shipkaFreedomTower(),
    scene: historicScene({ behind: 'peaks', trees: 'firs', ground: 'hill', size: 0.92, front: 'firs' }),
    hour: 'sunset',
  },
  'era-modern': {
    figure: churches.sofiaCathedral(),
    scene: historicScene({ behind: 'ridge', trees: 'leaves', ground: 'square', size: 0.78 }),
    hour: 'clear',
  },
};

/** Draws an event for the window of a card: the middle of a landscape, centred on the origin. */
export function drawHistoricEvent(id: string, seed: number): string | undefined {
  const event = historicEventScenes[id];
  if (!event) return undefined;
  const { figure, scene, hour, over } = event;
  const drawing =
    scene({ hour: hourColors[hour], random: createRandom(seed), subject: figure }) + (over?.() ?? '');
  return placeDrawing(0, 0, 0.94, placeDrawing(-600, -520, 1, drawing));
}
