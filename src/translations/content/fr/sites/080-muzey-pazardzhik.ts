import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Pazardjik est depuis des siècles une ville de foires, et son musée est rangé comme un beau marché : un peu de tout, et toujours avec une histoire. Les figurines préhistoriques des tertres voisins ont des milliers d’années et, à côté, il y a des mors thraces, des cottes de mailles et des marchandises de boutiques. Le musée est fondé dès 1911 et compte parmi les plus anciens du pays. Sa collection ethnographique est dans une maison voisine à la façade peinte.',
    admission: '4 leva (2 €)',
    tips: 'Ne manque pas l’exposition ethnographique dans la maison de Nikolaki Hristovitch, l’une des plus belles de la ville.',
  },
  content: {
    heroSubtitle: 'Un marché ouvert depuis huit mille ans',
    fullDescription:
      'Le nom de la ville veut dire « petit marché », et le musée se conduit exactement ainsi. Près d’une déesse d’argile, un mors, une balance, un tablier tissé et une cotte de mailles. Chaque rangée est un étal différent, sauf que personne ne crie et qu’on ne peut pas marchander. Choisis un objet et reste avec lui. Il racontera le reste.',
    history: [
      {
        title: 'Au bord de la Maritsa',
        year: 'Il y a 8 000 ans',
        text: 'Les premiers agriculteurs bâtissent des maisons de pieux et de boue. Elles brûlaient, et l’on rebâtissait par-dessus. Ainsi naissent les tertres que tu vois aujourd’hui du train.',
      },
      {
        title: 'La foire',
        year: 'XVe–XIXe siècle',
        text: 'La ville est sur la route de Constantinople et les gens s’y arrêtent. On vend du riz, du fer, des peaux et des nouvelles. Ce sont les nouvelles qui vont le plus loin. Konstantin Velitchkov ira loin, lui aussi : cet enfant du pays devient écrivain, peintre et ministre.',
      },
      {
        title: 'L’un des premiers musées',
        text: 'Instituteurs et citadins se mettent à rassembler des antiquités tirées des champs et des greniers. Pazardjik reçoit ainsi l’un des plus anciens musées du pays.',
      },
    ],
    relatedPeople: [
      {
        name: 'Nikolaki Hristovitch',
        role: 'Marchand et donateur (XIXe s.)',
        connection:
          'Il bâtit une maison à la façade si belle que la maison est elle-même une pièce de musée.',
      },
    ],
    nearbySites: [
      { distance: '100 m', description: 'La maison peinte à l’intérieur' },
      { description: 'Un jardin de noyer dans une église' },
      {
        name: 'La maison de Nikolaki Hristovitch',
        distance: '300 m',
        description: 'Une façade jaune pâle qui sourit',
      },
    ],
    nearbyAttractions: [{ distance: '45 km', description: 'La clairière où se décide l’insurrection' }],
    restaurants: [
      { name: 'Auberge « Le petit marché est grand »', description: 'Des plats au riz de la plaine' },
      {
        name: 'Grill « Ma cotte de mailles a rétréci »',
        distance: '200 m',
        description: 'Un déjeuner pour chevaliers au repos',
      },
      { name: 'Café « Déesse d’argile, tasse de porcelaine »', description: 'Un gâteau sans coiffure' },
      {
        name: 'Hôtel « Le Dernier Étal »',
        distance: '500 m',
        description: 'On ferme les volets, pas la porte',
      },
    ],
    mission: {
      title: 'Mission : acheter sans argent',
      description: 'Tu ne peux choisir qu’une chose. Tu ne peux pas l’emporter.',
      tasks: [
        { text: 'Choisis un objet et explique pourquoi quelqu’un donnerait une brebis en échange' },
        { text: 'Photographie une figurine préhistorique' },
        { text: 'Trouve deux objets séparés d’au moins mille ans' },
        {
          text: 'Traduis l’ancien nom de la ville',
          quizQuestion: 'Que veut dire le nom « Tatar Pazardjik » ?',
          quizAnswer: 'Petit marché tatar',
          quizHint: 'C’est un marché, mais en plus petit.',
        },
      ],
      reward: { badge: 'Marchand de merveilles', title: 'Client du huitième millénaire' },
    },
    funFact:
      'Les figurines préhistoriques n’ont souvent pas de visage, mais elles ont des coiffures, des ceintures et des habits à motifs. Il y a huit mille ans, la mode comptait déjà, et les traits du visage pouvaient attendre.',
    quiz: { answers: ['Grande tour tatare', '', 'Pont des Tatars', 'Rivière tatare'] },
  },
  gallery: [
    { caption: 'Un casque de guerrier dans les vitrines du musée de Pazardjik' },
    { caption: 'Un tablier tissé des villages de la plaine de Thrace' },
    { caption: 'Un vase d’argile, fait bien avant la ville et son marché' },
  ],
};
