import { caveScene } from '../../landscapes/caveScene';
import { gorgeScene } from '../../landscapes/gorges';
import { openLandScene } from '../../landscapes/openLand';
import {
  zoomIntoScene,
  forestScene,
  houseFrontScene,
  gorgeFromBelowScene,
  lowViewScene,
  groundCrossSectionScene,
  sceneThroughOpening,
  valleyScene,
  withWeather,
} from '../../landscapes/viewpoints';
import { roomScene, churchInteriorScene } from '../../landscapes/rooms';
import { fromAboveScene, tableScene, workshopScene } from '../../landscapes/tables';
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
import * as looms from '../../motifs/finds/looms';
import * as pages from '../../motifs/finds/pages';
import * as pots from '../../motifs/finds/pots';
import * as sacred from '../../motifs/finds/sacred';
import * as stones from '../../motifs/finds/stones';
import * as works from '../../motifs/finds/works';
import * as fortresses from '../../motifs/fortresses';
import * as household from '../../motifs/household';
import * as houses from '../../motifs/houses';
import * as monuments from '../../motifs/monuments';
import * as rocks from '../../motifs/rocks';
import * as ruins from '../../motifs/ruins';
import * as treasures from '../../motifs/treasures';
import * as vessels from '../../motifs/vessels';
import { excavationSite, wheatField, sheepFlock, viewInCave, mountainLand, woodedLand } from './lands';
import { type GalleryViews, viewInOpenLand, createView } from './createView';

export const galleryViews: GalleryViews = {
  111: {
    'gal-111-sandache': createView(
      household.writingSandTray(),
      roomScene({
        paint: 'rose',
        x: 0.1,
        nearness: 0.86,
        depth: 0.5,
        eye: [480, 330],
        windowSide: 'left',
        farWall: 'door',
        ceiling: 'boards',
        size: 1,
        travellerX: 200,
      }),
    ),
    'gal-111-chin': createView(
      household.schoolDesk(),
      roomScene({
        paint: 'forest',
        eye: [820, 320],
        depth: 0.5,
        nearness: 0.86,
        x: -0.1,
        windowSide: 'right',
        ceiling: 'beams',
        size: 1.1,
        near: [[pages.blackboard('а е и'), 520, 430, 0.75]],
        travellerX: 150,
      }),
    ),
    'gal-111-chasovnikova-kula': createView(
      churches.bellOrClockTower({ height: 270, width: 62, clock: true }),
      sceneThroughOpening(
        'window',
        openLandScene({
          behind: 'ridge',
          trees: 'leaves',
          ground: 'square',
          front: 'none',
          x: 600,
          size: 1.15,
        }),
      ),
      'gold',
    ),
  },
  112: {
    'gal-112-ognishte': createView(
      hearths.readingBoy(),
      roomScene({
        paint: 'oak',
        x: -0.1,
        nearness: 0.86,
        depth: 0.5,
        eye: [440, 400],
        windowSide: 'left',
        hour: 'winter',
        ceiling: 'beams',
        size: 0.95,
        near: [[hearths.openFire(), 870, 800, 1.15]],
        travellerX: 1120,
      }),
    ),
    'gal-112-dolap': createView(
      household.cupboard({ carving: 'lattice', board: '#8A5A3C' }),
      sceneThroughOpening(
        'door',
        roomScene({
          paint: 'lime',
          x: 0,
          depth: 0.7,
          nearness: 0.76,
          windowSide: 'left',
          ceiling: 'boards',
          size: 1.15,
        }),
        560,
      ),
    ),
    'gal-112-minder': createView(
      treasures.benchWithTable(),
      roomScene({
        paint: 'sea',
        eye: [340, 380],
        depth: 0.62,
        x: 0.2,
        windowSide: 'left',
        hour: 'noon',
        ceiling: 'boards',
        floor: 'rug',
        size: 1.4,
        farWall: 'bare',
        travellerX: 1090,
      }),
    ),
  },
  113: {
    'gal-113-zvantsi': createView(
      works.sheepBells(),
      nicheScene({ wall: 'lime', form: 'open', x: 640, size: 0.98, visitor: true }),
    ),
    'gal-113-stado': createView(
      sheepFlock(),
      withWeather(
        'mist',
        lowViewScene({ behind: 'ridge', x: 520, size: 0.72, horizon: 660, clouds: 1, front: 'grass' }),
      ),
      'dawn',
    ),
    'gal-113-nikopolis': viewInOpenLand(ruins.excavatedTown({ columns: 4 }), 'gold', {
      ...excavationSite,
      behind: 'peaks',
      trees: 'leaves',
    }),
  },
  114: {
    'gal-114-kafe': createView(
      treasures.coffeePots(),
      tableScene({ paint: 'clay', wall: 'shelf', cloth: 'bare', x: 640, size: 0.95 }),
    ),
    'gal-114-vodenitsa': viewInOpenLand(monuments.waterMill(), 'morning', { ...woodedLand, ground: 'lake' }),
    'gal-114-stan': createView(
      looms.loomFromSide(),
      roomScene({
        paint: 'clay',
        eye: [600, 360],
        depth: 0.56,
        nearness: 0.74,
        x: 0.08,
        windowSide: 'left',
        ceiling: 'beams',
        size: 1.45,
        near: [[works.carpetPile(2), 1010, 800, 0.7]],
        travellerX: 150,
      }),
    ),
  },
  115: {
    'gal-115-ski': createView(
      works.skis(),
      houseFrontScene({
        wall: 'stone',
        x: 480,
        size: 0.86,
        eaves: true,
        near: [[doors.windowFromStreet({ shutters: '#8E2F26' }), 930, 560, 0.85]],
      }),
      'winter',
    ),
    'gal-115-stado': createView(
      beasts.shepherdWithFlock({ count: 8 }),
      valleyScene({
        fields: 'meadows',
        behind: 'hills',
        x: 720,
        y: 640,
        size: 1.3,
        river: false,
        side: 'left',
      }),
      'clear',
    ),
    'gal-115-zalez': viewInOpenLand(monuments.televisionTower(), 'sunset', {
      ...mountainLand,
      ground: 'hill',
      x: 760,
    }),
  },
  116: {
    'gal-116-valchi-skok': createView(
      stones.gorgeFromAbove(),
      fromAboveScene({ ground: 'grass', turn: -12, size: 1.8, x: 600, y: 450, hat: [1090, 800] }),
      'noon',
    ),
    'gal-116-pastarva': createView(
      beasts.troutShoal(5, '#8A8A5A'),
      fromAboveScene({ ground: 'stream', turn: -8, size: 1.2, hat: false }),
    ),
    'gal-116-ovtse': createView(
      combineFigures(
        [animals.sheep(), -60, -10, 0.8],
        [animals.sheep(), 70, -14, 0.8],
        [animals.sheep(), -120, 6],
        [animals.sheep(), 20, 12],
        [animals.sheep(), 140, 8],
      ),
      zoomIntoScene(
        gorgeScene({ rock: 'grey', gap: 0.95, floor: 'meadow', behind: 'ridge', size: 0.7 }),
        1.1,
        [600, 560],
      ),
      'morning',
    ),
  },
  117: {
    'gal-117-elha': viewInCave(household.christmasTree(), { tone: 'amber', light: 'lamp', stones: 8 }),
    'gal-117-organ': createView(
      rocks.dripstoneOrgan(),
      caveScene({ tone: 'rose', light: 'lamp', floor: 'stairs', stones: 16, size: 1.3 }),
    ),
    'gal-117-sad': createView(
      pots.potteryVessel('early', { pattern: 'rays', clay: '#A8633F', paint: '#F1DDAE' }),
      caveScene({ tone: 'amber', light: 'lamp', stones: 10, size: 0.85 }),
    ),
  },
  118: {
    'gal-118-otvesi': createView(animals.flyingSwallow(), gorgeFromBelowScene({ rock: 'white' }), 'noon'),
    'gal-118-trigrad': viewInOpenLand(
      combineFigures(
        [houses.stoneRoofCottage(), -120, -10],
        [houses.stoneRoofCottage({ timber: false }), 110, 4],
      ),
      'gold',
      mountainLand,
    ),
  },
  119: {
    'gal-119-lampa': createView(
      treasures.minersLamp(),
      tableScene({
        paint: 'stone',
        wall: 'lamp',
        cloth: 'bare',
        x: 420,
        size: 0.9,
        near: [[works.crystalsOnRock('#9A86B8'), 880, 780, 0.85]],
      }),
    ),
    'gal-119-rudnik': createView(
      rocks.mineEntrance(),
      withWeather('mist', forestScene({ bark: 'pine', x: 600, size: 1.2 })),
      'storm',
    ),
    'gal-119-zlatist': createView(
      works.crystalsOnRock('#D9A93A'),
      fromAboveScene({ ground: 'linen', turn: 6, size: 0.95, x: 600 }),
    ),
  },
  120: {
    'gal-120-kuker': createView(
      combineFigures(
        [dress.kukerDancer(), -150, 0, 1],
        [dress.kukerDancer({ mask: '#2B1F22', coat: '#8A6A4C', step: -1 }), 150, 6, 0.92],
      ),
      withWeather(
        'snow',
        lowViewScene({
          behind: 'village',
          x: 620,
          size: 0.9,
          horizon: 760,
          ground: 'snow',
          clouds: 0,
          front: 'none',
          travellerPosition: [130, 1010, 4.6],
        }),
      ),
      'winter',
    ),
    'gal-120-tsarkva': createView(
      churches.longTownChurch({ width: 230, gable: true, height: 80 }),
      valleyScene({ fields: 'meadows', behind: 'ridge', x: 700, y: 590, size: 1.35, river: true }),
      'morning',
    ),
    'gal-120-nosiya': createView(
      dress.womanInCostume({
        dress: '#3C5F86',
        apron: '#C9583C',
        weave: 'checks',
        head: 'kerchief',
        kerchief: '#E8B53C',
        hands: 'hips',
      }),
      openLandScene({
        behind: 'village',
        trees: 'firs',
        ground: 'meadow',
        front: 'roses',
        x: 440,
        size: 1.25,
        near: [[dress.goatskinBagpipe(), 850, 840, 0.9]],
        travellerPosition: [1080, 1010, 4.4],
      }),
      'clear',
    ),
  },
  121: {
    'gal-121-kon': createView(
      markAsSmallFigure(animals.standingHorse('#6E3B2A')),
      valleyScene({
        fields: 'crops',
        behind: 'hills',
        x: 780,
        y: 690,
        size: 1.2,
        river: false,
        ledge: 'brown',
      }),
      'gold',
    ),
    'gal-121-plato': viewInOpenLand(rocks.limestoneCliff({ tone: 'brown' }), 'sunset', {
      ...wheatField,
      trees: 'leaves',
      size: 1.3,
    }),
    'gal-121-krepost': createView(
      fortresses.fortressWall(340, { ruined: true, height: 100 }),
      sceneThroughOpening(
        'vine',
        openLandScene({ behind: 'hills', trees: 'leaves', ground: 'hill', front: 'none', x: 600 }),
      ),
      'gold',
    ),
  },
  122: {
    'gal-122-kilii': viewInOpenLand(rocks.cliffMonastery({ tone: 'brown' }), 'morning', {
      ...woodedLand,
      size: 1.2,
    }),
    'gal-122-vila': createView(
      stones.ruinsFromAbove({ form: 'villa' }),
      fromAboveScene({ ground: 'grass', turn: 8, size: 1.2, hat: [100, 110] }),
    ),
    'gal-122-darove': createView(
      pots.potteryVessel('hydria', { pattern: 'leaves' }),
      nicheScene({
        wall: 'rock',
        form: 'arch',
        x: 700,
        size: 0.95,
        light: '#E6F0DC',
        near: [[stones.lionHeadSpring({ head: false }), 300, 900, 0.75]],
        visitor: false,
      }),
      'morning',
    ),
  },
  123: {
    'gal-123-dvorets': createView(
      stones.ruinsFromAbove({ form: 'palace', wall: '#E3D6B4' }),
      fromAboveScene({
        ground: 'grass',
        turn: -4,
        size: 1.25,
        near: [[stones.fallenColumn(), 1030, 830, 0.6, 30]],
        hat: [90, 800],
      }),
      'gold',
    ),
    'gal-123-kon': viewInOpenLand(animals.standingHorse('#3A2A24'), 'dawn', {
      ...wheatField,
      ground: 'steppe',
      front: 'grass',
      size: 0.6,
    }),
    'gal-123-bukvi': createView(
      pages.manuscriptPage({ letter: 'Ж', ornament: 6 }),
      tableScene({
        paint: 'madder',
        wall: 'lamp',
        cloth: 'linen',
        x: 600,
        size: 1,
        near: [[sacred.singleCandle(), 940, 770, 0.8]],
      }),
    ),
  },
  124: {
    'gal-124-oltar': createView(
      stones.ruinsFromAbove({ form: 'basilica', wall: '#EDE3C8' }),
      fromAboveScene({ ground: 'sand', turn: 90, size: 1.4, x: 560, hat: [1070, 800] }),
    ),
    'gal-124-karutsa': createView(
      markAsSmallFigure(vessels.cartOfStones()),
      lowViewScene({
        behind: 'plain',
        x: 430,
        size: 0.75,
        horizon: 740,
        ground: 'wheat',
        clouds: 4,
        front: 'wheat',
        near: [[stones.fallenColumn(), 860, 800, 0.9]],
      }),
      'gold',
    ),
    'gal-124-kniga': createView(
      pages.manuscriptPage({ letter: 'В', ornament: 9 }),
      nicheScene({ wall: 'stone', form: 'square', x: 700, size: 0.98, light: '#FFE3B0' }),
    ),
  },
  125: {
    'gal-125-prasten': createView(
      treasures.goldenSealRing(),
      fromAboveScene({
        ground: 'wool',
        turn: -30,
        size: 0.9,
        x: 600,
        near: [[treasures.goldenWreath(), 180, 230, 0.7, 10]],
      }),
    ),
    'gal-125-kniga': createView(
      pages.leatherBook({ cover: '#8E2F26', mark: 'cross' }),
      tableScene({
        paint: 'night',
        wall: 'lamp',
        cloth: 'red',
        x: 760,
        size: 0.95,
        near: [[sacred.singleCandle(), 400, 780, 1.15]],
      }),
    ),
    'gal-125-ikona': createView(
      sacred.paintedSaintFace({ beard: 'white', robe: '#B9783F', ground: '#E3B45A' }),
      showcaseScene({ paint: 'ochre', x: 440, size: 1.12, others: [treasures.goldenSealRing()] }),
    ),
  },
  126: {
    'gal-126-dvor': createView(
      stones.columnsWithBeam({ count: 6 }),
      sceneThroughOpening(
        'arch',
        openLandScene({ behind: 'hills', trees: 'leaves', ground: 'dig', front: 'none', x: 600, size: 1 }),
        600,
      ),
      'gold',
    ),
    'gal-126-kladenets': createView(
      stones.wellFromAbove(),
      fromAboveScene({ ground: 'stone', turn: 0, size: 1.1, x: 620, hat: [130, 780] }),
      'morning',
    ),
    'gal-126-prepis': createView(
      pages.sealedLetter({ seal: '#2C4268' }),
      fromAboveScene({
        ground: 'boards',
        turn: -12,
        size: 0.95,
        x: 620,
        near: [[sacred.singleCandle(), 190, 230, 0.6, -30]],
      }),
    ),
  },
  127: {
    'gal-127-kambana': createView(
      works.bellFromBelow('#C9983E', false),
      lowViewScene({ behind: 'ridge', x: 600, size: 1.3, horizon: 850, lift: 130, clouds: 2, front: 'firs' }),
      'winter',
    ),
    'gal-127-kripta': createView(
      household.sarcophagus(),
      churchInteriorScene({ paint: 'stone', eye: [600, 420], chandelier: false, size: 0.9, travellerX: 340 }),
    ),
    'gal-127-ikonostas': createView(
      sacred.iconostasisDoors({ ground: '#2C4268' }),
      frescoScene({ paint: 'ochre', x: 600, size: 1.15, neighbours: ['#8E2F26', '#3C6A6E'], worn: 0 }),
    ),
  },
  128: {
    'gal-128-orudie': createView(
      vessels.wheeledCannon(),
      withWeather(
        'mist',
        lowViewScene({ behind: 'ridge', x: 780, size: 0.72, horizon: 720, clouds: 1, front: 'grass' }),
      ),
      'storm',
    ),
    'gal-128-baraban': createView(
      markAsSmallFigure(treasures.soldierDrum()),
      withWeather(
        'snow',
        lowViewScene({
          behind: 'ridge',
          x: 400,
          size: 0.7,
          horizon: 690,
          ground: 'snow',
          clouds: 0,
          front: 'none',
        }),
      ),
      'winter',
    ),
    'gal-128-zima': viewInOpenLand(monuments.shipkaFreedomTower(), 'winter', {
      ...mountainLand,
      ground: 'hill',
      x: 480,
    }),
  },
  129: {
    'gal-129-paraklis': viewInCave(household.candles(), {
      tone: 'amber',
      light: 'lamp',
      stones: 0,
      size: 0.9,
    }),
    'gal-129-gora': createView(
      beasts.stagWithAntlers({ coat: '#A06A44', lying: true }),
      sceneThroughOpening(
        'trees',
        openLandScene({
          behind: 'cliffs',
          trees: 'leaves',
          ground: 'meadow',
          front: 'none',
          x: 660,
          size: 0.8,
        }),
      ),
      'morning',
    ),
  },
  130: {
    'gal-130-osnovi': createView(
      stones.romanFloorHeating(),
      sceneThroughOpening(
        'arch',
        openLandScene({ behind: 'town', trees: 'none', ground: 'dig', front: 'none', size: 1, x: 600 }),
        600,
      ),
      'noon',
    ),
    'gal-130-amfora': createView(
      pots.potteryVessel('flask', { pattern: 'leaves', clay: '#5C8F8A', paint: '#F1DDAE' }),
      tableScene({
        paint: 'chalk',
        cloth: 'bare',
        wall: 'window',
        hour: 'noon',
        x: 480,
        size: 0.9,
        near: [[pots.potteryVessel('lekythos', { clay: '#D98A50' }), 880, 770, 1.1]],
      }),
    ),
    'gal-130-koloni': createView(
      stones.columnsWithBeam({ count: 6 }),
      lowViewScene({
        behind: 'sea',
        x: 640,
        size: 1.05,
        horizon: 760,
        ground: 'stone',
        clouds: 2,
        front: 'none',
      }),
      'sunset',
    ),
  },
  131: {
    'gal-131-kon': viewInOpenLand(animals.standingHorse('#F1DDAE'), 'dawn', {
      ...woodedLand,
      ground: 'steppe',
      front: 'grass',
      size: 0.6,
    }),
    'gal-131-zname': createView(
      works.flagOnPole({ cloth: '#A12C1E', sign: 'cross' }),
      churchInteriorScene({
        paint: 'stone',
        rows: 'columns',
        eye: [680, 430],
        chandelier: false,
        travellerX: 380,
      }),
    ),
  },
  132: {
    'gal-132-moneti': createView(
      stones.columnsWithBeam({ count: 5 }),
      groundCrossSectionScene({
        buried: [
          [pots.potteryVessel('urn', { clay: '#A8633F', pattern: 'bands' }), 380, 840, 1],
          [coins.coinHeap(), 700, 830, 0.9],
        ],
        behind: 'hills',
        x: 800,
        soil: 'red',
      }),
      'autumn',
    ),
    'gal-132-bogove': createView(
      treasures.dianaAndApolloRelief(),
      nicheScene({
        wall: 'stone',
        form: 'open',
        x: 620,
        size: 0.86,
        near: [[stones.fallenColumn(), 250, 880, 0.7]],
        visitor: true,
      }),
    ),
    'gal-132-kolonada': viewInOpenLand(ruins.ruinedColonnade({ count: 6, width: 360, height: 150 }), 'gold', {
      ...excavationSite,
      behind: 'ridge',
      trees: 'leaves',
    }),
  },
  133: {
    'gal-133-zakoni': createView(
      pages.leatherBook({ cover: '#2C3E5E', mark: 'lion' }),
      showcaseScene({
        paint: 'indigo',
        x: 700,
        size: 1,
        others: [pages.sealedLetter(), pages.newspaperPage()],
      }),
    ),
    'gal-133-presa': createView(
      treasures.printingPress(),
      workshopScene({
        x: 430,
        tools: 'chisels',
        hour: 'clear',
        size: 1.1,
        near: [[pages.newspaperPage('СВОБОДА'), 860, 690, 0.86]],
      }),
    ),
    'gal-133-grad': createView(
      combineFigures(
        ...[0, 1, 2].flatMap((row) =>
          [0, 1, 2, 3, 4].map(
            (i) =>
              [
                houses.revivalHouse({
                  width: 120,
                  floors: 1 + ((i + row) % 2),
                  wall: ['#F7EBCB', '#E3B48E', '#F1DDAE', '#DDAA52'][(i * 2 + row) % 4]!,
                }),
                (i - 2) * 150 + row * 34 - 30,
                -250 + row * 125 + (i % 2) * 14,
                0.78 + row * 0.12,
              ] as const,
          ),
        ),
      ),
      openLandScene({ behind: 'hills', trees: 'none', ground: 'lake', front: 'reeds', size: 1.5 }),
      'gold',
    ),
  },
  134: {
    'gal-134-stado': createView(
      beasts.sheepFromAbove(),
      fromAboveScene({ ground: 'grass', turn: 0, size: 1.3, x: 570, hat: [1100, 800] }),
      'noon',
    ),
    'gal-134-hizha': createView(
      houses.publicBuilding({ width: 260, wall: '#D8C49A', floors: 3 }),
      forestScene({ bark: 'pine', x: 660, size: 1.25, trunks: 8 }),
      'gold',
    ),
  },
  135: {
    'gal-135-ikonostas': createView(
      household.iconostasis(),
      sceneThroughOpening('arch', churchInteriorScene({ paint: 'forest', eye: [600, 470], size: 1 }), 600),
    ),
    'gal-135-kashti': viewInOpenLand(
      combineFigures(
        [houses.revivalHouse({ width: 120, floors: 1, wall: '#F7EBCB' }), -160, -20, 0.8],
        [houses.revivalHouse({ width: 130, floors: 1 }), 150, -10, 0.8],
        [houses.stoneRoofCottage({ width: 170 }), 0, 10],
      ),
      'morning',
      { ...mountainLand, ground: 'hill' },
    ),
    'gal-135-nosiya': createView(
      dress.womanInCostume({
        dress: '#6E1A16',
        apron: '#D9A93A',
        weave: 'checks',
        head: 'flowers',
        hands: 'bread',
      }),
      houseFrontScene({
        wall: 'lime',
        x: 420,
        size: 0.88,
        near: [[doors.windowFromStreet(), 930, 560, 0.9]],
        visitor: 720,
      }),
      'gold',
    ),
  },
  136: {
    'gal-136-otvan': createView(
      churches.longTownChurch({ width: 260, height: 54 }),
      sceneThroughOpening(
        'door',
        openLandScene({
          behind: 'hills',
          trees: 'leaves',
          ground: 'meadow',
          front: 'roses',
          size: 1.1,
          x: 540,
        }),
        540,
      ),
      'clear',
    ),
    'gal-136-zografi': createView(
      household.painterTable(),
      frescoScene({ paint: 'madder', x: 560, size: 0.9, neighbours: ['#2C4268', '#B9783F'], worn: 0 }),
    ),
    'gal-136-stsena': createView(
      sacred.fieryFurnaceFresco(),
      frescoScene({ paint: 'sea', x: 700, size: 1.1, neighbours: ['#B9603C', '#8E2F26'], worn: 4 }),
    ),
  },
  137: {
    'gal-137-teleskop': viewInOpenLand(treasures.telescope(), 'night', {
      ...mountainLand,
      ground: 'hill',
      size: 0.9,
    }),
    'gal-137-stado': viewInOpenLand(sheepFlock(), 'night', {
      ...mountainLand,
      size: 0.9,
      near: [[fields.bigDipperStars(), 780, 330, 1]],
    }),
  },
  138: {
    'gal-138-koloni': createView(
      rocks.dripstones(),
      zoomIntoScene(
        caveScene({ tone: 'moss', light: 'mouth', floor: 'stone', stones: 18, size: 1.25 }),
        1.2,
        [600, 520],
      ),
    ),
    'gal-138-prilep': createView(
      beasts.sleepingBats(1),
      sceneThroughOpening(
        'cave',
        caveScene({ tone: 'violet', light: 'lamp', lift: 330, size: 0.9, stones: 6 }),
        620,
      ),
    ),
  },
  139: {
    'gal-139-zidove': createView(
      stones.ruinsFromAbove({ form: 'keep', wall: '#C9B48A' }),
      fromAboveScene({ ground: 'stone', turn: -8, size: 1.15, x: 620 }),
    ),
    'gal-139-stenopis': createView(
      sacred.paintedSaintFace({ veil: '#2C4268', robe: '#2C4268', beard: 'none' }),
      nicheScene({ wall: 'brick', x: 560, size: 1.1, light: '#FFEBC4' }),
    ),
  },
  140: {
    'gal-140-karutsa': createView(
      stones.romanStreetRuts(),
      lowViewScene({
        behind: 'plain',
        x: 600,
        size: 1.3,
        horizon: 400,
        ground: 'stone',
        clouds: 1,
        front: 'grass',
        lift: -480,
        travellerPosition: [980, 720, 2.4],
      }),
      'gold',
    ),
    'gal-140-odeon': viewInOpenLand(ruins.romanOdeon(), 'morning', excavationSite),
    'gal-140-moneti': createView(
      coins.coinHeap(),
      tableScene({
        paint: 'sky',
        hour: 'noon',
        cloth: 'striped',
        x: 680,
        size: 1,
        near: [[pots.potteryVessel('jar'), 1080, 770, 1.1]],
      }),
    ),
  },
};
