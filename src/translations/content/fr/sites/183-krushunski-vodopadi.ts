import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'L’eau des cascades de Krouchouna est turquoise parce qu’elle coule sur du tuf calcaire, une pierre tendre qu’elle accumule elle-même depuis des siècles. La plus grande chute a une vingtaine de mètres, et dessous s’étagent des dizaines de vasques peu profondes, comme des marches pour géants. Passerelles de bois et sentiers font le tour de la cascade. Dans les rochers au-dessus vivaient jadis des moines ermites, et leurs cellules se voient encore.',
    workingHours: 'Toute l’année (08:00–18:00 en été)',
    admission: 'Droit d’entrée à l’accès du parc',
    tips: 'La baignade est interdite, le tuf est fragile. C’est en mai et juin qu’il y a le plus d’eau, et les sentiers sont glissants : prends des chaussures qui accrochent.',
  },
  content: {
    heroSubtitle: 'Des marches pour géants aux pieds mouillés',
    fullDescription:
      'À Krouchouna, l’eau ne creuse pas la roche, elle la construit. Chaque année, le tuf pousse d’un millimètre, et les vasques turquoise deviennent plus rondes. Des passerelles de bois te mènent de chute en chute. Tiens-toi à la rampe et ne marche pas sur les marches. Elles sont encore en travaux.',
    history: [
      {
        title: 'L’eau porte de la pierre',
        year: 'Des milliers d’années',
        text: 'La source sort de la grotte, pleine de calcaire dissous. Dès que l’air la touche, la pierre se dépose en minces barrages.',
      },
      {
        title: 'Les ermites',
        year: 'XIIIe–XIVe siècle',
        text: 'Des moines hésychastes choisissent les niches du rocher au-dessus de l’eau. Ils croyaient que celui qui se tait assez longtemps voit la lumière.',
      },
      {
        title: 'Les passerelles',
        year: 'XXIe siècle',
        text: 'Les gens aiment tant les cascades qu’ils les étouffent de soins. Des sentiers de bois sauvent à la fois le tuf et les baskets.',
      },
    ],
    relatedPeople: [
      {
        name: 'L’ermite de Krouchouna',
        role: 'Moine hésychaste (XIVe s.)',
        connection:
          'Il vivait dans une niche du rocher, au-dessus des cascades. Pour compagnie, la rivière et les grenouilles lui suffisaient.',
      },
    ],
    nearbySites: [
      { name: 'La grande chute', distance: '300 m', description: 'Une vingtaine de mètres de rideau blanc' },
      {
        name: 'La source dans la grotte',
        distance: '600 m',
        description: 'C’est de là que sort toute la rivière',
      },
    ],
    nearbyAttractions: [
      { distance: '15 km', description: 'Une salle pour chauves-souris et hélicoptères' },
      { distance: '22 km', description: 'La petite auberge dont Levski ne parvient pas à sortir' },
    ],
    restaurants: [
      { name: 'Auberge « La truite a pris l’ascenseur »', distance: '400 m', description: 'Poisson grillé' },
      { name: 'Mehana « Turquoise assaisonnée »', description: 'Polenta et lard' },
      { name: 'Café « La Semelle mouillée »', description: 'Une gaufre pour pieds fatigués' },
      {
        name: 'Maison d’hôtes « Plic ploc toute la nuit »',
        distance: '700 m',
        description: 'Certains paient pour ce bruit',
      },
    ],
    mission: {
      title: 'Mission : la lenteur de la pierre',
      description: 'Les marches poussent d’un millimètre par an. Ne les bouscule pas.',
      tasks: [
        { text: 'Trouve une feuille qui se couvre déjà de pierre' },
        { text: 'Photographie une vasque et la chute au-dessus' },
        { text: 'Trouve l’endroit du sentier d’où l’on voit le plus de vasques à la fois' },
        {
          text: 'Dis pourquoi le sentier est en bois',
          quizQuestion: 'Pourquoi ne faut-il pas marcher dans les vasques des cascades de Krouchouna ?',
          quizAnswer: 'Le tuf est fragile',
          quizHint: 'Il se casse comme une gaufrette.',
        },
      ],
      reward: { badge: 'Eau patiente', title: 'Trempé jusqu’à la cheville' },
    },
    funFact:
      'Le tuf avale brindilles, feuilles et même la mousse. Des années plus tard, il ne reste à l’intérieur que leur forme, vide. Une forêt de pierre dont on ne reconnaît plus les feuilles.',
    quiz: { answers: ['L’eau est brûlante', 'Des sangsues y vivent', 'L’eau est à boire'] },
  },
  gallery: [
    { caption: 'Les cascades de Krouchouna et leurs vasques turquoise' },
    { caption: 'La source sort d’une grotte, pleine de pierre dissoute' },
    { caption: 'Les cascades en automne, quand les feuilles s’y baignent' },
  ],
};
