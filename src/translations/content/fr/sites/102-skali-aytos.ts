import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Au-dessus d’Aïtos se dressent des rochers où l’on voit depuis longtemps trois frères pétrifiés épaule contre épaule. La tradition raconte que le jour ils se battaient pour les faibles et que le soir ils se changeaient en pierre pour que personne ne les trouve. Le nom même de la ville vient du mot grec pour l’aigle, et depuis les rochers on comprend pourquoi : au-dessus d’eux, le ciel est rarement vide.',
    workingHours: 'Toute l’année',
    admission: 'Gratuit',
    tips: 'La montée depuis le parc Slavéeva Réka est courte mais raide. En bas, des allées ombragées et un ensemble ethnographique avec des artisans.',
  },
  content: {
    heroSubtitle: 'Trois frères au bord du Balkan',
    fullDescription:
      'Par temps clair, le regard file des rochers d’Aïtos à travers la plaine jusqu’à la mer. Les trois figures de pierre se tiennent au bord et semblent discuter pour savoir qui l’a vue le premier. Sous elles, le parc avec son ombre et sa rivière ; au-dessus, des oiseaux qui planent. Et tout autour pousse le guenguer, un arbuste épineux dont la ville est fière.',
    history: [
      {
        title: 'Du feu sous la terre',
        year: 'Il y a des dizaines de millions d’années',
        text: 'À l’époque, il y avait ici des volcans. La lave refroidit, se fend en blocs, et le temps emporte tout ce qui est plus tendre. Restent ces rochers dressés qui, de loin, ressemblent à des gens à capuche.',
      },
      {
        title: 'La forteresse des aigles',
        year: 'Antiquité et Moyen Âge',
        text: 'Au-dessus de la route de la mer se trouve une forteresse nommée Aétos. Les sentinelles regardent la plaine, et le col derrière leur dos.',
      },
      {
        title: 'Trois qui ne se rendirent pas',
        text: 'Le jour, les frères se battaient pour les faibles ; la nuit, ils se changeaient en pierre pour que personne ne les trouve. Là où ils posaient le pied, le rocher s’enfonçait. Ces empreintes rondes s’appellent toujours les Chaudrons.',
      },
      {
        title: 'Un buisson d’épines en fleur',
        year: 'Chaque printemps',
        text: 'Le guenguer fleurit en petits coussins roses pleins d’épines. En Bulgarie, il pousse en peu d’endroits, et Aïtos en est fière. Mais personne n’en offre un bouquet, et on a bien raison.',
      },
    ],
    relatedPeople: [
      {
        name: 'Filip Koutev',
        role: 'Compositeur (1903–1982)',
        connection:
          'Né à Aïtos, il crée l’ensemble avec lequel le chant populaire bulgare fait le tour du monde.',
      },
    ],
    nearbySites: [
      {
        name: 'Les Trois Frères',
        distance: '0 m',
        description: 'Regarde-les depuis la plate-forme, pas de près',
      },
      {
        name: 'Slavéeva Réka',
        distance: '900 m',
        description: 'Un parc aux ombres épaisses et aux petits ponts',
      },
    ],
    nearbyAttractions: [
      {
        name: 'L’ensemble ethnographique Guenguer',
        distance: '1 km',
        description: 'Des marteaux, des métiers à tisser et des cours d’artisans',
      },
      { distance: '46 km', description: 'Les oiseaux qui volent au-dessus de ta tête se posent là-bas' },
      { distance: '40 km', description: 'Deux croix au-dessus de la ville de la mer' },
    ],
    restaurants: [
      { name: 'Mehana « L’aigle est végétarien »', description: 'Poivrons grillés et sirené du coin' },
      { name: 'Grill « Le quatrième frère est en retard »', description: 'Sa portion est donc libre' },
      { name: 'Pâtisserie « L’Éclair piquant »', description: 'Les piquants sont en chocolat' },
      {
        name: 'Maison d’hôtes « Le rossignol chante faux »',
        distance: '1,2 km',
        description: 'Mais seulement avant six heures du matin',
      },
    ],
    mission: {
      title: 'Mission : le quatrième frère',
      description: 'Monte jusqu’aux rochers et prends la place libre dans le rang, à bonne distance.',
      tasks: [
        { text: 'Trouve les trois frères et décide lequel est l’aîné' },
        { text: 'Photographie le groupe de pierre depuis le sentier' },
        { text: 'Trouve un « chaudron » : un creux rond dans le rocher, comme une empreinte de géant' },
        {
          text: 'Réponds : quel oiseau se cache dans le nom ?',
          quizQuestion: 'Quel oiseau a donné son nom à Aïtos ?',
          quizAnswer: 'Un aigle',
          quizHint: 'C’est un grand rapace qui bâtit son nid très haut.',
        },
      ],
      reward: { badge: 'Épaule de pierre', title: 'Quatrième d’Aïtos' },
    },
    funFact:
      'Le nom de la ville est grec, sa fierté a des épines, et ses trois habitants les plus connus sont en pierre. On ne s’est jamais ennuyé ici.',
    quiz: { answers: ['Un faucon', '', 'Une cigogne', 'Un corbeau'] },
  },
  gallery: [
    { caption: 'Les Trois Frères, gardiens de pierre d’Aïtos' },
    { caption: 'Un mur de la vieille forteresse au-dessus de la route de la mer' },
    { caption: 'Un rapace qui donne à Aïtos son nom d’aigle' },
  ],
};
