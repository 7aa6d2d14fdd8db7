import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Une lettre écrite à l’Assemblée nationale en mars 1943 aide à sauver près de cinquante mille Juifs bulgares. Son auteur est Dimitar Pechev, de Kioustendil, vice-président du Parlement, à qui elle coûte son poste. Pour les Juifs de la côte égéenne, de la Macédoine du Vardar et de Pirot, le salut ne vient pas. La maison reconstruite de Pechev garde peu d’objets et beaucoup de documents, et l’on en sort en se demandant ce qu’on aurait fait soi-même.',
    workingHours: '09:00–17:00 (mar–sam)',
    admission: '3 leva (1,50 €)',
    tips: 'Lis le texte de la lettre jusqu’au bout : il y a 43 signatures en dessous. Le musée est petit et une demi-heure suffit, mais ne te presse pas.',
  },
  content: {
    heroSubtitle: 'Une lettre plus forte qu’un ordre',
    fullDescription:
      'Dimitar Pechev aurait pu se taire. En mars 1943, les trains sont prêts, les listes sont écrites, et lui est vice-président du Parlement, avec beaucoup à perdre. Au lieu de se taire, il écrit. Le musée, dans sa Kioustendil natale, est petit : des photos, des documents, un texte de quelques pages. Lis-le lentement. La plupart des gens ne se trouvent jamais devant un tel choix, mais il est bon de savoir qu’une seule voix aussi pèse.',
    history: [
      {
        title: 'Un garçon de Kioustendil',
        text: 'Dimitar étudie le droit, devient juge, puis député et ministre. Il parle calmement et aime l’ordre. C’est justement pourquoi ses amis savent qu’il ne le troublerait pas sans raison.',
      },
      {
        title: 'Un autre train, pour Sofia',
        year: 'Mars 1943',
        text: 'À Kioustendil, on apprend que des voisins juifs vont être emmenés vers le nord. Assen Souïtchmézov et quelques autres partent aussitôt pour la capitale. Ils vont droit chez Pechev. Il insiste auprès du ministre de l’Intérieur, et l’ordre est suspendu.',
      },
      {
        title: 'Quarante-trois signatures',
        year: '17 mars 1943',
        text: 'Pechev écrit une protestation au Premier ministre et réunit les signatures de députés de la majorité. Il perd son poste. Avec les protestations de l’Église et de la société, la lettre aide près de cinquante mille personnes à rester en vie.',
      },
      {
        title: 'Ceux pour qui il est trop tard',
        text: 'Plus de onze mille Juifs de la Thrace égéenne, de la Macédoine du Vardar et de Pirot sont déportés, et presque aucun ne revient. Pechev le sait et ne parle pas de lui comme d’un héros.',
      },
      {
        title: 'Oublié et retrouvé',
        text: 'Après la guerre, le nouveau pouvoir le condamne. Il vit en silence, presque sans travail. Mais les gens qu’il a aidés se souviennent de lui, et en 1973 il est reconnu Juste parmi les nations.',
      },
    ],
    relatedPeople: [
      {
        name: 'Dimitar Pechev',
        role: 'Juriste et homme politique (1894–1973)',
        connection: 'Il naît à Kioustendil. Le musée est dans la maison reconstruite de sa famille.',
      },
      {
        name: 'Assen Souïtchmézov',
        role: 'Marchand de Kioustendil',
        connection: 'Il part pour Sofia, parce qu’il a promis à ses amis juifs de ne pas les laisser seuls.',
      },
    ],
    nearbySites: [
      {
        name: 'La lettre',
        distance: '0 m',
        description: 'Quelques pages qui méritent d’être lues jusqu’au bout',
      },
      { name: 'Les photos des survivants', description: 'Des familles qui ont eu un lendemain' },
    ],
    nearbyAttractions: [
      { distance: '450 m', description: 'Des tableaux rouges de la même ville' },
      { distance: '550 m', description: 'Des statues sous la coupole d’une vieille mosquée' },
      { distance: '1,5 km', description: 'Une église d’environ mille ans' },
    ],
    restaurants: [
      {
        name: 'Auberge « La Cour aux cerisiers »',
        description: 'Soupe maison et gâteau aux cerises du pays',
      },
      { name: 'Restaurant « Le Coin clair »', description: 'Un dîner tranquille au centre' },
      { name: 'Café « Plume et papier »', description: 'Une table calme pour une longue lettre' },
      {
        name: 'Maison d’hôtes « La Porte ouverte »',
        distance: '300 m',
        description: 'Des chambres claires et une cour avec un cerisier',
      },
    ],
    mission: {
      title: 'Mission : une seule voix',
      description: 'Lis la lettre d’un homme qui ne s’est pas tu.',
      tasks: [
        { text: 'Trouve la lettre et lis au moins ses premières lignes' },
        { text: 'Photographie la maison de l’extérieur' },
        { text: 'Raconte à quelqu’un un jour où tu as défendu une autre personne' },
        {
          text: 'Réponds : par quel acte Pechev entre-t-il dans l’histoire ?',
          quizQuestion: 'Par quel acte Dimitar Pechev entre-t-il dans l’histoire en 1943 ?',
          quizAnswer: 'Il empêche une déportation de Juifs',
          quizHint: 'Grâce à lui, des milliers de gens ne montent pas dans le train.',
        },
      ],
      reward: { badge: 'Une signature de plus', title: 'Gardien de la conscience' },
    },
    funFact:
      'Après la guerre, on juge Pechev comme député de l’ancienne majorité. C’est un avocat juif, Yossif Yacharov, qui le défend. Pechev est condamné à quinze ans, mais sort de prison au bout d’un an environ.',
    quiz: {
      answers: [
        'Il signe un traité de paix',
        'Il sauve une bibliothèque du feu',
        '',
        'Il bâtit un hôpital pour enfants',
      ],
    },
  },
  gallery: [
    { caption: 'La maison de Dimitar Pechev à Kioustendil' },
    { caption: 'Un bureau comme celui où s’écrit une lettre courageuse' },
    { caption: 'Des bougies à la mémoire de ceux qui n’ont pas pu être sauvés' },
  ],
};
