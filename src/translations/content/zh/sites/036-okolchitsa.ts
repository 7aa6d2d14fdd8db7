import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '波特夫队伍的路，在弗拉察山的奥科尔奇察峰下走到了头。按旧历，1876 年 5 月 20 日傍晚，首领中弹身亡，二十八岁。峰顶的石碑在平原上几十公里外都看得见；每年 6 月 2 日，从科兹洛杜伊沿队伍足迹徒步而来的人们在这里会合。',
    workingHours: '全年开放',
    admission: '免费',
    tips: '从弗拉察有柏油路通到纪念碑。上面几乎总在刮风；空气清亮时，从草地能一直望到多瑙河。',
  },
  content: {
    heroSubtitle: '波特夫最后的营地',
    fullDescription:
      '从这里看去，平原一直平到多瑙河。队员们看见的也是这些，那时他们已经知道援兵不会来。他们的路只走了几天，后人徒步重走却已走了一百多年。站到白色纪念碑旁，往下看：这段距离，用眼睛比用公里更容易懂。',
  },
};
