import { march } from '../../cards/crowds';
import { cave } from '../../landscapes/caves';
import { gorge } from '../../landscapes/gorges';
import { open } from '../../landscapes/open';
import { closer, forest, low, section, stairway, through, valley, weather } from '../../landscapes/outlooks';
import { chamber, nave } from '../../landscapes/rooms';
import { street, yard } from '../../landscapes/streets';
import { cairn, summit } from '../../landscapes/summits';
import { fromAbove, table, workshop } from '../../landscapes/tables';
import { niche, showcase } from '../../landscapes/walls';
import * as animals from '../../motifs/animals';
import * as churches from '../../motifs/churches';
import { together } from '../../motifs/figure';
import * as beasts from '../../motifs/finds/beasts';
import * as coins from '../../motifs/finds/coins';
import * as dress from '../../motifs/finds/dress';
import * as hearths from '../../motifs/finds/hearths';
import * as pages from '../../motifs/finds/pages';
import * as pots from '../../motifs/finds/pots';
import * as sacred from '../../motifs/finds/sacred';
import * as stones from '../../motifs/finds/stones';
import * as works from '../../motifs/finds/works';
import * as fortresses from '../../motifs/fortresses';
import * as household from '../../motifs/household';
import * as houses from '../../motifs/houses';
import * as monuments from '../../motifs/monuments';
import * as plants from '../../motifs/plants';
import * as rocks from '../../motifs/rocks';
import * as treasures from '../../motifs/treasures';
import * as vessels from '../../motifs/vessels';
import { type GalleryViews, outside, room, seen } from './view';

export const views: GalleryViews = {
  61: {
    mechka: seen(
      beasts.risenBear('#5E4232'),
      showcase({ paint: 'forest', x: 430, size: 1.12, others: [beasts.stagHead(), beasts.soaring()] }),
    ),
    shlem: seen(
      treasures.helmet(),
      table({
        paint: 'stone',
        wall: 'lamp',
        cloth: 'red',
        x: 760,
        size: 0.9,
        near: [[works.arms(), 330, 780, 0.8]],
      }),
    ),
  },
  62: {
    porta: seen(
      household.yardGate(),
      street({ behind: 'hills', walls: ['#DDAA52', '#F1DDAE', '#9DB0A0', '#C9694A', '#F7EBCB'], size: 1 }),
      'gold',
    ),
    ikonostas: seen(sacred.royalDoors(), nave({ paint: 'plum', eye: [660, 470], size: 0.95, visitor: 330 })),
  },
  63: {
    rudnik: seen(
      rocks.mineMouth(),
      through('trees', gorge({ rock: 'brown', gap: 0.5, floor: 'road', behind: 'ridge', foot: 760 })),
      'autumn',
    ),
    hizha: seen(
      houses.mountainHut(),
      valley({ fields: 'forest', behind: 'ridge', river: false, x: 760, y: 600, size: 1.3 }),
      'morning',
    ),
  },
  64: {
    kula: seen(
      fortresses.tower({ width: 96, height: 260 }),
      yard({ storeys: 3, behind: 'snowy', size: 1.05 }),
      'clear',
    ),
    peshtera: seen(
      sacred.oneCandle(),
      through('cave', cave({ tone: 'amber', light: 'mouth', stones: 0, size: 0.62 }), 620),
    ),
    ikonostas: seen(
      sacred.gilded(household.iconostasis()),
      nave({
        paint: 'madder',
        rows: 'painted',
        eye: [600, 470],
        size: 1.75,
        chandelier: false,
        visitor: 860,
      }),
    ),
    elen: seen(
      beasts.stagHead(),
      forest({ bark: 'pine', x: 620, size: 1.25, lift: -180, path: false }),
      'morning',
    ),
  },
  65: {
    zalez: seen(
      rocks.sandPyramids(),
      low({ behind: 'ridge', x: 740, size: 1.05, horizon: 780, clouds: 2, front: 'grass' }),
      'sunset',
    ),
    krepost: outside(fortresses.wall(320, { ruined: true, height: 80 }), 'autumn', {
      behind: 'pyramids',
      trees: 'leaves',
      ground: 'meadow',
      front: 'leaves',
    }),
  },
  66: {
    hizha: outside(houses.mountainHut(), 'clear', {
      behind: 'snowy',
      trees: 'none',
      ground: 'lake',
      front: 'rocks',
    }),
    zima: seen(cairn(), weather('snow', summit({ form: 'wall', snow: true, x: 520, size: 0.7 })), 'winter'),
  },
  67: {
    pametnik: seen(
      monuments.heroBust('levski', 210),
      low({ behind: 'town', x: 380, size: 1, horizon: 790, clouds: 3, walker: [860, 850, 1.7] }),
      'gold',
    ),
    ustav: seen(
      pages.letter(),
      fromAbove({ ground: 'wool', turn: 9, size: 0.92, x: 560, near: [[works.arms(), 1010, 300, 0.8, 20]] }),
    ),
  },
  68: {
    ognishte: seen(
      hearths.hoodedHearth(),
      chamber({
        paint: 'oak',
        eye: [860, 420],
        depth: 0.6,
        x: -0.35,
        day: 'right',
        hour: 'winter',
        ceiling: 'beams',
        size: 1.1,
        near: [[household.feast(), 860, 880, 1]],
        visitor: 1090,
      }),
    ),
    darvo: outside(plants.bareTree(280), 'winter', {
      behind: 'hills',
      trees: 'none',
      ground: 'meadow',
      front: 'none',
    }),
  },
  69: {
    lampa: {
      figure: treasures.minersLamp(),
      scene: cave({ tone: 'blue', light: 'eyes', stones: 0, size: 0.7 }),
      hour: 'noon',
    },
    skali: {
      figure: rocks.naturalArch({ tone: 'white' }),
      scene: gorge({ rock: 'white', gap: 0.9, floor: 'river', behind: 'hills', foot: 740 }),
      hour: 'gold',
    },
  },
  70: {
    ptitsa: seen(
      beasts.soaring('#5A4A3C'),
      low({ behind: 'peaks', x: 520, size: 0.8, lift: 330, horizon: 800, clouds: 2, front: 'firs' }),
      'gold',
    ),
    mechka: seen(
      beasts.bearFamily(),
      showcase({ paint: 'sea', x: 640, size: 1.35, others: [beasts.doeAndFawn()] }),
    ),
  },
  71: {
    kupol: seen(treasures.churchDome(), fromAbove({ ground: 'heaven', turn: 0, size: 1.34, hat: false })),
    ikona: seen(
      treasures.motherOfGod(),
      niche({
        wall: 'stone',
        x: 520,
        size: 1.1,
        near: [
          [sacred.iconLamp('#2F6570'), 930, 450, 1.1],
          [sacred.candleStand(), 950, 890, 0.9],
        ],
        visitor: false,
      }),
    ),
  },
  72: {
    kana: seen(
      pots.pot('pitcher', { clay: '#6E3A26', glaze: '#C9A23A', pattern: 'drops', paint: '#4E7A68' }),
      table({ paint: 'forest', cloth: 'linen', x: 460, hour: 'autumn', size: 0.95, seed: 3 }),
    ),
    stan: seen(
      treasures.loom(),
      through('door', chamber({ paint: 'lime', day: 'left', x: 0, depth: 0.62, at: 0.7, size: 1.1 }), 620),
    ),
  },
  73: {
    kilim: seen(
      treasures.carpet({ seed: 52 }),
      fromAbove({ ground: 'boards', turn: 90, size: 1.5, hat: [1080, 120] }),
    ),
    ognishte: seen(
      hearths.breadOven(),
      chamber({
        paint: 'clay',
        eye: [420, 420],
        x: 0.35,
        day: 'left',
        ceiling: 'beams',
        depth: 0.56,
        size: 1.15,
        far: 'window',
        visitor: 190,
      }),
    ),
  },
  74: {
    moneti: seen(
      coins.spilledPot('#8A4A30', '#A9B0A4'),
      cave({ tone: 'rose', light: 'lamp', stones: 12, size: 1.05 }),
    ),
    ezero: seen(
      rocks.stoneLake(),
      through('cave', cave({ tone: 'amber', light: 'lamp', floor: 'water', stones: 10, size: 1 }), 600),
    ),
  },
  75: {
    ognishte: seen(
      hearths.hoodedHearth({ lime: '#DDAA52' }),
      chamber({
        paint: 'madder',
        x: 0,
        eye: [600, 360],
        depth: 0.5,
        day: 'both',
        hour: 'winter',
        floor: 'rug',
        ceiling: 'boards',
        size: 1.1,
        visitor: 250,
      }),
    ),
    chiniya: seen(
      treasures.plate(),
      table({
        paint: 'rose',
        cloth: 'striped',
        wall: 'shelf',
        x: 740,
        size: 0.9,
        near: [[pots.pot('stomna', { clay: '#C9A23A', glaze: '#4E7A68' }), 360, 778, 1.1]],
      }),
    ),
  },
  76: {
    ovtse: seen(
      beasts.ram(),
      low({
        behind: 'snowy',
        x: 820,
        size: 0.85,
        horizon: 760,
        clouds: 3,
        front: 'grass',
        near: [
          [animals.sheep(), 560, 790, 2.2],
          [animals.sheep(), 400, 770, 1.6],
          [animals.sheep(), 300, 790, 1.8],
        ],
      }),
      'clear',
    ),
    hizha: seen(
      works.signpost(['Ком', 'Емине']),
      low({
        behind: 'ridge',
        x: 440,
        size: 0.95,
        horizon: 760,
        clouds: 3,
        near: [[houses.mountainHut(), 930, 800, 0.75]],
        walker: [170, 1010, 4.6],
      }),
      'gold',
    ),
  },
  77: {
    pisalishte: seen(
      works.writingDesk(),
      chamber({
        paint: 'forest',
        eye: [300, 340],
        x: 0.15,
        at: 0.84,
        depth: 0.5,
        day: 'left',
        hour: 'night',
        far: 'window',
        size: 1.4,
        visitor: 1090,
      }),
    ),
    gramada: seen(
      rocks.boulders(),
      low({ behind: 'hills', x: 540, size: 0.85, horizon: 720, clouds: 2, front: 'grass' }),
      'storm',
    ),
  },
  78: {
    portret: seen(
      treasures.easel({ motif: 'girl' }),
      chamber({
        paint: 'rose',
        x: -0.2,
        eye: [760, 390],
        at: 0.78,
        day: 'right',
        ceiling: 'boards',
        size: 1.15,
        visitor: 980,
      }),
    ),
    boi: seen(
      works.palette0(),
      workshop({
        x: 440,
        tools: 'brushes',
        size: 0.9,
        near: [[treasures.easel({ motif: 'girl' }), 840, 690, 1.5]],
      }),
    ),
  },
  79: {
    ikonostas: seen(
      sacred.carvedVine({ bird: true }),
      nave({ paint: 'clay', rows: 'columns', eye: [760, 460], size: 1, lift: 40, visitor: 360 }),
    ),
    ikona: seen(
      treasures.motherOfGod(),
      nave({
        paint: 'indigo',
        rows: 'columns',
        eye: [480, 440],
        lift: 70,
        size: 0.95,
        chandelier: false,
        visitor: 850,
      }),
    ),
  },
  80: {
    nosiya: seen(
      dress.apron({ cloth: '#A8432C', seed: 14 }),
      fromAbove({
        ground: 'linen',
        turn: -6,
        size: 1.12,
        x: 540,
        near: [[coins.buckles(), 1020, 420, 0.72, 90]],
      }),
    ),
    sad: seen(
      together([houses.house({ width: 150, floors: 1 }), -80], [houses.cottage(), 110]),
      section({
        buried: [
          [pots.pot('early', { pattern: 'spirals', paint: '#F1DDAE', clay: '#8A4A34' }), 460, 840, 1.35],
          [pots.pot('bowl', { clay: '#C98A5C' }), 850, 830, 0.8],
        ],
        soil: 'grey',
      }),
      'gold',
    ),
  },
  81: {
    buki: outside(
      together(
        [plants.tree({ height: 270, width: 170 }), -140],
        [plants.tree({ height: 300, width: 180 }), 10, 6],
        [plants.tree({ height: 260, width: 160 }), 150],
      ),
      'gold',
      { behind: 'hills', trees: 'leaves', ground: 'lake', front: 'leaves' },
    ),
    pametnik: seen(
      monuments.obelisk({ height: 230, crest: 'cross' }),
      forest({ bark: 'beech', x: 640, size: 1.1 }),
      'autumn',
    ),
  },
  82: {
    zname: seen(
      works.flag({ cloth: '#3F5A36', text: 'СВОБОДА ИЛИ СМЪРТ' }),
      workshop({ x: 620, tools: 'skeins', hour: 'night', size: 1.15 }),
    ),
    kon: outside(animals.horse('#F1DDAE'), 'clear', {
      behind: 'village',
      trees: 'leaves',
      ground: 'square',
      front: 'roses',
      size: 0.85,
    }),
  },
  83: {
    zavesi: seen(
      rocks.stoneOrgan(),
      through('cave', cave({ tone: 'ice', light: 'lamp', stones: 14, size: 1.2 }), 560),
    ),
    sad: seen(
      pots.pot('urn', { broken: true, clay: '#A8633F', pattern: 'net' }),
      fromAbove({
        ground: 'stone',
        turn: 70,
        size: 0.85,
        x: 620,
        near: [[treasures.skull(), 190, 250, 0.7, -20]],
        hat: [1080, 780],
      }),
    ),
  },
  84: {
    delva: seen(
      fortresses.wall(260, { ruined: true, height: 90 }),
      section({
        buried: [
          [pots.pot('pithos', { pattern: 'waves' }), 380, 860, 1.2],
          [pots.pot('pithos', { clay: '#A8563A' }), 720, 860, 1],
        ],
        soil: 'brown',
        behind: 'ridge',
        size: 1.1,
      }),
      'clear',
    ),
    kula: outside(
      together(
        [fortresses.wall(280, { height: 60, wall: '#D8C49A' }), 30],
        [fortresses.tower({ width: 90, height: 170, wall: '#D8C49A' }), -90],
      ),
      'morning',
      { behind: 'ridge', trees: 'firs', ground: 'hill', front: 'firs' },
    ),
  },
  85: {
    '1-top-oradie': seen(
      vessels.cannon(),
      chamber({
        paint: 'madder',
        x: 0.1,
        eye: [440, 360],
        depth: 0.5,
        at: 0.82,
        day: 'both',
        ceiling: 'plaster',
        size: 1.35,
        near: [[works.flag({ cloth: '#3F5A36' }), 300, 690, 0.75]],
        visitor: 190,
      }),
    ),
    '2-foaye-muzej': room(together([monuments.lion(), 0]), 'sand', { style: 'gallery' }),
    '3-vtori-etaj-znamena': room(
      together([treasures.banner(), -130], [treasures.banner({ cloth: '#8E2F26' }), 130, 6]),
      'rose',
      { style: 'gallery', size: 1.1 },
    ),
    '4-pano-vastanie': seen(
      works.painting(
        together(
          [churches.basilica({ width: 200, height: 70, gable: true }), -120, -60, 0.8],
          [march('rebel', { count: 7, flag: '#3F5A36' }), 60],
        ),
      ),
      chamber({
        paint: 'indigo',
        hung: 0.28,
        x: 0,
        depth: 0.66,
        size: 1.9,
        day: 'none',
        ceiling: 'plaster',
        visitor: 330,
      }),
    ),
    '5-statua-vitrina': seen(
      monuments.heroBust('botev', 100),
      showcase({ paint: 'indigo', x: 720, size: 1.15, others: [works.arms(), pages.letter()] }),
    ),
    '6-dano-sekiri': seen(
      household.choppingBlock(),
      chamber({
        paint: 'stone',
        x: 0,
        at: 0.74,
        depth: 0.5,
        day: 'left',
        ceiling: 'plaster',
        floor: 'slabs',
        size: 0.85,
        visitor: 1000,
      }),
    ),
  },
  86: {
    'tunel-ekopyteka': seen(
      beasts.doeAndFawn(),
      through(
        'cave',
        open({ behind: 'cliffs', trees: 'leaves', ground: 'meadow', front: 'none', size: 0.8 }),
        560,
      ),
      'noon',
    ),
    'mostche-nad-rekata': seen(
      monuments.footbridge(),
      closer(
        gorge({ rock: 'red', gap: 0.3, floor: 'river', behind: 'hills', foot: 520, size: 1.3 }),
        1.35,
        [600, 560],
      ),
      'gold',
    ),
    'otvesni-skali': {
      figure: rocks.narrowPass({ tone: 'red' }),
      scene: gorge({ rock: 'red', gap: 0.2, floor: 'road', behind: 'ridge', size: 0.9 }),
      hour: 'noon',
    },
    'pogled-ot-ploshtadkata': outside(rocks.narrowPass({ tone: 'red' }), 'morning', {
      behind: 'ridge',
      trees: 'firs',
      ground: 'lake',
      front: 'rocks',
      size: 1.1,
    }),
    'rekata-esen': seen(
      beasts.shoal(5),
      low({
        behind: 'cliffs',
        x: 620,
        size: 0.8,
        horizon: 420,
        ground: 'water',
        clouds: 0,
        front: 'leaves',
        lift: -360,
        walker: [1040, 1010, 4.2],
      }),
      'autumn',
    ),
  },
  87: {
    lampa: seen(
      treasures.minersLamp(),
      niche({ wall: 'rock', x: 700, form: 'square', size: 0.95, light: '#FFE0A0' }),
    ),
    vagonetka: seen(
      vessels.cart('#2B1F22'),
      closer(cave({ tone: 'amber', light: 'lamp', stones: 0, size: 0.95 }), 1.45, [600, 620]),
    ),
    kon: seen(
      beasts.horseHead('#4A3428'),
      niche({ wall: 'rock', form: 'open', x: 480, size: 1.12, light: '#E8C890' }),
    ),
  },
  88: {
    'fasada-den': outside(churches.mausoleum(), 'noon', {
      behind: 'none',
      trees: 'leaves',
      ground: 'square',
      front: 'roses',
      size: 1.25,
    }),
    vhod: seen(churches.mausoleum(), stairway({ wall: 'lime', x: 600, behind: 'none', size: 1.3 }), 'gold'),
    kupol: seen(
      sacred.medallion({ beard: 'short', robe: '#8E2F26' }),
      fromAbove({ ground: 'heaven', turn: 0, size: 1.3, x: 640, hat: false }),
    ),
    orydie: seen(
      vessels.cannon(),
      low({
        behind: 'town',
        x: 430,
        size: 0.75,
        horizon: 730,
        ground: 'stone',
        clouds: 2,
        front: 'none',
        walker: [1000, 1010, 4.6],
      }),
      'dusk',
    ),
    sarkofag: seen(
      household.sarcophagus(),
      chamber({
        paint: 'madder',
        ceiling: 'vault',
        floor: 'slabs',
        x: 0,
        at: 0.78,
        depth: 0.44,
        day: 'none',
        size: 1.15,
        near: [
          [sacred.candleStand(), 210, 830, 0.8],
          [sacred.candleStand(), 990, 830, 0.8],
        ],
        visitor: 600,
      }),
    ),
    'ploshtad-vecher': outside(churches.mausoleum(), 'night', {
      behind: 'town',
      trees: 'none',
      ground: 'square',
      front: 'leaves',
    }),
  },
  89: {
    oradie: seen(
      works.muzzle(),
      open({ behind: 'hills', trees: 'leaves', ground: 'meadow', front: 'grass', x: 700, size: 1 }),
      'storm',
    ),
    baraban: seen(
      treasures.drum(),
      showcase({ paint: 'madder', x: 480, others: [works.arms(), treasures.helmet()] }),
    ),
  },
  90: {
    eskus: seen(
      stones.capital(),
      low({
        behind: 'plain',
        x: 380,
        size: 0.8,
        horizon: 730,
        clouds: 3,
        front: 'wheat',
        near: [[stones.portico({ count: 4 }), 920, 800, 0.6]],
      }),
      'sunset',
    ),
    moneti: seen(
      coins.coin('eagle', '#C4C4B4'),
      fromAbove({
        ground: 'sand',
        turn: -10,
        size: 0.7,
        x: 420,
        y: 420,
        near: [
          [coins.coin('emperor', '#B98A54'), 810, 560, 1.25, 14],
          [coins.coin('ship', '#C4C4B4'), 960, 230, 0.9, 30],
        ],
        hat: [110, 800],
      }),
    ),
  },
};
