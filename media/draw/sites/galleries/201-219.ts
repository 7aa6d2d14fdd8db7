import { cave } from '../../landscapes/caves';
import { ceiling } from '../../landscapes/ceilings';
import { gorge, waterfall } from '../../landscapes/gorges';
import { open } from '../../landscapes/open';
import { forest, low, seabed, section, stairway, through } from '../../landscapes/outlooks';
import { chamber, nave } from '../../landscapes/rooms';
import { fromAbove, table } from '../../landscapes/tables';
import { fresco, niche, showcase } from '../../landscapes/walls';
import * as animals from '../../motifs/animals';
import * as churches from '../../motifs/churches';
import { small, together } from '../../motifs/figure';
import * as beasts from '../../motifs/finds/beasts';
import * as dress from '../../motifs/finds/dress';
import * as fields from '../../motifs/finds/fields';
import * as pages from '../../motifs/finds/pages';
import * as pots from '../../motifs/finds/pots';
import * as sacred from '../../motifs/finds/sacred';
import * as stones from '../../motifs/finds/stones';
import * as works from '../../motifs/finds/works';
import * as fortresses from '../../motifs/fortresses';
import * as household from '../../motifs/household';
import * as houses from '../../motifs/houses';
import { apostles } from '../../motifs/local';
import * as monuments from '../../motifs/monuments';
import * as plants from '../../motifs/plants';
import * as rocks from '../../motifs/rocks';
import * as treasures from '../../motifs/treasures';
import { firTree, flock, inGorge, mountain, steppe, village } from './lands';
import { type GalleryViews, outside, seen } from './view';

export const views: GalleryViews = {
  201: {
    'gal-201-zalez': outside(rocks.stonePillars(), 'sunset', { ...steppe, behind: 'plain', x: 700 }),
    'gal-201-riba': seen(
      beasts.shoal(4, '#8FA09A'),
      seabed({ x: 560, near: [[rocks.stonePillars(), 880, 830, 0.9]] }),
    ),
  },
  202: {
    'gal-202-mechka': seen(
      beasts.risenBear(),
      through(
        'cave',
        open({ behind: 'hills', trees: 'leaves', ground: 'meadow', front: 'none', x: 660, size: 1.1 }),
        660,
      ),
      'noon',
    ),
    'gal-202-sad': seen(
      pots.pot('early', { pattern: 'net', clay: '#6E4A3A', paint: '#E3B48E' }),
      cave({ tone: 'moss', light: 'shafts', stones: 5, size: 0.85 }),
    ),
  },
  203: {
    'gal-203-gora': seen(
      works.signpost(['Скакля', 'Враца']),
      forest({ bark: 'beech', x: 700, size: 0.8, trunks: 8 }),
      'clear',
    ),
    'gal-203-esen': inGorge(waterfall('thread'), 'autumn', {
      rock: 'white',
      gap: 0.12,
      floor: 'meadow',
      closed: true,
      behind: 'ridge',
      x: 640,
      size: 1.1,
    }),
  },
  204: {
    'gal-204-smarchove': seen(
      fields.branch('cone'),
      through(
        'trees',
        open({ behind: 'ridge', trees: 'firs', ground: 'meadow', front: 'none', x: 430, size: 1.3 }),
      ),
      'morning',
    ),
    'gal-204-zima': outside(rocks.boulders(), 'winter', mountain),
  },
  205: {
    'gal-205-ovtse': seen(
      flock(),
      through(
        'arch',
        open({ behind: 'cliffs', trees: 'firs', ground: 'meadow', front: 'none', x: 600, size: 1.1 }),
        600,
      ),
      'gold',
    ),
    'gal-205-lyastovitsa': seen(
      together(
        [animals.swallow(), -130, 90, 0.8],
        [animals.swallow(), 40, 160, 0.6],
        [animals.swallow(), 140, 60, 0.7],
      ),
      through(
        'cave',
        gorge({ rock: 'white', gap: 0.6, floor: 'river', behind: 'ridge', foot: 480, size: 0.9 }),
        620,
      ),
      'clear',
    ),
  },
  206: {
    'gal-206-izgrev': outside(rocks.rockTomb(), 'dawn', {
      ...steppe,
      x: 480,
      sky: { sun: [900, 300], beams: true },
    }),
    'gal-206-lira': seen(
      small(treasures.lyre()),
      low({
        behind: 'hills',
        x: 740,
        size: 0.8,
        horizon: 720,
        ground: 'stone',
        clouds: 0,
        front: 'rocks',
        sun: [430, 470],
        beams: true,
      }),
      'dawn',
    ),
  },
  207: {
    'gal-207-kladenets': seen(
      household.well(),
      section({ buried: [[stones.shaft(), 780, 860, 1]], behind: 'cliffs', x: 780, soil: 'grey', size: 0.8 }),
      'clear',
    ),
    'gal-207-sol': outside(household.saltHeaps(), 'gold', { ...steppe, ground: 'dig', front: 'none' }),
  },
  208: {
    'gal-208-apostoli': seen(
      apostles(),
      showcase({ paint: 'stone', x: 700, size: 1.05, others: [stones.capital()] }),
    ),
    'gal-208-borove': seen(
      firTree(330),
      low({
        behind: 'ridge',
        x: 800,
        size: 1.1,
        horizon: 790,
        clouds: 2,
        front: 'firs',
        near: [[firTree(240), 520, 830, 1]],
      }),
      'gold',
    ),
  },
  209: {
    'gal-209-elen': seen(
      beasts.stag({ coat: '#8A5A3C' }),
      low({
        behind: 'ridge',
        x: 800,
        size: 0.85,
        horizon: 760,
        clouds: 3,
        front: 'leaves',
        near: [[fortresses.wall(200, { ruined: true, height: 80 }), 360, 770, 1.2]],
        walker: [540, 850, 1.7],
      }),
      'morning',
    ),
    'gal-209-buki': seen(
      fortresses.wall(280, { ruined: true, height: 70 }),
      forest({ bark: 'beech', x: 620, size: 1.15, trunks: 14 }),
      'gold',
    ),
  },
  210: {
    'gal-210-venets': seen(
      small(treasures.wreath()),
      low({
        behind: 'town',
        x: 520,
        size: 0.72,
        horizon: 690,
        ground: 'stone',
        clouds: 1,
        front: 'none',
        near: [[stones.inscription({ lines: ['ΝΙΚΗ'] }), 890, 860, 0.8]],
        walker: [150, 1010, 4.4],
      }),
      'gold',
    ),
    'gal-210-dzhamiya': seen(
      monuments.mosque(),
      through(
        'arch',
        open({ behind: 'town', trees: 'none', ground: 'square', front: 'none', x: 600, size: 1.1 }),
        600,
      ),
      'morning',
    ),
  },
  211: {
    'gal-211-mogila': seen(
      plants.tree({ height: 150, width: 130 }),
      section({
        buried: [[stones.corridor(), 520, 870, 1.05]],
        behind: 'snowy',
        x: 560,
        size: 0.9,
        soil: 'brown',
      }),
      'gold',
    ),
    'gal-211-kon': seen(
      together([beasts.horseHead('#A8533A'), -110], [beasts.horseHead('#3A2A26', '#14100F'), 120, 0, 0.9]),
      fresco({ paint: 'ochre', x: 600, size: 1.1, neighbours: [], worn: 4 }),
    ),
  },
  212: {
    'gal-212-lik': seen(
      sacred.visage({ beard: 'long', robe: '#6E4B33', hair: '#2B1F22', ground: '#C9A25A' }),
      fresco({ paint: 'stone', x: 700, size: 1.1, neighbours: ['#6C4A4A', '#3C5A6E'], worn: 9 }),
    ),
    'gal-212-vodopad': inGorge(waterfall('veil'), 'clear', {
      rock: 'sand',
      gap: 0.3,
      floor: 'river',
      closed: true,
      behind: 'hills',
      front: 'leaves',
      size: 1.1,
    }),
  },
  213: {
    'gal-213-georgi': seen(
      treasures.saintGeorge(),
      niche({
        wall: 'lime',
        x: 700,
        size: 1.05,
        near: [[sacred.iconLamp('#3F7A62'), 330, 420, 1]],
        visitor: true,
      }),
    ),
    'gal-213-noshtem': outside(
      together(
        [churches.galleries({ width: 220, storeys: 2, bays: 6, timber: true }), 50],
        [churches.domedChurch({ domes: 1 }), -110, 4, 0.7],
      ),
      'night',
      { ...mountain, ground: 'crag' },
    ),
  },
  214: {
    'gal-214-evangelie': seen(
      pages.bound({ cover: '#8A6A24', mark: 'cross' }),
      table({ paint: 'forest', cloth: 'red', wall: 'window', hour: 'morning', x: 420, size: 0.95 }),
    ),
    'gal-214-riba': inGorge(animals.fish(), 'gold', {
      rock: 'white',
      gap: 0.8,
      floor: 'river',
      behind: 'hills',
      foot: 800,
      size: 0.3,
      front: 'leaves',
    }),
  },
  215: {
    'gal-215-kolona': seen(
      stones.writtenColumn(),
      nave({ paint: 'lime', eye: [600, 450], chandelier: false, visitor: 830, size: 1.05 }),
    ),
    'gal-215-prasten': seen(
      treasures.ring(),
      fromAbove({
        ground: 'linen',
        turn: 20,
        size: 0.85,
        x: 640,
        near: [[pages.leaf({ letter: 'К' }), 200, 420, 1, -14]],
      }),
    ),
  },
  216: {
    'gal-216-kashta': seen(
      houses.house({ width: 190, floors: 1, wall: '#3C5F86', ornament: '#F7EBCB', yoke: true, ground: 50 }),
      stairway({ wall: 'lime', x: 600, behind: 'town', size: 1.3 }),
      'clear',
    ),
    'gal-216-tavan': seen(treasures.carvedSun(), ceiling({ paint: 'sky', far: 0.56 })),
  },
  217: {
    'gal-217-roza': seen(
      fields.rose({ colour: '#D8607A' }),
      fromAbove({
        ground: 'grass',
        turn: 40,
        size: 0.95,
        x: 600,
        near: [
          [fields.rose({ colour: '#E99AAA' }), 190, 230, 0.6, -50],
          [fields.rose(), 1000, 240, 0.5, 120],
        ],
        hat: [1080, 790],
      }),
      'dawn',
    ),
    'gal-217-nosiya': seen(
      dress.maiden({
        head: 'flowers',
        dress: '#8E2F4A',
        apron: '#F1DDAE',
        weave: 'motifs',
        hands: 'basket',
        seed: 9,
      }),
      open({
        behind: 'ridge',
        trees: 'none',
        ground: 'roses',
        front: 'none',
        x: 460,
        size: 1.3,
        walker: [1000, 1010, 4.4],
      }),
      'morning',
    ),
  },
  218: {
    'gal-218-dolap': seen(
      dress.wardrobe(),
      chamber({
        paint: 'oak',
        eye: [360, 380],
        x: 0.2,
        depth: 0.6,
        day: 'left',
        far: 'bare',
        ceiling: 'boards',
        size: 1.2,
        visitor: 170,
      }),
    ),
    'gal-218-ovtse': outside(flock(), 'autumn', { ...village, size: 0.9 }),
  },
  219: {
    'gal-219-izvori': seen(
      stones.warmSpring(),
      low({ behind: 'ridge', x: 440, size: 0.95, horizon: 760, ground: 'stone', clouds: 1, front: 'firs' }),
      'winter',
    ),
    'gal-219-nosiya': seen(
      dress.maiden({ dress: '#2B1F22', apron: '#5C3A5E', weave: 'stripes', head: 'coins', hands: 'spindle' }),
      chamber({
        paint: 'clay',
        eye: [760, 380],
        x: -0.2,
        at: 0.82,
        depth: 0.5,
        day: 'right',
        ceiling: 'boards',
        near: [[works.spinningWheel(), 820, 850, 0.85]],
        visitor: 1100,
      }),
    ),
  },
};
