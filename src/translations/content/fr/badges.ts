import type { NamesOf } from '../names';

export const badges: NamesOf<'badges'> = {
  badges: {},
  types: {
    hero: { labelBg: 'Héros' },
    visit: { labelBg: 'Sites' },
    region: { labelBg: 'Régions' },
    points: { labelBg: 'Points' },
    secret: { labelBg: 'Secrets' },
  },
  rarities: {},
};
