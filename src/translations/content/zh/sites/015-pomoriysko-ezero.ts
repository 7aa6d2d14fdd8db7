import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '波莫里耶湖和大海只隔着一道窄窄的沙堤，湖水却比海水还咸。所以这里长着小虾和藻类，引来成千上万沿庞提卡之路迁徙的鸟。黑翅长脚鹬和反嘴鹬在浅水里踱步，白嘴端凤头燕鸥在人工小岛上做窝。湖底的黑泥能治病，几百年前就出了名。',
    workingHours: '全年开放',
    admission: '游客中心：3 列弗（1.50 欧元）',
  },
  content: {
    heroSubtitle: '照得见千万只鸟的咸镜子',
    fullDescription:
      '窄堤这边浪声哗哗，那边的水几乎不动。水里站着的鸟，腿长得像小孩画出来的。它们是为小虾和清静来的。带上望远镜，站在小路边：你停下来，最有意思的才开始。',
  },
};
