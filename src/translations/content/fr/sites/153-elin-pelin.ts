import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Elin Pelin naît à Baïlovo et remplit ses nouvelles de gens qu’il connaît par leur nom. La maison-musée est modeste, avec une cour, une grange et la pièce où l’instituteur Dimitar Ivanov écrit ses premières histoires. Les portes basses et le vieux pupitre obligent les adultes à se pencher et poussent les enfants à demander où sont Pijo et Pendo. Autour, c’est la même plaine où rient et pleurent ses personnages.',
    admission: '2 leva (1 €) / 1 lev (0,50 €) élèves et étudiants',
    tips: 'Prends « Yan Bibiyan » pour les enfants et lis un chapitre sur le banc de la cour. Le village est à environ 50 km de Sofia.',
  },
  content: {
    heroSubtitle: 'Un village où les personnages s’assoient près de toi',
    fullDescription:
      'À Baïlovo, il y a une grange, une pièce basse et une plaine qui paraît familière même à la première visite. Tu l’as lue. Ici est né Elin Pelin, qui savait faire rire d’un mot et attrister du suivant. La maison est petite, et c’est justement pourquoi tu imagines sans peine comment tout ce qui se disait près du poêle filait droit dans le carnet.',
    history: [
      {
        title: 'Un enfant qui fait semblant de dormir',
        text: 'Dimitar est le onzième enfant d’Ivan Stoyanov. Le soir, les adultes racontent, et les enfants sont censés dormir. L’un d’eux retient chaque mot, et qui s’est tu à quel moment.',
      },
      {
        title: 'Maître d’école dans son village',
        text: 'Dimitar est tout jeune quand il enseigne à Baïlovo. Ses élèves apprennent les lettres, et lui comment parle le père de chacun. Plus tard, les villageois se reconnaîtront dans ses nouvelles sans l’avouer.',
      },
      {
        title: 'Un pseudonyme avec une chanson dedans',
        text: 'Le jeune auteur tire sa signature d’une chanson populaire : « Elin pelin, zelen pelin ». « Pelin », c’est l’absinthe, une herbe amère ; quant à « elin », il a interrogé des villageois et des savants. Personne ne savait.',
      },
      {
        title: 'Le garçon ami d’un diablotin',
        text: '« Yan Bibiyan » paraît, roman d’un désobéissant qui part avec le diablotin Fiout. Les enfants veulent une suite et l’obtiennent : la fois suivante, Yan Bibiyan est sur la Lune. Depuis, personne de Baïlovo n’y est allé plus vite.',
      },
      {
        title: 'Un musée au seuil bas',
        text: 'La cour et les pièces réunissent des objets, des livres et des photos. Les portes sont basses : les adultes se penchent, et les enfants passent tout droit, l’air victorieux.',
      },
    ],
    relatedPeople: [
      {
        role: 'Écrivain (1877–1949)',
        connection:
          'Il naît à Baïlovo sous le nom de Dimitar Ivanov Stoyanov. La plaine, les gens et le parler de ces lieux entrent dans ses nouvelles.',
      },
    ],
    nearbySites: [
      {
        name: 'La cour et sa grange',
        distance: '0 m',
        description: 'Ici, n’importe quelle histoire peut commencer',
      },
      {
        name: 'Les grottes de Baïlovo',
        distance: '3 km',
        description: 'Des dessins sur la roche, plus vieux que tous les livres',
      },
    ],
    nearbyAttractions: [
      { distance: '37 km', description: 'Une clairière de forêt avec un grand serment' },
      { distance: '44 km', description: 'L’ossuaire silencieux des hommes de Botev' },
      { distance: '46 km', description: 'Des coupes d’or à têtes d’animaux' },
    ],
    restaurants: [
      {
        name: 'Auberge « Le Paysan au carnet »',
        distance: '200 m',
        description: 'Salade chopska et haricots au four',
      },
      { name: 'Grill « Sous la vigne du monastère »', description: 'Porc, oignon et humour fin' },
      { name: 'Café « Fiout boit une limonade »', description: 'Une limonade qui ne fait pas de bêtises' },
      {
        name: 'Maison d’hôtes « Un grillon dans l’encrier »',
        description: 'Un poêle, des livres et un seuil de bois',
      },
    ],
    mission: {
      title: 'Mission : un héros sans histoire',
      description: 'Trouve quelqu’un sur qui personne n’a encore écrit.',
      tasks: [
        { text: 'Trouve au musée un objet qui entrerait dans un conte' },
        { text: 'Photographie la maison ou la cour' },
        { text: 'Dis en une phrase ce que Yan Bibiyan ferait ici' },
        {
          text: 'Réponds : de quel diablotin Yan Bibiyan est-il l’ami ?',
          quizQuestion: 'Comment s’appelle le diablotin, ami de Yan Bibiyan ?',
          quizAnswer: 'Fiout',
          quizHint: 'Une seule syllabe, et le bruit d’un décollage très rapide.',
        },
      ],
      reward: { badge: 'Pupitre au premier rang', title: 'Ami de Yan Bibiyan' },
    },
    funFact:
      'Elin Pelin aimait la chasse et la pêche et pouvait se taire des heures au bord de l’eau. Pour un écrivain, c’est du temps de travail, mais cela s’explique mal aux voisins.',
    quiz: { answers: ['', '', 'Mirilaïlaï'] },
  },
  gallery: [
    { caption: 'La maison basse de Baïlovo où est né Elin Pelin' },
    { caption: 'L’âtre près duquel les enfants font semblant de dormir et écoutent' },
    { caption: 'Un cheval au bout du champ, comme sorti d’une nouvelle' },
  ],
};
