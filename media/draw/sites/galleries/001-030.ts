import { caveScene } from '../../landscapes/caveScene';
import { openLandScene } from '../../landscapes/openLand';
import {
  zoomIntoScene,
  forestScene,
  houseFrontScene,
  lowViewScene,
  seabedScene,
  stairwayScene,
  sceneThroughOpening,
  valleyScene,
} from '../../landscapes/viewpoints';
import { roomScene, churchInteriorScene } from '../../landscapes/rooms';
import { streetScene } from '../../landscapes/streets';
import { summitCairn, summitScene, summitSign } from '../../landscapes/summits';
import { fromAboveScene, shelvesScene, tableScene } from '../../landscapes/tables';
import { frescoScene, nicheScene, showcaseScene } from '../../landscapes/walls';
import * as animals from '../../motifs/animals';
import * as churches from '../../motifs/churches';
import { combineFigures } from '../../motifs/figure';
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
import * as fortresses from '../../motifs/fortresses';
import * as household from '../../motifs/household';
import * as houses from '../../motifs/houses';
import * as local from '../../motifs/local';
import * as monuments from '../../motifs/monuments';
import * as plants from '../../motifs/plants';
import * as rocks from '../../motifs/rocks';
import * as ruins from '../../motifs/ruins';
import * as treasures from '../../motifs/treasures';
import * as vessels from '../../motifs/vessels';
import { type GalleryViews, viewInOpenLand, viewInRoom, createView } from './createView';

const bansko = (wall: string) => houses.revivalHouse({ width: 190, floors: 1, wall, gallery: true });
const trinity = () =>
  combineFigures(
    [churches.longTownChurch({ width: 270, gable: true }), 30],
    [churches.bellOrClockTower({ height: 268, width: 58, clock: true }), -142],
  );
const burgas = () => churches.twinTowerChurch();

export const galleryViews: GalleryViews = {
  1: {
    'staya-kilim-ognishte': createView(
      hearths.hoodedFireplace(),
      roomScene({ paint: 'lime', x: -0.4, floor: 'rug', windowSide: 'right', ceiling: 'boards', size: 1.15 }),
    ),
    'chardak-dvor-cvetya': createView(
      bansko('#F1DDAE'),
      sceneThroughOpening(
        'vine',
        openLandScene({
          behind: 'snowy',
          trees: 'none',
          ground: 'square',
          front: 'roses',
          x: 690,
          size: 1.2,
        }),
      ),
      'clear',
    ),
    'staya-stan-rabotilnica': createView(
      treasures.carpetLoom(),
      roomScene({
        paint: 'sky',
        eye: [330, 400],
        x: 0.25,
        windowSide: 'left',
        ceiling: 'beams',
        farWall: 'window',
        size: 1.15,
      }),
    ),
    'staya-ognishte-bit': createView(
      hearths.openFire(),
      roomScene({
        paint: 'oak',
        eye: [760, 430],
        depth: 0.6,
        x: -0.2,
        windowSide: 'none',
        ceiling: 'plaster',
        near: [
          [hearths.copperware(), 930, 470, 0.72],
          [household.laidLowTable(), 830, 850, 1],
        ],
        travellerX: 130,
      }),
    ),
  },
  2: {
    'kashta-ulica': {
      figure: houses.stoneRoofCottage({ width: 190, timber: false }),
      scene: streetScene({
        behind: 'snowy',
        walls: ['#F7EBCB', '#E3B48E', '#F1DDAE', '#F7EBCB', '#DDAA52'],
        size: 1.2,
      }),
      hour: 'clear',
    },
    'staya-kilimi': createView(
      treasures.chiprovtsiCarpet({ seed: 14 }),
      roomScene({
        paint: 'clay',
        eye: [820, 380],
        heightOnWall: 0.34,
        x: -0.28,
        farWall: 'bare',
        floor: 'rug',
        windowSide: 'left',
        near: [[household.fireplace(), 850, 700, 0.95]],
        travellerX: 330,
      }),
    ),
    'byust-neofit': viewInOpenLand(monuments.heroBust('neofit'), 'morning', {
      behind: 'peaks',
      trees: 'firs',
      ground: 'square',
      front: 'roses',
    }),
    pyasachnik: createView(
      household.writingSandTray(),
      fromAboveScene({
        ground: 'boards',
        turn: 5,
        size: 1.05,
        near: [[pages.schoolSlate(), 1010, 250, 0.8, 14]],
        hat: [130, 780],
        x: 500,
      }),
    ),
    'kniga-mastilnica': createView(
      pages.leatherBook({ cover: '#5E4632', mark: 'sun' }),
      tableScene({
        paint: 'forest',
        hour: 'morning',
        cloth: 'bare',
        x: 700,
        size: 0.86,
        near: [
          [pages.inkwell(), 390, 780, 1.05],
          [pages.schoolSlate(), 1040, 770, 0.7],
        ],
      }),
    ),
    'dvor-porta': createView(
      household.yardGate(),
      houseFrontScene({
        wall: 'stone',
        x: 660,
        size: 0.9,
        eaves: false,
        near: [[plants.rosebush(7), 1090, 800, 1.3]],
      }),
      'gold',
    ),
  },
  3: {
    'gal-1-fasada': viewInOpenLand(local.velyanHouse(), 'clear', {
      behind: 'snowy',
      trees: 'firs',
      ground: 'square',
      front: 'none',
      size: 1.15,
    }),
    'gal-2-porta': createView(
      doors.doorKnocker(),
      houseFrontScene({ wall: 'stone', x: 700, size: 1.02, eaves: false }),
      'morning',
    ),
    'gal-3-stenopis': createView(
      doors.paintedWall(),
      roomScene({
        paint: 'rose',
        heightOnWall: 0.24,
        x: 0,
        depth: 0.66,
        size: 1.9,
        windowSide: 'right',
        ceiling: 'boards',
        travellerX: 250,
      }),
    ),
    'gal-4-ognishte': createView(
      hearths.openFire(),
      roomScene({
        paint: 'madder',
        x: 0.3,
        eye: [420, 400],
        windowSide: 'left',
        ceiling: 'boards',
        near: [[hearths.copperware(), 380, 480, 0.8]],
        travellerX: 210,
      }),
    ),
    'gal-5-dolapi': createView(
      household.cupboard(),
      roomScene({
        paint: 'ochre',
        depth: 0.72,
        eye: [300, 420],
        x: 0.2,
        size: 1.35,
        windowSide: 'left',
        ceiling: 'boards',
        travellerX: 200,
      }),
    ),
    'gal-6-dvor': viewInOpenLand(
      combineFigures([bansko('#F7EBCB'), 0], [household.well(), 220, 10, 0.6]),
      'dawn',
      {
        behind: 'peaks',
        ground: 'square',
        front: 'none',
      },
    ),
  },
  4: {
    'gal-1-bogorodica': createView(
      treasures.motherOfGodIcon(),
      nicheScene({ wall: 'lime', x: 500, near: [[sacred.iconLamp(), 860, 470, 1.15]], visitor: true }),
    ),
    'gal-2-sveti-georgi': createView(
      treasures.saintGeorgeIcon(),
      showcaseScene({
        paint: 'madder',
        x: 740,
        size: 1.05,
        others: [treasures.saintIcon({ robe: '#2C4268' })],
      }),
    ),
    'gal-3-chetki': createView(
      works.painterPalette(),
      fromAboveScene({
        ground: 'boards',
        turn: -14,
        x: 640,
        near: [[household.painterTable(), 190, 240, 0.8, -20]],
      }),
    ),
    'gal-4-dvor': createView(
      churches.monasteryWing({ width: 260, storeys: 2, bays: 6, timber: true }),
      sceneThroughOpening(
        'arch',
        openLandScene({ behind: 'snowy', trees: 'firs', ground: 'square', front: 'none', size: 1.15 }),
        640,
      ),
      'morning',
    ),
    'gal-5-porta': createView(
      household.archedGate(),
      lowViewScene({
        behind: 'snowy',
        x: 640,
        size: 1.08,
        horizon: 800,
        ground: 'stone',
        clouds: 2,
        front: 'roses',
        travellerPosition: [300, 860, 1.8],
      }),
      'sunset',
    ),
  },
  5: {
    'gal-1-kambanariya': viewInOpenLand(
      churches.bellOrClockTower({ height: 300, width: 62, clock: true }),
      'noon',
      {
        behind: 'peaks',
        ground: 'square',
        front: 'none',
        size: 1.3,
        sky: { sun: [250, 180], birds: true },
      },
    ),
    'gal-2-chasovnik': viewInOpenLand(churches.towerClockFace(), 'gold', {
      behind: 'town',
      trees: 'none',
      ground: 'square',
      front: 'none',
      size: 1.2,
    }),
    'gal-3-ikonostas': createView(
      household.iconostasis(),
      churchInteriorScene({ paint: 'sea', eye: [540, 470], travellerX: 760 }),
    ),
    'gal-4-dvor': createView(
      trinity(),
      stairwayScene({ wall: 'stone', x: 560, behind: 'snowy', size: 1.15 }),
      'gold',
    ),
    'gal-5-pirin': viewInOpenLand(trinity(), 'winter', { behind: 'snowy', ground: 'meadow', front: 'firs' }),
  },
  6: {
    'gal-1-panorama-zima': {
      figure: summitSign(),
      scene: summitScene({ form: 'twins', rock: '#E6ECEE' }),
      hour: 'winter',
    },
    'gal-2-pateka-lqto': viewInOpenLand(rocks.mountainFigure('twins'), 'noon', {
      behind: 'none',
      trees: 'firs',
      ground: 'meadow',
      front: 'grass',
      size: 1.35,
      sky: { sun: [230, 170], birds: true },
    }),
    'gal-3-vrah-turist': createView(
      summitCairn(),
      lowViewScene({
        behind: 'snowy',
        x: 860,
        size: 0.36,
        horizon: 700,
        ground: 'stone',
        clouds: 2,
        front: 'rocks',
        travellerPosition: [520, 790, 4.2],
      }),
      'noon',
    ),
    'gal-4-pogled-oblaci': {
      figure: summitSign(),
      scene: summitScene({ form: 'horn', rock: '#E6DCC6', clouds: true, x: 800 }),
      hour: 'dawn',
    },
    'gal-5-tabela-2914': viewInOpenLand(summitSign(), 'sunset', {
      behind: 'snowy',
      trees: 'none',
      ground: 'hill',
      front: 'rocks',
      size: 1.1,
    }),
  },
  7: {
    'gal-1-vrata': createView(
      doors.lowDoor(),
      houseFrontScene({ wall: 'stone', x: 520, size: 0.92, eaves: true }),
      'clear',
    ),
    'gal-2-preobrazhenie': createView(
      treasures.transfigurationFresco(),
      frescoScene({ paint: 'indigo', x: 640, neighbours: ['#B9603C', '#4E6B3C'] }),
    ),
    'gal-3-voini': createView(
      doors.warriorSaints(),
      frescoScene({ paint: 'ochre', x: 560, size: 1.12, neighbours: ['#2C4268', '#6C4A7A'], worn: 7 }),
    ),
    'gal-4-rozhdество': createView(
      treasures.nativityFresco(),
      nicheScene({
        wall: 'lime',
        form: 'open',
        x: 690,
        size: 0.95,
        near: [[sacred.candleStand(), 250, 880, 1.1]],
        visitor: false,
      }),
    ),
    'gal-5-izvor': createView(
      stones.lionHeadSpring({ head: false }),
      forestScene({ bark: 'beech', x: 700, size: 0.95, path: false }),
      'morning',
    ),
  },
  8: {
    'gal-1-pashova-kashta': viewInOpenLand(
      houses.revivalHouse({ width: 170, floors: 2, jut: 8, ground: 90 }),
      'clear',
      {
        behind: 'pyramids',
        trees: 'none',
        ground: 'meadow',
        front: 'roses',
      },
    ),
    'gal-2-grad': createView(
      combineFigures(
        [houses.revivalHouse({ width: 110, floors: 1 }), -250, -56, 0.7],
        [houses.revivalHouse({ width: 110, floors: 1, wall: '#E3B48E' }), -90, -70, 0.66],
        [houses.melnikWineHouse(), 90, -50, 0.62],
        [houses.revivalHouse({ width: 110, floors: 1 }), 260, -30, 0.76],
        [houses.revivalHouse({ width: 130, floors: 1, wall: '#F7EBCB' }), -170, 20, 0.9],
        [houses.revivalHouse({ width: 120, floors: 1 }), 60, 30, 0.94],
      ),
      valleyScene({
        fields: 'crops',
        behind: 'pyramids',
        x: 720,
        y: 640,
        size: 1.7,
        river: true,
        ledge: 'sand',
      }),
      'sunset',
    ),
    'gal-3-nosiya': createView(
      dress.womanInCostume({ head: 'coins', apron: '#A33A2A', weave: 'stripes', hands: 'down' }),
      showcaseScene({ paint: 'plum', x: 470, others: [coins.beltBuckles(), dress.wovenApron({ seed: 8 })] }),
    ),
    'gal-4-beli-kashti': {
      figure: houses.revivalHouse({ width: 150, floors: 2, jut: 6, ground: 110 }),
      scene: streetScene({
        behind: 'pyramids',
        walls: ['#F7EBCB', '#F7EBCB', '#F1DDAE', '#F7EBCB', '#F1DDAE'],
      }),
      hour: 'gold',
    },
    'gal-5-presa': viewInRoom(
      combineFigures([treasures.printingPress(), -80], [treasures.barrel(), 110, 6, 0.8]),
      'rose',
      {
        style: 'vault',
      },
    ),
    'gal-6-trapeza': createView(
      household.laidLowTable(),
      roomScene({
        paint: 'plum',
        eye: [640, 330],
        depth: 0.44,
        nearness: 0.8,
        floor: 'rug',
        windowSide: 'both',
        ceiling: 'boards',
        hour: 'dusk',
        size: 1.6,
        travellerX: 130,
      }),
    ),
  },
  9: {
    'gal-1-fasada': createView(
      houses.melnikWineHouse(),
      lowViewScene({ behind: 'pyramids', x: 780, size: 0.82, horizon: 740, front: 'grass', clouds: 2 }),
      'clear',
    ),
    'gal-2-prozorci': viewInRoom(
      combineFigures([household.stainedGlassWindow(), -130, -30], [household.stainedGlassWindow(), 130, -30]),
      'sand',
      { size: 1.05 },
    ),
    'gal-3-izba': {
      figure: household.wineCellar(),
      scene: caveScene({ tone: 'amber', light: 'lamp', stones: 0, size: 1.3 }),
      hour: 'noon',
    },
    'gal-4-bachva': createView(
      treasures.barrel(),
      nicheScene({ wall: 'rock', form: 'open', x: 700, size: 1.1 }),
    ),
    'gal-5-pokrivi': createView(
      combineFigures(
        [houses.revivalHouse({ width: 150, floors: 1, wall: '#E9DBB8' }), 140, -60, 0.8],
        [houses.revivalHouse({ width: 150, floors: 1 }), -190, -20],
        [houses.revivalHouse({ width: 170, floors: 1, wall: '#F1DDAE' }), 90, 60, 1.1],
      ),
      lowViewScene({
        behind: 'pyramids',
        x: 640,
        size: 1.7,
        horizon: 620,
        lift: -440,
        clouds: 1,
        front: 'none',
        travellerPosition: [1080, 1010, 4.6],
      }),
      'dusk',
    ),
    'gal-6-minderi': createView(
      treasures.benchWithTable(),
      roomScene({
        paint: 'sky',
        eye: [600, 300],
        depth: 0.58,
        windowSide: 'both',
        ceiling: 'boards',
        floor: 'rug',
        size: 1.3,
        travellerX: 1010,
      }),
    ),
  },
  10: {
    'tsvetni-stakla': createView(
      household.stainedGlassWindow(),
      roomScene({
        paint: 'chalk',
        heightOnWall: 0.3,
        x: 0.24,
        depth: 0.62,
        size: 1.05,
        windowSide: 'none',
        ceiling: 'beams',
        near: [[doors.stainedGlassLight(), 560, 880, 1.7]],
        travellerX: 250,
      }),
    ),
    bogoroditsa: createView(
      sacred.paintedSaintFace({ veil: '#6E1A2E', robe: '#6E1A2E', beard: 'none' }),
      frescoScene({ paint: 'ochre', x: 700, size: 1.05, neighbours: [], worn: 2 }),
    ),
    'tsarkva-sandanski': createView(
      churches.longTownChurch({ width: 220, height: 70, gable: true, wall: '#F7EBCB' }),
      sceneThroughOpening(
        'trees',
        openLandScene({ behind: 'pyramids', trees: 'leaves', ground: 'meadow', front: 'none', x: 560 }),
      ),
      'gold',
    ),
  },
  11: {
    izvori: viewInOpenLand(rocks.hotSprings(), 'morning', {
      behind: 'ridge',
      trees: 'leaves',
      ground: 'steppe',
      front: 'reeds',
    }),
    sintika: createView(
      stones.ruinsFromAbove({ form: 'palace' }),
      fromAboveScene({ ground: 'grass', turn: -16, size: 1.1, hat: [1080, 790] }),
    ),
    topoli: viewInOpenLand(
      combineFigures(
        [plants.poplar(250), -130],
        [plants.leafyTree({ height: 230, width: 180 }), 20, 6],
        [plants.poplar(220), 150],
      ),
      'clear',
      { behind: 'ridge', trees: 'none', ground: 'lake', front: 'reeds', sky: { birds: true } },
    ),
  },
  12: {
    kon: createView(
      beasts.horseHead('#6E3B2A'),
      lowViewScene({ behind: 'peaks', x: 760, size: 0.98, horizon: 800, clouds: 2, front: 'grass' }),
      'storm',
    ),
    shtarkel: createView(
      animals.storkNest(),
      lowViewScene({ behind: 'peaks', x: 380, size: 0.95, horizon: 760, front: 'wheat', ground: 'wheat' }),
      'clear',
    ),
  },
  13: {
    melnitsa: createView(
      monuments.windmill(),
      lowViewScene({
        behind: 'sea',
        x: 330,
        size: 0.95,
        horizon: 790,
        ground: 'stone',
        clouds: 4,
        travellerPosition: [760, 850, 1.7],
      }),
      'gold',
    ),
    'ribarska-kashta': viewInOpenLand(
      houses.revivalHouse({ width: 150, floors: 1, wall: '#8A5A3C', ground: 96 }),
      'gold',
      {
        behind: 'sea',
        trees: 'none',
        ground: 'square',
        front: 'branch',
      },
    ),
    pantokrator: viewInOpenLand(churches.rooflessChurch({ crowned: true }), 'clear', {
      behind: 'none',
      trees: 'leaves',
      ground: 'square',
      front: 'roses',
      size: 1.2,
    }),
  },
  14: {
    'gal-14-sgradata': viewInOpenLand(
      houses.publicBuilding({ width: 260, wall: '#F7EBCB', floors: 1, middle: 'gable' }),
      'clear',
      { behind: 'sea', trees: 'none', ground: 'lake', front: 'reeds' },
    ),
    'gal-14-baseini': createView(
      fields.saltBasins(),
      lowViewScene({
        behind: 'sea',
        x: 600,
        size: 1.75,
        horizon: 590,
        ground: 'sand',
        clouds: 4,
        front: 'none',
        lift: -290,
        near: [[household.saltHeaps(), 250, 800, 0.8]],
        travellerPosition: [930, 830, 2.6],
      }),
      'noon',
    ),
    'gal-14-vagonetki': createView(
      combineFigures(
        [vessels.loadedCart(), -70, 0, 1],
        [vessels.loadedCart(), 120, -20, 0.8],
        [vessels.loadedCart(), 260, -34, 0.62],
      ),
      houseFrontScene({
        wall: 'lime',
        x: 560,
        size: 0.85,
        eaves: true,
        near: [[doors.windowFromStreet({ shutters: '#3C5F86' }), 960, 560, 0.7]],
      }),
      'clear',
    ),
    'gal-14-grebla': createView(
      household.rakes(),
      houseFrontScene({
        wall: 'brick',
        x: 700,
        size: 0.84,
        eaves: false,
        near: [[household.saltHeaps(), 250, 850, 1]],
        visitor: 470,
      }),
      'gold',
    ),
    'gal-14-kupchini': viewInOpenLand(household.saltHeaps(), 'sunset', {
      behind: 'sea',
      trees: 'none',
      ground: 'lake',
      front: 'none',
    }),
    'gal-14-chaiki': createView(
      doors.flyingGulls(),
      lowViewScene({
        behind: 'sea',
        x: 600,
        size: 1.1,
        lift: 190,
        horizon: 780,
        ground: 'water',
        clouds: 2,
        front: 'none',
        near: [[household.saltHeaps(), 960, 850, 0.9]],
        travellerPosition: [170, 880, 1.9],
      }),
      'dawn',
    ),
  },
  15: {
    'gal-15-ezero': createView(
      vessels.sailboat(),
      lowViewScene({
        behind: 'none',
        x: 800,
        size: 0.42,
        horizon: 560,
        ground: 'water',
        clouds: 5,
        front: 'reeds',
        travellerPosition: [260, 880, 1.8],
      }),
      'clear',
    ),
    'gal-15-kokilobegach': viewInOpenLand(animals.blackWingedStilt(), 'morning', {
      behind: 'plain',
      trees: 'none',
      ground: 'lake',
      front: 'reeds',
      size: 0.95,
    }),
    'gal-15-ribarki': createView(
      beasts.ternColony(),
      lowViewScene({
        behind: 'none',
        x: 640,
        size: 1.1,
        horizon: 560,
        ground: 'water',
        clouds: 2,
        lift: -170,
        front: 'reeds',
        travellerPosition: [180, 1010, 4.4],
      }),
      'noon',
    ),
    'gal-15-nablyudatelnica': createView(
      household.birdWatchingHut(),
      sceneThroughOpening(
        'trees',
        openLandScene({ behind: 'plain', trees: 'none', ground: 'lake', front: 'reeds', x: 660, size: 1.2 }),
      ),
      'morning',
    ),
    'gal-15-pelikani': viewInOpenLand(
      combineFigures(
        [animals.pelican(), -100],
        [animals.pelican(), 70, 8, 0.8],
        [animals.pelican(), 190, -6, 0.6],
      ),
      'dawn',
      { behind: 'sea', trees: 'none', ground: 'lake', front: 'none' },
    ),
    'gal-15-zalez': createView(
      combineFigures(
        [animals.flamingo(), -170, 4, 0.8],
        [animals.flamingo('#D8707A'), -20, 0, 1],
        [animals.flamingo(), 150, -8, 0.7],
      ),
      lowViewScene({
        behind: 'none',
        x: 420,
        size: 0.62,
        horizon: 640,
        ground: 'water',
        clouds: 3,
        sun: [860, 560],
        beams: true,
        front: 'reeds',
        travellerPosition: [1010, 880, 2],
      }),
      'sunset',
    ),
  },
  16: {
    'gal-16-terasa': createView(
      household.birdWatchingHut(),
      lowViewScene({
        behind: 'river',
        x: 820,
        size: 0.8,
        horizon: 690,
        ground: 'water',
        front: 'reeds',
        clouds: 3,
      }),
      'gold',
    ),
    'gal-16-kormorani': viewInOpenLand(household.cormorants(), 'dusk', {
      behind: 'river',
      trees: 'none',
      ground: 'lake',
      front: 'reeds',
    }),
    'gal-16-lopatarka': viewInOpenLand(animals.spoonbill(), 'noon', {
      behind: 'plain',
      trees: 'none',
      ground: 'lake',
      front: 'reeds',
      size: 0.9,
    }),
    'gal-16-pelikan': createView(
      animals.pelican(),
      lowViewScene({
        behind: 'none',
        x: 520,
        size: 0.9,
        horizon: 660,
        ground: 'water',
        clouds: 2,
        front: 'reeds',
        travellerPosition: [1050, 1020, 5],
      }),
      'dawn',
    ),
    'gal-16-pateka': createView(
      fields.boardwalk(),
      lowViewScene({
        behind: 'river',
        x: 600,
        size: 1.1,
        horizon: 500,
        ground: 'water',
        clouds: 3,
        front: 'reeds',
        lift: -370,
        near: [[fields.heronInReeds(), 980, 720, 0.6]],
        travellerPosition: [590, 690, 1.9],
      }),
      'morning',
    ),
    'gal-16-teleskop': createView(
      works.telescopeOnTripod(),
      roomScene({
        paint: 'oak',
        eye: [560, 420],
        x: -0.05,
        nearness: 0.84,
        depth: 0.6,
        windowSide: 'both',
        hour: 'morning',
        farWall: 'window',
        ceiling: 'beams',
        travellerX: 1050,
      }),
    ),
  },
  17: {
    'gal-17-hram': viewInOpenLand(burgas(), 'noon', {
      behind: 'town',
      trees: 'none',
      ground: 'square',
      front: 'none',
      size: 1.2,
    }),
    'gal-17-kupoli': viewInOpenLand(burgas(), 'gold', {
      behind: 'none',
      trees: 'leaves',
      ground: 'meadow',
      front: 'leaves',
      size: 1.25,
    }),
    'gal-17-vhod': createView(
      burgas(),
      zoomIntoScene(
        openLandScene({
          behind: 'none',
          trees: 'none',
          ground: 'square',
          front: 'none',
          size: 1.25,
          travellerPosition: [520, 800, 1.3],
        }),
        2.1,
        [600, 610],
      ),
      'morning',
    ),
    'gal-17-vitrazh': createView(
      household.stainedGlassWindow(),
      nicheScene({
        wall: 'stone',
        form: 'arch',
        x: 560,
        size: 1.12,
        light: '#FFF6DE',
        near: [[doors.stainedGlassLight(), 830, 890, 1.3]],
      }),
    ),
    'gal-17-sveshti': createView(
      combineFigures(
        [local.cyrilAndMethodiusIcon(), 0, -40, 1.5],
        [sacred.candleStand(), 250, 0, 0.9],
        [sacred.candleStand(), -250, 0, 0.9],
      ),
      churchInteriorScene({ paint: 'madder', rows: 'painted', eye: [700, 470], size: 1.25, travellerX: 420 }),
    ),
    'gal-17-vecher': viewInOpenLand(burgas(), 'night', {
      behind: 'town',
      trees: 'none',
      ground: 'square',
      front: 'leaves',
      size: 1.15,
    }),
  },
  18: {
    'gal-18-kashta': createView(
      houses.stoneRoofCottage({ width: 200, timber: true }),
      sceneThroughOpening(
        'trees',
        openLandScene({
          behind: 'hills',
          trees: 'leaves',
          ground: 'square',
          front: 'none',
          x: 650,
          size: 1.25,
        }),
      ),
      'autumn',
    ),
    'gal-18-zname': createView(
      works.flagOnPole({ cloth: '#8E2F26', text: 'СВОБОДА ИЛИ СМЪРТ' }),
      showcaseScene({ paint: 'forest', x: 730, size: 1.1, others: [works.crossedWeapons()] }),
    ),
    'gal-18-nosiya': createView(
      dress.womanInCostume({
        dress: '#2B1F22',
        apron: '#8E2F26',
        weave: 'stripes',
        head: 'kerchief',
        kerchief: '#F1DDAE',
        hands: 'hips',
      }),
      shelvesScene({
        paint: 'oak',
        x: 420,
        things: [dress.goatskinBagpipe(), pots.potteryVessel('stomna'), works.carpetPile()],
      }),
    ),
    'gal-18-nestinari': viewInOpenLand(household.fireDancer(), 'night', {
      behind: 'hills',
      trees: 'leaves',
      ground: 'steppe',
      front: 'none',
      size: 0.9,
    }),
    'gal-18-mishkova-niva': createView(
      ruins.thracianMound(),
      forestScene({ bark: 'oak', x: 560, size: 1.2 }),
      'morning',
    ),
    'gal-18-strandzha': createView(
      combineFigures(
        [houses.stoneRoofCottage({ width: 150 }), -130, -14],
        [houses.stoneRoofCottage({ width: 170 }), 60, 10],
        [houses.stoneRoofCottage({ width: 140 }), 220, -20],
      ),
      valleyScene({ fields: 'forest', behind: 'hills', x: 720, y: 600, size: 1.35, river: false }),
      'gold',
    ),
  },
  19: {
    dabove: createView(
      combineFigures(
        [plants.leafyTree({ height: 250, width: 270 }), -210, -16, 0.8],
        [plants.leafyTree({ height: 300, width: 330 }), 60],
      ),
      lowViewScene({
        behind: 'hills',
        x: 640,
        size: 1.25,
        horizon: 800,
        clouds: 2,
        front: 'leaves',
        travellerPosition: [470, 850, 1.9],
      }),
      'clear',
    ),
    paraklis: viewInOpenLand(churches.chapel(), 'dusk', {
      behind: 'hills',
      trees: 'leaves',
      ground: 'meadow',
      front: 'leaves',
    }),
  },
  20: {
    kotva: createView(vessels.anchor(), seabedScene({ x: 720 })),
    kana: createView(
      pots.potteryVessel('oinochoe', { pattern: 'hunt', clay: '#C06A3C' }),
      tableScene({ paint: 'sea', hour: 'morning', x: 760, near: [[fields.grapeBunches(), 420, 778, 0.5]] }),
    ),
    'stari-kashti': viewInOpenLand(
      combineFigures(
        [houses.revivalHouse({ width: 130, floors: 1, wall: '#8A5A3C', ground: 70 }), -110],
        [houses.revivalHouse({ width: 130, floors: 1, wall: '#6E4B33', ground: 80 }), 110, 8],
      ),
      'gold',
      { behind: 'sea', trees: 'none', ground: 'square', front: 'branch' },
    ),
  },
  21: {
    amfora: createView(
      stones.columnCapital(),
      seabedScene({ x: 500, size: 0.7, near: [[pots.amphoraCargo(3), 900, 830, 0.9]] }),
    ),
    nosiya: createView(
      dress.paintedChest(),
      roomScene({
        paint: 'chalk',
        x: -0.15,
        eye: [760, 330],
        nearness: 0.84,
        depth: 0.5,
        windowSide: 'right',
        size: 1.25,
        travellerX: 1040,
      }),
    ),
  },
  22: {
    'kotva-dvor': createView(
      vessels.anchor(),
      houseFrontScene({
        wall: 'brick',
        x: 540,
        size: 0.9,
        eaves: false,
        near: [[works.cannonFromFront(), 1010, 850, 0.6]],
        visitor: 240,
      }),
      'clear',
    ),
    dalekogled: createView(
      works.telescopeOnTripod(),
      tableScene({
        paint: 'oak',
        hour: 'clear',
        x: 480,
        cloth: 'bare',
        size: 0.95,
        near: [[works.compass(), 900, 790, 0.55]],
      }),
    ),
    yahta: createView(
      vessels.sailboat('#F7EBCB', '#8E2F26'),
      lowViewScene({
        behind: 'none',
        x: 560,
        size: 1,
        horizon: 700,
        ground: 'water',
        clouds: 5,
        front: 'rocks',
        travellerPosition: [1060, 780, 2.2],
      }),
      'noon',
    ),
  },
  23: {
    gimnaziya: viewInOpenLand(
      houses.publicBuilding({ width: 400, wall: '#E9CF9A', floors: 2, middle: 'gable', round: true }),
      'clear',
      { behind: 'none', trees: 'leaves', ground: 'square', front: 'roses', size: 1.2 },
    ),
    odesos: createView(
      pots.potteryVessel('jar', { pattern: 'waves', clay: '#C98A5C' }),
      nicheScene({ wall: 'brick', form: 'square', x: 640, size: 1.05 }),
    ),
  },
  24: {
    ptitsa: createView(
      treasures.mosaicBird(),
      fromAboveScene({ ground: 'stone', turn: 0, size: 1.15, hat: [110, 110] }),
    ),
    moneti: createView(
      coins.coinJarFromAbove(),
      fromAboveScene({ ground: 'sand', turn: 0, size: 1.15, x: 560, hat: [1090, 130] }),
    ),
  },
  25: {
    porta: createView(
      fortresses.gatehouse({ wall: '#C9B48A' }),
      stairwayScene({ wall: 'stone', x: 640, size: 1.2, behind: 'none' }),
      'morning',
    ),
    kula: createView(
      fortresses.fortressTower({ width: 84, height: 250 }),
      lowViewScene({
        behind: 'village',
        x: 400,
        size: 0.95,
        horizon: 780,
        clouds: 4,
        travellerPosition: [860, 850, 1.6],
      }),
      'sunset',
    ),
  },
  26: {
    porta: createView(
      household.yardGate(),
      houseFrontScene({
        wall: 'lime',
        x: 460,
        size: 0.86,
        eaves: true,
        near: [[plants.leafyTree({ height: 280, width: 240 }), 1030, 780, 1.3]],
      }),
      'dusk',
    ),
    rozhdestvo: createView(
      combineFigures([treasures.nativityFresco(), 0, -250, 1.42], [sacred.wiseMenFresco(), 0]),
      frescoScene({
        paint: 'ochre',
        x: 660,
        size: 0.97,
        neighbours: ['#3C6A6E', '#8E2F26'],
        worn: 4,
        visitor: 170,
      }),
    ),
    minder: createView(
      treasures.benchWithTable(),
      sceneThroughOpening(
        'window',
        roomScene({
          paint: 'ochre',
          eye: [600, 350],
          depth: 0.6,
          nearness: 0.72,
          windowSide: 'left',
          ceiling: 'boards',
          farWall: 'plates',
          size: 1.15,
        }),
      ),
    ),
  },
  27: {
    kana: createView(
      pots.potteryVessel('pitcher', {
        clay: '#7F9A4A',
        glaze: '#C9A23A',
        pattern: 'waves',
        paint: '#5A3A1E',
      }),
      fromAboveScene({ ground: 'sand', turn: 62, size: 0.95, x: 560 }),
    ),
    nikopolis: createView(
      stones.columnsWithBeam({ count: 5 }),
      lowViewScene({ behind: 'hills', x: 700, size: 0.98, horizon: 770, ground: 'stone', clouds: 3 }),
      'gold',
    ),
  },
  28: {
    'bay-ganyo': createView(
      treasures.bayGanyoBelongings(),
      openLandScene({
        behind: 'town',
        trees: 'none',
        ground: 'square',
        front: 'none',
        x: 680,
        size: 0.95,
        travellerPosition: [230, 1010, 4.6],
      }),
      'morning',
    ),
    kniga: createView(
      pages.leatherBook({ cover: '#3F5A42', mark: 'title' }, 'ДО ЧИКАГО'),
      tableScene({
        paint: 'rose',
        wall: 'shelf',
        cloth: 'striped',
        x: 520,
        near: [[treasures.bayGanyoBelongings(), 930, 780, 0.7]],
      }),
    ),
  },
  29: {
    oradie: createView(
      works.cannonFromFront(),
      sceneThroughOpening(
        'columns',
        openLandScene({ behind: 'river', trees: 'none', ground: 'square', front: 'none', x: 600, size: 0.8 }),
      ),
      'dusk',
    ),
    lodka: createView(
      vessels.fishingBoat('#3C5F86'),
      sceneThroughOpening(
        'arch',
        openLandScene({ behind: 'river', trees: 'none', ground: 'lake', front: 'none', x: 620, size: 0.8 }),
      ),
      'morning',
    ),
  },
  30: {
    amfora: createView(
      pots.potteryVessel('jar', { pattern: 'bands' }),
      roomScene({
        paint: 'stone',
        ceiling: 'vault',
        floor: 'slabs',
        windowSide: 'none',
        depth: 0.4,
        eye: [460, 440],
        x: 0.12,
        nearness: 0.78,
        near: [[pots.amphoraCargo(4), 300, 640, 0.52]],
        travellerX: 1030,
      }),
    ),
    moneti: createView(
      coins.spilledCoinPot(),
      tableScene({ paint: 'ochre', wall: 'lamp', cloth: 'red', x: 620, size: 1.1 }),
    ),
  },
};
