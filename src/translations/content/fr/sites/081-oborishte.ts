import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Dans la forêt près de Panaguiourichté, au lieu dit Oborichté, se réunit en avril 1876 la première assemblée nationale bulgare. Une soixantaine de délégués discutent trois jours pour savoir quand et comment se soulever, pendant que des gardes surveillent les sentiers. Les pleins pouvoirs vont à Gueorgui Benkovski. Aujourd’hui la clairière est calme, avec un monument, une fontaine et des hêtres centenaires, et l’on imagine sans peine les chuchotements et les braises des pipes.',
    workingHours: 'Toute l’année',
    admission: 'Gratuit',
    tips: 'De Panaguiourichté, il y a environ 10 km, la dernière partie en forêt. Prends de l’eau et de quoi manger : il y a des coins pour se reposer, et près du monument il fait frais même en été.',
  },
  content: {
    heroSubtitle: 'Un parlement sans murs et sans chaises',
    fullDescription:
      'Le ruisseau d’Oborichté est le seul témoin qui parle encore. En avril 1876 s’assoient sur ses bords des instituteurs, des prêtres, des marchands et des bergers partis séparément de dizaines de villes et de villages. Ils n’ont ni tribune, ni micro, ni toit. Ils ont trois jours pour décider si un peuple est prêt à tout risquer. Viens sous la pluie ou au soleil : eux non plus n’avaient pas choisi le temps.',
    history: [
      {
        title: 'Une invitation à la noce',
        year: 'Avril 1876',
        text: 'Chaque village choisit son délégué. Ils voyagent en marchands de bétail, en visite chez des parents, en pèlerins. Si quelqu’un les arrête, ils racontent une histoire inventée. Le mot de passe va de bouche en bouche, et les gardes de la forêt savent seulement qui laisser passer.',
      },
      {
        title: 'Trois jours de débats',
        year: '14–16 avril 1876',
        text: 'Les uns veulent se soulever tout de suite, les autres demandent où sont les fusils. On entend des paroles hardies, des mots vexés et des comptes de poudre. Qui croit que les héros sont toujours d’accord entre eux devrait lire ce qui s’est dit ici.',
      },
      {
        title: 'Un seul homme, ou tous ?',
        year: '15 avril 1876',
        text: 'Le plus long débat porte sur le pouvoir. Benkovski veut mener seul l’insurrection ; quelques délégués partent fâchés, les autres lui signent les pleins pouvoirs. Combien de pouvoir donner à un seul homme ? La question n’a pas vieilli.',
      },
      {
        title: 'La lettre du traître',
        text: 'Parmi les invités, l’un rentre chez lui et raconte tout aux autorités. Des gendarmes ottomans partent pour Koprivchtitsa et Panaguiourichté. Voilà pourquoi l’insurrection, prévue pour le premier mai, éclate onze jours plus tôt.',
      },
      {
        title: 'La clairière se souvient',
        year: 'Aujourd’hui',
        text: 'Sous les hêtres, il y a un monument et une fontaine. Chaque printemps, on y entend de nouveau le serment, cette fois devant des enfants et des grands-mères à thermos.',
      },
    ],
    relatedPeople: [
      {
        role: 'Révolutionnaire (1843–1876)',
        connection: 'Il mène l’assemblée et reçoit d’elle le droit de diriger l’insurrection.',
      },
      {
        name: 'Le pope Grouïo Banski',
        role: 'Prêtre (XIXe s.)',
        connection: 'Il bénit l’assemblée et fait prêter serment aux délégués sur une croix et un sabre.',
      },
      {
        role: 'Écrivain et participant (1850–1889)',
        connection: 'Il est assis parmi les délégués, puis décrit tout, sans cacher même ce qui fait rire.',
      },
    ],
    nearbySites: [
      {
        name: 'Le monument',
        distance: '0 m',
        description: 'Une pierre parmi les hêtres, à l’endroit de l’assemblée',
      },
      {
        name: 'Le ruisseau',
        distance: '50 m',
        description: 'Un endroit calme pour déjeuner et pour réfléchir',
      },
    ],
    nearbyAttractions: [
      { distance: '9 km', description: 'La maison où fut cousu le drapeau' },
      { description: 'De l’or, un petit canon et le souvenir de dix jours libres' },
      { distance: '23 km', description: 'Des sources chaudes et des roses au pied de la forêt' },
    ],
    restaurants: [
      {
        name: 'Auberge « Signé et mangé »',
        description: 'Agneau aux pommes de terre pour toute une assemblée',
      },
      { name: 'Grill « La parole est au kébaptché »', description: 'Discours brefs, grosses portions' },
      {
        name: 'Salon de thé « La Feuille de hêtre »',
        description: 'Une infusion de serpolet à la sortie de la forêt',
      },
      {
        name: 'Maison d’hôtes « Troisième jour sans pluie »',
        distance: '8 km',
        description: 'Des lits de bois et une cheminée',
      },
    ],
    mission: {
      title: 'Mission : ta voix dans la forêt',
      description: 'Tiens une assemblée là où s’est décidé le sort de tout un peuple.',
      tasks: [
        { text: 'Trouve le monument et lis ce qui est écrit dessus' },
        { text: 'Photographie la clairière et le monument' },
        { text: 'Fais un cercle avec ton groupe et mets au vote : qui portera le sac à dos au retour ?' },
        {
          text: 'Réponds : où siègent les délégués ?',
          quizQuestion: 'Où siègent les délégués à Oborichté en avril 1876 ?',
          quizAnswer: 'À ciel ouvert',
          quizHint: 'Lève les yeux. Vois-tu un plafond ?',
        },
      ],
      reward: { badge: 'Délégué du peuple', title: 'Du complot d’Oborichté' },
    },
    funFact:
      'Parmi les participants, il y a Zahari Stoyanov, vingt-cinq ans. Plus tard, il décrit l’assemblée dans ses « Notes sur les insurrections bulgares », et c’est pourquoi nous savons même qui a dit quoi.',
    quiz: {
      answers: ['Dans une cabane de berger', 'Dans un monastère de la forêt', 'Dans une grotte profonde'],
    },
  },
  gallery: [
    { caption: 'Le serment des délégués à Oborichté' },
    { caption: 'Les hêtres près du ruisseau : les seuls à avoir écouté' },
    { caption: 'Un monument aux courageux délégués des villages' },
  ],
};
