import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  outcome: '头衔"自然探险家"',
  stages: [{}, {}, {}, {}, {}, { subtitle: '2914米——皮林' }, {}, {}, {}, {}, {}, {}, {}, {}],
};
