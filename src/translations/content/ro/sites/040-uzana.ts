import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Undeva trebuie să fie mijlocul Bulgariei, iar măsurătorile îl așază la Uzana, printre poienile de deasupra orașului Gabrovo. Un semn marchează punctul, iar în jur sunt păduri, afine și unul dintre cele mai largi locuri deschise din Stara Planina. Iarna se schiază aici, vara se stă în iarbă și se dezbate dacă centrul e chiar sub picioarele tale sau la un pas mai încolo.',
    workingHours: 'Tot anul',
    admission: 'Gratuit',
    tips: 'Uzana e la vreo 20 km de Gabrovo, la peste 1.200 m altitudine, așa că ia ceva pe umeri și vara. De aici pornesc poteci marcate spre Șipka.',
  },
  content: {
    heroSubtitle: 'Mijlocul a tot ce e bulgăresc',
    fullDescription:
      'Oprește-te la semnul de la Uzana și pentru o clipă ești în centrul unei țări întregi. În jur nu e nimic solemn și tocmai asta e frumos: iarbă, afine, vânt și câteva vaci care sunt și ele în centru. Iarna poienile se fac pârtii, iar vara, cea mai mare pătură de picnic din Balcan.',
  },
};
