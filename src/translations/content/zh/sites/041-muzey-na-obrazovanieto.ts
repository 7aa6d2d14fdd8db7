import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '1835 年，保加利亚第一所世俗学校在加布罗沃开学，孩子们在那里互相教。博物馆就在它的后继者阿普里洛夫中学的楼里，从沙盘和教鞭讲起，一直讲到带墨水瓶的课桌和最早的电脑。大人在这里找到自己的教室，孩子找到证据：作业从来就有。',
    admission: '4 列弗（2 欧元）',
  },
  content: {
    heroSubtitle: '全国最长的课间休息',
    fullDescription:
      '在阿普里洛夫中学，铃声如今为参观的人响。你从一盘沙子看起，当年一年级学生用手指在上面写字；看到最后，是带墨水瓶的课桌和冰箱那么大的电脑。在这里，你奶奶可以考考你。没做作业的借口先想好。',
  },
};
