import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '巴塔克上方的一座山丘上，聚着两段反抗的故事：1876 年的四月起义者，和 1944 年冬天的安东·伊万诺夫游击队。纪念碑出自那个把记忆建得高大、好让人远远看见的年代，它望着山，当年两批人都往山里求过生路。从上面看得见整座城的屋顶和后面的森林。',
    workingHours: '全年开放',
    admission: '免费',
    tips: '看完博物馆和教堂，需要透口气时上来。离巴塔克水库约 10 公里，那里有吃午饭的地方。',
  },
  content: {
    heroSubtitle: '一座山丘，两段记忆',
    fullDescription:
      '巴塔克上方有个地方，整座城放得进手掌，历史却放不进。纪念碑既献给 1876 年 4 月的人，也献给 1944 年冬天的游击队员。石头很重，风很快。别急着决定你怎么想。坐下，看看屋顶。',
    history: [
      {
        title: '巴塔克上空的四月',
        text: '巴塔克起来反抗，付出的代价几乎比哪座城都重。消息传遍世界，因为有外国人亲眼看见，写了下来。',
      },
      {
        title: '山里的冬天',
        text: '安东·伊万诺夫游击队藏在巴塔克附近的森林里。寒冷、饥饿和包围打垮了队伍。活下来的人很少。',
      },
      {
        title: '一道台阶，两个时代',
        year: '1978 年',
        text: '纪念碑在解放一百年后落成，说的是那个时代的话，又大又响。今天的人读它，读法各不相同。这也是记忆的一部分。',
      },
    ],
    relatedPeople: [{ name: '巴塔克人', role: '好几代人', connection: '一个名字装不下他们的记忆。' }],
    nearbySites: [
      { distance: '900 米', description: '有名字、有面孔的讲述' },
      { description: '墙没有重新粉刷过的教堂' },
    ],
    nearbyAttractions: [
      { name: '巴塔克水库', distance: '10 公里', description: '一大片水，看过之后，气喘得顺一点' },
      { description: '名字像童话的白色洞穴' },
    ],
    restaurants: [
      { name: '“晚来的春天”小饭馆', description: '土豆、白奶酪和热面包' },
      { name: '“松树挡风”老式酒馆', distance: '700 米', description: '羊肉和蓝莓汁' },
      { name: '“小声点，森林在听”茶馆', description: '百里香茶' },
      { name: '“一扇窗，一条毯子”民宿', distance: '1 公里', description: '木柴炉和白色的夜' },
    ],
    mission: {
      title: '任务：从上面看',
      description: '这里谁也不比赛。待一会儿就够了。',
      tasks: [
        { text: '从这里找到圣内代利亚教堂' },
        { text: '拍下纪念碑和后面的山' },
        { text: '不说话，直到听见三种不同的声音' },
        {
          text: '说说前一批人和后一批人，都往哪里求过生路',
          quizQuestion: '1876 年的起义者和 1944 年的游击队员，都往哪里求生路？',
          quizAnswer: '山里',
          quizHint: '夏天是绿的，冬天是白的。',
        },
      ],
      reward: { badge: '山丘的见证人', title: '停下来的人' },
    },
    funFact: '冬天，这里的游击队员在深雪里走，人人踩同一行脚印。这样，追的人就说不出过去了几个。',
    quiz: { answers: ['修道院里', '', '多瑙河对岸', '大城市里'] },
  },
  gallery: [
    { caption: '清早，巴塔克上方的纪念碑' },
    { caption: '巴塔克的屋顶，放得进一只手掌' },
    { caption: '冬天的森林，游击队的人曾藏在这里' },
  ],
};
