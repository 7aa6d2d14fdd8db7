import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '在大贝洛沃上方，一道望得见罗多彼山脉的山梁上，立着一座 6 世纪教堂的砖拱。它原是座三殿的大巴西利卡，建于查士丁尼皇帝的年代，那时山谷里满是村庄和要塞。屋顶早就没了，拱还托着天空。知道它的人不多，所以它的安静保存得几乎和墙一样好。',
    workingHours: '全年开放',
    admission: '免费',
  },
  content: {
    heroSubtitle: '只托着天空的拱',
    fullDescription:
      '贝洛沃上方有座教堂，没有屋顶，没有门，也没有人群。剩下的是高高的砖拱，云、甲虫和偶尔一个好奇的路人从下面过。贝洛沃大教堂约有十五个世纪了，从不想法子讨谁喜欢。偏偏就是这样才动人。坐到草地上，你会听见火车从山下开过。',
    history: [
      {
        title: '小山谷的大时代',
        year: '6 世纪',
        text: '查士丁尼皇帝在全国大兴土木时，这里也盖起了一座大教堂。三座殿，砖拱，白墙。四周的村庄比今天还多。',
      },
      {
        title: '屋顶走了',
        year: '17 世纪',
        text: '教堂比造它的帝国活得还久。相传它到 17 世纪才被毁。可泥瓦匠砌拱时下了功夫，最后只剩它们立着。',
      },
      {
        title: '拱下的牧羊人',
        text: '在牧羊人眼里，废墟是荫凉，也是路标。不过山丘叫圣斯帕斯，就是“救世主”，老教堂没了屋顶，还是教堂。',
      },
      {
        title: '铁轨边',
        text: '从君士坦丁堡来的铁路修到贝洛沃，一停就是好几年。半个世纪后，考古学家也来了。1924 年的发掘由美国人托马斯·惠特莫尔出钱，后来，就是他在伊斯坦布尔揭开了圣索非亚的马赛克。',
      },
      {
        title: '今天也安静',
        year: '今天',
        text: '没有售票处，没有纪念品，拍照不用排队。上山的路很短。别爬墙：十五个世纪的砖，说不定偏偏今天累了。',
      },
    ],
    relatedPeople: [
      {
        name: '查士丁尼一世',
        role: '拜占庭皇帝（482–565）',
        connection: '他在位时，这片土地上盖了许多教堂和要塞，这座大教堂也在里面。',
      },
    ],
    nearbySites: [
      { name: '砖拱', distance: '0 米', description: '开向云的窗' },
      { name: '草地', description: '草、蝴蝶和安静' },
    ],
    nearbyAttractions: [
      { distance: '27 公里', description: '皇帝打了败仗的山口' },
      { distance: '20 公里', description: '倔脾气专制公的要塞' },
      { name: '贝洛沃火车站', distance: '4 公里', description: '从君士坦丁堡来的铁路，曾经到这里为止' },
    ],
    restaurants: [
      { name: '“终点站”小饭馆', description: '荨麻汤和烤鳟鱼' },
      { name: '“三座殿”烤肉店', description: '烤肉条、肉饼和小香肠' },
      { name: '“拱下的云”咖啡馆', description: '荫凉里的冰咖啡' },
      { name: '“拿砖当枕头”民宿', distance: '3 公里', description: '名字归名字，床是软的' },
    ],
    mission: {
      title: '任务：用天空当穹顶的教堂',
      description: '缺的那些，在心里盖起来。',
      tasks: [
        { text: '站到一道拱下，从中间看天' },
        { text: '拍下砖拱' },
        { text: '找出祭坛在哪儿：去东边找那道弯墙' },
        {
          text: '答题：拱是用什么砌的？',
          quizQuestion: '贝洛沃大教堂的拱，是用哪种建筑材料砌的？',
          quizAnswer: '砖',
          quizHint: '泥做的，进窑里烧。',
        },
      ],
      reward: { badge: '拱的守护者', title: '天空工匠' },
    },
    funFact: '大多数古代大教堂，西边有一扇大门迎客。这座没有：人们从侧面进，两扇门，一扇朝北，一扇朝南。',
    quiz: { answers: ['大理石', '木头', '', '河石'] },
  },
  gallery: [
    { caption: '贝洛沃上方，古代大教堂的砖拱' },
    { caption: '草里的墙基——墙就剩下这些' },
    { caption: '林中的母鹿和小鹿，森林守着废墟' },
  ],
};
