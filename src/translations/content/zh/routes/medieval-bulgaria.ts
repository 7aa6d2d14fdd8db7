import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  outcome: '文物"守卫者之盾"',
  stages: [{ title: '查雷维茨' }, { title: '巴巴维达' }, {}, {}, {}, {}, {}, {}, {}, {}, {}, {}, {}, {}],
};
