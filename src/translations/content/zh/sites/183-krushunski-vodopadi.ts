import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '克鲁舒纳瀑布的水是青绿色的，因为它流过钙华——一种软石头，是水自己几百年堆出来的。最大的一级落差约二十米，下面排着几十个浅水池，像巨人的台阶。木桥和小路从四面绕着瀑布走。上面的岩壁里从前住过隐修士，他们的小室还看得见。',
    workingHours: '全年开放（夏季 08:00–18:00）',
    admission: '公园入口收费',
    tips: '禁止下水，钙华很脆。五六月水最大；小路滑，穿防滑的鞋。',
  },
  content: {
    heroSubtitle: '湿脚巨人的台阶',
    fullDescription:
      '克鲁舒纳的水不挖石头，它砌石头。钙华每年长一毫米，青绿的水池越来越圆。木栈道带你从一级瀑布走到下一级。扶好栏杆，别踩台阶。它们还在施工。',
    history: [
      {
        title: '水带着石头走',
        year: '几千年来',
        text: '泉水从洞里出来，满是化开的石灰岩。一碰到空气，石头就沉下来，堆成薄薄的小坝。',
      },
      {
        title: '隐士们',
        year: '13–14 世纪',
        text: '静修派修士选中了水上方的岩龛。他们相信，谁沉默得够久，就会看见光。',
      },
      {
        title: '小木桥',
        year: '21 世纪',
        text: '人们太爱这些叠瀑，爱得快把它们踩坏了。木头小路救了钙华，也救了运动鞋。',
      },
    ],
    relatedPeople: [
      {
        name: '克鲁舒纳的隐士',
        role: '静修派修士（14 世纪）',
        connection: '他住在瀑布上方的岩龛里。有河和青蛙做伴，就够了。',
      },
    ],
    nearbySites: [
      { name: '大跌水', distance: '300 米', description: '约二十米的白帘子' },
      { name: '洞里的泉', distance: '600 米', description: '整条河从里面出来' },
    ],
    nearbyAttractions: [
      { distance: '15 公里', description: '装得下蝙蝠和直升机的大厅' },
      { distance: '22 公里', description: '列夫斯基没能走出来的小客栈' },
    ],
    restaurants: [
      { name: '“鳟鱼坐电梯”小饭馆', distance: '400 米', description: '烤鱼' },
      { name: '“绿松石加香料”老式酒馆', description: '玉米糊和咸肥肉' },
      { name: '“湿鞋底”咖啡馆', description: '给累坏的脚的华夫饼' },
      { name: '“整夜滴答”民宿', distance: '700 米', description: '有人为这声音花钱' },
    ],
    mission: {
      title: '任务：石头的慢',
      description: '台阶一年长一毫米。别催它们。',
      tasks: [
        { text: '找一片已经裹上石头的叶子' },
        { text: '拍下一个水池和上面的跌水' },
        { text: '在小路上找到一次看得见最多水池的地方' },
        {
          text: '说说小路为什么是木头的',
          quizQuestion: '克鲁舒纳的瀑布，水池为什么不能踩？',
          quizAnswer: '钙华很脆',
          quizHint: '像华夫饼一样，一碰就碎。',
        },
      ],
      reward: { badge: '有耐心的水', title: '湿到脚踝' },
    },
    funFact:
      '钙华吞下细枝、叶子，连苔藓也吞。多年以后，里面只剩它们空空的形状。一座石头森林，叶子是哪种树的，已经认不出来了。',
    quiz: { answers: ['水很烫', '里面有水蛭', '水是拿来喝的'] },
  },
  gallery: [
    { caption: '克鲁舒纳的瀑布和绿松石色的水池' },
    { caption: '泉水从洞里出来，满是化开的石头' },
    { caption: '秋天的叠瀑，叶子在里面洗澡' },
  ],
};
