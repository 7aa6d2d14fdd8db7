import type { NamesOf } from '../names';

export const badges: NamesOf<'badges'> = {
  badges: {},
  types: {
    hero: { labelBg: 'Ήρωες' },
    visit: { labelBg: 'Αξιοθέατα' },
    region: { labelBg: 'Περιοχές' },
    points: { labelBg: 'Πόντοι' },
    secret: { labelBg: 'Μυστικά' },
  },
  rarities: {},
};
