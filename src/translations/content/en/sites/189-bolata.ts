import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: "A bay hidden in Kaliakra's pocket",
    fullDescription:
      'The road goes down between red cliffs, and you think you have the wrong continent. Then a small beach opens before you, shaped like a horseshoe, with water where you can count your toes in calm weather. Kaliakra is only a few kilometers away, but here the wind whistles at half strength. Birds fly over, and the anglers pretend not to see you.',
    history: [
      {
        title: 'A fold in the cliff',
        year: 'Antiquity',
        text: 'In a storm ships look for a quiet place. Bolata is one of the few sheltered bays on this coast, so merchants and pirates probably both knew it.',
      },
      {
        title: 'The forbidden shore',
        text: 'For decades the shore was a border zone, and few people came here. Nature seized its chance and has stayed the way you see it now.',
      },
      {
        title: 'A steppe that wades into the sea',
        year: 'Since 1941',
        text: "Kaliakra is one of Bulgaria's old reserves and now stretches into the sea as well. Steppe, marsh and waves fit into a single glance.",
      },
    ],
    relatedPeople: [
      {
        name: 'The nameless pirate',
        role: 'Hero of local stories',
        connection: 'He hid his treasure so well that he forgot where. Every child helps him look for it.',
      },
    ],
    nearbySites: [
      { name: 'The horseshoe beach', distance: '0 m', description: 'Shallow, sandy and warm early' },
      {
        name: 'The marsh behind the beach',
        distance: '100 m',
        description: 'Reeds, frogs and many watchers',
      },
    ],
    nearbyAttractions: [
      { distance: '3 km', description: 'A narrow cape and old gates' },
      { distance: '15 km', description: 'A town of anchors and guitars' },
      { distance: '19 km', description: 'Seals lived here' },
    ],
    restaurants: [
      { name: 'The Map Ends Here, bistro', description: 'Horse mackerel, salad, silence' },
      { name: 'The Pirate Pays in Mussels, eatery', distance: '4 km', description: 'Mussels with rice' },
      { name: 'The Stork in Transit Café', description: 'Iced tea' },
      {
        name: 'The Bay Was Here, guesthouse',
        distance: '5 km',
        description: "Ask if you don't find it at once",
      },
    ],
    mission: {
      title: "Mission: The Pirate's Map",
      description: 'The cross is where you like it best.',
      tasks: [
        { text: 'Take twelve steps from the water and decide where you would bury a chest' },
        { text: 'Photograph the red cliff and the green water together' },
        { text: 'Count the birds that fly over in a minute' },
        {
          text: 'Say what color the walls of the bay are',
          quizQuestion: 'What color are the cliffs around Bolata Bay?',
          quizAnswer: 'Red',
          quizHint: 'Like a roof tile.',
        },
      ],
      reward: { badge: 'Captain Without a Ship', title: 'Guard of the Horseshoe' },
    },
    funFact:
      'Over Bolata runs the Via Pontica, the old airway of the birds. In autumn thousands of storks can fly past in one day. Nobody gives them right of way, but nobody pushes either.',
    quiz: { answers: ['Black', '', 'White as chalk', 'Green'] },
  },
  gallery: [
    { caption: 'Bolata Bay between the red cliffs' },
    { caption: 'The reeds of the marsh that hides behind the beach' },
    { caption: 'A sailboat seeking shelter in the little bay' },
  ],
};
