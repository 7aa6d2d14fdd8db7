import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Au-dessus de Batak, deux récits de résistance sont réunis sur une colline : celui des insurgés d’avril 1876 et celui des partisans du détachement Anton Ivanov, à l’hiver 1944. Le mémorial date du temps où la mémoire se bâtissait en grand, pour être vue de loin, et regarde la montagne où les uns et les autres ont cherché le salut. D’en haut, on voit toute la ville, avec ses toits et la forêt derrière.',
    workingHours: 'Toute l’année',
    admission: 'Gratuit',
    tips: 'Monte après le musée et l’église, quand tu as besoin d’air. Le lac de barrage de Batak est à environ 10 km, il y a là de quoi déjeuner.',
  },
  content: {
    heroSubtitle: 'Deux souvenirs sur une colline',
    fullDescription:
      'Au-dessus de Batak, il y a un endroit d’où la ville tient dans la paume, et l’histoire non. Le mémorial est dédié aux gens d’avril 1876 et aux partisans de l’hiver 1944. La pierre est lourde, le vent rapide. Ne te hâte pas de décider ce que tu en penses. Assieds-toi et regarde les toits.',
    history: [
      {
        title: 'Avril au-dessus de Batak',
        text: 'Batak se soulève et le paie plus cher que presque toute autre ville. La nouvelle fait le tour du monde, parce que des étrangers voient ce qui s’est passé et l’écrivent.',
      },
      {
        title: 'L’hiver dans la montagne',
        text: 'Le détachement Anton Ivanov se cache dans les forêts de Batak. Le froid, la faim et l’encerclement en viennent à bout. Peu survivent.',
      },
      {
        title: 'Deux époques sur un même escalier',
        year: '1978',
        text: 'Le mémorial est inauguré cent ans après la Libération et parle la langue de son temps, haut et fort. Les gens le lisent encore chacun à sa façon. Cela aussi fait partie de la mémoire.',
      },
    ],
    relatedPeople: [
      {
        name: 'Les gens de Batak',
        role: 'Plusieurs générations',
        connection: 'Leur mémoire ne tient pas dans un seul nom.',
      },
    ],
    nearbySites: [
      { distance: '900 m', description: 'Le récit, avec des noms et des visages' },
      { description: 'L’église dont les murs n’ont pas été repeints' },
    ],
    nearbyAttractions: [
      {
        name: 'Lac de barrage de Batak',
        distance: '10 km',
        description: 'Une eau large, après laquelle on respire mieux',
      },
      { description: 'Une grotte blanche au nom de conte' },
    ],
    restaurants: [
      { name: 'Auberge « Printemps tardif »', description: 'Pommes de terre, fromage et pain chaud' },
      { name: 'Mehana « Le pin tient parole »', distance: '700 m', description: 'Agneau et jus de myrtille' },
      { name: 'Salon de thé « Doucement, la forêt écoute »', description: 'Infusion de serpolet' },
      {
        name: 'Maison d’hôtes « Une fenêtre et une couverture »',
        distance: '1 km',
        description: 'Un poêle à bois et des nuits blanches',
      },
    ],
    mission: {
      title: 'Mission : vu d’en haut',
      description: 'Ici, personne ne fait la course. Il suffit de rester un peu.',
      tasks: [
        { text: 'Trouve d’ici l’église Sveta Nédélia' },
        { text: 'Photographie le mémorial avec la montagne derrière' },
        { text: 'Reste en silence jusqu’à entendre trois sons différents' },
        {
          text: 'Dis où les uns et les autres ont cherché le salut',
          quizQuestion: 'Où les insurgés de 1876 et les partisans de 1944 cherchent-ils tous le salut ?',
          quizAnswer: 'Dans la montagne',
          quizHint: 'Elle est verte en été et blanche en hiver.',
        },
      ],
      reward: { badge: 'Témoin sur la colline', title: 'Quelqu’un qui s’est arrêté' },
    },
    funFact:
      'Ici, l’hiver, les partisans marchaient dans la neige profonde en posant tous le pied dans la même trace. Leurs poursuivants ne pouvaient pas dire combien ils étaient.',
    quiz: { answers: ['Dans les monastères', '', 'De l’autre côté du Danube', 'Dans les grandes villes'] },
  },
  gallery: [
    { caption: 'Le mémorial au-dessus de Batak au petit matin' },
    { caption: 'Les toits de Batak, qui tiennent dans la paume' },
    { caption: 'La forêt d’hiver où se cachaient les gens du détachement' },
  ],
};
