import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '阿尔迪诺附近，三道石拱从 16 世纪初起就跨在阿尔达河上，到现在也没挪过。桥长 56 米，最高的拱离水面将近十二米。据说工匠接着干完了父亲的活儿，把心上人的影子砌了进去；另一个传说则在石头里认出了魔鬼本人的脚印。中午，倒影把桥拱合成一个整圆。',
    workingHours: '全年开放',
    admission: '免费',
    tips: '离阿尔迪诺约 10 公里，最后一段是窄土路。桥边水浅，好踩水，带双备用鞋。',
  },
  content: {
    heroSubtitle: '中午变成圆的拱',
    fullDescription:
      '阿尔达河上的这座桥五百岁了，用不着栏杆。河给它当镜子：水静时，三道拱合成三个圆。有人说石头里有魔鬼的脚印。有人在找工匠砌进去的影子。所有人都会下到河边踩水。',
    history: [
      {
        title: '商队的路',
        year: '16 世纪初',
        text: '苏丹塞利姆一世下令，在爱琴海沿岸到上色雷斯的路上修桥。马队和驴队从上面走过，而桥的石栏只有十二厘米高。',
      },
      {
        title: '不用钉，不用铁',
        year: '16 世纪',
        text: '石头切成楔形，自己顶着自己。最上面那块拱心石撑住了所有别的，靠的就是不肯掉下来。',
      },
      {
        title: '脚印',
        year: '今天',
        text: '当地人会指给你看一个坑，魔鬼至今没有为它作出解释。桥是文化古迹，魔鬼不吭声。',
      },
    ],
    relatedPeople: [
      {
        name: '内德利诺的迪米特尔',
        role: '传说里的建桥师傅',
        connection: '他干完了父亲没建完的桥。他的名字只留在故事里，桥不是。',
      },
    ],
    nearbySites: [
      { name: '桥下的浅滩', distance: '50 米', description: '到脚踝冰凉，到膝盖开心' },
      { name: '魔鬼的脚印', distance: '0 米', description: '问问本地人，自己很难找' },
    ],
    nearbyAttractions: [
      { distance: '24 公里', description: '天上的要塞' },
      { distance: '27 公里', description: '拱廊连这座桥都要羡慕的博物馆' },
    ],
    restaurants: [
      { name: '“魔鬼忘了鞋”小饭馆', distance: '8 公里', description: '烤全羊' },
      { name: '“拱心石”老式酒馆', description: '没有它，菜单就塌了' },
      { name: '“影子加蜂蜜”茶馆', description: '高山草药茶和厚煎饼' },
      { name: '“轻点，桥在睡觉”民宿', distance: '9 公里', description: '阿尔达河免费哄你睡' },
    ],
    mission: {
      title: '任务：师傅的线',
      description: '看好你的影子。这儿的人对影子有经验。',
      tasks: [
        { text: '从桥正中间走过去，别让影子落在谁身上' },
        { text: '拍下桥拱和它的倒影' },
        { text: '在最大的桥拱上找到拱心石' },
        {
          text: '说说师傅把什么砌了进去',
          quizQuestion: '相传，师傅把什么砌进了桥里？',
          quizAnswer: '心上人的影子',
          quizHint: '有太阳的时候，你也有。',
        },
      ],
      reward: { badge: '没带影子过桥的人', title: '阿尔达河的朋友' },
    },
    funFact:
      '匠人们相信，用线量下一个人的影子，再把线砌进墙里，房子就不会塌。所以人们经过工地都走得很快，还要看看太阳是不是在背后。',
    quiz: { answers: ['金币', '弹弓和石头', '公羊角'] },
  },
  gallery: [
    { caption: '安静的傍晚，阿尔达河上的魔鬼桥' },
    { caption: '水静的时候，桥拱和倒影合成圆' },
    { caption: '老路上的马——敢过这座桥的，都是胆大的' },
  ],
};
