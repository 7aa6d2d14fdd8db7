import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '帕诺夫宅邸建于 1810 年，是贝洛格拉奇克最老的房子之一，就在红岩脚下。里面的博物馆讲这一带的人怎么在葡萄园、羊圈和要塞之间过日子：陶器、织物、武器和首饰。还有 1850 年起义留下的东西，那一年西北部的农民起来反抗地主，付出了沉重的代价。',
    admission: '2 列弗（1 欧元），讲解 5 列弗（2.50 欧元）',
  },
  content: {
    heroSubtitle: '正对红岩的木外廊',
    fullDescription:
      '帕诺夫宅邸建于 1810 年，从窗口望出去，有一位谁家都没有的邻居：一片红岩森林。屋里的一切都按人的尺寸来。矮餐桌，厚地毯，墙上一杆枪，还有一口嫁妆箱。看完它，上面的要塞显得大了一倍。',
    history: [
      {
        title: '什么都能干的木外廊',
        text: '房子用石头和木头盖成，木外廊很宽。人们在那儿睡觉，串烟叶，待客，看岩石上方的天气。',
      },
      {
        title: '起义的夏天',
        text: '维丁、贝洛格拉奇克和洛姆一带的农民为自己的土地起来了。他们带着镰刀、叉子和不多的枪出发。要塞边等着他们的是大炮，结局是血。',
      },
      {
        title: '周围村子的首饰',
        text: '房子成了博物馆。屋里摆着附近村子的织物、武器和首饰，木外廊还是老样子：整座房子最好的地方。',
      },
    ],
    relatedPeople: [
      {
        name: '陶工师傅',
        role: '无名的手艺人（19 世纪）',
        connection: '他没在陶器上签名。名字忘了，碗还结结实实，就在博物馆里。',
      },
    ],
    nearbySites: [
      { distance: '800 米', description: '一半城墙由大自然来砌的要塞' },
      { name: '木外廊', distance: '0 米', description: '争论天气的最佳地点' },
    ],
    nearbyAttractions: [
      { distance: '17 公里', description: '有岩画和葡萄酒的山洞' },
      { distance: '41 公里', description: '金匠之山脚下的修道院' },
      { name: '“圣母”岩', distance: '2 公里', description: '从侧面看，天快黑的时候' },
    ],
    restaurants: [
      { name: '“岩石要加菜”小饭馆', description: '玉米糊配奶酪和油渣' },
      { name: '“修士点了菜”烤肉店', distance: '400 米', description: '值得从岩石里走出来吃的烤肉条' },
      { name: '“红石白糖”咖啡馆', description: '无花果酱和风景' },
      { name: '“骑士还没下马”民宿', distance: '500 米', description: '等日出的木外廊' },
    ],
    mission: {
      title: '任务：帕诺夫宅邸的客人',
      description: '规矩一点：主人说不定还会回来。',
      tasks: [
        { text: '站在木外廊上，数数有几块岩石像人' },
        { text: '拍下一件三种颜色的老陶器' },
        { text: '找一样东西，它的活今天归你的手机干' },
        {
          text: '答题：人们在哪儿睡觉、干活、看天气？',
          quizQuestion: '帕诺夫宅邸的哪一部分，用来睡觉、待客、串烟叶？',
          quizHint: '它有屋顶，却少一面墙。',
        },
      ],
      reward: { badge: '当一个钟头主人', title: '帕诺夫宅邸的朋友' },
    },
    funFact:
      '贝洛格拉奇克的师傅用黄、褐、绿三色画陶罐。凑近看看：正是他们在门口看见的岩石、苔藓和葡萄园的颜色。',
    quiz: { answers: ['酒窖', '', '阁楼', '储藏室'] },
  },
  gallery: [
    { caption: '帕诺夫宅邸，宽宽的木外廊正对岩石' },
    { caption: '全家人围坐的矮桌' },
    { caption: '本地陶工作坊里的花盘子' },
  ],
};
