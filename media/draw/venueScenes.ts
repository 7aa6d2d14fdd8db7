import type { SceneCrop } from './landscapes';
import { caveScene } from './landscapes/caveScene';
import { museumHallScene } from './landscapes/museumHallScene';
import type { HourName } from './landscapes/hourColors';
import { openLandScene } from './landscapes/openLand';
import { streetScene } from './landscapes/streets';
import type { Scene } from './landscapes/scene';
import { combineFigures, type FigureDrawing } from './motifs/figure';
import { laidLowTable, fireplace } from './motifs/household';
import { revivalHouse } from './motifs/houses';
import { rosebush, leafyTree } from './motifs/plants';
import { barrel, coffeePots } from './motifs/treasures';

const wholeScene: SceneCrop = [0, 0, 1200, 900];

/** The photos of the sample hotels and restaurants. */
export const venueScenes: Readonly<Record<string, readonly [Scene, FigureDrawing, HourName, SceneCrop]>> = {
  'guest-house': [
    openLandScene({
      behind: 'peaks',
      trees: 'firs',
      ground: 'meadow',
      front: 'grass',
      size: 1.15,
      near: [[rosebush(6), 250, 800, 1.3]],
    }),
    revivalHouse({ width: 230, floors: 1, windowCount: 3, shutters: '#3F5A36', vine: true, ground: 84 }),
    'morning',
    wholeScene,
  ],
  'guest-house-garden': [
    openLandScene({ behind: 'peaks', trees: 'leaves', ground: 'meadow', front: 'roses' }),
    combineFigures([leafyTree({ height: 380, width: 330 }), -130], [laidLowTable(), 90, 20, 0.62]),
    'gold',
    wholeScene,
  ],
  'guest-house-hearth': [
    museumHallScene({ wall: 'madder', placement: 'room' }),
    combineFigures([fireplace(), -90], [coffeePots(), 190, 10, 0.5]),
    'noon',
    wholeScene,
  ],
  'guest-house-winter': [
    streetScene({ behind: 'snowy', walls: ['#F1DDAE', '#E3B48E', '#F7EBCB', '#DDAA52', '#9DB0A0'] }),
    revivalHouse({ width: 200, floors: 1, oriel: true }),
    'winter',
    wholeScene,
  ],
  tavern: [
    streetScene({
      behind: 'snowy',
      walls: ['#F7EBCB', '#C9694A', '#DDAA52', '#F1DDAE', '#8E2F26'],
      near: [[laidLowTable(), 830, 850, 1.5]],
    }),
    revivalHouse({ width: 220, floors: 1, gallery: true, vine: true, lit: 1 }),
    'dusk',
    wholeScene,
  ],
  'tavern-hearth': [
    museumHallScene({ wall: 'ochre', placement: 'room', near: [[laidLowTable(), 860, 850, 1.3]] }),
    fireplace(),
    'noon',
    wholeScene,
  ],
  'tavern-cellar': [
    caveScene({ tone: 'amber', light: 'lamp', stones: 0, size: 1.2 }),
    combineFigures([barrel(), -110], [barrel(), 110, 8]),
    'noon',
    wholeScene,
  ],
  hotel: [
    openLandScene({ behind: 'snowy', trees: 'firs', ground: 'square', front: 'firs', size: 1.2 }),
    revivalHouse({ width: 340, floors: 3, windowCount: 6, wall: '#F1DDAE', shutters: '#8E2F26', lit: 0.5 }),
    'sunset',
    wholeScene,
  ],
  'hotel-view': [
    openLandScene({ behind: 'snowy', trees: 'firs', ground: 'lake', front: 'branch', size: 0.7 }),
    combineFigures([leafyTree({}), -150], [leafyTree({}), 140, 0, 0.8]),
    'dawn',
    wholeScene,
  ],
};
