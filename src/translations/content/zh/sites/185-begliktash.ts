import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: '石头和影子做的钟',
    fullDescription:
      '小路在橡树间走，就在你觉得迷了路的时候，林子开了。草地上的石头像桌子、像床、像大门，还有一头巨大的动物，每个人看见的都不一样。水沿着石上的小沟流。哪怕只是下过一场普通的雨，也像有什么大事在准备。',
  },
};
