import type { NamesOf } from '../names';

export const badges: NamesOf<'badges'> = {
  badges: {},
  types: {
    hero: { labelBg: 'Héroes' },
    visit: { labelBg: 'Sitios' },
    region: { labelBg: 'Regiones' },
    points: { labelBg: 'Puntos' },
    secret: { labelBg: 'Secretas' },
  },
  rarities: {},
};
