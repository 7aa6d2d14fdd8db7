import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  outcome: 'Débloque « Titre Royal »',
  stages: [{}, {}, { title: 'Le Cavalier de Madara' }, {}, {}, {}, {}, {}, {}, {}, {}, {}],
};
