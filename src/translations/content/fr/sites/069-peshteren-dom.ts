import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Un bâtiment de pierre perché au bord d’une falaise au-dessus de l’Iskar est depuis des décennies la maison des spéléologues bulgares. La Maison nationale des grottes, près de Karloukovo, porte le nom de Petar Tranteev, l’un des pères de la spéléologie dans le pays. Aux alentours, des centaines de grottes et de gouffres, dont le plus connu, Prohodna, regarde le ciel de deux yeux ouverts. Ici, les enfants comme les professeurs apprennent à descendre en rappel.',
    admission: '2 leva (1 €)',
  },
  content: {
    heroSubtitle: 'Une maison au bord de l’obscurité',
    fullDescription:
      'La Maison nationale des grottes est sur un rocher au-dessus de l’Iskar et a vu plus de bottes boueuses que toute autre maison du pays. Ici viennent des gens qui, par un beau jour de soleil, préfèrent entrer sous terre. Ils parlent calmement de cordes, de lacs et de gouffres pendant que tu cherches la rambarde. Sors sur la terrasse. Sous toi la rivière et, autour, une montagne trouée comme un fromage.',
    history: [
      {
        title: 'L’Iskar fait des trous',
        year: 'Des millions d’années',
        text: 'La rivière entaille le calcaire et descend toujours plus bas, et les anciens cours d’eau souterrains restent à sec. C’est ainsi qu’apparaissent près de Karloukovo des centaines de grottes. Les unes ont déjà un nom, d’autres attendent encore qu’on les découvre.',
      },
      {
        title: 'Les premiers à la lanterne',
        year: 'Années 1920',
        text: 'Savants et amateurs entrent dans les grottes avec des lampes à carbure, des échelles bricolées et des sandwichs. Ils cherchent des coléoptères sans yeux, des os et des suites. Souvent, ils ne trouvent que de l’argile, mais ne comptent pas cela comme une défaite.',
      },
      {
        title: 'Une maison pour les bottes',
        text: 'Les spéléologues se construisent une base juste au-dessus des rochers où ils s’entraînent. La pierre des murs est celle où ils entrent. Plus tard, la maison prend le nom de Petar Tranteev, l’un des plus actifs d’entre eux.',
      },
      {
        title: 'Une corde pour débutants',
        year: 'Aujourd’hui',
        text: 'On donne ici des cours de spéléologie. On apprend d’abord les nœuds, puis la confiance, et enfin la descente. Qui ne veut pas pendre à une corde peut regarder des photos et boire du thé avec la même dignité.',
      },
    ],
    relatedPeople: [
      {
        name: 'Petar Tranteev',
        role: 'Spéléologue et explorateur',
        connection: 'L’un des bâtisseurs de la spéléologie bulgare. La maison porte son nom.',
      },
      {
        name: 'Ivan Bourech',
        role: 'Zoologue (1885–1980)',
        connection:
          'Il cherche les petits habitants des grottes bulgares et découvre des espèces qui ne vivent que là.',
      },
    ],
    nearbySites: [
      {
        name: 'La terrasse au-dessus de l’Iskar',
        distance: '0 m',
        description: 'Beaucoup d’air, et la rivière loin en bas',
      },
      {
        name: 'La couronne de rochers',
        distance: '100 m',
        description: 'On apprend ici à descendre en rappel sous l’œil d’un moniteur',
      },
    ],
    nearbyAttractions: [
      { distance: '950 m', description: 'Un plafond naturel aux deux yeux ouverts' },
      { distance: '24 km', description: 'Des salles souterraines avec des lampes et une rambarde' },
      {
        name: 'Géoparc Iskar–Panéga',
        distance: '8 km',
        description: 'Un sentier le long de l’eau et des falaises de calcaire',
      },
    ],
    restaurants: [
      {
        name: 'Auberge « La Lampe à carbure »',
        distance: '2 km',
        description: 'Une moussaka qui brille de chaleur',
      },
      {
        name: 'Grill « Le nœud tient bon »',
        distance: '3 km',
        description: 'Des kébaptchés dans un paquet bien ficelé',
      },
      {
        name: 'Salon de thé « Le Scarabée sans lunettes »',
        description: 'Du thé, des échecs et des histoires de grottes',
      },
      {
        name: 'Maison d’hôtes « De l’argile jusqu’aux genoux »',
        description: 'Un tuyau d’arrosage dans la cour et des draps propres en haut',
      },
    ],
    mission: {
      title: 'Mission : où est ma lampe ?',
      description: 'Fais connaissance avec les gens qui voyagent vers le bas.',
      tasks: [
        { text: 'Trouve dans la maison la photo ou le plan d’une grotte et montre l’entrée' },
        { text: 'Photographie la maison et les rochers au-dessous' },
        { text: 'Regarde depuis la terrasse et trouve au moins un trou dans les rochers d’en face' },
        {
          text: 'Réponds : comment appelle-t-on les ouvertures de Prohodna ?',
          quizQuestion:
            'Comment appelle-t-on les deux ouvertures au plafond de la grotte voisine, Prohodna ?',
          quizHint: 'Ils regardent d’en haut et ne clignent jamais.',
        },
      ],
      reward: { badge: 'Invité des grottes', title: 'Ami de l’obscurité' },
    },
    funFact:
      'La grande entrée de Prohodna a environ 45 m de haut, autant qu’un immeuble de quinze étages. Des casse-cou y sautent à l’élastique.',
    quiz: { answers: ['', 'Les Naseaux du dragon', 'Les Deux Puits', 'Les Fenêtres de lune'] },
  },
  gallery: [
    { caption: 'La Maison des grottes de Karloukovo, avec des chauves-souris pour voisines' },
    { caption: 'Une lampe de spéléologue sous les deux yeux de Prohodna' },
    { caption: 'Les falaises de calcaire où la rivière ouvre des grottes' },
  ],
};
