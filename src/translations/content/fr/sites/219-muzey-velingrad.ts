import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Velingrad naît en 1948 de trois villages aux sources chaudes, et son musée réunit les souvenirs des trois. Le récit part de la forteresse de Tsepina et des conduites d’argile et arrive aux bûcherons dont le travail bâtit la ville. Il y a une salle pour Vela Peeva, la jeune partisane dont la ville porte le nom, et des costumes de Tchépino aux lourdes boucles d’argent. La partie la plus gaie est la collection d’œufs peints : des centaines de motifs de Pâques de Bulgarie et d’ailleurs, certains si menus qu’on les regarde à la loupe.',
    workingHours: 'Hiver (oct.–mars) : lun–sam 09:00–17:30. Été (avr.–sept.) : tous les jours 09:00–17:30.',
    admission: '2 leva (1 €) / 1 lev (0,50 €) élèves. Visite guidée : 4 leva (2 €).',
    tips: 'Demande à voir les œufs peints, il y a parfois des ateliers pour enfants. Après le musée, va jusqu’à Kleptouza, une source karstique avec un lac et des barques, à environ une demi-heure à pied par le parc.',
  },
  content: {
    heroSubtitle: 'Trois villages, une ville et des œufs peints',
    fullDescription:
      'Velingrad naît quand trois villages à l’eau chaude décident de partager une adresse. Le musée réunit leurs souvenirs : tuyaux d’argile, costumes de Tchépino, herminettes, boucles. La dernière salle rayonne. C’est là que sont les œufs peints, décorés si finement que leurs auteurs retenaient sans doute leur souffle.',
    history: [
      {
        title: 'Le despote de Tsepina',
        year: 'XIIIe siècle',
        text: 'Au-dessus du bassin, Alexis Slav règne depuis une forteresse de rocher. Les tuyaux où coulait son eau sont en argile. Quelques-uns sont ici, au musée, à sec depuis des siècles.',
      },
      {
        title: 'Trois adresses n’en font plus qu’une',
        text: 'Kaménitsa, Ladjéné et Tchépino s’unissent en une ville qui prend le nom de la partisane Vela Peeva. Mais les vieux noms survivent dans les quartiers et dans les taquineries.',
      },
      {
        title: 'La ville de l’eau brûlante',
        text: 'Dans la vallée jaillissent des dizaines de sources chaudes, de la tiède à la presque bouillante. Sportifs, grands-mères et petits-enfants se retrouvent dans le même bassin.',
      },
    ],
    relatedPeople: [
      {
        name: 'Vela Peeva',
        role: 'Partisane (1922–1944)',
        connection: 'Elle naît à Kaménitsa et meurt à vingt-deux ans. La ville porte son nom.',
      },
    ],
    nearbySites: [
      {
        name: 'La salle des œufs peints',
        distance: '0 m',
        description: 'Des centaines de motifs et pas une seule omelette',
      },
      { name: 'Kleptouza', distance: '2 km', description: 'Une source qui est aussi un lac à barques' },
    ],
    nearbyAttractions: [
      { distance: '16 km', description: 'La forteresse du despote indocile' },
      { distance: '23 km', description: 'Des arcs de brique dans l’herbe' },
    ],
    restaurants: [
      { name: 'Auberge « Eau minérale et Riz »', description: 'Truite et silence tiède' },
      {
        name: 'Mehana « Trois villages à la même table »',
        distance: '300 m',
        description: 'Une portion pour trois',
      },
      { name: 'Pâtisserie « L’œuf est resté entier »', description: 'Crème caramel. Le motif, mange-le' },
      {
        name: 'Hôtel « En peignoir jusqu’au soir »',
        distance: '600 m',
        description: 'Le bassin se remplit tout seul, depuis la terre',
      },
    ],
    mission: {
      title: 'Mission : ne respire pas sur la coquille',
      description: 'Les mains dans le dos. Les yeux devant.',
      tasks: [
        { text: 'Choisis un œuf et compte ses couleurs' },
        { text: 'Photographie un œuf peint de près' },
        { text: 'Découvre une boucle de ceinture et explique à quelqu’un ce qu’elle fermait' },
        {
          text: 'Dis combien de villages se partagent une ville',
          quizQuestion: 'De combien de villages est née Velingrad ?',
          quizAnswer: 'De trois',
          quizHint: 'Autant que de petits cochons dans le conte.',
        },
      ],
      reward: { badge: 'Peintre sur œufs', title: 'Le quatrième village' },
    },
    funFact:
      'Les œufs se dessinent à la cire fondue avec une fine plume, puis on les teint et l’on enlève la cire. Il reste un motif blanc qui n’a jamais été peint. Le plus difficile est de ne pas éternuer.',
    quiz: { answers: ['De deux', '', 'De cinq', 'De douze'] },
  },
  gallery: [
    { caption: 'Le musée de Velingrad près des sources chaudes' },
    { caption: 'L’eau chaude qui a réuni trois villages en une ville' },
    { caption: 'Un costume de Tchépino dans les salles du musée' },
  ],
};
