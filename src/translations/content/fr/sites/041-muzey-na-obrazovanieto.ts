import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'À Gabrovo ouvre en 1835 la première école laïque bulgare, où les enfants s’instruisent les uns les autres. Le musée est dans le bâtiment de son héritier, le lycée Aprilov, et va du bac à sable et de la baguette au pupitre à encrier et aux premiers ordinateurs. Les adultes y retrouvent leur propre salle de classe, et les enfants la preuve qu’il y a toujours eu des devoirs.',
    admission: '4 leva (2 €)',
  },
  content: {
    heroSubtitle: 'La plus longue récréation du pays',
    fullDescription:
      'Au lycée Aprilov, la cloche sonne désormais pour les visiteurs. Tu commences par une petite caisse de sable où les débutants écrivaient du doigt, et tu arrives à des pupitres à encrier et à la salle de classe dont se souviennent tes parents. Ici, ta grand-mère peut t’interroger. Prépare une excuse pour les devoirs.',
    history: [
      {
        title: 'Un cadeau de marchands',
        text: 'Vassil Aprilov et d’autres gens de Gabrovo établis à Odessa et à Bucarest paient une nouvelle école. On y étudie en bulgare, et pas seulement des prières. En une dizaine d’années, des dizaines de villes ouvrent la même.',
      },
      {
        title: 'Un bâtiment pour marcher sans bruit',
        text: 'L’école devient le premier lycée bulgare. Le bâtiment met de longues années à s’élever, et il est si sérieux que les élèves marchent toujours plus doucement dans ses couloirs.',
      },
      {
        title: 'Un musée de pupitres',
        year: 'Depuis 1973',
        text: 'Abécédaires, globes, uniformes et petits mots d’élèves trouvent leur maison. Le plus précieux, ce sont les cahiers : il y a encore dedans des fautes corrigées en rouge.',
      },
    ],
    relatedPeople: [
      {
        name: 'Vassil Aprilov',
        role: 'Marchand et donateur (1789–1847)',
        connection:
          'Il est déjà adulte quand il se met à lire des livres sur les Bulgares, et il transforme ses bénéfices en école.',
      },
      {
        role: 'Maître d’école et lettré (v. 1793–1881)',
        connection:
          'Le premier maître d’ici. Il écrit une grammaire et des tableaux de lecture, car il n’existe tout simplement pas de manuels.',
      },
    ],
    nearbySites: [
      { distance: '1 km', description: 'Le cours suivant est un cours de rire' },
      {
        name: 'Le monument à Aprilov',
        distance: '100 m',
        description: 'Le donateur regarde toujours vers son école',
      },
    ],
    nearbyAttractions: [
      { distance: '10 km', description: 'Des métiers qui s’apprennent avec les mains' },
      { distance: '11 km', description: 'Un village où le silence est une matière' },
    ],
    restaurants: [
      { name: 'Auberge « La Grande Récréation »', description: 'Soupe, plat et aucune interrogation' },
      {
        name: 'Snack « Cinquième heure : banitsa »',
        distance: '200 m',
        description: 'Banitsa chaude avant midi',
      },
      { name: 'Café « La Tache d’encre »', description: 'Un café noir comme un buvard' },
      {
        name: 'Hôtel « Pas de devoirs »',
        distance: '700 m',
        description: 'Le petit-déjeuner ne commence pas à huit heures',
      },
    ],
    mission: {
      title: 'Mission : retour en première année',
      description: 'Entre, assieds-toi et tiens-toi mieux que la dernière fois.',
      tasks: [
        { text: 'Écris ton nom du doigt dans l’air, comme si c’était du sable' },
        { text: 'Photographie le plus vieux pupitre où tu tiendrais' },
        { text: 'Parle à quelqu’un d’un maître ou d’une maîtresse que tu n’as pas oubliés' },
        {
          text: 'Interrogation : sur quoi écrivaient les débutants ?',
          quizQuestion: 'Dans quoi écrivaient les plus petits élèves avant de mériter du papier ?',
          quizAnswer: 'Dans un bac à sable',
          quizHint: 'On en fait encore autant, mais à la plage.',
        },
      ],
      reward: { badge: 'Premier prix de souvenirs', title: 'De service en classe' },
    },
    funFact:
      'Dans la première école mutuelle, un seul maître arrivait à mener une centaine d’enfants. Le secret était simple : les grands instruisaient les petits. Chacun apprenait ainsi la leçon deux fois, d’abord comme élève, ensuite comme maître.',
    quiz: { answers: ['', 'Sur de la cire', 'Sur des tablettes d’argile', 'Sur de l’écorce de bouleau'] },
  },
  gallery: [
    { caption: 'Le lycée Aprilov, où toute la Bulgarie est allée en classe' },
    { caption: 'Le bac à sable où les débutants écrivaient du doigt' },
    { caption: 'Un boulier à boules de bois : un ordinateur sans touches' },
    { caption: 'De vieux pupitres où l’encre se voit encore' },
  ],
};
