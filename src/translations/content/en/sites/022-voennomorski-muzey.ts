import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'The torpedo boat Drazki stands on dry land in front of the museum, but in November 1912 it stole through the dark toward the Turkish cruiser Hamidiye and hit it with a torpedo. In the garden around it are anchors, guns and the yacht Cor Caroli, in which Georgi Georgiev sailed around the world alone. The halls inside tell of sailors, with flags, model ships and logbooks from distant voyages.',
    workingHours: 'Wed–Sun 10:00–18:00 (Mon–Tue closed)',
    admission: '10 leva (€5) / 5 leva (€2.50) students',
    tips: 'Climb on the deck of the Drazki and see how cramped the crew were. The museum is in the Sea Garden and goes well with a walk by the sea.',
  },
  content: {
    heroSubtitle: 'Ships that guard the Sea Garden',
    fullDescription:
      "In the Sea Garden, between the paths and the ice cream, a warship has stopped for good. Around it are anchors heavier than a car, mines with little horns and a periscope that makes the gulls look very suspicious. Step on deck and duck your head: the sailors weren't short, the ship is simply narrow.",
    history: [
      {
        title: 'A navy of a few steamers',
        text: 'The new Bulgarian state got its first naval vessels on the Danube. The sailors learned on the go, and the orders still had a Russian accent. The sea came a few years later.',
      },
      {
        title: 'A torpedo in the dark',
        year: '21 November 1912',
        text: 'Four small boats left Varna to face a big cruiser. The Drazki got closest, fired and hit. The Hamidiye barely reached Constantinople with its bow in the water, and the blockade of the coast weakened.',
      },
      {
        title: "A sailors' room for memories",
        text: 'Naval officers gathered flags, charts and instruments so that they would not vanish. The small collection grew and in time became a museum. The heaviest things stayed in the yard: there is simply no such door.',
      },
      {
        title: 'The Drazki on dry land',
        text: 'The boat was brought ashore and set on a pedestal. Since then several generations of children have turned an imaginary wheel on its deck.',
      },
      {
        title: 'Alone around the Earth',
        text: 'Georgi Georgiev sailed around the world in the yacht Cor Caroli in a little over two hundred days. He lived on canned food, talked to the wind and returned to Havana, exactly where he had started.',
      },
    ],
    relatedPeople: [
      {
        name: 'Dimitar Dobrev',
        role: 'Naval officer (1868–1944)',
        connection: 'He commanded the torpedo boats on the night of the attack.',
      },
      {
        name: 'Georgi Georgiev',
        role: 'Seafarer (1930–1980)',
        connection:
          'The first Bulgarian to sail around the world alone in a yacht. It stands in front of the museum.',
      },
    ],
    nearbySites: [
      { name: 'The torpedo boat Drazki', distance: '0 m', description: 'Look at it from the bow' },
      { name: 'The Sea Garden', description: 'Shade from the harbor to the beach' },
    ],
    nearbyAttractions: [
      { distance: '300 m', description: 'The Romans loved water too' },
      { distance: '1.3 km', description: 'The oldest gold' },
      { distance: '15 km', description: 'Cells in the white cliff' },
    ],
    restaurants: [
      { name: 'The Dough Torpedo Restaurant', description: 'Fast-acting rolls' },
      { name: 'The Salty Boatswain Eatery', description: 'Fish soup on command' },
      { name: 'The Ice Cream on Board Pastry Shop', description: 'It melts at ten knots' },
      {
        name: "The Admiral's Hammock Hotel",
        distance: '600 m',
        description: 'The beds are ordinary ones, though',
      },
    ],
    mission: {
      title: 'Mission: Night Watch',
      description: 'Discover how a small ship beats a big one.',
      tasks: [
        { text: 'Find the Drazki and guess where the torpedo came out' },
        { text: 'Photograph the torpedo boat from the front' },
        { text: 'Find the biggest anchor and compare its height with yours' },
        {
          text: 'Answer: what is the yacht in the yard called?',
          quizQuestion: 'In which yacht did Georgi Georgiev sail around the world?',
          quizAnswer: 'Cor Caroli',
          quizHint: 'Two words, both beginning with C.',
        },
      ],
      reward: { badge: 'Night Watch', title: 'Pilot of the Garden' },
    },
    funFact:
      'The ship in front of the museum has a secret. Most of it is really the Strogi, the twin that took part in the same attack and later took the name of its more famous comrade.',
    quiz: { answers: ['', 'Vega', '', 'Pobit Kamak'] },
  },
  gallery: [
    { caption: 'The torpedo boat Drazki ashore in front of the museum' },
    { caption: "A ship's anchor in the yard, too heavy for a showcase" },
    { caption: 'A telescope with which sailors watch the horizon' },
    { caption: 'A yacht under sail: this is how to circle the world alone' },
  ],
};
