import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: 'O sută de țări, așezate după clinchet',
    fullDescription:
      'Pe un deal de lângă Sofia atârnă clopote din toată lumea: groase, subțiri, caraghioase, solemne, unul aproape ca o oală, altul ca o lalea. Le-au trimis țări care nu se înțeleg mereu între ele. Aici însă iese o conversație. Patru stâlpi înalți de beton le țin la un loc, vântul trece printre ele, iar copiii aleargă din Japonia până în Brazilia în opt secunde.',
  },
};
