import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '保加利亚最大的天文馆在斯莫梁的一个穹顶下，晚上，里面升起几千颗星星的天空。讲解员倒转时间，指出你今晚出门就能看见的星座，再把地球转起来，转到人人抓紧座椅。它 20 世纪 70 年代开放，孩子们今天出来时照样不说话。四周的山很黑，真正的星空配得上当第二场。',
    workingHours: '放映：周一至周六 15:00，周日 11:00 和 15:00',
    admission: '6 列弗（3 欧元）',
    tips: '先查好场次，提早十分钟到，开场后不能进。晚上走到城外，找找刚看过的星座。',
  },
  content: {
    heroSubtitle: '按时刻表来的夜，下午三点',
    fullDescription:
      '在斯莫梁，夜晚按通知的时间开始。门关上，灯灭掉，穹顶下升起几千颗星。讲解员指出北极星在哪儿，用一个按钮转动天空，一分钟就过完一整夜。外面还是白天，你眯着眼出来，带着早上还没想到过的问题。',
    history: [
      {
        title: '没有钟表的人的天空',
        year: '几千年前',
        text: '罗多彼的牧羊人看星星，就知道黎明什么时候来，家在哪个方向。大熊座是他们的钟。',
      },
      {
        title: '一座山的穹顶',
        text: '斯莫梁有了天文馆。将近半个世纪，一台长着许多镜头的机器往天花板上画星星，它造于德国耶拿。如今它退休了，在前厅迎客。',
      },
      {
        title: '一代代抬着头的人',
        year: '后来的几十年',
        text: '爷爷奶奶带着孙辈来，看他们小时候看过的那片转动的星星。椅子换了，讲的故事更新了，只有第一秒的安静没变。',
      },
      {
        title: '作业在外面',
        year: '今天',
        text: '放映结束，讲解员会告诉你今晚看得见什么。走到城里的灯光外面就行。',
      },
    ],
    relatedPeople: [
      {
        name: '天文馆的讲解员',
        role: '拿手电的天文学家',
        connection: '他们当场指出一个个星座，还要回答孩子们。孩子们总要问，开头之前有什么。',
      },
    ],
    nearbySites: [
      { name: '星空厅', distance: '0 米', description: '舒服的座椅和几千点小亮光' },
      { distance: '250 米', description: '风笛、面具和罗多彼织毯' },
    ],
    nearbyAttractions: [
      { distance: '18 公里', description: '真望远镜，看真天空' },
      { distance: '8 公里', description: '给歌手和日落准备的阳台' },
      { name: '斯莫梁湖群', distance: '6 公里', description: '云杉和滑落的岩石中间的水' },
    ],
    restaurants: [
      { name: '“火星来吃土豆饼”餐厅', distance: '200 米', description: '脆脆的帕塔特尼克土豆饼和沙拉' },
      { name: '“珀耳修斯的豆子”小饭馆', description: '陶罐里的斯米良豆' },
      { name: '“甜甜圈外面的光环”甜品店', description: '热甜甜圈，不会飞' },
      { name: '“去浴室的银河”旅馆', distance: '400 米', description: '安静的房间，天花板上有星星' },
    ],
    mission: {
      title: '任务：天空作业',
      description: '在里面找到一个星座，再到外面找一次。',
      tasks: [
        { text: '在前厅找到那台老星空机，至少数出它的十只眼睛' },
        { text: '从外面拍下大楼或穹顶' },
        { text: '记住一个星座，用小点画在纸上' },
        {
          text: '答题：哪颗行星的光环最有名？',
          quizQuestion: '哪颗行星靠大大的光环出名？',
          quizAnswer: '土星',
          quizHint: '名字头一个字，花盆里就有。',
        },
      ],
      reward: { badge: '口袋里的银河', title: '星空向导' },
    },
    funFact: '北极星不是天上最亮的。它出名，是因为差不多一动不动，别的星都绕着它转。',
    quiz: { answers: ['火星', '金星', '水星'] },
  },
  gallery: [
    { caption: '斯莫梁天文馆，头上是真的星星' },
    { caption: '一架望远镜，留给放映后的夜晚' },
    { caption: '牧羊人看羊群上方的大熊座，就知道几点了' },
  ],
};
