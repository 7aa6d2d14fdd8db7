import type { Frame } from './landscapes';
import { cave } from './landscapes/caves';
import { hall } from './landscapes/halls';
import type { HourName } from './landscapes/hours';
import { open } from './landscapes/open';
import { street } from './landscapes/streets';
import type { Scene } from './landscapes/view';
import { together, type Figure } from './motifs/figure';
import { feast, fireplace } from './motifs/household';
import { house } from './motifs/houses';
import { rosebush, tree } from './motifs/plants';
import { barrel, coffeePots } from './motifs/treasures';

const wholeScene: Frame = [0, 0, 1200, 900];

/** The photos of the sample hotels and restaurants. */
export const venues: Readonly<Record<string, readonly [Scene, Figure, HourName, Frame]>> = {
  'guest-house': [
    open({
      behind: 'peaks',
      trees: 'firs',
      ground: 'meadow',
      front: 'grass',
      size: 1.15,
      near: [[rosebush(6), 250, 800, 1.3]],
    }),
    house({ width: 230, floors: 1, windowCount: 3, shutters: '#3F5A36', vine: true, ground: 84 }),
    'morning',
    wholeScene,
  ],
  'guest-house-garden': [
    open({ behind: 'peaks', trees: 'leaves', ground: 'meadow', front: 'roses' }),
    together([tree({ height: 380, width: 330 }), -130], [feast(), 90, 20, 0.62]),
    'gold',
    wholeScene,
  ],
  'guest-house-hearth': [
    hall({ wall: 'madder', shown: 'room' }),
    together([fireplace(), -90], [coffeePots(), 190, 10, 0.5]),
    'noon',
    wholeScene,
  ],
  'guest-house-winter': [
    street({ behind: 'snowy', walls: ['#F1DDAE', '#E3B48E', '#F7EBCB', '#DDAA52', '#9DB0A0'] }),
    house({ width: 200, floors: 1, oriel: true }),
    'winter',
    wholeScene,
  ],
  tavern: [
    street({
      behind: 'snowy',
      walls: ['#F7EBCB', '#C9694A', '#DDAA52', '#F1DDAE', '#8E2F26'],
      near: [[feast(), 830, 850, 1.5]],
    }),
    house({ width: 220, floors: 1, gallery: true, vine: true, lit: 1 }),
    'dusk',
    wholeScene,
  ],
  'tavern-hearth': [
    hall({ wall: 'ochre', shown: 'room', near: [[feast(), 860, 850, 1.3]] }),
    fireplace(),
    'noon',
    wholeScene,
  ],
  'tavern-cellar': [
    cave({ tone: 'amber', light: 'lamp', stones: 0, size: 1.2 }),
    together([barrel(), -110], [barrel(), 110, 8]),
    'noon',
    wholeScene,
  ],
  hotel: [
    open({ behind: 'snowy', trees: 'firs', ground: 'square', front: 'firs', size: 1.2 }),
    house({ width: 340, floors: 3, windowCount: 6, wall: '#F1DDAE', shutters: '#8E2F26', lit: 0.5 }),
    'sunset',
    wholeScene,
  ],
  'hotel-view': [
    open({ behind: 'snowy', trees: 'firs', ground: 'lake', front: 'branch', size: 0.7 }),
    together([tree({}), -150], [tree({}), 140, 0, 0.8]),
    'dawn',
    wholeScene,
  ],
};
