import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: '水一会儿收走、一会儿归还的教堂',
    fullDescription:
      '热列布切沃水库一涨，水就淹到教堂的窗口，它看着自己的倒影。水一退，墙边有马吃草，长着薄荷。没有屋顶，没有钟，也没有村子。村子叫扎帕利亚，村民搬走了，好让田里有水。只有里拉的圣约翰教堂不肯收拾行李。',
  },
};
