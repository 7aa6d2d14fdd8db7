import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '博任齐离加布罗沃一座林子远，离今天两百年远。约一百座房子，厚重的石板屋顶、木外廊和卵石路，都和当年卖羊毛、蜂蜜、蜂蜡的商人离开时一样。相传特尔诺沃陷落后，女波雅尔博扎娜在这里找到了藏身处。村子是保护区，新东西只能来做客。',
    workingHours: '全年开放',
    admission: '免费（博物馆民居需购票）',
    tips: '车停在村口，穿厚底鞋走卵石路。坐下喝杯草药茶，在这儿着急没用。',
  },
  content: {
    heroSubtitle: '屋顶用石头盖的村子',
    fullDescription:
      '博任齐的屋顶石板有好几吨重，风再大，也把房子按在地上。屋顶下住过商人，平日里走遍世界，星期天给天竺葵浇水。卵石路不平是故意的：这样水跑得快，你走得慢，看得也多。',
  },
};
