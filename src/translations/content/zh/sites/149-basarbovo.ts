import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '巴萨尔博沃修道院是保加利亚唯一还住着修士的石窟修道院。圣迪米特尔原是村里普通的牧人，在这里祈祷，圣骨后来去了布加勒斯特。四十八级台阶通到岩壁里的教堂。院子里开满花，小室直接凿在岩石中：八月凉快，一月干爽。',
    admission: '免费',
    tips: '从井里打点水，据说井是圣人亲手挖的。从鲁塞开车一刻钟就到。',
  },
  content: {
    heroSubtitle: '敲门还有人应的修道院',
    fullDescription:
      '鲁塞洛姆河边别的石窟修道院早就空了，巴萨尔博沃却有人浇花。院子收拾得整齐，井水很凉，窄窄的台阶通到岩壁里的教堂。成为圣人之前，迪米特尔放牲口，喜欢安安静静地祈祷。',
    history: [
      {
        title: '收税的人记下了它',
        text: '修道院出现在奥斯曼的税册里。许多中世纪的地方，第一个见证人不是诗人，而是收税的。',
      },
      {
        title: '河边的牧羊人',
        text: '相传，迪米特尔不小心踩到一个鸟巢，难过得很，就罚自己的脚：光了三年，不管冬夏。人们记得他的怜悯，比记得他的奇迹更牢。',
      },
      {
        title: '圣人走了',
        text: '在一次俄土战争中，他的圣骨被送到布加勒斯特。那里爆发瘟疫，全城向这位新来的人祷告。从那以后，罗马尼亚人敬他为首都的守护者。',
      },
      {
        title: '一位修士和一把扫帚',
        text: '赫里桑特神父住进了荒废的修道院。他修台阶，扫小室，种园子。岩石上又有了一扇夜里亮灯的窗。',
      },
    ],
    relatedPeople: [
      {
        name: '巴萨尔博沃的圣迪米特尔',
        role: '牧羊人、隐士',
        connection: '他住在村边的岩石里。圣骨存在布加勒斯特，修道院用他的名字。',
      },
      {
        name: '赫里桑特神父',
        role: '修士（20 世纪）',
        connection: '1937 年他重兴修道院，给自己挑了这一带最陡的园子。',
      },
    ],
    nearbySites: [
      { name: '圣人的井', distance: '0 米', description: '热天的冷水' },
      { name: '岩石教堂', distance: '50 米', description: '走四十八级台阶，就到安静' },
    ],
    nearbyAttractions: [
      { distance: '11 公里', description: '在洞顶上赶路的人物' },
      { distance: '12 公里', description: '一位诚实记录者的书桌' },
      { distance: '22 公里', description: '街道只容窄肩膀的要塞' },
    ],
    restaurants: [
      { name: '“光脚踩露水”小饭馆', distance: '1 公里', description: '斋豆子和烤西葫芦' },
      { name: '“羊在门外等”老式酒馆', description: '没有羊肉，有陶锅炖菜' },
      { name: '“岩石上的花盆”茶馆', description: '院里的薄荷和一小块饼干' },
      { name: '“亮着的小窗”民宿', distance: '1.5 公里', description: '轻被子和许多蟋蟀' },
    ],
    mission: {
      title: '任务：像圣人一样光脚',
      description: '走路轻到连蚂蚁也不见怪。',
      tasks: [
        { text: '数数到岩石教堂有几级台阶' },
        { text: '拍下有小室的岩壁' },
        { text: '整整十步看着脚下走，找到最小的活物' },
        {
          text: '答题：圣人今天在哪座城？',
          quizQuestion: '巴萨尔博沃的圣迪米特尔，圣骨今天在哪座城？',
          quizAnswer: '布加勒斯特',
          quizHint: '罗马尼亚的首都。',
        },
      ],
      reward: { badge: '轻轻的脚步', title: '岩石院子的客人' },
    },
    funFact:
      '在布加勒斯特，每年秋天都有几千人排队，去拜一位鲁塞乡下牧羊人的圣骨。他大概是最温和的保加利亚大使。',
    quiz: { answers: ['罗马', '莫斯科', '', '塞萨洛尼基'] },
  },
  gallery: [
    { caption: '巴萨尔博沃的岩洞修道院，至今有人住' },
    { caption: '相传由圣人亲手挖的井' },
    { caption: '河边的羊，未来的圣人放的就是这样的羊' },
  ],
};
