import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Dans les rochers blancs au-dessus du Roussenski Lom, des moines et des peintres ont laissé l’une des galeries les plus vivantes du XIVe siècle. L’église d’Ivanovo est une grotte naturelle, à des dizaines de mètres au-dessus de la rivière, peinte de figures qui bougent, pleurent et se retournent. Le tsar Ivan Alexandre est parmi les donateurs. Le patrimoine mondial l’accueille dès 1979, et les hirondelles bien avant.',
    workingHours: 'Avril–novembre : 09:00–18:00, hiver : fermé',
    admission: '5 leva (2,50 €)',
    tips: 'On monte à l’église par des marches en 10 minutes environ. On y entre par petits groupes, et en hiver le sentier peut être fermé.',
  },
  content: {
    heroSubtitle: 'Une grotte où les saints courent',
    fullDescription:
      'Les églises rupestres d’Ivanovo n’ont pas un seul mur droit, et cela a manifestement plu aux peintres. Leurs figures se penchent, discutent, tournent le dos ; l’une dort même. Elles ont été peintes au XIVe siècle par des gens qui avaient vu le meilleur de leur temps. La fenêtre donne sur le Roussenski Lom, en bas on entend des grenouilles, et le plafond est si bas que les anges te parlent presque à l’oreille.',
  },
};
