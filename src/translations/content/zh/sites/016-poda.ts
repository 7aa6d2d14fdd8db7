import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '离布尔加斯港几分钟路，在湖和海之间，鸟儿们有自己的车站。波达保护地不大，却记录到 260 多种鸟：琵鹭、鹭、鸬鹚、卷羽鹈鹕。中心的露台上有望远镜，鸟窝看得清清楚楚；一条带观鸟棚的小路绕着芦苇荡走。',
    admission: '3 列弗（1.50 欧元）',
    tips: '带望远镜，清早来。四月、五月和九月迁徙正旺；夏天记得带驱蚊水。',
  },
  content: {
    heroSubtitle: '不用机票、嘴特别多的机场',
    fullDescription:
      '去港口的卡车就从旁边开过，芦苇后面，一只琵鹭正筛着早饭。波达让两个截然不同的保加利亚相处得好好的。从露台上看得见鹭、鸬鹚和鹈鹕，它们压根不知道自己对面是座大城市。',
  },
};
