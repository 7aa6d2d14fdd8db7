import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Momtchilovtsi construit son église Saints-Constantin-et-Hélène dans la première moitié du XIXe siècle, quand tout le village porte des pierres sur le dos. À l’intérieur, elle est réchauffée par des icônes peintes pour des gens qui passent la moitié de l’année avec les moutons. Le village est haut dans les Rhodopes, ensoleillé et connu pour ses centenaires, et les bancs devant l’église sont rarement vides.',
    admission: 'Gratuit',
    tips: 'Si c’est fermé, frappe à la porte voisine ou demande à la mairie. Goûte le yaourt, c’est la fierté du village.',
  },
  content: {
    heroSubtitle: 'Une église du côté ensoleillé de la côte',
    fullDescription:
      'Momtchilovtsi regarde au sud et a tant de soleil que même les chats choisissent leur mur. Au milieu se dresse l’église Saints-Constantin-et-Hélène, bâtie par des gens qui portaient des pierres sur le dos après le travail. Dehors elle est calme, dedans elle rayonne d’icônes. Sur le banc, une grand-mère te demandera de qui tu es. La réponse compte, car ici on se souvient jusqu’à la neuvième génération.',
    history: [
      {
        title: 'Un village loin de la route',
        year: 'XVIIe–XVIIIe siècle',
        text: 'Les gens s’installent haut, là où l’on a du mal à les trouver et encore plus de mal à les faire partir. Les maisons s’accrochent à la pente, et les troupeaux à la crête.',
      },
      {
        title: 'Des pierres après le dîner',
        year: 'Première moitié du XIXe siècle',
        text: 'Le village décide d’avoir son église. Les hommes portent les pierres, les femmes le sable et l’eau. Ils l’enfoncent dans la terre : on raconte qu’elle ne devait pas être plus haute qu’un cavalier.',
      },
      {
        title: 'Des saints pour montagnards',
        year: 'XIXe siècle',
        text: 'Constantin et Hélène se tiennent de part et d’autre de la croix, royaux et un peu sérieux. Tout près se trouve saint Modeste, rare invité des églises bulgares. Il protège les bergers, on l’a donc peint avec des moutons.',
      },
      {
        title: 'Un nom qui va jusqu’en Chine',
        year: 'XXIe siècle',
        text: 'Dans la lointaine Chine, on se met à vendre un yaourt au nom de Momtchilovtsi. Depuis, des gens avec des appareils photo montent au village voir d’où il vient.',
      },
    ],
    relatedPeople: [
      {
        name: 'Les centenaires de Momtchilovtsi',
        role: 'Des gens à nombreux anniversaires',
        connection:
          'Le village est célèbre pour la longue vie de ses habitants. Demande-leur le secret, et chacun t’en dira un autre.',
      },
    ],
    nearbySites: [
      {
        name: 'L’icône de saint Modeste',
        distance: '0 m',
        description: 'Le protecteur des troupeaux, peint avec des moutons',
      },
      {
        name: 'La collection ethnographique',
        distance: '200 m',
        description: 'Des berceaux, des couvertures à longs poils et des secrets de cuisine',
      },
    ],
    nearbyAttractions: [
      { distance: '6,4 km', description: 'Ici, la nuit est une journée de travail' },
      { distance: '11 km', description: 'Une tour au-dessus de la pinède' },
      { distance: '14 km', description: 'Une grotte sans pantalon boueux' },
    ],
    restaurants: [
      {
        name: 'Auberge « De qui es-tu ? »',
        distance: '150 m',
        description: 'Du yaourt où la cuillère tient debout',
      },
      {
        name: 'Mehana « La Neuvième Génération »',
        description: 'Agneau à la broche et haricots pour toute la famille',
      },
      {
        name: 'Pâtisserie « Le Chat au soleil »',
        description: 'Banitsa (feuilleté) au lait et confiture bleue',
      },
      {
        name: 'Maison d’hôtes « Du soleil jusqu’à six heures moins cinq »',
        distance: '300 m',
        description: 'Un balcon au sud et une lourde couverture de laine',
      },
    ],
    mission: {
      title: 'Mission : de qui es-tu ?',
      description: 'On te demandera de quelle famille tu es. Prépare ta réponse.',
      tasks: [
        { text: 'Salue quelqu’un et apprends où le coucher de soleil est le plus beau' },
        { text: 'Photographie l’église de l’extérieur' },
        { text: 'Trouve l’icône de Constantin et Hélène et vois ce qu’ils tiennent entre eux' },
        {
          text: 'Réponds : quel produit laitier rend le village célèbre ?',
          quizQuestion: 'Quel produit laitier fait la gloire de Momtchilovtsi ?',
          quizAnswer: 'Du yaourt',
          quizHint: 'Il épaissit si tu le laisses au chaud sans le remuer.',
        },
      ],
      reward: { badge: 'Ami de Momtchilovtsi', title: 'Étranger sur le banc' },
    },
    funFact:
      'En Chine, beaucoup de gens connaissent Momtchilovtsi sans avoir jamais entendu parler de Smolian, juste à côté. Ils ne le rencontrent pas dans l’atlas, ils le rencontrent au petit-déjeuner.',
    quiz: { answers: ['Du beurre', '', 'Du fromage de brebis', 'Du fromage blanc'] },
  },
  gallery: [
    { caption: 'L’église Saints-Constantin-et-Hélène au-dessus de Momtchilovtsi' },
    { caption: 'L’iconostase de bois qui réchauffe l’église tranquille' },
    { caption: 'Des maisons bien accrochées à la pente ensoleillée des Rhodopes' },
    { caption: 'Un costume de fête de la collection du village' },
  ],
};
