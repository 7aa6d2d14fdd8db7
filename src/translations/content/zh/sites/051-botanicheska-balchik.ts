import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '比人还高的仙人掌，露天长在巴尔奇克的海边，好像有人弄错了大洲。植物园属于索非亚大学，从 1955 年起就在玛丽王后行宫周围的台地上。这里有三千多种植物、玫瑰小径、水景园和远方运来的老树。五月开郁金香和鸢尾，秋天小路变成金色。',
    workingHours: '08:00–20:00（夏季），08:30–17:00（冬季）',
    admission: '含在宫殿门票内',
  },
  content: {
    heroSubtitle: '仙人掌的海景比我们的好',
    fullDescription:
      '在这里，你不用掏护照就能穿过四个大洲。墨西哥在晒太阳的台地上，中国在荫凉里，地中海在台阶边飘香。牌子上写着拉丁名，不过你管它叫“那个带尾巴的”，植物也不生气。只是别用手指去问仙人掌。',
    history: [
      {
        title: '先来的是玫瑰',
        year: '20 世纪 20 年代',
        text: '玛丽王后布置夏天的家，台地上种下了百合、玫瑰和树。园丁们把干旱的海岸变成一间间绿屋子，有泉水，有荫凉。',
      },
      {
        title: '露天大学',
        text: '院士达基·约尔达诺夫在这里建起索非亚大学的植物园。学者们需要一片暖和的海岸，让南方植物过冬。',
      },
      {
        title: '带刺的队伍',
        text: '仙人掌越收越多，成了欧洲最大的露天收藏之一。有球形的，有蜡烛形的，还有谁也不肯坐的靠垫形。',
      },
      {
        title: '从化石里走出来的树',
        text: '学者们先在化石印痕里认识水杉，以为它早就灭绝了。后来在中国找到了活的。它的亲戚在巴尔奇克长着，柔软、翠绿，显然不同意那份诊断。',
      },
      {
        title: '四季都有活',
        year: '今天',
        text: '园丁们修枝、移栽、数种子，再和世界各地的同行交换。剩下的归蜜蜂。哪个月最美，要看你问的是他们中的谁。',
      },
    ],
    relatedPeople: [
      {
        name: '达基·约尔达诺夫',
        role: '植物学家（1893–1978）',
        connection: '他建起这座花园，还说服了别人：巴尔奇克的海岸容得下整个世界。',
      },
      { name: '玛丽王后', role: '罗马尼亚王后（1875–1938）', connection: '台地上最早的花园是她的。' },
    ],
    nearbySites: [
      { name: '仙人掌区', distance: '100 米', description: '用眼看，别用手' },
      { name: '大陶缸', distance: '200 米', description: '每只都藏得下一个孩子' },
    ],
    nearbyAttractions: [
      { distance: '150 米', description: '带宣礼塔的别墅' },
      { distance: '21 公里', description: '有宝藏也有海螺的城' },
      { distance: '23 公里', description: '树林里的隐士' },
    ],
    restaurants: [
      { name: '“百合在减肥”餐厅', description: '样样能吃的沙拉' },
      { name: '“香草味的刺”甜品店', description: '里面很软的点心' },
      { name: '“蜜蜂写日记”茶馆', description: '椴花和百里香茶' },
      { name: '“喷壶说梦话”民宿', distance: '550 米', description: '摆满花盆的院子' },
    ],
    mission: {
      title: '任务：步行四大洲',
      description: '找到那些从没走过路的旅行家。',
      tasks: [
        { text: '挑三种植物，读读它们从哪里来' },
        { text: '拍下一株大仙人掌' },
        { text: '找一朵有香味的花，猜猜它像什么味道，别摘' },
        {
          text: '答题：哪种植物不长叶子，只长刺？',
          quizQuestion: '园里哪种植物用刺代替叶子，把水存在茎里？',
          quizAnswer: '仙人掌',
          quizHint: '牛仔片里，它长在路边。',
        },
      ],
      reward: { badge: '绿色护照', title: '仙人掌的朋友' },
    },
    funFact: '仙人掌的刺就是它的叶子。这样丢的水少，还能防饿肚子的动物。',
    quiz: { answers: ['莲花', '', '常春藤', '雪滴花'] },
  },
  gallery: [
    { caption: '巴尔奇克附近的露天仙人掌' },
    { caption: '一朵玫瑰，把所有蜜蜂都请来做客' },
    { caption: '花园安静小池里的睡莲' },
  ],
};
