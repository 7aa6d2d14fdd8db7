import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '普列文市中心的这座礼拜堂，是用石头说的一声谢谢，献给 1877 年为这座城倒下的人。地下安放着俄国和罗马尼亚士兵的遗骨，大多没有名字。它建于 1903 到 1907 年，钱是全国捐的。壁画又暖又亮，下面石棺旁却很凉，一点声音也没有。',
    admission: '免费',
  },
  content: {
    heroSubtitle: '大广场中间的寂静',
    fullDescription:
      '陵墓在广场上显得小，正因为这样，你没法走过去不看它。红白条纹，幽暗的入口，往下几级台阶，城市忽然不出声了。这里安息着 1877 年普列文战役中阵亡的士兵，他们离家很远。就算只有五分钟，也慢慢走进去。',
  },
};
