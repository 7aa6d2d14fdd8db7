import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  outcome: 'Título "Explorador de la Naturaleza"',
  stages: [{}, {}, {}, {}, {}, { subtitle: '2.914 m — Pirin' }, {}, {}, {}, {}, {}, {}, {}, {}],
};
