import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La capitale de la Bulgarie porte le nom de cette église de brique, modeste et plus vieille que presque tout ce qui l’entoure. Sainte-Sophie est construite au VIe siècle sur des églises encore plus anciennes, et dessous se trouve la nécropole de Serdica, avec des tombes peintes de jardins du paradis. Sa cloche pend à un arbre. Près du mur brûle la flamme du Soldat inconnu, et dans le petit jardin de derrière Ivan Vazov repose sous un grand bloc de pierre.',
    admission: 'Gratuit (niveau souterrain : 6 leva)',
    tips: 'Descends au niveau souterrain, la plupart des gens ne le connaissent pas. La cathédrale Saint-Alexandre-Nevski est juste en face.',
  },
  content: {
    heroSubtitle: 'L’église qui baptise une capitale',
    fullDescription:
      'Pas de coupoles dorées, pas de haut clocher, et sa cloche pend à un arbre. Sainte-Sophie peut se permettre d’être modeste, puisque toute une ville porte son nom. Dedans, les voûtes de brique sont hautes et presque nues. Mais sous le sol, il y a un autre monde : des tombes, des mosaïques et des traces d’églises plus anciennes. Descends à pas feutrés, les gens y dorment depuis longtemps.',
  },
};
