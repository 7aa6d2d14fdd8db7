import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: '只有小鱼着急的河',
    fullDescription:
      '船从桥边出发，过了第一个弯，大海就忘了。树上挂着藤，乌龟在倒下的枝干上晒太阳，一点蓝光掠过水面——是翠鸟。河口只有几公里远。可罗波塔莫是一条没人催过的河。',
  },
};
