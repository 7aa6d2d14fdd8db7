import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '在波莫里耶，盐是太阳、风和耐心生出来的，这座博物馆让你看看怎么生。它就在湖边，旁边的浅池还在干活，海水按古老的安基阿洛法子慢慢变浓。屋里是工具、文件和盐工的照片，屋外是木矿车和一堆堆白盐，可以摸，也可以尝。',
    workingHours: '09:00–19:00（夏季），08:00–16:00（冬季）',
    admission: '5 列弗（2.50 欧元），儿童 2 列弗（1 欧元）',
  },
  content: {
    heroSubtitle: '海走了，盐留下',
    fullDescription:
      '捧一把海水，看着什么也没有。放到太阳下，底上会留一道白印——波莫里耶的全部秘密就在这里。博物馆讲这座城怎么靠这个秘密活了几千年：木耙，浅池，不吭声的风，还有凭气味就知道要下雨的人。',
    history: [
      {
        title: '安基阿洛和白色的财富',
        year: '古代',
        text: '安基阿洛先是希腊城，后来是罗马城，把盐卖给近邻远客。没有盐，鱼和肉过不了冬。谁握着盐田，谁就握着半条海岸的储藏室。',
      },
      {
        title: '皇家调料',
        year: '中世纪',
        text: '拜占庭和保加利亚争这座城，争了很多回，盐是原因之一。人们装运它，对它收税，派兵看守它。今天它和胡椒站在一起，谁也不向它敬礼。',
      },
      {
        title: '城市从头开始',
        text: '夏天的反希腊骚乱以一场大火收场，安基阿洛几乎烧光。人们在半岛上修起新街，回到烧不掉的东西那里：海水和太阳。',
      },
      {
        title: '照天气的日历干活',
        year: '一个夏天又一个夏天',
        text: '春天，盐工把海水放进池子；夏天，收白色的晶体。一场大雨就够毁掉几星期的辛苦。所以这里听天气预报，跟听足球赛一样。',
      },
      {
        title: '展柜是湿的博物馆',
        text: '开了一个展览，有照片、地图和工具，旁边就是真的盐田。这样，你先读到盐怎么做，再看着它此刻怎么做出来。',
      },
    ],
    relatedPeople: [
      {
        name: '波莫里耶的盐工',
        role: '制盐师傅',
        connection: '一代又一代，他们教孩子什么时候放水，什么时候拿起耙子。',
      },
    ],
    nearbySites: [
      { name: '老盐池', distance: '0 米', description: '看看水怎么变颜色' },
      { name: '木头小矿车', description: '小火车，拉很多盐' },
    ],
    nearbyAttractions: [
      { distance: '200 米', description: '爱吃咸的鸟' },
      { distance: '3.5 公里', description: '像石头树的柱子' },
      { distance: '18 公里', description: '教堂的半岛' },
    ],
    restaurants: [
      { name: '“再来一撮”餐厅', description: '盐焗鱼，那还用说' },
      { name: '“不加糖，谢谢”咖啡馆', description: '糖其实也有' },
      { name: '“耙子吃午饭”小饭馆', description: '番茄，撒邻居家的盐' },
      { name: '“白色痕迹”旅馆', distance: '1 公里', description: '离湖和沙滩都近' },
    ],
    mission: {
      title: '任务：从海浪到盐瓶',
      description: '跟着盐走一遍，从大海走到饭桌。',
      tasks: [
        { text: '找到收晶体用的工具' },
        { text: '拍下盐池或小矿车' },
        { text: '用眼睛比比两个池子里的水，猜哪个更咸' },
        {
          text: '答题：是什么把水变成盐？',
          quizQuestion: '按波莫里耶的老办法，是什么把海水变成盐？',
          quizAnswer: '太阳和风',
          quizHint: '一个帮手发光，一个帮手吹气。',
        },
      ],
      reward: { badge: '白色晶体', title: '盐工学徒' },
    },
    funFact: '盐从前很值钱，值钱到进了我们的口袋：英语里“工资”这个词，就来自拉丁语的“盐”。',
    quiz: { answers: ['搅很久', '细沙', '大火'] },
  },
  gallery: [
    { caption: '盐田中间的博物馆' },
    { caption: '浅浅的池子，太阳在里面做盐' },
    { caption: '博物馆前运盐的小矿车' },
    { caption: '收盐的木耙' },
    { caption: '夏末白白的盐堆' },
    { caption: '波莫里耶盐田上空的海鸥' },
  ],
};
