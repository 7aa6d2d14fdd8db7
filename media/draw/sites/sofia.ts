import { cave } from '../landscapes/caves';
import { gorge } from '../landscapes/gorges';
import { open } from '../landscapes/open';
import { summit } from '../landscapes/summits';
import * as churches from '../motifs/churches';
import { beside, together } from '../motifs/figure';
import * as houses from '../motifs/houses';
import * as local from '../motifs/local';
import * as monuments from '../motifs/monuments';
import * as plants from '../motifs/plants';
import * as rocks from '../motifs/rocks';
import * as ruins from '../motifs/ruins';
import * as treasures from '../motifs/treasures';
import * as vessels from '../motifs/vessels';
import type { SiteMotifs } from './motif';

/** Sofia under Vitosha, Pernik and Tran. */
export const sofia: SiteMotifs = {
  86: {
    title: 'ЖДРЕЛОТО НА ЕРМА',
    place: 'ТРЪН · РЕКА ЕРМА',
    figure: monuments.footbridge(),
    emblem: together([rocks.narrowPass(), 0], [monuments.footbridge(), 0, -90, 0.5]),
    stamp: ['woods', 'madder', 'octagon'],
    hour: 'clear',
    scene: gorge({ rock: 'red', gap: 0.26, floor: 'river', behind: 'ridge', size: 1.2, foot: 640 }),
  },
  87: {
    title: 'ПОДЗЕМЕН РУДНИК',
    place: 'ПЕРНИК · ЧЕРНО ЗЛАТО',
    figure: rocks.mineMouth(),
    emblem: treasures.minersLamp(),
    stamp: ['rays', 'indigo', 'square'],
    hour: 'noon',
    scene: cave({
      tone: 'amber',
      light: 'lamp',
      floor: 'stone',
      stones: 0,
      size: 1.1,
      near: [
        [vessels.cart('#2B1F22'), 920, 830, 0.9],
        [treasures.minersLamp(), 250, 720, 0.4],
      ],
    }),
  },
  153: {
    title: 'ЕЛИН ПЕЛИН',
    place: 'БАЙЛОВО · 1877',
    figure: houses.cottage({ width: 180, timber: false }),
    emblem: beside(houses.cottage({ width: 180, timber: false }), plants.sunflower(170), 0.9),
    stamp: ['field', 'forest', 'scallop'],
    hour: 'gold',
    scene: open({
      behind: 'hills',
      trees: 'leaves',
      ground: 'wheat',
      front: 'none',
      near: [
        [local.stuckCart(), 480, 830, 0.85],
        [monuments.heroBust('elin-pelin'), 930, 800, 1.2],
      ],
      x: 400,
      size: 0.9,
      walker: [160, 810, 1.1],
      sky: { sun: [640, 170] },
    }),
  },
  156: {
    title: 'БОТЕВИТЕ ЧЕТНИЦИ',
    place: 'СКРАВЕНА · КОСТНИЦА',
    figure: together(
      [churches.chapel({ wall: '#E9DBB8' }), 0, 0, 1.4],
      [monuments.obelisk({ height: 170, crest: 'cross' }), 140, 2],
    ),
    stamp: ['woods', 'madder', 'octagon'],
    hour: 'dusk',
    scene: open({
      behind: 'ridge',
      trees: 'poplars',
      ground: 'meadow',
      front: 'none',
      x: 430,
      size: 0.95,
      near: [[local.rebelGrave(), 900, 826, 1.9]],
      sky: { sun: [260, 160] },
    }),
  },
  158: {
    title: 'ПЪРВИЯТ ВОЙНИШКИ ПАМЕТНИК',
    place: 'АЛДОМИРОВЦИ · 1885',
    figure: monuments.heroBust('soldier', 110),
    emblem: monuments.statue('soldier'),
    stamp: ['hills', 'forest', 'octagon'],
    hour: 'dawn',
    scene: open({
      behind: 'ridge',
      trees: 'none',
      ground: 'wheat',
      front: 'none',
      size: 1.6,
      sky: { sun: [600, 200], beams: true },
    }),
  },
  160: {
    title: 'ХИЖА АЛЕКО',
    place: 'ВИТОША · ПОД ЧЕРНИ ВРЪХ',
    figure: houses.mountainHut(),
    stamp: ['peaks', 'indigo', 'scallop'],
    hour: 'winter',
    scene: open({
      behind: 'ridge',
      trees: 'firs',
      ground: 'meadow',
      front: 'firs',
      sky: { sun: [900, 190] },
    }),
  },
  161: {
    title: 'ЧЕРНИ ВРЪХ',
    place: 'ВИТОША · 2290 М',
    figure: monuments.weatherStation({ storeys: 2 }),
    emblem: together([rocks.boulders(), 0, 0, 0.8], [monuments.weatherStation({ storeys: 2 }), 0, -80, 0.8]),
    stamp: ['rays', 'madder', 'round'],
    hour: 'sunset',
    scene: summit({ form: 'dome', snow: false, x: 600, size: 1.2 }),
  },
  170: {
    title: 'СОФИЙСКА СИНАГОГА',
    place: 'СОФИЯ · 1909',
    figure: monuments.synagogue(),
    stamp: ['street', 'indigo', 'octagon'],
    hour: 'dusk',
    scene: open({
      behind: 'town',
      trees: 'none',
      ground: 'square',
      front: 'leaves',
      size: 1.1,
      sky: { sun: [940, 180] },
    }),
  },
  172: {
    title: 'АЛЕКСАНДЪР НЕВСКИ',
    place: 'СОФИЯ · 1912',
    figure: churches.cathedral(),
    stamp: ['hills', 'forest', 'round'],
    hour: 'morning',
    scene: open({
      behind: 'ridge',
      trees: 'leaves',
      ground: 'square',
      front: 'none',
      size: 1.2,
      sky: { sun: [220, 180], beams: true },
    }),
  },
  173: {
    title: 'СВЕТА НЕДЕЛЯ',
    place: 'СОФИЯ · КАТЕДРАЛА',
    figure: churches.domedChurch({ domes: 5, wall: '#E9DBB8', porch: true, roof: '#4E7A68', cut: '#9CC0A4' }),
    stamp: ['street', 'madder', 'square'],
    hour: 'clear',
    scene: open({
      behind: 'town',
      trees: 'none',
      ground: 'square',
      front: 'leaves',
      size: 1.05,
      sky: { sun: [270, 180] },
    }),
  },
  190: {
    title: 'АНТИЧНА СЕРДИКА',
    place: 'МОЯТ РИМ · IV ВЕК',
    figure: local.largo(),
    emblem: together(
      [ruins.foundations({ columns: 0 }), 0],
      [ruins.colonnade({ count: 3, width: 200, height: 150 }), 0, -20, 0.9],
    ),
    stamp: ['street', 'indigo', 'shield'],
    hour: 'clear',
    scene: open({
      behind: 'none',
      trees: 'none',
      ground: 'dig',
      front: 'none',
      size: 1.1,
      near: [
        [ruins.foundations({ columns: 3 }), 380, 846, 1.15],
        [local.glassDome(), 960, 800, 1.2],
      ],
      walker: [640, 850, 1.2],
      sky: { sun: [220, 170] },
    }),
  },
  191: {
    title: 'РОТОНДА СВЕТИ ГЕОРГИ',
    place: 'СОФИЯ · IV ВЕК',
    figure: churches.rotunda(),
    stamp: ['rays', 'madder', 'shield'],
    hour: 'gold',
    scene: open({
      behind: 'town',
      trees: 'none',
      ground: 'dig',
      front: 'none',
      size: 1.05,
      near: [[ruins.colonnade({ count: 3, width: 170, lintel: false }), 960, 830, 0.8]],
      sky: { sun: [250, 180] },
    }),
  },
  192: {
    title: 'СВЕТА СОФИЯ',
    place: 'ДАЛА ИМЕ НА СТОЛИЦАТА',
    figure: churches.brickBasilica(),
    stamp: ['hills', 'madder', 'octagon'],
    hour: 'sunset',
    scene: open({
      behind: 'ridge',
      trees: 'leaves',
      ground: 'meadow',
      front: 'leaves',
      near: [[monuments.lion(), 250, 800, 0.8]],
      x: 640,
      sky: { sun: [930, 210] },
    }),
  },
  199: {
    title: 'ЗНАМЕ НА МИРА',
    place: 'СОФИЯ · КАМБАНИТЕ 1979',
    figure: monuments.bellsOfPeace(),
    stamp: ['hills', 'indigo', 'octagon'],
    hour: 'clear',
    scene: open({
      behind: 'ridge',
      trees: 'leaves',
      ground: 'meadow',
      front: 'grass',
      size: 1.1,
      sky: { sun: [250, 190], birds: true },
    }),
  },
  204: {
    title: 'ЗЛАТНИТЕ МОСТОВЕ',
    place: 'ВИТОША · КАМЕННА РЕКА',
    figure: rocks.boulders(),
    stamp: ['woods', 'forest', 'shield'],
    hour: 'autumn',
    scene: open({
      behind: 'ridge',
      trees: 'firs',
      ground: 'steppe',
      front: 'firs',
      size: 1.15,
      sky: { sun: [880, 180] },
    }),
  },
  212: {
    title: 'ЗЕМЕНСКИ МАНАСТИР',
    place: 'ЗЕМЕН · XI ВЕК',
    figure: churches.cubeChurch(),
    stamp: ['woods', 'indigo', 'round'],
    hour: 'gold',
    scene: open({
      behind: 'ridge',
      trees: 'leaves',
      ground: 'meadow',
      front: 'leaves',
      size: 1,
      sky: { sun: [260, 200] },
    }),
  },
};
