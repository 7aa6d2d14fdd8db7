import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '多布里奇美术馆有个少见的偏爱：纸。在这里，纸不只是用来画画，许多国家的艺术家拿它做雕塑、做书、做整间屋子。旁边还有兹拉丘·博亚吉耶夫、“大师”弗拉基米尔·迪米特罗夫和多布罗加画家的画，后者把画布的四分之三都画成天空，因为平原允许。',
    workingHours: '09:00–17:00（周一至周五）',
    admission: '3 列弗（1.50 欧元）',
  },
  content: {
    heroSubtitle: '纸装成石头',
    fullDescription:
      '在这里，一张纸可以重得像柜子，可以发光、呼吸，或者从天花板上垂下来。多布里奇美术馆收着世界各地的纸艺作品，用你每天拿在手里的东西给你惊喜。另一层楼上，多布罗加的画家们在画天空。底下只给田地留了一点。',
  },
};
