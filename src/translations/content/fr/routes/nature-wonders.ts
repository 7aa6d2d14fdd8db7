import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  outcome: 'Titre « Explorateur de la Nature »',
  stages: [{}, {}, {}, {}, {}, { subtitle: '2 914 m — Pirine' }, {}, {}, {}, {}, {}, {}, {}, {}],
};
