import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La petite église de Dobarsko est peinte en 1614 et dédiée aux saints guerriers Théodore Tiron et Théodore Stratilate. Dehors, elle est basse et modeste ; dedans, pas un pouce de vide : des centaines de visages dans des couleurs qui tiennent depuis quatre siècles. Ce qui intrigue le plus, c’est le halo autour du Christ, qui rappelle une fusée. La tradition relie le village aux soldats aveuglés de Samuel, venus se laver les yeux à sa source.',
    admission: '2 leva (1 €)',
    tips: 'Photographie sans flash, il abîme les peintures. Si la porte est fermée, demande au village : la clé n’est en général pas loin.',
  },
  content: {
    heroSubtitle: 'Un ciel de 1614 dans une église basse',
    fullDescription:
      'Baisse la tête pour entrer, puis relève-la et oublie de la redescendre. Dans cette église, tous les murs parlent : saints à cheval, festins, miracles, tempêtes. Les peintres n’ont pas signé, mais ils ont laissé des centaines de visages. Leurs yeux sont si vivants qu’on a envie, malgré soi, de dire « Bonjour ».',
    history: [
      {
        title: 'Des soldats sans lumière',
        text: 'Selon la tradition locale, une partie des soldats aveuglés de Samuel sont arrivés à Dobarsko. Ils se sont lavé les yeux à la source, près de l’église actuelle, et certains ont recouvré la vue. L’eau coule toujours, et les gens en boivent avant d’entrer.',
      },
      {
        title: 'Les chanteurs à la gadoulka',
        text: 'Pendant des siècles, des musiciens aveugles partent du village, leur gadoulka (petite vièle) sous le bras, pour courir foires et monastères. Ils ont leur confrérie, des apprentis et une langue secrète. Avec leurs chansons voyagent aussi les nouvelles qu’on ne dit pas à voix haute.',
      },
      {
        title: 'La lumière naît à l’intérieur',
        text: 'Des peintres inconnus couvrent l’église d’images du sol au plafond. Dehors, elle est basse et paraît toute modeste. Dedans, le bleu, l’or et le rouge répondent à des temps difficiles.',
      },
      {
        title: 'Des artisans armés de savon et de patience',
        text: 'Des restaurateurs débarrassent les peintures de la suie de milliers de cierges. Sous le noir apparaît un Christ dans une lumière aux pointes aiguës, et beaucoup s’écrient : on dirait un vaisseau spatial.',
      },
      {
        title: 'Les grands-mères chantent à deux voix',
        year: 'Aujourd’hui',
        text: 'Les grands-mères de Dobarsko sont connues pour leur chant ancien à deux voix. Si tu as la chance de les entendre, tu comprendras que les chanteurs aveugles ont tout de même laissé des héritières.',
      },
    ],
    relatedPeople: [
      {
        name: 'Les chanteurs aveugles de Dobarsko',
        role: 'Musiciens ambulants (jusqu’au XXe s.)',
        connection:
          'Ils portent les chansons du village dans toute la péninsule et forment eux-mêmes les suivants.',
      },
      {
        name: 'Les peintres inconnus',
        role: 'Artistes (XVIIe s.)',
        connection: 'Ils peignent l’église en 1614. En guise de signature, ils nous ont laissé tout un ciel.',
      },
    ],
    nearbySites: [
      {
        name: 'La source qui guérit',
        distance: '0 m',
        description: 'Une eau froide qui a une longue histoire',
      },
      {
        name: 'Les vieilles maisons',
        distance: '100 m',
        description: 'De la pierre, du bois et des bancs devant les portes',
      },
    ],
    nearbyAttractions: [
      {
        name: 'La cascade Chtrokaloto',
        distance: '4 km',
        description: 'Une promenade dans la forêt au-dessus du village',
      },
      { distance: '20 km', description: 'La grande église de Bansko' },
      { description: 'La maison d’un poète' },
    ],
    restaurants: [
      { name: 'Mehana « La Gadoulka gourmande »', description: 'Feuilleté aux herbes et yaourt' },
      { name: 'Auberge « Le Sixième Sens »', description: 'Devine les épices les yeux fermés' },
      { name: 'Salon de thé « À deux voix »', description: 'Thé de la montagne et contes' },
      {
        name: 'Maison d’hôtes « L’Octave de grand-mère »',
        distance: '200 m',
        description: 'Petit-déjeuner en chanson, si tu demandes gentiment',
      },
    ],
    mission: {
      title: 'Mission : la fusée de l’an 1614',
      description: 'Entre sans bruit et trouve la peinture dont tout le monde discute.',
      tasks: [
        { text: 'Ferme les yeux une minute près de la source et énumère ce que tu entends' },
        { text: 'Photographie l’église de l’extérieur' },
        { text: 'Trouve un saint à cheval et dis la couleur du cheval' },
        {
          text: 'Réponds : à quoi ressemble le halo autour du Christ ?',
          quizQuestion:
            'À quoi compare-t-on le halo autour du Christ dans la « Transfiguration » de Dobarsko ?',
          quizAnswer: 'À une fusée',
          quizHint: 'Elle vole plus haut que l’avion.',
        },
      ],
      reward: { badge: 'Fresque cosmique', title: 'À l’écoute des chanteurs aveugles' },
    },
    funFact:
      'Selon la tradition, des soldats aveuglés du tsar Samuel se sont installés ici et se lavaient les yeux à la source du lieu. Plus tard, le village devient célèbre pour ses chanteurs aveugles.',
    quiz: { answers: ['À une cloche', '', 'À une couronne', 'À une barque'] },
  },
  gallery: [
    { caption: 'L’église de Dobarsko : petite dehors, infinie dedans' },
    { caption: 'Les murs de pierre et la porte basse de l’église' },
    { caption: 'La « Transfiguration » et son halo qui ressemble à une fusée' },
    { caption: 'Les saints guerriers Théodore Tiron et Théodore Stratilate' },
    { caption: 'La Nativité, peinture murale de 1614' },
    { caption: 'La source des soldats aveuglés de Samuel' },
  ],
};
