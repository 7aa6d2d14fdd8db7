import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '保加利亚总得有个正中间，测量的结果落在了乌扎纳，加布罗沃上方的草甸里。一块标志记着那个点，四周是森林、蓝莓，和巴尔干山脉里最开阔的草地之一。冬天来滑雪，夏天躺草地，顺便争一争：中心到底在你脚下，还是偏了一步。',
    workingHours: '全年开放',
    admission: '免费',
    tips: '乌扎纳离加布罗沃约 20 公里，海拔 1200 米以上，夏天也带件外套。这里有标记好的小路通往希普卡。',
  },
  content: {
    heroSubtitle: '保加利亚一切的正中间',
    fullDescription:
      '往乌扎纳的标志旁一站，你就有一会儿身在整个国家的中心。周围没什么隆重的东西，好就好在这儿：草、蓝莓、风，还有几头牛，它们也在中心。冬天草甸变雪道，夏天变成巴尔干山脉最大的野餐毯。',
  },
};
