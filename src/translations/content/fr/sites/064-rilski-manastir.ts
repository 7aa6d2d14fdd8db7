import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Mille ans de prière sont réunis dans la cour du monastère de Rila, entre arcades blanches, bandes noires et forêt escarpée. Les disciples de saint Jean de Rila l’ont fondé au Xe siècle, et la tour de Hrélio, de 1335, est le plus ancien bâtiment conservé. Après l’incendie de 1833, toute la Bulgarie a donné de l’argent, des bras et des maîtres d’œuvre pour le relever. Le musée garde la croix que le moine Raphaël a sculptée à l’aiguille et à la loupe pendant douze années entières.',
    admission: 'Gratuit (musée : 8 leva / 4 €)',
    tips: 'Place-toi sous les arcades de l’église et cherche les scènes avec les diables et les guérisseuses. La grotte du saint est à 4 km, et le matin, les mekitsi vendues derrière la porte sont encore chaudes.',
  },
  content: {
    heroSubtitle: 'Forteresse dehors, fête dedans',
    fullDescription:
      'Vu de l’extérieur, le monastère de Rila est un haut mur de pierre. Passe la porte, et le monde devient rayé : arcades noires et blanches, galeries de bois, église peinte jusqu’au moindre recoin. Tout commence au Xe siècle avec un ermite ; dans les siècles les plus durs, le monastère garde les livres, la langue et la foi des Bulgares. Viens tôt, avant les autocars, et tu n’entendras que la rivière.',
    history: [
      {
        title: 'L’ermite dans la montagne',
        year: 'Xe siècle',
        text: 'Jean de Rila cherche la solitude et s’installe dans une grotte près de la rivière. Mais les gens le trouvent. Ses disciples bâtissent les premières cellules non loin de là et, selon la tradition, même le tsar Pierre est venu lui rendre hommage.',
      },
      {
        title: 'La tour de Hrélio',
        text: 'Le seigneur Hrélio fait construire une tour où les moines puissent se réfugier en cas de danger. Haute de vingt-trois mètres, avec une chapelle au sommet, c’est le seul bâtiment de la cour qui nous reste du Moyen Âge.',
      },
      {
        title: 'Le retour du saint',
        text: 'Après des siècles passés de ville en ville, les reliques de Jean de Rila quittent enfin Tarnovo pour Rila. Tout au long du chemin, les gens sortent avec des bouquets et des cierges. Ce voyage redonne courage à un peuple qui n’a plus d’État à lui.',
      },
      {
        title: 'Le feu et la réponse',
        text: 'Un incendie détruit presque toutes les ailes d’habitation. En quelques années, des bâtisseurs et des donateurs de tout le pays les relèvent, plus grandes et plus belles. La cour que tu vois est leur réponse au feu.',
      },
      {
        title: 'Un patrimoine pour le monde entier',
        text: 'L’UNESCO inscrit le monastère sur la Liste du patrimoine mondial. Des moines y vivent toujours : le matin, tu peux entendre la simandre, la planche qui appelle à la prière, et le soir, la porte qui se referme en grinçant.',
      },
    ],
    relatedPeople: [
      {
        name: 'Saint Jean de Rila',
        role: 'Ermite et saint (v. 876–946)',
        quote: '« L’amour de l’argent est la racine de tous les maux. »',
        connection:
          'Le monastère commence avec lui. Ses reliques reposent dans l’église principale, et ces mots viennent de son testament aux moines.',
      },
      {
        name: 'Le moine Raphaël',
        role: 'Sculpteur sur bois (XVIIIe–XIXe s.)',
        connection: 'L’auteur de la célèbre croix de bois du musée. Regarde-la à la loupe.',
      },
      {
        role: 'Écrivain (1850–1921)',
        quote: '« Me voici chez moi. Autour se dressent monts et cimes. »',
        connection:
          'Il passe ici des journées d’été et raconte la montagne et le monastère en vers et dans ses récits de voyage.',
      },
    ],
    nearbySites: [
      {
        name: 'Le musée du monastère',
        distance: '0 m',
        description: 'La Croix de Raphaël, des livres et de vieilles cartes',
      },
      {
        name: 'La grotte de saint Jean de Rila',
        distance: '4 km',
        description: 'On y passe par une fente étroite dans le rocher',
      },
    ],
    nearbyAttractions: [
      {
        name: 'Kirilova Poliana',
        distance: '7 km',
        description: 'Une vaste prairie sous les crêtes dentelées de Rila',
      },
      { distance: '25 km', description: 'Des pyramides de terre à chapeau de pierre' },
      { name: 'La rivière Rilska', distance: '100 m', description: 'Elle gronde juste au pied des murs' },
    ],
    restaurants: [
      {
        name: 'Auberge « La Truite à lunettes »',
        distance: '250 m',
        description: 'Poisson de la rivière et pain de seigle',
      },
      {
        name: 'Mehana « La Cuillère en bois de Personne »',
        distance: '2 km',
        description: 'Haricots mijotés en pot de terre, comme au monastère',
      },
      {
        name: 'Grill « Le Nuage affamé »',
        description: 'Un déjeuner rapide autour d’une seule longue table',
      },
      {
        name: 'Salon de thé « Le Ruisseau sourd »',
        description: 'Thé de montagne et mekitsi, les beignets du matin',
      },
      {
        name: 'Hôtel « Le Sapin qui ronfle »',
        distance: '1,5 km',
        description: 'La nuit, on n’entend que la forêt',
      },
      {
        name: 'Maison d’hôtes « Les Deux Bûches »',
        distance: '6 km',
        description: 'Un poêle, des couvertures et des étoiles',
      },
    ],
    mission: {
      title: 'Mission : la clé de l’ermite',
      description: 'Passe la porte et découvre ce que le monastère garde depuis mille ans.',
      tasks: [
        { text: 'Entre dans la cour et fais le tour complet de l’église sous ses arcades' },
        { text: 'Photographie la tour de Hrélio' },
        { text: 'Trouve sur les peintures extérieures quelqu’un qui fait des siennes' },
        {
          text: 'Réponds : combien d’années a-t-il fallu pour sculpter la Croix de Raphaël ?',
          quizQuestion: 'Pendant combien d’années le moine Raphaël a-t-il sculpté sa croix de bois ?',
          quizAnswer: 'Douze',
          quizHint: 'Autant que de mois dans l’année.',
        },
      ],
      reward: { title: 'Gardien du monastère' },
    },
    funFact:
      'La croix porte des centaines de figurines, dont certaines sont plus petites qu’un grain de riz. On raconte que Raphaël les taillait à l’aiguille et qu’à la fin il avait presque perdu la vue.',
    quiz: { answers: ['Deux', 'Sept', '', 'Quarante'] },
  },
  gallery: [
    { caption: 'Le monastère de Rila, blotti entre de hautes montagnes' },
    { caption: 'La tour de Hrélio, refuge du XIVe siècle' },
    { caption: 'La lumière dans la grotte où vit l’ermite' },
    { caption: 'L’iconostase dorée, sculptée pendant des années' },
    { caption: 'Un cerf dans les forêts qui gardent le silence du monastère' },
  ],
};
