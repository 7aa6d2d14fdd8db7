import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Streltcha se soulève le 22 avril 1876, et le musée garde les armes, le drapeau et les noms des siens. Mais la petite ville se souvient aussi d’une grandeur plus ancienne : le tumulus de Jaba Moguila, où l’on a découvert un temple-tombeau thrace avec des lions de pierre. On y parle encore de la cueillette des roses, des eaux thermales et des costumes de la Sredna Gora.',
    admission: '1 lev (0,50 €) / 0,50 leva (0,25 €) élèves',
  },
  content: {
    heroSubtitle: 'Une petite ville avec des lions dans son tumulus',
    fullDescription:
      'Streltcha est petite et sent la rose, c’est pourquoi personne ne s’attend à la trouver entre des lions de pierre et des fusils. Le musée les réunit sous un toit : un tombeau thrace, un costume de la Renaissance nationale, un drapeau d’insurgés. Puis tu sors, la ville boit son café, et l’eau thermale coule chaude. Et dans une vitrine se tait la trompette avec laquelle Panayot Volov donna le signal aux insurgés.',
    history: [
      {
        title: 'Les lions de Jaba Moguila',
        year: 'Ve–IVe siècle av. J.-C.',
        text: 'Sous un tumulus au nom amusant, la Butte de la grenouille, repose un noble thrace, et au-dessus de l’entrée sont sculptés des lions à longue crinière. Devant la porte l’attendait son char, avec les chevaux.',
      },
      {
        title: 'Des voisins des deux côtés',
        year: 'XIXe siècle',
        text: 'À Streltcha vivent des Bulgares et des Turcs, et leurs cours se touchent. Les uns élèvent des moutons, les autres labourent, et l’eau chaude est à tous. En avril 1876, ce voisinage finit en un jour.',
      },
      {
        title: 'Une insurrection de cour en cour',
        year: '22 avril 1876',
        text: 'Les cloches sonnent, et des gens qui hier encore se prêtaient du sel commencent à se battre. L’aide vient de Panaguiourichté. Streltcha brûle, et chaque rue a ses morts.',
      },
      {
        title: 'Du blé, des roses et de l’eau minérale',
        text: 'La petite ville se rebâtit. On plante plus de roses et l’on ouvre des bains. Grâce à eux, les visiteurs arrivent avec un mal de dos et repartent avec une recette de confiture.',
      },
      {
        title: 'De l’argent dans le coffre de la mairie',
        year: 'Aujourd’hui',
        text: 'Les ornements d’argent du char restèrent longtemps dans un coffre fermé à la mairie, et tout le monde les oublia. En 2015, le maire décida de voir ce qu’il y avait dedans. S’il fait beau, va jusqu’au tumulus lui-même, près de la ville.',
      },
    ],
    relatedPeople: [
      {
        name: 'Gueorgui Kitov',
        role: 'Archéologue (1943–2008)',
        connection: 'Il étudie Jaba Moguila et rend ses lions à la lumière.',
      },
    ],
    nearbySites: [
      {
        name: 'Le char de Jaba Moguila',
        distance: '0 m',
        description: 'Quatre roues et de l’argent d’il y a vingt-quatre siècles',
      },
      {
        name: 'La salle de l’insurrection',
        description: 'Des armes, un drapeau et des noms de famille connus',
      },
    ],
    nearbyAttractions: [
      { name: 'Jaba Moguila', distance: '2 km', description: 'Un tombeau thrace caché sous l’herbe' },
      { distance: '15 km', description: 'Neuf vases d’or pur' },
      { distance: '20 km', description: 'La maison de l’homme dont la lettre souleva aussi Streltcha' },
    ],
    restaurants: [
      { name: 'Auberge « La grenouille a fait slurp »', description: 'Ragoût et pain maison' },
      {
        name: 'Mehana « Le Lion au régime »',
        description: 'Des salades, des grillades et beaucoup de poivrons',
      },
      { name: 'Pâtisserie « Demande en rose »', description: 'Loukoum, sirop et eau glacée' },
      {
        name: 'Hôtel « L’Oreiller tiède de vapeur »',
        distance: '500 m',
        description: 'Bassin minéral et chambres calmes',
      },
    ],
    mission: {
      title: 'Mission : des lions et des roses',
      description: 'Un char, une trompette et une grenouille : trouve-les dans cet ordre.',
      tasks: [
        { text: 'Trouve le char de Jaba Moguila et compte ses roues' },
        { text: 'Photographie le bâtiment du musée' },
        { text: 'Trouve la trompette avec laquelle Panayot Volov donna le signal aux insurgés' },
        {
          text: 'Réponds : quel animal a donné son nom au tumulus ?',
          quizQuestion:
            'De quel animal le tumulus aux lions de pierre, près de Streltcha, tient-il son nom ?',
          quizAnswer: 'Une grenouille',
          quizHint: 'Elle saute, coasse et aime les marais.',
        },
      ],
      reward: { badge: 'Gardien des lions', title: 'Rosiériste de Streltcha' },
    },
    funFact:
      'Le tumulus aux lions doit son nom de grenouille à ses voisines. Il était autrefois entouré d’un fossé large de trente mètres et plein d’eau, et cela y coassait si fort que le nom est resté.',
    quiz: { answers: ['Une tortue', 'Un lion', 'Un hérisson'] },
  },
  gallery: [
    { caption: 'Un tumulus thrace et un lion de pierre près de Streltcha' },
    { caption: 'Un panier de roses : le parfum de Streltcha en mai' },
    { caption: 'L’eau minérale chaude qui attire des gens de loin' },
  ],
};
