import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Peste temelii vechi, lângă râul Arda, la Kărdjali se slujește din nou în Mănăstirea Sfântul Ioan Botezătorul. Biserica e din Evul Mediu timpuriu și a fost mult timp scaunul episcopului din ținutul Ahridos. La săpături a ieșit la lumină mormântul unui cleric îngropat într-un veșmânt cusut cu fir de aur, cum rar se găsește. O parte din picturile și zidurile vechi sunt lăsate la vedere, ca să se vadă până unde ajunge trecutul.',
    admission: 'Gratuit',
  },
  content: {
    heroSubtitle: 'O mănăstire veche în orașul nou',
    fullDescription:
      'Kărdjali crește în jurul mănăstirii cu blocuri, mașini și magazine. După zid însă, pasul se domolește singur. Aici sunt unele dintre cele mai vechi pietre creștine din Rodopii de Est, iar lângă ziduri se odihnesc clerici care purtau cândva de grijă întregului ținut. Biserica de azi stă exact peste amintirea lor.',
  },
};
