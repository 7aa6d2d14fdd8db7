import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '佩尔尼克下面还有一座城——由巷道、铁轨和木支架组成，一百多年里，男人们在那里不见太阳地干活。博物馆开在真的矿井里，山丘下有约 600 米巷道。这里摆着工具、矿灯和报警信号，也讲拉矿车的马。讲解员把灯关上片刻，人人都懂了一间暖和屋子的代价。',
    admission: '5 列弗（2.50 欧元），与博物馆联票 6 列弗（3 欧元）',
    tips: '里面常年又凉又潮，带件外套。参观要由讲解员带，时间提前问好。',
  },
  content: {
    heroSubtitle: '城下的城，永远是夜里',
    fullDescription:
      '往下走几米，夏天就没了。佩尔尼克底下伸着巷道，有木支架、铁轨和矿车，墙上闪着黑色的颗粒。一百多年来，人们在这里替别人的炉子挖温暖。讲解员只把灯关上一会儿。这一会儿，你会记得最久。',
    history: [
      {
        title: '黑色的土地',
        text: '国家开了煤矿，斯特鲁马河边的穷村子开始有机器的味道。没几年，佩尔尼克成了每个火车站都知道的名字。',
      },
      {
        title: '地下的马',
        year: '20 世纪上半叶',
        text: '马拉着矿车，一片漆黑也认得路。让它们上来到草地上歇一歇，是矿里最大的节日。',
      },
      {
        title: '地底下的博物馆',
        year: '1986 年起',
        text: '矿早就停了，巷道里不再出煤，开始出故事。用不着布景：铁轨就是铁轨，黑也是真的黑。',
      },
    ],
    relatedPeople: [
      { name: '佩尔尼克矿工', role: '带灯的人', connection: '星期天他对着太阳坐下，不说话。只是看。' },
    ],
    nearbySites: [
      { name: '矿灯和安全帽', distance: '0 米', description: '有几顶还记得谁的名字' },
      { name: '克拉克拉要塞', distance: '3 公里', description: '上面有风，正好平衡一下气压' },
    ],
    nearbyAttractions: [
      { distance: '26 公里', description: '到过最低处，再去最高处' },
      { distance: '50 公里', description: '从岩石间挤过去的河' },
    ],
    restaurants: [
      { name: '“中班”小饭馆', description: '轻松日子里的实在汤' },
      { name: '“指甲缝里的黑”烤肉店', distance: '300 米', description: '先洗手，再吃饭' },
      { name: '“金丝雀歇着”咖啡馆', description: '黄杯子，好多光' },
      { name: '“日出在上面”旅馆', distance: '900 米', description: '房间都在地面上，检查过了' },
    ],
    mission: {
      title: '任务：地下一班',
      description: '带上外套，把抱怨留在上面。',
      tasks: [
        { text: '像矿工那样，摸一摸入口前的树化石，求个好运' },
        { text: '拍下消失在黑暗里的铁轨' },
        { text: '灯灭时别出声，等它再亮' },
        {
          text: '说说哪位圣人陪矿工下井',
          quizQuestion: '在佩尔尼克，哪位圣人保佑矿工？',
          quizAnswer: '里拉的圣约翰',
          quizHint: '他住过山洞，有一座大修道院。',
        },
      ],
      reward: { badge: '中班的人', title: '矿灯的朋友' },
    },
    funFact:
      '矿工宁要木支架，不要铁的，因为木头先吱呀响，然后才断。下井以前，他们还要摸另一块木头求好运：入口旁的树化石，有几百万岁了。',
    quiz: { answers: ['圣尼古拉', '圣特里丰', '', '圣米纳'] },
  },
  gallery: [
    { caption: '佩尔尼克地下巷道的入口' },
    { caption: '矿灯——地下的小太阳' },
    { caption: '矿车，装满老矿的煤' },
    { caption: '马，在黑暗里拉矿车的就是它们' },
  ],
};
