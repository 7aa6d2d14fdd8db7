import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Stanislav Dospevski învață pictura în Rusia și se așază la Pazardjik, ca să picteze oameni vii, nu doar sfinți. Își pictează singur casa în anii 1860: pe pereți sunt vederi de orașe, iar pe tavane, ghirlande. Lângă ele atârnă portretele surorii lui, Domnika, ale prietenilor și al lui însuși. Pentru legăturile cu revoluționarii, moare într-o închisoare din Constantinopol, cu puțin înainte de Eliberare.',
    workingHours: '09:00–17:00 (lun–vin)',
    admission: '4 leve (2 €)',
    tips: 'Caută portretul Domnikăi Lambreva și rochia ei, după care se recunoaște epoca. Catedrala cu icoane pictate de el e la câteva minute de mers.',
  },
  content: {
    heroSubtitle: 'Pictorul care a pictat și pereții',
    fullDescription:
      'Stanislav Dospevski se întoarce de la Petersburg cu diplomă și găsește un client care nu refuză niciodată: propria casă. Pe pereți sunt orașe, pe tavane ghirlande, iar printre ele te privesc oameni îmbrăcați ca pentru prima lor fotografie. Doar că fotografie nu era. Era doar el.',
  },
};
