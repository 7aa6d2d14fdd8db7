import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  outcome: 'Открывает «Царский титул»',
  stages: [{}, {}, { title: 'Мадарский всадник' }, {}, {}, {}, {}, {}, {}, {}, {}, {}],
};
