import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '德里亚诺沃人尼古拉·菲切夫，大家都叫他科柳·菲切托，没跟建筑师学过，却造桥又造教堂。博物馆里有比亚拉附近那座桥的模型，也有教堂和钟楼的模型，用能动的装置讲他的巧招。最出名的是会转的小柱子：哪天它转不动了，就是墙挪了位。城里还有拉夫奇耶夫宅邸，几乎全用木头拼成，不用钉子。',
    admission: '4 列弗（2 欧元）',
  },
  content: {
    heroSubtitle: '教石头跳舞的大师',
    fullDescription:
      '科柳·菲切托很早成了孤儿，跟着工匠学手艺，三十几岁就自己造房子。教堂、钟楼、客栈、桥，许多到今天还在用。在他的家乡德里亚诺沃，你可以在博物馆里摸摸模型，说一声“原来如此”。出去以后，你看桥的眼光就不一样了。',
    history: [
      {
        title: '拿锤子的男孩',
        year: '约 1800 年',
        text: '尼古拉·菲切夫生在德里亚诺沃，一座出泥瓦匠的城。十岁他递石头，十七岁砌得比师傅还好。',
      },
      {
        title: '比亚拉附近的桥',
        text: '十四个石拱跨过扬特拉河，上面雕着天鹅、狮子、狮鹫和宁芙。放下第一块石头之前，大师先用蜂蜡做了一座桥，算算要花多少钱。',
      },
      {
        title: '河上的店铺',
        text: '菲切托在洛维奇造了一座廊桥，桥上开店铺。从此，全城人过奥瑟姆河和买东西可以一趟办完，还淋不着雨。',
      },
    ],
    relatedPeople: [
      {
        name: '科柳·菲切托',
        role: '建筑大师（约 1800–1881）',
        connection: '三十六岁那年他被认作师傅，从此人人叫他科柳师傅。',
      },
    ],
    nearbySites: [
      { distance: '6.4 公里', description: '起义者守了九天的修道院' },
      { name: '拉夫奇耶夫宅邸', distance: '200 米', description: '几乎不用钉子拼成的木房子' },
    ],
    nearbyAttractions: [
      { distance: '6.8 公里', description: '人在地下也住过' },
      { distance: '16 公里', description: '石板屋顶和安静' },
    ],
    restaurants: [
      { name: '“铅锤不撒谎”小饭馆', description: '凭眼力配料的陶锅炖菜' },
      { name: '“脚手架和菜叶包饭”老式酒馆', distance: '150 米', description: '师傅的饭量' },
      { name: '“小柱子在转”咖啡馆', description: '蛋糕也在转' },
      { name: '“泥瓦匠打盹”民宿', distance: '400 米', description: '房梁有记性的房间' },
    ],
    mission: {
      title: '任务：小柱子的秘密',
      description: '大师不讲解。他做一遍给你看，然后等着。',
      tasks: [
        { text: '转一转模型上的小柱子，看看博物馆站得稳不稳' },
        { text: '拍下一座桥的模型，数数有几个拱' },
        { text: '用口袋里的三样东西搭一座塔' },
        {
          text: '说说，房子稳当时，小柱子会怎样',
          quizQuestion: '只要房子稳固，科柳·菲切托那有名的小柱子会怎样？',
          quizAnswer: '会转',
          quizHint: '陀螺也会这个。',
        },
      ],
      reward: { badge: '菲切托的学徒', title: '桥一样结实' },
    },
    funFact:
      '有个土耳其官员问比亚拉附近的桥要花多少钱，大师开的价只有外国工程师的几分之一。又问他拿什么担保，他说：拿脑袋。桥成了，脑袋也还在原处。',
    quiz: { answers: ['一动不动', '嘎吱响', '', '会歪'] },
  },
  gallery: [
    { caption: '房子和桥——菲切托造了能用几百年的两样东西' },
    { caption: '石拱，河水从下面不慌不忙地过' },
    { caption: '洛维奇的廊桥，水上开着店铺' },
    { caption: '钟楼，菲切托在全国各地造过许多这样的' },
  ],
};
