import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Dans une cour paisible près de Skravena reposent les os des hommes de Botev tombés dans la montagne en 1876. Après la mort du voïvode (chef de troupe), la troupe se divise en petits groupes, que les poursuivants rattrapent un par un. Des gens du lieu recueillent leurs os en secret et les gardent pendant des années. Aujourd’hui l’ossuaire est modeste, et l’on en lit les noms lentement, car derrière chacun il y a une vingtaine d’années de vie.',
    workingHours: 'Toute l’année',
    admission: 'Gratuit',
    tips: 'Laisse une fleur, si tu en as une. L’endroit est près de la route de Botevgrad, compte une vingtaine de minutes.',
  },
  content: {
    heroSubtitle: 'Une cour où l’on lit lentement',
    fullDescription:
      'L’ossuaire de Skravena est modeste, et c’est justement ce qui lui va. Ici reposent les hommes de Hristo Botev qui passent le Danube en mai 1876 et ne voient pas l’été. Ils étaient tailleurs, instituteurs, étudiants, marchands. Certains ont vingt ans. Entre doucement, trouve un nom et dis-le. On n’en demande pas plus.',
  },
};
