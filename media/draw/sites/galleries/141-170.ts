import { open } from '../../landscapes/open';
import { closer, forest, low, through, valley, weather } from '../../landscapes/outlooks';
import { chamber } from '../../landscapes/rooms';
import { street } from '../../landscapes/streets';
import { fromAbove, shelves, table } from '../../landscapes/tables';
import { fresco, niche, showcase } from '../../landscapes/walls';
import * as animals from '../../motifs/animals';
import * as churches from '../../motifs/churches';
import { small, together } from '../../motifs/figure';
import * as beasts from '../../motifs/finds/beasts';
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
import * as treasures from '../../motifs/treasures';
import * as vessels from '../../motifs/vessels';
import { field, firTree, flock, lake, mountain, village, woodland } from './lands';
import { type GalleryViews, outside, seen } from './view';

export const views: GalleryViews = {
  141: {
    'gal-141-kazan': seen(
      treasures.still(),
      chamber({
        paint: 'lime',
        eye: [780, 380],
        x: -0.2,
        depth: 0.52,
        at: 0.76,
        day: 'left',
        hour: 'night',
        far: 'door',
        ceiling: 'beams',
        size: 1.15,
        near: [[fields.roseBasket(), 880, 850, 0.9]],
        visitor: 1100,
      }),
    ),
    'gal-141-roza': seen(
      fields.roseBasket(),
      fromAbove({
        ground: 'linen',
        turn: 0,
        size: 0.95,
        x: 560,
        near: [[fields.rose(), 1010, 300, 0.6, 60]],
      }),
    ),
  },
  142: {
    'gal-142-steni': outside(rocks.massif('wall'), 'gold', { ...mountain, behind: 'none', size: 1.3 }),
    'gal-142-eleni': seen(
      beasts.stag(),
      weather('mist', forest({ bark: 'pine', x: 680, size: 1.15, trunks: 7 })),
      'dawn',
    ),
  },
  143: {
    'gal-143-most': seen(
      monuments.bridge({ width: 230, arches: 1, hump: 44, height: 60 }),
      low({
        behind: 'village',
        x: 640,
        size: 0.95,
        horizon: 720,
        ground: 'water',
        clouds: 2,
        front: 'rocks',
      }),
      'morning',
    ),
    'gal-143-porta': seen(
      houses.house({ width: 190, floors: 1, wall: '#3C5F86', gallery: true }),
      through(
        'door',
        open({ behind: 'hills', trees: 'leaves', ground: 'square', front: 'roses', x: 560, size: 1.15 }),
        560,
      ),
      'gold',
    ),
    'gal-143-gostna': seen(
      treasures.windowSeat(),
      chamber({
        paint: 'indigo',
        eye: [600, 400],
        depth: 0.76,
        at: 0.78,
        x: 0,
        day: 'none',
        hour: 'noon',
        ceiling: 'boards',
        floor: 'rug',
        size: 1.65,
        visitor: 140,
      }),
    ),
  },
  144: {
    'gal-144-amfora': seen(
      pots.pot('krater', { clay: '#D9A93A', paint: '#8A6A24', pattern: 'hunt' }),
      showcase({ paint: 'madder', x: 560, size: 1.1, others: [treasures.rhyton(), treasures.plate()] }),
    ),
    'gal-144-top': seen(
      vessels.cannon(),
      chamber({
        paint: 'chalk',
        eye: [820, 330],
        x: -0.15,
        depth: 0.42,
        at: 0.84,
        day: 'right',
        ceiling: 'plaster',
        floor: 'slabs',
        size: 1.3,
        visitor: 1090,
      }),
    ),
    'gal-144-zname': seen(
      together(
        [
          dress.maiden({ dress: '#3F5A36', apron: '#F1DDAE', weave: 'plain', head: 'braids', hands: 'down' }),
          -150,
        ],
        [works.flag({ cloth: '#3F5A36', text: 'СВОБОДА' }), 130, 10],
      ),
      open({
        behind: 'village',
        trees: 'none',
        ground: 'square',
        front: 'none',
        x: 600,
        size: 1.1,
        walker: [1060, 1010, 4.4],
      }),
      'morning',
    ),
  },
  145: {
    'gal-145-ochi': seen(
      rocks.boulders(),
      valley({
        fields: 'meadows',
        behind: 'peaks',
        x: 480,
        y: 470,
        size: 0.9,
        river: false,
        near: [[fields.tarns(), 760, 690, 1]],
      }),
      'clear',
    ),
    'gal-145-ski': seen(
      together([works.skis(), 210, 20, 0.55], [houses.mountainHut(), -40]),
      low({ behind: 'snowy', x: 520, size: 0.95, horizon: 760, ground: 'snow', clouds: 2, front: 'none' }),
      'dusk',
    ),
  },
  146: {
    'gal-146-grad': seen(
      together(
        [houses.cottage(), -230, -16, 0.8],
        [houses.cottage(), -70, 6],
        [churches.basilica({ width: 150, gable: true }), 110, -20, 0.9],
        [houses.cottage(), 270, 10, 0.9],
      ),
      valley({ fields: 'forest', behind: 'ridge', x: 700, y: 590, size: 1.6, river: false }),
      'dusk',
    ),
    'gal-146-gora': seen(
      firTree(330),
      weather('snow', forest({ bark: 'pine', floor: 'snow', x: 520, size: 1, trunks: 8 })),
      'winter',
    ),
  },
  147: {
    'gal-147-pisalishte': seen(
      pages.notebook(),
      fromAbove({
        ground: 'boards',
        turn: -7,
        size: 1.05,
        x: 580,
        near: [[pages.inkwell(), 1060, 260, 0.8, 30]],
        hat: [110, 800],
      }),
    ),
    'gal-147-ovtse': seen(
      beasts.shepherd({ count: 7 }),
      through(
        'trees',
        open({ behind: 'ridge', trees: 'leaves', ground: 'meadow', front: 'none', x: 600, size: 1.2 }),
      ),
      'morning',
    ),
    'gal-147-parahod': seen(
      vessels.steamer(),
      through('window', open({ behind: 'river', trees: 'none', ground: 'lake', front: 'none', size: 1.1 })),
      'gold',
    ),
  },
  148: {
    'gal-148-stenopis': seen(sacred.supper(), niche({ wall: 'rock', form: 'open', x: 640, size: 1.3 })),
    'gal-148-lilii': seen(
      fields.lily(),
      through(
        'cave',
        open({ behind: 'cliffs', trees: 'leaves', ground: 'lake', front: 'none', x: 600, size: 1.2 }),
        600,
      ),
      'morning',
    ),
  },
  149: {
    'gal-149-kladenets': outside(household.well(), 'gold', { ...woodland, behind: 'cliffs', size: 0.85 }),
    'gal-149-ovtse': seen(
      flock(),
      through(
        'cave',
        open({ behind: 'river', trees: 'none', ground: 'meadow', front: 'none', x: 640, size: 1 }),
        640,
      ),
      'gold',
    ),
  },
  150: {
    'gal-150-tsarkva': seen(
      stones.plan({ form: 'chapel', wall: '#CFC6B4' }),
      fromAbove({
        ground: 'grass',
        turn: 24,
        size: 0.95,
        x: 520,
        near: [[stones.plan({ form: 'chapel', wall: '#BFB096' }), 1010, 210, 0.5, 24]],
      }),
    ),
    'gal-150-stomna': seen(
      pots.pot('stomna', { clay: '#B9683F' }),
      low({
        behind: 'cliffs',
        x: 400,
        size: 0.62,
        horizon: 690,
        ground: 'stone',
        clouds: 2,
        front: 'rocks',
        near: [[fortresses.wall(200, { ruined: true, height: 70 }), 900, 730, 1.3]],
      }),
      'noon',
    ),
  },
  151: {
    'gal-151-kabinet': seen(
      together([pages.newspaper('ЗЕМЕДЕЛСКО ЗНАМЕ'), 0], [pages.inkwell(), 220, 0, 0.9]),
      table({
        paint: 'lime',
        hour: 'gold',
        cloth: 'bare',
        x: 740,
        size: 0.95,
        near: [[fields.ears(), 360, 780, 0.7]],
      }),
    ),
    'gal-151-slanchogled': seen(
      fields.sunflowerHead(),
      low({ behind: 'plain', x: 430, size: 1.05, horizon: 780, ground: 'wheat', clouds: 3, front: 'none' }),
      'noon',
    ),
  },
  152: {
    'gal-152-most': seen(
      monuments.bridge({ width: 420, arches: 3, hump: 20, height: 62 }),
      closer(
        open({ behind: 'town', trees: 'leaves', ground: 'lake', front: 'reeds', x: 600, size: 1.5 }),
        1,
        [600, 450],
      ),
      'gold',
    ),
    'gal-152-pyasak': seen(
      household.sandTray(),
      shelves({
        paint: 'chalk',
        x: 520,
        things: [pages.slate(), pages.bound({ cover: '#3C5F86', mark: 'sun' }), treasures.abacus()],
      }),
    ),
  },
  153: {
    'gal-153-pechka': seen(
      hearths.taleByTheFire(),
      chamber({
        paint: 'stone',
        eye: [480, 420],
        x: 0.06,
        depth: 0.54,
        at: 0.78,
        day: 'right',
        hour: 'night',
        ceiling: 'beams',
        size: 1.5,
        visitor: 1100,
      }),
    ),
    'gal-153-kon': seen(
      beasts.grazingHorse('#5A3A28'),
      valley({ fields: 'crops', behind: 'plain', x: 760, y: 690, size: 1.4, river: false }),
      'sunset',
    ),
  },
  154: {
    'gal-154-sofra': seen(
      hearths.laidTable(),
      fromAbove({ ground: 'wool', turn: 0, size: 1.25, x: 560, hat: [1090, 110] }),
    ),
    'gal-154-kashta': outside(
      houses.house({ width: 180, floors: 1, wall: '#F1DDAE', gallery: true, vine: true }),
      'autumn',
      { ...village, ground: 'square' },
    ),
  },
  155: {
    'gal-155-zima': seen(
      monuments.weatherStation(),
      weather(
        'snow',
        low({ behind: 'snowy', x: 700, size: 0.85, horizon: 740, ground: 'snow', clouds: 0, front: 'none' }),
      ),
      'winter',
    ),
    'gal-155-ezera': seen(
      fields.tarns(),
      valley({ fields: 'forest', behind: 'snowy', x: 470, y: 720, size: 1.9, river: false, side: 'right' }),
      'morning',
    ),
  },
  156: {
    'gal-156-zname': seen(
      works.flag({ cloth: '#3F5A36', text: 'СВОБОДА ИЛИ СМЪРТ' }),
      valley({ fields: 'meadows', behind: 'ridge', x: 800, y: 840, size: 1.9, river: true }),
      'morning',
    ),
    'gal-156-radetski': seen(
      vessels.steamer(),
      low({
        behind: 'river',
        x: 740,
        size: 0.95,
        horizon: 640,
        ground: 'water',
        clouds: 3,
        front: 'reeds',
        sun: [360, 420],
      }),
      'night',
    ),
    'gal-156-sveshti': seen(
      sacred.candleStand(),
      through(
        'door',
        chamber({
          paint: 'stone',
          ceiling: 'vault',
          floor: 'slabs',
          x: 0,
          depth: 0.6,
          at: 0.78,
          day: 'none',
        }),
        600,
      ),
    ),
  },
  157: {
    'gal-157-teleskop': seen(
      works.fieldGlass(),
      low({
        behind: 'cliffs',
        x: 760,
        size: 0.78,
        horizon: 760,
        ground: 'stone',
        clouds: 2,
        front: 'rocks',
        near: [[beasts.soaring(), 330, 330, 0.5]],
      }),
      'gold',
    ),
    'gal-157-shtarkel': seen(
      animals.stork(),
      low({
        behind: 'cliffs',
        x: 420,
        size: 0.8,
        horizon: 560,
        ground: 'water',
        clouds: 1,
        front: 'reeds',
        lift: -180,
        walker: [1060, 1010, 4.6],
      }),
      'morning',
    ),
  },
  158: {
    'gal-158-baraban': seen(
      treasures.drum(),
      fromAbove({
        ground: 'grass',
        turn: -18,
        size: 0.8,
        x: 560,
        near: [[works.flag({ cloth: '#F4EBD2', sign: 'stripes' }), 980, 300, 0.62, 30]],
        hat: [110, 790],
      }),
    ),
    'gal-158-blato': outside(plants.lilyPads(), 'gold', { ...lake, size: 0.9 }),
  },
  159: {
    'gal-159-mechka': seen(
      beasts.risenBear('#5A3E2E'),
      forest({ bark: 'oak', x: 660, size: 1.05, path: false }),
      'autumn',
    ),
    'gal-159-krepost': seen(
      fortresses.wall(360, { ruined: true, height: 100 }),
      low({
        behind: 'hills',
        x: 560,
        size: 1.15,
        horizon: 760,
        clouds: 4,
        front: 'grass',
        walker: [800, 850, 1.7],
      }),
      'gold',
    ),
  },
  160: {
    'gal-160-aleko': seen(
      treasures.bayGanyo(),
      chamber({
        paint: 'oak',
        eye: [600, 380],
        x: 0.1,
        at: 0.82,
        depth: 0.5,
        day: 'left',
        hour: 'winter',
        ceiling: 'beams',
        size: 0.95,
        visitor: 230,
      }),
    ),
    'gal-160-esen': outside(houses.mountainHut(), 'autumn', { ...mountain, x: 720 }),
  },
  161: {
    'gal-161-kamani': seen(
      rocks.boulderStream(),
      forest({ bark: 'pine', x: 600, size: 2.3, path: false, trunks: 6, lift: -110 }),
      'clear',
    ),
    'gal-161-zima': seen(
      monuments.weatherStation({ storeys: 1 }),
      through('window', open({ behind: 'snowy', trees: 'none', ground: 'hill', front: 'none', x: 600 })),
      'winter',
    ),
  },
  162: {
    'gal-162-paun': seen(
      stones.mosaicPeacock(),
      fromAbove({ ground: 'sand', turn: 0, size: 1.18, hat: false }),
    ),
    'gal-162-koloni': seen(
      stones.portico({ count: 4 }),
      chamber({
        paint: 'chalk',
        ceiling: 'plaster',
        floor: 'slabs',
        day: 'both',
        depth: 0.4,
        at: 0.66,
        x: 0,
        size: 1.2,
        visitor: 200,
      }),
    ),
  },
  163: {
    'gal-163-tsarkva': seen(
      churches.openChurch({ wall: '#BFB096', band: '#A39A88' }),
      forest({ bark: 'oak', x: 640, size: 1.2, trunks: 9 }),
      'autumn',
    ),
    'gal-163-buki': seen(
      fields.branch('beech'),
      forest({ bark: 'beech', x: 420, size: 1.35, lift: 240, trunks: 7 }),
      'autumn',
    ),
  },
  164: {
    'gal-164-koloni': seen(
      together([stones.portico({ count: 5 }), 0, -40], [stones.spout({ head: false }), 0, 30, 0.62]),
      low({
        behind: 'town',
        x: 520,
        size: 1.1,
        horizon: 760,
        ground: 'stone',
        clouds: 2,
        front: 'roses',
        walker: [1000, 850, 1.7],
      }),
      'morning',
    ),
    'gal-164-amfora': seen(
      pots.pot('hydria', { clay: '#2B1F22', paint: '#D98A50', pattern: 'hunt' }),
      fromAbove({ ground: 'stone', turn: 66, size: 0.9, x: 560 }),
    ),
  },
  165: {
    'gal-165-pelikan': seen(
      animals.pelican(),
      through(
        'trees',
        open({ behind: 'river', trees: 'poplars', ground: 'lake', front: 'reeds', x: 560, size: 0.95 }),
      ),
      'gold',
    ),
    'gal-165-amfora': seen(
      pots.cargo(4),
      low({ behind: 'river', x: 700, size: 0.72, horizon: 700, ground: 'sand', clouds: 3, front: 'reeds' }),
      'morning',
    ),
    'gal-165-lodka': seen(
      vessels.fishingBoat(),
      valley({ fields: 'sea', behind: 'plain', x: 740, y: 600, size: 1.2, ledge: 'sand' }),
      'clear',
    ),
  },
  166: {
    'gal-166-nosiya': seen(
      dress.maiden({
        dress: '#6E1A16',
        apron: '#2B1F22',
        weave: 'motifs',
        head: 'flowers',
        hands: 'basket',
        seed: 17,
      }),
      open({
        behind: 'plain',
        trees: 'poplars',
        ground: 'wheat',
        front: 'wheat',
        x: 720,
        size: 1.25,
        walker: [200, 1010, 4.4],
      }),
      'gold',
    ),
    'gal-166-kale': outside(
      together(
        [fortresses.wall(340, { height: 64 }), 0],
        [fortresses.tower({ width: 90, height: 130 }), -110],
      ),
      'clear',
      { ...field, ground: 'meadow', front: 'grass' },
    ),
  },
  167: {
    'gal-167-ptitsa': seen(
      stones.mosaicRibbon(),
      fromAbove({ ground: 'stone', turn: 0, size: 1.3, x: 600, hat: [110, 800] }),
    ),
    'gal-167-osnovi': seen(
      stones.plan({ form: 'basilica' }),
      valley({ fields: 'meadows', behind: 'town', x: 700, y: 720, size: 1.9, river: false }),
      'clear',
    ),
  },
  168: {
    'gal-168-mechka': seen(
      beasts.bearFamily(),
      through(
        'cave',
        open({ behind: 'ridge', trees: 'firs', ground: 'meadow', front: 'none', x: 560, size: 0.95 }),
        560,
      ),
      'noon',
    ),
    'gal-168-kristal': seen(
      works.ore('#C4D8D0'),
      table({
        paint: 'night',
        wall: 'lamp',
        cloth: 'bare',
        x: 700,
        size: 0.95,
        near: [[treasures.minersLamp(), 320, 780, 0.8]],
      }),
    ),
    'gal-168-prilep': seen(
      small(animals.bat()),
      low({
        behind: 'cliffs',
        x: 700,
        size: 0.8,
        horizon: 760,
        lift: 330,
        clouds: 1,
        front: 'firs',
        near: [
          [animals.bat(), 330, 420, 0.9],
          [animals.bat(), 420, 270, 0.6],
        ],
        walker: [240, 1010, 4.4],
      }),
      'night',
    ),
  },
  169: {
    'gal-169-den': outside(monuments.observatory(), 'clear', { ...mountain, ground: 'meadow' }),
    'gal-169-polyani': seen(
      local.bagpipe(),
      low({
        behind: 'ridge',
        x: 800,
        size: 0.62,
        horizon: 690,
        lift: -90,
        clouds: 3,
        front: 'grass',
        near: [
          [animals.sheep(), 300, 720, 1.1],
          [animals.sheep(), 420, 740, 1.3],
          [animals.sheep(), 540, 722, 1.1],
          [animals.sheep(), 200, 746, 1.2],
        ],
      }),
      'gold',
    ),
  },
  170: {
    'gal-170-sveshti': seen(
      together(
        [sacred.oneCandle(), -170, 0, 0.9],
        [sacred.oneCandle(), 0, 0, 1],
        [sacred.oneCandle(), 170, 0, 0.9],
      ),
      fresco({ paint: 'night', x: 600, size: 1, neighbours: [], worn: 0 }),
    ),
    'gal-170-dzhamiya': seen(
      monuments.mosque(),
      street({ behind: 'town', walls: ['#F1DDAE', '#E3B48E', '#C9694A', '#DDAA52', '#EBD9AE'], size: 1.25 }),
      'gold',
    ),
  },
};
