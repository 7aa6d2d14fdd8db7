import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  outcome: '头衔"朝圣者"',
  stages: [{ title: '里拉修道院' }, { subtitle: '11世纪' }, {}, {}, {}, {}, {}, {}, {}],
};
