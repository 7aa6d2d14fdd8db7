import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Varocha est le vieux quartier bulgare de Blagoevgrad, avec ses pavés, ses galeries de bois et ses cours tranquilles au bord de la Bistritsa. Au milieu se dresse l’église de la Présentation-de-la-Vierge, de 1844, à la façade colorée et à l’iconostase sculptée. Autour, les maisons de la Renaissance nationale se serrent comme sur une photo de famille et abritent aujourd’hui des collections et des ateliers.',
    workingHours: 'Toute l’année',
    admission: 'Gratuit',
  },
  content: {
    heroSubtitle: 'La vieille ville dans le dos de la neuve',
    fullDescription:
      'Tu passes un pont, tu tournes, et le bruit de Blagoevgrad devient soudain le filet d’eau d’une fontaine. Varocha est l’ancien quartier bulgare : murs blancs, étages en surplomb et portes derrière lesquelles quelqu’un aiguise, peint ou boit simplement son café.',
    history: [
      {
        title: 'Un quartier aux petites portes secrètes',
        text: 'Les artisans bulgares s’installent les uns près des autres au bord de la Bistritsa. Les cours ont de petites portes vers les voisins. En cas de malheur, c’est une issue ; le dimanche, le plus court chemin vers la confiture.',
      },
      {
        title: 'L’église aux habits bariolés',
        text: 'L’église de la Présentation-de-la-Vierge reçoit une façade de toutes les couleurs, comme on en voit rarement. À l’intérieur, des boiseries où travaillent les meilleurs sculpteurs de la région. Les enfants trouvent d’abord les oiseaux peints.',
      },
      {
        title: 'Le garçon de Varocha',
        text: 'Gueorgui Izmirliev quitte l’école militaire et part pour l’Insurrection d’Avril. Il est pris et condamné à mort à Gorna Oriahovitsa. Dans sa maison natale, on raconte toujours son histoire.',
      },
      {
        title: 'Les portes sauvées',
        text: 'De hauts immeubles poussent autour de Varocha, mais les vieilles maisons sont restaurées et réunies en un ensemble. Parfois, ce qu’une ville peut faire de mieux, c’est de ne pas toucher.',
      },
      {
        title: 'Des artistes pour voisins',
        year: 'Aujourd’hui',
        text: 'Dans les maisons, il y a des galeries, des collections et de petits ateliers. Le soir, les lampes colorent les murs blancs, et les étudiants de toute la ville prouvent que même un vieux quartier peut se coucher tard.',
      },
    ],
    relatedPeople: [
      {
        name: 'Gueorgui Izmirliev, le Macédonien',
        role: 'Révolutionnaire (1851–1876)',
        connection:
          'Il naît à Varocha et prend part aux préparatifs de l’Insurrection d’Avril dans le pays de Tarnovo.',
      },
    ],
    nearbySites: [
      {
        name: 'L’église de la Présentation-de-la-Vierge',
        distance: '50 m',
        description: 'Une façade peinte comme un jour de fête',
      },
      { name: 'La maison de Gueorgui Izmirliev', distance: '100 m', description: 'L’enfance d’un insurgé' },
    ],
    nearbyAttractions: [
      { distance: '150 m', description: 'Des objets de toute la vallée' },
      { distance: '12 km', description: 'Des tours bâties par la pluie' },
      { distance: '31 km', description: 'Des arcades, des peintures et une montagne' },
    ],
    restaurants: [
      { name: 'Mehana « Les pavés ont des dents »', description: 'Poivrons frits et sirené maison' },
      { name: 'Auberge « La voisine jette un œil »', description: 'Ce qu’on a cuisiné aujourd’hui' },
      { name: 'Café « La Cour aux trois chats »', description: 'Un café sous la vigne' },
      {
        name: 'Maison d’hôtes « La petite porte vers la confiture »',
        description: 'Une galerie de bois et une nappe blanche',
      },
    ],
    mission: {
      title: 'Mission : par les petites portes de Varocha',
      description: 'Assemble le quartier avec des portes, des fenêtres et des motifs.',
      tasks: [
        { text: 'Trouve trois portes de bois différentes et choisis celle qui a l’air la plus vieille' },
        { text: 'Photographie une maison de la Renaissance nationale à Varocha' },
        { text: 'Trouve une fleur ou un oiseau peints sur la façade de l’église' },
        {
          text: 'Réponds : d’où vient le mot « varocha » ?',
          quizQuestion:
            'De quelle langue vient le mot « varocha », qui désigne les vieux quartiers des villes ?',
          quizAnswer: 'Du hongrois',
          quizHint: 'La capitale de ce pays est Budapest.',
        },
      ],
      reward: { badge: 'Petite porte vers le passé', title: 'Dans le voisinage de Varocha' },
    },
    funFact:
      'À Varocha est né Gueorgui Izmirliev, dit le Macédonien. À vingt-cinq ans, il est déjà l’un des chefs de l’Insurrection d’Avril dans le pays de Tarnovo.',
    quiz: { answers: ['Du français', '', 'De l’italien', 'De l’arabe'] },
  },
  gallery: [
    { caption: 'L’église bariolée au cœur du vieux quartier de Varocha' },
    { caption: 'La porte d’une cour où n’entre pas le bruit de la ville' },
    { caption: 'Bois sculpté, or et icônes dans l’église de la Présentation-de-la-Vierge' },
  ],
};
