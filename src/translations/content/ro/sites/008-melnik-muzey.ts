import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Cel mai mic oraș din Bulgaria își povestește vremurile mari în Casa Pașei, sub stâncile de nisip. Fotografiile vechi arată un Melnik cu șiruri dese de case, zeci de biserici și negustori care își duceau vinul departe, spre apus. Aici trage Iane Sandanski în toamna lui 1912, când orașul își întâmpină libertatea.',
    admission: '3 leve (1,50 €)',
    tips: 'Compară străzile din fotografii cu cele de azi: multe case încă se recunosc. Casa Kordopulov e la vreo zece minute în sus, pe vale.',
  },
  content: {
    heroSubtitle: 'Trecutul mare al unui oraș mititel',
    fullDescription:
      'Numără casele din Melnikul de azi, apoi uită-te la fotografiile vechi. Unde acum e iarbă, erau străzi cu prăvălii, biserici și felinare. Muzeul îți spune unde s-au dus: într-un război, în câteva incendii și în multe căruțe pornite spre sud. Restul e vin, credință și încăpățânare.',
  },
};
