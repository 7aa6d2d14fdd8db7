import { cave } from '../../landscapes/caves';
import { gorge } from '../../landscapes/gorges';
import { open } from '../../landscapes/open';
import {
  closer,
  forest,
  houseFrontScene,
  lookUp,
  low,
  section,
  through,
  valley,
  weather,
} from '../../landscapes/outlooks';
import { chamber, nave } from '../../landscapes/rooms';
import { fromAbove, table, workshop } from '../../landscapes/tables';
import { fresco, niche, showcase } from '../../landscapes/walls';
import * as animals from '../../motifs/animals';
import * as churches from '../../motifs/churches';
import { small, together } from '../../motifs/figure';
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
import { dig, field, flock, inCave, mountain, woodland } from './lands';
import { type GalleryViews, outside, seen } from './view';

export const views: GalleryViews = {
  111: {
    'gal-111-sandache': seen(
      household.sandTray(),
      chamber({
        paint: 'rose',
        x: 0.1,
        at: 0.86,
        depth: 0.5,
        eye: [480, 330],
        day: 'left',
        far: 'door',
        ceiling: 'boards',
        size: 1,
        visitor: 200,
      }),
    ),
    'gal-111-chin': seen(
      household.schoolDesk(),
      chamber({
        paint: 'forest',
        eye: [820, 320],
        depth: 0.5,
        at: 0.86,
        x: -0.1,
        day: 'right',
        ceiling: 'beams',
        size: 1.1,
        near: [[pages.blackboard('а е и'), 520, 430, 0.75]],
        visitor: 150,
      }),
    ),
    'gal-111-chasovnikova-kula': seen(
      churches.belfry({ height: 270, width: 62, clock: true }),
      through(
        'window',
        open({ behind: 'ridge', trees: 'leaves', ground: 'square', front: 'none', x: 600, size: 1.15 }),
      ),
      'gold',
    ),
  },
  112: {
    'gal-112-ognishte': seen(
      hearths.readingBoy(),
      chamber({
        paint: 'oak',
        x: -0.1,
        at: 0.86,
        depth: 0.5,
        eye: [440, 400],
        day: 'left',
        hour: 'winter',
        ceiling: 'beams',
        size: 0.95,
        near: [[hearths.openFire(), 870, 800, 1.15]],
        visitor: 1120,
      }),
    ),
    'gal-112-dolap': seen(
      household.cupboard({ carving: 'lattice', board: '#8A5A3C' }),
      through(
        'door',
        chamber({ paint: 'lime', x: 0, depth: 0.7, at: 0.76, day: 'left', ceiling: 'boards', size: 1.15 }),
        560,
      ),
    ),
    'gal-112-minder': seen(
      treasures.lowBench(),
      chamber({
        paint: 'sea',
        eye: [340, 380],
        depth: 0.62,
        x: 0.2,
        day: 'left',
        hour: 'noon',
        ceiling: 'boards',
        floor: 'rug',
        size: 1.4,
        far: 'bare',
        visitor: 1090,
      }),
    ),
  },
  113: {
    'gal-113-zvantsi': seen(
      works.sheepBells(),
      niche({ wall: 'lime', form: 'open', x: 640, size: 0.98, visitor: true }),
    ),
    'gal-113-stado': seen(
      flock(),
      weather('mist', low({ behind: 'ridge', x: 520, size: 0.72, horizon: 660, clouds: 1, front: 'grass' })),
      'dawn',
    ),
    'gal-113-nikopolis': outside(ruins.foundations({ columns: 4 }), 'gold', {
      ...dig,
      behind: 'peaks',
      trees: 'leaves',
    }),
  },
  114: {
    'gal-114-kafe': seen(
      treasures.coffeePots(),
      table({ paint: 'clay', wall: 'shelf', cloth: 'bare', x: 640, size: 0.95 }),
    ),
    'gal-114-vodenitsa': outside(monuments.waterMill(), 'morning', { ...woodland, ground: 'lake' }),
    'gal-114-stan': seen(
      looms.loomFromSide(),
      chamber({
        paint: 'clay',
        eye: [600, 360],
        depth: 0.56,
        at: 0.74,
        x: 0.08,
        day: 'left',
        ceiling: 'beams',
        size: 1.45,
        near: [[works.carpetPile(2), 1010, 800, 0.7]],
        visitor: 150,
      }),
    ),
  },
  115: {
    'gal-115-ski': seen(
      works.skis(),
      houseFrontScene({
        wall: 'stone',
        x: 480,
        size: 0.86,
        eaves: true,
        near: [[doors.windowOutside({ shutters: '#8E2F26' }), 930, 560, 0.85]],
      }),
      'winter',
    ),
    'gal-115-stado': seen(
      beasts.shepherd({ count: 8 }),
      valley({ fields: 'meadows', behind: 'hills', x: 720, y: 640, size: 1.3, river: false, side: 'left' }),
      'clear',
    ),
    'gal-115-zalez': outside(monuments.televisionTower(), 'sunset', { ...mountain, ground: 'hill', x: 760 }),
  },
  116: {
    'gal-116-valchi-skok': seen(
      stones.chasm(),
      fromAbove({ ground: 'grass', turn: -12, size: 1.8, x: 600, y: 450, hat: [1090, 800] }),
      'noon',
    ),
    'gal-116-pastarva': seen(
      beasts.shoal(5, '#8A8A5A'),
      fromAbove({ ground: 'stream', turn: -8, size: 1.2, hat: false }),
    ),
    'gal-116-ovtse': seen(
      together(
        [animals.sheep(), -60, -10, 0.8],
        [animals.sheep(), 70, -14, 0.8],
        [animals.sheep(), -120, 6],
        [animals.sheep(), 20, 12],
        [animals.sheep(), 140, 8],
      ),
      closer(
        gorge({ rock: 'grey', gap: 0.95, floor: 'meadow', behind: 'ridge', size: 0.7 }),
        1.1,
        [600, 560],
      ),
      'morning',
    ),
  },
  117: {
    'gal-117-elha': inCave(household.kissedFir(), { tone: 'amber', light: 'lamp', stones: 8 }),
    'gal-117-organ': seen(
      rocks.stoneOrgan(),
      cave({ tone: 'rose', light: 'lamp', floor: 'stairs', stones: 16, size: 1.3 }),
    ),
    'gal-117-sad': seen(
      pots.pot('early', { pattern: 'rays', clay: '#A8633F', paint: '#F1DDAE' }),
      cave({ tone: 'amber', light: 'lamp', stones: 10, size: 0.85 }),
    ),
  },
  118: {
    'gal-118-otvesi': seen(animals.swallow(), lookUp({ rock: 'white' }), 'noon'),
    'gal-118-trigrad': outside(
      together([houses.cottage(), -120, -10], [houses.cottage({ timber: false }), 110, 4]),
      'gold',
      mountain,
    ),
  },
  119: {
    'gal-119-lampa': seen(
      treasures.minersLamp(),
      table({
        paint: 'stone',
        wall: 'lamp',
        cloth: 'bare',
        x: 420,
        size: 0.9,
        near: [[works.ore('#9A86B8'), 880, 780, 0.85]],
      }),
    ),
    'gal-119-rudnik': seen(
      rocks.mineMouth(),
      weather('mist', forest({ bark: 'pine', x: 600, size: 1.2 })),
      'storm',
    ),
    'gal-119-zlatist': seen(
      works.ore('#D9A93A'),
      fromAbove({ ground: 'linen', turn: 6, size: 0.95, x: 600 }),
    ),
  },
  120: {
    'gal-120-kuker': seen(
      together(
        [dress.mummer(), -150, 0, 1],
        [dress.mummer({ mask: '#2B1F22', coat: '#8A6A4C', step: -1 }), 150, 6, 0.92],
      ),
      weather(
        'snow',
        low({
          behind: 'village',
          x: 620,
          size: 0.9,
          horizon: 760,
          ground: 'snow',
          clouds: 0,
          front: 'none',
          walker: [130, 1010, 4.6],
        }),
      ),
      'winter',
    ),
    'gal-120-tsarkva': seen(
      churches.basilica({ width: 230, gable: true, height: 80 }),
      valley({ fields: 'meadows', behind: 'ridge', x: 700, y: 590, size: 1.35, river: true }),
      'morning',
    ),
    'gal-120-nosiya': seen(
      dress.maiden({
        dress: '#3C5F86',
        apron: '#C9583C',
        weave: 'checks',
        head: 'kerchief',
        kerchief: '#E8B53C',
        hands: 'hips',
      }),
      open({
        behind: 'village',
        trees: 'firs',
        ground: 'meadow',
        front: 'roses',
        x: 440,
        size: 1.25,
        near: [[dress.bagpipe(), 850, 840, 0.9]],
        walker: [1080, 1010, 4.4],
      }),
      'clear',
    ),
  },
  121: {
    'gal-121-kon': seen(
      small(animals.horse('#6E3B2A')),
      valley({ fields: 'crops', behind: 'hills', x: 780, y: 690, size: 1.2, river: false, ledge: 'brown' }),
      'gold',
    ),
    'gal-121-plato': outside(rocks.naturalCliff({ tone: 'brown' }), 'sunset', {
      ...field,
      trees: 'leaves',
      size: 1.3,
    }),
    'gal-121-krepost': seen(
      fortresses.wall(340, { ruined: true, height: 100 }),
      through('vine', open({ behind: 'hills', trees: 'leaves', ground: 'hill', front: 'none', x: 600 })),
      'gold',
    ),
  },
  122: {
    'gal-122-kilii': outside(rocks.cliffMonastery({ tone: 'brown' }), 'morning', { ...woodland, size: 1.2 }),
    'gal-122-vila': seen(
      stones.plan({ form: 'villa' }),
      fromAbove({ ground: 'grass', turn: 8, size: 1.2, hat: [100, 110] }),
    ),
    'gal-122-darove': seen(
      pots.pot('hydria', { pattern: 'leaves' }),
      niche({
        wall: 'rock',
        form: 'arch',
        x: 700,
        size: 0.95,
        light: '#E6F0DC',
        near: [[stones.spout({ head: false }), 300, 900, 0.75]],
        visitor: false,
      }),
      'morning',
    ),
  },
  123: {
    'gal-123-dvorets': seen(
      stones.plan({ form: 'palace', wall: '#E3D6B4' }),
      fromAbove({
        ground: 'grass',
        turn: -4,
        size: 1.25,
        near: [[stones.fallenColumn(), 1030, 830, 0.6, 30]],
        hat: [90, 800],
      }),
      'gold',
    ),
    'gal-123-kon': outside(animals.horse('#3A2A24'), 'dawn', {
      ...field,
      ground: 'steppe',
      front: 'grass',
      size: 0.6,
    }),
    'gal-123-bukvi': seen(
      pages.leaf({ letter: 'Ж', ornament: 6 }),
      table({
        paint: 'madder',
        wall: 'lamp',
        cloth: 'linen',
        x: 600,
        size: 1,
        near: [[sacred.oneCandle(), 940, 770, 0.8]],
      }),
    ),
  },
  124: {
    'gal-124-oltar': seen(
      stones.plan({ form: 'basilica', wall: '#EDE3C8' }),
      fromAbove({ ground: 'sand', turn: 90, size: 1.4, x: 560, hat: [1070, 800] }),
    ),
    'gal-124-karutsa': seen(
      small(vessels.cartOfStones()),
      low({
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
    'gal-124-kniga': seen(
      pages.leaf({ letter: 'В', ornament: 9 }),
      niche({ wall: 'stone', form: 'square', x: 700, size: 0.98, light: '#FFE3B0' }),
    ),
  },
  125: {
    'gal-125-prasten': seen(
      treasures.ring(),
      fromAbove({
        ground: 'wool',
        turn: -30,
        size: 0.9,
        x: 600,
        near: [[treasures.wreath(), 180, 230, 0.7, 10]],
      }),
    ),
    'gal-125-kniga': seen(
      pages.bound({ cover: '#8E2F26', mark: 'cross' }),
      table({
        paint: 'night',
        wall: 'lamp',
        cloth: 'red',
        x: 760,
        size: 0.95,
        near: [[sacred.oneCandle(), 400, 780, 1.15]],
      }),
    ),
    'gal-125-ikona': seen(
      sacred.visage({ beard: 'white', robe: '#B9783F', ground: '#E3B45A' }),
      showcase({ paint: 'ochre', x: 440, size: 1.12, others: [treasures.ring()] }),
    ),
  },
  126: {
    'gal-126-dvor': seen(
      stones.portico({ count: 6 }),
      through(
        'arch',
        open({ behind: 'hills', trees: 'leaves', ground: 'dig', front: 'none', x: 600, size: 1 }),
        600,
      ),
      'gold',
    ),
    'gal-126-kladenets': seen(
      stones.wellMouth(),
      fromAbove({ ground: 'stone', turn: 0, size: 1.1, x: 620, hat: [130, 780] }),
      'morning',
    ),
    'gal-126-prepis': seen(
      pages.letter({ seal: '#2C4268' }),
      fromAbove({
        ground: 'boards',
        turn: -12,
        size: 0.95,
        x: 620,
        near: [[sacred.oneCandle(), 190, 230, 0.6, -30]],
      }),
    ),
  },
  127: {
    'gal-127-kambana': seen(
      works.bellFromBelow('#C9983E', false),
      low({ behind: 'ridge', x: 600, size: 1.3, horizon: 850, lift: 130, clouds: 2, front: 'firs' }),
      'winter',
    ),
    'gal-127-kripta': seen(
      household.sarcophagus(),
      nave({ paint: 'stone', eye: [600, 420], chandelier: false, size: 0.9, visitor: 340 }),
    ),
    'gal-127-ikonostas': seen(
      sacred.royalDoors({ ground: '#2C4268' }),
      fresco({ paint: 'ochre', x: 600, size: 1.15, neighbours: ['#8E2F26', '#3C6A6E'], worn: 0 }),
    ),
  },
  128: {
    'gal-128-orudie': seen(
      vessels.cannon(),
      weather('mist', low({ behind: 'ridge', x: 780, size: 0.72, horizon: 720, clouds: 1, front: 'grass' })),
      'storm',
    ),
    'gal-128-baraban': seen(
      small(treasures.drum()),
      weather(
        'snow',
        low({ behind: 'ridge', x: 400, size: 0.7, horizon: 690, ground: 'snow', clouds: 0, front: 'none' }),
      ),
      'winter',
    ),
    'gal-128-zima': outside(monuments.freedomTower(), 'winter', { ...mountain, ground: 'hill', x: 480 }),
  },
  129: {
    'gal-129-paraklis': inCave(household.candles(), { tone: 'amber', light: 'lamp', stones: 0, size: 0.9 }),
    'gal-129-gora': seen(
      beasts.stag({ coat: '#A06A44', lying: true }),
      through(
        'trees',
        open({ behind: 'cliffs', trees: 'leaves', ground: 'meadow', front: 'none', x: 660, size: 0.8 }),
      ),
      'morning',
    ),
  },
  130: {
    'gal-130-osnovi': seen(
      stones.warmFloor(),
      through(
        'arch',
        open({ behind: 'town', trees: 'none', ground: 'dig', front: 'none', size: 1, x: 600 }),
        600,
      ),
      'noon',
    ),
    'gal-130-amfora': seen(
      pots.pot('flask', { pattern: 'leaves', clay: '#5C8F8A', paint: '#F1DDAE' }),
      table({
        paint: 'chalk',
        cloth: 'bare',
        wall: 'window',
        hour: 'noon',
        x: 480,
        size: 0.9,
        near: [[pots.pot('lekythos', { clay: '#D98A50' }), 880, 770, 1.1]],
      }),
    ),
    'gal-130-koloni': seen(
      stones.portico({ count: 6 }),
      low({ behind: 'sea', x: 640, size: 1.05, horizon: 760, ground: 'stone', clouds: 2, front: 'none' }),
      'sunset',
    ),
  },
  131: {
    'gal-131-kon': outside(animals.horse('#F1DDAE'), 'dawn', {
      ...woodland,
      ground: 'steppe',
      front: 'grass',
      size: 0.6,
    }),
    'gal-131-zname': seen(
      works.flag({ cloth: '#A12C1E', sign: 'cross' }),
      nave({ paint: 'stone', rows: 'columns', eye: [680, 430], chandelier: false, visitor: 380 }),
    ),
  },
  132: {
    'gal-132-moneti': seen(
      stones.portico({ count: 5 }),
      section({
        buried: [
          [pots.pot('urn', { clay: '#A8633F', pattern: 'bands' }), 380, 840, 1],
          [coins.heapOfCoins(), 700, 830, 0.9],
        ],
        behind: 'hills',
        x: 800,
        soil: 'red',
      }),
      'autumn',
    ),
    'gal-132-bogove': seen(
      treasures.relief(),
      niche({
        wall: 'stone',
        form: 'open',
        x: 620,
        size: 0.86,
        near: [[stones.fallenColumn(), 250, 880, 0.7]],
        visitor: true,
      }),
    ),
    'gal-132-kolonada': outside(ruins.colonnade({ count: 6, width: 360, height: 150 }), 'gold', {
      ...dig,
      behind: 'ridge',
      trees: 'leaves',
    }),
  },
  133: {
    'gal-133-zakoni': seen(
      pages.bound({ cover: '#2C3E5E', mark: 'lion' }),
      showcase({ paint: 'indigo', x: 700, size: 1, others: [pages.letter(), pages.newspaper()] }),
    ),
    'gal-133-presa': seen(
      treasures.press(),
      workshop({
        x: 430,
        tools: 'chisels',
        hour: 'clear',
        size: 1.1,
        near: [[pages.newspaper('СВОБОДА'), 860, 690, 0.86]],
      }),
    ),
    'gal-133-grad': seen(
      together(
        ...[0, 1, 2].flatMap((row) =>
          [0, 1, 2, 3, 4].map(
            (i) =>
              [
                houses.house({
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
      open({ behind: 'hills', trees: 'none', ground: 'lake', front: 'reeds', size: 1.5 }),
      'gold',
    ),
  },
  134: {
    'gal-134-stado': seen(
      beasts.flockBelow(),
      fromAbove({ ground: 'grass', turn: 0, size: 1.3, x: 570, hat: [1100, 800] }),
      'noon',
    ),
    'gal-134-hizha': seen(
      houses.publicBuilding({ width: 260, wall: '#D8C49A', floors: 3 }),
      forest({ bark: 'pine', x: 660, size: 1.25, trunks: 8 }),
      'gold',
    ),
  },
  135: {
    'gal-135-ikonostas': seen(
      household.iconostasis(),
      through('arch', nave({ paint: 'forest', eye: [600, 470], size: 1 }), 600),
    ),
    'gal-135-kashti': outside(
      together(
        [houses.house({ width: 120, floors: 1, wall: '#F7EBCB' }), -160, -20, 0.8],
        [houses.house({ width: 130, floors: 1 }), 150, -10, 0.8],
        [houses.cottage({ width: 170 }), 0, 10],
      ),
      'morning',
      { ...mountain, ground: 'hill' },
    ),
    'gal-135-nosiya': seen(
      dress.maiden({ dress: '#6E1A16', apron: '#D9A93A', weave: 'checks', head: 'flowers', hands: 'bread' }),
      houseFrontScene({
        wall: 'lime',
        x: 420,
        size: 0.88,
        near: [[doors.windowOutside(), 930, 560, 0.9]],
        visitor: 720,
      }),
      'gold',
    ),
  },
  136: {
    'gal-136-otvan': seen(
      churches.basilica({ width: 260, height: 54 }),
      through(
        'door',
        open({ behind: 'hills', trees: 'leaves', ground: 'meadow', front: 'roses', size: 1.1, x: 540 }),
        540,
      ),
      'clear',
    ),
    'gal-136-zografi': seen(
      household.brushes(),
      fresco({ paint: 'madder', x: 560, size: 0.9, neighbours: ['#2C4268', '#B9783F'], worn: 0 }),
    ),
    'gal-136-stsena': seen(
      sacred.furnace(),
      fresco({ paint: 'sea', x: 700, size: 1.1, neighbours: ['#B9603C', '#8E2F26'], worn: 4 }),
    ),
  },
  137: {
    'gal-137-teleskop': outside(treasures.telescope(), 'night', { ...mountain, ground: 'hill', size: 0.9 }),
    'gal-137-stado': outside(flock(), 'night', {
      ...mountain,
      size: 0.9,
      near: [[fields.greatBear(), 780, 330, 1]],
    }),
  },
  138: {
    'gal-138-koloni': seen(
      rocks.dripstones(),
      closer(cave({ tone: 'moss', light: 'mouth', floor: 'stone', stones: 18, size: 1.25 }), 1.2, [600, 520]),
    ),
    'gal-138-prilep': seen(
      beasts.sleepingBats(1),
      through('cave', cave({ tone: 'violet', light: 'lamp', lift: 330, size: 0.9, stones: 6 }), 620),
    ),
  },
  139: {
    'gal-139-zidove': seen(
      stones.plan({ form: 'keep', wall: '#C9B48A' }),
      fromAbove({ ground: 'stone', turn: -8, size: 1.15, x: 620 }),
    ),
    'gal-139-stenopis': seen(
      sacred.visage({ veil: '#2C4268', robe: '#2C4268', beard: 'none' }),
      niche({ wall: 'brick', x: 560, size: 1.1, light: '#FFEBC4' }),
    ),
  },
  140: {
    'gal-140-karutsa': seen(
      stones.ruts(),
      low({
        behind: 'plain',
        x: 600,
        size: 1.3,
        horizon: 400,
        ground: 'stone',
        clouds: 1,
        front: 'grass',
        lift: -480,
        walker: [980, 720, 2.4],
      }),
      'gold',
    ),
    'gal-140-odeon': outside(ruins.odeon(), 'morning', dig),
    'gal-140-moneti': seen(
      coins.heapOfCoins(),
      table({
        paint: 'sky',
        hour: 'noon',
        cloth: 'striped',
        x: 680,
        size: 1,
        near: [[pots.pot('jar'), 1080, 770, 1.1]],
      }),
    ),
  },
};
