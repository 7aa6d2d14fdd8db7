import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  outcome: 'Artefacto "Escudo del Defensor"',
  stages: [{ title: 'Tsarevets' }, { title: 'Baba Vida' }, {}, {}, {}, {}, {}, {}, {}, {}, {}, {}, {}, {}],
};
