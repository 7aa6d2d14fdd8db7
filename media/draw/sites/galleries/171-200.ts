/*
 * Builds the drawn gallery pictures for numbers 171 to 200 as one lookup table, first by number
 * and then by a string id. A picture pairs a figure from the motif modules with a scene from the
 * landscape modules, often with a word for the light such as 'dusk' or 'winter'. Figures and
 * scenes are made first, may be wrapped by helpers such as combineFigures or sceneThroughOpening,
 * and are then handed to createView. The viewIn... helpers take the figure and scene settings
 * directly instead of a finished scene. All these calls run once, when the module is first
 * imported.
 */
import { caveScene } from '../../landscapes/caveScene';
import { ceilingScene } from '../../landscapes/ceilingScene';
import { waterfall } from '../../landscapes/gorges';
import { openLandScene } from '../../landscapes/openLand';
import {
  forestScene,
  houseFrontScene,
  lowViewScene,
  groundCrossSectionScene,
  sceneThroughOpening,
  valleyScene,
  withWeather,
} from '../../landscapes/viewpoints';
import { roomScene, churchInteriorScene } from '../../landscapes/rooms';
import { streetScene } from '../../landscapes/streets';
import { fromAboveScene, shelvesScene, tableScene, workshopScene } from '../../landscapes/tables';
import { frescoScene, nicheScene, showcaseScene } from '../../landscapes/walls';
import * as animals from '../../motifs/animals';
import * as churches from '../../motifs/churches';
import { markAsSmallFigure, combineFigures } from '../../motifs/figure';
import * as beasts from '../../motifs/finds/beasts';
import * as coins from '../../motifs/finds/coins';
import * as doors from '../../motifs/finds/doors';
import * as dress from '../../motifs/finds/dress';
import * as fields from '../../motifs/finds/fields';
import * as hearths from '../../motifs/finds/hearths';
import * as pages from '../../motifs/finds/pages';
import * as pots from '../../motifs/finds/pots';
import * as sacred from '../../motifs/finds/sacred';
import * as stones from '../../motifs/finds/stones';
import * as works from '../../motifs/finds/works';
import * as household from '../../motifs/household';
import * as houses from '../../motifs/houses';
import * as monuments from '../../motifs/monuments';
import * as plants from '../../motifs/plants';
import * as rocks from '../../motifs/rocks';
import * as ruins from '../../motifs/ruins';
import * as treasures from '../../motifs/treasures';
import * as vessels from '../../motifs/vessels';
import { excavationSite, sheepFlock, viewInGorge, mountainLand, steppeLand, woodedLand } from './lands';
import { type GalleryViews, viewInOpenLand, viewInRoom, createView } from './createView';

/**
 * The id repeats its outer number, so keep both in step: 'gal-173-ikonostas' and
 * 'gal-198-ikonostas' differ only there. Settings written after a spread win, so {
 * ...excavationSite, behind: 'town', trees: 'none' } keeps the other excavationSite values and
 * leaves the shared object unchanged; putting the spread last would let its values override these.
 * When sceneThroughOpening gets a number around an open-land or low-view scene, it equals that
 * scene's x, as with 560 and 560 in 'gal-188-lodka', so change them together. Room scenes take x
 * as 0 here, while other scenes use hundreds, so x cannot be copied between them.
 */
export const galleryViews: GalleryViews = {
  171: {
    'gal-171-gostna': createView(
      doors.paintedWall(),
      roomScene({
        paint: 'rose',
        heightOnWall: 0.3,
        x: 0,
        depth: 0.66,
        size: 1.7,
        windowSide: 'both',
        ceiling: 'boards',
        near: [[treasures.benchWithTable(), 600, 850, 1.7]],
        travellerX: 1090,
      }),
    ),
    'gal-171-porta': createView(
      houses.revivalHouse({ width: 150, floors: 1, wall: '#E3B48E' }),
      sceneThroughOpening(
        'door',
        streetScene({ behind: 'town', walls: ['#3C5F86', '#E3B48E', '#DDAA52', '#F1DDAE', '#8E2F26'] }),
        640,
      ),
      'morning',
    ),
  },
  172: {
    'gal-172-kupol': createView(
      treasures.churchDomeFromBelow(),
      ceilingScene({ paint: 'ochre', far: 0.62, size: 1.05, windows: 'round' }),
    ),
    'gal-172-kripta': createView(
      treasures.motherOfGodIcon(),
      showcaseScene({
        paint: 'plum',
        x: 440,
        size: 1.1,
        others: [treasures.saintIcon({ robe: '#2C4268' }), treasures.saintGeorgeIcon()],
      }),
    ),
    'gal-172-kambana': createView(
      works.bellFromBelow('#8A7A44', false),
      sceneThroughOpening(
        'columns',
        lowViewScene({ behind: 'town', x: 600, size: 1, horizon: 800, lift: 160, clouds: 3, front: 'none' }),
        600,
      ),
      'gold',
    ),
  },
  173: {
    'gal-173-sveshti': createView(
      combineFigures([sacred.churchGraveSlab('1925'), -130], [sacred.candleStand(), 170, 20, 0.9]),
      nicheScene({ wall: 'lime', form: 'open', x: 640, size: 0.86, light: '#FFE6BC' }),
    ),
    'gal-173-ikonostas': createView(
      household.iconostasis(),
      churchInteriorScene({
        paint: 'night',
        rows: 'columns',
        eye: [740, 470],
        size: 1.1,
        near: [
          [sacred.iconLamp(), 560, 420, 0.7],
          [sacred.iconLamp('#3C6A8E'), 860, 420, 0.7],
        ],
        travellerX: 330,
      }),
    ),
  },
  174: {
    'gal-174-kon': createView(
      beasts.grazingHorse('#B07C4E'),
      sceneThroughOpening(
        'arch',
        openLandScene({
          behind: 'hills',
          trees: 'none',
          ground: 'meadow',
          front: 'none',
          x: 600,
          size: 0.95,
        }),
        600,
      ),
      'gold',
    ),
    'gal-174-riba': createView(
      animals.leapingTrout(),
      lowViewScene({
        behind: 'hills',
        x: 700,
        size: 0.85,
        horizon: 640,
        ground: 'water',
        lift: 60,
        clouds: 3,
        front: 'none',
      }),
      'dawn',
    ),
  },
  175: {
    'gal-175-utro': createView(
      monuments.stoneBridge({ width: 300, arches: 3, hump: 60, height: 90 }),
      sceneThroughOpening(
        'trees',
        openLandScene({ behind: 'ridge', trees: 'none', ground: 'lake', front: 'none', x: 600, size: 1.4 }),
      ),
      'dawn',
    ),
    'gal-175-kon': createView(
      combineFigures(
        [monuments.stoneBridge({ width: 340, arches: 1, hump: 74, height: 100 }), 0],
        [animals.standingHorse('#5A3A28'), 0, -172, 0.5],
      ),
      lowViewScene({
        behind: 'ridge',
        x: 600,
        size: 1,
        horizon: 760,
        ground: 'water',
        clouds: 2,
        front: 'rocks',
        travellerPosition: [170, 800, 1.6],
      }),
      'dusk',
    ),
  },
  176: {
    'gal-176-osnovi': createView(
      stones.ruinsFromAbove({ form: 'cross' }),
      valleyScene({
        fields: 'meadows',
        behind: 'town',
        x: 640,
        y: 700,
        size: 1.4,
        river: true,
        side: 'right',
      }),
      'clear',
    ),
    'gal-176-ikona': createView(
      sacred.paintedSaintFace({ beard: 'white', robe: '#5A4A3A' }),
      frescoScene({ paint: 'forest', x: 500, size: 1.1, neighbours: ['#8E2F26', '#B9783F'], worn: 6 }),
    ),
  },
  177: {
    'gal-177-moneti': createView(
      rocks.boulderField(),
      groundCrossSectionScene({
        buried: [
          [pots.potteryVessel('urn', { clay: '#D9A93A', pattern: 'waves', paint: '#8A6A24' }), 600, 850, 1.2],
        ],
        behind: 'ridge',
        x: 420,
        soil: 'grey',
        size: 0.8,
      }),
      'dusk',
    ),
    'gal-177-noshtem': viewInOpenLand(rocks.balancedSlabs(), 'night', { ...mountainLand, ground: 'steppe' }),
  },
  178: {
    'gal-178-tsarkva': createView(
      churches.longTownChurch({ width: 190, gable: true, wall: '#F7EBCB' }),
      valleyScene({ fields: 'forest', behind: 'snowy', x: 720, y: 600, size: 1.4, river: false }),
      'clear',
    ),
    'gal-178-ognishte': createView(
      hearths.hoodedFireplace({ lime: '#D8C49A' }),
      sceneThroughOpening(
        'door',
        roomScene({
          paint: 'stone',
          x: 0,
          depth: 0.62,
          nearness: 0.74,
          windowSide: 'none',
          ceiling: 'beams',
          size: 1.1,
        }),
        600,
      ),
    ),
  },
  179: {
    'gal-179-zalez': createView(
      rocks.stoneMushrooms(),
      lowViewScene({
        behind: 'plain',
        x: 480,
        size: 0.95,
        horizon: 760,
        clouds: 1,
        sun: [960, 560],
        beams: true,
        ground: 'stone',
        front: 'grass',
      }),
      'sunset',
    ),
    'gal-179-ovtse': createView(
      combineFigures([rocks.stoneMushrooms(), -100, -10, 1], [sheepFlock(), 190, 20, 0.7]),
      valleyScene({ fields: 'meadows', behind: 'hills', x: 700, y: 640, size: 1.7, river: false }),
      'morning',
    ),
  },
  180: {
    'gal-180-angel': createView(
      doors.paintedAngel(),
      nicheScene({ wall: 'brick', form: 'open', x: 640, size: 1.02, light: '#F3D9B8' }),
    ),
    'gal-180-lozya': createView(
      fields.grapeBunches(),
      lowViewScene({
        behind: 'ridge',
        x: 700,
        size: 1.05,
        lift: 110,
        horizon: 780,
        clouds: 2,
        front: 'leaves',
      }),
      'gold',
    ),
  },
  181: {
    'gal-181-kniga': createView(
      pages.manuscriptPage({ letter: 'К', ornament: 12 }),
      workshopScene({
        x: 460,
        tools: 'brushes',
        hour: 'morning',
        size: 1,
        near: [[pages.leatherBook({ cover: '#7A3B22' }), 840, 690, 0.8]],
      }),
    ),
    'gal-181-bratya': createView(
      combineFigures(
        [sacred.paintedSaintFace({ beard: 'short', robe: '#3C6A6E' }), -200],
        [sacred.paintedSaintFace({ beard: 'none', robe: '#8E2F26', hair: '#7A4A30' }), 200],
      ),
      nicheScene({ wall: 'lime', form: 'open', x: 700, size: 1.12, visitor: true }),
    ),
  },
  182: {
    'gal-182-skala': viewInOpenLand(rocks.rockWithTwoHoles(), 'gold', { ...woodedLand, size: 1.1 }),
    'gal-182-prilepi': createView(
      beasts.sleepingBats(1),
      nicheScene({ wall: 'rock', form: 'arch', x: 640, size: 0.9 }),
    ),
  },
  183: {
    'gal-183-izvor': viewInOpenLand(stones.karstSpring(), 'morning', {
      behind: 'none',
      trees: 'leaves',
      ground: 'lake',
      front: 'leaves',
      size: 1.25,
    }),
    'gal-183-esen': viewInGorge(waterfall('steps'), 'autumn', {
      rock: 'sand',
      gap: 0.9,
      floor: 'river',
      behind: 'none',
      front: 'leaves',
      size: 1.1,
      foot: 760,
    }),
  },
  184: {
    'gal-184-lira': createView(
      markAsSmallFigure(treasures.orpheusLyre()),
      caveScene({ tone: 'blue', light: 'lamp', floor: 'stairs', stones: 10, size: 0.9 }),
    ),
    'gal-184-prilepi': createView(
      beasts.sleepingBats(11),
      sceneThroughOpening(
        'cave',
        caveScene({ tone: 'ice', light: 'shafts', lift: 260, stones: 9, size: 1.1 }),
        640,
      ),
    ),
  },
  185: {
    'gal-185-dabove': createView(
      fields.overhangingBranch('acorn'),
      sceneThroughOpening(
        'trees',
        openLandScene({
          behind: 'sea',
          trees: 'leaves',
          ground: 'meadow',
          front: 'none',
          x: 400,
          size: 1.25,
        }),
      ),
      'morning',
    ),
    'gal-185-sad': createView(
      pots.potteryVessel('krater', { pattern: 'leaves', clay: '#B9683F' }),
      lowViewScene({
        behind: 'sea',
        x: 420,
        size: 0.66,
        horizon: 680,
        ground: 'stone',
        clouds: 2,
        front: 'leaves',
        near: [[fields.grapeBunches(), 830, 850, 0.62]],
      }),
      'gold',
    ),
  },
  186: {
    'gal-186-lira': createView(
      combineFigures([treasures.orpheusLyre(), -150, 0, 0.8], [beasts.doeAndFawn(), 120, 10, 0.9]),
      forestScene({ bark: 'oak', x: 660, size: 1.25, path: false }),
      'dusk',
    ),
    'gal-186-elen': createView(
      beasts.stagHead(),
      lowViewScene({
        behind: 'ridge',
        x: 760,
        size: 1.05,
        lift: -150,
        horizon: 790,
        clouds: 1,
        front: 'firs',
      }),
      'sunset',
    ),
  },
  187: {
    'gal-187-lilii': createView(
      fields.whiteWaterLily(),
      fromAboveScene({
        ground: 'stream',
        turn: 0,
        size: 1.25,
        x: 600,
        near: [[fields.whiteWaterLily(), 190, 190, 0.5]],
        hat: false,
      }),
    ),
    'gal-187-longoz': createView(
      combineFigures([plants.floodedTreeTrunk(), -170, -40, 0.75], [plants.floodedTreeTrunk(), 110]),
      forestScene({ bark: 'oak', floor: 'water', x: 640, size: 1.7, path: false, trunks: 10 }),
      'morning',
    ),
  },
  188: {
    'gal-188-tyulen': createView(
      animals.lyingSeal(),
      lowViewScene({
        behind: 'cliffs',
        x: 460,
        size: 0.78,
        horizon: 600,
        ground: 'water',
        lift: -130,
        clouds: 3,
        front: 'rocks',
        travellerPosition: [1080, 790, 2.6],
      }),
      'noon',
    ),
    'gal-188-lodka': createView(
      vessels.fishingBoat(),
      sceneThroughOpening(
        'cave',
        openLandScene({ behind: 'sea', trees: 'none', ground: 'lake', front: 'none', x: 560, size: 0.9 }),
        560,
      ),
      'morning',
    ),
  },
  189: {
    'gal-189-blato': createView(
      fields.heronInReeds(),
      sceneThroughOpening(
        'trees',
        openLandScene({
          behind: 'cliffs',
          trees: 'none',
          ground: 'lake',
          front: 'reeds',
          x: 620,
          size: 1.15,
        }),
      ),
      'gold',
    ),
    'gal-189-platno': createView(
      vessels.sailboat(),
      valleyScene({ fields: 'sea', behind: 'none', x: 760, y: 620, size: 1, ledge: 'red', side: 'left' }),
      'clear',
    ),
  },
  190: {
    'gal-190-mozayka': createView(
      treasures.mosaicStag(),
      fromAboveScene({ ground: 'stone', turn: 0, size: 1.3, x: 640, hat: [110, 790] }),
    ),
    'gal-190-izvor': createView(
      stones.lionHeadSpring({ head: true, basin: '#BFB096' }),
      withWeather(
        'snow',
        sceneThroughOpening(
          'columns',
          openLandScene({
            behind: 'town',
            trees: 'none',
            ground: 'square',
            front: 'none',
            x: 600,
            size: 0.95,
          }),
          600,
        ),
      ),
      'winter',
    ),
  },
  191: {
    'gal-191-kupol': createView(
      sacred.saintInDomeRing({ beard: 'none', robe: '#3C6A6E', hair: '#7A4A30' }),
      fromAboveScene({
        ground: 'heaven',
        turn: 0,
        size: 0.8,
        x: 400,
        near: [
          [sacred.saintInDomeRing({ beard: 'white', robe: '#B9783F' }), 940, 330, 0.75],
          [sacred.saintInDomeRing({ beard: 'long', robe: '#6C4A7A' }), 1000, 800, 0.6],
        ],
        hat: false,
      }),
    ),
    'gal-191-georgi': createView(
      treasures.saintGeorgeIcon(),
      tableScene({
        paint: 'madder',
        wall: 'lamp',
        cloth: 'linen',
        x: 600,
        size: 1,
        near: [[sacred.singleCandle(), 970, 770, 0.85]],
      }),
    ),
  },
  192: {
    'gal-192-lav': createView(
      monuments.lionMonument(),
      houseFrontScene({
        wall: 'brick',
        x: 620,
        size: 0.84,
        eaves: false,
        near: [[plants.leafyTree({ height: 270, width: 210 }), 130, 780, 1.4]],
        visitor: 1030,
      }),
      'dusk',
    ),
    'gal-192-grobnitsa': createView(
      churches.saintSofiaChurch(),
      groundCrossSectionScene({
        buried: [[household.sarcophagus(), 460, 850, 1.2]],
        behind: 'town',
        x: 800,
        soil: 'red',
        size: 1.1,
      }),
      'morning',
    ),
  },
  193: {
    'gal-193-ikona': createView(
      sacred.coverWithSilver(treasures.motherOfGodIcon()),
      frescoScene({ paint: 'madder', x: 560, size: 1.05, neighbours: ['#3C6A6E', '#B9783F'], worn: 0 }),
    ),
    'gal-193-ustav': createView(
      pages.leatherBook({ cover: '#4E5A3A', mark: 'cross' }),
      shelvesScene({
        paint: 'stone',
        x: 740,
        things: [
          pages.leatherBook({ cover: '#7A3B22', mark: 'sun' }),
          pages.manuscriptPage({ letter: 'Г' }),
          pages.leatherBook({ cover: '#2C4268' }),
        ],
      }),
    ),
  },
  194: {
    'gal-194-vecher': viewInOpenLand(rocks.stoneWeddingRocks(), 'sunset', { ...steppeLand, x: 480 }),
    'gal-194-nosiya': createView(
      dress.womanInCostume({
        head: 'veil',
        dress: '#2B1F22',
        apron: '#C9583C',
        weave: 'motifs',
        hands: 'down',
        seed: 22,
      }),
      lowViewScene({
        behind: 'hills',
        x: 400,
        size: 0.95,
        horizon: 790,
        clouds: 2,
        front: 'grass',
        near: [[rocks.stonePillars(), 850, 800, 0.95]],
      }),
      'dawn',
    ),
  },
  195: {
    'gal-195-bachva': createView(
      houses.melnikWineHouse(),
      groundCrossSectionScene({
        buried: [[works.wineCaskRow(1), 480, 850, 1.12]],
        behind: 'pyramids',
        x: 820,
        soil: 'brown',
        size: 1.15,
      }),
      'gold',
    ),
    'gal-195-kashta': createView(
      houses.melnikWineHouse(),
      sceneThroughOpening(
        'vine',
        openLandScene({
          behind: 'pyramids',
          trees: 'none',
          ground: 'square',
          front: 'none',
          x: 520,
          size: 1.05,
        }),
      ),
      'clear',
    ),
  },
  196: {
    'gal-196-moneti': createView(
      coins.coinCloseUp('emperor', '#B98A54'),
      tableScene({
        paint: 'sea',
        hour: 'noon',
        cloth: 'bare',
        x: 720,
        size: 0.8,
        near: [[coins.coinHeap('#B98A54'), 380, 780, 0.8]],
      }),
    ),
    'gal-196-porta': viewInOpenLand(ruins.ruinedGate({ wall: '#E9DBB8' }), 'sunset', {
      ...excavationSite,
      behind: 'town',
      trees: 'none',
    }),
  },
  197: {
    'gal-197-hizha': createView(
      houses.mountainHut(),
      sceneThroughOpening(
        'trees',
        openLandScene({
          behind: 'cliffs',
          trees: 'firs',
          ground: 'meadow',
          front: 'none',
          x: 600,
          size: 1.15,
        }),
      ),
      'clear',
    ),
    'gal-197-mechka': createView(
      beasts.bearWithCub(),
      forestScene({ bark: 'beech', x: 620, size: 1, trunks: 10 }),
      'gold',
    ),
  },
  198: {
    'gal-198-kilim': viewInRoom(
      combineFigures(
        [treasures.chiprovtsiCarpet({ seed: 6 }), -130],
        [treasures.chiprovtsiCarpet({ seed: 12 }), 130],
      ),
      'sand',
      { size: 1.05 },
    ),
    'gal-198-ikonostas': createView(
      household.iconostasis(),
      roomScene({
        paint: 'sky',
        eye: [600, 440],
        x: 0,
        depth: 0.66,
        nearness: 0.7,
        windowSide: 'both',
        ceiling: 'boards',
        floor: 'slabs',
        size: 1.35,
        near: [[sacred.candleStand(), 990, 850, 0.8]],
        travellerX: 210,
      }),
    ),
  },
  199: {
    'gal-199-kambana': createView(
      markAsSmallFigure(treasures.hangingBell()),
      openLandScene({ ...woodedLand, ground: 'square', size: 0.95, x: 640 }),
      'gold',
    ),
    'gal-199-tri': viewInOpenLand(
      combineFigures(
        [treasures.hangingBell({ metal: '#4E7A68' }), -170, 0, 0.8],
        [treasures.hangingBell(), 0],
        [treasures.hangingBell({ metal: '#B9683F' }), 160, 0, 0.7],
      ),
      'morning',
      { ...woodedLand, ground: 'square', size: 0.9 },
    ),
  },
  200: {
    'gal-200-leto': viewInOpenLand(monuments.buzludzhaMonument(), 'sunset', {
      ...mountainLand,
      ground: 'hill',
      front: 'grass',
      x: 680,
      size: 1.1,
    }),
    'gal-200-voyvoda': viewInOpenLand(monuments.bronzeStatue('sabre'), 'clear', {
      ...mountainLand,
      size: 0.95,
    }),
  },
};
