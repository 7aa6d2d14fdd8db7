import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Le monastère de Tchiprovtsi, dédié à saint Jean de Rila, a brûlé et ressuscité tant de fois qu’il est devenu le symbole de sa ville. Il paie le plus cher après l’insurrection de 1688, quand les orfèvres et les mineurs de Tchiprovtsi se dressent contre l’empire. Dans la cour, une tour-ossuaire de trois étages, une église à l’iconostase sculptée et de l’eau qu’on entend de partout. La montagne ferme la vallée, et le silence y est un vrai silence.',
    admission: 'Gratuit',
    tips: 'Le monastère est à quelques kilomètres de Tchiprovtsi. En ville, va voir tisser les kilims, un art inscrit sur la liste de l’UNESCO.',
  },
  content: {
    heroSubtitle: 'Le monastère qui a refusé de rester en cendres',
    fullDescription:
      'Le monastère de Tchiprovtsi a brûlé tant de fois que les gens ont cessé de compter et se sont mis à porter des poutres. Il est maintenant blanc, calme et entouré de forêts. Dans la cour, la rivière parle tout le temps, et dans la tour reposent les défenseurs de 1688. Tout près, une ville d’orfèvres tisse des tapis qui vivent plus longtemps que leurs maîtres.',
    history: [
      {
        title: 'Des cellules près des mines',
        year: 'Xe siècle selon la tradition',
        text: 'La tradition fait remonter la fondation au temps de saint Jean de Rila. Plus tard, on extrait de l’argent dans les environs, et le monastère grandit avec les mines.',
      },
      {
        title: 'Le secours qui ne vient pas',
        text: 'Les gens de Tchiprovtsi se soulèvent, encouragés par les victoires autrichiennes sur le sultan, mais ils restent seuls. La ville est brûlée, et les survivants partent de l’autre côté du Danube. Le monastère brûle avec elle.',
      },
      {
        title: 'Encore et encore',
        text: 'Après chaque incendie, quelqu’un revient et recommence. L’église actuelle est du XIXe siècle, avec une iconostase sculptée et des murs épais qui n’ont plus envie de brûler.',
      },
    ],
    relatedPeople: [
      {
        name: 'Petar Partchevitch',
        role: 'Diplomate et archevêque de Tchiprovtsi (v. 1612–1674)',
        connection:
          'Il fait le tour des cours royales et demande de l’aide. On l’écoute avec attention, et on la remet à plus tard.',
      },
    ],
    nearbySites: [
      { name: 'La tour-ossuaire', distance: '0 m', description: 'Trois étages de mémoire et une cloche' },
      {
        name: 'La rivière dans la cour',
        distance: '20 m',
        description: 'On dit que la prière y sonne plus clair',
      },
    ],
    nearbyAttractions: [
      { distance: '29 km', description: 'Une maison aux tapis contre le froid' },
      { distance: '30 km', description: 'Des lettres à des dieux' },
      { name: 'La cascade de Déyanitsa', distance: '8 km', description: 'Un fil blanc sur le rocher' },
    ],
    restaurants: [
      {
        name: 'Auberge « L’orfèvre mange à la cuillère de bois »',
        distance: '4 km',
        description: 'Polenta au fromage battu',
      },
      { name: 'Mehana « La navette s’arrête à midi »', description: 'Truite et poireaux' },
      { name: 'Salon de thé « Canevas et Cannelle »', description: 'Des biscuits triangulaires' },
      {
        name: 'Maison d’hôtes « Le tapis n’est pas volant »',
        description: 'Mais dessous, on dort à merveille',
      },
    ],
    mission: {
      title: 'Mission : la cloche sonne encore',
      description: 'Ici, après chaque incendie, quelqu’un apporte la première poutre.',
      tasks: [
        { text: 'Place-toi dans la cour et tends l’oreille vers la rivière. Puis trouve-la' },
        { text: 'Photographie la tour du monastère' },
        { text: 'Compte les étages de la tour et devine auquel pend la cloche' },
        {
          text: 'Dis quel métier a fait connaître Tchiprovtsi dans le monde',
          quizQuestion: 'Quel métier de Tchiprovtsi est sur la liste de l’UNESCO ?',
          quizAnswer: 'Le tissage des kilims',
          quizHint: 'On marche sur les uns, les autres pendent au mur.',
        },
      ],
      reward: { badge: 'Porteur de poutres', title: 'Ami des orfèvres' },
    },
    funFact:
      'Les orfèvres de Tchiprovtsi couvraient d’argent des évangiles pour des monastères, de la Valachie au mont Athos. Après l’insurrection, leur métier a disparu. On dirait que les motifs se sont cachés dans les tapis.',
    quiz: { answers: ['La fonte des cloches', 'La construction de ponts', '', 'La sculpture sur bois'] },
  },
  gallery: [
    { caption: 'Le monastère de Tchiprovtsi et la tour de ses défenseurs' },
    { caption: 'Les kilims de Tchiprovtsi, qui vivent plus longtemps que leurs maîtres' },
    { caption: 'L’iconostase sculptée de l’église du XIXe siècle' },
  ],
};
