import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Jusqu’en 1951, Gotsé Deltchev s’appelle Nevrokop, et le musée se souvient de la ville sous ses deux noms. Le récit part de la Nicopolis ad Nestum romaine, dont les ruines sont à quelques kilomètres, et arrive aux foires, aux métiers et aux luttes pour la liberté de la fin du XIXe siècle. Les clochettes et les sonnailles ont une place à part : à leur son, les bergers reconnaissaient leur troupeau dans le brouillard.',
    admission: '3 leva (1,50 €)',
    tips: 'Continue jusqu’aux ruines de Nicopolis ad Nestum, près de Garmen, à une dizaine de minutes en voiture. De là, la route mène à Lechten et Kovatchévitsa.',
  },
  content: {
    heroSubtitle: 'Ville de sonnailles, de foires et de deux noms',
    fullDescription:
      'Une brebis avec une bonne sonnaille ne peut surprendre personne. Au musée de Gotsé Deltchev, tu apprendras pourquoi les bergers choisissaient les sons comme pour un orchestre et tu verras d’où venait le vacarme de la célèbre foire de Nevrokop. Entre le cuivre, les étoffes et les photos se tiennent les gens qui ne voulaient pas seulement commercer, mais aussi être libres.',
    history: [
      {
        title: 'La ville de la victoire sur la Mesta',
        year: 'IIe siècle',
        text: 'L’empereur Trajan fonde Nicopolis ad Nestum au bord de la route de la mer Égée. Derrière ses murs, il y a des rues, des bains et de riches demeures. Les ruines sont à quelques kilomètres d’ici et donnent encore du travail aux archéologues.',
      },
      {
        title: 'Une foire qu’on entend de loin',
        text: 'À Nevrokop arrivent des marchands de villes lointaines. Cela sent le cuir, le poivre et le couteau neuf, et les clochettes se choisissent à l’oreille. Ceux qui les fabriquent ont leur rue à eux, et du matin au soir elle tinte.',
      },
      {
        title: 'L’instituteur au sac lourd',
        text: 'Gotsé Deltchev fait le tour des villages, organise des troupes et convainc les gens de se préparer. Il meurt près du village de Banitsa, peu avant l’insurrection d’Ilinden. Il n’est pas né ici, mais des décennies plus tard la ville prend son nom.',
      },
      {
        title: 'Les clochettes se taisent un moment',
        year: 'Octobre 1912',
        text: 'La guerre des Balkans apporte la liberté à Nevrokop. Insurgés et soldats entrent dans les rues, et les habitants les accueillent avec du pain et des drapeaux.',
      },
      {
        title: 'Un nouveau nom sur la vieille carte',
        text: 'Nevrokop devient Gotsé Deltchev. Certains vieux habitués de la foire continuent tout simplement à dire « Je suis à Nevrokop ». Au musée, on peut te montrer pourquoi les deux réponses sont bonnes.',
      },
    ],
    relatedPeople: [
      {
        role: 'Révolutionnaire (1872–1903)',
        quote: '« Je ne conçois le monde que comme un champ d’émulation culturelle entre les peuples. »',
        connection: 'La ville porte son nom. Il parcourt la région et prépare les gens à la lutte.',
      },
      {
        name: 'L’empereur Trajan',
        role: 'Souverain de Rome (98–117)',
        connection: 'Il fonde la ville antique dont le musée garde les trouvailles.',
      },
    ],
    nearbySites: [
      {
        name: 'La salle des clochettes',
        distance: '0 m',
        description: 'Devine laquelle est pour la plus grosse brebis',
      },
      {
        name: 'La vieille ville',
        distance: '200 m',
        description: 'Des rues d’artisans et de lourdes portes',
      },
    ],
    nearbyAttractions: [
      { name: 'Nicopolis ad Nestum', distance: '9 km', description: 'Une ville romaine près de Garmen' },
      { distance: '14 km', description: 'Des maisons de pierre avec vue sur le Pirin' },
    ],
    restaurants: [
      { name: 'Mehana « La brebis donne le tempo »', description: 'Haricots au four et yaourt' },
      { name: 'Auberge « La Sonnaille avant la soupe »', description: 'Tu sonnes et tu t’assieds' },
      { name: 'Pâtisserie « La foire est finie »', description: 'Un loukoum pour se consoler' },
      {
        name: 'Maison d’hôtes « Brouillard en do majeur »',
        distance: '350 m',
        description: 'Réveil sur partition',
      },
    ],
    mission: {
      title: 'Mission : un troupeau dans le brouillard',
      description: 'Trouve la ville avec les oreilles avant de la regarder avec les yeux.',
      tasks: [
        { text: 'Trouve les clochettes et choisis celle que tu entendrais de plus loin' },
        { text: 'Photographie le bâtiment du musée' },
        { text: 'Trouve un objet que tu achèterais à l’ancienne foire' },
        {
          text: 'Réponds : qu’est-ce qui aide le berger à reconnaître son troupeau dans le brouillard ?',
          quizQuestion:
            'Qu’est-ce qui permet aux bergers de reconnaître leur troupeau par épais brouillard ?',
          quizAnswer: 'Les clochettes',
          quizHint: 'Les plus petites tintent aussi sur les traîneaux de Noël.',
        },
      ],
      reward: { badge: 'Clochette de Nevrokop', title: 'Virtuose du petit bruit' },
    },
    funFact:
      'Un bon fabricant de clochettes monte tout un orchestre. Le berger répartit les voix dans le troupeau et l’écoute comme un capitaine écoute son moteur.',
    quiz: { answers: ['L’odeur', 'La couleur', 'La lumière'] },
  },
  gallery: [
    { caption: 'Les vieilles maisons à étage de Gotsé Deltchev' },
    { caption: 'Trois clochettes, trois voix : c’est ainsi qu’on compose un troupeau' },
    { caption: 'Un troupeau dans la brume du matin, que le berger reconnaît au son' },
    { caption: 'Les ruines de la ville romaine de Nicopolis ad Nestum, près de Garmen' },
  ],
};
