import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Le 6 septembre 1885, la Principauté de Bulgarie et la Roumélie orientale s’unissent presque sans un coup de feu, et Plovdiv est au cœur de l’événement. Le musée d’histoire raconte l’Unification dans le bâtiment où siégeait l’Assemblée régionale. Télégrammes, drapeaux et portraits montrent combien la décision fut courageuse et risquée. Parmi les héros, presque chaque visiteur reconnaît le nom de sa propre rue.',
    workingHours: '10:00–17:00 (mar–dim)',
    admission: '5 leva (2,50 €)',
  },
  content: {
    heroSubtitle: 'Le jour où deux ne font plus qu’un',
    fullDescription:
      'Entre 1878 et 1885, tu vas de Sofia à Plovdiv et, à mi-chemin, tu passes une frontière, alors que des deux côtés les grands-mères cuisent la même banitsa (feuilleté au fromage). Le musée d’histoire raconte comment cela finit : avec des télégrammes, quelques cavaliers, un gouverneur tiré du lit et beaucoup de chapeaux lancés en l’air. Le bâtiment a été construit pour le parlement de la Roumélie orientale. La dernière chose importante qu’il a entendue, c’est que cet État n’existait plus.',
    history: [
      {
        title: 'Une frontière au milieu',
        text: 'Les grandes puissances séparent les Bulgares tout juste libérés. Le Nord devient une principauté, la Thrace une province au nom étrange, avec des timbres étrangers. Les gens le prononcent, soupirent et continuent de se marier par-dessus la frontière.',
      },
      {
        title: 'Un parlement d’Italie',
        year: 'Années 1880',
        text: 'L’architecte Pietro Montani dessine une salle pour les députés de la province. On y parle bulgare, grec et turc. Mais les plus longs débats portent toujours sur la même chose : jusqu’à quand serons-nous deux États ?',
      },
      {
        title: 'Réveillez le gouverneur !',
        year: '6 septembre 1885',
        text: 'À l’aube, insurgés et soldats encerclent le konak. Le gouverneur Gavril Krastevitch dit qu’il est bulgare lui aussi et ne résiste pas. À midi, la Roumélie est déjà du passé.',
      },
      {
        title: 'Un prince dans le train',
        year: 'Septembre 1885',
        text: 'Le prince de Battenberg accepte l’Unification en hésitant et arrive à Plovdiv au milieu des fleurs. Peu après, la Serbie voisine attaque, et la jeune armée doit garder la nouvelle frontière. Elle y arrive.',
      },
      {
        title: 'Une salle pour les souvenirs',
        year: 'Aujourd’hui',
        text: 'Dans le bâtiment se trouvent des drapeaux, des photos et des objets des gens de cette nuit-là. Le 6 septembre, la ville fête l’événement avec des concerts et un feu d’artifice. Si tu es là ce jour-là, prends un chapeau à lancer en l’air.',
      },
    ],
    relatedPeople: [
      {
        role: 'Écrivain et révolutionnaire (1850–1889)',
        connection: 'Il dirige le comité secret qui prépare l’Unification.',
      },
      {
        name: 'Prodan Tichkov, dit Tchardafon le Grand',
        role: 'Révolutionnaire (1860–1906)',
        connection:
          'Il mène les insurgés de Goliamo Konaré vers Plovdiv. Son surnom sonne déjà comme un titre.',
      },
      {
        name: 'Gavril Krastevitch',
        role: 'Dernier gouverneur de la Roumélie orientale (1817–1898)',
        connection: 'Il pourrait appeler des troupes étrangères, mais ne le fait pas et cède sa place.',
      },
    ],
    nearbySites: [
      {
        name: 'La salle de l’Unification',
        distance: '0 m',
        description: 'Des drapeaux et des hommes à moustaches',
      },
      {
        name: 'Place Saedinenié',
        distance: '50 m',
        description: 'Un lieu pour les rendez-vous et les salves',
      },
    ],
    nearbyAttractions: [
      { distance: '350 m', description: 'Des pavés, des avant-toits et trois collines' },
      { distance: '450 m', description: 'Des koukeri et des cornemuses derrière une façade courbe' },
      { distance: '550 m', description: 'Des gradins de marbre sous la grande rue' },
    ],
    restaurants: [
      {
        name: 'Restaurant « Passeport rouméliote »',
        description: 'Des plats des deux côtés de l’ancienne frontière',
      },
      { name: 'Auberge « Le télégramme a refroidi »', description: 'Un plat du jour pour messagers pressés' },
      { name: 'Pâtisserie « Deux en un »', description: 'Gâteau au chocolat et crème à la vanille' },
      { name: 'Hôtel « Le gouverneur dort »', description: 'Matins calmes et rideaux épais' },
    ],
    mission: {
      title: 'Mission : un télégramme pour Sofia',
      description: 'Annonce la nouvelle avant que quelqu’un te devance.',
      tasks: [
        {
          text: 'Trouve sur une carte la frontière entre la principauté de Bulgarie et la Roumélie orientale',
        },
        { text: 'Photographie le bâtiment du musée' },
        { text: 'Compose sur l’Unification un télégramme de sept mots au plus' },
        {
          text: 'Réponds : que fête-t-on le 6 septembre ?',
          quizQuestion: 'Quelle fête tombe le 6 septembre ?',
          quizAnswer: 'L’Unification',
          quizHint: 'Le mot veut dire que deux parties n’en font plus qu’une.',
        },
      ],
      reward: { badge: 'Trait d’union', title: 'Messager de Plovdiv' },
    },
    funFact:
      'Avec les insurgés entre aussi à Plovdiv une institutrice, Nedialka Chileva, un sabre à la main. Depuis, on l’appelle la princesse de l’Unification.',
    quiz: { answers: ['L’Indépendance', 'La Libération', '', 'La fête des lettres'] },
  },
  gallery: [
    { caption: 'Le bâtiment où siège l’Assemblée régionale de Roumélie orientale' },
    { caption: 'Un drapeau des jours où la frontière disparaît' },
    { caption: 'La cloche qui annonce l’Unification' },
  ],
};
