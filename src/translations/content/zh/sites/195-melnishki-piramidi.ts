import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: '装成大教堂的沙子',
    fullDescription:
      '有的像塔，有的像巨大的蘑菇，还有一座肯定是骆驼，只要你从右边看。梅尔尼克金字塔是沙、泥和碎石做的，却有一百米高。没有人盖过它们，每场雨都来收尾。傍晚前最好看，那时山坡烧成一片黄。',
  },
};
