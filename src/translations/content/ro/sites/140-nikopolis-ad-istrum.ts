import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Împăratul Traian întemeiază Nicopolis ad Istrum după victoriile asupra dacilor și îi zice „orașul victoriei de la Dunăre”. Străzile se întretaie în unghi drept, iar pe lespezi se văd și azi urmele roților de car. S-au păstrat piața, un teatru mic, inscripții pentru împărați și chiar apeducte de piatră. În secolul al IV-lea trăiește în apropiere episcopul got Wulfila, cel care a tradus Biblia în gotică.',
    admission: '4 leve (2 €)',
    tips: 'Orașul e la vreo 20 km la nord de Veliko Tărnovo, lângă Nikiup. Umbră nu e, așa că vino devreme și plimbă-te cu harta în mână.',
  },
  content: {
    heroSubtitle: 'Un oraș la Dunăre fără niciun strop de Dunăre',
    fullDescription:
      'Numele promite un oraș la Dunăre, dar până la fluviu sunt peste patruzeci de kilometri. Romanii gândeau pesemne în mare. În schimb, străzile sunt trase cu rigla, apa vine de la zeci de kilometri, iar în piață e loc pentru toate bârfele provinciei. Pornește pe lespezi și caută șanțuri: pe ele treceau care acum optsprezece veacuri.',
  },
};
