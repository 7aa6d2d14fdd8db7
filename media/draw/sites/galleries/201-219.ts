import { waterfall } from '../../landscapes/gorges';
import { street } from '../../landscapes/streets';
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
import { firTree, flock, inCave, inGorge, mountain, steppe, town, village, woodland } from './lands';
import { outside, room, shown, type GalleryViews } from './view';

export const views: GalleryViews = {
  201: {
    'gal-201-zalez': outside(rocks.stonePillars(), 'sunset', { ...steppe, behind: 'plain', x: 700 }),
    'gal-201-riba': shown(animals.fish('#B99A74'), 'sea', { style: 'gallery' }),
  },
  202: {
    'gal-202-mechka': inCave(animals.bear({ coat: '#4A3628' }), {
      tone: 'moss',
      light: 'mouth',
      stones: 3,
      size: 0.8,
    }),
    'gal-202-sad': shown(treasures.jug({ metal: '#9C5B3A', cut: '#D99A68', band: '#3A2320' }), 'forest', {
      style: 'vault',
    }),
  },
  203: {
    'gal-203-gora': outside(
      together(
        [plants.tree({ height: 280, width: 190 }), -140],
        [plants.tree({ height: 250, width: 180 }), 20, 6],
        [plants.tree({ height: 270, width: 190 }), 160],
      ),
      'clear',
      { ...woodland, behind: 'cliffs' },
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
    'gal-204-smarchove': outside(
      together([firTree(250), -140, -6], [firTree(290), 0], [firTree(230), 140, -8]),
      'morning',
      mountain,
    ),
    'gal-204-zima': outside(rocks.boulders(), 'winter', mountain),
  },
  205: {
    'gal-205-ovtse': outside(flock(), 'gold', { ...mountain, behind: 'cliffs', size: 0.9 }),
    'gal-205-lyastovitsa': inGorge(
      together(
        [animals.swallow(), -130, 90, 0.8],
        [animals.swallow(), 40, 160, 0.6],
        [animals.swallow(), 140, 60, 0.7],
      ),
      'clear',
      { rock: 'white', gap: 0.7, floor: 'river', behind: 'ridge', size: 0.7, foot: 700 },
    ),
  },
  206: {
    'gal-206-izgrev': outside(rocks.rockTomb(), 'dawn', {
      ...steppe,
      x: 480,
      sky: { sun: [900, 300], beams: true },
    }),
    'gal-206-lira': shown(treasures.lyre(), 'rose', { style: 'ruin' }),
  },
  207: {
    'gal-207-kladenets': outside(household.well(), 'clear', {
      ...woodland,
      ground: 'steppe',
      front: 'grass',
      size: 0.85,
    }),
    'gal-207-sol': outside(household.saltHeaps(), 'gold', { ...steppe, ground: 'dig', front: 'none' }),
  },
  208: {
    'gal-208-apostoli': shown(
      together([treasures.icon({ robe: '#B99A74' }), -100], [treasures.icon({ robe: '#8A5A3C' }), 100]),
      'indigo',
      { style: 'vault', shown: 'wall', size: 1.3 },
    ),
    'gal-208-borove': outside(
      together([firTree(270), -130], [firTree(240), 20, -8], [firTree(280), 150]),
      'gold',
      mountain,
    ),
  },
  209: {
    'gal-209-elen': outside(animals.deer(), 'morning', { ...woodland, behind: 'ridge', size: 0.7 }),
    'gal-209-buki': outside(
      together(
        [plants.tree({ height: 260, width: 160 }), -170],
        [plants.tree({ height: 270, width: 160 }), 0, 4],
        [plants.tree({ height: 260, width: 160 }), 170],
      ),
      'gold',
      { ...woodland, behind: 'ridge' },
    ),
  },
  210: {
    'gal-210-venets': shown(treasures.wreath(), 'forest', { style: 'ruin' }),
    'gal-210-dzhamiya': outside(monuments.mosque(), 'morning', town),
  },
  211: {
    'gal-211-mogila': outside(ruins.moundTomb(), 'gold', { ...woodland, behind: 'snowy' }),
    'gal-211-kon': outside(animals.horse('#A8533A'), 'clear', { ...steppe, behind: 'snowy', size: 0.6 }),
  },
  212: {
    'gal-212-lik': shown(treasures.icon({ robe: '#6E4B33' }), 'rose', {
      style: 'vault',
      shown: 'wall',
      size: 1.3,
    }),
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
    'gal-213-georgi': shown(treasures.saintGeorge(), 'plum', { style: 'vault', shown: 'wall', size: 1.35 }),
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
    'gal-214-evangelie': shown(treasures.book({ letter: 'Е' }), 'ochre', { style: 'vault' }),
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
    'gal-215-kolona': room(ruins.colonnade({ count: 2, width: 150, height: 180, lintel: false }), 'madder', {
      style: 'vault',
      size: 1.1,
    }),
    'gal-215-prasten': shown(treasures.ring(), 'forest', { style: 'vault' }),
  },
  216: {
    'gal-216-kashta': {
      figure: houses.house({
        width: 190,
        floors: 1,
        wall: '#3C5F86',
        ornament: '#F7EBCB',
        yoke: true,
        ground: 50,
      }),
      scene: street({
        behind: 'none',
        walls: ['#DDAA52', '#8E2F26', '#F1DDAE', '#C9694A', '#84608A'],
        size: 1.2,
      }),
      hour: 'clear',
    },
    'gal-216-tavan': shown(treasures.carvedSun(), 'indigo', { style: 'panels', shown: 'wall', size: 1.05 }),
  },
  217: {
    'gal-217-roza': outside(plants.rosebush(), 'dawn', {
      behind: 'ridge',
      trees: 'none',
      ground: 'roses',
      front: 'none',
      size: 0.8,
    }),
    'gal-217-nosiya': shown(household.costume({ cloth: '#D8607A', seed: 52 }), 'forest', {
      style: 'gallery',
    }),
  },
  218: {
    'gal-218-dolap': room(household.cupboard(), 'forest', { size: 1.1 }),
    'gal-218-ovtse': outside(flock(), 'autumn', { ...village, size: 0.9 }),
  },
  219: {
    'gal-219-izvori': outside(rocks.hotSprings(), 'morning', mountain),
    'gal-219-nosiya': shown(household.costume({ cloth: '#5C3A5E', seed: 61 }), 'madder', {
      style: 'gallery',
    }),
  },
};
