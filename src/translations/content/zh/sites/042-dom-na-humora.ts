import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '世界活了下来，是因为它会笑——1972 年 4 月 1 日起，幽默之家就用这句话迎客。加布罗沃人说，他们剪掉猫尾巴，好快点关门，省下暖气；他们把抠门练成了艺术。展厅里有世界各地的漫画、面具、海报和玩笑，孩子们可以摸，可以爬，还可以对着镜子吐舌头，没人骂他们！',
    admission: '6 列弗（3 欧元），讲解 10 列弗（5 欧元）',
    tips: '五月城里有狂欢节——你要是在附近，就留下来，全加布罗沃的人都戴着面具上街。',
  },
  content: {
    heroSubtitle: '在这座博物馆，笑才合规矩',
    fullDescription:
      '幽默之家开在一座旧皮革厂里，不过从 1972 年起，这里只加工笑声。这座城的标志是一只没尾巴的猫，这里的镜子会撒谎，牌子上的话也不能全信。孩子们有可以随便摸的房间。大人们终于明白自己来干什么。',
    history: [
      {
        title: '邻居们编的笑话',
        year: '19 世纪',
        text: '加布罗沃往外卖布、刀子和皮子，邻居们眼红，就编笑话。这座城没生气，反倒把笑话收集起来，讲得比他们还好。',
      },
      {
        title: '愚人节开张',
        text: '4 月 1 日，幽默之家在一座旧皮革厂里开门。客人们先琢磨了一阵请帖是不是真的，后来一直待到晚上。',
      },
      {
        title: '全城戴上大头套',
        year: '每年春天',
        text: '五月，街上全是面具、大头娃娃和纸板做的政治家。最要紧的一条规矩：先笑自己。',
      },
    ],
    relatedPeople: [
      {
        name: '斯特凡·弗尔图诺夫',
        role: '幽默之家创办人',
        connection: '他说服整座城：玩笑也配有一座博物馆。他办成了。',
      },
    ],
    nearbySites: [
      { distance: '1 公里', description: '从前，在那里笑一声要被赶出教室' },
      { name: '查理·卓别林像', distance: '50 米', description: '他盯着你，好像你拿了他的帽子' },
    ],
    nearbyAttractions: [
      { distance: '11 公里', description: '水的笑话是：它白干活' },
      { distance: '20 公里', description: '全国的正中间，不开玩笑' },
    ],
    restaurants: [
      { name: '“猫买单”小饭馆', description: '至少在这里，分量没缩水' },
      { name: '“半盒火柴”老式酒馆', distance: '300 米', description: '肉饼，一口都不少' },
      { name: '“糖另算”咖啡馆', description: '不另算，逗你的' },
      { name: '“停了的钟”旅馆', distance: '500 米', description: '谁都不着急，连电梯也不' },
    ],
    mission: {
      title: '任务：严重违规',
      description: '出门时脸比进门时还臭，是禁止的。',
      tasks: [
        { text: '给一个不认识的人讲个笑话' },
        { text: '拍下最好笑的展品，再摆出它的样子' },
        { text: '对着哈哈镜，绷住脸半分钟' },
        {
          text: '说出那只短尾巴的动物',
          quizQuestion: '几百年来，加布罗沃拿哪种动物开玩笑？',
          quizAnswer: '猫',
          quizHint: '它有九条命，尾巴少一条。',
        },
      ],
      reward: { badge: '荣誉加布罗沃人', title: '只在发愁上节省' },
    },
    funFact:
      '博物馆里住着一只用钉子和铁丝做的猫，重约三百公斤。雕塑家挑了最便宜又经得住的材料，加布罗沃人都会这么挑。不过它的尾巴一点没少。',
    quiz: { answers: ['驴', '', '马', '鹅'] },
  },
  gallery: [
    { caption: '加布罗沃的幽默之家和它的猫' },
    { caption: '加布罗沃的猫，连尾巴都省' },
    { caption: '狂欢节面具，加布罗沃戴着它笑自己' },
  ],
};
