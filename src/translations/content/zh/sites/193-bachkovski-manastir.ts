import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: '罗多彼山里的格鲁吉亚根',
    fullDescription:
      '高加索来的两兄弟，墙上的一位保加利亚沙皇，和一幅人们徒步来拜的圣像：巴奇科沃修道院把本来碰不到一起的故事收在一处。院子很安静，卵石路磨得发亮，饭堂的墙上画着修道院自己和一队朝圣的人。外面河水和小摊在吵闹。一跨过门槛，就只剩饮水泉的滴水声。',
  },
};
