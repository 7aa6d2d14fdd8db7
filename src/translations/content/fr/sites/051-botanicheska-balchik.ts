import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Des cactus plus hauts qu’un homme poussent en plein air au-dessus de la mer à Baltchik, comme si quelqu’un s’était trompé de continent. Le jardin appartient à l’Université de Sofia et existe depuis 1955, sur les terrasses autour du palais de la reine Marie. Il compte plus de trois mille espèces, des allées de roses, un jardin d’eau et de vieux arbres venus de pays lointains. En mai fleurissent les tulipes et les iris, et en automne les allées deviennent dorées.',
    workingHours: '08:00–20:00 (été), 08:30–17:00 (hiver)',
    admission: 'Compris dans le billet du Palais',
  },
  content: {
    heroSubtitle: 'Des cactus avec une plus belle vue que la nôtre',
    fullDescription:
      'Ici, tu peux traverser quatre continents sans montrer ton passeport. Le Mexique est sur la terrasse ensoleillée, la Chine à l’ombre, la Méditerranée embaume dans les escaliers. Les étiquettes sont en latin, mais les plantes ne se fâchent pas si tu les appelles « celle avec la queue ». Seulement, n’interroge pas le cactus du doigt.',
    history: [
      {
        title: 'D’abord viennent les roses',
        year: 'Années 1920',
        text: 'Quand la reine Marie aménage sa maison d’été, on plante sur les terrasses des lis, des roses et des arbres. Les jardiniers changent une côte aride en chambres vertes, avec des fontaines et de l’ombre.',
      },
      {
        title: 'Une université en plein air',
        text: 'L’académicien Daki Yordanov crée ici le jardin botanique de l’Université de Sofia. Les savants ont besoin d’une côte tiède où les plantes du Sud puissent passer l’hiver.',
      },
      {
        title: 'La bande des piquants',
        text: 'La collection de cactus devient l’une des plus grandes d’Europe en plein air. Il y a des boules, des cierges et des coussins sur lesquels personne n’irait s’asseoir.',
      },
      {
        title: 'L’arbre sorti des fossiles',
        text: 'Les savants connaissent d’abord le métaséquoia par des empreintes et le croient disparu. Puis, en Chine, on découvre des arbres vivants. Leurs parents poussent à Baltchik, doux, verts et visiblement en désaccord avec le diagnostic.',
      },
      {
        title: 'Du travail pour quatre saisons',
        year: 'Aujourd’hui',
        text: 'Les jardiniers taillent, repiquent, comptent les graines et les échangent avec des collègues du monde entier. Les abeilles font le reste. Le plus beau mois dépend de celui à qui tu le demandes.',
      },
    ],
    relatedPeople: [
      {
        name: 'Daki Yordanov',
        role: 'Botaniste (1893–1978)',
        connection:
          'Il crée le jardin et convainc les autres que la côte de Baltchik peut abriter le monde entier.',
      },
      {
        name: 'La reine Marie',
        role: 'Reine de Roumanie (1875–1938)',
        connection: 'Les premiers jardins des terrasses sont à elle.',
      },
    ],
    nearbySites: [
      { name: 'Les cactus', distance: '100 m', description: 'On regarde avec les yeux, pas avec les mains' },
      {
        name: 'Les grandes jarres d’argile',
        distance: '200 m',
        description: 'Un enfant tiendrait caché dans chacune',
      },
    ],
    nearbyAttractions: [
      { distance: '150 m', description: 'La villa au minaret' },
      { distance: '21 km', description: 'La ville aux trésors et aux coquillages' },
      { distance: '23 km', description: 'Des ermites au milieu de la forêt' },
    ],
    restaurants: [
      { name: 'Restaurant « Le nénuphar au régime »', description: 'Des salades où tout se mange' },
      { name: 'Pâtisserie « L’Épine à la vanille »', description: 'Un gâteau moelleux à l’intérieur' },
      {
        name: 'Salon de thé « L’abeille tient son journal »',
        description: 'Infusion de tilleul et de serpolet',
      },
      {
        name: 'Maison d’hôtes « L’arrosoir parle en dormant »',
        distance: '550 m',
        description: 'Une cour avec beaucoup de pots de fleurs',
      },
    ],
    mission: {
      title: 'Mission : quatre continents à pied',
      description: 'Trouve les voyageuses qui n’ont jamais marché.',
      tasks: [
        { text: 'Choisis trois plantes et lis d’où elles viennent' },
        { text: 'Photographie un grand cactus' },
        { text: 'Trouve une fleur parfumée et devine à quoi elle te fait penser, sans la cueillir' },
        {
          text: 'Réponds : quelle plante a des épines à la place des feuilles ?',
          quizQuestion:
            'Quelle plante du jardin a des épines à la place des feuilles et garde l’eau dans sa tige ?',
          quizAnswer: 'Le cactus',
          quizHint: 'Dans les westerns, il pousse au bord de la route.',
        },
      ],
      reward: { badge: 'Passeport vert', title: 'Ami des cactus' },
    },
    funFact:
      'Les épines du cactus sont ses feuilles. Il perd ainsi moins d’eau et se protège des animaux affamés.',
    quiz: { answers: ['Le lotus', '', 'Le lierre', 'Le perce-neige'] },
  },
  gallery: [
    { caption: 'Des cactus à ciel ouvert près de Baltchik' },
    { caption: 'Une rose qui a invité toutes les abeilles' },
    { caption: 'Des nénuphars dans le petit étang tranquille du jardin' },
  ],
};
