import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '认希罗卡勒卡看两样：河上圆拱的小桥，和从学校传出来的盖达风笛声。全国的民歌手和乐手都在这里学艺。房子是白灰墙、黑木梁和厚重的大门；圣母安息教堂 1834 年建成，只用了三十八天。三月的第一个星期天，库克里来赶走冬天。',
    workingHours: '全年开放',
    admission: '免费',
    tips: '把每座桥都走一遍，再拐进教堂。找找本地豆子、穆尔萨拉山茶草和自家做的果酱。',
  },
  content: {
    heroSubtitle: '用风笛报时的村子',
    fullDescription:
      '希罗卡勒卡也有直的街，只是不长。房子沿两岸往上爬，黑梁白墙，中间的小石桥弓着身子，好像河当年吓了工匠一跳。音乐学校里传出风笛声，吹错了，一阵笑，又是风笛声。带着可以浪费的时间来：村子走得慢，会等你。',
  },
};
