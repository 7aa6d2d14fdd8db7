import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Dans les rochers blancs au-dessus du Roussenski Lom, des moines et des peintres ont laissé l’une des galeries les plus vivantes du XIVe siècle. L’église d’Ivanovo est une grotte naturelle, à des dizaines de mètres au-dessus de la rivière, peinte de figures qui bougent, pleurent et se retournent. Le tsar Ivan Alexandre est parmi les donateurs. Le patrimoine mondial l’accueille dès 1979, et les hirondelles bien avant.',
    workingHours: 'Avril–novembre : 09:00–18:00, hiver : fermé',
    admission: '5 leva (2,50 €)',
    tips: 'On monte à l’église par des marches en 10 minutes environ. On y entre par petits groupes, et en hiver le sentier peut être fermé.',
  },
  content: {
    heroSubtitle: 'Une grotte où les saints courent',
    fullDescription:
      'Les églises rupestres d’Ivanovo n’ont pas un seul mur droit, et cela a manifestement plu aux peintres. Leurs figures se penchent, discutent, tournent le dos ; l’une dort même. Elles ont été peintes au XIVe siècle par des gens qui avaient vu le meilleur de leur temps. La fenêtre donne sur le Roussenski Lom, en bas on entend des grenouilles, et le plafond est si bas que les anges te parlent presque à l’oreille.',
    history: [
      {
        title: 'Le moine Joachim cherche le silence',
        year: 'Vers 1220',
        text: 'Avec une poignée de disciples, il creuse une église dans le rocher au-dessus de la rivière. Son renom va jusqu’à la capitale, et le tsar Ivan Assen II vient rencontrer l’ermite. Il laisse de l’or pour que l’ouvrage continue.',
      },
      {
        title: 'De la cellule au trône patriarcal',
        text: 'La Bulgarie a de nouveau un patriarche, et c’est ce même Joachim. L’homme qui avait choisi la grotte la plus cachée vit désormais dans la ville la plus bruyante du royaume.',
      },
      {
        title: 'Le peintre que personne ne connaît',
        year: 'XIVe siècle',
        text: 'Un peintre inconnu couvre de fresques l’église de la Vierge. Il aime l’architecture, le mouvement et les sentiments forts. Sur le mur se tient aussi le donateur, Ivan Alexandre, qui offre son église à deux mains.',
      },
      {
        title: 'Le rocher oublie les hommes',
        year: 'XVe–XVIIIe siècle',
        text: 'Les cellules se vident l’une après l’autre. Des séismes arrachent des pans entiers de la rive et emportent escaliers et parois. Survit ce qui est difficile d’accès.',
      },
      {
        title: 'Une adresse mondiale',
        text: 'Les fresques entrent sur la liste de l’UNESCO. Les restaurateurs engagent une longue bataille contre l’humidité, les fissures et les inscriptions de visiteurs qui n’ont pas pensé à prendre un cahier.',
      },
    ],
    relatedPeople: [
      {
        name: 'Le patriarche Joachim Ier',
        role: 'Homme d’Église (mort en 1246)',
        connection:
          'Il fonde ici un monastère rupestre, puis devient le premier patriarche de Tarnovo après le rétablissement du patriarcat.',
      },
      {
        name: 'Le tsar Ivan Alexandre',
        role: 'Souverain (règne de 1331 à 1371)',
        connection:
          'Son portrait de donateur est dans l’église dont le monde entier protège aujourd’hui les fresques.',
      },
    ],
    nearbySites: [
      {
        name: 'L’église de la Vierge',
        distance: '0 m',
        description: 'Des fresques sur des murs sans angles',
      },
      {
        name: 'Les méandres du Roussenski Lom',
        distance: '200 m',
        description: 'La rivière contourne les rochers sans discuter',
      },
    ],
    nearbyAttractions: [
      { distance: '11 km', description: 'Des moines qui vivent encore dans le rocher' },
      { description: 'Une tour et des rues au-dessus du canyon' },
    ],
    restaurants: [
      {
        name: 'Mehana « Attention, plafond bas »',
        distance: '3 km',
        description: 'Soupe d’agneau et salade verte',
      },
      {
        name: 'Auberge « Le Lom prend son virage »',
        description: 'Poisson à la poêle et lioutenitsa (purée de poivrons)',
      },
      {
        name: 'Café « L’Hirondelle sous la voûte »',
        description: 'De l’ayran, de l’eau et de la place pour les jambes',
      },
      {
        name: 'Maison d’hôtes « Calcaire et Oreiller »',
        description: 'Une cour avec des abricotiers et un chœur de grenouilles',
      },
    ],
    mission: {
      title: 'Mission : un ange à portée de main',
      description: 'Regarde de près, respire doucement et ne touche à rien.',
      tasks: [
        { text: 'Monte les marches et guette le moment où la rivière devient plus discrète que les oiseaux' },
        { text: 'Photographie de l’extérieur les rochers et leurs ouvertures' },
        { text: 'Trouve une fresque où quelqu’un se dépêche et prends sa pose' },
        {
          text: 'Réponds : quelle rivière coule sous les églises ?',
          quizQuestion: 'Comment s’appelle la rivière sous les églises rupestres d’Ivanovo ?',
          quizAnswer: 'Le Roussenski Lom',
          quizHint: 'Son nom commence comme celui de Roussé, la plus grande ville des environs.',
        },
      ],
      reward: { badge: 'Lumière dans le rocher', title: 'Disciple de Joachim' },
    },
    funFact:
      'Dans une des scènes, l’apôtre Pierre renie son maître, puis pleure. À voir des figures si vivantes, les savants pensent que le peintre connaissait l’art le plus neuf de Constantinople.',
    quiz: { answers: ['La Yantra', '', 'L’Ossam', 'Le Danube'] },
  },
  gallery: [
    { caption: 'Les églises rupestres d’Ivanovo au-dessus du Roussenski Lom' },
    { caption: 'Une scène de l’Évangile peinte sur la roche inégale' },
    { caption: 'Des nénuphars dans les méandres calmes, sous les cellules du rocher' },
  ],
};
