import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Perouchtitsa se bat jusqu’au bout au printemps 1876, et le musée garde les noms de ceux qui ont préféré la mort à la captivité. Le plus connu est Kotcho Tchestimenski, chanté par Vazov dans « L’Épopée des oubliés ». Le récit va de l’école où enseignait Petar Bonev à l’église de l’Archange-Michel, dont les murs portent encore les traces des obus.',
    admission: '2 leva (1 €) / 1 lev (0,50 €) élèves et étudiants',
  },
  content: {
    heroSubtitle: 'La ville d’un cordonnier qui ne plie pas',
    fullDescription:
      'En 1876, Perouchtitsa a une école, une église neuve et des gens décidés à vivre libres, ne serait-ce que quelques jours. Quand il n’y a plus de salut, les défenseurs s’enferment dans l’église de l’Archange-Michel. Le musée parle d’eux sans grands mots : avec un vêtement, un fusil, un cahier, une lettre. Va ensuite jusqu’à l’église, quelques rues plus haut. On a laissé ses murs tels qu’ils étaient.',
    history: [
      {
        title: 'Une école qui montre le chemin',
        year: 'XIXe siècle',
        text: 'L’instituteur Petar Bonev enseigne la lecture, l’histoire et autre chose encore, qui ne figure pas au bulletin. Le soir, ses élèves sont des adultes qui veulent savoir comment on vit sans maître.',
      },
      {
        title: 'La ville se soulève',
        year: '23 avril 1876',
        text: 'Les gens de Perouchtitsa choisissent l’insurrection, bien que les villages voisins les en dissuadent. Ils creusent des tranchées sur la colline, coulent des balles et cachent les enfants. L’aide sur laquelle ils comptent ne vient pas.',
      },
      {
        title: 'Le siège de l’église',
        year: 'Mai 1876',
        text: 'D’abord viennent les bachi-bouzouks, puis une armée régulière avec des canons. Des centaines de gens sont dans l’église et tiennent pendant des jours. Kotcho Tchestimenski et sa femme prennent une décision dont on parlera toujours à voix basse.',
      },
      {
        title: 'Une ode pour un cordonnier',
        text: 'Dans « L’Épopée des oubliés », Vazov écrit sur Kotcho et place le simple cordonnier à côté des plus grands noms. Depuis, les élèves de tout le pays connaissent le nom de la petite Perouchtitsa.',
      },
      {
        title: 'Un silence avec des fenêtres',
        year: 'Aujourd’hui',
        text: 'Le musée est près du centre, et l’église détruite à quelques minutes à pied. À côté se trouve la vieille école. Après l’insurrection, une Anglaise, lady Strangford, en fait un hôpital pour les survivants.',
      },
    ],
    relatedPeople: [
      {
        name: 'Petar Bonev',
        role: 'Instituteur et chef de l’insurrection (1839–1876)',
        connection: 'Il prépare Perouchtitsa à l’insurrection et meurt en la défendant.',
      },
      {
        name: 'Kotcho Tchestimenski',
        role: 'Cordonnier († 1876)',
        connection: 'Il reste dans l’église avec sa famille jusqu’à la dernière heure.',
      },
    ],
    nearbySites: [
      {
        name: 'L’église de l’Archange-Michel',
        distance: '500 m',
        description: 'Des murs qui portent les traces du siège',
      },
      {
        name: 'La chambre de l’instituteur',
        distance: '0 m',
        description: 'Un cahier, un pupitre et un plan d’insurrection',
      },
    ],
    nearbyAttractions: [
      { distance: '2,5 km', description: 'Des arcs rouges du temps des premières églises' },
      { distance: '20 km', description: 'Une autre ville qui a tenu longtemps' },
      {
        name: 'La forteresse au-dessus de Perouchtitsa',
        distance: '3 km',
        description: 'Des restes de murs et la vue sur la Thrace',
      },
    ],
    restaurants: [
      {
        name: 'Auberge « La Feuille de vigne »',
        description: 'Feuilles farcies et pain frais de blé de Thrace',
      },
      { name: 'Restaurant « La Plaine de Thrace »', description: 'Poivrons grillés et vin de Perouchtitsa' },
      {
        name: 'Café « L’Ombre du tilleul »',
        description: 'Un café et un verre d’eau dans une cour à treille',
      },
      {
        name: 'Maison d’hôtes « La Cour du printemps »',
        distance: '400 m',
        description: 'Des chambres propres et beaucoup de verdure',
      },
    ],
    mission: {
      title: 'Mission : le chemin du cordonnier',
      description: 'Parcours la distance entre un nom et une décision.',
      tasks: [
        { text: 'Trouve au musée le portrait de Petar Bonev ou de Kotcho Tchestimenski' },
        { text: 'Photographie l’église de l’Archange-Michel de l’extérieur' },
        { text: 'Reste une minute devant le mur qui porte les traces des obus' },
        {
          text: 'Réponds : quel est le métier de Kotcho ?',
          quizQuestion: 'Quel est le métier de Kotcho Tchestimenski ?',
          quizAnswer: 'Cordonnier',
          quizHint: 'Il travaille le cuir, à l’alêne et au gros fil.',
        },
      ],
      reward: { badge: 'Mémoire de Perouchtitsa', title: 'Élève de Bonev' },
    },
    funFact:
      'Vazov intitule son ode sur Perouchtitsa simplement « Kotcho ». Un seul prénom suffit pour qu’on se souvienne de toute une ville.',
    quiz: { answers: ['', 'Forgeron', 'Potier', 'Boulanger'] },
  },
  gallery: [
    { caption: 'L’église brûlée de Perouchtitsa, la ville des braves' },
    { caption: 'Une église comme celle où s’enferment les défenseurs' },
    { caption: 'Des cierges pour ceux qui choisissent la liberté' },
  ],
};
