import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Le monde a survécu parce qu’il a ri : c’est avec cette phrase que la Maison de l’humour accueille ses visiteurs depuis le 1er avril 1972. Les gens de Gabrovo racontent qu’ils coupent la queue des chats pour refermer la porte plus vite et garder la chaleur, et ils ont fait de leur avarice un art. Dans les salles, des caricatures, des masques, des affiches et des blagues du monde entier, et les enfants peuvent toucher, grimper et tirer la langue aux miroirs sans que personne les gronde !',
    admission: '6 leva (3 €) / visite guidée 10 leva (5 €)',
    tips: 'En mai, la ville a son carnaval : si tu es dans les parages, reste, tout Gabrovo sort masqué dans la rue.',
  },
  content: {
    heroSubtitle: 'Un musée où il est convenable de rire',
    fullDescription:
      'La Maison de l’humour est dans une ancienne tannerie, mais depuis 1972 on n’y travaille que le rire. Le symbole de la ville est un chat sans queue, les miroirs d’ici mentent, et il ne faut pas non plus croire aveuglément les écriteaux. Les enfants ont des salles à toucher. Les adultes comprennent enfin pourquoi ils sont venus.',
    history: [
      {
        title: 'Les blagues des voisins',
        year: 'XIXe siècle',
        text: 'Gabrovo exporte des étoffes, des couteaux et des cuirs. Les voisins l’envient et inventent des blagues. Au lieu de se fâcher, la ville se met à les collectionner et à les raconter mieux qu’eux.',
      },
      {
        title: 'Une ouverture le 1er avril',
        text: 'La Maison ouvre ses portes le 1er avril, dans une ancienne fabrique de cuir. Les invités se demandent un moment si l’invitation est vraie, puis restent jusqu’au soir.',
      },
      {
        title: 'La ville met de grosses têtes',
        year: 'Chaque printemps',
        text: 'En mai, les rues se remplissent de masques, de grosses têtes et de politiciens en carton. La règle la plus importante : commencer par rire de soi.',
      },
    ],
    relatedPeople: [
      {
        name: 'Stéfane Fartounov',
        role: 'Fondateur de la Maison',
        connection: 'Il convainc toute une ville que la blague mérite un musée, et il réussit.',
      },
    ],
    nearbySites: [
      { distance: '1 km', description: 'Là où l’on se faisait renvoyer de cours pour avoir ri' },
      {
        name: 'La statue de Charlie Chaplin',
        distance: '50 m',
        description: 'Il te regarde comme si tu lui avais pris son chapeau',
      },
    ],
    nearbyAttractions: [
      { distance: '11 km', description: 'La blague de l’eau, c’est qu’elle travaille gratis' },
      { distance: '20 km', description: 'Le milieu du pays, sans blague' },
    ],
    restaurants: [
      {
        name: 'Auberge « Le chat a payé »',
        description: 'Des portions qui, ici au moins, n’ont pas rétréci',
      },
      {
        name: 'Mehana « La Demi-Allumette »',
        distance: '300 m',
        description: 'Les boulettes, elles, sont entières',
      },
      { name: 'Café « Le sucre est en supplément »', description: 'Ce n’est pas vrai. On plaisante' },
      {
        name: 'Hôtel « L’Horloge arrêtée »',
        distance: '500 m',
        description: 'Personne ne se presse, pas même l’ascenseur',
      },
    ],
    mission: {
      title: 'Mission : infraction sérieuse',
      description: 'Il est interdit de sortir d’ici plus maussade qu’en entrant.',
      tasks: [
        { text: 'Raconte une blague à quelqu’un que tu ne connais pas' },
        { text: 'Photographie l’objet le plus drôle et prends la même pose que lui' },
        { text: 'Garde ton sérieux une demi-minute devant un miroir déformant' },
        {
          text: 'Nomme l’animal à la queue courte',
          quizQuestion: 'De quel animal Gabrovo se moque-t-elle depuis des siècles ?',
          quizAnswer: 'Du chat',
          quizHint: 'Il a neuf vies et une queue de moins.',
        },
      ],
      reward: { badge: 'Citoyen d’honneur de Gabrovo', title: 'Économe de sa tristesse' },
    },
    funFact:
      'Dans le musée vit un chat de clous et de fil de fer qui pèse environ trois cents kilos. Le sculpteur a choisi le matériau le moins cher qui puisse durer, comme l’aurait fait n’importe qui à Gabrovo. Mais sa queue, elle, est entière.',
    quiz: { answers: ['De l’âne', '', 'Du cheval', 'De l’oie'] },
  },
  gallery: [
    { caption: 'La Maison de l’humour de Gabrovo et son chat' },
    { caption: 'Le chat de Gabrovo, économe même de sa queue' },
    { caption: 'Un masque du carnaval où Gabrovo rit d’elle-même' },
  ],
};
