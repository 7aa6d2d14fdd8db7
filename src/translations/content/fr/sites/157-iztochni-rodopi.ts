import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Des vautours fauves de plus de deux mètres et demi d’envergure tournent au-dessus des méandres de l’Arda, à Madjarovo. Le centre naturel est ici parce que ces rochers sont les restes d’un ancien volcan et offrent aux oiseaux des balcons commodes. Dedans, des films, des cartes et des maquettes ; dehors, une plate-forme avec télescope. Le vautour percnoptère arrive d’Afrique chaque printemps, et les gens de la ville savent exactement quand.',
    admission: '3 leva (1,50 €)',
    tips: 'Demande les observations guidées et les jours où l’on apporte à manger aux oiseaux. Ils sont le plus actifs entre 10 et 13 heures, quand l’air se réchauffe.',
  },
  content: {
    heroSubtitle: 'Des vautours ponctuels et bien élevés',
    fullDescription:
      'Au-dessus de Madjarovo, le ciel appartient aux vautours. Le matin, ils attendent que l’air se réchauffe, ouvrent deux mètres et demi d’ailes et montent sans un seul battement. Au centre, tu apprends qui est qui et pourquoi la montagne a besoin d’eux. Ce sont des éboueurs à la vue excellente et sans jour de congé. Leur beauté vient peu à peu, mais ensuite elle ne s’en va plus.',
  },
};
