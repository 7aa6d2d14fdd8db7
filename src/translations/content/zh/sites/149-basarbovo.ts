import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '巴萨尔博沃修道院是保加利亚唯一还住着修士的石窟修道院。圣迪米特尔原是村里普通的牧人，在这里祈祷，圣骨后来去了布加勒斯特。四十八级台阶通到岩壁里的教堂。院子里开满花，小室直接凿在岩石中：八月凉快，一月干爽。',
    admission: '免费',
    tips: '从井里打点水，据说井是圣人亲手挖的。从鲁塞开车一刻钟就到。',
  },
  content: {
    heroSubtitle: '敲门还有人应的修道院',
    fullDescription:
      '洛姆河边别的石窟修道院早就空了，巴萨尔博沃却有人浇花。院子收拾得整齐，井水很凉，窄窄的台阶通到岩壁里的教堂。成为圣人之前，迪米特尔放牲口，喜欢安安静静地祈祷。',
  },
};
