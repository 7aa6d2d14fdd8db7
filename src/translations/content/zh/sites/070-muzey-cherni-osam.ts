import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '熊、狼、松鸡和鹰在这里跟你面对面，谁也不跑。切尔尼奥瑟姆的小博物馆收着中巴尔干的几百只动物，把它们放在林子里、草地上、小溪边，还配上各自的叫声。它是一位生物老师和学生们办起来的。孩子们通常走两遍——一遍飞快，一遍踮着脚。',
    workingHours: '周三至周日 09:00–17:00（周一、周二休息）',
    admission: '2 列弗（1 欧元），儿童 1 列弗（0.50 欧元）',
  },
  content: {
    heroSubtitle: '谁也不逃跑的森林',
    fullDescription:
      '一只松鸡正唱到一半。一头熊，离你只有一步。一匹狼，先看见了你。在切尔尼奥瑟姆的博物馆里，中巴尔干的动物全都站着，像是刚有人喊了声“不许动”。慢慢走，出来以后竖起耳朵听。真的就在附近。',
    history: [
      {
        title: '满是鸟的走廊',
        text: '教师伊利亚·赫里斯托夫把喜欢森林的孩子聚成一个小组。鸟兽标本越做越多，堵住了学校走廊，最后得了一座自己的楼。',
      },
      {
        title: '森林搬进屋里',
        text: '师傅们没做架子，做了草地、树洞和小溪，再配上声音。孩子们一进来就压低嗓门说话。',
      },
      {
        title: '到公园的门槛边',
        year: '1991 年起',
        text: '四周就是中巴尔干国家公园。那里的森林几乎不靠人帮忙自己长，倒下的老树是千百只甲虫的旅馆。',
      },
    ],
    relatedPeople: [
      {
        name: '伊利亚·赫里斯托夫',
        role: '生物老师（20 世纪）',
        connection: '他从一个学生小组和几只鸟的标本开始，最后做成了一座博物馆。',
      },
    ],
    nearbySites: [
      { name: '鸟类展厅', distance: '0 米', description: '翅膀比机场还多' },
      { name: '黑奥瑟姆河', distance: '200 米', description: '又冷又清，话还多' },
    ],
    nearbyAttractions: [
      { distance: '3 公里', description: '扎哈里·佐格拉夫在那座修道院里画了自己' },
      { distance: '9 公里', description: '学会往下滴的陶器' },
    ],
    restaurants: [
      { name: '“熊点了蜂蜜”小饭馆', description: '鳟鱼和牛奶巴尼察' },
      { name: '“松鸡没听见铃”老式酒馆', distance: '400 米', description: '薄荷豆子' },
      { name: '“爪子伸进罐子”茶馆', description: '蓝莓酱' },
      { name: '“楼梯下的刺猬”民宿', distance: '600 米', description: '夜里听得见河' },
    ],
    mission: {
      title: '任务：没有声音的脚步',
      description: '在森林里，谁也没听见的那个赢。',
      tasks: [
        { text: '走过一间展厅，别让地板响一声' },
        { text: '拍下一只张开翅膀的鸟' },
        { text: '学一种动物叫，直到有人认出来' },
        {
          text: '猜猜谁的脚印像你的',
          quizQuestion: '哪种大动物留下的脚印，像人光着的脚？',
          quizAnswer: '熊',
          quizHint: '它冬天睡觉。',
        },
      ],
      reward: { badge: '猞猁一样安静', title: '巴尔干山脉的朋友' },
    },
    funFact: '熊走路时整个脚掌着地，跟我们一样。所以它在泥里的脚印像小孩的，只是多了爪子，少了害怕。',
    quiz: { answers: ['鹿', '野猪', '兔子'] },
  },
  gallery: [
    { caption: '熊和鹿——巴尔干山林里的邻居' },
    { caption: '猛禽在森林上方张开翅膀' },
    { caption: '博物馆里的熊——近到刚好还安全' },
  ],
};
