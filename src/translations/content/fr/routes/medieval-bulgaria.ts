import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  outcome: 'Artéfact « Bouclier du Défenseur »',
  stages: [{ title: 'Tsarévets' }, { title: 'Baba Vida' }, {}, {}, {}, {}, {}, {}, {}, {}, {}, {}, {}, {}],
};
