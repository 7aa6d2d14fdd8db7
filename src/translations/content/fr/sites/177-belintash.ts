import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Des centaines de trous ronds et de rigoles couvrent le rocher plat de Belintach, et personne ne sait avec certitude ce qu’ils veulent dire. Les uns y voient une carte des étoiles, d’autres les assises de bâtiments de bois ou des autels du dieu thrace Sabazios. Le plateau est comme un navire de pierre au milieu des Rhodopes, long d’environ trois cents mètres et à pic de tous les côtés. Dans les traditions des villages voisins, même l’arche de Noé s’est arrêtée ici.',
    workingHours: 'Toute l’année',
    admission: 'Gratuit',
    tips: 'Du parking, on marche environ 30 minutes dans la forêt, avec une échelle à la fin. Viens au lever ou au coucher du soleil et ne t’approche pas du bord.',
  },
  content: {
    heroSubtitle: 'Un navire de pierre au pont troué',
    fullDescription:
      'Belintach ressemble à un navire qui a attendu la mer si longtemps qu’il s’est pétrifié. Tu montes par une échelle, tu débouches sur un large rocher, et sous tes pieds il y a des centaines de trous ronds, des rigoles et des creux plus grands. Pour les uns, c’est une carte du ciel, pour d’autres des logements de poutres. La seule chose sûre, c’est que quelqu’un a beaucoup travaillé et que la vue lui plaisait.',
    history: [
      {
        title: 'Des feux au-dessus de la forêt',
        year: 'Ier millénaire av. J.-C.',
        text: 'Les Thraces montent ici avec du vin, du grain et des souhaits. Ils creusent des trous ronds et les relient par des rigoles. Pourquoi ils l’ont fait, ils ne l’ont pas noté.',
      },
      {
        title: 'Un dieu d’argent sous le rocher',
        text: 'Au pied du rocher, un homme du pays trouve une plaquette d’argent à l’image de Sabazios, dieu du vin et de la fertilité. Les savants discutent encore de son âge. Qui l’a laissée là voulait sûrement quelque chose en échange.',
      },
      {
        title: 'Le navire de Noé',
        year: 'Légende',
        text: 'On raconte que l’arche de Noé s’est arrêtée juste ici et qu’on l’a amarrée à un anneau de fer. L’anneau, personne ne l’a trouvé, mais il y a toujours quelqu’un pour le chercher. Les animaux sont, semble-t-il, descendus par la pente sud.',
      },
      {
        title: 'Des chercheurs de trésors à pioches',
        text: 'Les légendes d’or amènent des gens avec des pioches et des espoirs. Ils creusent la nuit, cassent ce qui les gêne et repartent le sac vide. Après eux, les archéologues ramassent ce qui peut encore parler.',
      },
      {
        title: 'Un lever de soleil pour tous',
        year: 'Aujourd’hui',
        text: 'Les gens viennent avec des tentes et des thermos et attendent le soleil. Les uns comptent les étoiles, les autres les marches. Le rocher n’a pas de garde-fou : reste loin du bord et tiens les enfants par la main, même s’ils sont déjà plus grands que toi.',
      },
    ],
    relatedPeople: [
      {
        name: 'Noé',
        role: 'Navigateur de la légende',
        connection:
          'Selon les gens d’ici, son arche s’arrête sur le plateau. Il n’y avait pas d’autre parking à l’époque.',
      },
    ],
    nearbySites: [
      {
        name: 'Les trous creusés',
        distance: '0 m',
        description: 'Des cercles que personne n’a déchiffrés jusqu’au bout',
      },
      {
        name: 'Les auges de pierre',
        distance: '50 m',
        description: 'Leur eau répète le ciel comme un miroir',
      },
    ],
    nearbyAttractions: [
      {
        name: 'Krastova Gora',
        distance: '10 km',
        description: 'Des chapelles parmi les pins et beaucoup de silence',
      },
      { distance: '8 km', description: 'Un énorme bloc coincé entre deux rochers' },
      { distance: '19 km', description: 'Un monastère aux racines géorgiennes dans la vallée' },
    ],
    restaurants: [
      {
        name: 'Auberge « Noé se gare ici »',
        distance: '5 km',
        description: 'Feuilleté klin et salade après l’échelle',
      },
      {
        name: 'Grill « L’Astronome à la lioutenitsa »',
        distance: '6 km',
        description: 'Des kébaptchés (rouleaux de viande grillée) en constellation de trois',
      },
      {
        name: 'Salon de thé « Une échelle jusqu’à la tasse »',
        description: 'Thé des Rhodopes au miel de pin',
      },
      {
        name: 'Maison d’hôtes « Un pont sous les étoiles »',
        description: 'Pas de télescope, mais le ciel est tout près',
      },
    ],
    mission: {
      title: 'Mission : la carte sans légende',
      description: 'Déchiffre un rocher que personne n’a encore lu jusqu’au bout.',
      tasks: [
        { text: 'Monte sur le plateau et trouve cinq trous ronds' },
        { text: 'Photographie les trous et les rigoles du rocher' },
        { text: 'Place-toi au milieu du plateau et relie en pensée trois trous en constellation' },
        {
          text: 'Réponds : quel navire s’est arrêté ici selon la légende ?',
          quizQuestion: 'Quel navire célèbre s’est arrêté à Belintach selon la légende ?',
          quizAnswer: 'L’arche de Noé',
          quizHint: 'À bord, il y avait un couple de chaque animal.',
        },
      ],
      reward: { title: 'Capitaine du rocher' },
    },
    funFact:
      'Les trous se remplissent de pluie, et la nuit on y voit vraiment les étoiles. Peut-être la carte du ciel ne marche-t-elle que mouillée.',
    quiz: { answers: ['', '', 'L’Argo', 'La Santa Maria'] },
  },
  gallery: [
    { caption: 'Le plateau rocheux de Belintach et ses trous' },
    { caption: 'Un pot d’or : les chercheurs de trésors en ont cherché un pour rien' },
    { caption: 'Le plateau la nuit, quand les trous et les étoiles se ressemblent' },
  ],
};
