import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Koprivchtitsa est toute une ville en couleurs : bleu, ocre, tuile et griotte, et entre les murs coule la Topolnitsa. Près de quatre cents bâtiments sont des monuments culturels, la plupart du XIXe siècle, et beaucoup sont encore habités. Voici les maisons-musées de Kablechkov, Karavelov, Benkovski, Debelianov, Oslekov et Lioutov. Sur le petit pont de pierre où retentit le premier coup de fusil d’avril 1876, les enfants demandent toujours si c’était effrayant.',
    workingHours: 'Toute l’année',
    admission: 'Gratuit (maisons-musées payantes)',
    tips: 'Un billet commun revient moins cher que six billets séparés. Viens en semaine ou reste pour la nuit : le soir, la ville est presque seule.',
  },
  content: {
    heroSubtitle: 'Des maisons bleues au bord d’une rivière brave',
    fullDescription:
      'Koprivchtitsa peut se visiter par couleurs : le bleu des Lioutov, l’ocre des murs, le rouge griotte des portes. Ou bien par les ponts qui enjambent la Topolnitsa et ses ruisseaux. Ou tu peux simplement suivre un chat. Tôt ou tard, tous les chemins passent près du pont où, en avril 1876, un fusil dit que l’attente est finie.',
    history: [
      {
        title: 'Des bergers qui voient loin',
        year: 'Jusqu’au XVIIIe siècle',
        text: 'Les gens de Koprivchtitsa élèvent d’immenses troupeaux et vont commercer jusqu’à Constantinople et en Égypte. Ils reviennent avec de l’argent, des étoffes et l’envie que leur maison se voie de la crête d’en face.',
      },
      {
        title: 'Trois recommencements',
        text: 'Des bandes de brigands attaquent et brûlent le bourg à plusieurs reprises. Les gens reviennent, réparent les fontaines et remontent les murs. C’est pourquoi presque tout ce que tu vois date du XIXe siècle.',
      },
      {
        title: 'Un fusil sur le pont',
        year: '20 avril 1876',
        text: 'L’insurrection éclate plus tôt que convenu. Sur le petit pont de pierre de la rivière Biala, Gueorgui Tihanek tire le premier. Les cloches sonnent, les femmes cousent des drapeaux, et la ville est libre un court moment.',
      },
      {
        title: 'Le garçon qui reviendra',
        text: 'Dimtcho Debelianov vient au monde. Il vivra loin d’ici et rêvera de la maison paternelle, de la cour tranquille et de sa mère sur le seuil. Même des gens qui ne sont jamais venus savent son poème par cœur.',
      },
      {
        title: 'Une chanson jusqu’à la dernière colline',
        year: 'Depuis 1965',
        text: 'À quelques années d’intervalle, Koprivchtitsa réunit des chanteurs et des musiciens de tout le pays. Les scènes sont dans les prés au-dessus de la ville, et les cornemuses s’entendent dès la gare, qui est d’ailleurs à plusieurs kilomètres.',
      },
    ],
    relatedPeople: [
      {
        role: 'Écrivain et révolutionnaire (v. 1834–1879)',
        connection:
          'Il est né à Koprivchtitsa. Dans « Bulgares du temps jadis », il rit de gens qu’il a visiblement bien connus.',
      },
      {
        role: 'Poète (1887–1916)',
        quote: '« Revenir à la maison paternelle… »',
        connection:
          'Sa maison est un musée. Sur sa tombe, dans la cour de l’église, une mère de pierre attend son retour.',
      },
      {
        role: 'Révolutionnaire (1843–1876)',
        connection: 'Il est né ici et mène la Bande volante. Sa statue équestre regarde la ville d’en haut.',
      },
    ],
    nearbySites: [
      { distance: '150 m', description: 'La maison de l’homme qui a commencé plus tôt' },
      {
        name: 'Le Pont du premier coup de feu',
        distance: '400 m',
        description: 'Un pont court à la longue histoire',
      },
    ],
    nearbyAttractions: [
      { distance: '13 km', description: 'La voisine qui se soulève le même jour' },
      { distance: '20 km', description: 'Des roses, des lions et un vieux tumulus' },
      { name: 'Le pic Bogdan', distance: '10 km', description: 'Le toit de la Sredna Gora, 1 604 mètres' },
    ],
    restaurants: [
      {
        name: 'Mehana « La Porte griotte »',
        distance: '200 m',
        description: 'Banitsa (feuilleté au fromage) de Koprivchtitsa et ragoût',
      },
      { name: 'Auberge « Suis le chat »', description: 'Haricots, saucisse et piment' },
      { name: 'Grill « La Topolnitsa grésille »', description: 'Des tables au ras de l’eau' },
      { name: 'Pâtisserie « Bleu comme les Lioutov »', description: 'Du gâteau aux myrtilles sur les pavés' },
      {
        name: 'Maison d’hôtes « Les Trois Géraniums de Rada »',
        distance: '250 m',
        description: 'Banquette à coussins, galerie et lourds édredons',
      },
      {
        name: 'Hôtel « Le Coffre à rêves »',
        distance: '500 m',
        description: 'Du vieux bois et des matelas tout neufs',
      },
    ],
    mission: {
      title: 'Mission : une ville par ses couleurs',
      description: 'Compose une palette sans sortir les tubes.',
      tasks: [
        { text: 'Trouve des maisons de quatre couleurs différentes et choisis la tienne' },
        { text: 'Photographie le Pont du premier coup de feu' },
        { text: 'Lis à voix haute un vers de Debelianov, tout bas si tu préfères' },
        {
          text: 'Réponds : quelle rivière traverse Koprivchtitsa ?',
          quizQuestion: 'Quelle rivière traverse Koprivchtitsa ?',
          quizAnswer: 'La Topolnitsa',
          quizHint: 'Dans son nom se cache un arbre très haut : le peuplier, « topola » en bulgare.',
        },
      ],
      reward: { badge: 'Les couleurs de Koprivchtitsa', title: 'De Koprivchtitsa par le cœur' },
    },
    funFact:
      'La façade de la maison des Oslekov repose sur des colonnes de cyprès apportées de loin. Une maison qui a voyagé avant d’être construite.',
    quiz: { answers: ['La Maritsa', '', 'La Yantra', 'Le Vit'] },
  },
  gallery: [
    { caption: 'Les maisons colorées de Koprivchtitsa près du pont de pierre' },
    { caption: 'Le pont où retentit le premier coup de feu de l’insurrection' },
    { caption: 'Une lourde porte dans un mur de pierre : derrière, tout un monde' },
    { caption: 'Une banquette et des coussins chez un marchand de Koprivchtitsa' },
  ],
};
