import type { NamesOf } from '../names';

export const badges: NamesOf<'badges'> = {
  badges: {},
  types: {
    hero: { labelBg: 'Heroes' },
    visit: { labelBg: 'Places' },
    region: { labelBg: 'Regions' },
    points: { labelBg: 'Points' },
    secret: { labelBg: 'Secret' },
  },
  rarities: {},
};
