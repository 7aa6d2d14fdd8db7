import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '布尔加斯最大的教堂献给圣兄弟西里尔与美多德，建于 19 世纪和 20 世纪之交。图纸出自意大利建筑师里卡多·托斯卡尼，他给这座年轻的港城画了一个高高的穹顶，从海上也看得见。挑个晴天进去——彩色玻璃在地上洒下光斑，慢慢朝祭坛挪。',
    admission: '免费',
  },
  content: {
    heroSubtitle: '水手们认得的穹顶',
    fullDescription:
      '布尔加斯市中心街道笔直，空气里是海和咖啡的味道。你跨进那扇沉重的门，城市就留在了外面。光从高高的穹顶落下来，柱子把你的目光引向祭坛。教堂以两兄弟命名，是他们把声音变成了字母。',
  },
};
