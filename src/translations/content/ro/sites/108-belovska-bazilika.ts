import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Deasupra satului Goliamo Belovo, pe un deal cu vedere spre Rodopi, stau arcele de cărămidă ale unei biserici din secolul al VI-lea. A fost o bazilică mare, cu trei nave, ridicată pe vremea împăratului Iustinian, când valea era plină de sate și cetăți. Acoperișul s-a dus de mult, dar arcele încă țin cerul. Puțini știu de ea, de aceea liniștea i s-a păstrat aproape la fel de bine ca zidurile.',
    workingHours: 'Tot anul',
    admission: 'Gratuit',
  },
  content: {
    heroSubtitle: 'Arce care țin doar cerul',
    fullDescription:
      'Deasupra orașului Belovo e o biserică fără acoperiș, fără ușă și fără îmbulzeală. Au rămas arcele înalte de cărămidă, prin care trec nori, gândaci și, din când în când, câte un călător curios. Bazilica din Belovo are vreo cincisprezece veacuri și nu face nimic ca să impresioneze pe cineva. Tocmai asta impresionează. Așază-te pe iarbă și vei auzi cum trece trenul jos.',
  },
};
