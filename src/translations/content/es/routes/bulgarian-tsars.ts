import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  outcome: 'Desbloquea "Título Real"',
  stages: [{}, {}, { title: 'El Jinete de Madara' }, {}, {}, {}, {}, {}, {}, {}, {}, {}],
};
