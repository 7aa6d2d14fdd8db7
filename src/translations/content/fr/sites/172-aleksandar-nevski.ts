import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Les coupoles dorées de Saint-Alexandre-Nevski sont un merci aux morts pour la liberté de la Bulgarie et le signe auquel tout le monde reconnaît Sofia. Les travaux, sur un projet d’Alexandre Pomerantsev, s’achèvent en 1912, et environ cinq mille personnes tiennent à l’intérieur. Il y a trois autels, de marbre et d’onyx, et la plus grosse cloche pèse près de douze tonnes. La crypte abrite l’une des plus riches collections d’icônes du monde orthodoxe.',
    workingHours: '07:00–19:00, crypte : 10:00–17:30 (mar–dim)',
    admission: 'Gratuit (crypte : 6 leva, 3 €)',
    tips: 'Entre aux vêpres du samedi, quand chante le chœur. La crypte a son entrée à part, à gauche de la principale, et mérite une visite à elle seule.',
  },
  content: {
    heroSubtitle: 'Les coupoles dorées au-dessus des pavés jaunes',
    fullDescription:
      'La cathédrale Saint-Alexandre-Nevski est faite pour être vue de loin, mais le meilleur commence quand les yeux s’habituent à la pénombre. Du marbre de plusieurs pays, des cierges allumés et une immense coupole d’où te regarde Dieu Sabaoth. L’église est un merci aux morts de la guerre russo-turque, bâtie par un peuple qui venait de réapprendre à être un État.',
    history: [
      {
        title: 'Un merci plus vieux que la capitale',
        text: 'À Tarnovo, les députés écrivent la première constitution et décident d’élever une église aux libérateurs. Ils la voient là, dans la vieille capitale. Puis Sofia devient capitale, et la promesse déménage avec elle.',
      },
      {
        title: 'Une pierre pour commencer',
        text: 'Le prince Alexandre de Battenberg pose la première pierre sur une butte déserte, au bord de la ville. L’argent vient lentement, les plans changent, et pendant de longues années il n’y a que des fondations. Le vrai chantier ne démarre qu’en 1904.',
      },
      {
        title: 'Des artistes de plusieurs pays',
        text: 'L’architecte russe Alexandre Pomerantsev réunit sous un même toit des peintres bulgares, russes et tchèques. Le marbre vient d’Italie, l’onyx du Brésil, et tout cela est assemblé par des tailleurs de pierre aux mains gercées.',
      },
      {
        title: 'Un nom changé et rendu',
        text: 'Pendant la Première Guerre mondiale, la Bulgarie et la Russie sont adversaires, et l’église prend pour un temps le nom des saints Cyrille et Méthode. Puis celui de Nevski revient, et en 1924 la cathédrale est solennellement consacrée.',
      },
      {
        title: 'Mille ans sous le sol',
        text: 'Un musée des icônes ouvre dans la crypte. Descends l’escalier et tu verras des visages peints depuis le IXe siècle. Certains sont de céramique, d’autres noircis par les cierges, et un ou deux te suivent des yeux quand tu passes.',
      },
    ],
    relatedPeople: [
      {
        name: 'Alexandre Pomerantsev',
        role: 'Architecte (1849–1918)',
        connection:
          'Il dessine la cathédrale et la voit achevée. À Moscou, on lui doit aussi les célèbres galeries marchandes de la place Rouge.',
      },
      {
        name: 'Anton Mitov',
        role: 'Peintre (1862–1930)',
        connection:
          'Il est l’un des principaux auteurs des fresques et peint lui-même une grande partie de l’église.',
      },
      {
        name: 'Boris Christoff',
        role: 'Chanteur d’opéra (1914–1993)',
        connection:
          'Avant les applaudissements des plus grandes scènes, il chante dans des chœurs de Sofia. Des années plus tard, il enregistre de la musique d’église dans la cathédrale.',
      },
    ],
    nearbySites: [
      {
        name: 'Le musée de la crypte',
        distance: '0 m',
        description: 'Des icônes de tout le pays, au silence et au frais',
      },
      { distance: '200 m', description: 'La modeste église de brique qui donne son nom à la ville' },
    ],
    nearbyAttractions: [
      {
        name: 'La place de l’Assemblée nationale',
        distance: '300 m',
        description: 'Le tsar libérateur à cheval, juste en face des députés',
      },
      { distance: '1 km', description: 'Le plus vieux bâtiment de Sofia, caché dans une cour' },
      {
        name: 'Le parc Borissova Gradina',
        distance: '1,5 km',
        description: 'Des allées, un étang à nénuphars et des écureuils sans peur',
      },
    ],
    restaurants: [
      {
        name: 'Restaurant « Le Pavé jaune »',
        description: 'Salade chopska et soupe d’agneau au cœur de la ville',
      },
      {
        name: 'Auberge « Les Haricots de la capitale »',
        description: 'Le déjeuner des députés et des écoliers affamés',
      },
      { name: 'Pâtisserie « Coupoles à la crème »', description: 'Des éclairs rangés en cercle parfait' },
      { name: 'Café « Les Douze Coups »', description: 'Un thé qui ne doit pas refroidir' },
      {
        name: 'Hôtel « Onyx du Brésil »',
        distance: '400 m',
        description: 'De hauts plafonds et d’épais rideaux',
      },
    ],
    mission: {
      title: 'Mission : la lumière sous la coupole',
      description: 'Apprends à regarder en l’air sans trébucher.',
      tasks: [
        { text: 'Entre sans bruit, place-toi sous la grande coupole et attends que tes yeux s’habituent' },
        { text: 'Photographie de l’extérieur les coupoles dorées' },
        { text: 'Trouve le trône de marbre fait pour le tsar' },
        {
          text: 'Réponds : combien d’autels a la cathédrale ?',
          quizQuestion: 'Combien d’autels y a-t-il dans la cathédrale Saint-Alexandre-Nevski ?',
          quizAnswer: 'Trois',
          quizHint: 'Autant que de couleurs sur le drapeau bulgare.',
        },
      ],
      reward: { badge: 'La coupole dorée', title: 'Invité de la cathédrale' },
    },
    funFact:
      'Il y a douze cloches, et la plus petite pèse dix kilos, autant que deux chats. La plus grosse est plus de mille fois plus lourde.',
    quiz: { answers: ['', 'Un', 'Cinq', 'Douze'] },
  },
  gallery: [
    { caption: 'Les coupoles dorées de Saint-Alexandre-Nevski' },
    { caption: 'La grande coupole, vue d’en bas' },
    { caption: 'Une icône de la Vierge : la crypte en est pleine' },
    { caption: 'Une cloche dont la voix s’entend dans tout Sofia' },
  ],
};
