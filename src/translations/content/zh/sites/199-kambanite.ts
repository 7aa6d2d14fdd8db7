import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: '一百个国家，按钟声排好',
    fullDescription:
      '索非亚边上的一座山丘上，挂着世界各地的钟：胖的、瘦的、滑稽的、庄严的，有一口几乎像锅，另一口像郁金香。送钟来的国家，彼此不是总合得来。可在这里，话谈得成。四根高高的混凝土柱子把钟聚在一起，风从中间穿过，孩子们从日本跑到巴西，只要八秒。',
  },
};
