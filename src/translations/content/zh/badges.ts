import type { NamesOf } from '../names';

export const badges: NamesOf<'badges'> = {
  badges: {},
  types: {
    hero: { labelBg: '英雄' },
    visit: { labelBg: '景点' },
    region: { labelBg: '地区' },
    points: { labelBg: '积分' },
    secret: { labelBg: '隐藏' },
  },
  rarities: {},
};
