import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'The water of the Krushuna Waterfalls is turquoise because it runs over tufa, a soft stone that it has been piling up itself for centuries. The highest fall is about 20 meters, and below it dozens of shallow pools are set like steps for giants. Little wooden bridges and paths go around the cascade on all sides. Hermit monks once lived in the cliffs above it, and their cells can still be seen.',
    workingHours: 'Open all year (08:00–18:00 in summer)',
    admission: 'Fee at the park entrance',
    tips: "Bathing is forbidden, because the tufa is fragile. There's most water in May and June, and the paths are slippery, so wear shoes with a good tread.",
  },
  content: {
    heroSubtitle: 'Steps for giants with wet feet',
    fullDescription:
      "In Krushuna water doesn't hollow out rock, it builds it. Every year the tufa grows by a millimeter and the turquoise pools get rounder. Wooden paths lead you from fall to fall. Hold on to the railings and don't tread on the steps. They're still under construction.",
    history: [
      {
        title: 'Water carries stone',
        year: 'Thousands of years',
        text: 'The spring comes out of a cave, its water full of dissolved limestone. As soon as the air touches it, the stone settles in thin barriers.',
      },
      {
        title: 'The hermits',
        year: '13th–14th century',
        text: 'Hesychast monks chose the niches in the rock above the water. They believed that whoever keeps silent long enough sees light.',
      },
      {
        title: 'The little bridges',
        year: '21st century',
        text: 'People loved the cascades so much that they were smothering them with care. Wooden paths save both the tufa and the sneakers.',
      },
    ],
    relatedPeople: [
      {
        name: 'The hermit of Krushuna',
        role: 'Hesychast monk (14th century)',
        connection:
          'He lived in a niche in the rock above the falls. The river and the frogs were company enough.',
      },
    ],
    nearbySites: [
      { name: 'The big fall', distance: '300 m', description: 'About 20 meters of white curtain' },
      { name: 'The spring in the cave', distance: '600 m', description: 'A whole river comes out of it' },
    ],
    nearbyAttractions: [
      { distance: '15 km', description: 'A hall for bats and helicopters' },
      { distance: '22 km', description: "The inn that Levski didn't manage to leave" },
    ],
    restaurants: [
      { name: 'The Trout Took the Elevator, eatery', distance: '400 m', description: 'Grilled fish' },
      { name: 'The Turquoise with Seasoning Tavern', description: 'Kachamak (cornmeal mash) and bacon' },
      { name: 'The Wet Sole Café', description: 'A waffle for weary feet' },
      {
        name: 'The Drip-Drop All Night Guesthouse',
        distance: '700 m',
        description: 'Some people pay for this sound',
      },
    ],
    mission: {
      title: 'Mission: Slow as Stone',
      description: "The steps grow a millimeter a year. Don't put pressure on them.",
      tasks: [
        { text: 'Find a leaf that is already being covered in stone' },
        { text: 'Photograph a pool and the fall above it' },
        { text: 'Find the spot on the path from which you can see the most pools at once' },
        {
          text: 'Say why the path is wooden',
          quizQuestion: 'Why must nobody tread in the pools of the Krushuna Waterfalls?',
          quizAnswer: 'The tufa is fragile',
          quizHint: 'It snaps like a wafer.',
        },
      ],
      reward: { badge: 'Water with Patience', title: 'Wet to the Ankle' },
    },
    funFact:
      'Tufa swallows twigs, leaves and even moss. Years later only their shape is left inside, empty. A forest of stone whose leaves nobody knows anymore.',
    quiz: { answers: ['The water is hot', 'Leeches live there', "It's drinking water"] },
  },
  gallery: [
    { caption: 'The Krushuna Waterfalls with their turquoise pools' },
    { caption: 'Spring water from the cave, full of dissolved stone' },
    { caption: 'The cascades in autumn, when the leaves bathe in them' },
  ],
};
