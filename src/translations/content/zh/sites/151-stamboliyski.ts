import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '斯拉沃维察附近的果园里立着一座别墅，亚历山大·斯坦博利斯基在这里写作、争论，躲开首都歇一歇。这个农家子弟当上了首相，推行的土地法和劳动法，人们谈到今天。1923 年 6 月政变后，他在家乡被抓，遭到杀害。房子里留着书房、藏书和他的东西，从门廊望得见他惦记的那片田野。',
    workingHours: '08:00–16:30（周一至周五）',
    admission: '2 列弗（1 欧元），优惠票 1 列弗（0.50 欧元）',
  },
  content: {
    heroSubtitle: '扛锄头的首相',
    fullDescription:
      '斯拉沃维察附近的果树中间有座别墅，全国一半的政治曾在这里定下来。亚历山大·斯坦博利斯基来这儿写作、锄地、跟蜜蜂吵架。1923 年 6 月，他最后的路也从这一带经过。从门廊看得见田野。那是他最长的一篇演说。',
    history: [
      {
        title: '手指着读的字',
        text: '农村孩子在萨多沃和普列文读书，后来又去了德国。他给《农民旗帜报》写文章，写得连用手指着一行行读的人也懂。',
      },
      {
        title: '给没有地的人土地',
        text: '一场败仗之后，他当上首相。他限制大地产，把地分给从前只耕别人田的人。商人和军官没有原谅他。',
      },
      {
        title: '最后一次回家',
        text: '6 月 9 日政变以后，他藏在家乡一带。他被抓住，6 月 14 日遭残忍杀害，四十四岁。遗骨安放在附近的纪念藏骨堂里。',
      },
    ],
    relatedPeople: [
      {
        name: '亚历山大·斯坦博利斯基',
        role: '政治家（1879–1923）',
        connection: '他舌头尖，嗓门大，还有一座总抽不出空来照料的园子。',
      },
    ],
    nearbySites: [
      { name: '别墅的园子', distance: '0 米', description: '长椅、果树，和不分党派的蜜蜂' },
      { name: '书房', description: '书桌不大不小，正合用' },
    ],
    nearbyAttractions: [
      { distance: '15 公里', description: '通向色雷斯的老门' },
      { distance: '18 公里', description: '田野中间的砖拱' },
    ],
    restaurants: [
      { name: '“甜点后辞职”小饭馆', description: '还记得泥土的番茄' },
      { name: '“锄头歇着”老式酒馆', distance: '600 米', description: '大葱烧猪肉' },
      { name: '“紧急会议”咖啡馆', description: '核桃树下的桌子' },
      { name: '“部长打盹”民宿', distance: '1.5 公里', description: '一致通过：早餐推迟' },
    ],
    mission: {
      title: '任务：不用话筒的演说',
      description: '五句就够，只要是你自己的。',
      tasks: [
        { text: '走上门廊，许一个你办得到的诺' },
        { text: '隔着树枝拍下别墅' },
        { text: '猜猜园子里哪棵树最老' },
        {
          text: '说说他要争取的是谁的票',
          quizQuestion: '斯坦博利斯基带领的选民是干哪一行的？',
          quizAnswer: '农民',
          quizHint: '他们起得早，看天色。',
        },
      ],
      reward: { badge: '门廊演说家', title: '当一个下午的议员' },
    },
    funFact:
      '他当政时，年轻人开始要为社会义务劳动几个月。他们修路，清理林子，栽树。当年栽的松树，有些如今是这一带最浓的阴凉。',
    quiz: { answers: ['手艺人', '矿工', '', '铁路工人'] },
  },
  gallery: [
    { caption: '斯拉沃维察葡萄园里，斯坦博利斯基的别墅' },
    { caption: '书桌——给扛锄头的人的演说，就在这儿写' },
    { caption: '向日葵，来自门廊对面的田野' },
  ],
};
