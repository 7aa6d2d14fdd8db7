import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '洞穴长得很慢，切佩拉雷的博物馆一次全给你看：水晶、洞熊的骨头、工具和地图。它由迪米特尔·赖切夫创办，这位洞穴探险者下过许多地方，在他之前没人进去过。这样的收藏，巴尔干半岛上只此一家。这里的蝙蝠很平静，因为用不着飞。',
    workingHours: '09:00–17:00（周二至周六）',
    admission: '4 列弗（2 欧元）',
    tips: '拿洞熊的牙和你的手掌比一比。来之前最好打个电话。',
  },
  content: {
    heroSubtitle: '熊、蝙蝠，膝盖一点泥也没有',
    fullDescription:
      '切佩拉雷的博物馆，适合喜欢洞穴、也喜欢干净裤子的人。里面有水晶、钟乳石、旧灯笼，还有一头熊的骨头，今天的熊见了它得道歉。蝙蝠一动不动，甲虫别在大头针上。谁也不能再说洞里是空的。',
  },
};
