import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: '装成大教堂的沙子',
    fullDescription:
      '有的像塔，有的像巨大的蘑菇，还有一座肯定是骆驼，只要你从右边看。梅尔尼克金字塔是沙、泥和碎石做的，却有一百米高。没有人盖过它们，每场雨都来收尾。傍晚前最好看，那时山坡烧成一片黄。',
    history: [
      {
        title: '一片湖的底',
        year: '几百万年前',
        text: '河从皮林拖来沙子和小石头，堆在宽宽的山谷里。一层盖一层，一点不急。仔细看岩壁，你会看见一道道条纹，像有许多层的蛋糕。',
      },
      {
        title: '雨拿起凿子',
        text: '水找到软的地方，就往里挖。哪儿上面压着一层硬的，它就像伞一样护住底下的沙。金字塔中间，剩下一条条干沟，两边的壁陡直。',
      },
      {
        title: '沙子做的要塞',
        year: '13 世纪',
        text: '专制公阿列克西·斯拉夫选了梅尔尼克当都城。沙壁从三面护着他，省了好多砌墙的活。城上头的山丘上，还看得出他那座要塞的遗迹。',
      },
      {
        title: '防着我们',
        text: '金字塔划成了自然名胜。规矩很简单：不许爬，不许挖。沙子光凭自己的重量，就已经在往下掉。',
      },
    ],
    relatedPeople: [
      {
        name: '阿列克西·斯拉夫',
        role: '专制公、梅尔尼克的君主（13 世纪）',
        connection: '沙皇卡洛扬的外甥。他在这些沙壁中间治理自己的地盘。',
      },
      {
        name: '亚内·桑丹斯基',
        role: '首领（1872–1915）',
        connection: '他在皮林山里被人杀害，葬在罗任修道院旁边。',
      },
    ],
    nearbySites: [
      {
        name: '从罗任到梅尔尼克的小路',
        distance: '100 米',
        description: '沿着沙塔中间的山脊走，只在干燥天气',
      },
      { name: '干沟', distance: '1 公里', description: '一条街，铺的是沙子，不是石头' },
    ],
    nearbyAttractions: [
      { distance: '500 米', description: '沙子边沿的安静修道院' },
      { distance: '3.4 公里', description: '最小的城，最大的酒窖' },
      { distance: '91 公里', description: '另一种金字塔，戴帽子的' },
    ],
    restaurants: [
      { name: '“石子很脆”老式酒馆', description: '铁盘蔬菜，没放真石子' },
      { name: '“右边的骆驼”小饭馆', description: '梅尔尼克香肠和自家做的面包' },
      { name: '“沙子蛋糕”茶馆', description: '会掉渣的只有甜点' },
      { name: '“雨上夜班”民宿', distance: '600 米', description: '躺在床上听它滴答' },
    ],
    mission: {
      title: '任务：没有手的雕塑家',
      description: '找找雨趁没人看的时候，都鼓捣了些什么。',
      tasks: [
        { text: '找一座像动物的金字塔，指给别人看' },
        { text: '拍下你看得见的最高的金字塔' },
        { text: '数数哪面岩壁上有几道颜色，别碰它' },
        {
          text: '答题：金字塔是什么做的？',
          quizQuestion: '除了黏土和碎石，梅尔尼克金字塔里还有什么？',
          quizAnswer: '沙子',
          quizHint: '在海滩上，你用它堆城堡。',
        },
      ],
      reward: { badge: '沙塔', title: '雨的帮工' },
    },
    funFact:
      '拿老照片比比今天的样子，有的尖顶不见了，有的刚冒出来。这个展览自己换展品，只不过几代人才换一次。',
    quiz: { answers: ['', '熔岩', '大理石', '盐'] },
  },
  gallery: [
    { caption: '葡萄园上方的梅尔尼克金字塔，下午一片金黄' },
    { caption: '梅尔尼克的酒桶，沙子让里面的酒保持凉爽' },
    { caption: '靠着沙壁的梅尔尼克白房子' },
  ],
};
