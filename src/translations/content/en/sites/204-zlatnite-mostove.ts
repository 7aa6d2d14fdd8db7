import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "The Golden Bridges are a river of stone that flows without moving, in the middle of Vitosha. Huge rounded boulders run down the slope for more than 2 kilometers, and the real river, the Vladayska, can be heard somewhere below them. Long weathering smoothed them, not a glacier, as people once thought, and the yellow lichen on them gives them their golden color. They also say that people washed gold from the sand here. It's half an hour from Sofia, and that is exactly why on Sunday half the city is here, with banitsas (cheese pastries), thermos flasks and children jumping from stone to stone.",
    workingHours: 'Open all year',
    admission: 'Free',
    tips: 'Come early or on a weekday: there are few parking places. Jump only on dry stones and in firm shoes. From here paths lead to Cherni Vrah and to Aleko Hut, about 2–3 hours on foot.',
  },
  content: {
    heroSubtitle: 'There are no bridges here, and the gold grows',
    fullDescription:
      "Before you runs a river of stones as big as fridges, sheep and small elephants. It doesn't move. The real water flows below and can be heard if everybody is quiet for a moment. The gold is in the lichens that glow on the round backs. This is Vitosha for beginners: a forest, cool air, lots of children and one question: who arranged them like this?",
    history: [
      {
        title: 'A mountain that cooled from inside',
        year: 'Millions of years ago',
        text: 'Deep below the surface magma cooled and became hard rock. Then everything above it was washed away, and the heart of Vitosha came to light. From outside it is a mountain, but it was born as volcanic dough that never managed to erupt.',
      },
      {
        title: 'How to round an elephant',
        year: 'Thousands of winters',
        text: 'Water enters the cracks, freezes and widens them. The edges crumble and the cores grow round. Torrents carry off the sand and leave the stones. No glacier ever worked here, although it was suspected for a long time.',
      },
      {
        title: 'People with pans',
        year: 'Olden times',
        text: 'There were flakes of gold in the Vladayska River, and people looked for them with patience and wet feet. Some say the name comes from there, others say from the lichen. No one remembers anyone getting rich, but there must have been colds.',
      },
      {
        title: 'The park that starts at the tram',
        text: 'Vitosha became the first nature park in the Balkans. The people of Sofia got something that few capitals have: a forest you can reach with a city ticket and a sandwich.',
      },
    ],
    relatedPeople: [
      {
        name: 'The man from Sofia with the thermos',
        role: 'Sunday hiker',
        connection:
          'He comes at ten, says "how good the air is" and opens the box of meatballs. Without him the landscape is not complete.',
      },
    ],
    nearbySites: [
      {
        name: 'The Vladayska River',
        distance: '0 m',
        description: 'You hear it under the stones before you see it',
      },
      { name: 'The spruce forest', distance: '50 m', description: 'Shade, squirrels and soft paths' },
    ],
    nearbyAttractions: [
      { distance: '6.9 km', description: 'The hut of a certain Lucky One' },
      { distance: '8 km', description: 'The highest place above the capital' },
      { name: 'The arboretum', distance: '4 km', description: 'Mountain trees and flowers with labels' },
    ],
    restaurants: [
      {
        name: 'The Elephant in the Forest Eatery',
        distance: '150 m',
        description: 'Tripe soup, banitsa and ayran (salted yogurt drink)',
      },
      { name: 'The Stone Is Saving a Table, grill', description: 'Sausages by the river of stone' },
      {
        name: 'The Yellow Lichen Teahouse',
        description: 'Mursala mountain tea, and mekitsi (fried dough) with honey',
      },
      {
        name: 'The Thermos Is Still Warm, hut',
        distance: '2 km',
        description: 'A night in the forest, within reach of the city',
      },
    ],
    mission: {
      title: 'Mission: Elephants, Sheep and Fridges',
      description: 'Find an animal that has been pretending to be a stone for thousands of years.',
      tasks: [
        { text: 'Stop by the river of stone and listen for water' },
        { text: 'Photograph the river of stone from the path' },
        { text: 'Find a stone that looks like an animal and give it a name' },
        {
          text: 'Answer: which river runs below the stones?',
          quizQuestion: 'Which river runs below the stones of the Golden Bridges?',
          quizAnswer: 'The Vladayska',
          quizHint: "It's named after the village of Vladaya.",
        },
      ],
      reward: { badge: 'Stone Elephant', title: 'Tamer of Stones' },
    },
    funFact:
      'The yellow-green spots on the rocks are lichens: a fungus and an alga living together. They grow less than a millimeter a year, so step beside them and not on them.',
    quiz: { answers: ['The Iskar', 'The Perlovska', 'The Maritsa'] },
  },
  gallery: [
    { caption: 'The stone river of the Golden Bridges on Vitosha' },
    { caption: 'Spruces by the boulders, keeping cool even in August' },
    { caption: 'The stone river in the snow, motionless in every season' },
  ],
};
