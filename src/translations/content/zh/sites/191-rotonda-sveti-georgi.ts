import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: '政府各部之间的圆教堂',
    fullDescription:
      '市中心的高楼后面有个院子，院子里有座砖砌的教堂，圆得像面包。它建成时，索非亚还叫塞尔迪卡；它什么都见过，一步也没挪。抬头看穹顶：天使和先知画于不同的世纪，互相打量，好像还在认识。',
    history: [
      {
        title: '砖头围成圈',
        year: '4 世纪初',
        text: '它盖在阔气的罗马街区中间，离浴场和大街不远。最初派什么用场，学者们还在争。当教堂，倒是正合适。',
      },
      {
        title: '一层盖一层',
        year: '10–14 世纪',
        text: '保加利亚画师在穹顶上画满天使，后来的人又画上更多圣人。哪儿的颜料掉了，底下就露出一道更老的目光。',
      },
      {
        title: '石灰下的天使',
        year: '16 世纪',
        text: '教堂改成清真寺，壁画消失在石灰下面。石灰藏住它们，也护住它们。有时候，被人刷掉倒是一份长期保险。',
      },
      {
        title: '院子不寻常的酒店',
        text: '圆教堂四周长出一座座国家机关大楼。它留在低处，守着老街的石板，忽然成了好几个部当中最安静的地方。',
      },
    ],
    relatedPeople: [
      {
        name: '画天使的画师',
        role: '不知名的画家（10 世纪）',
        connection: '他在穹顶下留下的脸，是索非亚保存下来的最老的几张。',
      },
    ],
    nearbySites: [
      { name: '院子里的罗马街道', distance: '10 米', description: '石板、水渠和房基' },
      { distance: '100 米', description: '两趟列车之间的古城' },
    ],
    nearbyAttractions: [
      { distance: '150 米', description: '热闹广场上的大穹顶' },
      { distance: '950 米', description: '砖砌的教堂，“索非亚”就从它来' },
      { name: '卫兵换岗', distance: '50 米', description: '羽毛、靴子和准点' },
    ],
    restaurants: [
      { name: '“一人圆桌”餐厅', description: '酿甜椒和软面包' },
      { name: '“缺个墙角”小饭馆', description: '照规矩盘成圈的巴尼察' },
      { name: '“部长喝椴花茶”茶馆', description: '安静的院子和大茶壶' },
      { name: '“窗下的穹顶”旅馆', distance: '250 米', description: '给喜欢从上面看的人' },
    ],
    mission: {
      title: '任务：找到一个墙角',
      description: '绕着最老的建筑走一圈，看看它有没有尽头。',
      tasks: [
        { text: '绕圆教堂外面走一圈，数数步子' },
        { text: '拍下砖砌的圆教堂' },
        { text: '从里面看穹顶，找到一位天使' },
        {
          text: '答题：教堂是什么形状？',
          quizQuestion: '院子里那座砖砌的圣乔治教堂，是什么形状？',
          quizAnswer: '圆形',
          quizHint: '像车轮，像圆面包，也像十五的月亮。',
        },
      ],
      reward: { badge: '砖头圆圈', title: '总统的邻居' },
    },
    funFact: '西方人管这种建筑叫“罗通达”，来自拉丁语的“圆”。音乐里的回旋曲“隆多”是它的亲戚，也总是回到开头。',
    quiz: { answers: ['方形', '', '三角形', '十字形'] },
  },
  gallery: [
    { caption: '塞尔迪卡废墟中间的圣乔治圆形教堂' },
    { caption: '画着天使和先知的穹顶' },
    { caption: '圣乔治，城里最老的教堂用他的名字' },
  ],
};
