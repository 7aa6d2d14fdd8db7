import { cave } from '../../landscapes/caves';
import { gorge } from '../../landscapes/gorges';
import * as animals from '../../motifs/animals';
import * as churches from '../../motifs/churches';
import { together } from '../../motifs/figure';
import * as household from '../../motifs/household';
import * as monuments from '../../motifs/monuments';
import * as rocks from '../../motifs/rocks';
import * as treasures from '../../motifs/treasures';
import * as vessels from '../../motifs/vessels';
import { outside, room, shown, type GalleryViews } from './view';

export const views: GalleryViews = {
  85: {
    '1-top-oradie': shown(vessels.cannon(), 'madder', { style: 'gallery' }),
    '2-foaye-muzej': room(together([monuments.lion(), 0]), 'sand', { style: 'gallery' }),
    '3-vtori-etaj-znamena': room(
      together([treasures.banner(), -130], [treasures.banner({ cloth: '#8E2F26' }), 130, 6]),
      'rose',
      { style: 'gallery', size: 1.1 },
    ),
    '4-pano-vastanie': shown(treasures.oath(), 'indigo', { style: 'gallery' }),
    '5-statua-vitrina': shown(household.bust(), 'forest', {
      style: 'gallery',
      sides: [treasures.helmet(), treasures.drum()],
    }),
    '6-dano-sekiri': shown(household.choppingBlock(), 'plum', { style: 'vault' }),
  },
  86: {
    'tunel-ekopyteka': {
      figure: animals.deer(),
      scene: cave({ tone: 'rose', light: 'mouth', stones: 0, size: 0.8 }),
      hour: 'noon',
    },
    'mostche-nad-rekata': {
      figure: monuments.footbridge(),
      scene: gorge({ rock: 'red', gap: 0.4, floor: 'river', behind: 'hills', foot: 690, size: 1.1 }),
      hour: 'gold',
    },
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
    'rekata-esen': {
      figure: animals.fish(),
      scene: gorge({
        rock: 'red',
        gap: 0.8,
        floor: 'river',
        behind: 'hills',
        foot: 800,
        size: 0.3,
        front: 'leaves',
      }),
      hour: 'autumn',
    },
  },
  88: {
    'fasada-den': outside(churches.mausoleum(), 'noon', {
      behind: 'none',
      trees: 'leaves',
      ground: 'square',
      front: 'roses',
      size: 1.25,
    }),
    vhod: outside(together([churches.mausoleum(), 0]), 'gold', {
      behind: 'town',
      trees: 'none',
      ground: 'meadow',
      front: 'leaves',
      size: 1.1,
    }),
    kupol: shown(treasures.churchDome(), 'ochre', { style: 'vault', shown: 'wall', size: 1.1 }),
    orydie: outside(vessels.cannon(), 'dusk', {
      behind: 'town',
      trees: 'none',
      ground: 'square',
      front: 'leaves',
      size: 0.75,
    }),
    sarkofag: room(household.sarcophagus(), 'madder', { style: 'vault' }),
    'ploshtad-vecher': outside(churches.mausoleum(), 'night', {
      behind: 'town',
      trees: 'none',
      ground: 'square',
      front: 'leaves',
    }),
  },
};
