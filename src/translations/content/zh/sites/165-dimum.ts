import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '在贝莱内附近的多瑙河岸上，罗马人有过一座小堡垒和海关，叫迪穆姆。凡是过边界的东西，都在这里交税，官吏记货物，仔细得不输今天。发掘出来的有墙、印章和钱币，它们的主人来自帝国各地。墙上长着草，对面就是佩尔辛岛和岛上的鸟。',
    workingHours: '全年开放',
    admission: '免费',
    tips: '挖开的部分一刻钟就能走完。可以和佩尔西纳自然公园一起看，春天有卷羽鹈鹕在那里做窝。',
  },
  content: {
    heroSubtitle: '如今还得停一停的海关',
    fullDescription:
      '在贝莱内附近的多瑙河岸上，罗马的官吏数过陶罐、奴隶、蜂蜜和粮食。每条船都得交钱。现在的关税只是一点注意力：一道矮墙，一片石头地面，对面有鹈鹕的岛。一刻钟就能走完。走完你还是会想看着水。',
  },
};
