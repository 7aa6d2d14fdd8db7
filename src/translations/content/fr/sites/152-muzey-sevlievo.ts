import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Sevlievo tient son histoire dans la vieille école de Hadji Stoyan, construite dans les années 1840. Sous ses grosses poutres sont rangés des trouvailles de la forteresse de Hotalitch, des outils d’artisans et des souvenirs de l’insurrection, que la région paie de dizaines de pendus et d’exilés. On y voit bien aussi comment une ville de tanneurs et de cultivateurs de courges devient une ville d’usines.',
    admission: '3 leva (1,50 €) / 1,50 leva (0,75 €) réduit',
    tips: 'La tour de l’horloge date du XVIIIe siècle et est à quelques minutes à pied. Pour la forteresse de Hotalitch, renseigne-toi au musée : on y sait quel chemin est sec.',
  },
  content: {
    heroSubtitle: 'Une école dont la dernière cloche n’a pas sonné',
    fullDescription:
      'Le musée de Sevlievo loge dans la vieille école de Hadji Stoyan, aux poutres grosses comme des buffles. La ville fut experte en peaux et en courges, puis en robinets et en lavabos, et n’y voit aucune contradiction. Tu y trouveras un bijou médiéval à côté d’un fusil de rebelle. Demande au musée lequel des deux est le plus dangereux.',
    history: [
      {
        title: 'Le cordonnier donne un bout de sa cour',
        year: 'Années 1840',
        text: 'Hadji Stoyan débute comme cordonnier, s’enrichit et bâtit l’école avec son argent, sur son propre terrain. Au-dessus de l’entrée est, l’inscription de pierre de 1844 est toujours là.',
      },
      {
        title: 'Un sceau au lion, grand comme une pièce',
        text: 'Le comité de Sevlievo se commande un sceau de laiton avec un lion dressé. Après l’insurrection, son chef Stéfane Pechev et plusieurs de ses compagnons sont pendus. Le sceau a survécu, le musée le garde.',
      },
      {
        title: 'La ville fabrique',
        text: 'Des peaux tannées, Sevlievo passe au laiton et à la porcelaine. Si tu ouvres un robinet quelque part dans le monde, il vient peut-être d’ici.',
      },
    ],
    relatedPeople: [
      {
        name: 'Hadji Stoyan Nikolov',
        role: 'Marchand et donateur (XIXe s.)',
        connection: 'À la ville, il ne laisse pas un palais : il laisse des pupitres.',
      },
    ],
    nearbySites: [
      {
        name: 'La tour de l’horloge',
        distance: '200 m',
        description: 'Élevée au XVIIIe siècle, exacte selon l’humeur',
      },
      {
        name: 'Le pont de pierre sur la Rossitsa',
        distance: '300 m',
        description: 'Une œuvre de Koliou Fitchéto',
      },
    ],
    nearbyAttractions: [
      { distance: '5 km', description: 'Une ville médiévale dans la forêt' },
      { distance: '30 km', description: 'Des marches turquoise' },
    ],
    restaurants: [
      {
        name: 'Auberge « La courge demande la parole »',
        description: 'Velouté de courge et viande sur plaque de terre',
      },
      {
        name: 'Mehana « La peau et les os, mais sans les os »',
        distance: '250 m',
        description: 'Kapama (viandes et choucroute)',
      },
      {
        name: 'Pâtisserie « Le Dixième Feuilleté à la courge »',
        description: 'Les neuf autres sont déjà mangés',
      },
      {
        name: 'Hôtel « Le robinet ne fuit pas »',
        distance: '400 m',
        description: 'Vérifie. Il ne fuit vraiment pas',
      },
    ],
    mission: {
      title: 'Mission : la classe de Hadji Stoyan',
      description: 'Les pupitres ne sont plus là. L’attention reste obligatoire.',
      tasks: [
        { text: 'Trouve l’inscription au-dessus de l’entrée est et déchiffre l’année' },
        { text: 'Photographie la façade de la vieille école' },
        { text: 'Découvre un objet venu de Hotalitch et dis qui pouvait le porter' },
        {
          text: 'Dis quel légume est la célébrité du lieu',
          quizQuestion: 'De quel légume d’automne plaisante-t-on à Sevlievo ?',
          quizAnswer: 'De la courge',
          quizHint: 'À Halloween, elle s’éclaire de l’intérieur.',
        },
      ],
      reward: { badge: 'Élève de Hadji Stoyan', title: 'Bon poids certifié' },
    },
    funFact:
      'À la fête de la courge de Sevlievo, on pèse des géantes qui n’entrent pas dans un coffre de voiture. À la fin, tout devient feuilleté.',
    quiz: { answers: ['De l’oignon', 'Du chou-fleur', 'Du navet'] },
  },
  gallery: [
    { caption: 'La vieille école et la tour de l’horloge de Sevlievo' },
    { caption: 'Le pont de pierre sur la Rossitsa et ses larges arches' },
    { caption: 'Un bac à sable du temps où l’école économisait le papier' },
  ],
};
