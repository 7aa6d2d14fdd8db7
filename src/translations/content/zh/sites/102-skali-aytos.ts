import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '艾托斯上方立着几块岩石，人们早就在里面看见了肩并肩石化的三兄弟。相传他们白天为弱者打仗，天一黑就变成石头，谁也找不到。城名本身来自希腊语的“鹰”，到了岩石边就明白了：那片天很少空着。',
    workingHours: '全年开放',
    admission: '免费',
    tips: '从“夜莺河”公园往上走，路短但陡。下面有林荫道，还有带手工艺的民俗村。',
  },
  content: {
    heroSubtitle: '山崖边的三兄弟',
    fullDescription:
      '晴天，从艾托斯的岩石上望出去，目光穿过田野，一直跑到海边。三个石头人站在崖边，好像在争谁先看见了海。下面是有荫凉有小河的公园，上面是盘旋的鸟。四周长着金刺灌木，全城都为它自豪。',
    history: [
      {
        title: '地下的火',
        year: '几千万年前',
        text: '那时这里有火山。熔岩冷了，裂成一块块，软的都被时间带走。留下这些竖着的岩石，远看像一群戴兜帽的人。',
      },
      {
        title: '鹰的要塞',
        year: '古代和中世纪',
        text: '通向大海的路上方有座要塞，叫埃托斯。哨兵望着平原，也望着身后的山口。',
      },
      {
        title: '没有投降的三个人',
        text: '白天三兄弟为弱者打仗，夜里变成石头，谁也找不到。他们踩过的地方，岩石凹了下去。这些圆脚印，今天还叫“大锅”。',
      },
      {
        title: '带刺的灌木开花了',
        year: '每年春天',
        text: '金刺灌木开粉红色的小绒垫，里面全是刺。保加利亚只有几处长它，艾托斯人为它自豪。不过谁也不拿它当花束送人，送不得。',
      },
    ],
    relatedPeople: [
      {
        name: '菲利普·库特夫',
        role: '作曲家（1903–1982）',
        connection: '他生在艾托斯，创办的歌舞团把保加利亚民歌带到了世界各地。',
      },
    ],
    nearbySites: [
      { name: '三兄弟', distance: '0 米', description: '从观景台看，别凑近' },
      { name: '夜莺河', distance: '900 米', description: '浓荫和小桥的公园' },
    ],
    nearbyAttractions: [
      { name: '“金刺”民俗村', distance: '1 公里', description: '小锤子、织机和有手艺人的院子' },
      { distance: '46 公里', description: '从你头上飞过的鸟，在那里落脚' },
      { distance: '40 公里', description: '海滨城市上方的两个十字架' },
    ],
    restaurants: [
      { name: '“吃素的鹰”老式酒馆', description: '烤辣椒和附近产的白奶酪' },
      { name: '“四弟迟到了”烤肉店', description: '所以他那份空着' },
      { name: '“带刺的闪电泡芙”甜品店', description: '刺是巧克力的' },
      { name: '“夜莺唱走调”民宿', distance: '1.2 公里', description: '不过只在早上六点以前' },
    ],
    mission: {
      title: '任务：第四个兄弟',
      description: '爬到岩石边，站进队伍里的空位，离崖边远一点。',
      tasks: [
        { text: '找到三兄弟，决定谁是老大' },
        { text: '从小路上拍下这群石头' },
        { text: '找一口“大锅”：岩石上的圆坑，像巨人的脚印' },
        {
          text: '答题：城名里藏着哪种鸟？',
          quizQuestion: '艾托斯这个名字来自哪种鸟？',
          quizAnswer: '鹰',
          quizHint: '个头大，是猛禽，窝筑得很高。',
        },
      ],
      reward: { badge: '石头肩膀', title: '艾托斯的老四' },
    },
    funFact: '城名是希腊的，城里的骄傲是带刺的，最有名的三位居民是石头的。这里从来不闷。',
    quiz: { answers: ['猎隼', '', '鹳', '乌鸦'] },
  },
  gallery: [
    { caption: '三兄弟——艾托斯的石头守护者' },
    { caption: '老要塞的墙，下面是通向大海的路' },
    { caption: '猛禽，艾托斯的鹰名就从它来' },
  ],
};
