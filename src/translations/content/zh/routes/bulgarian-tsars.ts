import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  outcome: '解锁"皇家头衔"',
  stages: [{}, {}, { title: '马达拉骑士浮雕' }, {}, {}, {}, {}, {}, {}, {}, {}, {}],
};
