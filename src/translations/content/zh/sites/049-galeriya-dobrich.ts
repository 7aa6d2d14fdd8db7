import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '多布里奇美术馆有个少见的偏爱：纸。在这里，纸不只是用来画画，许多国家的艺术家拿它做雕塑、做书、做整间屋子。旁边还有兹拉丘·博亚吉耶夫、“大师”弗拉基米尔·迪米特罗夫和多布罗加画家的画，后者把画布的四分之三都画成天空，因为平原允许。',
    workingHours: '09:00–17:00（周一至周五）',
    admission: '3 列弗（1.50 欧元）',
  },
  content: {
    heroSubtitle: '纸装成石头',
    fullDescription:
      '在这里，一张纸可以重得像柜子，可以发光、呼吸，或者从天花板上垂下来。多布里奇美术馆收着世界各地的纸艺作品，用你每天拿在手里的东西给你惊喜。另一层楼上，多布罗加的画家们在画天空。底下只给田地留了一点。',
    history: [
      {
        title: '全城收画',
        text: '美术馆 1963 年开张时有五十来件作品。不到二十年，就超过了七百件，两间展厅挤不下了。救它的是老法院，那座楼正好在找新工作。',
      },
      {
        title: '平原当模特',
        text: '画家们冲着光来多布罗加。他们画收割，画马，画一条到了画框还没完的地平线。',
      },
      {
        title: '纸做的展厅',
        year: '20 世纪末',
        text: '许多国家的艺术家寄来纸做的书、衣服和风景。博物馆学会了防它们最大的敌人：潮湿的日子。',
      },
    ],
    relatedPeople: [
      {
        name: '“大师”弗拉基米尔·迪米特罗夫',
        role: '画家（1882–1960）',
        connection: '这里挂着他的一幅画。画里那张脸，比看画的人都平静。',
      },
    ],
    nearbySites: [
      { distance: '200 米', description: '写这同一片平原的作家' },
      { name: '城市公园', distance: '500 米', description: '树荫、长椅和下棋的人' },
    ],
    nearbyAttractions: [
      { distance: '40 公里', description: '真颜色，也在当模特' },
      { distance: '65 公里', description: '平原到那里为止，接着是海' },
    ],
    restaurants: [
      { name: '“有卡什卡瓦尔奶酪的静物”小饭馆', description: '午饭还没画好就吃完了' },
      { name: '“白纸满盘”小馆', description: '菜单短，汤好喝' },
      { name: '“水彩加奶”咖啡馆', description: '桌上的斑点是故意的' },
      { name: '“右下角签名”旅馆', distance: '350 米', description: '安静小街上的亮堂房间' },
    ],
    mission: {
      title: '任务：纸张侦探',
      description: '不许摸。惊奇随意，管够。',
      tasks: [
        { text: '找一件看着很重、其实是纸做的作品' },
        { text: '拍下一幅天空占了一大半的画' },
        { text: '用门票折个东西，送给人' },
        {
          text: '说说哪种材料让它们出了名',
          quizQuestion: '美术馆里最不寻常的雕塑是用什么做的？',
          quizAnswer: '纸',
          quizHint: '你看书时就捏着它。',
        },
      ],
      reward: { badge: '折纸大师', title: '白纸的知音' },
    },
    funFact:
      '这座楼原是给法院盖的，地下室里还留着十间牢房。今天楼上挂着艺术品，自愿待到关门的，只有参观的人。',
    quiz: { answers: ['', '稻草', '蜡', '海盐'] },
  },
  gallery: [
    { caption: '多布里奇美术馆的楼' },
    { caption: '画布上，多布罗加的山丘和光' },
    { caption: '手工纸做的书——会呼吸的艺术' },
  ],
};
