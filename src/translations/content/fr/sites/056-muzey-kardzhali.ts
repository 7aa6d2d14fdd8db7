import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Le bâtiment du musée de Kardjali a été construit pour une école religieuse musulmane et ressemble à un palais de conte oriental. Au premier niveau, les trouvailles de Perperikon et de Tatoul ; au deuxième, des cristaux, des agates et des fossiles des Rhodopes orientales ; au troisième, des costumes, des bijoux de noces et des chaudrons. Dans la cour, des stèles de pierre et de l’ombre. Peu de musées montrent aussi clairement combien de gens différents vivent dans une même montagne.',
    workingHours: '09:00–17:00 (mar–dim)',
    admission: '4 leva (2 €)',
  },
  content: {
    heroSubtitle: 'Un palais qui n’est jamais devenu une école',
    fullDescription:
      'Avec ses arcs et ses tours, le musée de Kardjali a l’air d’un lieu d’où va sortir un vizir. On l’a construit pour une école religieuse, mais aucune cloche n’y a sonné. À la place des élèves y vivent des cristaux, des masques, des bijoux d’or et des poteries des villes de pierre alentour. Va de bas en haut, comme pousse la montagne.',
  },
};
