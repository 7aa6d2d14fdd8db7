import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  outcome: 'Titre « Pèlerin »',
  stages: [{ title: 'Monastère de Rila' }, { subtitle: 'XIe s.' }, {}, {}, {}, {}, {}, {}, {}],
};
