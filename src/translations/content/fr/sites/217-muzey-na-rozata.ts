import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Le musée de la Rose embaume dès la porte, et ce n’est pas du parfum, mais des récipients centenaires d’huile essentielle de rose. Pour un kilo d’huile, il faut plus de trois tonnes de fleurs, cueillies à la main avant que le soleil monte. On y montre les alambics de cuivre, les konkoumi, les récipients dans lesquels l’huile voyageait vers Paris, et le laboratoire où l’on démasquait la fausse. Des photos de cueillette montrent des familles entières dans les roseraies, et dans le parc, devant, fleurissent des dizaines de variétés. L’huile de Kazanlak entre encore aujourd’hui dans les parfums les plus chers du monde.',
    workingHours: 'Tous les jours 09:00–17:00. En mai et juin, fermeture plus tardive.',
    admission: '6 leva (3 €). Visite guidée : 10 leva (5 €).',
    tips: 'Viens à la fin de mai ou au début de juin : c’est la Fête de la rose, mais aussi la plus grande affluence. Promène-toi dans le Rosarium et goûte la confiture de roses.',
  },
  content: {
    heroSubtitle: 'Trois tonnes de pétales dans un flacon',
    fullDescription:
      'La rose se cueille à l’aube, les doigts froids et des épines dans les manches, car dès que le soleil chauffe, le parfum s’envole. Le musée de Kazanlak raconte ce travail pressé : des paniers, des alambics de cuivre, de petits flacons et des gens qui reconnaissaient la vraie huile au premier nez. Dehors, il y a le Rosarium. Si tu es là en mai, suis ton nez.',
    history: [
      {
        title: 'Une rose cherche une vallée',
        year: 'XVIIe siècle',
        text: 'La rose à huile arrive d’Orient et trouve, entre le Balkan et la Sredna Gora, ce qu’il lui faut : de la rosée, une terre légère et des hivers doux. Elle reste pour toujours.',
      },
      {
        title: 'Des gouttes pour Paris',
        year: 'XIXe siècle',
        text: 'Des marchands de Kazanlak envoient l’huile en Europe dans des récipients de métal scellés à la cire. La route est longue, et le chargement vaut autant qu’une maison. Le gardien ne dort donc que d’un œil.',
      },
      {
        title: 'La ville fête une fleur',
        text: 'Kazanlak organise la première fête de la rose. Il y a des fleurs, de bonnes œuvres et des gens dans leurs plus beaux habits. Plus d’un siècle après, il y a toujours une reine, mais le travail commence toujours à cinq heures du matin.',
      },
      {
        title: 'Un savant parmi les épines',
        text: 'Konstantin Malkov crée un champ d’essai de roses. Il étudie quelle plante donne le plus d’huile, quand la cueillir et comment reconnaître la fraude.',
      },
      {
        title: 'Une exposition qui embaume',
        text: 'On ouvre une collection consacrée à la rose, qui s’installe plus tard dans un nouveau bâtiment du parc. L’un des récipients a été rempli d’huile de rose pour la dernière fois en 1947, et il embaume encore.',
      },
    ],
    relatedPeople: [
      {
        name: 'Konstantin Malkov',
        role: 'Agronome',
        connection: 'Il fonde l’étude scientifique de la rose à huile à Kazanlak.',
      },
      {
        name: 'Les cueilleuses de roses',
        role: 'Les gens de la toute première équipe',
        connection:
          'Elles cueillent fleur après fleur avant midi. Sans leurs mains, il n’y a ni huile ni fête.',
      },
    ],
    nearbySites: [
      {
        name: 'Le Rosarium',
        distance: '0 m',
        description: 'Des roses de bien des pays, chacune avec son caractère',
      },
      { distance: '350 m', description: 'Des chevaux peints sous un tumulus thrace' },
    ],
    nearbyAttractions: [
      { distance: '16 km', description: 'Des coupoles parmi les pentes vertes' },
      { distance: '38 km', description: 'Une place romaine avec des concerts' },
    ],
    restaurants: [
      {
        name: 'Restaurant « Une épine sur la fourchette »',
        description: 'De l’agneau, de la salade verte et rien de rose',
      },
      {
        name: 'Auberge « L’Alambic sans fumée »',
        distance: '300 m',
        description: 'Des plats maison près du parc',
      },
      {
        name: 'Pâtisserie « Cinq heures du matin »',
        description: 'De la confiture de roses et des visages ensommeillés',
      },
      { name: 'Café « C’est le nez qui décide »', description: 'De la limonade avec une goutte de surprise' },
      {
        name: 'Hôtel « Un pétale sous la porte »',
        distance: '700 m',
        description: 'Des fenêtres sur la vallée',
      },
    ],
    mission: {
      title: 'Mission : le nez du marchand',
      description: 'Reconnais la rose les yeux fermés.',
      tasks: [
        { text: 'Trouve un alambic de cuivre et suis du doigt, dans l’air, le chemin de la vapeur' },
        { text: 'Photographie une rose ou un rosier sans le cueillir' },
        { text: 'Sens trois choses et range-les de la plus discrète à la plus forte' },
        {
          text: 'Réponds : à quel moment cueille-t-on la rose ?',
          quizQuestion: 'À quel moment de la journée cueille-t-on la rose à huile ?',
          quizAnswer: 'Le matin',
          quizHint: 'Avant que le soleil tape et avant le petit-déjeuner de bien des gens.',
        },
      ],
      reward: { badge: 'Goutte de rose', title: 'Cueillette sans épines' },
    },
    funFact:
      'Pour un gramme d’huile de rose, il faut plus de mille fleurs. Les vieux marchands comptaient donc les gouttes et non les flacons.',
    quiz: { answers: ['À midi', 'L’après-midi', 'À minuit'] },
  },
  gallery: [
    { caption: 'L’alambic de cuivre du musée parmi les rangs de rosiers' },
    { caption: 'Une rose à huile, cueillie avant que le soleil tape' },
    { caption: 'Un costume pour la fête de la rose, où l’on élit aussi une reine' },
  ],
};
