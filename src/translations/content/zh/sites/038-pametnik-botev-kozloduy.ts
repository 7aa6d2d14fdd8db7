import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '在多瑙河的这段岸上，赫里斯托·波特夫和约两百名队员走下“拉德茨基号”，亲吻了大地。队伍就在立碑的地方于旗下列队，然后朝巴尔干山脉进发。周围是公园，有小路和老树，河面宽阔平静。每年春天，去奥科尔奇察的徒步行军从这里出发，约 120 公里，走五六天。',
    workingHours: '全年开放',
    admission: '免费',
  },
  content: {
    heroSubtitle: '两百人在这里亲吻大地',
    fullDescription:
      '科兹洛杜伊边上的公园一直伸到多瑙河，很容易当成野餐的地方。然后你看见纪念碑，和下面的河岸。按旧历，1876 年 5 月 17 日，波特夫和他的队伍在这里下船，跪下，亲吻泥土。在水边站一会儿，试着听听那台蒸汽机。',
    history: [
      {
        title: '菜农们摘下面具',
        year: '1876 年 5 月 17 日',
        text: '路上，菜农打扮的乘客从箱子里取出军装和武器。他们客气地请船长停船，就停在这里，口气不容商量。',
      },
      {
        title: '等来的是寂静',
        text: '战士们在旗下列队，穿过田野往南走。他们以为会遇上起义，遇上的却是一片寂静：四月的代价，人们已经付过了。',
      },
      {
        title: '先是三个人，后来上千人',
        year: '1946 年起',
        text: '有三个人徒步走完了队伍当年的路，记下它停过的每个地方。第二年，一小群人跟了上来。如今每年出发的有一千多人，睡学校，睡草地，6 月 2 日站在奥科尔奇察，听警报声响起。',
      },
    ],
    relatedPeople: [{ role: '诗人、首领（1848–1876）', connection: '他的最后一首诗，就是这条路本身。' }],
    nearbySites: [
      { distance: '100 米', description: '船在岸边等着，肚子里装着博物馆' },
      { name: '通向河边的林荫道', description: '老树荫，宽河面' },
    ],
    nearbyAttractions: [
      { distance: '120 公里', description: '行军的终点在上面，巴尔干山脉里' },
      { name: '岸边的柳树', distance: '200 米', description: '一到春天，河水就来它们家做客' },
    ],
    restaurants: [
      { name: '“船长迟到了”小饭馆', distance: '500 米', description: '烤鲤鱼' },
      { name: '“无底背包”小卖部', description: '带着上路的肉饼' },
      { name: '“上岸第一步”茶馆', description: '喝了想写诗的椴花茶' },
      { name: '“抛锚到星期一”旅馆', distance: '1.5 公里', description: '房间干净，早饭开得早，专为赶路的人' },
    ],
    mission: {
      title: '任务：第一步',
      description: '两百个人从这里出发。你先走五十步。',
      tasks: [
        { text: '走到水边，大声说出一件值得为它上路的事' },
        { text: '拍下纪念碑，连同河上的天空' },
        { text: '一声不出，往南走五十步' },
        {
          text: '想一想，队伍在岸上做了什么',
          quizQuestion: '战士们一踏上岸，马上做了什么？',
          quizAnswer: '亲吻大地',
          quizHint: '他们嘴唇上沾了土。',
        },
      ],
      reward: { badge: '第二百零一个', title: '头一个上岸' },
    },
    funFact:
      '在“拉德茨基号”上，波特夫给妻子韦内塔写了最后一封信。他请她原谅，没有告诉她自己要去哪里；他说，除了祖国，他最爱的就是她。然后，他踏上了这片河岸。',
    quiz: { answers: ['点起火堆', '扔掉军刀', '', '在船上唱起歌'] },
  },
  gallery: [
    { caption: '科兹洛杜伊边上公园里的波特夫纪念碑' },
    { caption: '河上的汽船，波特夫的队伍从那里上岸' },
    { caption: '岸边的杨树，战士们在这里跪下' },
  ],
};
