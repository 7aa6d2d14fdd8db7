import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Clădirea muzeului din Kărdjali e făcută pentru o școală teologică musulmană și seamănă cu un palat dintr-un basm oriental. La primul nivel sunt descoperirile de la Perperikon și Tatul, la al doilea, cristale, agate și fosile din Rodopii de Est, iar la al treilea, costume populare, podoabe de nuntă și căldări. În curte sunt pietre de mormânt și umbră. Puține muzee arată atât de limpede câți oameni diferiți trăiesc într-un singur munte.',
    workingHours: '09:00–17:00 (mar–dum)',
    admission: '4 leve (2 €)',
  },
  content: {
    heroSubtitle: 'Palatul care n-a mai ajuns școală',
    fullDescription:
      'Cu arcadele și turnurile lui, muzeul din Kărdjali pare locul din care va ieși un vizir. E construit pentru o școală teologică, dar clopoțel nu sună acolo. În loc de elevi locuiesc aici cristale, măști, podoabe de aur și vase de lut din orașele de stâncă din jur. Ia-o de jos în sus, cum crește și muntele.',
  },
};
