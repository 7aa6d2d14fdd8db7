import { summit, summitSign } from '../../landscapes/summits';
import * as animals from '../../motifs/animals';
import * as churches from '../../motifs/churches';
import { together } from '../../motifs/figure';
import * as fortresses from '../../motifs/fortresses';
import * as household from '../../motifs/household';
import * as houses from '../../motifs/houses';
import * as monuments from '../../motifs/monuments';
import * as plants from '../../motifs/plants';
import * as rocks from '../../motifs/rocks';
import * as ruins from '../../motifs/ruins';
import * as treasures from '../../motifs/treasures';
import * as vessels from '../../motifs/vessels';
import { dig, field, firTree, flock, inCave, lake, mountain, town, village, woodland } from './lands';
import { outside, room, shown, type GalleryViews } from './view';

export const views: GalleryViews = {
  141: {
    'gal-141-kazan': room(treasures.still(), 'rose', { style: 'gallery', shown: 'plinth' }),
    'gal-141-roza': outside(plants.rosebush(), 'morning', {
      behind: 'snowy',
      trees: 'leaves',
      ground: 'roses',
      front: 'none',
      size: 0.8,
    }),
  },
  142: {
    'gal-142-steni': outside(rocks.massif('wall'), 'gold', { ...mountain, behind: 'none', size: 1.3 }),
    'gal-142-eleni': outside(animals.deer(), 'dawn', { ...mountain, behind: 'peaks', size: 0.7 }),
  },
  143: {
    'gal-143-most': outside(monuments.bridge({ width: 280, arches: 1, hump: 40, height: 46 }), 'dawn', {
      ...lake,
      behind: 'village',
      front: 'leaves',
    }),
    'gal-143-porta': outside(household.yardGate(), 'gold', { ...village, behind: 'ridge', ground: 'square' }),
    'gal-143-gostna': room(treasures.lowBench(), 'indigo', {
      near: [[treasures.carpet({ seed: 41 }), 990, 640, 0.9]],
    }),
  },
  144: {
    'gal-144-amfora': shown(treasures.amphora({ clay: '#D9A93A' }), 'plum', { style: 'gallery' }),
    'gal-144-top': shown(vessels.cannon(), 'forest', { style: 'gallery' }),
    'gal-144-zname': shown(treasures.banner(), 'madder', { style: 'panels' }),
  },
  145: {
    'gal-145-ochi': {
      figure: summitSign(),
      scene: summit({ form: 'twins', lakes: 2, snow: false, x: 620 }),
      hour: 'clear',
    },
    'gal-145-ski': outside(houses.mountainHut(), 'dusk', { ...mountain, behind: 'snowy' }),
  },
  146: {
    'gal-146-grad': outside(
      together(
        [houses.house({ width: 120, floors: 1 }), -160, -20, 0.7],
        [houses.house({ width: 120, floors: 1, wall: '#F7EBCB' }), 150, -16, 0.7],
        [houses.cottage(), 0, 8, 0.8],
      ),
      'dusk',
      { ...mountain, behind: 'village' },
    ),
    'gal-146-gora': outside(
      together([firTree(230), -130, -10], [firTree(270), 10], [firTree(210), 140, -6]),
      'winter',
      mountain,
    ),
  },
  147: {
    'gal-147-pisalishte': room(household.schoolDesk(), 'madder', { style: 'gallery', size: 0.9 }),
    'gal-147-ovtse': outside(flock(), 'morning', { ...woodland, behind: 'ridge', size: 0.9 }),
    'gal-147-parahod': outside(vessels.steamer(), 'sunset', { ...lake, behind: 'river', trees: 'none' }),
  },
  148: {
    'gal-148-stenopis': inCave(treasures.transfigurationFresco(), {
      tone: 'amber',
      light: 'lamp',
      stones: 0,
      size: 1.2,
    }),
    'gal-148-lilii': outside(plants.lilyPads(), 'clear', { ...lake, behind: 'cliffs', size: 0.9 }),
  },
  149: {
    'gal-149-kladenets': outside(household.well(), 'gold', { ...woodland, behind: 'cliffs', size: 0.85 }),
    'gal-149-ovtse': outside(flock(), 'dawn', { ...woodland, behind: 'cliffs', trees: 'poplars', size: 0.9 }),
  },
  150: {
    'gal-150-tsarkva': outside(ruins.foundations({ columns: 1, apse: true }), 'morning', {
      ...dig,
      behind: 'cliffs',
      trees: 'leaves',
    }),
    'gal-150-stomna': shown(treasures.jug({ metal: '#A8533A', cut: '#E0A070', band: '#5A3628' }), 'sand', {
      style: 'vault',
    }),
  },
  151: {
    'gal-151-kabinet': room(household.schoolDesk(), 'forest', { style: 'gallery', size: 0.9 }),
    'gal-151-slanchogled': outside(plants.sunflower(220), 'clear', { ...field, size: 0.9 }),
  },
  152: {
    'gal-152-most': outside(monuments.bridge({ width: 440, arches: 4, hump: 16, height: 66 }), 'gold', {
      ...lake,
      behind: 'town',
    }),
    'gal-152-pyasak': shown(household.sandTray(), 'madder', { style: 'panels' }),
  },
  153: {
    'gal-153-pechka': room(household.fireplace(), 'rose'),
    'gal-153-kon': outside(animals.horse(), 'sunset', { ...field, size: 0.6 }),
  },
  154: {
    'gal-154-sofra': room(household.feast(), 'madder'),
    'gal-154-kashta': outside(
      houses.house({ width: 180, floors: 1, wall: '#F1DDAE', gallery: true, vine: true }),
      'autumn',
      { ...village, ground: 'square' },
    ),
  },
  155: {
    'gal-155-zima': {
      figure: monuments.weatherStation({ storeys: 1 }),
      scene: summit({ form: 'pyramid', snow: true, clouds: true, x: 600 }),
      hour: 'winter',
    },
    'gal-155-ezera': {
      figure: summitSign(),
      scene: summit({ form: 'pyramid', lakes: 3, snow: false, x: 640 }),
      hour: 'gold',
    },
  },
  156: {
    'gal-156-zname': shown(treasures.banner({ cloth: '#3D5A42' }), 'sand', { style: 'gallery' }),
    'gal-156-radetski': outside(vessels.steamer(), 'dawn', { ...lake, behind: 'river' }),
    'gal-156-sveshti': shown(household.candles(), 'plum', { style: 'vault' }),
  },
  157: {
    'gal-157-teleskop': outside(treasures.telescope(), 'morning', {
      ...woodland,
      behind: 'cliffs',
      ground: 'hill',
      size: 0.8,
    }),
    'gal-157-shtarkel': outside(animals.stork(), 'clear', { ...lake, behind: 'cliffs', size: 0.8 }),
  },
  158: {
    'gal-158-baraban': shown(treasures.drum(), 'forest', { style: 'gallery' }),
    'gal-158-blato': outside(plants.lilyPads(), 'gold', { ...lake, size: 0.9 }),
  },
  159: {
    'gal-159-mechka': outside(animals.bear(), 'autumn', { ...woodland, size: 0.7 }),
    'gal-159-krepost': outside(
      together(
        [fortresses.wall(330, { height: 60, ruined: true }), 0],
        [fortresses.tower({ width: 80, height: 100, top: 'ruin' }), 100],
      ),
      'gold',
      { ...woodland, ground: 'hill' },
    ),
  },
  160: {
    'gal-160-aleko': shown(treasures.bayGanyo(), 'forest', { style: 'panels' }),
    'gal-160-esen': outside(houses.mountainHut(), 'autumn', { ...mountain, x: 720 }),
  },
  161: {
    'gal-161-kamani': outside(rocks.boulders(), 'clear', { ...mountain, ground: 'steppe' }),
    'gal-161-zima': {
      figure: monuments.weatherStation({ storeys: 2 }),
      scene: summit({ form: 'dome', snow: true, x: 600, size: 1.2 }),
      hour: 'winter',
    },
  },
  162: {
    'gal-162-paun': shown(animals.peacock(), 'ochre', { style: 'ruin', shown: 'wall', size: 1.05 }),
    'gal-162-koloni': room(ruins.colonnade({ count: 5, width: 320, height: 160 }), 'sand', {
      style: 'ruin',
      size: 1.2,
    }),
  },
  163: {
    'gal-163-tsarkva': outside(churches.openChurch(), 'gold', woodland),
    'gal-163-buki': outside(
      together(
        [plants.tree({ height: 250, width: 190 }), -130],
        [plants.tree({ height: 290, width: 210 }), 80, 6],
      ),
      'clear',
      woodland,
    ),
  },
  164: {
    'gal-164-koloni': room(ruins.colonnade({ count: 4, width: 260, height: 160, lintel: false }), 'rose', {
      style: 'ruin',
      size: 1.2,
    }),
    'gal-164-amfora': shown(treasures.amphora({ clay: '#C9694A' }), 'forest', { style: 'ruin' }),
  },
  165: {
    'gal-165-pelikan': outside(animals.pelican(), 'morning', { ...lake, behind: 'river', size: 0.8 }),
    'gal-165-amfora': shown(treasures.amphora(), 'madder', { style: 'ruin' }),
    'gal-165-lodka': outside(vessels.fishingBoat('#3C5F86'), 'gold', { ...lake, behind: 'river', size: 0.8 }),
  },
  166: {
    'gal-166-nosiya': shown(household.costume({ cloth: '#8E2F26', seed: 33 }), 'indigo', { style: 'panels' }),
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
    'gal-167-ptitsa': shown(treasures.mosaicBird(), 'rose', { style: 'ruin', shown: 'floor', size: 1.3 }),
    'gal-167-osnovi': outside(ruins.foundations({ columns: 4, apse: true }), 'clear', {
      ...dig,
      behind: 'town',
      trees: 'none',
    }),
  },
  168: {
    'gal-168-mechka': inCave(animals.bear(), { tone: 'amber', light: 'mouth', stones: 6, size: 0.8 }),
    'gal-168-kristal': shown(treasures.crystal({ tone: '#E3C79A' }), 'plum', { style: 'gallery' }),
    'gal-168-prilep': inCave(animals.bat(), { tone: 'rose', light: 'mouth', lift: 200, stones: 8 }),
  },
  169: {
    'gal-169-den': outside(monuments.observatory(), 'clear', { ...mountain, ground: 'meadow' }),
    'gal-169-polyani': outside(flock(), 'gold', { ...mountain, size: 0.9 }),
  },
  170: {
    'gal-170-sveshti': shown(household.candles(), 'indigo', { style: 'gallery' }),
    'gal-170-dzhamiya': outside(monuments.mosque(), 'gold', town),
  },
};
