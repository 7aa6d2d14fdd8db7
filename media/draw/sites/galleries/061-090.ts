import { marchingTroop } from '../../cards/crowds';
import { caveScene } from '../../landscapes/caveScene';
import { gorgeScene } from '../../landscapes/gorges';
import { openLandScene } from '../../landscapes/openLand';
import {
  zoomIntoScene,
  forestScene,
  lowViewScene,
  groundCrossSectionScene,
  stairwayScene,
  sceneThroughOpening,
  valleyScene,
  withWeather,
} from '../../landscapes/viewpoints';
import { roomScene, churchInteriorScene } from '../../landscapes/rooms';
import { streetScene, monasteryYardScene } from '../../landscapes/streets';
import { summitCairn, summitScene } from '../../landscapes/summits';
import { fromAboveScene, tableScene, workshopScene } from '../../landscapes/tables';
import { nicheScene, showcaseScene } from '../../landscapes/walls';
import * as animals from '../../motifs/animals';
import * as churches from '../../motifs/churches';
import { combineFigures } from '../../motifs/figure';
import * as beasts from '../../motifs/finds/beasts';
import * as coins from '../../motifs/finds/coins';
import * as dress from '../../motifs/finds/dress';
import * as hearths from '../../motifs/finds/hearths';
import * as pages from '../../motifs/finds/pages';
import * as pots from '../../motifs/finds/pots';
import * as sacred from '../../motifs/finds/sacred';
import * as stones from '../../motifs/finds/stones';
import * as works from '../../motifs/finds/works';
import * as fortresses from '../../motifs/fortresses';
import * as household from '../../motifs/household';
import * as houses from '../../motifs/houses';
import * as monuments from '../../motifs/monuments';
import * as plants from '../../motifs/plants';
import * as rocks from '../../motifs/rocks';
import * as treasures from '../../motifs/treasures';
import * as vessels from '../../motifs/vessels';
import { type GalleryViews, viewInOpenLand, viewInRoom, createView } from './createView';

export const galleryViews: GalleryViews = {
  61: {
    mechka: createView(
      beasts.standingBear('#5E4232'),
      showcaseScene({
        paint: 'forest',
        x: 430,
        size: 1.12,
        others: [beasts.stagHead(), beasts.soaringEagle()],
      }),
    ),
    shlem: createView(
      treasures.ironHelmet(),
      tableScene({
        paint: 'stone',
        wall: 'lamp',
        cloth: 'red',
        x: 760,
        size: 0.9,
        near: [[works.crossedWeapons(), 330, 780, 0.8]],
      }),
    ),
  },
  62: {
    porta: createView(
      household.yardGate(),
      streetScene({
        behind: 'hills',
        walls: ['#DDAA52', '#F1DDAE', '#9DB0A0', '#C9694A', '#F7EBCB'],
        size: 1,
      }),
      'gold',
    ),
    ikonostas: createView(
      sacred.iconostasisDoors(),
      churchInteriorScene({ paint: 'plum', eye: [660, 470], size: 0.95, travellerX: 330 }),
    ),
  },
  63: {
    rudnik: createView(
      rocks.mineEntrance(),
      sceneThroughOpening(
        'trees',
        gorgeScene({ rock: 'brown', gap: 0.5, floor: 'road', behind: 'ridge', foot: 760 }),
      ),
      'autumn',
    ),
    hizha: createView(
      houses.mountainHut(),
      valleyScene({ fields: 'forest', behind: 'ridge', river: false, x: 760, y: 600, size: 1.3 }),
      'morning',
    ),
  },
  64: {
    kula: createView(
      fortresses.fortressTower({ width: 96, height: 260 }),
      monasteryYardScene({ storeys: 3, behind: 'snowy', size: 1.05 }),
      'clear',
    ),
    peshtera: createView(
      sacred.singleCandle(),
      sceneThroughOpening('cave', caveScene({ tone: 'amber', light: 'mouth', stones: 0, size: 0.62 }), 620),
    ),
    ikonostas: createView(
      sacred.coverWithGoldLeaf(household.iconostasis()),
      churchInteriorScene({
        paint: 'madder',
        rows: 'painted',
        eye: [600, 470],
        size: 1.75,
        chandelier: false,
        travellerX: 860,
      }),
    ),
    elen: createView(
      beasts.stagHead(),
      forestScene({ bark: 'pine', x: 620, size: 1.25, lift: -180, path: false }),
      'morning',
    ),
  },
  65: {
    zalez: createView(
      rocks.earthPyramids(),
      lowViewScene({ behind: 'ridge', x: 740, size: 1.05, horizon: 780, clouds: 2, front: 'grass' }),
      'sunset',
    ),
    krepost: viewInOpenLand(fortresses.fortressWall(320, { ruined: true, height: 80 }), 'autumn', {
      behind: 'pyramids',
      trees: 'leaves',
      ground: 'meadow',
      front: 'leaves',
    }),
  },
  66: {
    hizha: viewInOpenLand(houses.mountainHut(), 'clear', {
      behind: 'snowy',
      trees: 'none',
      ground: 'lake',
      front: 'rocks',
    }),
    zima: createView(
      summitCairn(),
      withWeather('snow', summitScene({ form: 'wall', snow: true, x: 520, size: 0.7 })),
      'winter',
    ),
  },
  67: {
    pametnik: createView(
      monuments.heroBust('levski', 210),
      lowViewScene({
        behind: 'town',
        x: 380,
        size: 1,
        horizon: 790,
        clouds: 3,
        travellerPosition: [860, 850, 1.7],
      }),
      'gold',
    ),
    ustav: createView(
      pages.sealedLetter(),
      fromAboveScene({
        ground: 'wool',
        turn: 9,
        size: 0.92,
        x: 560,
        near: [[works.crossedWeapons(), 1010, 300, 0.8, 20]],
      }),
    ),
  },
  68: {
    ognishte: createView(
      hearths.hoodedFireplace(),
      roomScene({
        paint: 'oak',
        eye: [860, 420],
        depth: 0.6,
        x: -0.35,
        windowSide: 'right',
        hour: 'winter',
        ceiling: 'beams',
        size: 1.1,
        near: [[household.laidLowTable(), 860, 880, 1]],
        travellerX: 1090,
      }),
    ),
    darvo: viewInOpenLand(plants.bareTree(280), 'winter', {
      behind: 'hills',
      trees: 'none',
      ground: 'meadow',
      front: 'none',
    }),
  },
  69: {
    lampa: {
      figure: treasures.minersLamp(),
      scene: caveScene({ tone: 'blue', light: 'eyes', stones: 0, size: 0.7 }),
      hour: 'noon',
    },
    skali: {
      figure: rocks.naturalRockBridge({ tone: 'white' }),
      scene: gorgeScene({ rock: 'white', gap: 0.9, floor: 'river', behind: 'hills', foot: 740 }),
      hour: 'gold',
    },
  },
  70: {
    ptitsa: createView(
      beasts.soaringEagle('#5A4A3C'),
      lowViewScene({ behind: 'peaks', x: 520, size: 0.8, lift: 330, horizon: 800, clouds: 2, front: 'firs' }),
      'gold',
    ),
    mechka: createView(
      beasts.bearWithCub(),
      showcaseScene({ paint: 'sea', x: 640, size: 1.35, others: [beasts.doeAndFawn()] }),
    ),
  },
  71: {
    kupol: createView(
      treasures.churchDomeFromBelow(),
      fromAboveScene({ ground: 'heaven', turn: 0, size: 1.34, hat: false }),
    ),
    ikona: createView(
      treasures.motherOfGodIcon(),
      nicheScene({
        wall: 'stone',
        x: 520,
        size: 1.1,
        near: [
          [sacred.iconLamp('#2F6570'), 930, 450, 1.1],
          [sacred.candleStand(), 950, 890, 0.9],
        ],
        visitor: false,
      }),
    ),
  },
  72: {
    kana: createView(
      pots.potteryVessel('pitcher', {
        clay: '#6E3A26',
        glaze: '#C9A23A',
        pattern: 'drops',
        paint: '#4E7A68',
      }),
      tableScene({ paint: 'forest', cloth: 'linen', x: 460, hour: 'autumn', size: 0.95, seed: 3 }),
    ),
    stan: createView(
      treasures.carpetLoom(),
      sceneThroughOpening(
        'door',
        roomScene({ paint: 'lime', windowSide: 'left', x: 0, depth: 0.62, nearness: 0.7, size: 1.1 }),
        620,
      ),
    ),
  },
  73: {
    kilim: createView(
      treasures.chiprovtsiCarpet({ seed: 52 }),
      fromAboveScene({ ground: 'boards', turn: 90, size: 1.5, hat: [1080, 120] }),
    ),
    ognishte: createView(
      hearths.breadOven(),
      roomScene({
        paint: 'clay',
        eye: [420, 420],
        x: 0.35,
        windowSide: 'left',
        ceiling: 'beams',
        depth: 0.56,
        size: 1.15,
        farWall: 'window',
        travellerX: 190,
      }),
    ),
  },
  74: {
    moneti: createView(
      coins.spilledCoinPot('#8A4A30', '#A9B0A4'),
      caveScene({ tone: 'rose', light: 'lamp', stones: 12, size: 1.05 }),
    ),
    ezero: createView(
      rocks.dripstoneBasins(),
      sceneThroughOpening(
        'cave',
        caveScene({ tone: 'amber', light: 'lamp', floor: 'water', stones: 10, size: 1 }),
        600,
      ),
    ),
  },
  75: {
    ognishte: createView(
      hearths.hoodedFireplace({ lime: '#DDAA52' }),
      roomScene({
        paint: 'madder',
        x: 0,
        eye: [600, 360],
        depth: 0.5,
        windowSide: 'both',
        hour: 'winter',
        floor: 'rug',
        ceiling: 'boards',
        size: 1.1,
        travellerX: 250,
      }),
    ),
    chiniya: createView(
      treasures.troyanPlate(),
      tableScene({
        paint: 'rose',
        cloth: 'striped',
        wall: 'shelf',
        x: 740,
        size: 0.9,
        near: [[pots.potteryVessel('stomna', { clay: '#C9A23A', glaze: '#4E7A68' }), 360, 778, 1.1]],
      }),
    ),
  },
  76: {
    ovtse: createView(
      beasts.leadingRam(),
      lowViewScene({
        behind: 'snowy',
        x: 820,
        size: 0.85,
        horizon: 760,
        clouds: 3,
        front: 'grass',
        near: [
          [animals.sheep(), 560, 790, 2.2],
          [animals.sheep(), 400, 770, 1.6],
          [animals.sheep(), 300, 790, 1.8],
        ],
      }),
      'clear',
    ),
    hizha: createView(
      works.hikingSignpost(['Ком', 'Емине']),
      lowViewScene({
        behind: 'ridge',
        x: 440,
        size: 0.95,
        horizon: 760,
        clouds: 3,
        near: [[houses.mountainHut(), 930, 800, 0.75]],
        travellerPosition: [170, 1010, 4.6],
      }),
      'gold',
    ),
  },
  77: {
    pisalishte: createView(
      works.writingDesk(),
      roomScene({
        paint: 'forest',
        eye: [300, 340],
        x: 0.15,
        nearness: 0.84,
        depth: 0.5,
        windowSide: 'left',
        hour: 'night',
        farWall: 'window',
        size: 1.4,
        travellerX: 1090,
      }),
    ),
    gramada: createView(
      rocks.boulderField(),
      lowViewScene({ behind: 'hills', x: 540, size: 0.85, horizon: 720, clouds: 2, front: 'grass' }),
      'storm',
    ),
  },
  78: {
    portret: createView(
      treasures.easel({ motif: 'girl' }),
      roomScene({
        paint: 'rose',
        x: -0.2,
        eye: [760, 390],
        nearness: 0.78,
        windowSide: 'right',
        ceiling: 'boards',
        size: 1.15,
        travellerX: 980,
      }),
    ),
    boi: createView(
      works.painterPalette(),
      workshopScene({
        x: 440,
        tools: 'brushes',
        size: 0.9,
        near: [[treasures.easel({ motif: 'girl' }), 840, 690, 1.5]],
      }),
    ),
  },
  79: {
    ikonostas: createView(
      sacred.carvedVine({ bird: true }),
      churchInteriorScene({
        paint: 'clay',
        rows: 'columns',
        eye: [760, 460],
        size: 1,
        lift: 40,
        travellerX: 360,
      }),
    ),
    ikona: createView(
      treasures.motherOfGodIcon(),
      churchInteriorScene({
        paint: 'indigo',
        rows: 'columns',
        eye: [480, 440],
        lift: 70,
        size: 0.95,
        chandelier: false,
        travellerX: 850,
      }),
    ),
  },
  80: {
    nosiya: createView(
      dress.wovenApron({ cloth: '#A8432C', seed: 14 }),
      fromAboveScene({
        ground: 'linen',
        turn: -6,
        size: 1.12,
        x: 540,
        near: [[coins.beltBuckles(), 1020, 420, 0.72, 90]],
      }),
    ),
    sad: createView(
      combineFigures([houses.revivalHouse({ width: 150, floors: 1 }), -80], [houses.stoneRoofCottage(), 110]),
      groundCrossSectionScene({
        buried: [
          [
            pots.potteryVessel('early', { pattern: 'spirals', paint: '#F1DDAE', clay: '#8A4A34' }),
            460,
            840,
            1.35,
          ],
          [pots.potteryVessel('bowl', { clay: '#C98A5C' }), 850, 830, 0.8],
        ],
        soil: 'grey',
      }),
      'gold',
    ),
  },
  81: {
    buki: viewInOpenLand(
      combineFigures(
        [plants.leafyTree({ height: 270, width: 170 }), -140],
        [plants.leafyTree({ height: 300, width: 180 }), 10, 6],
        [plants.leafyTree({ height: 260, width: 160 }), 150],
      ),
      'gold',
      { behind: 'hills', trees: 'leaves', ground: 'lake', front: 'leaves' },
    ),
    pametnik: createView(
      monuments.obelisk({ height: 230, crest: 'cross' }),
      forestScene({ bark: 'beech', x: 640, size: 1.1 }),
      'autumn',
    ),
  },
  82: {
    zname: createView(
      works.flagOnPole({ cloth: '#3F5A36', text: 'СВОБОДА ИЛИ СМЪРТ' }),
      workshopScene({ x: 620, tools: 'skeins', hour: 'night', size: 1.15 }),
    ),
    kon: viewInOpenLand(animals.standingHorse('#F1DDAE'), 'clear', {
      behind: 'village',
      trees: 'leaves',
      ground: 'square',
      front: 'roses',
      size: 0.85,
    }),
  },
  83: {
    zavesi: createView(
      rocks.dripstoneOrgan(),
      sceneThroughOpening('cave', caveScene({ tone: 'ice', light: 'lamp', stones: 14, size: 1.2 }), 560),
    ),
    sad: createView(
      pots.potteryVessel('urn', { broken: true, clay: '#A8633F', pattern: 'net' }),
      fromAboveScene({
        ground: 'stone',
        turn: 70,
        size: 0.85,
        x: 620,
        near: [[treasures.caveBearSkull(), 190, 250, 0.7, -20]],
        hat: [1080, 780],
      }),
    ),
  },
  84: {
    delva: createView(
      fortresses.fortressWall(260, { ruined: true, height: 90 }),
      groundCrossSectionScene({
        buried: [
          [pots.potteryVessel('pithos', { pattern: 'waves' }), 380, 860, 1.2],
          [pots.potteryVessel('pithos', { clay: '#A8563A' }), 720, 860, 1],
        ],
        soil: 'brown',
        behind: 'ridge',
        size: 1.1,
      }),
      'clear',
    ),
    kula: viewInOpenLand(
      combineFigures(
        [fortresses.fortressWall(280, { height: 60, wall: '#D8C49A' }), 30],
        [fortresses.fortressTower({ width: 90, height: 170, wall: '#D8C49A' }), -90],
      ),
      'morning',
      { behind: 'ridge', trees: 'firs', ground: 'hill', front: 'firs' },
    ),
  },
  85: {
    '1-top-oradie': createView(
      vessels.wheeledCannon(),
      roomScene({
        paint: 'madder',
        x: 0.1,
        eye: [440, 360],
        depth: 0.5,
        nearness: 0.82,
        windowSide: 'both',
        ceiling: 'plaster',
        size: 1.35,
        near: [[works.flagOnPole({ cloth: '#3F5A36' }), 300, 690, 0.75]],
        travellerX: 190,
      }),
    ),
    '2-foaye-muzej': viewInRoom(combineFigures([monuments.lionMonument(), 0]), 'sand', { style: 'gallery' }),
    '3-vtori-etaj-znamena': viewInRoom(
      combineFigures(
        [treasures.uprisingBanner(), -130],
        [treasures.uprisingBanner({ cloth: '#8E2F26' }), 130, 6],
      ),
      'rose',
      { style: 'gallery', size: 1.1 },
    ),
    '4-pano-vastanie': createView(
      works.framedPainting(
        combineFigures(
          [churches.longTownChurch({ width: 200, height: 70, gable: true }), -120, -60, 0.8],
          [marchingTroop('rebel', { count: 7, flag: '#3F5A36' }), 60],
        ),
      ),
      roomScene({
        paint: 'indigo',
        heightOnWall: 0.28,
        x: 0,
        depth: 0.66,
        size: 1.9,
        windowSide: 'none',
        ceiling: 'plaster',
        travellerX: 330,
      }),
    ),
    '5-statua-vitrina': createView(
      monuments.heroBust('botev', 100),
      showcaseScene({
        paint: 'indigo',
        x: 720,
        size: 1.15,
        others: [works.crossedWeapons(), pages.sealedLetter()],
      }),
    ),
    '6-dano-sekiri': createView(
      household.choppingBlock(),
      roomScene({
        paint: 'stone',
        x: 0,
        nearness: 0.74,
        depth: 0.5,
        windowSide: 'left',
        ceiling: 'plaster',
        floor: 'slabs',
        size: 0.85,
        travellerX: 1000,
      }),
    ),
  },
  86: {
    'tunel-ekopyteka': createView(
      beasts.doeAndFawn(),
      sceneThroughOpening(
        'cave',
        openLandScene({ behind: 'cliffs', trees: 'leaves', ground: 'meadow', front: 'none', size: 0.8 }),
        560,
      ),
      'noon',
    ),
    'mostche-nad-rekata': createView(
      monuments.hangingFootbridge(),
      zoomIntoScene(
        gorgeScene({ rock: 'red', gap: 0.3, floor: 'river', behind: 'hills', foot: 520, size: 1.3 }),
        1.35,
        [600, 560],
      ),
      'gold',
    ),
    'otvesni-skali': {
      figure: rocks.narrowGorge({ tone: 'red' }),
      scene: gorgeScene({ rock: 'red', gap: 0.2, floor: 'road', behind: 'ridge', size: 0.9 }),
      hour: 'noon',
    },
    'pogled-ot-ploshtadkata': viewInOpenLand(rocks.narrowGorge({ tone: 'red' }), 'morning', {
      behind: 'ridge',
      trees: 'firs',
      ground: 'lake',
      front: 'rocks',
      size: 1.1,
    }),
    'rekata-esen': createView(
      beasts.troutShoal(5),
      lowViewScene({
        behind: 'cliffs',
        x: 620,
        size: 0.8,
        horizon: 420,
        ground: 'water',
        clouds: 0,
        front: 'leaves',
        lift: -360,
        travellerPosition: [1040, 1010, 4.2],
      }),
      'autumn',
    ),
  },
  87: {
    lampa: createView(
      treasures.minersLamp(),
      nicheScene({ wall: 'rock', x: 700, form: 'square', size: 0.95, light: '#FFE0A0' }),
    ),
    vagonetka: createView(
      vessels.loadedCart('#2B1F22'),
      zoomIntoScene(caveScene({ tone: 'amber', light: 'lamp', stones: 0, size: 0.95 }), 1.45, [600, 620]),
    ),
    kon: createView(
      beasts.horseHead('#4A3428'),
      nicheScene({ wall: 'rock', form: 'open', x: 480, size: 1.12, light: '#E8C890' }),
    ),
  },
  88: {
    'fasada-den': viewInOpenLand(churches.plevenMausoleum(), 'noon', {
      behind: 'none',
      trees: 'leaves',
      ground: 'square',
      front: 'roses',
      size: 1.25,
    }),
    vhod: createView(
      churches.plevenMausoleum(),
      stairwayScene({ wall: 'lime', x: 600, behind: 'none', size: 1.3 }),
      'gold',
    ),
    kupol: createView(
      sacred.saintInDomeRing({ beard: 'short', robe: '#8E2F26' }),
      fromAboveScene({ ground: 'heaven', turn: 0, size: 1.3, x: 640, hat: false }),
    ),
    orydie: createView(
      vessels.wheeledCannon(),
      lowViewScene({
        behind: 'town',
        x: 430,
        size: 0.75,
        horizon: 730,
        ground: 'stone',
        clouds: 2,
        front: 'none',
        travellerPosition: [1000, 1010, 4.6],
      }),
      'dusk',
    ),
    sarkofag: createView(
      household.sarcophagus(),
      roomScene({
        paint: 'madder',
        ceiling: 'vault',
        floor: 'slabs',
        x: 0,
        nearness: 0.78,
        depth: 0.44,
        windowSide: 'none',
        size: 1.15,
        near: [
          [sacred.candleStand(), 210, 830, 0.8],
          [sacred.candleStand(), 990, 830, 0.8],
        ],
        travellerX: 600,
      }),
    ),
    'ploshtad-vecher': viewInOpenLand(churches.plevenMausoleum(), 'night', {
      behind: 'town',
      trees: 'none',
      ground: 'square',
      front: 'leaves',
    }),
  },
  89: {
    oradie: createView(
      works.cannonFromFront(),
      openLandScene({ behind: 'hills', trees: 'leaves', ground: 'meadow', front: 'grass', x: 700, size: 1 }),
      'storm',
    ),
    baraban: createView(
      treasures.soldierDrum(),
      showcaseScene({ paint: 'madder', x: 480, others: [works.crossedWeapons(), treasures.ironHelmet()] }),
    ),
  },
  90: {
    eskus: createView(
      stones.columnCapital(),
      lowViewScene({
        behind: 'plain',
        x: 380,
        size: 0.8,
        horizon: 730,
        clouds: 3,
        front: 'wheat',
        near: [[stones.columnsWithBeam({ count: 4 }), 920, 800, 0.6]],
      }),
      'sunset',
    ),
    moneti: createView(
      coins.coinCloseUp('eagle', '#C4C4B4'),
      fromAboveScene({
        ground: 'sand',
        turn: -10,
        size: 0.7,
        x: 420,
        y: 420,
        near: [
          [coins.coinCloseUp('emperor', '#B98A54'), 810, 560, 1.25, 14],
          [coins.coinCloseUp('ship', '#C4C4B4'), 960, 230, 0.9, 30],
        ],
        hat: [110, 800],
      }),
    ),
  },
};
