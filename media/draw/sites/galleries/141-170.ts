/*
 * Builds one lookup table of drawn views when the module loads, keyed by number and then by string
 * id. Motif functions produce a figure, sometimes several merged with combineFigures, and a
 * landscape function produces the scene around it. createView pairs the two and may take a closing
 * word such as 'gold' or 'winter', while viewInOpenLand takes the figure, that word and plain land
 * options instead of a ready scene. Scenes also nest: withWeather, sceneThroughOpening and
 * zoomIntoScene each receive a finished scene, so the inner one is evaluated first. Because these
 * are direct calls, not callbacks, an exception in one of them stops the import of the whole
 * table.
 */
import { openLandScene } from '../../landscapes/openLand';
import {
  zoomIntoScene,
  forestScene,
  lowViewScene,
  sceneThroughOpening,
  valleyScene,
  withWeather,
} from '../../landscapes/viewpoints';
import { roomScene } from '../../landscapes/rooms';
import { streetScene } from '../../landscapes/streets';
import { fromAboveScene, shelvesScene, tableScene } from '../../landscapes/tables';
import { frescoScene, nicheScene, showcaseScene } from '../../landscapes/walls';
import * as animals from '../../motifs/animals';
import * as churches from '../../motifs/churches';
import { markAsSmallFigure, combineFigures } from '../../motifs/figure';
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
import { wheatField, firTree, sheepFlock, lakeShore, mountainLand, villageLand, woodedLand } from './lands';
import { type GalleryViews, viewInOpenLand, createView } from './createView';

/**
 * Each id repeats its outer key, as 'gal-141-roza' does under 141, so moving an entry means
 * changing both. Land presets are spread first because later properties win: in 'gal-142-steni',
 * behind 'none' and size 1.3 replace whatever mountainLand holds, and the shared preset stays
 * unmodified. Where sceneThroughOpening wraps openLandScene and gets a third argument, that number
 * equals the inner x, such as 560 twice in 'gal-143-porta'; change them together. Room, wall,
 * table, shelf and from-above scenes omit createView's closing word, while rooms and tables may
 * set hour within their own options; the outdoor scenes supply the word.
 */
export const galleryViews: GalleryViews = {
  141: {
    'gal-141-kazan': createView(
      treasures.roseOilStill(),
      roomScene({
        paint: 'lime',
        eye: [780, 380],
        x: -0.2,
        depth: 0.52,
        nearness: 0.76,
        windowSide: 'left',
        hour: 'night',
        farWall: 'door',
        ceiling: 'beams',
        size: 1.15,
        near: [[fields.roseBasket(), 880, 850, 0.9]],
        travellerX: 1100,
      }),
    ),
    'gal-141-roza': createView(
      fields.roseBasket(),
      fromAboveScene({
        ground: 'linen',
        turn: 0,
        size: 0.95,
        x: 560,
        near: [[fields.roseCloseUp(), 1010, 300, 0.6, 60]],
      }),
    ),
  },
  142: {
    'gal-142-steni': viewInOpenLand(rocks.mountainFigure('wall'), 'gold', {
      ...mountainLand,
      behind: 'none',
      size: 1.3,
    }),
    'gal-142-eleni': createView(
      beasts.stagWithAntlers(),
      withWeather('mist', forestScene({ bark: 'pine', x: 680, size: 1.15, trunks: 7 })),
      'dawn',
    ),
  },
  143: {
    'gal-143-most': createView(
      monuments.stoneBridge({ width: 230, arches: 1, hump: 44, height: 60 }),
      lowViewScene({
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
    'gal-143-porta': createView(
      houses.revivalHouse({ width: 190, floors: 1, wall: '#3C5F86', gallery: true }),
      sceneThroughOpening(
        'door',
        openLandScene({
          behind: 'hills',
          trees: 'leaves',
          ground: 'square',
          front: 'roses',
          x: 560,
          size: 1.15,
        }),
        560,
      ),
      'gold',
    ),
    'gal-143-gostna': createView(
      treasures.benchByWindows(),
      roomScene({
        paint: 'indigo',
        eye: [600, 400],
        depth: 0.76,
        nearness: 0.78,
        x: 0,
        windowSide: 'none',
        hour: 'noon',
        ceiling: 'boards',
        floor: 'rug',
        size: 1.65,
        travellerX: 140,
      }),
    ),
  },
  144: {
    'gal-144-amfora': createView(
      pots.potteryVessel('krater', { clay: '#D9A93A', paint: '#8A6A24', pattern: 'hunt' }),
      showcaseScene({
        paint: 'madder',
        x: 560,
        size: 1.1,
        others: [treasures.stagRhyton(), treasures.troyanPlate()],
      }),
    ),
    'gal-144-top': createView(
      vessels.wheeledCannon(),
      roomScene({
        paint: 'chalk',
        eye: [820, 330],
        x: -0.15,
        depth: 0.42,
        nearness: 0.84,
        windowSide: 'right',
        ceiling: 'plaster',
        floor: 'slabs',
        size: 1.3,
        travellerX: 1090,
      }),
    ),
    'gal-144-zname': createView(
      combineFigures(
        [
          dress.womanInCostume({
            dress: '#3F5A36',
            apron: '#F1DDAE',
            weave: 'plain',
            head: 'braids',
            hands: 'down',
          }),
          -150,
        ],
        [works.flagOnPole({ cloth: '#3F5A36', text: 'СВОБОДА' }), 130, 10],
      ),
      openLandScene({
        behind: 'village',
        trees: 'none',
        ground: 'square',
        front: 'none',
        x: 600,
        size: 1.1,
        travellerPosition: [1060, 1010, 4.4],
      }),
      'morning',
    ),
  },
  145: {
    'gal-145-ochi': createView(
      rocks.boulderField(),
      valleyScene({
        fields: 'meadows',
        behind: 'peaks',
        x: 480,
        y: 470,
        size: 0.9,
        river: false,
        near: [[fields.mountainLakes(), 760, 690, 1]],
      }),
      'clear',
    ),
    'gal-145-ski': createView(
      combineFigures([works.skis(), 210, 20, 0.55], [houses.mountainHut(), -40]),
      lowViewScene({
        behind: 'snowy',
        x: 520,
        size: 0.95,
        horizon: 760,
        ground: 'snow',
        clouds: 2,
        front: 'none',
      }),
      'dusk',
    ),
  },
  146: {
    'gal-146-grad': createView(
      combineFigures(
        [houses.stoneRoofCottage(), -230, -16, 0.8],
        [houses.stoneRoofCottage(), -70, 6],
        [churches.longTownChurch({ width: 150, gable: true }), 110, -20, 0.9],
        [houses.stoneRoofCottage(), 270, 10, 0.9],
      ),
      valleyScene({ fields: 'forest', behind: 'ridge', x: 700, y: 590, size: 1.6, river: false }),
      'dusk',
    ),
    'gal-146-gora': createView(
      firTree(330),
      withWeather('snow', forestScene({ bark: 'pine', floor: 'snow', x: 520, size: 1, trunks: 8 })),
      'winter',
    ),
  },
  147: {
    'gal-147-pisalishte': createView(
      pages.openNotebook(),
      fromAboveScene({
        ground: 'boards',
        turn: -7,
        size: 1.05,
        x: 580,
        near: [[pages.inkwell(), 1060, 260, 0.8, 30]],
        hat: [110, 800],
      }),
    ),
    'gal-147-ovtse': createView(
      beasts.shepherdWithFlock({ count: 7 }),
      sceneThroughOpening(
        'trees',
        openLandScene({
          behind: 'ridge',
          trees: 'leaves',
          ground: 'meadow',
          front: 'none',
          x: 600,
          size: 1.2,
        }),
      ),
      'morning',
    ),
    'gal-147-parahod': createView(
      vessels.radetzkySteamer(),
      sceneThroughOpening(
        'window',
        openLandScene({ behind: 'river', trees: 'none', ground: 'lake', front: 'none', size: 1.1 }),
      ),
      'gold',
    ),
  },
  148: {
    'gal-148-stenopis': createView(
      sacred.lastSupperFresco(),
      nicheScene({ wall: 'rock', form: 'open', x: 640, size: 1.3 }),
    ),
    'gal-148-lilii': createView(
      fields.whiteWaterLily(),
      sceneThroughOpening(
        'cave',
        openLandScene({
          behind: 'cliffs',
          trees: 'leaves',
          ground: 'lake',
          front: 'none',
          x: 600,
          size: 1.2,
        }),
        600,
      ),
      'morning',
    ),
  },
  149: {
    'gal-149-kladenets': viewInOpenLand(household.well(), 'gold', {
      ...woodedLand,
      behind: 'cliffs',
      size: 0.85,
    }),
    'gal-149-ovtse': createView(
      sheepFlock(),
      sceneThroughOpening(
        'cave',
        openLandScene({ behind: 'river', trees: 'none', ground: 'meadow', front: 'none', x: 640, size: 1 }),
        640,
      ),
      'gold',
    ),
  },
  150: {
    'gal-150-tsarkva': createView(
      stones.ruinsFromAbove({ form: 'chapel', wall: '#CFC6B4' }),
      fromAboveScene({
        ground: 'grass',
        turn: 24,
        size: 0.95,
        x: 520,
        near: [[stones.ruinsFromAbove({ form: 'chapel', wall: '#BFB096' }), 1010, 210, 0.5, 24]],
      }),
    ),
    'gal-150-stomna': createView(
      pots.potteryVessel('stomna', { clay: '#B9683F' }),
      lowViewScene({
        behind: 'cliffs',
        x: 400,
        size: 0.62,
        horizon: 690,
        ground: 'stone',
        clouds: 2,
        front: 'rocks',
        near: [[fortresses.fortressWall(200, { ruined: true, height: 70 }), 900, 730, 1.3]],
      }),
      'noon',
    ),
  },
  151: {
    'gal-151-kabinet': createView(
      combineFigures([pages.newspaperPage('ЗЕМЕДЕЛСКО ЗНАМЕ'), 0], [pages.inkwell(), 220, 0, 0.9]),
      tableScene({
        paint: 'lime',
        hour: 'gold',
        cloth: 'bare',
        x: 740,
        size: 0.95,
        near: [[fields.wheatEars(), 360, 780, 0.7]],
      }),
    ),
    'gal-151-slanchogled': createView(
      fields.sunflowerHead(),
      lowViewScene({
        behind: 'plain',
        x: 430,
        size: 1.05,
        horizon: 780,
        ground: 'wheat',
        clouds: 3,
        front: 'none',
      }),
      'noon',
    ),
  },
  152: {
    'gal-152-most': createView(
      monuments.stoneBridge({ width: 420, arches: 3, hump: 20, height: 62 }),
      zoomIntoScene(
        openLandScene({ behind: 'town', trees: 'leaves', ground: 'lake', front: 'reeds', x: 600, size: 1.5 }),
        1,
        [600, 450],
      ),
      'gold',
    ),
    'gal-152-pyasak': createView(
      household.writingSandTray(),
      shelvesScene({
        paint: 'chalk',
        x: 520,
        things: [
          pages.schoolSlate(),
          pages.leatherBook({ cover: '#3C5F86', mark: 'sun' }),
          treasures.abacus(),
        ],
      }),
    ),
  },
  153: {
    'gal-153-pechka': createView(
      hearths.storytellerByFire(),
      roomScene({
        paint: 'stone',
        eye: [480, 420],
        x: 0.06,
        depth: 0.54,
        nearness: 0.78,
        windowSide: 'right',
        hour: 'night',
        ceiling: 'beams',
        size: 1.5,
        travellerX: 1100,
      }),
    ),
    'gal-153-kon': createView(
      beasts.grazingHorse('#5A3A28'),
      valleyScene({ fields: 'crops', behind: 'plain', x: 760, y: 690, size: 1.4, river: false }),
      'sunset',
    ),
  },
  154: {
    'gal-154-sofra': createView(
      hearths.laidTableFromAbove(),
      fromAboveScene({ ground: 'wool', turn: 0, size: 1.25, x: 560, hat: [1090, 110] }),
    ),
    'gal-154-kashta': viewInOpenLand(
      houses.revivalHouse({ width: 180, floors: 1, wall: '#F1DDAE', gallery: true, vine: true }),
      'autumn',
      { ...villageLand, ground: 'square' },
    ),
  },
  155: {
    'gal-155-zima': createView(
      monuments.weatherStation(),
      withWeather(
        'snow',
        lowViewScene({
          behind: 'snowy',
          x: 700,
          size: 0.85,
          horizon: 740,
          ground: 'snow',
          clouds: 0,
          front: 'none',
        }),
      ),
      'winter',
    ),
    'gal-155-ezera': createView(
      fields.mountainLakes(),
      valleyScene({
        fields: 'forest',
        behind: 'snowy',
        x: 470,
        y: 720,
        size: 1.9,
        river: false,
        side: 'right',
      }),
      'morning',
    ),
  },
  156: {
    'gal-156-zname': createView(
      works.flagOnPole({ cloth: '#3F5A36', text: 'СВОБОДА ИЛИ СМЪРТ' }),
      valleyScene({ fields: 'meadows', behind: 'ridge', x: 800, y: 840, size: 1.9, river: true }),
      'morning',
    ),
    'gal-156-radetski': createView(
      vessels.radetzkySteamer(),
      lowViewScene({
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
    'gal-156-sveshti': createView(
      sacred.candleStand(),
      sceneThroughOpening(
        'door',
        roomScene({
          paint: 'stone',
          ceiling: 'vault',
          floor: 'slabs',
          x: 0,
          depth: 0.6,
          nearness: 0.78,
          windowSide: 'none',
        }),
        600,
      ),
    ),
  },
  157: {
    'gal-157-teleskop': createView(
      works.telescopeOnTripod(),
      lowViewScene({
        behind: 'cliffs',
        x: 760,
        size: 0.78,
        horizon: 760,
        ground: 'stone',
        clouds: 2,
        front: 'rocks',
        near: [[beasts.soaringEagle(), 330, 330, 0.5]],
      }),
      'gold',
    ),
    'gal-157-shtarkel': createView(
      animals.stork(),
      lowViewScene({
        behind: 'cliffs',
        x: 420,
        size: 0.8,
        horizon: 560,
        ground: 'water',
        clouds: 1,
        front: 'reeds',
        lift: -180,
        travellerPosition: [1060, 1010, 4.6],
      }),
      'morning',
    ),
  },
  158: {
    'gal-158-baraban': createView(
      treasures.soldierDrum(),
      fromAboveScene({
        ground: 'grass',
        turn: -18,
        size: 0.8,
        x: 560,
        near: [[works.flagOnPole({ cloth: '#F4EBD2', sign: 'stripes' }), 980, 300, 0.62, 30]],
        hat: [110, 790],
      }),
    ),
    'gal-158-blato': viewInOpenLand(plants.waterLilies(), 'gold', { ...lakeShore, size: 0.9 }),
  },
  159: {
    'gal-159-mechka': createView(
      beasts.standingBear('#5A3E2E'),
      forestScene({ bark: 'oak', x: 660, size: 1.05, path: false }),
      'autumn',
    ),
    'gal-159-krepost': createView(
      fortresses.fortressWall(360, { ruined: true, height: 100 }),
      lowViewScene({
        behind: 'hills',
        x: 560,
        size: 1.15,
        horizon: 760,
        clouds: 4,
        front: 'grass',
        travellerPosition: [800, 850, 1.7],
      }),
      'gold',
    ),
  },
  160: {
    'gal-160-aleko': createView(
      treasures.bayGanyoBelongings(),
      roomScene({
        paint: 'oak',
        eye: [600, 380],
        x: 0.1,
        nearness: 0.82,
        depth: 0.5,
        windowSide: 'left',
        hour: 'winter',
        ceiling: 'beams',
        size: 0.95,
        travellerX: 230,
      }),
    ),
    'gal-160-esen': viewInOpenLand(houses.mountainHut(), 'autumn', { ...mountainLand, x: 720 }),
  },
  161: {
    'gal-161-kamani': createView(
      rocks.boulderRiver(),
      forestScene({ bark: 'pine', x: 600, size: 2.3, path: false, trunks: 6, lift: -110 }),
      'clear',
    ),
    'gal-161-zima': createView(
      monuments.weatherStation({ storeys: 1 }),
      sceneThroughOpening(
        'window',
        openLandScene({ behind: 'snowy', trees: 'none', ground: 'hill', front: 'none', x: 600 }),
      ),
      'winter',
    ),
  },
  162: {
    'gal-162-paun': createView(
      stones.mosaicPeacock(),
      fromAboveScene({ ground: 'sand', turn: 0, size: 1.18, hat: false }),
    ),
    'gal-162-koloni': createView(
      stones.columnsWithBeam({ count: 4 }),
      roomScene({
        paint: 'chalk',
        ceiling: 'plaster',
        floor: 'slabs',
        windowSide: 'both',
        depth: 0.4,
        nearness: 0.66,
        x: 0,
        size: 1.2,
        travellerX: 200,
      }),
    ),
  },
  163: {
    'gal-163-tsarkva': createView(
      churches.rooflessChurch({ wall: '#BFB096', band: '#A39A88' }),
      forestScene({ bark: 'oak', x: 640, size: 1.2, trunks: 9 }),
      'autumn',
    ),
    'gal-163-buki': createView(
      fields.overhangingBranch('beech'),
      forestScene({ bark: 'beech', x: 420, size: 1.35, lift: 240, trunks: 7 }),
      'autumn',
    ),
  },
  164: {
    'gal-164-koloni': createView(
      combineFigures(
        [stones.columnsWithBeam({ count: 5 }), 0, -40],
        [stones.lionHeadSpring({ head: false }), 0, 30, 0.62],
      ),
      lowViewScene({
        behind: 'town',
        x: 520,
        size: 1.1,
        horizon: 760,
        ground: 'stone',
        clouds: 2,
        front: 'roses',
        travellerPosition: [1000, 850, 1.7],
      }),
      'morning',
    ),
    'gal-164-amfora': createView(
      pots.potteryVessel('hydria', { clay: '#2B1F22', paint: '#D98A50', pattern: 'hunt' }),
      fromAboveScene({ ground: 'stone', turn: 66, size: 0.9, x: 560 }),
    ),
  },
  165: {
    'gal-165-pelikan': createView(
      animals.pelican(),
      sceneThroughOpening(
        'trees',
        openLandScene({
          behind: 'river',
          trees: 'poplars',
          ground: 'lake',
          front: 'reeds',
          x: 560,
          size: 0.95,
        }),
      ),
      'gold',
    ),
    'gal-165-amfora': createView(
      pots.amphoraCargo(4),
      lowViewScene({
        behind: 'river',
        x: 700,
        size: 0.72,
        horizon: 700,
        ground: 'sand',
        clouds: 3,
        front: 'reeds',
      }),
      'morning',
    ),
    'gal-165-lodka': createView(
      vessels.fishingBoat(),
      valleyScene({ fields: 'sea', behind: 'plain', x: 740, y: 600, size: 1.2, ledge: 'sand' }),
      'clear',
    ),
  },
  166: {
    'gal-166-nosiya': createView(
      dress.womanInCostume({
        dress: '#6E1A16',
        apron: '#2B1F22',
        weave: 'motifs',
        head: 'flowers',
        hands: 'basket',
        seed: 17,
      }),
      openLandScene({
        behind: 'plain',
        trees: 'poplars',
        ground: 'wheat',
        front: 'wheat',
        x: 720,
        size: 1.25,
        travellerPosition: [200, 1010, 4.4],
      }),
      'gold',
    ),
    'gal-166-kale': viewInOpenLand(
      combineFigures(
        [fortresses.fortressWall(340, { height: 64 }), 0],
        [fortresses.fortressTower({ width: 90, height: 130 }), -110],
      ),
      'clear',
      { ...wheatField, ground: 'meadow', front: 'grass' },
    ),
  },
  167: {
    'gal-167-ptitsa': createView(
      stones.mosaicRings(),
      fromAboveScene({ ground: 'stone', turn: 0, size: 1.3, x: 600, hat: [110, 800] }),
    ),
    'gal-167-osnovi': createView(
      stones.ruinsFromAbove({ form: 'basilica' }),
      valleyScene({ fields: 'meadows', behind: 'town', x: 700, y: 720, size: 1.9, river: false }),
      'clear',
    ),
  },
  168: {
    'gal-168-mechka': createView(
      beasts.bearWithCub(),
      sceneThroughOpening(
        'cave',
        openLandScene({
          behind: 'ridge',
          trees: 'firs',
          ground: 'meadow',
          front: 'none',
          x: 560,
          size: 0.95,
        }),
        560,
      ),
      'noon',
    ),
    'gal-168-kristal': createView(
      works.crystalsOnRock('#C4D8D0'),
      tableScene({
        paint: 'night',
        wall: 'lamp',
        cloth: 'bare',
        x: 700,
        size: 0.95,
        near: [[treasures.minersLamp(), 320, 780, 0.8]],
      }),
    ),
    'gal-168-prilep': createView(
      markAsSmallFigure(animals.bat()),
      lowViewScene({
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
        travellerPosition: [240, 1010, 4.4],
      }),
      'night',
    ),
  },
  169: {
    'gal-169-den': viewInOpenLand(monuments.observatory(), 'clear', { ...mountainLand, ground: 'meadow' }),
    'gal-169-polyani': createView(
      local.rhodopeBagpipe(),
      lowViewScene({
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
    'gal-170-sveshti': createView(
      combineFigures(
        [sacred.singleCandle(), -170, 0, 0.9],
        [sacred.singleCandle(), 0, 0, 1],
        [sacred.singleCandle(), 170, 0, 0.9],
      ),
      frescoScene({ paint: 'night', x: 600, size: 1, neighbours: [], worn: 0 }),
    ),
    'gal-170-dzhamiya': createView(
      monuments.mosque(),
      streetScene({
        behind: 'town',
        walls: ['#F1DDAE', '#E3B48E', '#C9694A', '#DDAA52', '#EBD9AE'],
        size: 1.25,
      }),
      'gold',
    ),
  },
};
