import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Au milieu des jardins, près de Slavovitsa, se dresse la villa où Alexandre Stamboliyski écrit, discute et se repose de la capitale. Le fils de paysans devient Premier ministre et fait passer sur la terre et le travail des lois dont on parle encore. En juin 1923, après le coup d’État, il est capturé dans son pays natal et tué. La maison garde son bureau, sa bibliothèque et ses affaires, et de la véranda on voit la plaine à laquelle il pensait.',
    workingHours: '08:00–16:30 (lun–ven)',
    admission: '2 leva (1 €) / 1 lev (0,50 €) réduit',
  },
  content: {
    heroSubtitle: 'Un Premier ministre avec une houe',
    fullDescription:
      'Parmi les arbres fruitiers de Slavovitsa se dresse une villa où se décidait la moitié de la politique du pays. Alexandre Stamboliyski venait y écrire, bêcher et se fâcher avec les abeilles. En juin 1923, son dernier chemin repasse par ces lieux. De la véranda, on voit la plaine. Ce fut son plus long discours.',
    history: [
      {
        title: 'Des mots qui se lisent au doigt',
        text: 'Le garçon de village étudie à Sadovo et à Pleven, puis en Allemagne. Dans le journal « Zémédelsko Znamé » (l’Étendard des paysans), il écrit de façon à être compris même de ceux qui suivent la ligne du doigt.',
      },
      {
        title: 'De la terre pour ceux qui n’en ont pas',
        text: 'Il devient Premier ministre après une guerre perdue. Il limite les grands domaines et distribue la terre à ceux qui labouraient jusque-là celle des autres. Les marchands et les officiers ne le lui pardonnent pas.',
      },
      {
        title: 'Le dernier chemin de la maison',
        text: 'Après le coup d’État du 9 juin, il se cache dans son pays natal. Il est capturé et, le 14 juin, tué avec cruauté. Il avait quarante-quatre ans. Ses os reposent tout près, dans un monument-ossuaire.',
      },
    ],
    relatedPeople: [
      {
        name: 'Alexandre Stamboliyski',
        role: 'Homme politique (1879–1923)',
        connection:
          'Il avait la langue acérée, la voix forte et un jardin pour lequel il ne trouvait pas le temps.',
      },
    ],
    nearbySites: [
      {
        name: 'Le jardin de la villa',
        distance: '0 m',
        description: 'Un banc, des arbres fruitiers et des abeilles sans parti',
      },
      { name: 'Le cabinet de travail', description: 'Le bureau est juste aussi grand qu’il faut' },
    ],
    nearbyAttractions: [
      { distance: '15 km', description: 'La vieille porte de la Thrace' },
      { distance: '18 km', description: 'Des arcs de brique au milieu des champs' },
    ],
    restaurants: [
      {
        name: 'Auberge « Démission après le dessert »',
        description: 'Des tomates qui se souviennent de la terre',
      },
      { name: 'Mehana « La houe se repose »', distance: '600 m', description: 'Porc aux poireaux' },
      { name: 'Café « Séance extraordinaire »', description: 'Des tables sous le noyer' },
      {
        name: 'Maison d’hôtes « La Sieste ministérielle »',
        distance: '1,5 km',
        description: 'On vote à l’unanimité pour un petit-déjeuner plus tardif',
      },
    ],
    mission: {
      title: 'Mission : un discours sans micro',
      description: 'Cinq phrases suffisent, si elles sont à toi.',
      tasks: [
        { text: 'Monte sur la véranda et promets quelque chose que tu peux tenir' },
        { text: 'Photographie la villa à travers les branches' },
        { text: 'Devine quel arbre du jardin est le plus vieux' },
        {
          text: 'Dis à qui il demandait leur voix',
          quizQuestion: 'Quel est le métier des électeurs que mène Stamboliyski ?',
          quizAnswer: 'Agriculteurs',
          quizHint: 'Ils se lèvent tôt et regardent le ciel.',
        },
      ],
      reward: { badge: 'Orateur de la véranda', title: 'Député d’un après-midi' },
    },
    funFact:
      'Sous son gouvernement, les jeunes doivent travailler quelques mois pour tous. Ils construisent des routes, nettoient les forêts et plantent des arbres. Certains de ces pins donnent aujourd’hui l’ombre la plus épaisse du canton.',
    quiz: { answers: ['Artisans', 'Mineurs', '', 'Cheminots'] },
  },
  gallery: [
    { caption: 'La villa de Stamboliyski parmi les vignes, près de Slavovitsa' },
    { caption: 'Une table de travail : ici s’écrivaient des discours pour des gens à houe' },
    { caption: 'Un tournesol de la plaine que regarde la véranda' },
  ],
};
