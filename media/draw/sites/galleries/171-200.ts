import { cave } from '../../landscapes/caves';
import { ceiling } from '../../landscapes/ceilings';
import { waterfall } from '../../landscapes/gorges';
import { open } from '../../landscapes/open';
import { forest, houseFrontScene, low, section, through, valley, weather } from '../../landscapes/outlooks';
import { chamber, nave } from '../../landscapes/rooms';
import { street } from '../../landscapes/streets';
import { fromAbove, shelves, table, workshop } from '../../landscapes/tables';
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
import { dig, flock, inGorge, mountain, steppe, woodland } from './lands';
import { type GalleryViews, outside, room, seen } from './view';

export const views: GalleryViews = {
  171: {
    'gal-171-gostna': seen(
      doors.paintedWall(),
      chamber({
        paint: 'rose',
        hung: 0.3,
        x: 0,
        depth: 0.66,
        size: 1.7,
        day: 'both',
        ceiling: 'boards',
        near: [[treasures.lowBench(), 600, 850, 1.7]],
        visitor: 1090,
      }),
    ),
    'gal-171-porta': seen(
      houses.house({ width: 150, floors: 1, wall: '#E3B48E' }),
      through(
        'door',
        street({ behind: 'town', walls: ['#3C5F86', '#E3B48E', '#DDAA52', '#F1DDAE', '#8E2F26'] }),
        640,
      ),
      'morning',
    ),
  },
  172: {
    'gal-172-kupol': seen(
      treasures.churchDome(),
      ceiling({ paint: 'ochre', far: 0.62, size: 1.05, windows: 'round' }),
    ),
    'gal-172-kripta': seen(
      treasures.motherOfGod(),
      showcase({
        paint: 'plum',
        x: 440,
        size: 1.1,
        others: [treasures.icon({ robe: '#2C4268' }), treasures.saintGeorge()],
      }),
    ),
    'gal-172-kambana': seen(
      works.bellFromBelow('#8A7A44', false),
      through(
        'columns',
        low({ behind: 'town', x: 600, size: 1, horizon: 800, lift: 160, clouds: 3, front: 'none' }),
        600,
      ),
      'gold',
    ),
  },
  173: {
    'gal-173-sveshti': seen(
      together([sacred.slab('1925'), -130], [sacred.candleStand(), 170, 20, 0.9]),
      niche({ wall: 'lime', form: 'open', x: 640, size: 0.86, light: '#FFE6BC' }),
    ),
    'gal-173-ikonostas': seen(
      household.iconostasis(),
      nave({
        paint: 'night',
        rows: 'columns',
        eye: [740, 470],
        size: 1.1,
        near: [
          [sacred.iconLamp(), 560, 420, 0.7],
          [sacred.iconLamp('#3C6A8E'), 860, 420, 0.7],
        ],
        visitor: 330,
      }),
    ),
  },
  174: {
    'gal-174-kon': seen(
      beasts.grazingHorse('#B07C4E'),
      through(
        'arch',
        open({ behind: 'hills', trees: 'none', ground: 'meadow', front: 'none', x: 600, size: 0.95 }),
        600,
      ),
      'gold',
    ),
    'gal-174-riba': seen(
      animals.fish(),
      low({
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
    'gal-175-utro': seen(
      monuments.bridge({ width: 300, arches: 3, hump: 60, height: 90 }),
      through(
        'trees',
        open({ behind: 'ridge', trees: 'none', ground: 'lake', front: 'none', x: 600, size: 1.4 }),
      ),
      'dawn',
    ),
    'gal-175-kon': seen(
      together(
        [monuments.bridge({ width: 340, arches: 1, hump: 74, height: 100 }), 0],
        [animals.horse('#5A3A28'), 0, -172, 0.5],
      ),
      low({
        behind: 'ridge',
        x: 600,
        size: 1,
        horizon: 760,
        ground: 'water',
        clouds: 2,
        front: 'rocks',
        walker: [170, 800, 1.6],
      }),
      'dusk',
    ),
  },
  176: {
    'gal-176-osnovi': seen(
      stones.plan({ form: 'cross' }),
      valley({ fields: 'meadows', behind: 'town', x: 640, y: 700, size: 1.4, river: true, side: 'right' }),
      'clear',
    ),
    'gal-176-ikona': seen(
      sacred.visage({ beard: 'white', robe: '#5A4A3A' }),
      fresco({ paint: 'forest', x: 500, size: 1.1, neighbours: ['#8E2F26', '#B9783F'], worn: 6 }),
    ),
  },
  177: {
    'gal-177-moneti': seen(
      rocks.boulders(),
      section({
        buried: [[pots.pot('urn', { clay: '#D9A93A', pattern: 'waves', paint: '#8A6A24' }), 600, 850, 1.2]],
        behind: 'ridge',
        x: 420,
        soil: 'grey',
        size: 0.8,
      }),
      'dusk',
    ),
    'gal-177-noshtem': outside(rocks.plateau(), 'night', { ...mountain, ground: 'steppe' }),
  },
  178: {
    'gal-178-tsarkva': seen(
      churches.basilica({ width: 190, gable: true, wall: '#F7EBCB' }),
      valley({ fields: 'forest', behind: 'snowy', x: 720, y: 600, size: 1.4, river: false }),
      'clear',
    ),
    'gal-178-ognishte': seen(
      hearths.hoodedHearth({ lime: '#D8C49A' }),
      through(
        'door',
        chamber({ paint: 'stone', x: 0, depth: 0.62, at: 0.74, day: 'none', ceiling: 'beams', size: 1.1 }),
        600,
      ),
    ),
  },
  179: {
    'gal-179-zalez': seen(
      rocks.mushrooms(),
      low({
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
    'gal-179-ovtse': seen(
      together([rocks.mushrooms(), -100, -10, 1], [flock(), 190, 20, 0.7]),
      valley({ fields: 'meadows', behind: 'hills', x: 700, y: 640, size: 1.7, river: false }),
      'morning',
    ),
  },
  180: {
    'gal-180-angel': seen(
      doors.angel(),
      niche({ wall: 'brick', form: 'open', x: 640, size: 1.02, light: '#F3D9B8' }),
    ),
    'gal-180-lozya': seen(
      fields.grapes(),
      low({ behind: 'ridge', x: 700, size: 1.05, lift: 110, horizon: 780, clouds: 2, front: 'leaves' }),
      'gold',
    ),
  },
  181: {
    'gal-181-kniga': seen(
      pages.leaf({ letter: 'К', ornament: 12 }),
      workshop({
        x: 460,
        tools: 'brushes',
        hour: 'morning',
        size: 1,
        near: [[pages.bound({ cover: '#7A3B22' }), 840, 690, 0.8]],
      }),
    ),
    'gal-181-bratya': seen(
      together(
        [sacred.visage({ beard: 'short', robe: '#3C6A6E' }), -200],
        [sacred.visage({ beard: 'none', robe: '#8E2F26', hair: '#7A4A30' }), 200],
      ),
      niche({ wall: 'lime', form: 'open', x: 700, size: 1.12, visitor: true }),
    ),
  },
  182: {
    'gal-182-skala': outside(rocks.godsEyes(), 'gold', { ...woodland, size: 1.1 }),
    'gal-182-prilepi': seen(beasts.sleepingBats(1), niche({ wall: 'rock', form: 'arch', x: 640, size: 0.9 })),
  },
  183: {
    'gal-183-izvor': outside(stones.springMouth(), 'morning', {
      behind: 'none',
      trees: 'leaves',
      ground: 'lake',
      front: 'leaves',
      size: 1.25,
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
    'gal-184-lira': seen(
      small(treasures.lyre()),
      cave({ tone: 'blue', light: 'lamp', floor: 'stairs', stones: 10, size: 0.9 }),
    ),
    'gal-184-prilepi': seen(
      beasts.sleepingBats(11),
      through('cave', cave({ tone: 'ice', light: 'shafts', lift: 260, stones: 9, size: 1.1 }), 640),
    ),
  },
  185: {
    'gal-185-dabove': seen(
      fields.branch('acorn'),
      through(
        'trees',
        open({ behind: 'sea', trees: 'leaves', ground: 'meadow', front: 'none', x: 400, size: 1.25 }),
      ),
      'morning',
    ),
    'gal-185-sad': seen(
      pots.pot('krater', { pattern: 'leaves', clay: '#B9683F' }),
      low({
        behind: 'sea',
        x: 420,
        size: 0.66,
        horizon: 680,
        ground: 'stone',
        clouds: 2,
        front: 'leaves',
        near: [[fields.grapes(), 830, 850, 0.62]],
      }),
      'gold',
    ),
  },
  186: {
    'gal-186-lira': seen(
      together([treasures.lyre(), -150, 0, 0.8], [beasts.doeAndFawn(), 120, 10, 0.9]),
      forest({ bark: 'oak', x: 660, size: 1.25, path: false }),
      'dusk',
    ),
    'gal-186-elen': seen(
      beasts.stagHead(),
      low({ behind: 'ridge', x: 760, size: 1.05, lift: -150, horizon: 790, clouds: 1, front: 'firs' }),
      'sunset',
    ),
  },
  187: {
    'gal-187-lilii': seen(
      fields.lily(),
      fromAbove({
        ground: 'stream',
        turn: 0,
        size: 1.25,
        x: 600,
        near: [[fields.lily(), 190, 190, 0.5]],
        hat: false,
      }),
    ),
    'gal-187-longoz': seen(
      together([plants.floodedTrunk(), -170, -40, 0.75], [plants.floodedTrunk(), 110]),
      forest({ bark: 'oak', floor: 'water', x: 640, size: 1.7, path: false, trunks: 10 }),
      'morning',
    ),
  },
  188: {
    'gal-188-tyulen': seen(
      animals.seal(),
      low({
        behind: 'cliffs',
        x: 460,
        size: 0.78,
        horizon: 600,
        ground: 'water',
        lift: -130,
        clouds: 3,
        front: 'rocks',
        walker: [1080, 790, 2.6],
      }),
      'noon',
    ),
    'gal-188-lodka': seen(
      vessels.fishingBoat(),
      through(
        'cave',
        open({ behind: 'sea', trees: 'none', ground: 'lake', front: 'none', x: 560, size: 0.9 }),
        560,
      ),
      'morning',
    ),
  },
  189: {
    'gal-189-blato': seen(
      fields.reedHeron(),
      through(
        'trees',
        open({ behind: 'cliffs', trees: 'none', ground: 'lake', front: 'reeds', x: 620, size: 1.15 }),
      ),
      'gold',
    ),
    'gal-189-platno': seen(
      vessels.sailboat(),
      valley({ fields: 'sea', behind: 'none', x: 760, y: 620, size: 1, ledge: 'red', side: 'left' }),
      'clear',
    ),
  },
  190: {
    'gal-190-mozayka': seen(
      treasures.mosaicStag(),
      fromAbove({ ground: 'stone', turn: 0, size: 1.3, x: 640, hat: [110, 790] }),
    ),
    'gal-190-izvor': seen(
      stones.spout({ head: true, basin: '#BFB096' }),
      weather(
        'snow',
        through(
          'columns',
          open({ behind: 'town', trees: 'none', ground: 'square', front: 'none', x: 600, size: 0.95 }),
          600,
        ),
      ),
      'winter',
    ),
  },
  191: {
    'gal-191-kupol': seen(
      sacred.medallion({ beard: 'none', robe: '#3C6A6E', hair: '#7A4A30' }),
      fromAbove({
        ground: 'heaven',
        turn: 0,
        size: 0.8,
        x: 400,
        near: [
          [sacred.medallion({ beard: 'white', robe: '#B9783F' }), 940, 330, 0.75],
          [sacred.medallion({ beard: 'long', robe: '#6C4A7A' }), 1000, 800, 0.6],
        ],
        hat: false,
      }),
    ),
    'gal-191-georgi': seen(
      treasures.saintGeorge(),
      table({
        paint: 'madder',
        wall: 'lamp',
        cloth: 'linen',
        x: 600,
        size: 1,
        near: [[sacred.oneCandle(), 970, 770, 0.85]],
      }),
    ),
  },
  192: {
    'gal-192-lav': seen(
      monuments.lion(),
      houseFrontScene({
        wall: 'brick',
        x: 620,
        size: 0.84,
        eaves: false,
        near: [[plants.tree({ height: 270, width: 210 }), 130, 780, 1.4]],
        visitor: 1030,
      }),
      'dusk',
    ),
    'gal-192-grobnitsa': seen(
      churches.brickBasilica(),
      section({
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
    'gal-193-ikona': seen(
      sacred.silvered(treasures.motherOfGod()),
      fresco({ paint: 'madder', x: 560, size: 1.05, neighbours: ['#3C6A6E', '#B9783F'], worn: 0 }),
    ),
    'gal-193-ustav': seen(
      pages.bound({ cover: '#4E5A3A', mark: 'cross' }),
      shelves({
        paint: 'stone',
        x: 740,
        things: [
          pages.bound({ cover: '#7A3B22', mark: 'sun' }),
          pages.leaf({ letter: 'Г' }),
          pages.bound({ cover: '#2C4268' }),
        ],
      }),
    ),
  },
  194: {
    'gal-194-vecher': outside(rocks.stoneWedding(), 'sunset', { ...steppe, x: 480 }),
    'gal-194-nosiya': seen(
      dress.maiden({
        head: 'veil',
        dress: '#2B1F22',
        apron: '#C9583C',
        weave: 'motifs',
        hands: 'down',
        seed: 22,
      }),
      low({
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
    'gal-195-bachva': seen(
      houses.wineHouse(),
      section({
        buried: [[works.casks(1), 480, 850, 1.12]],
        behind: 'pyramids',
        x: 820,
        soil: 'brown',
        size: 1.15,
      }),
      'gold',
    ),
    'gal-195-kashta': seen(
      houses.wineHouse(),
      through(
        'vine',
        open({ behind: 'pyramids', trees: 'none', ground: 'square', front: 'none', x: 520, size: 1.05 }),
      ),
      'clear',
    ),
  },
  196: {
    'gal-196-moneti': seen(
      coins.coin('emperor', '#B98A54'),
      table({
        paint: 'sea',
        hour: 'noon',
        cloth: 'bare',
        x: 720,
        size: 0.8,
        near: [[coins.heapOfCoins('#B98A54'), 380, 780, 0.8]],
      }),
    ),
    'gal-196-porta': outside(ruins.ruinedGate({ wall: '#E9DBB8' }), 'sunset', {
      ...dig,
      behind: 'town',
      trees: 'none',
    }),
  },
  197: {
    'gal-197-hizha': seen(
      houses.mountainHut(),
      through(
        'trees',
        open({ behind: 'cliffs', trees: 'firs', ground: 'meadow', front: 'none', x: 600, size: 1.15 }),
      ),
      'clear',
    ),
    'gal-197-mechka': seen(
      beasts.bearFamily(),
      forest({ bark: 'beech', x: 620, size: 1, trunks: 10 }),
      'gold',
    ),
  },
  198: {
    'gal-198-kilim': room(
      together([treasures.carpet({ seed: 6 }), -130], [treasures.carpet({ seed: 12 }), 130]),
      'sand',
      { size: 1.05 },
    ),
    'gal-198-ikonostas': seen(
      household.iconostasis(),
      chamber({
        paint: 'sky',
        eye: [600, 440],
        x: 0,
        depth: 0.66,
        at: 0.7,
        day: 'both',
        ceiling: 'boards',
        floor: 'slabs',
        size: 1.35,
        near: [[sacred.candleStand(), 990, 850, 0.8]],
        visitor: 210,
      }),
    ),
  },
  199: {
    'gal-199-kambana': seen(
      small(treasures.bell()),
      open({ ...woodland, ground: 'square', size: 0.95, x: 640 }),
      'gold',
    ),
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
