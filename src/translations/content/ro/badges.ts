import type { NamesOf } from '../names';

export const badges: NamesOf<'badges'> = {
  badges: {},
  types: {
    hero: { labelBg: 'Eroi' },
    visit: { labelBg: 'Obiective' },
    region: { labelBg: 'Regiuni' },
    points: { labelBg: 'Puncte' },
    secret: { labelBg: 'Secrete' },
  },
  rarities: {},
};
