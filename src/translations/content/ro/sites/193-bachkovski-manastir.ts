import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: 'O rădăcină georgiană în Rodopi',
    fullDescription:
      'Doi frați din Caucaz, un țar bulgar pe perete și o icoană la care lumea vine pe jos: Mănăstirea Bacikovo adună povești care altfel nu s-ar întâlni. Curtea e tăcută, caldarâmul e lustruit, iar pe zidul trapezei e pictată chiar mănăstirea, cu un alai de pelerini. Afară fac zgomot râul și tarabele. Cum treci pragul, rămâne doar picurul cișmelei.',
  },
};
