import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Bansko a sa propre école de peinture, et son histoire est réunie dans l’ancien métochion (maison dépendant d’un monastère) de Rila. Tout commence avec Toma Vichanov, dit le Moler, qui rapporte de Vienne des couleurs légères et des visages vivants. Son fils Dimitar et son petit-fils Siméon continuent le métier. Leurs icônes sont douces, presque familières : les saints te regardent comme des voisins.',
    admission: '3 leva (1,50 €)',
    tips: 'Il y a aussi des œuvres des Molerov dans l’église de la Sainte-Trinité : elle est toute proche et prolonge naturellement la promenade.',
  },
  content: {
    heroSubtitle: 'Trois générations, une seule palette',
    fullDescription:
      'L’ancienne maison du monastère de Rila réunit les icônes de l’école de Bansko. Les saints ont les joues roses, les mains douces et des yeux qui te suivent amicalement. L’école est une affaire de famille : grand-père, fils et petit-fils se transmettent les couleurs et, avec elles, l’audace de peindre à leur façon.',
    history: [
      {
        title: 'Un monastère au milieu de la ville',
        year: 'XVIIIe siècle',
        text: 'Le bâtiment est un métochion : la maison où logent les envoyés du monastère de Rila. On y reçoit les pèlerins, on y instruit les enfants, on y recueille les dons. La cour est restée aussi calme qu’au monastère, et pourtant la rue marchande est juste à côté.',
      },
      {
        title: 'Toma revient de Vienne',
        text: 'Le jeune Toma Vichanov rapporte d’Europe de la lumière, de l’air et des couleurs pastel. Beaucoup trouvent que c’est trop de nouveautés. Mais le surnom de Moler lui reste, et ses enfants le portent déjà comme nom de famille.',
      },
      {
        title: 'Le fils trouve le juste milieu',
        year: 'XIXe siècle',
        text: 'Dimitar Molerov marie l’audace de son père à ce que les gens ont l’habitude de voir dans une église. Ses icônes sont chaleureuses, claires et très demandées : à Bansko, à Rila et bien au-delà de la montagne.',
      },
      {
        title: 'Le petit-fils termine le tableau',
        text: 'Siméon Molerov continue le métier et peint dans des dizaines d’églises. D’autres peintres grandissent auprès de la famille, et « école de Bansko » devient le nom d’une écriture qui se reconnaît de loin.',
      },
      {
        title: 'Les icônes de nouveau réunies',
        year: 'Aujourd’hui',
        text: 'L’exposition rassemble des œuvres qui seraient sinon restées dispersées d’autel en cellule. Place-toi d’abord loin, puis tout près : de loin, tu vois le saint ; de près, la main du peintre.',
      },
    ],
    relatedPeople: [
      {
        name: 'Toma Vichanov, dit le Moler',
        role: 'Fondateur de l’école (XVIIIe–XIXe s.)',
        connection:
          'Il étudie à Vienne et rapporte à Bansko une nouvelle façon de peindre. Tout, dans cette exposition, commence avec lui.',
      },
      {
        name: 'Dimitar Molerov',
        role: 'Peintre d’icônes (XIXe s.)',
        connection:
          'Fils de Toma. Il peint les icônes de l’église de la Sainte-Trinité et des murs au monastère de Rila.',
      },
      {
        name: 'Siméon Molerov',
        connection:
          'Petit-fils du fondateur. On trouve ses icônes dans les églises de toute la vallée de la Mesta.',
      },
      {
        name: 'Mihalko Golev',
        connection:
          'Il n’est pas de la famille Molerov, mais de la même école, et montre jusqu’où va son influence.',
      },
    ],
    nearbySites: [
      { distance: '100 m', description: 'Ici est né Néophyte de Rila' },
      { description: 'La maison d’un poète mécanicien' },
      { distance: '150 m', description: 'Les icônes des Molerov à leur vraie place' },
    ],
    nearbyAttractions: [
      {
        name: 'Les échoppes d’artisans',
        distance: '200 m',
        description: 'Bois sculpté, laine et sonnailles',
      },
      { distance: '20 km', description: 'Des peintures plus vieilles que l’école d’un siècle et demi' },
    ],
    restaurants: [
      { name: 'Mehana « La Lamia boiteuse »', description: 'Saucisse sèche grillée et cour tranquille' },
      {
        name: 'Restaurant « Une tempête et demie »',
        description: 'Une grande table pour les grandes bandes',
      },
      { name: 'Café « L’Écume des samodivas »', description: 'À deux pas de l’exposition' },
      { name: 'Pâtisserie « Petit nuage à la cannelle »', description: 'Gâteau aux noix et citronnade' },
      {
        name: 'Hôtel « Les Sept Couvertures »',
        distance: '250 m',
        description: 'Rue calme et chambres chaudes',
      },
      {
        name: 'Hôtel « Nuage à louer »',
        distance: '650 m',
        description: 'Un grand balcon face à la Todorka',
      },
    ],
    mission: {
      title: 'Mission : l’œil du peintre d’icônes',
      description: 'Apprends à reconnaître une école à ses visages.',
      tasks: [
        { text: 'Choisis une icône et regarde-la une minute entière, sans te presser' },
        { text: 'Photographie l’entrée ou la cour du vieux métochion' },
        { text: 'Trouve deux icônes qui ont le même sourire' },
        {
          text: 'Réponds : qui fonde l’école de peinture de Bansko ?',
          quizQuestion: 'Avec qui commence l’école de peinture de Bansko ?',
          quizAnswer: 'Toma Vichanov',
          quizHint: 'On l’appelle aussi le Moler.',
        },
      ],
      reward: { badge: 'Palette de Bansko' },
    },
    funFact:
      'Tout part de Vienne : un jeune homme de Bansko y étudie et revient avec des icônes si claires et si inhabituelles que ses concitoyens le surnomment le Moler, d’après le mot allemand pour « peintre ».',
    quiz: { answers: ['Stanislav Dospevski', '', 'Dimitar Zograf', 'Zahari Zograf'] },
  },
  gallery: [
    { caption: 'Le vieux métochion du monastère de Rila à Bansko' },
    { caption: 'Une icône de la Vierge par les maîtres de Bansko' },
    { caption: 'Saint Georges sur son cheval blanc, icône du XIXe siècle' },
    { caption: 'Pinceaux et couleurs d’un peintre d’icônes sur une table de bois' },
    { caption: 'La cour tranquille du métochion et sa galerie de bois' },
    { caption: 'La porte voûtée de l’exposition d’icônes' },
  ],
};
