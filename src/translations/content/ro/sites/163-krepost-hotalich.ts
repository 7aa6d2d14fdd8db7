import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Pe o înălțime împădurită de lângă Sevlievo stă Hotalici, un oraș medieval pe care pădurea aproape îl înghițise. Arheologii găsesc ziduri, biserici, ateliere și sute de morminte cu podoabe, după care se vede că aici trăiau oameni înstăriți. O parte din ziduri sunt înălțate, ca să se vadă cât era de mare. Cel mai tare simți însă liniștea de deasupra văii Rosița.',
    workingHours: 'Tot anul',
    admission: '2 leve (1 €)',
    tips: 'Ultima bucată se face pe jos, prin pădure, cam o jumătate de oră. Marcajele sunt rare, așa că descarcă harta pe telefon dinainte.',
  },
  content: {
    heroSubtitle: 'Orașul pe care pădurea l-a dat înapoi',
    fullDescription:
      'Ultima jumătate de oră până la Hotalici se face pe jos. Pădurea descoperă când un zid, când o scară, când o biserică fără acoperiș. Cândva erau aici fierari, olari și femei cu cercei mai frumoși decât ai noștri. Apoi copacii au luat totul în grijă. Azi auzi o ciocănitoare acolo unde era piața.',
  },
};
