import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Le 20 avril 1876, une lettre scellée de sang part de Koprivchtitsa, et avec elle commence l’Insurrection d’Avril. Todor Kablechkov l’écrit à vingt-cinq ans, et la maison où il a grandi est l’une des plus belles de la ville. La galerie arrondie, le salon symétrique et les plafonds sculptés datent de 1845. Les armes et les documents des vitrines rappellent que cette beauté a été quittée de plein gré.',
    admission: '6 leva (3 €)',
    tips: 'Lis à voix haute la copie de la Lettre sanglante. Passe ensuite par le Pont du premier coup de feu, à quelques minutes de la maison.',
  },
  content: {
    heroSubtitle: 'La maison où commence un avril',
    fullDescription:
      'La maison de Todor Kablechkov est l’une des plus belles de Koprivchtitsa : façade courbe, pièces rondes, plafonds sculptés. Dans une telle maison, on pourrait vivre tranquille. Mais le jeune maître choisit autre chose, et le 20 avril 1876 l’histoire part de cette porte. À l’intérieur, tu verras ses deux mondes : le salon et les armes.',
    history: [
      {
        title: 'Une maison de riche marchand',
        text: 'La maison est bâtie par un maître d’œuvre qui a vu Plovdiv et n’a pas peur des lignes rondes. Les Kablechkov sont aisés, font du commerce et envoient leurs enfants dans de bonnes écoles. En 1851 naît Todor.',
      },
      {
        year: '20 avril 1876',
        text: 'Des gendarmes ottomans viennent arrêter Kablechkov. Ses compagnons et lui n’attendent pas le premier mai : ils attaquent le konak et libèrent la ville. Les cloches sonnent, les gens s’embrassent sur les ponts, et un cavalier porte déjà la nouvelle à Panaguiourichté.',
      },
      {
        title: 'Quelques jours de liberté',
        year: 'Avril–mai 1876',
        text: 'Koprivchtitsa se gouverne et se garde elle-même. Quand l’armée approche, une grosse rançon sauve la ville de la ruine complète. Kablechkov se retire dans la montagne, il est pris et meurt en captivité à Gabrovo.',
      },
      {
        title: 'La table reste mise',
        text: 'La maison est restaurée et ouverte aux visiteurs. En bas, on raconte l’insurrection ; en haut, la vie d’avant. Le plus triste est justement en haut : tout est rangé comme si les maîtres allaient rentrer dîner.',
      },
      {
        title: 'Perds-toi pendant une heure',
        year: 'Aujourd’hui',
        text: 'Toute la vieille Koprivchtitsa est protégée. Des maisons bleues, rouges et jaunes, des fontaines de pierre et des portes derrière lesquelles des gens vivent encore. Laisse la voiture, mets de bonnes chaussures et pars sans carte.',
      },
    ],
    relatedPeople: [
      {
        role: 'Révolutionnaire (1851–1876)',
        quote: '« Suivez notre exemple à Panaguiourichté aussi. »',
        connection:
          'Il naît dans cette maison. Les mots viennent de la lettre qui annonce que l’insurrection a commencé.',
      },
      {
        role: 'Révolutionnaire (1843–1876)',
        quote: '« J’ai ouvert au cœur du tyran une plaie si cruelle qu’elle ne guérira jamais. »',
        connection:
          'Lui aussi est de Koprivchtitsa. Il reçoit à Panaguiourichté la lettre de Kablechkov et soulève la ville dans l’heure.',
      },
      {
        name: 'Naïden Popstoyanov',
        role: 'Instituteur et compagnon de Kablechkov',
        connection:
          'Il est parmi les chefs de Koprivchtitsa insurgée et part avec Kablechkov à travers le Balkan.',
      },
    ],
    nearbyAttractions: [
      {
        name: 'Le Pont du premier coup de feu',
        distance: '600 m',
        description: 'Un petit pont de pierre, un grand souvenir',
      },
      { distance: '100 m', description: 'D’autres maisons-musées à quelques minutes à pied' },
      {
        name: 'La maison de Dimtcho Debelianov',
        distance: '300 m',
        description: 'La maison du poète et sa cour silencieuse',
      },
    ],
    restaurants: [
      { name: 'Mehana « Un pavé et demi »', description: 'Polenta bulgare au sirené et au beurre' },
      { name: 'Auberge « Le Deuxième Coq »', description: 'Le premier est toujours en retard' },
      {
        name: 'Pâtisserie « La Chaussette chaude »',
        description: 'Un cacao après une promenade dans la neige',
      },
      {
        name: 'Maison d’hôtes « Une porte de caractère »',
        distance: '250 m',
        description: 'Elle s’ouvre au troisième essai',
      },
      {
        name: 'Hôtel « Huit fenêtres rondes »',
        distance: '400 m',
        description: 'Compte-les avant de t’endormir',
      },
    ],
    mission: {
      title: 'Mission : la nouvelle pour Panaguiourichté',
      description: 'Suis la lettre qui ne peut pas attendre.',
      tasks: [
        { text: 'Entre dans la maison et trouve la pièce aux armes' },
        { text: 'Photographie la façade courbe de la maison Kablechkov' },
        { text: 'Va à pied au Pont du premier coup de feu et traverse-le' },
        {
          text: 'Réponds : comment appelle-t-on la lettre de Kablechkov ?',
          quizQuestion:
            'Comment appelle-t-on la lettre par laquelle Kablechkov annonce l’insurrection à Panaguiourichté ?',
          quizAnswer: '« La Lettre sanglante »',
          quizHint: 'Son nom vient de la marque qui la scelle.',
        },
      ],
      reward: { badge: 'Courrier d’avril' },
    },
    funFact:
      'Avant l’insurrection, Kablechkov est télégraphiste aux chemins de fer. L’homme qui soulève Koprivchtitsa sait très bien ce que vaut une nouvelle rapide.',
    quiz: { answers: ['« La Lettre secrète »', '', '« La Dernière Lettre »', '« La Lettre de feu »'] },
  },
  gallery: [
    { caption: 'La maison de Todor Kablechkov à Koprivchtitsa' },
    { caption: 'Un soleil sculpté au-dessus de la pièce des invités' },
    { caption: 'Un pont de pierre comme celui du premier coup de feu' },
  ],
};
