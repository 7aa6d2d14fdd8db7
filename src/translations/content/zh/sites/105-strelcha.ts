import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '1876 年 4 月 22 日，斯特雷尔查起义，博物馆保存着武器、旗帜和自己人的名字。不过小城还记得更早的辉煌：扎巴墓冢里发现过一座带石狮的色雷斯神庙墓。这里也讲采玫瑰、矿泉和斯雷德纳山一带的民族服装。',
    admission: '1 列弗 / 0.50 列弗 中小学生',
  },
  content: {
    heroSubtitle: '墓冢里有狮子的小城',
    fullDescription:
      '斯特雷尔查很小，有玫瑰香，所以谁也没想到会在石狮和枪之间遇见它。博物馆把它们收在一个屋檐下：色雷斯墓、复兴时期的服装、起义的旗帜。等你出来，小城正喝着咖啡，矿泉水热乎乎地流。当地人会告诉你，他们从来没有理由住到别处去。',
  },
};
