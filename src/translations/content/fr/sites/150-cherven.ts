import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La tour à trois étages de Tcherven est presque intacte depuis le XIVe siècle, et c’est d’après elle qu’on a restauré d’autres tours bulgares. La forteresse occupe un rocher entouré par le Tcherni Lom et fut une ville riche, avec un métropolite, des forges et des rues de pierre. Après 1388, la vie descend peu à peu dans le village d’aujourd’hui. La montée par les marches est longue, mais à chaque pause il y a une nouvelle vue.',
    workingHours: '09:00–18:00 (avril–octobre)',
    admission: '4 leva (2 €)',
    tips: 'Prends de l’eau et un chapeau, il n’y a pas d’ombre en haut. Avec Ivanovo et Bassarbovo, cela fait une magnifique journée dans la vallée du Roussenski Lom.',
  },
  content: {
    heroSubtitle: 'Une ville de pierre au-dessus des méandres du Lom',
    fullDescription:
      'Les marches de Tcherven sont nombreuses, et chacune a son avis sur ta forme. Mais en haut t’attend toute une ville sans toits : des rues larges comme un âne chargé, des fondations d’églises, un palais et une tour, la seule à avoir refusé de tomber. Sous le rocher, le Tcherni Lom fait méandre sur méandre. Tu comprends pourquoi boyards et évêques ont choisi de vivre en hauteur, et pourquoi l’eau leur coûtait si cher.',
    history: [
      {
        title: 'La première garde',
        year: 'VIe siècle',
        text: 'Les Byzantins posent un fort sur le rocher pour garder la route du Danube. Puis ils l’abandonnent. Mais l’endroit n’est pas oublié : des à-pics de tous les côtés et une seule entrée commode.',
      },
      {
        title: 'Une ville sur deux niveaux',
        year: 'XIIIe–XIVe siècle',
        text: 'En haut vivent les boyards et le clergé, en bas, au bord de la rivière, les artisans. Leurs fours fondent le fer. La tradition raconte que la nuit, au-dessus d’eux, le ciel rougeoyait de loin, et que la ville en a reçu son nom : « tcherven » veut dire rouge.',
      },
      {
        title: 'Le chemin secret de l’eau',
        year: 'XIVe siècle',
        text: 'Les défenseurs taillent dans la roche un escalier qui descend à la rivière. Pendant les sièges, les porteurs avancent dans le noir avec leurs seaux et prient pour ne pas glisser. Qui tenait le puits tenait aussi la ville.',
      },
      {
        title: 'La fin d’une ville de boyards',
        text: 'Les troupes d’Ali Pacha prennent la forteresse. La ville vit encore quelque temps, puis les gens descendent au village d’en bas et emportent son nom avec eux.',
      },
      {
        title: 'La tour qui instruit d’autres tours',
        text: 'Quand Tarnovo décide de restaurer la tour de Baudouin, les architectes viennent ici voir à quoi ressemble une vraie. Ils mesurent, dessinent et repartent tranquilles.',
      },
    ],
    relatedPeople: [
      {
        name: 'Vassil Zlatarski',
        role: 'Historien (1866–1935)',
        connection:
          'Il mène à Tcherven quelques-unes des premières fouilles et rend aux manuels la ville oubliée.',
      },
      {
        name: 'Ali Pacha',
        role: 'Chef de guerre ottoman (XIVe s.)',
        connection: 'Sa campagne de 1388 interrompt la vie de la ville des boyards.',
      },
    ],
    nearbySites: [
      { name: 'La tour à trois étages', distance: '0 m', description: 'La seule restée presque entière' },
      {
        name: 'Le passage de l’eau',
        distance: '100 m',
        description: 'Des marches taillées pour les assoiffés',
      },
    ],
    nearbyAttractions: [
      { distance: '11 km', description: 'Des saints peints dans le rocher au-dessus de la rivière' },
      { distance: '22 km', description: 'Un monastère vivant dans une grotte, près de Roussé' },
      {
        name: 'Parc naturel du Roussenski Lom',
        distance: '1 km',
        description: 'Un canyon avec des aigles, des tortues et du silence',
      },
    ],
    restaurants: [
      {
        name: 'Auberge « Le boyard descend déjeuner »',
        description: 'Ragoût kavarma et pain plat au pied du rocher',
      },
      {
        name: 'Mehana « Un âne dans le virage »',
        distance: '1,5 km',
        description: 'Des portions pour ceux qui sont montés',
      },
      {
        name: 'Salon de thé « Cent marches plus tard »',
        description: 'De l’ayran frais et une chaise avec ombre',
      },
      { name: 'Maison d’hôtes « La Tuile rouge »', description: 'Une petite cour avec vue sur le rocher' },
    ],
    mission: {
      title: 'Mission : boyard d’un jour',
      description: 'Prends la forteresse avec de l’eau, un chapeau et de la patience.',
      tasks: [
        { text: 'Monte à la forteresse et trouve la rue la plus étroite' },
        { text: 'Photographie la tour à trois étages' },
        { text: 'Place-toi près de la tour et compte les méandres qu’on voit de là' },
        {
          text: 'Réponds : quelle rivière fait le tour du rocher ?',
          quizQuestion: 'Comment s’appelle la rivière qui fait le tour du rocher de Tcherven ?',
          quizAnswer: 'Le Tcherni Lom',
          quizHint: 'En bulgare, le premier mot veut dire « noir », et le second « pied-de-biche ».',
        },
      ],
      reward: { title: 'Boyard des deux Lom' },
    },
    funFact:
      'Le nom de Tcherven passe d’abord de la forteresse au village, puis à tout un diocèse. Longtemps après l’abandon de la ville, le métropolite de Roussé signait encore « de Dorostol et de Tcherven ».',
    quiz: { answers: ['La Yantra', 'L’Iskar', 'La Toundja'] },
  },
  gallery: [
    { caption: 'La tour de Tcherven, la seule qui ait refusé de tomber' },
    { caption: 'Les fondations de l’une des nombreuses églises de la forteresse' },
    { caption: 'Une cruche d’argile : pendant un siège, l’eau coûtait plus cher que le vin' },
  ],
};
