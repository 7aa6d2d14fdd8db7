import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Derrière les hauts murs d’Arbanassi se cachent quelques-unes des plus riches maisons et églises des XVIe–XVIIIe siècles. Les marchands d’ici vendaient bétail, soie et peaux jusqu’à Venise et en Russie, et bâtissaient leurs maisons comme des forteresses, avec grilles, cachettes et portes ferrées. Dehors, l’église de la Nativité ressemble à une grange ; dedans, les peintures couvrent chaque mur et chaque voûte de milliers de figures.',
    workingHours: 'Toute l’année',
    admission: 'Gratuit (maisons et églises payantes)',
    tips: 'Entre au moins dans l’église de la Nativité et dans la maison Konstantsaliev. Le village est à environ 4 km de Véliko Tarnovo, et de sa lisière on voit tout Tsarevets.',
  },
  content: {
    heroSubtitle: 'De hauts murs derrière lesquels embaument les roses',
    fullDescription:
      'Côté rue, Arbanassi se tait : de la pierre, une porte, encore de la pierre. Le vrai village commence à l’intérieur, avec les fontaines, les plafonds sculptés et les jardins. Les marchands d’ici savaient que la richesse est plus sûre quand elle ne se voit pas. Même leurs églises sont basses et simples au-dehors, et dedans on ne sait pas où regarder d’abord.',
    history: [
      {
        title: 'Un cadeau du sultan',
        text: 'Le village d’Arbanassi figure dans un acte par lequel Soliman le Magnifique le donne à Rustem Pacha, son futur gendre. Pour les habitants, c’est une bonne nouvelle : des impôts plus légers et plus de liberté pour commercer.',
      },
      {
        title: 'Peaux, soie et longues routes',
        year: 'XVIIe siècle',
        text: 'Les caravanes d’Arbanassi vont jusqu’en Italie, en Hongrie et en Russie. Elles reviennent avec des étoffes, des livres et de nouvelles habitudes. Voilà pourquoi certaines maisons ont une pièce pour écrire, et d’autres leur propre bain.',
      },
      {
        title: 'L’église qui grandit avec ses images',
        text: 'L’église de la Nativité est peinte pendant près de cent ans par plusieurs artistes. Parmi ses milliers de figures tourne la Roue de la vie : le jeune homme monte, l’homme mûr trône en haut, le vieillard descend. Personne n’arrive à l’arrêter.',
      },
      {
        title: 'Les nuits des brigands',
        text: 'Des bandes de brigands, les kardjalis, attaquent le village et l’incendient. Beaucoup de familles partent et ne reviennent pas. Sur les maisons qui restent, les grilles et les portes ferrées montrent encore de quoi les gens se gardaient.',
      },
      {
        title: 'Frappe là où il y a une plaque',
        text: 'Les plus belles demeures et les églises sont restaurées et ouvertes aux visiteurs. Dans les autres maisons, des gens vivent : toutes les portes ne cachent donc pas un musée. Derrière certaines, on fait simplement de la confiture de roses.',
      },
    ],
    relatedPeople: [
      {
        name: 'Rustem Pacha',
        role: 'Grand vizir (XVIe s.)',
        connection:
          'Il reçoit le village du sultan et, sans le vouloir, aide ainsi ses marchands à s’enrichir.',
      },
      {
        name: 'La famille Konstantsaliev',
        role: 'Marchands (XVIIe–XIXe s.)',
        connection:
          'Leur maison est l’une des plus grandes du village et montre comment vit une riche famille d’Arbanassi.',
      },
    ],
    nearbySites: [
      {
        name: 'L’église de la Nativité',
        distance: '400 m',
        description: 'Simple au-dehors, infinie au-dedans',
      },
      {
        name: 'La maison Konstantsaliev',
        distance: '350 m',
        description: 'Une pièce pour chaque moment de la journée',
      },
    ],
    nearbyAttractions: [
      { distance: '200 m', description: 'D’autres peintures sous un plafond de bois' },
      { distance: '2,9 km', description: 'La colline des tsars, juste en face' },
      { distance: '2,8 km', description: 'La forteresse des boyards' },
    ],
    restaurants: [
      { name: 'Mehana « La porte a des oreilles »', description: 'Agneau au riz et aux épinards' },
      { name: 'Auberge « Sept clés pour le garde-manger »', description: 'Des plats cuits au four de terre' },
      {
        name: 'Pâtisserie « Le Chausson de soie »',
        description: 'Des gâteaux légers à la confiture de roses',
      },
      {
        name: 'Maison d’hôtes « La Rose derrière le mur »',
        distance: '250 m',
        description: 'Une cour qu’on ne voit pas du dehors',
      },
    ],
    mission: {
      title: 'Mission : ce que cache la porte',
      description: 'Trouve la différence entre la rue et la maison.',
      tasks: [
        { text: 'Visite la cour d’une maison-musée et trouve comment se fermait la porte' },
        { text: 'Photographie un mur de pierre avec sa porte de bois' },
        { text: 'Entre dans une église peinte et trouve une scène que tu peux raconter sans paroles' },
        {
          text: 'Réponds : quelle forme a le tableau de la vie humaine ?',
          quizQuestion: 'Quelle forme a le célèbre tableau de la vie humaine dans l’église de la Nativité ?',
          quizAnswer: 'Une roue',
          quizHint: 'La charrette en a au moins deux.',
        },
      ],
      reward: { badge: 'Gardien des clés d’Arbanassi', title: 'Invité derrière la haute porte' },
    },
    funFact:
      'Le nom du village vient d’un vieux mot qui désigne les Albanais. Mais longtemps, ses marchands ont tenu leurs comptes en grec, chanté en bulgare et marchandé dans toutes les langues.',
    quiz: { answers: ['Un escalier', '', 'Un arbre', 'Un navire'] },
  },
  gallery: [
    { caption: 'Une maison d’Arbanassi derrière son haut mur de pierre' },
    { caption: 'Une lourde porte derrière laquelle commence le vrai Arbanassi' },
    { caption: 'La Nativité peinte sur le mur de l’église' },
    { caption: 'Une banquette basse dans une maison de marchand' },
  ],
};
