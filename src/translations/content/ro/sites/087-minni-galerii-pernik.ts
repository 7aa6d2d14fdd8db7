import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Sub Pernik mai e un oraș: de galerii, șine și proptele de lemn, în care oamenii au muncit fără soare mai bine de un secol. Muzeul e într-o mină adevărată, cu vreo 600 de metri de galerii sub deal. Vezi uneltele, lămpile și semnalele de primejdie și afli despre caii care trăgeau vagonetele. Când ghidul stinge lumina o clipă, oricine înțelege cât a costat o cameră caldă.',
    admission: '5 leve (2,50 €) / combinat cu muzeul 6 leve (3 €)',
    tips: 'Înăuntru e rece și umed tot anul, așa că ia o geacă. Turul se face cu ghid; verifică ora dinainte.',
  },
  content: {
    heroSubtitle: 'Orașul de sub oraș, unde e mereu noapte',
    fullDescription:
      'Cobori câțiva metri și vara se termină. Sub Pernik pornesc galerii cu proptele de lemn, șine și vagonete, iar pe pereți lucesc boabe negre. Mai bine de un secol, oamenii sapă aici căldură pentru sobele altora. Ghidul stinge lampa doar o clipă. Clipa asta o vei ține minte cel mai mult.',
  },
};
