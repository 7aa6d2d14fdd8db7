import type { NamesOf } from '../names';

export const levels: NamesOf<'levels'> = {
  levels: {
    1: { titleBg: '游客' },
    2: { titleBg: '旅行者' },
    3: { titleBg: '探险家' },
    4: { titleBg: '历史学家' },
    5: { titleBg: '英雄' },
    6: { titleBg: '保加利亚历史的守护者' },
    7: { titleBg: '可汗' },
    8: { titleBg: '沙皇' },
    9: { titleBg: '传奇' },
  },
  skins: {
    warrior: {
      nameBg: '十字军战士',
      descriptionBg: '踏上中世纪骑士之路，从初出茅庐的新兵成长为传奇的十字军战士。',
      levelNamesBg: {
        1: '新兵',
        2: '训练有素的士兵',
        3: '轻装骑士',
        4: '骑士',
        5: '精锐骑士',
        6: '指挥官',
        7: '统帅',
        8: '传奇骑士',
      },
    },
  },
  time: {
    minutes: '分钟',
    hours: '小时',
    hour: '小时',
  },
};
