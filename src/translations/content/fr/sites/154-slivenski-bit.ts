import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Les artisans de Sliven qui font des fusils et tissent le drap vivaient dans des maisons comme celle-ci. Sous le large avant-toit, un atelier, un cellier, une pièce à banquettes et une galerie avec vue sur les Pierres bleues. Les objets sont rangés par saisons et par coutumes, si bien que la visite traverse une année entière de la vie de la famille. On voit bien aussi comment la ville d’artisans devient la première ville d’usines du pays.',
    admission: '3 leva (1,50 €) / 1,50 leva (0,75 €) élèves et étudiants',
    tips: 'La fabrique textile de Dobri Jeliazkov est à une courte promenade. Pour la fin, garde le télésiège de Karandila, si le temps est clair.',
  },
  content: {
    heroSubtitle: 'Une maison où l’on tisse et où l’on forge',
    fullDescription:
      'Sliven est une ville de haïdouks et d’artisans, et à la maison les uns comme les autres enlèvent leurs chaussures. Cette maison montre l’autre face des légendes : qui pétrit le pain, qui berce l’enfant, où sèchent les herbes et que faire quand le drap ne suffit pas. Tu passes de la pièce d’hiver à la galerie et tu sens comme toute la maison tournait avec l’année.',
    history: [
      {
        title: 'Un endroit pour le travail et les invités',
        year: 'XIXe siècle',
        text: 'En bas, il y a le cellier et le métier, en haut vivent les gens. Le salon est la pièce la plus belle et la moins utilisée. On y entre en chaussettes propres et le dos droit.',
      },
      {
        title: 'Dobri Jeliazkov démonte le miracle',
        year: 'Années 1830',
        text: 'Un artisan de Sliven apprend de ce qu’il a vu en Russie et rapporte chez lui des plans et des pièces de machines. Il fait des étoffes moins chères et bien régulières. Ainsi commence la première fabrique textile des terres bulgares.',
      },
      {
        title: 'Une ville à sirène',
        text: 'Les machines veulent des gens, les gens veulent des écoles, et la rivière fait tourner les roues. Ce que la grand-mère tissait à la maison se met à sortir par kilomètres. Mais le soir, on se réchauffait toujours près de l’âtre.',
      },
      {
        title: 'La maison reste rangée',
        text: 'La vieille maison devient musée. On y voit la table basse, le berceau et la vaisselle. Tout est à sa place, seule la mère ne demande plus pourquoi tu rentres si tard.',
      },
    ],
    relatedPeople: [
      {
        name: 'Dobri Jeliazkov',
        role: 'Fabricant (1800–1865)',
        connection: 'Il fait du métier de Sliven une industrie et ouvre la première fabrique textile.',
      },
    ],
    nearbySites: [
      {
        name: 'Le salon',
        distance: '0 m',
        description: 'Une banquette devant laquelle tout le monde se tient bien',
      },
      {
        name: 'Le musée de l’industrie textile',
        distance: '600 m',
        description: 'C’est ici que la laine apprend à se dépêcher',
      },
    ],
    nearbyAttractions: [
      { distance: '27 km', description: 'Un village de bois dans la montagne' },
      {
        name: 'Les Pierres bleues',
        distance: '5 km',
        description: 'Des rochers, un télésiège et une grande plaine en bas',
      },
      { distance: '48 km', description: 'Une église que la rivière a prise dans ses bras' },
    ],
    restaurants: [
      {
        name: 'Auberge « Le drap a rétréci »',
        distance: '250 m',
        description: 'Abats au riz à la mode de Sliven et poivrons grillés',
      },
      { name: 'Restaurant « Haïdouk en chemise propre »', description: 'Agneau aux oignons nouveaux' },
      { name: 'Pâtisserie « Laine et Sucre »', description: 'Des gâteaux blancs qui ne grattent pas' },
      {
        name: 'Hôtel « Le Cinquième Chant du coq »',
        distance: '500 m',
        description: 'De grands lits au centre-ville',
      },
    ],
    mission: {
      title: 'Mission : une année sous un seul toit',
      description: 'Trouve toutes les saisons dans quatre pièces.',
      tasks: [
        { text: 'Trouve un objet pour l’hiver et un objet pour l’été' },
        { text: 'Photographie la galerie ou la façade' },
        { text: 'Trouve quelque chose qu’une machine fait aujourd’hui à la maison' },
        {
          text: 'Réponds : qui ouvre la première fabrique textile ?',
          quizQuestion: 'Quel homme de Sliven ouvre la première fabrique textile des terres bulgares ?',
          quizHint: 'Son nom de famille vient du fer, « jéliazo » en bulgare.',
        },
      ],
      reward: { badge: 'Fil de Sliven', title: 'As de la vie d’autrefois' },
    },
    funFact:
      'Dobri Jeliazkov reçoit du sultan une permission spéciale pour sa fabrique. Autrement dit, le premier fabricant bulgare avait le plus important des papiers dans son tiroir.',
    quiz: { answers: ['Evlogui Gueorguiev'] },
  },
  gallery: [
    { caption: 'Le métier à tisser devant la vieille maison de Sliven' },
    { caption: 'Une table basse dressée pour une fête dans le salon' },
    { caption: 'Une maison avec une galerie pour l’été et une pièce chaude pour l’hiver' },
  ],
};
