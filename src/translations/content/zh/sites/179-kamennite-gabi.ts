import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: '不用带篮子的蘑菇',
    fullDescription:
      '贝利普拉斯特村边的田里，长出了几朵比人还高的蘑菇。柄是粉红的，帽是淡绿的，味道是火山味。风雨削掉了下面的软石头，留下了上面的硬石头。雨后最好看，那时石头像刚长出来的。',
  },
};
