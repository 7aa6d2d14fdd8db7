import { caveScene } from '../../landscapes/caveScene';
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
import { fromAboveScene, shelvesScene, tableScene, workshopScene } from '../../landscapes/tables';
import { frescoScene, nicheScene, showcaseScene } from '../../landscapes/walls';
import * as animals from '../../motifs/animals';
import * as churches from '../../motifs/churches';
import { markAsSmallFigure, combineFigures } from '../../motifs/figure';
import * as beasts from '../../motifs/finds/beasts';
import * as coins from '../../motifs/finds/coins';
import * as dress from '../../motifs/finds/dress';
import * as fields from '../../motifs/finds/fields';
import * as hearths from '../../motifs/finds/hearths';
import * as looms from '../../motifs/finds/looms';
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
import * as treasures from '../../motifs/treasures';
import * as vessels from '../../motifs/vessels';
import { type GalleryViews, viewInOpenLand, createView } from './createView';

export const galleryViews: GalleryViews = {
  31: {
    mechka: createView(
      beasts.standingBear(),
      caveScene({ tone: 'amber', light: 'lamp', size: 1.15, stones: 12 }),
    ),
    vino: createView(works.wineCaskRow(1), caveScene({ tone: 'rose', light: 'lamp', stones: 6, size: 0.8 })),
    prilep: createView(
      markAsSmallFigure(animals.bat()),
      caveScene({ tone: 'ice', light: 'mouth', lift: 330, size: 1.15, stones: 14 }),
    ),
  },
  32: {
    velikani: viewInOpenLand(rocks.belogradchikRocks(), 'morning', {
      behind: 'hills',
      trees: 'leaves',
      ground: 'meadow',
      front: 'leaves',
      size: 1.15,
    }),
    porta: createView(
      fortresses.gatehouse({ wall: '#E9CF9A' }),
      sceneThroughOpening(
        'trees',
        openLandScene({ behind: 'cliffs', trees: 'none', ground: 'hill', front: 'none', x: 620 }),
      ),
      'gold',
    ),
  },
  33: {
    sofra: createView(
      household.laidLowTable(),
      roomScene({
        paint: 'lime',
        eye: [330, 300],
        depth: 0.46,
        nearness: 0.84,
        x: 0.1,
        floor: 'rug',
        windowSide: 'left',
        ceiling: 'beams',
        farWall: 'plates',
        size: 1.7,
        travellerX: 1090,
      }),
    ),
    chiniya: createView(
      treasures.troyanPlate(),
      shelvesScene({
        paint: 'ochre',
        x: 760,
        things: [
          pots.potteryVessel('stomna'),
          treasures.troyanPlate(),
          pots.potteryVessel('pitcher', { clay: '#4E7A68' }),
          pots.potteryVessel('bowl'),
        ],
      }),
    ),
  },
  34: {
    ezerce: {
      figure: rocks.dripstoneBasins(),
      scene: caveScene({ tone: 'blue', light: 'lamp', floor: 'water', stones: 8, size: 1.15 }),
      hour: 'noon',
    },
    prilep: createView(
      beasts.batSwarm(22),
      sceneThroughOpening(
        'cave',
        openLandScene({ behind: 'ridge', trees: 'firs', ground: 'meadow', front: 'none', size: 1.5 }),
        640,
      ),
      'dusk',
    ),
  },
  35: {
    venets: createView(
      treasures.goldenWreath(),
      showcaseScene({
        paint: 'plum',
        x: 460,
        size: 1.1,
        others: [treasures.silverJug(), pots.potteryVessel('kantharos', { clay: '#C9CED0' })],
      }),
    ),
    rogozen: createView(
      houses.stoneRoofCottage({ width: 180, timber: false }),
      groundCrossSectionScene({
        buried: [
          [
            combineFigures(
              [treasures.silverJug(), -150],
              [pots.potteryVessel('kantharos', { clay: '#C9CED0' }), 20, 0, 0.8],
              [pots.potteryVessel('bowl', { clay: '#C9CED0' }), 190, 0, 0.7],
            ),
            560,
            800,
            0.9,
          ],
        ],
      }),
      'morning',
    ),
  },
  36: {
    leshoyad: createView(
      beasts.soaringEagle('#6E5444', '#F1DDAE'),
      valleyScene({ fields: 'meadows', behind: 'cliffs', x: 720, y: 420, size: 1.7, river: true }),
      'clear',
    ),
    stihove: createView(
      pages.leatherBook({ cover: '#7A2A22', mark: 'title' }, 'ПЕСНИ'),
      fromAboveScene({
        ground: 'grass',
        turn: -18,
        size: 0.95,
        x: 640,
        near: [[works.crossedWeapons(), 190, 300, 0.8, 20]],
        hat: [1080, 780],
      }),
    ),
  },
  37: {
    kambana: createView(
      works.bellFromBelow('#C9983E'),
      lowViewScene({
        behind: 'river',
        x: 560,
        size: 0.95,
        horizon: 800,
        ground: 'water',
        lift: 120,
        clouds: 2,
        front: 'none',
        near: [[monuments.hangingFootbridge(), 560, 880, 2.2]],
      }),
      'morning',
    ),
    kotva: createView(
      vessels.anchor(),
      lowViewScene({
        behind: 'river',
        x: 380,
        size: 0.84,
        horizon: 740,
        clouds: 3,
        front: 'grass',
        travellerPosition: [960, 1010, 4.6],
      }),
      'gold',
    ),
  },
  38: {
    parahod: createView(
      vessels.radetzkySteamer(),
      sceneThroughOpening(
        'trees',
        openLandScene({ behind: 'river', trees: 'none', ground: 'lake', front: 'none', size: 1.1, x: 560 }),
      ),
      'sunset',
    ),
    topoli: viewInOpenLand(
      combineFigures(
        [plants.poplar(230), -150],
        [plants.poplar(270), -50, 6],
        [plants.poplar(240), 60],
        [plants.poplar(260), 160, 8],
      ),
      'sunset',
      { behind: 'river', trees: 'none', ground: 'meadow', front: 'grass' },
    ),
  },
  39: {
    stan: createView(
      looms.carpetOnLoom(),
      fromAboveScene({ ground: 'boards', turn: 0, size: 1.3, x: 570, hat: [1110, 800] }),
    ),
    grne: createView(
      pots.pottersWheel(),
      workshopScene({
        x: 720,
        tools: 'chisels',
        hour: 'morning',
        size: 1.05,
        near: [
          [pots.potteryVessel('stomna'), 200, 690, 0.9],
          [pots.potteryVessel('bowl'), 400, 690, 0.8],
        ],
      }),
    ),
    ulitsa: viewInOpenLand(
      combineFigures(
        [houses.revivalHouse({ oriel: true, width: 150, floors: 1, wall: '#F7EBCB', ground: 70 }), -110],
        [houses.revivalHouse({ width: 130, floors: 1, wall: '#8A5A3C', ground: 70 }), 110],
      ),
      'clear',
      { behind: 'hills', trees: 'leaves', ground: 'square', front: 'none', size: 1.15 },
    ),
  },
  40: {
    ovtse: createView(
      beasts.shepherdWithFlock({ count: 10 }),
      lowViewScene({ behind: 'ridge', x: 640, size: 0.72, horizon: 700, clouds: 4, front: 'grass' }),
      'gold',
    ),
    hizha: createView(
      houses.mountainHut(),
      withWeather('snow', forestScene({ bark: 'pine', x: 620, floor: 'snow', size: 1.1, trunks: 7 })),
      'winter',
    ),
  },
  41: {
    pyasachnik: createView(
      household.writingSandTray(),
      tableScene({
        paint: 'sky',
        cloth: 'bare',
        x: 560,
        wall: 'window',
        size: 0.9,
        near: [[pages.schoolSlate(), 980, 770, 0.8]],
      }),
    ),
    smetalo: createView(
      treasures.abacus(),
      roomScene({
        paint: 'lime',
        x: 0.3,
        eye: [430, 380],
        nearness: 0.8,
        windowSide: 'both',
        ceiling: 'plaster',
        near: [[pages.schoolSlate(), 330, 520, 0.7]],
        size: 0.95,
        travellerX: 190,
      }),
    ),
    chin: createView(
      works.classroom(),
      roomScene({
        paint: 'chalk',
        eye: [600, 300],
        depth: 0.4,
        nearness: 0.86,
        windowSide: 'left',
        ceiling: 'boards',
        size: 1.5,
        near: [[pages.blackboard(), 600, 530, 0.62]],
        travellerX: 1060,
      }),
    ),
  },
  42: {
    kotka: viewInOpenLand(animals.gabrovoCat(), 'morning', {
      behind: 'town',
      trees: 'none',
      ground: 'square',
      front: 'roses',
    }),
    maska: createView(
      combineFigures(
        [dress.kukerDancer({ mask: '#E3B45A', coat: '#C9694A' }), -210, 10, 0.9],
        [dress.kukerDancer({ mask: '#3C5F86', step: -1 }), 0],
        [dress.kukerDancer({ mask: '#D8607A', coat: '#9DB0A0' }), 210, 10, 0.86],
      ),
      houseFrontScene({ wall: 'lime', x: 560, size: 1.05, eaves: true, visitor: 1070 }),
      'morning',
    ),
  },
  43: {
    ognishte: createView(
      hearths.merchantsByFire(),
      roomScene({
        paint: 'night',
        x: 0,
        nearness: 0.78,
        depth: 0.5,
        windowSide: 'left',
        hour: 'night',
        ceiling: 'beams',
        size: 1.6,
        travellerX: 90,
      }),
    ),
    tsarkva: createView(
      churches.longTownChurch({ width: 220, height: 70, gable: true, roof: '#8A8078', cut: '#C9BFAE' }),
      stairwayScene({ wall: 'stone', x: 640, behind: 'hills', size: 1.1 }),
      'autumn',
    ),
  },
  44: {
    ikonostas: createView(
      sacred.carvedVine({ roses: true }),
      nicheScene({ wall: 'lime', form: 'open', x: 620, size: 1.08, visitor: true }),
    ),
    dolap: createView(
      household.cupboard({ carving: 'vases', board: '#4E6B5A' }),
      roomScene({
        paint: 'forest',
        eye: [820, 400],
        depth: 0.56,
        x: -0.3,
        windowSide: 'right',
        farWall: 'plates',
        floor: 'rug',
        size: 1.2,
        travellerX: 1020,
      }),
    ),
  },
  45: {
    pametnik: viewInOpenLand(monuments.obelisk({ height: 200, crest: 'cross' }), 'gold', {
      behind: 'cliffs',
      trees: 'leaves',
      ground: 'square',
      front: 'roses',
    }),
    mostche: createView(
      monuments.hangingFootbridge(),
      forestScene({ bark: 'beech', floor: 'water', x: 600, size: 1.35, path: false, trunks: 7 }),
      'clear',
    ),
  },
  46: {
    cherep: createView(
      treasures.caveBearSkull(),
      fromAboveScene({
        ground: 'stone',
        turn: -12,
        size: 0.95,
        x: 560,
        near: [[works.crystalsOnRock('#C9BFAE'), 1010, 220, 0.7, 20]],
      }),
    ),
    zavesi: createView(
      rocks.dripstoneOrgan(),
      caveScene({ tone: 'violet', light: 'shafts', floor: 'water', stones: 14, size: 1.25 }),
    ),
  },
  47: {
    most: createView(
      monuments.stoneBridge({ width: 460, arches: 5, hump: 8, height: 52 }),
      valleyScene({ fields: 'meadows', behind: 'plain', x: 640, y: 560, size: 1.7 }),
      'morning',
    ),
    'pokrit-most': viewInOpenLand(monuments.lovechCoveredBridge(), 'clear', {
      behind: 'hills',
      trees: 'leaves',
      ground: 'lake',
      front: 'leaves',
      size: 1.3,
    }),
    kambanariya: createView(
      churches.bellOrClockTower({ height: 260, width: 60 }),
      lowViewScene({
        behind: 'village',
        x: 820,
        size: 1.02,
        horizon: 800,
        clouds: 4,
        travellerPosition: [470, 860, 1.8],
      }),
      'gold',
    ),
  },
  48: {
    lyastovitsa: createView(
      animals.flyingSwallow(),
      lowViewScene({
        behind: 'plain',
        x: 640,
        size: 0.62,
        lift: 290,
        horizon: 780,
        ground: 'wheat',
        front: 'wheat',
        clouds: 3,
      }),
      'clear',
    ),
    pisalishte: createView(
      works.writingDesk(),
      zoomIntoScene(
        roomScene({
          paint: 'ochre',
          eye: [600, 350],
          x: 0,
          nearness: 0.8,
          depth: 0.56,
          windowSide: 'right',
          hour: 'night',
          farWall: 'window',
          size: 1.2,
          travellerX: 400,
        }),
        1.5,
        [660, 590],
      ),
      'dusk',
    ),
    kon: createView(
      beasts.grazingHorse('#8A5A3C'),
      lowViewScene({
        behind: 'plain',
        x: 780,
        size: 0.72,
        horizon: 720,
        ground: 'wheat',
        front: 'wheat',
        clouds: 4,
      }),
      'gold',
    ),
  },
  49: {
    platno: createView(
      treasures.easel({ motif: 'hills' }),
      openLandScene({
        behind: 'plain',
        trees: 'poplars',
        ground: 'wheat',
        front: 'wheat',
        x: 430,
        size: 1.25,
        travellerPosition: [960, 1010, 4.6],
      }),
      'gold',
    ),
    hartiya: createView(
      pages.dryingPaper(),
      workshopScene({
        x: 760,
        tools: 'pans',
        size: 1,
        near: [[pages.leatherBook({ cover: '#B99A74', mark: 'sun' }), 350, 690, 0.72]],
      }),
    ),
  },
  50: {
    'stela-maris': createView(
      churches.chapel(),
      stairwayScene({
        wall: 'lime',
        x: 560,
        behind: 'sea',
        size: 1.1,
        near: [[plants.rosebush(8), 960, 880, 1.5]],
      }),
      'morning',
    ),
    kiparisi: createView(
      combineFigures(
        [plants.cypress(220), -130],
        [plants.cypress(260), -30, 6],
        [plants.cypress(230), 70],
        [plants.cypress(200), 160, 6],
      ),
      lowViewScene({ behind: 'sea', x: 420, size: 1.05, horizon: 800, clouds: 3, front: 'roses' }),
      'gold',
    ),
  },
  51: {
    roza: createView(
      combineFigures([fields.roseCloseUp(), 0], [markAsSmallFigure(fields.beesAroundFlower()), 0, 0, 0.9]),
      lowViewScene({ behind: 'sea', x: 740, size: 1.1, horizon: 770, clouds: 2, front: 'roses' }),
      'morning',
    ),
    lilii: createView(
      fields.whiteWaterLily(),
      lowViewScene({
        behind: 'none',
        x: 660,
        size: 0.9,
        horizon: 470,
        ground: 'water',
        clouds: 0,
        front: 'reeds',
        lift: -280,
        near: [
          [fields.whiteWaterLily(), 250, 660, 0.42],
          [fields.whiteWaterLily(), 930, 580, 0.3],
        ],
        travellerPosition: [1070, 1030, 4.4],
      }),
      'clear',
    ),
  },
  52: {
    far: createView(
      monuments.lighthouse(),
      lowViewScene({
        behind: 'sea',
        x: 840,
        size: 1.05,
        horizon: 800,
        ground: 'stone',
        clouds: 3,
        front: 'rocks',
        travellerPosition: [330, 850, 2],
      }),
      'dusk',
    ),
    tyulen: createView(
      animals.lyingSeal(),
      zoomIntoScene(
        openLandScene({
          behind: 'sea',
          trees: 'none',
          ground: 'beach',
          front: 'none',
          x: 520,
          size: 0.95,
          near: [[rocks.boulderField(), 1010, 800, 0.9]],
          travellerPosition: [170, 1010, 4.2],
        }),
        1.1,
        [560, 500],
      ),
      'morning',
    ),
  },
  53: {
    kotva: createView(
      vessels.anchor(),
      fromAboveScene({
        ground: 'sand',
        turn: -38,
        size: 1.05,
        x: 560,
        near: [[pots.potteryVessel('jar', { broken: true }), 1010, 330, 0.9, 50]],
        hat: [130, 130],
      }),
    ),
    moneti: createView(
      coins.coinCloseUp('king', '#C4C4B4'),
      showcaseScene({
        paint: 'sea',
        x: 680,
        size: 0.8,
        others: [coins.coinCloseUp('horseman'), coins.coinCloseUp('eagle', '#B98A54')],
      }),
    ),
  },
  54: {
    zidove: createView(
      stones.ruinsFromAbove({ form: 'trefoil' }),
      fromAboveScene({ ground: 'grass', turn: 14, size: 1.05, x: 620, hat: [110, 790] }),
    ),
    sveshti: createView(
      sacred.candleStand(),
      nicheScene({
        wall: 'stone',
        x: 740,
        size: 1.05,
        near: [[sacred.singleCandle(), 330, 870, 0.7]],
        light: '#FFE3B0',
      }),
    ),
  },
  55: {
    grob: createView(
      stones.rockGrave(),
      fromAboveScene({ ground: 'stone', turn: -14, size: 1.1, x: 600, hat: [110, 130] }),
      'dusk',
    ),
    sad: createView(
      pots.potteryVessel('kantharos', { clay: '#7A3B22', pattern: 'rays', paint: '#E3B48E' }),
      lowViewScene({
        behind: 'hills',
        x: 720,
        size: 0.7,
        horizon: 640,
        ground: 'stone',
        clouds: 1,
        front: 'rocks',
        sun: [330, 420],
        beams: true,
      }),
      'dusk',
    ),
  },
  56: {
    kristal: createView(
      works.crystalsOnRock('#C9BFE0'),
      showcaseScene({
        paint: 'night',
        x: 520,
        size: 1.1,
        others: [treasures.caveBearSkull(), treasures.crystalCluster({ tone: '#7FA06A' })],
      }),
    ),
    nevesta: createView(
      dress.womanInCostume({
        head: 'veil',
        apron: '#A33A2A',
        weave: 'checks',
        hands: 'down',
        dress: '#4A2036',
      }),
      sceneThroughOpening(
        'door',
        openLandScene({
          behind: 'hills',
          trees: 'leaves',
          ground: 'meadow',
          front: 'none',
          size: 1.2,
          x: 520,
        }),
        520,
      ),
      'gold',
    ),
  },
  57: {
    pisalishte: createView(
      pages.sealedLetter(),
      tableScene({
        paint: 'indigo',
        wall: 'lamp',
        cloth: 'bare',
        x: 560,
        size: 0.9,
        near: [[sacred.singleCandle(), 980, 770, 0.95]],
      }),
    ),
    sveshti: createView(
      combineFigures(
        [sacred.singleCandle(), -150, 0, 0.8],
        [sacred.singleCandle(), 0, 0, 1],
        [sacred.singleCandle(), 140, 0, 0.7],
      ),
      tableScene({ paint: 'night', wall: 'window', hour: 'night', x: 760, size: 0.9, cloth: 'linen' }),
    ),
  },
  58: {
    bani: createView(
      stones.romanFloorHeating(),
      openLandScene({ behind: 'ridge', trees: 'leaves', ground: 'dig', front: 'none', size: 1.05, x: 620 }),
      'morning',
    ),
    'ahmed-bey': viewInOpenLand(local.kyustendilMosque(), 'gold', {
      behind: 'hills',
      trees: 'leaves',
      ground: 'square',
      front: 'roses',
    }),
  },
  59: {
    chetki: createView(
      works.painterPalette(),
      tableScene({
        paint: 'lime',
        cloth: 'red',
        wall: 'shelf',
        x: 700,
        size: 0.85,
        near: [[household.painterTable(), 330, 780, 0.9]],
      }),
    ),
    shishkovtsi: createView(
      houses.stoneRoofCottage({ width: 180, timber: false }),
      sceneThroughOpening(
        'window',
        openLandScene({ behind: 'hills', trees: 'leaves', ground: 'meadow', front: 'roses', x: 620 }),
      ),
      'gold',
    ),
  },
  60: {
    'sveti-georgi': createView(
      treasures.saintGeorgeIcon(),
      frescoScene({ paint: 'madder', x: 520, size: 1.05, neighbours: ['#3C6A6E', '#2C4268'], worn: 8 }),
    ),
    cheresha: createView(
      fields.overhangingBranch('cherry'),
      lowViewScene({
        behind: 'hills',
        x: 600,
        size: 1.2,
        lift: 170,
        horizon: 790,
        clouds: 2,
        front: 'roses',
      }),
      'morning',
    ),
  },
};
