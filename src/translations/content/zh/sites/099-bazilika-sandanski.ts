import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '现代的桑丹斯基下面躺着一座古城，有主教、柱廊和马赛克地面。主教大教堂在 4 到 6 世纪间建了又改：带喷泉的院子，大理石柱，脚下是飞鸟、编结纹和十字架拼成的石头地毯。这一切就在市中心的居民楼之间，所以才叫人吃惊。',
    admission: '4 列弗（2 欧元）',
  },
  content: {
    heroSubtitle: '今天楼房之间的马赛克',
    fullDescription:
      '石柱立在桑丹斯基市中心，旁边阳台上晾着毛巾。一座从没离开过的城，就是这副样子。主教大教堂属于基督教已经敢放手盖房子的年代：宽敞的院子、大理石、水，还有一片走上去像穿过花园的地面。',
  },
};
