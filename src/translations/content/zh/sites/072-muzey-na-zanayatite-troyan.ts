import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '有名的特罗扬“滴釉”是这么来的：釉在湿坯上往下淌，师傅就让它淌。特罗扬的博物馆讲了这门手艺，还讲了十来门别的：制陶、木雕、打铁、织布、皮革。东西的摆法让你看见，一团泥怎么变成婚礼上的水壶。有些老盘子，看着像上星期才做的。',
    admission: '3 列弗（1.50 欧元）',
    tips: '碗要到城里的作坊买，别在摊上买，师傅会在碗底签名。博物馆在主广场，河边。',
  },
  content: {
    heroSubtitle: '让釉滴下来的城',
    fullDescription:
      '特罗扬花纹是个人人喜欢的失误：釉淌了下来，师傅没拦，碗反而更好看。在博物馆里，你会看见泥、木头、羊毛和铁怎样经过一双双手，变成东西。看看照片上的手。它们是这里最老的工具。',
    history: [
      {
        title: '河边的泥',
        year: '18 世纪',
        text: '特罗扬周围有好泥土，有烧窑的林子，有去集市的路。陶匠多到每个街坊都有自己的花纹。',
      },
      {
        title: '裹在稻草里的盘子',
        year: '19–20 世纪',
        text: '手艺人去赶集。陶器坐着大车走山路，到了还完好的，比人们以为的多。',
      },
      {
        title: '赶在扔掉之前',
        year: '1962 年起',
        text: '城里把窑、织机和锤子收集起来，没等谁把它们扔掉。展柜到头的地方，有几间作坊还接着干。',
      },
    ],
    relatedPeople: [
      { name: '特罗扬陶匠', role: '滴釉的师傅', connection: '他把名字签在底下，吃饭时谁也不会看的地方。' },
    ],
    nearbySites: [
      { name: '陶匠作坊', distance: '500 米', description: '有时会让你转一转陶轮' },
      { name: '白奥瑟姆河', distance: '100 米', description: '水从它那儿来，泥也是' },
    ],
    nearbyAttractions: [
      { distance: '9 公里', description: '山下的木雕和壁画' },
      { description: '不咬人的熊' },
    ],
    restaurants: [
      { name: '“签了名的碗”小饭馆', description: '陶锅里的卡帕马炖菜' },
      { name: '“李子装成拉基亚”老式酒馆', distance: '200 米', description: '特罗扬小香肠' },
      { name: '“焦糖釉”咖啡馆', description: '这里的滴釉是甜的' },
      { name: '“陶轮停下睡觉”旅馆', distance: '450 米', description: '小，安静，杯子很厚' },
    ],
    mission: {
      title: '任务：学徒上工',
      description: '在这里，失误烧一烧就成了花纹。',
      tasks: [
        { text: '找到最小和最大的一件陶器' },
        { text: '拍下往下淌的花纹' },
        { text: '用手比划转陶轮的动作，直到有人猜出这门手艺' },
        {
          text: '说出花纹的名字',
          quizQuestion: '特罗扬有名的花纹叫什么？',
          quizAnswer: '滴釉',
          quizHint: '水龙头没关紧，也会这样。',
        },
      ],
      reward: { badge: '手很干净的学徒', title: '陶土的朋友' },
    },
    funFact:
      '釉要在九百多度的火里才化开。哪位师傅都说不准那一滴会停在哪儿。所以没有两只一样的特罗扬碗，一套里的也不一样。',
    quiz: { answers: ['', '网纹', '波浪', '鱼骨'] },
  },
  gallery: [
    { caption: '手工艺博物馆里，带特罗扬滴釉的盘子' },
    { caption: '陶罐，釉自己挑了路走' },
    { caption: '织机，一家人的手它都认得' },
  ],
};
