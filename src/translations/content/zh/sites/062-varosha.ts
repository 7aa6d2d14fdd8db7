import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '瓦罗沙是布拉戈耶夫格勒的保加利亚人老城区，卵石路、木外廊和安静的院子挨着比斯特里察河。中间是 1844 年的圣母进堂教堂，外墙花花绿绿，圣像屏雕着花。四周的复兴时期民居挤在一起，像在拍全家福，如今里面住着博物馆藏品和画室。',
    workingHours: '全年开放',
    admission: '免费',
  },
  content: {
    heroSubtitle: '新城背后的老城',
    fullDescription:
      '过一座桥，拐个弯，布拉戈耶夫格勒的吵闹忽然变成了饮水泉轻轻的流水声。瓦罗沙是从前的保加利亚人街区：白墙，挑出的楼层，还有一扇扇门，门后的人可能在磨刀、画画，或者只是喝咖啡。',
  },
};
