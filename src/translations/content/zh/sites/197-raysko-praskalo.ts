import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: '有全山最吵淋浴的天堂',
    fullDescription:
      '在波特夫峰的南壁下，水流到悬崖边，就这么接着流。它落下一百二十多米，散成彩虹，溅湿每一个夸口说没出汗的人。天堂飞泉是保加利亚最高的常年瀑布。旁边是“天堂”山间旅舍和“真德马”保护区，后者的意思是“地狱”。自己挑张桌子。',
  },
};
