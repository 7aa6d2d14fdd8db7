import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '在一座 19 世纪中叶的房子里，贝尔科维察留着餐桌、炉膛、织毯和揉面槽，好像主人只是去了趟集市。这座城曾以陶器出名，柜子里黄的、绿的、棕的器皿就是证明。科姆峰下冷地方的窍门也看得出来：厚地毯、矮门、沉箱子。木外廊正对着巴尔干山脉，天气和人的脾气都由它定。',
    admission: '3 列弗（1.50 欧元）',
    tips: '隔一条街，就是伊万·瓦佐夫住过的房子。两座博物馆一起看，再买块覆盆子糕点，这一带的覆盆子很有名。',
  },
  content: {
    heroSubtitle: '有覆盆子香味的房子',
    fullDescription:
      '贝尔科维察的这座房子是为寒冷盖的：厚地毯、矮门，还有一个炉膛，所有故事都围着它。架子上黄的绿的器皿发着暖光，这座城当年就靠它们出名。主人好像只是去了趟集市。要是听见木外廊上有脚步声，多半是你自己的。',
    history: [
      {
        title: '陶匠之城',
        text: '贝尔科维察的师傅给陶器上快活的釉，好让饭碗在最灰的冬天也发亮。他们的货一直卖到维丁和尼什。',
      },
      {
        title: '有木外廊的家',
        year: '19 世纪中叶',
        text: '主人盖房时，让它望着科姆峰。几时收割，几时洗衣，婚礼要不要改期，都由山来定。',
      },
      {
        title: '通向从前的门',
        text: '房子成了博物馆。毯子洗了，铜锅擦亮，屋里摆成冬天的样子，那时全家都围着炉膛。',
      },
    ],
    relatedPeople: [
      {
        name: '贝尔科维察的主妇',
        role: '炉膛守护者（19 世纪）',
        connection: '花样她都记在心里，没有一张画在纸上。',
      },
    ],
    nearbySites: [
      { distance: '100 米', description: '在《石堆》里成了诗人的法官' },
      { name: '钟塔', distance: '300 米', description: '至今还提醒大家，该吃午饭了' },
    ],
    nearbyAttractions: [
      { distance: '12 公里', description: '通向大海的长路从这座峰出发' },
      { name: '科姆峰下的森林', distance: '6 公里', description: '冷杉、小溪，边上长着覆盆子' },
    ],
    restaurants: [
      { name: '“罐子里的一块”小饭馆', description: '卡帕马炖菜和热面包' },
      { name: '“科姆峰的帽子”烤肉店', description: '大肉饼，看得见云' },
      { name: '“覆盆子吃到耳朵”甜品店', description: '人家问你要几块，不问要不要' },
      { name: '“花毯给我盖被”民宿', distance: '250 米', description: '比行李箱还重的毯子' },
    ],
    mission: {
      title: '任务：夜里的客人',
      description: '低下头，进门，报上名字。',
      tasks: [
        { text: '穿过最矮的那扇门，别碰头' },
        { text: '拍下一件贝尔科维察花陶器' },
        { text: '猜猜浴室的谜：没有水龙头，热水从哪儿来？' },
        {
          text: '说说科姆峰下采什么',
          quizQuestion: '贝尔科维察以哪种甜甜的山果出名？',
          quizAnswer: '覆盆子',
          quizHint: '红红的，摘下来里面是空的，像顶小帽子。',
        },
      ],
      reward: { badge: '木外廊的客人', title: '一晚上的亲戚' },
    },
    funFact:
      '房子里有间浴室，有热水，却一个水龙头也没有。墙里砌着两只大陶缸，墙那边就是厨房的炉子：饭在煮，水自己就热了。',
    quiz: { answers: ['无花果', '', '石榴', '桑葚'] },
  },
  gallery: [
    { caption: '贝尔科维察的老房子和它的花陶器' },
    { caption: '炉膛，在长冬里暖着整座房子' },
    { caption: '过节用的贝尔科维察釉盘' },
  ],
};
