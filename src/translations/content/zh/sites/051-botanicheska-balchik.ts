import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '比人还高的仙人掌，露天长在巴尔奇克的海边，好像有人弄错了大洲。植物园属于索非亚大学，从 1955 年起就在玛丽王后行宫周围的台地上。这里有三千多种植物、玫瑰小径、水景园和远方运来的老树。五月开郁金香和鸢尾，秋天小路变成金色。',
    workingHours: '08:00–20:00（夏季），08:30–17:00（冬季）',
    admission: '含在宫殿门票内',
  },
  content: {
    heroSubtitle: '仙人掌的海景比我们的好',
    fullDescription:
      '在这里，你不用掏护照就能穿过四个大洲。墨西哥在晒太阳的台地上，中国在荫凉里，地中海在台阶边飘香。牌子上写着拉丁名，不过你管它叫“那个带尾巴的”，植物也不生气。只是别用手指去问仙人掌。',
  },
};
