import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '986 年 8 月 17 日，拜占庭皇帝巴西尔二世被萨穆伊尔的军队打垮，在这个山口险些没逃掉。上方的要塞叫斯特诺斯，从罗马时代起就守着色雷斯和伊利里库姆的边界。留下来的有砖石砌的厚墙、一道入口和长满草木的塔楼。高速公路就在旁边，上面却只听得见森林。',
    workingHours: '全年开放',
    admission: '免费',
  },
  content: {
    heroSubtitle: '吓坏过皇帝的山口',
    fullDescription:
      '高速公路一分钟就过了图拉真之门，从前军队在这里丢过日子、马匹和自信。要塞藏在路上方不远的林子里：砖石砌的厚墙，草木掩住的大门，几级台阶。四周静得很难想象一整支皇帝大军在这里慌成一团。等风一吹，就容易想象了。',
  },
};
