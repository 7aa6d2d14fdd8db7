import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '在多瑙河的这段岸上，赫里斯托·波特夫和约两百名队员走下拉德茨基号，亲吻了大地。队伍就在立碑的地方于旗下列队，然后朝巴尔干山脉进发。周围是公园，有小路和老树，河面宽阔平静。每年春天，去奥科尔奇察的徒步行军从这里出发，约 120 公里，走五六天。',
    workingHours: '全年开放',
    admission: '免费',
  },
  content: {
    heroSubtitle: '两百人在这里亲吻大地',
    fullDescription:
      '科兹洛杜伊边上的公园一直伸到多瑙河，很容易当成野餐的地方。然后你看见纪念碑，和下面的河岸。按旧历，1876 年 5 月 17 日，波特夫和他的队伍在这里下船，跪下，亲吻泥土。在水边站一会儿，试着听听那台蒸汽机。',
  },
};
