import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: '从上面看着你的洞穴',
    fullDescription:
      '普罗霍德纳的洞顶有两个一样的洞口，并排着，光从里面落下来，像目光。人们叫它们“上帝之眼”。洞穴两头都通，你从里面走过，就像走过巨人的大门。雨后来。那时眼睛会流泪。',
  },
};
