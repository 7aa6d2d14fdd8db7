import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '弗拉察的斯卡克利亚从巴尔干山脉的边沿落下来，就在城市头顶；水大时，在弗拉察的街上就看得见。它高一百多米，在全国数得上最高的几座瀑布，不过水只来做客：融雪时，和大雨后。干旱的月份，只剩一面湿岩壁，靠深色条纹认得出水走的路。小路穿过山毛榉林，爬上台阶，经过攀岩人喜欢的峭壁，最后到一座平台，整个平原都在眼前。',
    workingHours: '全年开放',
    admission: '免费',
    tips: '三月到五月来，那时水最大。小路从城边开始，很陡，往上约两小时，带登山杖和外套。',
  },
  content: {
    heroSubtitle: '只做客、不租房的瀑布',
    fullDescription:
      '斯卡克利亚想来就来。融雪时，白色的水带在弗拉察广场上就看得见；到了八月，岩壁上只剩一点潮湿的回忆。小路带你穿过山毛榉林，爬上台阶，到一座看得见整个平原的露台。水要是不在，风景至少不会蒸发。',
    history: [
      {
        title: '巴尔干山脉的边沿',
        year: '几百万年',
        text: '弗拉察上方的石灰岩高原，到头是一面峭壁，有三十层楼高。溪水流到边上，只剩一件事可做：跳。',
      },
      {
        title: '诗人走过的路',
        year: '19 世纪',
        text: '作家和诗人从弗拉察的岩壁下走过，把它们带进了游记。只是“斯卡克利亚”这个词，很难押韵。',
      },
      {
        title: '通往边沿的台阶',
        year: '21 世纪',
        text: '木台阶和扶手让陡坡走得上去，却没让它变平。路上有长椅，每换一张，城就小一点。',
      },
    ],
    relatedPeople: [
      {
        name: '弗拉察的登山者',
        role: '爬石灰岩的人',
        connection: '他们在城上头的峭壁上学攀岩。瀑布是邻居，只是不常在家。',
      },
    ],
    nearbySites: [
      { name: '山毛榉林', distance: '300 米', description: '中午以前是荫凉，十月里是金色' },
      { name: '上面的平台', distance: '1 公里', description: '整个多瑙河平原，就在你脚下' },
    ],
    nearbyAttractions: [
      { distance: '3 公里', description: '在花园里找到的银宝藏' },
      { distance: '9 公里', description: '挂着冰锥的洞穴' },
      { distance: '6 公里', description: '波特夫的路，到此为止' },
    ],
    restaurants: [
      { name: '“河迟到了”小饭馆', distance: '2 公里', description: '烤甜椒配白奶酪和圆面包' },
      { name: '“陡直的烤肉条”烤肉店', description: '给下山攒力气' },
      { name: '“眼镜上的水花”咖啡馆', description: '热巧克力' },
      { name: '“窗口对着那一跳”旅馆', distance: '2.5 公里', description: '三月里，听着瀑布入睡' },
    ],
    mission: {
      title: '任务：去见那位不守时的朋友',
      description: '瀑布从不确认时间。你还是上去吧。',
      tasks: [
        { text: '在岩壁上找到水留下的深色印子' },
        { text: '拍下瀑布，或它落下来的那条路' },
        { text: '歇三次，每次都往另一边看' },
        {
          text: '说说什么时候水最大',
          quizQuestion: '弗拉察的斯卡克利亚，什么时候水最大？',
          quizAnswer: '春天',
          quizHint: '那时，山上的雪认输了。',
        },
      ],
      reward: { badge: '不守时者的守时客人', title: '帽子湿了的人' },
    },
    funFact: '严冬里，瀑布从头到脚冻成冰，攀冰的人拿着冰镐往上爬。能爬着一条河上去的地方，可不多。',
    quiz: { answers: ['八月', '仲夏节', '只在夜里'] },
  },
  gallery: [
    { caption: '斯卡克利亚——弗拉察上方细细的白丝带' },
    { caption: '山毛榉林，小路从这里上去' },
    { caption: '到了秋天，水跟着头几场雨回来' },
  ],
};
