import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '克尔贾利的阿尔达河边，施洗者圣约翰修道院在老墙基上重新响起了礼拜声。教堂建于中世纪早期，很长时间里是阿赫里多斯地区主教的驻地。考古时这里挖出一位教士的墓，他身上的衣服用金线绣成，这种发现很少见。一部分旧壁画和旧墙特意露在外面，让你看见过去一直伸到哪儿。',
    admission: '免费',
  },
  content: {
    heroSubtitle: '新城中间的老修道院',
    fullDescription:
      '克尔贾利绕着修道院长大，带着楼房、汽车和商店。可一到墙后，脚步自己就慢了。这里有东罗多彼山脉最古老的一批基督教石头，墙边安息着当年照管整个地区的教士。今天的教堂，正立在对他们的记忆上。',
  },
};
