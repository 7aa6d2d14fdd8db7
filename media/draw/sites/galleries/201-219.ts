/*
 * Builds the gallery pictures for numbers 201 to 219, two for each number, in a table keyed by
 * number and then by string id. Each entry joins a figure with a setting: createView receives a
 * ready-made scene, while viewInOpenLand and viewInGorge receive the light word and a settings
 * object. Shared land presets from the lands module supply common settings, which single entries
 * adjust through spreads. The table is filled while the module loads, so an error thrown by one
 * motif or scene call stops the whole import. The export has the same name as the one for 171 to
 * 200, so code importing both by name must alias at least one.
 */
import { caveScene } from '../../landscapes/caveScene';
import { ceilingScene } from '../../landscapes/ceilingScene';
import { gorgeScene, waterfall } from '../../landscapes/gorges';
import { openLandScene } from '../../landscapes/openLand';
import {
  forestScene,
  lowViewScene,
  seabedScene,
  groundCrossSectionScene,
  stairwayScene,
  sceneThroughOpening,
} from '../../landscapes/viewpoints';
import { roomScene, churchInteriorScene } from '../../landscapes/rooms';
import { fromAboveScene, tableScene } from '../../landscapes/tables';
import { frescoScene, nicheScene, showcaseScene } from '../../landscapes/walls';
import * as animals from '../../motifs/animals';
import * as churches from '../../motifs/churches';
import { markAsSmallFigure, combineFigures } from '../../motifs/figure';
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
import { marbleApostles } from '../../motifs/local';
import * as monuments from '../../motifs/monuments';
import * as plants from '../../motifs/plants';
import * as rocks from '../../motifs/rocks';
import * as treasures from '../../motifs/treasures';
import { firTree, sheepFlock, viewInGorge, mountainLand, steppeLand, villageLand } from './lands';
import { type GalleryViews, viewInOpenLand, createView } from './createView';

/**
 * Spreads are shallow: in 'gal-206-izgrev' the sky object replaces any sky in steppeLand as a
 * whole, without merging its fields. That entry nests sun and beams under sky, whereas
 * lowViewScene in 'gal-206-lira' takes them at the top level. 'gal-204-zima' passes mountainLand
 * itself, not a copy, so editing that preset changes this picture as well as those that spread it.
 * Room scenes use small x values such as 0.2 and -0.2, unlike the hundreds given to other scenes.
 * The light word is left out for most enclosed settings, but 'gal-217-roza', drawn with
 * fromAboveScene, passes 'dawn'.
 */
export const galleryViews: GalleryViews = {
  201: {
    'gal-201-zalez': viewInOpenLand(rocks.stonePillars(), 'sunset', {
      ...steppeLand,
      behind: 'plain',
      x: 700,
    }),
    'gal-201-riba': createView(
      beasts.troutShoal(4, '#8FA09A'),
      seabedScene({ x: 560, near: [[rocks.stonePillars(), 880, 830, 0.9]] }),
    ),
  },
  202: {
    'gal-202-mechka': createView(
      beasts.standingBear(),
      sceneThroughOpening(
        'cave',
        openLandScene({
          behind: 'hills',
          trees: 'leaves',
          ground: 'meadow',
          front: 'none',
          x: 660,
          size: 1.1,
        }),
        660,
      ),
      'noon',
    ),
    'gal-202-sad': createView(
      pots.potteryVessel('early', { pattern: 'net', clay: '#6E4A3A', paint: '#E3B48E' }),
      caveScene({ tone: 'moss', light: 'shafts', stones: 5, size: 0.85 }),
    ),
  },
  203: {
    'gal-203-gora': createView(
      works.hikingSignpost(['Скакля', 'Враца']),
      forestScene({ bark: 'beech', x: 700, size: 0.8, trunks: 8 }),
      'clear',
    ),
    'gal-203-esen': viewInGorge(waterfall('thread'), 'autumn', {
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
    'gal-204-smarchove': createView(
      fields.overhangingBranch('cone'),
      sceneThroughOpening(
        'trees',
        openLandScene({ behind: 'ridge', trees: 'firs', ground: 'meadow', front: 'none', x: 430, size: 1.3 }),
      ),
      'morning',
    ),
    'gal-204-zima': viewInOpenLand(rocks.boulderField(), 'winter', mountainLand),
  },
  205: {
    'gal-205-ovtse': createView(
      sheepFlock(),
      sceneThroughOpening(
        'arch',
        openLandScene({
          behind: 'cliffs',
          trees: 'firs',
          ground: 'meadow',
          front: 'none',
          x: 600,
          size: 1.1,
        }),
        600,
      ),
      'gold',
    ),
    'gal-205-lyastovitsa': createView(
      combineFigures(
        [animals.flyingSwallow(), -130, 90, 0.8],
        [animals.flyingSwallow(), 40, 160, 0.6],
        [animals.flyingSwallow(), 140, 60, 0.7],
      ),
      sceneThroughOpening(
        'cave',
        gorgeScene({ rock: 'white', gap: 0.6, floor: 'river', behind: 'ridge', foot: 480, size: 0.9 }),
        620,
      ),
      'clear',
    ),
  },
  206: {
    'gal-206-izgrev': viewInOpenLand(rocks.tatulTomb(), 'dawn', {
      ...steppeLand,
      x: 480,
      sky: { sun: [900, 300], beams: true },
    }),
    'gal-206-lira': createView(
      markAsSmallFigure(treasures.orpheusLyre()),
      lowViewScene({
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
    'gal-207-kladenets': createView(
      household.well(),
      groundCrossSectionScene({
        buried: [[stones.rockWellShaft(), 780, 860, 1]],
        behind: 'cliffs',
        x: 780,
        soil: 'grey',
        size: 0.8,
      }),
      'clear',
    ),
    'gal-207-sol': viewInOpenLand(household.saltHeaps(), 'gold', {
      ...steppeLand,
      ground: 'dig',
      front: 'none',
    }),
  },
  208: {
    'gal-208-apostoli': createView(
      marbleApostles(),
      showcaseScene({ paint: 'stone', x: 700, size: 1.05, others: [stones.columnCapital()] }),
    ),
    'gal-208-borove': createView(
      firTree(330),
      lowViewScene({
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
    'gal-209-elen': createView(
      beasts.stagWithAntlers({ coat: '#8A5A3C' }),
      lowViewScene({
        behind: 'ridge',
        x: 800,
        size: 0.85,
        horizon: 760,
        clouds: 3,
        front: 'leaves',
        near: [[fortresses.fortressWall(200, { ruined: true, height: 80 }), 360, 770, 1.2]],
        travellerPosition: [540, 850, 1.7],
      }),
      'morning',
    ),
    'gal-209-buki': createView(
      fortresses.fortressWall(280, { ruined: true, height: 70 }),
      forestScene({ bark: 'beech', x: 620, size: 1.15, trunks: 14 }),
      'gold',
    ),
  },
  210: {
    'gal-210-venets': createView(
      markAsSmallFigure(treasures.goldenWreath()),
      lowViewScene({
        behind: 'town',
        x: 520,
        size: 0.72,
        horizon: 690,
        ground: 'stone',
        clouds: 1,
        front: 'none',
        near: [[stones.inscribedSlab({ lines: ['ΝΙΚΗ'] }), 890, 860, 0.8]],
        travellerPosition: [150, 1010, 4.4],
      }),
      'gold',
    ),
    'gal-210-dzhamiya': createView(
      monuments.mosque(),
      sceneThroughOpening(
        'arch',
        openLandScene({ behind: 'town', trees: 'none', ground: 'square', front: 'none', x: 600, size: 1.1 }),
        600,
      ),
      'morning',
    ),
  },
  211: {
    'gal-211-mogila': createView(
      plants.leafyTree({ height: 150, width: 130 }),
      groundCrossSectionScene({
        buried: [[stones.tombCorridor(), 520, 870, 1.05]],
        behind: 'snowy',
        x: 560,
        size: 0.9,
        soil: 'brown',
      }),
      'gold',
    ),
    'gal-211-kon': createView(
      combineFigures(
        [beasts.horseHead('#A8533A'), -110],
        [beasts.horseHead('#3A2A26', '#14100F'), 120, 0, 0.9],
      ),
      frescoScene({ paint: 'ochre', x: 600, size: 1.1, neighbours: [], worn: 4 }),
    ),
  },
  212: {
    'gal-212-lik': createView(
      sacred.paintedSaintFace({ beard: 'long', robe: '#6E4B33', hair: '#2B1F22', ground: '#C9A25A' }),
      frescoScene({ paint: 'stone', x: 700, size: 1.1, neighbours: ['#6C4A4A', '#3C5A6E'], worn: 9 }),
    ),
    'gal-212-vodopad': viewInGorge(waterfall('veil'), 'clear', {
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
    'gal-213-georgi': createView(
      treasures.saintGeorgeIcon(),
      nicheScene({
        wall: 'lime',
        x: 700,
        size: 1.05,
        near: [[sacred.iconLamp('#3F7A62'), 330, 420, 1]],
        visitor: true,
      }),
    ),
    'gal-213-noshtem': viewInOpenLand(
      combineFigures(
        [churches.monasteryWing({ width: 220, storeys: 2, bays: 6, timber: true }), 50],
        [churches.domedChurch({ domes: 1 }), -110, 4, 0.7],
      ),
      'night',
      { ...mountainLand, ground: 'crag' },
    ),
  },
  214: {
    'gal-214-evangelie': createView(
      pages.leatherBook({ cover: '#8A6A24', mark: 'cross' }),
      tableScene({ paint: 'forest', cloth: 'red', wall: 'window', hour: 'morning', x: 420, size: 0.95 }),
    ),
    'gal-214-riba': viewInGorge(animals.leapingTrout(), 'gold', {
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
    'gal-215-kolona': createView(
      stones.omurtagColumn(),
      churchInteriorScene({ paint: 'lime', eye: [600, 450], chandelier: false, travellerX: 830, size: 1.05 }),
    ),
    'gal-215-prasten': createView(
      treasures.goldenSealRing(),
      fromAboveScene({
        ground: 'linen',
        turn: 20,
        size: 0.85,
        x: 640,
        near: [[pages.manuscriptPage({ letter: 'К' }), 200, 420, 1, -14]],
      }),
    ),
  },
  216: {
    'gal-216-kashta': createView(
      houses.revivalHouse({
        width: 190,
        floors: 1,
        wall: '#3C5F86',
        ornament: '#F7EBCB',
        yoke: true,
        ground: 50,
      }),
      stairwayScene({ wall: 'lime', x: 600, behind: 'town', size: 1.3 }),
      'clear',
    ),
    'gal-216-tavan': createView(treasures.carvedCeilingSun(), ceilingScene({ paint: 'sky', far: 0.56 })),
  },
  217: {
    'gal-217-roza': createView(
      fields.roseCloseUp({ color: '#D8607A' }),
      fromAboveScene({
        ground: 'grass',
        turn: 40,
        size: 0.95,
        x: 600,
        near: [
          [fields.roseCloseUp({ color: '#E99AAA' }), 190, 230, 0.6, -50],
          [fields.roseCloseUp(), 1000, 240, 0.5, 120],
        ],
        hat: [1080, 790],
      }),
      'dawn',
    ),
    'gal-217-nosiya': createView(
      dress.womanInCostume({
        head: 'flowers',
        dress: '#8E2F4A',
        apron: '#F1DDAE',
        weave: 'motifs',
        hands: 'basket',
        seed: 9,
      }),
      openLandScene({
        behind: 'ridge',
        trees: 'none',
        ground: 'roses',
        front: 'none',
        x: 460,
        size: 1.3,
        travellerPosition: [1000, 1010, 4.4],
      }),
      'morning',
    ),
  },
  218: {
    'gal-218-dolap': createView(
      dress.openWardrobe(),
      roomScene({
        paint: 'oak',
        eye: [360, 380],
        x: 0.2,
        depth: 0.6,
        windowSide: 'left',
        farWall: 'bare',
        ceiling: 'boards',
        size: 1.2,
        travellerX: 170,
      }),
    ),
    'gal-218-ovtse': viewInOpenLand(sheepFlock(), 'autumn', { ...villageLand, size: 0.9 }),
  },
  219: {
    'gal-219-izvori': createView(
      stones.hotSpringTrough(),
      lowViewScene({
        behind: 'ridge',
        x: 440,
        size: 0.95,
        horizon: 760,
        ground: 'stone',
        clouds: 1,
        front: 'firs',
      }),
      'winter',
    ),
    'gal-219-nosiya': createView(
      dress.womanInCostume({
        dress: '#2B1F22',
        apron: '#5C3A5E',
        weave: 'stripes',
        head: 'coins',
        hands: 'spindle',
      }),
      roomScene({
        paint: 'clay',
        eye: [760, 380],
        x: -0.2,
        nearness: 0.82,
        depth: 0.5,
        windowSide: 'right',
        ceiling: 'boards',
        near: [[works.spinningWheel(), 820, 850, 0.85]],
        travellerX: 1100,
      }),
    ),
  },
};
