import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '列什滕是罗多彼的小村子，石板屋顶，望得见皮林山，人们为这片风景老远赶来。房子一座一座救了回来，如今接待客人。圣帕拉斯凯娃教堂建于 19 世纪前半叶；稍远处是圆滚滚的泥屋，像是哪个孩子用一大堆黏土捏的。',
    workingHours: '全年开放',
    admission: '免费',
    tips: '车停在村口，街又窄又陡。沿同一条路走约 8 公里是科瓦切维察，值得拐过去。',
  },
  content: {
    heroSubtitle: '灯一盏一盏亮起来的村子',
    fullDescription:
      '在列什滕没什么可赶的：主街不停步五分钟走完，可你会停步。石板屋顶，木头大门，葡萄架，猫。上个世纪，人们下山进城，窗户一扇扇暗了。后来有人在第一座修好的房子里点了灯，另一个人在隔壁也点了，村子就决定留下来。',
    history: [
      {
        title: '有什么就用什么盖',
        year: '19 世纪',
        text: '下面砌石头，上面用木头和土坯，最顶上压着沉重的石板。不是因为时髦，是因为山里就给这些。如今有人从世界另一头来拍它。',
      },
      {
        title: '献给星期五圣女的教堂',
        year: '19 世纪前半叶',
        text: '村里为圣帕拉斯凯娃盖了教堂，老百姓叫她佩特卡，意思是星期五。外面朴素，里面有木天花板和雕花圣像屏。匠人没有签名。',
      },
      {
        title: '窗户一扇扇黑了',
        text: '年轻人出去干活，学校关了门，杂草不请自来。有一阵子，留在这里过冬的人家，比手指头还少。',
      },
      {
        title: '列什滕醒了',
        year: '20 世纪 90 年代起',
        text: '老房子开始用真正的石板和木梁修起来，开门迎客。村外不远还冒出一座全新的：圆的，用黏土和稻草盖成。它像一朵读过建筑书的蘑菇。',
      },
    ],
    relatedPeople: [
      {
        name: '圣帕拉斯凯娃',
        role: '人称佩特卡的女圣人',
        connection: '村里的老教堂献给她。老百姓认为，她保护女人和家务活。',
      },
    ],
    nearbySites: [
      { name: '圣帕拉斯凯娃教堂', distance: '100 米', description: '木天花板和凉凉的石板' },
      { name: '黏土房子', distance: '500 米', description: '一个尖角也没有' },
    ],
    nearbyAttractions: [
      { name: '科瓦切维察', distance: '8 公里', description: '高高的房子，屋檐碰着屋檐' },
      { distance: '14 公里', description: '老内夫罗科普的铜铃和集市' },
      { name: '梅斯塔河', distance: '6 公里', description: '在皮林和罗多彼之间弯来弯去' },
    ],
    restaurants: [
      { name: '“平底锅认得路”老式酒馆', description: '脆皮帕塔特尼克土豆饼' },
      { name: '“破例吃小扁豆”小饭馆', description: '列什滕这村名听着就像小扁豆，少不了它' },
      { name: '“皮林坐对面”咖啡馆', description: '青无花果酱' },
      { name: '“石板压石板”民宿', distance: '150 米', description: '厚墙，长觉' },
      { name: '“没有电视，有蟋蟀”民宿', distance: '250 米', description: '晚间节目天黑开始' },
    ],
    mission: {
      title: '任务：当一天点灯人',
      description: '绕村子走一圈，看看哪扇窗先亮。',
      tasks: [
        { text: '找三扇不同的大门，选一扇你想敲的' },
        { text: '拍下石板屋顶，后面要有山' },
        { text: '坐一分钟，不说话，数数听见几种声音' },
        {
          text: '答题：圆房子是什么做的？',
          quizQuestion: '列什滕村边那座圆乎乎的房子，是用什么材料盖的？',
          quizAnswer: '黏土',
          quizHint: '陶罐也是它做的。',
        },
      ],
      reward: { badge: '亮起来的窗', title: '列什滕的邻居' },
    },
    funFact: '这样一个屋顶上的石板，重得抵得上好几辆汽车。所以先挑房梁，再挑窗帘的颜色。',
    quiz: { answers: ['玻璃', '', '大理石', '金属'] },
  },
  gallery: [
    { caption: '梅斯塔河上方，落日里的列什滕泥屋' },
    { caption: '村边朴素的圣帕拉斯凯娃教堂' },
    { caption: '修好的老屋里，生着火的炉膛' },
  ],
};
