import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  outcome: 'Артефакт «Щит защитника»',
  stages: [{ title: 'Царевец' }, { title: 'Баба Вида' }, {}, {}, {}, {}, {}, {}, {}, {}, {}, {}, {}, {}],
};
