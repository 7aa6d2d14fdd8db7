import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Pe dealul Sfânta Petka, deasupra orașului Peshtera, stă din nou Peristera, o cetate din secolele IV–VI al cărei nume înseamnă „porumbiță”. Păzea drumul din Tracia spre Rodopi și grâul din toate împrejurimile: s-au găsit magazii cu chiupuri uriașe de lut. O parte din ziduri și turnuri sunt refăcute, iar pe o pasarelă de lemn dai ocol aproape întregului cerc. Noaptea dealul e luminat și orașul adoarme sub el.',
    workingHours: 'Tot anul',
    admission: 'Prețul actual e pe peshtera.bg',
    tips: 'Din oraș urci vreo 15 minute. Vino după-amiaza târziu, pentru priveliște, iar înainte vezi peștera Snejanka, la câțiva kilometri de aici.',
  },
  content: {
    heroSubtitle: 'O porumbiță de piatră deasupra acoperișurilor',
    fullDescription:
      'Peristera se vede din tot orașul Peshtera și probabil că îl și supraveghează. Cetatea e refăcută pe jumătate, tocmai cât să te urci pe zid și să-ți închipui cealaltă jumătate. Înăuntru sunt magazii cu chiupuri, o biserică și un rezervor de apă. Orice copil pricepe pe loc ce păzește cetatea: întâi oamenii, apoi pâinea.',
  },
};
