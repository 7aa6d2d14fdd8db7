import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "Under modern Sandanski lies an ancient city with a bishop, colonnades and mosaic floors. The Bishop's Basilica was built and rebuilt between the 4th and the 6th century: a courtyard with a fountain, marble columns and underfoot stone carpets of birds, braids and crosses. All this is in the center of town, between apartment blocks, and that is exactly why it surprises.",
    admission: '4 leva (€2)',
  },
  content: {
    heroSubtitle: "Mosaics between today's apartment blocks",
    fullDescription:
      "The columns stand in the center of Sandanski, and towels dry on the balconies next door. That's what a city that never left looks like. The Bishop's Basilica dates from a time when Christianity already built boldly: a wide courtyard, marble, water and a floor you cross like a garden.",
    history: [
      {
        title: 'A big city by the Struma',
        year: '4th–5th century',
        text: 'The ancient city here was probably called Parthicopolis. It had warm springs, merchants and enough Christians to fill several churches. The bishop lived by the most imposing of them.',
      },
      {
        title: 'A courtyard for a prelude',
        year: '5th–6th century',
        text: 'Before they entered the church, people crossed a courtyard with columns. The water murmured; the traveler washed and took some of the day off his shoulders. The place still makes noisy groups speak more quietly.',
      },
      {
        title: 'A garden underfoot',
        text: 'Craftsmen laid little stones into crosses, circles, plants and birds. The colors are better than on many carpets. A few steps of distance are enough, and the pieces turn into a picture.',
      },
      {
        title: 'The city falls silent',
        year: 'End of the 6th century',
        text: 'Raids and destruction put an end to the great ancient life. People used the stones again, and earth and new houses piled up over the church. The mosaics stayed below, like a letter without an addressee.',
      },
      {
        title: 'Work with little brushes',
        text: 'Archaeologists began to uncover the complex in the middle of the living town. Every street hides something beneath it. Digging for a water pipe here is sometimes very slow work.',
      },
    ],
    relatedPeople: [
      {
        name: 'The holy healers Cosmas and Damian',
        role: 'Physicians and saints (3rd–4th century)',
        connection:
          'They are honored as doctors who took no money. Out of this honor the town was long called Sveti Vrach, the Holy Healer.',
      },
    ],
    nearbySites: [
      {
        name: 'The courtyard with the columns',
        distance: '50 m',
        description: 'Count the bases that still stand',
      },
      { name: 'The mosaic floor', description: 'Look for a bird among the little stones' },
    ],
    nearbyAttractions: [
      { description: 'Spartacus and another mosaic' },
      { distance: '14 km', description: 'A town that has shrunk' },
      { distance: '16 km', description: 'Earth as warm as tea' },
    ],
    restaurants: [
      { name: 'The Tile Fits, restaurant', description: 'Salad in five colors' },
      { name: 'The Cinnamon Cross Pastry Shop', description: 'Cake, not ancient stone' },
      { name: "The Bishop's Balcony Café", description: 'Coffee with a view of the center' },
      { name: 'The Mineral Dream Hotel', distance: '600 m', description: 'Warm water and quiet rooms' },
    ],
    mission: {
      title: 'Mission: A Garden of Little Stones',
      description: 'Find the ancient city between modern balconies.',
      tasks: [
        { text: 'Find the base of a column and guess how thick it was' },
        { text: 'Photograph the columns or mosaics of the basilica' },
        { text: 'Choose a shape from the mosaic and draw it in the air with a finger' },
        {
          text: 'Answer: what is a mosaic made of?',
          quizQuestion: 'What are the colorful pictures on the basilica floor made of?',
          quizAnswer: 'Little stones',
          quizHint: "They're small and hard and get into your shoes.",
        },
      ],
      reward: { badge: 'Colored Tile', title: 'Guest of the Bishop' },
    },
    funFact:
      'The warm springs of Sandanski drew the sick even in ancient times. Sveti Vrach, the Holy Healer, the old name of the town, recalls two doctors who took no money.',
    quiz: { answers: ['Glass beads', 'Seashells', '', 'Clay slabs'] },
  },
  gallery: [
    { caption: 'The early Christian basilica in Sandanski' },
    { caption: 'Columns between which the ancients walked in to pray' },
    { caption: 'Mosaic birds of the kind that adorned early churches' },
  ],
};
