import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '高墙、矮门、满院子的花：索波特女修道院就是这样，瓦佐夫在《轭下》里写过它。修女们在这里织布、养蚕，教女孩子认字。列夫斯基在这些墙后藏过身，修女们也懂得什么时候该不说话。修道院的教堂又小又暖，里面有民族复兴时期的圣像。',
    admission: '免费',
  },
  content: {
    heroSubtitle: '守着秘密的矮门',
    fullDescription:
      '瓦佐夫在这里安排了几位修女，谁家的事都知道。真正的修女懂得更难的事：不说。这道墙后藏过列夫斯基，教过女孩子，纺过蚕丝，开过玫瑰。门矮是故意的。你低着头进去，先听见的是院子。',
  },
};
