import { openLandScene } from '../../landscapes/openLand';
import {
  zoomIntoScene,
  forestScene,
  houseFrontScene,
  lowViewScene,
  groundCrossSectionScene,
  stairwayScene,
  sceneThroughOpening,
  valleyScene,
  withWeather,
} from '../../landscapes/viewpoints';
import { roomScene } from '../../landscapes/rooms';
import { fromAboveScene, tableScene, workshopScene } from '../../landscapes/tables';
import { nicheScene, showcaseScene } from '../../landscapes/walls';
import * as churches from '../../motifs/churches';
import { combineFigures } from '../../motifs/figure';
import * as beasts from '../../motifs/finds/beasts';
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
import { sheepFlock } from './lands';
import { type GalleryViews, viewInOpenLand, viewInRoom, createView } from './createView';

const batak = () => churches.longTownChurch({ width: 230, height: 70, gable: true });

export const galleryViews: GalleryViews = {
  91: {
    zname: createView(
      works.flagOnPole({ cloth: '#F4EBD2', sign: 'stripes' }),
      lowViewScene({
        behind: 'town',
        x: 760,
        size: 0.95,
        horizon: 800,
        ground: 'stone',
        clouds: 3,
        front: 'none',
        lift: -30,
      }),
      'morning',
    ),
    kambana: createView(
      works.bellFromBelow(),
      sceneThroughOpening(
        'arch',
        openLandScene({ behind: 'town', trees: 'none', ground: 'square', front: 'none', size: 1.1, x: 560 }),
        600,
      ),
      'dawn',
    ),
  },
  92: {
    slantse: createView(
      treasures.carvedCeilingSun(),
      fromAboveScene({ ground: 'boards', turn: 0, size: 1.2, hat: false }),
    ),
    kuker: createView(
      treasures.kukerMask(),
      roomScene({
        paint: 'ochre',
        heightOnWall: 0.28,
        x: 0.1,
        depth: 0.62,
        windowSide: 'left',
        ceiling: 'boards',
        size: 1.25,
        travellerX: 220,
      }),
    ),
  },
  93: {
    koloni: viewInOpenLand(ruins.ruinedColonnade({ count: 6 }), 'dusk', {
      behind: 'town',
      trees: 'none',
      ground: 'square',
      front: 'none',
      size: 1.1,
    }),
    lira: createView(
      treasures.orpheusLyre(),
      openLandScene({
        behind: 'town',
        trees: 'none',
        ground: 'dig',
        front: 'none',
        x: 400,
        size: 0.95,
        near: [[stones.fallenColumn(), 860, 820, 1.1]],
        travellerPosition: [1080, 1010, 4.4],
      }),
      'dusk',
    ),
  },
  94: {
    tsarkva: createView(
      churches.longTownChurch({ width: 230, gable: true, height: 74 }),
      withWeather('mist', lowViewScene({ behind: 'ridge', x: 700, size: 0.85, horizon: 760, clouds: 2 })),
      'storm',
    ),
    sveshti: createView(
      sacred.candleStand(),
      roomScene({
        paint: 'stone',
        ceiling: 'vault',
        floor: 'slabs',
        x: 0.2,
        eye: [420, 430],
        nearness: 0.84,
        depth: 0.46,
        windowSide: 'left',
        hour: 'dusk',
        travellerX: 210,
      }),
    ),
  },
  95: {
    'pod-igoto': createView(
      pages.leatherBook({ cover: '#2C3E5E', mark: 'title' }, 'ПОД ИГОТО'),
      tableScene({
        paint: 'ochre',
        hour: 'gold',
        cloth: 'linen',
        x: 430,
        size: 0.95,
        seed: 5,
        near: [[sacred.singleCandle(), 1010, 770, 0.7]],
      }),
    ),
    pametnik: viewInOpenLand(monuments.heroBust('vazov', 190), 'clear', {
      behind: 'ridge',
      trees: 'leaves',
      ground: 'square',
      front: 'roses',
    }),
  },
  96: {
    porta: createView(
      doors.lowDoor({ cross: true, leafColor: '#4E5A3A' }),
      houseFrontScene({
        wall: 'lime',
        x: 760,
        size: 0.9,
        near: [[plants.rosebush(8), 190, 800, 1.4]],
        visitor: 470,
      }),
      'dusk',
    ),
    stan: createView(
      combineFigures(
        [treasures.carpetLoom(), -30],
        [
          dress.womanInCostume({ hands: 'down', head: 'braids', apron: '#3F5A36', weave: 'plain' }),
          200,
          20,
          0.72,
        ],
      ),
      workshopScene({ x: 560, tools: 'skeins', hour: 'morning', size: 1.05 }),
    ),
  },
  97: {
    'pametnik-lav': viewInOpenLand(
      combineFigures([monuments.heroBust('levski', 170), 0], [monuments.lionMonument(), 110, 8, 0.8]),
      'clear',
      { behind: 'snowy', trees: 'leaves', ground: 'square', front: 'roses' },
    ),
    chardak: createView(
      local.levskiBirthHouse(),
      sceneThroughOpening(
        'trees',
        openLandScene({
          behind: 'ridge',
          trees: 'none',
          ground: 'meadow',
          front: 'roses',
          x: 640,
          size: 1.3,
        }),
      ),
      'clear',
    ),
    rabotilnica: viewInRoom(household.woolDyeVats(), 'sand', { size: 1.1 }),
    paraklis: createView(
      churches.chapel({ wall: '#E3C79A' }),
      stairwayScene({ wall: 'brick', x: 660, behind: 'ridge', size: 1.05 }),
      'morning',
    ),
    'staya-ognishte': createView(
      hearths.hoodedFireplace(),
      roomScene({
        paint: 'chalk',
        eye: [760, 440],
        x: -0.45,
        depth: 0.64,
        windowSide: 'right',
        ceiling: 'beams',
        size: 0.9,
        near: [[household.laidLowTable(), 640, 890, 1.2]],
        travellerX: 1080,
      }),
    ),
  },
  98: {
    pametnik: createView(
      monuments.heroBust('botev', 170),
      valleyScene({
        fields: 'forest',
        behind: 'peaks',
        x: 860,
        y: 880,
        size: 1.9,
        river: false,
        near: [
          [houses.revivalHouse({ width: 130, floors: 1 }), 330, 560, 0.8],
          [houses.stoneRoofCottage(), 520, 600, 0.9],
          [houses.revivalHouse({ width: 130, floors: 1, wall: '#F7EBCB' }), 620, 520, 0.7],
        ],
      }),
      'sunset',
    ),
    'rodna-kashta': createView(
      houses.revivalHouse({ width: 230, floors: 1, wall: '#F1DDAE', gallery: true, ground: 50 }),
      lowViewScene({
        behind: 'peaks',
        x: 700,
        size: 1.05,
        horizon: 780,
        clouds: 2,
        front: 'leaves',
        near: [[plants.rosebush(7), 380, 840, 1.2]],
        travellerPosition: [250, 860, 1.9],
      }),
      'gold',
    ),
    dantela: createView(
      household.lace(),
      fromAboveScene({ ground: 'wool', turn: 0, size: 1.05, x: 560, hat: [1090, 790] }),
    ),
    chin: createView(
      combineFigures([pages.blackboard('Ботьо'), -20, -80, 1], [household.schoolDesk(), 40, 10, 1]),
      roomScene({
        paint: 'clay',
        eye: [820, 380],
        x: -0.2,
        nearness: 0.78,
        windowSide: 'right',
        ceiling: 'boards',
        size: 1.2,
        travellerX: 1060,
      }),
    ),
    balkan: createView(
      rocks.mountainFigure('wall'),
      lowViewScene({
        behind: 'none',
        x: 620,
        size: 1.5,
        horizon: 660,
        clouds: 3,
        front: 'firs',
        near: [
          [houses.stoneRoofCottage(), 330, 760, 0.9],
          [houses.stoneRoofCottage({ timber: false }), 560, 790, 1],
          [houses.stoneRoofCottage(), 820, 770, 0.86],
        ],
        travellerPosition: [980, 850, 1.6],
      }),
      'dusk',
    ),
  },
  99: {
    koloni: createView(
      stones.viewBetweenColumns(),
      lowViewScene({
        behind: 'ridge',
        x: 600,
        size: 1.32,
        horizon: 800,
        lift: -60,
        ground: 'sand',
        clouds: 2,
        front: 'none',
        travellerPosition: [560, 720, 1.7],
      }),
      'sunset',
    ),
    ptitsa: createView(
      stones.mosaicBirdsAtVase(),
      fromAboveScene({ ground: 'sand', turn: 0, size: 1.15, hat: [1110, 810], x: 560 }),
    ),
  },
  100: {
    relief: createView(
      stones.thracianRiderRelief(),
      nicheScene({
        wall: 'brick',
        form: 'open',
        x: 480,
        size: 0.95,
        near: [[stones.inscribedSlab({ lines: ['ΕΥΧΗ'] }), 930, 880, 0.9]],
        visitor: false,
      }),
    ),
    amfora: createView(
      pots.potteryVessel('jar', { pattern: 'hunt', clay: '#2B1F22', paint: '#D98A50' }),
      showcaseScene({
        paint: 'clay',
        x: 760,
        others: [
          pots.potteryVessel('lekythos', { clay: '#D98A50', paint: '#2B1F22', pattern: 'bands' }),
          pots.potteryVessel('kantharos', { clay: '#2B1F22' }),
        ],
      }),
    ),
  },
  101: {
    mogila: createView(
      ruins.thracianMound(),
      valleyScene({ fields: 'crops', behind: 'sea', x: 700, y: 570, size: 1.5, river: false }),
      'noon',
    ),
    urna: createView(
      pots.potteryVessel('urn', { pattern: 'leaves', clay: '#A8633F' }),
      fromAboveScene({
        ground: 'sand',
        turn: -50,
        size: 0.85,
        x: 640,
        y: 480,
        near: [
          [pots.potteryVessel('bowl', { clay: '#C98A5C' }), 180, 240, 0.7, 30],
          [pots.potteryVessel('flask'), 1040, 240, 0.7, -60],
        ],
        hat: [130, 800],
      }),
    ),
  },
  102: {
    krepost: createView(
      fortresses.fortressWall(320, { ruined: true, height: 90 }),
      valleyScene({
        fields: 'crops',
        behind: 'hills',
        x: 700,
        y: 480,
        size: 1.7,
        river: false,
        side: 'left',
      }),
      'gold',
    ),
    ptitsa: createView(
      beasts.soaringEagle('#8A5A34', '#E8CF83'),
      lowViewScene({ behind: 'cliffs', x: 700, size: 1, lift: 290, horizon: 790, clouds: 3, front: 'rocks' }),
      'morning',
    ),
  },
  103: {
    tavan: createView(
      treasures.carvedCeilingSun(),
      roomScene({
        paint: 'sky',
        heightOnWall: 0.24,
        x: 0,
        depth: 0.5,
        windowSide: 'both',
        floor: 'rug',
        ceiling: 'boards',
        size: 1.15,
        near: [[treasures.benchWithTable(), 330, 820, 0.9]],
        travellerX: 900,
      }),
    ),
    most: createView(
      monuments.stoneBridge({ width: 240, arches: 1, hump: 40, height: 56 }),
      sceneThroughOpening(
        'window',
        openLandScene({
          behind: 'village',
          trees: 'leaves',
          ground: 'lake',
          front: 'none',
          x: 600,
          size: 0.95,
        }),
      ),
      'dawn',
    ),
  },
  104: {
    tsarkva: viewInOpenLand(batak(), 'clear', {
      behind: 'village',
      trees: 'firs',
      ground: 'meadow',
      front: 'firs',
      size: 1.1,
    }),
    steni: viewInOpenLand(batak(), 'storm', {
      behind: 'none',
      trees: 'firs',
      ground: 'square',
      front: 'none',
      size: 1.3,
    }),
    vrata: createView(
      doors.lowDoor({ leafColor: '#5A3A28' }),
      houseFrontScene({
        wall: 'stone',
        x: 700,
        size: 1.05,
        eaves: false,
        near: [[sacred.churchGraveSlab(), 270, 850, 0.7]],
        visitor: 460,
      }),
      'dusk',
    ),
    kladenec: createView(
      household.wellInChurchFloor(),
      roomScene({
        paint: 'stone',
        x: 0.1,
        nearness: 0.8,
        depth: 0.46,
        windowSide: 'right',
        ceiling: 'vault',
        floor: 'slabs',
        size: 0.8,
        travellerX: 270,
      }),
    ),
    sveshti: createView(
      combineFigures(
        [sacred.singleCandle(), -210, 0, 0.7],
        [sacred.singleCandle(), -70, 0, 0.9],
        [sacred.singleCandle(), 70, 0, 0.8],
        [sacred.singleCandle(), 210, 0, 0.66],
      ),
      nicheScene({ wall: 'stone', form: 'open', x: 600, size: 0.9, light: '#FFE6BC', visitor: true }),
    ),
    'Screenshot from 2026-03-15 10-38-44': createView(
      churches.longTownChurch({ width: 230, height: 66, gable: true }),
      sceneThroughOpening(
        'arch',
        openLandScene({ behind: 'ridge', trees: 'firs', ground: 'meadow', front: 'none', x: 560 }),
        560,
      ),
      'dawn',
    ),
  },
  105: {
    rozi: createView(
      fields.roseBasket(),
      openLandScene({
        behind: 'ridge',
        trees: 'leaves',
        ground: 'roses',
        front: 'none',
        x: 720,
        size: 1.05,
        travellerPosition: [210, 1010, 4.6],
      }),
      'dawn',
    ),
    izvor: createView(
      stones.lionHeadSpring(),
      houseFrontScene({
        wall: 'stone',
        x: 440,
        size: 0.95,
        eaves: false,
        near: [[plants.leafyTree({ height: 280, width: 230 }), 1010, 790, 1.5]],
        visitor: 780,
      }),
      'clear',
    ),
  },
  106: {
    kazan: createView(
      treasures.roseOilStill(),
      workshopScene({
        x: 560,
        tools: 'pans',
        hour: 'dawn',
        size: 1.2,
        near: [[fields.roseBasket(), 180, 690, 0.7]],
      }),
    ),
    roza: createView(
      fields.roseCloseUp({ color: '#E99AAA' }),
      zoomIntoScene(
        openLandScene({
          behind: 'ridge',
          trees: 'leaves',
          ground: 'roses',
          front: 'none',
          x: 480,
          size: 1.3,
        }),
        1,
        [600, 450],
      ),
      'dawn',
    ),
  },
  107: {
    kambanariya: viewInOpenLand(churches.bellOrClockTower({ height: 270, width: 62, clock: true }), 'clear', {
      behind: 'hills',
      trees: 'leaves',
      ground: 'square',
      front: 'roses',
    }),
    kashta: createView(
      houses.revivalHouse({ width: 210, floors: 2, wall: '#EBD9AE' }),
      lowViewScene({
        behind: 'hills',
        x: 440,
        size: 0.95,
        horizon: 790,
        ground: 'stone',
        clouds: 3,
        front: 'none',
      }),
      'gold',
    ),
  },
  108: {
    osnovi: createView(
      stones.ruinsFromAbove({ form: 'basilica' }),
      fromAboveScene({ ground: 'grass', turn: -22, size: 1.12, x: 610, hat: [1090, 120] }),
    ),
    elen: createView(
      beasts.doeAndFawn(),
      forestScene({ bark: 'beech', x: 560, size: 0.95, trunks: 8 }),
      'autumn',
    ),
  },
  109: {
    shlem: createView(
      fortresses.fortressWall(220, { ruined: true, height: 80 }),
      groundCrossSectionScene({
        buried: [[treasures.ironHelmet(), 500, 850, 1.5]],
        behind: 'ridge',
        soil: 'grey',
      }),
      'autumn',
    ),
    prohod: createView(
      fortresses.fortressWall(220, { ruined: true, height: 70 }),
      valleyScene({
        fields: 'forest',
        behind: 'ridge',
        x: 420,
        y: 560,
        size: 1.4,
        river: true,
        side: 'right',
      }),
      'autumn',
    ),
  },
  110: {
    chan: createView(
      works.ramCollarBell(),
      workshopScene({
        x: 700,
        tools: 'chisels',
        hour: 'winter',
        size: 1.05,
        near: [[works.sheepBells(), 330, 690, 0.7]],
      }),
    ),
    ovtse: createView(
      sheepFlock(),
      valleyScene({ fields: 'meadows', behind: 'ridge', x: 740, y: 620, size: 1.2, river: false }),
      'morning',
    ),
  },
};
