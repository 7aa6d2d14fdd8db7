import * as churches from '../../motifs/churches';
import { together } from '../../motifs/figure';
import * as household from '../../motifs/household';
import * as houses from '../../motifs/houses';
import * as monuments from '../../motifs/monuments';
import { outside, room, shown, type GalleryViews } from './view';

const batak = () => churches.basilica({ width: 230, height: 70, gable: true });

export const views: GalleryViews = {
  97: {
    'pametnik-lav': outside(
      together([monuments.statue('speaker', { block: 110 }), 0], [monuments.lion(), 110, 8, 0.8]),
      'clear',
      { behind: 'snowy', trees: 'leaves', ground: 'square', front: 'roses' },
    ),
    chardak: outside(houses.house({ width: 200, floors: 1, jut: 0, ground: 44, gallery: true }), 'gold', {
      behind: 'none',
      trees: 'leaves',
      ground: 'meadow',
      front: 'roses',
      size: 1.2,
    }),
    rabotilnica: room(household.dyeWorks(), 'sand', { size: 1.1 }),
    paraklis: outside(churches.chapel({ wall: '#F7EBCB' }), 'dawn', {
      behind: 'snowy',
      trees: 'leaves',
      ground: 'meadow',
      front: 'branch',
    }),
    'staya-ognishte': room(household.fireplace(), 'ochre'),
  },
  98: {
    pametnik: outside(monuments.statue('speaker', { block: 160 }), 'sunset', {
      behind: 'village',
      trees: 'firs',
      ground: 'hill',
      front: 'firs',
      size: 1.15,
    }),
    'rodna-kashta': outside(
      houses.house({ width: 160, floors: 1, wall: '#F7EBCB', gallery: true, ground: 46 }),
      'morning',
      { behind: 'ridge', trees: 'leaves', ground: 'meadow', front: 'roses' },
    ),
    dantela: shown(household.lace(), 'rose', { style: 'panels' }),
    chin: room(household.schoolDesk(), 'forest', { size: 0.9 }),
    balkan: outside(together([houses.cottage(), -110], [houses.cottage({ timber: false }), 100, 8]), 'dusk', {
      behind: 'snowy',
      trees: 'firs',
      ground: 'meadow',
      front: 'firs',
    }),
  },
  104: {
    tsarkva: outside(batak(), 'clear', {
      behind: 'village',
      trees: 'firs',
      ground: 'meadow',
      front: 'firs',
      size: 1.1,
    }),
    steni: outside(batak(), 'storm', {
      behind: 'none',
      trees: 'firs',
      ground: 'square',
      front: 'none',
      size: 1.3,
    }),
    vrata: outside(household.yardGate(), 'gold', {
      behind: 'ridge',
      trees: 'firs',
      ground: 'square',
      front: 'leaves',
    }),
    kladenec: room(household.well(), 'sand', { style: 'vault', size: 0.8 }),
    sveshti: shown(household.candles(), 'indigo', { style: 'vault' }),
    'Screenshot from 2026-03-15 10-38-44': outside(
      together([batak(), 0], [household.well(), 200, 14, 0.5]),
      'dawn',
      { behind: 'ridge', trees: 'firs', ground: 'meadow', front: 'roses' },
    ),
  },
};
