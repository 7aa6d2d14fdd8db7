import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La maison d’Arguir Kouyoumdjioglou, de 1847, est l’une des plus belles de Plovdiv, et sa façade ondule comme un violon. Ses douze pièces abritent aujourd’hui une distillerie de roses, des masques de koukeri, des cornemuses, des boucles de ceinture et des sonnailles. Les plafonds sont des soleils de bois, les fenêtres plus d’une centaine, et il y a parfois des concerts dans la cour. Si tu n’as le temps que pour une seule maison de la vieille ville, celle-ci est un bon choix.',
    workingHours: 'Mar–dim 09:00–18:00 (lun fermé)',
    admission: '6 leva (3 €)',
  },
  content: {
    heroSubtitle: 'Une maison courbée comme un violon',
    fullDescription:
      'Le marchand Arguir Kouyoumdjioglou voulut une maison qui se voie de loin, et le bâtisseur lui donna une vague de bois. Ses pièces sont aujourd’hui habitées par des cornemuses, des alambics à roses, des koukeri (hommes masqués à cloches) et des mariées. Regarde aussi en l’air. Les plafonds sont faits pour des gens qui aiment s’allonger après le déjeuner. Quant à la cour, son acoustique est telle qu’on y applaudit même un chuchotement.',
    history: [
      {
        title: 'Le bâtisseur des Rhodopes',
        text: 'Hadji Gueorgui bâtit sur trois niveaux, à même le rocher. La moitié de la maison regarde la ville, l’autre moitié veut que la ville la regarde.',
      },
      {
        title: 'École, fabrique, entrepôt',
        year: 'XIXe–XXe siècle',
        text: 'Après ses maîtres, la maison change souvent de métier : pensionnat de jeunes filles, fabrique de chapeaux, entrepôt de farine. Elle survit aux trois.',
      },
      {
        title: 'Des soleils au-dessus des costumes',
        text: 'Costumes, bijoux et métiers emménagent sous les soleils sculptés. Devant les masques de koukeri, les petits visiteurs prennent en général quelqu’un par la main.',
      },
    ],
    relatedPeople: [
      {
        name: 'Arguir Kouyoumdjioglou',
        role: 'Marchand et maître de maison (XIXe s.)',
        connection: 'Il vivait ici comme dans un musée, bien avant qu’il y ait des billets.',
      },
    ],
    nearbySites: [
      { distance: '100 m', description: 'Toute une colline de maisons aux étages en surplomb' },
      { description: 'Une fontaine d’où coulait de l’eau de rose' },
    ],
    nearbyAttractions: [
      { distance: '400 m', description: 'Une scène de marbre au-dessus d’un tunnel' },
      { description: 'Le jour où deux Bulgaries n’en font plus qu’une' },
    ],
    restaurants: [
      { name: 'Restaurant « La Dixième Corde »', description: 'Tchomlek sous la vigne' },
      {
        name: 'Auberge « Le joueur de gaïda a repris son souffle »',
        distance: '200 m',
        description: 'Poivrons farcis',
      },
      {
        name: 'Café « Le Kouker sans masque »',
        description: 'Un endroit tranquille près d’un mur de pierre',
      },
      {
        name: 'Hôtel « L’encorbellement jette un œil »',
        distance: '300 m',
        description: 'Des chambres plus larges en haut',
      },
    ],
    mission: {
      title: 'Mission : en visite chez Kouyoumdjioglou',
      description: 'Le maître de maison aime impressionner. Fais-lui ce plaisir.',
      tasks: [
        { text: 'Compte les rayons d’un soleil de plafond' },
        { text: 'Photographie la façade ondulée' },
        { text: 'Choisis un masque de kouker et montre à ton groupe pourquoi le mal s’enfuirait' },
        {
          text: 'Devine ce qui a payé la maison',
          quizQuestion: 'De quoi le maître de maison, Arguir Kouyoumdjioglou, faisait-il commerce ?',
          quizAnswer: 'De draps et d’étoffes de laine',
          quizHint: 'Cela se porte sur le dos et gratte un peu.',
        },
      ],
      reward: { badge: 'Invité en haut-de-forme', title: 'Connaisseur des lignes courbes' },
    },
    funFact:
      'L’aba est une grosse étoffe de laine dont les marchands de Plovdiv faisaient des habits jusque pour l’Asie Mineure et l’Égypte. C’est elle qui a payé cette maison. La laine peut donc devenir violon.',
    quiz: { answers: ['De chevaux', 'De tabac et de café', 'De livres'] },
  },
  gallery: [
    { caption: 'La maison bleue de Kouyoumdjioglou dans le vieux Plovdiv' },
    { caption: 'Un soleil sculpté sous lequel les marchands buvaient leur café' },
    { caption: 'Un masque de kouker qui chasse le mal en hiver' },
  ],
};
