import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: 'Ciuperci pentru care nu-ți trebuie coș',
    fullDescription:
      'Pe un câmp de lângă satul Beli Plast au răsărit ciuperci mai înalte decât omul. Picioarele le sunt roz, pălăriile, verzui, iar gustul, de vulcan. Vântul și ploaia au scobit piatra moale de jos și au lăsat-o pe cea tare de sus. Cele mai frumoase sunt după ploaie, când piatra pare foarte proaspătă.',
  },
};
