import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  outcome: 'Титул «Паломник»',
  stages: [{ title: 'Рильский монастырь' }, { subtitle: 'XI в.' }, {}, {}, {}, {}, {}, {}, {}],
};
