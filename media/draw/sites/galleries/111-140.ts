import * as animals from '../../motifs/animals';
import * as churches from '../../motifs/churches';
import { together } from '../../motifs/figure';
import * as fortresses from '../../motifs/fortresses';
import * as household from '../../motifs/household';
import * as houses from '../../motifs/houses';
import * as monuments from '../../motifs/monuments';
import * as rocks from '../../motifs/rocks';
import * as ruins from '../../motifs/ruins';
import * as treasures from '../../motifs/treasures';
import * as vessels from '../../motifs/vessels';
import { dig, field, flock, inCave, inGorge, mountain, steppe, town, village, woodland } from './lands';
import { outside, room, shown, type GalleryViews } from './view';

export const views: GalleryViews = {
  111: {
    'gal-111-sandache': shown(household.sandTray(), 'forest', { style: 'panels' }),
    'gal-111-chin': room(household.schoolDesk(), 'sand', { size: 0.9 }),
    'gal-111-chasovnikova-kula': outside(churches.belfry({ height: 270, width: 60, clock: true }), 'gold', {
      ...village,
      ground: 'square',
    }),
  },
  112: {
    'gal-112-ognishte': room(household.fireplace(), 'forest', {
      near: [[treasures.carpet({ seed: 22 }), 990, 640, 0.9]],
    }),
    'gal-112-dolap': room(household.cupboard(), 'madder', { size: 1.1 }),
    'gal-112-minder': room(treasures.lowBench(), 'sea'),
  },
  113: {
    'gal-113-zvantsi': shown(
      together(
        [treasures.bell({ metal: '#B9683F' }), -150, 0, 0.8],
        [treasures.bell(), 0],
        [treasures.bell({ metal: '#8A6A3A' }), 140, 0, 0.6],
      ),
      'indigo',
      { style: 'gallery' },
    ),
    'gal-113-stado': outside(flock(), 'dawn', { ...mountain, behind: 'peaks', size: 0.9 }),
    'gal-113-nikopolis': outside(ruins.foundations({ columns: 4 }), 'gold', {
      ...dig,
      behind: 'peaks',
      trees: 'leaves',
    }),
  },
  114: {
    'gal-114-kafe': room(treasures.coffeePots(), 'madder', { shown: 'plinth' }),
    'gal-114-vodenitsa': outside(monuments.waterMill(), 'morning', { ...woodland, ground: 'lake' }),
    'gal-114-stan': room(treasures.loom(), 'sand', {
      near: [[treasures.carpet({ seed: 31 }), 990, 640, 0.9]],
    }),
  },
  115: {
    'gal-115-ski': outside(houses.mountainHut(), 'winter', { ...mountain, ground: 'hill' }),
    'gal-115-stado': outside(flock(), 'clear', { ...mountain, ground: 'hill', size: 0.9 }),
    'gal-115-zalez': outside(monuments.televisionTower(), 'sunset', { ...mountain, ground: 'hill', x: 760 }),
  },
  116: {
    'gal-116-valchi-skok': outside(rocks.narrowPass(), 'noon', { ...mountain, size: 1.2 }),
    'gal-116-pastarva': inGorge(animals.fish(), 'clear', {
      rock: 'grey',
      gap: 0.8,
      floor: 'river',
      behind: 'ridge',
      foot: 800,
      size: 0.3,
      front: 'leaves',
    }),
    'gal-116-ovtse': outside(flock(), 'morning', { ...mountain, behind: 'cliffs', size: 0.9 }),
  },
  117: {
    'gal-117-elha': inCave(household.kissedFir(), { tone: 'amber', light: 'lamp', stones: 8 }),
    'gal-117-organ': inCave(rocks.stoneOrgan(), { tone: 'rose', light: 'lamp', stones: 6 }),
    'gal-117-sad': shown(treasures.jug({ metal: '#B9683F', cut: '#E0A070', band: '#7A3F28' }), 'ochre', {
      style: 'vault',
    }),
  },
  118: {
    'gal-118-otvesi': outside(rocks.narrowPass({ tone: 'dark' }), 'morning', {
      ...mountain,
      behind: 'peaks',
      size: 1.2,
    }),
    'gal-118-trigrad': outside(
      together([houses.cottage(), -120, -10], [houses.cottage({ timber: false }), 110, 4]),
      'gold',
      mountain,
    ),
  },
  119: {
    'gal-119-lampa': shown(treasures.minersLamp(), 'indigo', { style: 'vault' }),
    'gal-119-rudnik': outside(rocks.mineMouth(), 'autumn', mountain),
    'gal-119-zlatist': shown(treasures.crystal({ tone: '#D9A93A' }), 'forest', { style: 'gallery' }),
  },
  120: {
    'gal-120-kuker': shown(treasures.kuker(), 'forest', { style: 'panels' }),
    'gal-120-tsarkva': outside(
      together(
        [churches.basilica({ width: 230, height: 80 }), 30],
        [churches.belfry({ height: 200, width: 46 }), -130],
      ),
      'clear',
      { ...mountain, behind: 'village' },
    ),
    'gal-120-nosiya': shown(household.costume({ cloth: '#8E2F26', seed: 15 }), 'sand', { style: 'panels' }),
  },
  121: {
    'gal-121-kon': outside(animals.horse(), 'gold', { ...steppe, behind: 'cliffs', size: 0.6 }),
    'gal-121-plato': outside(rocks.naturalCliff({ tone: 'brown' }), 'sunset', {
      ...field,
      trees: 'leaves',
      size: 1.3,
    }),
    'gal-121-krepost': outside(
      together(
        [fortresses.wall(340, { height: 60 }), 0],
        [fortresses.tower({ width: 70, height: 140 }), -110],
      ),
      'clear',
      { ...woodland, ground: 'hill' },
    ),
  },
  122: {
    'gal-122-kilii': outside(rocks.cliffMonastery({ tone: 'brown' }), 'morning', { ...woodland, size: 1.2 }),
    'gal-122-vila': outside(ruins.foundations({ columns: 3 }), 'clear', {
      ...dig,
      behind: 'cliffs',
      trees: 'leaves',
    }),
    'gal-122-darove': shown(treasures.amphora(), 'sea', { style: 'ruin' }),
  },
  123: {
    'gal-123-dvorets': outside(ruins.foundations({ columns: 0 }), 'gold', dig),
    'gal-123-kon': outside(animals.horse('#3A2A24'), 'dawn', {
      ...field,
      ground: 'steppe',
      front: 'grass',
      size: 0.6,
    }),
    'gal-123-bukvi': shown(treasures.book({ letter: 'Б' }), 'madder', { style: 'vault' }),
  },
  124: {
    'gal-124-oltar': outside(ruins.foundations({ columns: 4, apse: true }), 'morning', dig),
    'gal-124-karutsa': outside(vessels.cart('#D8C49A'), 'gold', { ...field, size: 0.6 }),
    'gal-124-kniga': shown(treasures.book({ letter: 'Н' }), 'forest', { style: 'vault' }),
  },
  125: {
    'gal-125-prasten': shown(treasures.ring(), 'indigo', { style: 'gallery' }),
    'gal-125-kniga': shown(together([treasures.book({ letter: 'С' }), 0]), 'plum', {
      style: 'vault',
      sides: [household.candles(), household.candles()],
    }),
    'gal-125-ikona': shown(treasures.icon({ robe: '#8A5A3C' }), 'ochre', {
      style: 'vault',
      shown: 'wall',
      size: 1.3,
    }),
  },
  126: {
    'gal-126-dvor': outside(ruins.colonnade({ count: 5, width: 320, height: 150, lintel: false }), 'gold', {
      ...dig,
      behind: 'ridge',
      trees: 'leaves',
    }),
    'gal-126-kladenets': outside(household.well(), 'morning', { ...woodland, behind: 'ridge', size: 0.85 }),
    'gal-126-prepis': shown(treasures.book({ letter: 'Т' }), 'sea', { style: 'gallery' }),
  },
  127: {
    'gal-127-kambana': shown(treasures.bell(), 'forest', { style: 'vault' }),
    'gal-127-kripta': room(household.sarcophagus(), 'indigo', { style: 'vault' }),
    'gal-127-ikonostas': room(household.iconostasis(), 'forest', { style: 'vault', size: 1.15 }),
  },
  128: {
    'gal-128-orudie': outside(vessels.cannon(), 'morning', {
      ...mountain,
      ground: 'hill',
      front: 'grass',
      size: 0.6,
    }),
    'gal-128-baraban': shown(treasures.drum(), 'madder', { style: 'gallery' }),
    'gal-128-zima': outside(monuments.freedomTower(), 'winter', { ...mountain, ground: 'hill', x: 480 }),
  },
  129: {
    'gal-129-paraklis': inCave(household.candles(), { tone: 'amber', light: 'lamp', stones: 0, size: 0.9 }),
    'gal-129-gora': outside(animals.deer(), 'autumn', { ...woodland, size: 0.7 }),
  },
  130: {
    'gal-130-osnovi': outside(ruins.foundations({ columns: 2 }), 'morning', {
      ...dig,
      behind: 'town',
      trees: 'none',
    }),
    'gal-130-amfora': shown(treasures.amphora({ clay: '#A8533A' }), 'sand', { style: 'ruin' }),
    'gal-130-koloni': outside(ruins.colonnade({ count: 4, width: 250, height: 160 }), 'sunset', {
      ...dig,
      behind: 'sea',
      trees: 'none',
    }),
  },
  131: {
    'gal-131-kon': outside(animals.horse('#F1DDAE'), 'dawn', {
      ...woodland,
      ground: 'steppe',
      front: 'grass',
      size: 0.6,
    }),
    'gal-131-zname': shown(treasures.banner({ cloth: '#3C5F86' }), 'madder', { style: 'gallery' }),
  },
  132: {
    'gal-132-moneti': shown(treasures.coinPot(), 'ochre', { style: 'ruin' }),
    'gal-132-bogove': shown(treasures.relief(), 'sea', { style: 'ruin' }),
    'gal-132-kolonada': outside(ruins.colonnade({ count: 6, width: 360, height: 150 }), 'gold', {
      ...dig,
      behind: 'ridge',
      trees: 'leaves',
    }),
  },
  133: {
    'gal-133-zakoni': shown(treasures.book({ letter: 'К' }), 'forest', { style: 'gallery' }),
    'gal-133-presa': room(treasures.press(), 'madder', { style: 'gallery' }),
    'gal-133-grad': outside(
      together(
        [houses.house({ width: 120, floors: 2 }), -170, -20, 0.8],
        [houses.house({ width: 120, floors: 1, wall: '#E3B48E' }), 170, -10, 0.9],
        [houses.house({ width: 130, floors: 2, wall: '#F1DDAE' }), 0, 10, 0.9],
      ),
      'sunset',
      { ...town, behind: 'river', ground: 'hill' },
    ),
  },
  134: {
    'gal-134-stado': outside(flock(), 'clear', { ...mountain, ground: 'hill', front: 'grass', size: 0.9 }),
    'gal-134-hizha': outside(houses.mountainHut(), 'autumn', mountain),
  },
  135: {
    'gal-135-ikonostas': room(household.iconostasis(), 'sand', { style: 'vault', size: 1.15 }),
    'gal-135-kashti': outside(
      together(
        [houses.house({ width: 120, floors: 1, wall: '#F7EBCB' }), -160, -20, 0.8],
        [houses.house({ width: 130, floors: 1 }), 150, -10, 0.8],
        [houses.cottage({ width: 170 }), 0, 10],
      ),
      'morning',
      { ...mountain, ground: 'hill' },
    ),
    'gal-135-nosiya': shown(household.costume({ cloth: '#2B4232', seed: 21 }), 'ochre', { style: 'panels' }),
  },
  136: {
    'gal-136-otvan': outside(churches.basilica({ width: 280, height: 66 }), 'gold', woodland),
    'gal-136-zografi': shown(household.brushes(), 'sea', { style: 'panels' }),
    'gal-136-stsena': shown(treasures.nativityFresco(), 'ochre', {
      style: 'vault',
      shown: 'wall',
      size: 1.3,
    }),
  },
  137: {
    'gal-137-teleskop': outside(treasures.telescope(), 'night', { ...mountain, ground: 'hill', size: 0.9 }),
    'gal-137-stado': outside(flock(), 'night', { ...mountain, size: 0.9 }),
  },
  138: {
    'gal-138-koloni': inCave(rocks.stoneOrgan(), { tone: 'ice', light: 'lamp', stones: 8 }),
    'gal-138-prilep': inCave(animals.bat(), { tone: 'violet', light: 'mouth', lift: 200, stones: 9 }),
  },
  139: {
    'gal-139-zidove': outside(
      together(
        [fortresses.wall(330, { height: 56, ruined: true }), 0],
        [fortresses.tower({ width: 70, height: 90, top: 'ruin' }), -120],
      ),
      'gold',
      { ...mountain, ground: 'crag' },
    ),
    'gal-139-stenopis': shown(treasures.motherOfGod(), 'indigo', {
      style: 'vault',
      shown: 'wall',
      size: 1.3,
    }),
  },
  140: {
    'gal-140-karutsa': outside(vessels.cart('#B9683F'), 'clear', { ...dig, ground: 'square', size: 0.6 }),
    'gal-140-odeon': outside(ruins.theatre(), 'morning', dig),
    'gal-140-moneti': shown(treasures.coinPot(), 'madder', { style: 'ruin' }),
  },
};
