import { waterfall } from '../../landscapes/gorges';
import * as animals from '../../motifs/animals';
import * as churches from '../../motifs/churches';
import { together } from '../../motifs/figure';
import * as household from '../../motifs/household';
import * as houses from '../../motifs/houses';
import * as monuments from '../../motifs/monuments';
import * as plants from '../../motifs/plants';
import * as rocks from '../../motifs/rocks';
import * as ruins from '../../motifs/ruins';
import * as treasures from '../../motifs/treasures';
import * as vessels from '../../motifs/vessels';
import { dig, flock, inCave, inGorge, lake, mountain, steppe, town, village, woodland } from './lands';
import { outside, room, shown, type GalleryViews } from './view';

export const views: GalleryViews = {
  171: {
    'gal-171-gostna': room(treasures.lowBench(), 'sand', {
      near: [[treasures.carpet({ seed: 51 }), 990, 640, 0.9]],
    }),
    'gal-171-porta': outside(household.yardGate(), 'morning', { ...town, front: 'roses' }),
  },
  172: {
    'gal-172-kupol': shown(treasures.churchDome(), 'indigo', { style: 'vault', shown: 'wall', size: 1.1 }),
    'gal-172-kripta': shown(treasures.motherOfGod(), 'forest', { style: 'vault', shown: 'wall', size: 1.3 }),
    'gal-172-kambana': shown(treasures.bell(), 'rose', { style: 'vault' }),
  },
  173: {
    'gal-173-sveshti': shown(household.candles(), 'sea', { style: 'vault' }),
    'gal-173-ikonostas': room(household.iconostasis(), 'plum', { style: 'vault', size: 1.15 }),
  },
  174: {
    'gal-174-kon': outside(
      together([churches.sunkenChurch(), -60, -10, 0.8], [animals.horse(), 150, 10, 0.6]),
      'morning',
      { ...woodland, front: 'grass' },
    ),
    'gal-174-riba': outside(animals.fish(), 'clear', { ...lake, size: 0.5 }),
  },
  175: {
    'gal-175-utro': inGorge(monuments.bridge({ width: 460, arches: 3, hump: 92, height: 44 }), 'morning', {
      rock: 'brown',
      gap: 0.9,
      floor: 'river',
      behind: 'ridge',
      foot: 760,
      size: 1.1,
    }),
    'gal-175-kon': outside(animals.horse('#8A5A3C'), 'autumn', { ...mountain, size: 0.6 }),
  },
  176: {
    'gal-176-osnovi': outside(ruins.foundations({ columns: 2, apse: true }), 'gold', {
      ...dig,
      behind: 'town',
      trees: 'leaves',
    }),
    'gal-176-ikona': shown(treasures.icon({ robe: '#5A3628' }), 'sea', {
      style: 'vault',
      shown: 'wall',
      size: 1.3,
    }),
  },
  177: {
    'gal-177-moneti': shown(treasures.coinPot(), 'plum', { style: 'vault' }),
    'gal-177-noshtem': outside(rocks.plateau(), 'night', { ...mountain, ground: 'steppe' }),
  },
  178: {
    'gal-178-tsarkva': outside(
      churches.basilica({ width: 210, height: 74, wall: '#F7EBCB', stones: false }),
      'morning',
      { ...village, behind: 'peaks' },
    ),
    'gal-178-ognishte': room(household.fireplace(), 'plum'),
  },
  179: {
    'gal-179-zalez': outside(rocks.mushrooms(), 'sunset', { ...steppe, x: 740 }),
    'gal-179-ovtse': outside(flock(), 'clear', { ...steppe, size: 0.9 }),
  },
  180: {
    'gal-180-angel': shown(treasures.icon({ robe: '#B99A74' }), 'sand', {
      style: 'ruin',
      shown: 'wall',
      size: 1.3,
    }),
    'gal-180-lozya': outside(churches.redChurch(), 'clear', {
      behind: 'ridge',
      trees: 'leaves',
      ground: 'vines',
      front: 'none',
      x: 760,
      size: 0.8,
    }),
  },
  181: {
    'gal-181-kniga': shown(treasures.book({ letter: 'Д' }), 'rose', { style: 'vault' }),
    'gal-181-bratya': shown(
      together([treasures.icon(), -100], [treasures.icon({ robe: '#3C5F86' }), 100]),
      'forest',
      { style: 'vault', shown: 'wall', size: 1.3 },
    ),
  },
  182: {
    'gal-182-skala': outside(rocks.godsEyes(), 'gold', { ...woodland, size: 1.1 }),
    'gal-182-prilepi': inCave(animals.bat(), { tone: 'amber', light: 'eyes', lift: 140, size: 0.8 }),
  },
  183: {
    'gal-183-izvor': inCave(rocks.stoneLake(), {
      tone: 'moss',
      light: 'mouth',
      floor: 'water',
      stones: 7,
      size: 1.15,
    }),
    'gal-183-esen': inGorge(waterfall('steps'), 'autumn', {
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
    'gal-184-lira': shown(treasures.lyre(), 'indigo', { style: 'vault' }),
    'gal-184-prilepi': inCave(
      together([animals.bat(), 0, -20], [animals.bat(), -150, 40, 0.6], [animals.bat(), 150, 50, 0.5]),
      { tone: 'blue', light: 'mouth', lift: 160, stones: 10 },
    ),
  },
  185: {
    'gal-185-dabove': outside(
      together(
        [plants.tree({ height: 260, width: 200 }), -130],
        [plants.tree({ height: 290, width: 210 }), 90, 6],
      ),
      'morning',
      woodland,
    ),
    'gal-185-sad': shown(treasures.jug({ metal: '#8A5A3C', cut: '#D9A070', band: '#4A2A20' }), 'madder', {
      style: 'ruin',
    }),
  },
  186: {
    'gal-186-lira': shown(treasures.lyre(), 'forest', { style: 'ruin' }),
    'gal-186-elen': outside(animals.deer(), 'dusk', { ...mountain, size: 0.7 }),
  },
  187: {
    'gal-187-lilii': outside(plants.lilyPads(), 'morning', { ...lake, size: 0.9 }),
    'gal-187-longoz': outside(
      together(
        [plants.tree({ height: 250, width: 180 }), -150],
        [plants.tree({ height: 280, width: 190 }), 10, 4],
        [plants.tree({ height: 240, width: 170 }), 160],
      ),
      'clear',
      lake,
    ),
  },
  188: {
    'gal-188-tyulen': outside(animals.seal(), 'clear', {
      behind: 'sea',
      trees: 'none',
      ground: 'beach',
      front: 'rocks',
      size: 0.7,
    }),
    'gal-188-lodka': outside(vessels.fishingBoat(), 'dawn', {
      behind: 'sea',
      trees: 'none',
      ground: 'lake',
      front: 'rocks',
      size: 0.8,
    }),
  },
  189: {
    'gal-189-blato': outside(animals.stilt(), 'gold', {
      ...lake,
      behind: 'cliffs',
      trees: 'none',
      size: 0.8,
    }),
    'gal-189-platno': outside(vessels.sailboat(), 'storm', {
      behind: 'sea',
      trees: 'none',
      ground: 'lake',
      front: 'rocks',
      size: 0.8,
    }),
  },
  190: {
    'gal-190-mozayka': shown(treasures.mosaicBird(), 'sand', { style: 'ruin', shown: 'floor', size: 1.3 }),
    'gal-190-izvor': outside(rocks.hotSprings(), 'dawn', {
      ...mountain,
      trees: 'leaves',
      front: 'grass',
      size: 0.9,
    }),
  },
  191: {
    'gal-191-kupol': shown(treasures.churchDome(), 'madder', { style: 'vault', shown: 'wall', size: 1.1 }),
    'gal-191-georgi': shown(treasures.saintGeorge(), 'ochre', { style: 'vault', shown: 'wall', size: 1.35 }),
  },
  192: {
    'gal-192-lav': outside(monuments.lion(), 'morning', { ...town, size: 0.7 }),
    'gal-192-grobnitsa': room(household.sarcophagus(), 'ochre', { style: 'vault' }),
  },
  193: {
    'gal-193-ikona': shown(treasures.motherOfGod(), 'ochre', { style: 'vault', shown: 'wall', size: 1.3 }),
    'gal-193-ustav': shown(treasures.book({ letter: 'У' }), 'indigo', { style: 'vault' }),
  },
  194: {
    'gal-194-vecher': outside(rocks.stoneWedding(), 'sunset', { ...steppe, x: 480 }),
    'gal-194-nosiya': shown(household.costume({ cloth: '#C9694A', seed: 44 }), 'sand', { style: 'panels' }),
  },
  195: {
    'gal-195-bachva': room(treasures.barrel(), 'ochre', { style: 'vault' }),
    'gal-195-kashta': outside(houses.wineHouse(), 'clear', {
      behind: 'pyramids',
      trees: 'leaves',
      ground: 'square',
      front: 'leaves',
    }),
  },
  196: {
    'gal-196-moneti': shown(treasures.coinPot(), 'sea', { style: 'ruin' }),
    'gal-196-porta': outside(ruins.ruinedGate({ wall: '#E9DBB8' }), 'sunset', {
      ...dig,
      behind: 'town',
      trees: 'none',
    }),
  },
  197: {
    'gal-197-hizha': outside(houses.mountainHut(), 'morning', { ...mountain, behind: 'peaks' }),
    'gal-197-mechka': outside(animals.bear(), 'dusk', { ...mountain, size: 0.6 }),
  },
  198: {
    'gal-198-kilim': room(
      together([treasures.carpet({ seed: 6 }), -130], [treasures.carpet({ seed: 12 }), 130]),
      'sand',
      { size: 1.05 },
    ),
    'gal-198-ikonostas': room(household.iconostasis(), 'indigo', { style: 'vault', size: 1.15 }),
  },
  199: {
    'gal-199-kambana': outside(treasures.bell(), 'gold', { ...woodland, ground: 'square', size: 0.9 }),
    'gal-199-tri': outside(
      together(
        [treasures.bell({ metal: '#4E7A68' }), -170, 0, 0.8],
        [treasures.bell(), 0],
        [treasures.bell({ metal: '#B9683F' }), 160, 0, 0.7],
      ),
      'morning',
      { ...woodland, ground: 'square', size: 0.9 },
    ),
  },
  200: {
    'gal-200-leto': outside(monuments.saucer(), 'sunset', {
      ...mountain,
      ground: 'hill',
      front: 'grass',
      x: 680,
      size: 1.1,
    }),
    'gal-200-voyvoda': outside(monuments.statue('sabre'), 'clear', { ...mountain, size: 0.95 }),
  },
};
