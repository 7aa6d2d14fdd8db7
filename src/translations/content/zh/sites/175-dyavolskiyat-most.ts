import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '阿尔迪诺附近，三道石拱从 16 世纪初起就跨在阿尔达河上，到现在也没挪过。桥长 56 米，最高的拱离水面将近十二米。据说工匠接着干完了父亲的活儿，把心上人的影子砌了进去；另一个传说则在石头里认出了魔鬼本人的脚印。中午，倒影把桥拱合成一个整圆。',
    workingHours: '全年开放',
    admission: '免费',
    tips: '离阿尔迪诺约 10 公里，最后一段是窄土路。桥边水浅，好踩水，带双备用鞋。',
  },
  content: {
    heroSubtitle: '中午变成圆的拱',
    fullDescription:
      '阿尔达河上的这座桥五百岁了，用不着栏杆。河给它当镜子：水静时，三道拱合成三个圆。有人说石头里有魔鬼的脚印。有人在找工匠砌进去的影子。所有人都会下到河边踩水。',
  },
};
