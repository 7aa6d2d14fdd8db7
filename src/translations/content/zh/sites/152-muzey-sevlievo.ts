import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '塞夫利耶沃把自己的历史放在哈吉·斯托扬的老学校里，那是 19 世纪 40 年代盖的。粗大的房梁下摆着霍塔利奇要塞的出土文物、手艺人的工具和起义留下的记忆，塞夫利耶沃一带为那次起义付出了几十人被绞死、流放的代价。一座做皮子、种南瓜的城怎样变成工厂之城，这里也讲得清楚。',
    admission: '3 列弗（1.50 欧元），优惠票 1.50 列弗（0.75 欧元）',
    tips: '城里的钟塔是 18 世纪的，走几分钟就到。去霍塔利奇要塞，问问讲解员，他知道哪条路是干的。',
  },
  content: {
    heroSubtitle: '还没打下课铃的学校',
    fullDescription:
      '塞夫利耶沃的博物馆坐在哈吉·斯托扬的老学校里，房梁粗得像水牛。这座城擅长过皮子和南瓜，后来擅长水龙头和水槽，也不觉得有什么矛盾。在这里，中世纪的首饰挨着起义者的枪。问问讲解员，哪一样更危险。',
    history: [
      {
        title: '鞋匠让出一块院子',
        year: '19 世纪 40 年代',
        text: '哈吉·斯托扬从鞋匠做起，发了财，用自己的钱、在自己的地上盖起学校。东门上方，至今有 1844 年的石刻铭文。',
      },
      {
        title: '硬币大小的狮子印章',
        text: '塞夫利耶沃的委员会订做了一枚黄铜印章，上面是站立的狮子。起义后，领头的斯特凡·佩舍夫和同伴们被绞死。印章留了下来，就在博物馆里。',
      },
      {
        title: '城市造东西',
        text: '塞夫利耶沃从鞣皮子改做黄铜和瓷器。你在世界上哪儿拧开水龙头，都可能是这里造的。',
      },
    ],
    relatedPeople: [
      {
        name: '哈吉·斯托扬·尼科洛夫',
        role: '商人、捐助者（19 世纪）',
        connection: '他留给城里的不是豪宅，而是课桌。',
      },
    ],
    nearbySites: [
      { name: '钟塔', distance: '200 米', description: '建于 18 世纪，准不准看心情' },
      { name: '罗西察河上的石桥', distance: '300 米', description: '科柳·菲切托的手艺' },
    ],
    nearbyAttractions: [
      { distance: '5 公里', description: '树林里的中世纪城市' },
      { distance: '30 公里', description: '绿松石色的台阶' },
    ],
    restaurants: [
      { name: '“南瓜要发言”小饭馆', description: '南瓜浓汤和铁板烧' },
      { name: '“皮包骨，没有骨”老式酒馆', distance: '250 米', description: '卡帕马炖菜' },
      { name: '“第十个南瓜卷饼”甜品店', description: '前九个已经吃掉了' },
      { name: '“龙头不漏水”旅馆', distance: '400 米', description: '试试吧。真的不漏' },
    ],
    mission: {
      title: '任务：哈吉·斯托扬的班',
      description: '课桌没有了。上课还得专心。',
      tasks: [
        { text: '找到东门上方的铭文，认出里面的年份' },
        { text: '拍下老学校的正面' },
        { text: '找一样从霍塔利奇来的东西，说说谁可能戴过它' },
        {
          text: '说说哪种蔬菜是本地明星',
          quizQuestion: '塞夫利耶沃人爱拿哪种秋天的蔬菜开玩笑？',
          quizAnswer: '南瓜',
          quizHint: '万圣节时，它从里面发光。',
        },
      ],
      reward: { badge: '哈吉·斯托扬的学生', title: '称过重，合格' },
    },
    funFact: '在塞夫利耶沃的南瓜节上，称重的都是塞不进后备箱的巨人。最后，全都变成南瓜卷饼。',
    quiz: { answers: ['洋葱', '花椰菜', '萝卜'] },
  },
  gallery: [
    { caption: '塞夫利耶沃的老学校和钟塔' },
    { caption: '罗西察河上的石桥，宽宽的桥拱' },
    { caption: '沙盘，学校省纸的年代留下的' },
  ],
};
