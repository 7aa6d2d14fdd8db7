import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Dans la petite auberge de Kakrina, à la fin de décembre 1872, les gendarmes ottomans arrêtent Vassil Levski. Il y passe la nuit en venant de Lovetch, et à l’aube la maison est cernée. L’auberge a été relevée sur ses vieilles fondations, avec ses plafonds bas et son âtre, et il y a un monument à côté. Y eut-il un traître, et qui, les historiens en discutent encore.',
    admission: '3–4 leva (1,50–2 €) / visite guidée 10 leva (5 €)',
    tips: 'Place-toi sur le seuil et regarde vers la clôture : c’est par là qu’il a tenté de fuir. Kakrina est à environ 20 minutes en voiture de Lovetch, combine-la avec le musée de Levski.',
  },
  content: {
    heroSubtitle: 'L’hiver où la porte s’est refermée',
    fullDescription:
      'Une petite bâtisse au plafond bas se tient au bord de la route, au village de Kakrina. Un matin d’hiver de 1872, des gendarmes ottomans la cernent, et pour Vassil Levski la liberté finit à quelques pas de la porte. Qui a livré son chemin, on en discute encore, alors entre sans te hâter de montrer un coupable du doigt. Regarde l’âtre, le seuil bas et le champ au-dehors. Tu sentiras combien il s’en est fallu de peu.',
    history: [
      {
        title: 'Le comité perd son gardien',
        year: 'Automne 1872',
        text: 'Après le vol d’un convoi postal ottoman près d’Arabakonak, les autorités arrêtent des dizaines de gens. Certains parlent. Levski reçoit des lettres qui le prient de lancer l’insurrection aussitôt. Il refuse, car les gens ne sont pas encore prêts, et part sauver les documents.',
      },
      {
        title: 'Une nuit à l’auberge',
        year: '26 décembre 1872',
        text: 'Avec un compagnon, Levski quitte Lovetch pour Tarnovo. Les archives du comité sont cousues dans le bât du cheval. Le soir, il s’arrête chez un homme sûr. L’auberge est près de la route, mais aussi de la forêt. Personne ne sait qu’au matin la cour sera pleine de gendarmes.',
      },
      {
        title: 'La clôture',
        year: '27 décembre 1872',
        text: 'À l’aube, l’auberge est cernée. Levski tire et s’enfuit. On raconte que la clôture l’arrêta. Il est frappé à la tête et ligoté. Les gendarmes ont un signalement, mais se demandent encore qui est cet homme et où l’emmener.',
      },
      {
        title: 'Le dernier voyage',
        year: 'Janvier–février 1873',
        text: 'On le mène à Tarnovo, puis à Sofia, où il répond calmement aux juges et prend tout sur lui. Il est pendu à la lisière de la ville. L’Apôtre n’a pas de tombe où l’on puisse aller.',
      },
      {
        title: 'Une maison pour la mémoire',
        text: 'L’auberge est relevée sur ses vieilles fondations, pour que les pièces soient à leur place. Près d’elle, on pose un monument. Qui vient ici reste en général plus longtemps que prévu, et parle bas.',
      },
    ],
    relatedPeople: [
      {
        role: 'Apôtre de la liberté (1837–1873)',
        connection: 'C’est dans cette auberge qu’il passe sa dernière nuit de liberté.',
      },
      {
        name: 'Hristo Tsonev, dit le Latin',
        role: 'Aubergiste et compagnon',
        connection: 'Il tient l’auberge et accueille l’Apôtre. Il est arrêté avec lui.',
      },
      {
        name: 'Nikola Tsviatkov',
        role: 'Courrier du comité',
        connection: 'Il voyage avec Levski depuis Lovetch et il est pris au même endroit.',
      },
    ],
    nearbySites: [
      { name: 'L’âtre', distance: '0 m', description: 'La pièce où les voyageurs attendaient le matin' },
      {
        name: 'Le monument de la cour',
        distance: '50 m',
        description: 'Une figure de pierre et beaucoup de fleurs fraîches',
      },
    ],
    nearbyAttractions: [
      { distance: '19 km', description: 'Les objets et les lettres de l’Apôtre à Lovetch' },
      { distance: '16 km', description: 'Des fenêtres de pierre sur le ciel' },
      { distance: '23 km', description: 'Des cascades bleu-vert au milieu de la forêt' },
    ],
    restaurants: [
      {
        name: 'Auberge « L’Âtre tranquille »',
        distance: '1,5 km',
        description: 'Soupe et pain maison pour voyageurs',
      },
      { name: 'Salon de thé « La Vieille Route »', description: 'Un tilleul et une fenêtre sur les champs' },
      {
        name: 'Maison d’hôtes « Le Sentier de neige »',
        distance: '2 km',
        description: 'Quatre chambres et beaucoup de silence',
      },
      {
        name: 'Hôtel « La Fenêtre du matin »',
        distance: '17 km',
        description: 'Un hôtel calme à Lovetch, près de la rivière',
      },
    ],
    mission: {
      title: 'Mission : la nuit avant le matin',
      description: 'Refais les derniers pas de Levski en homme libre.',
      tasks: [
        { text: 'Entre dans l’auberge et trouve la place de l’âtre' },
        { text: 'Photographie l’auberge de l’extérieur' },
        { text: 'Place-toi près de la clôture par où Levski a tenté de fuir et garde le silence une minute' },
        {
          text: 'Réponds : en quel mois Levski est-il pris ?',
          quizQuestion: 'En quel mois Levski est-il pris à l’auberge de Kakrina ?',
          quizAnswer: 'Décembre',
          quizHint: 'Le dernier de l’année.',
        },
      ],
      reward: { title: 'Compagnon silencieux' },
    },
    funFact:
      'Le convoi part pour Tarnovo sans savoir qui il emmène. Pour les gendarmes, ce n’est qu’un inconnu blessé ; ils n’apprennent qu’en ville qu’ils ont pris l’Apôtre.',
    quiz: { answers: ['', 'Juillet', 'Octobre', 'Mars'] },
  },
  gallery: [
    { caption: 'L’auberge de Kakrina par une nuit d’hiver' },
    { caption: 'Un âtre où s’arrête un voyageur fatigué' },
    { caption: 'Un arbre nu au bord de la route, déserte à l’aube' },
  ],
};
