import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "The Skaklya of Vratsa falls from the edge of the Balkan Mountains right above the town, and at high water you can see it from the streets. It's over 100 meters high and among the highest waterfalls in the country, but its water only comes to visit: when the snow melts and after heavy rain. In the dry months a wet rock is left, with dark stripes that show the way it takes. The path goes through a beech forest and up steps, past the cliffs that climbers love, and ends at a platform with a view of the whole plain.",
    workingHours: 'Open all year',
    admission: 'Free',
    tips: "Come between March and May, when there's most water. The path starts at the edge of town, is steep and takes about two hours up, so bring poles and something warm to put on.",
  },
  content: {
    heroSubtitle: 'A waterfall on a visit, not for rent',
    fullDescription:
      "Skaklya comes when it feels like it. When the snow melts, its white ribbon can be seen all the way from the square in Vratsa, and in August only a wet memory on the rock is left. The path takes you up through a beech forest, to steps and a terrace with a whole plain. If the water isn't there, at least the view doesn't evaporate.",
    history: [
      {
        title: 'The edge of the mountains',
        year: 'Millions of years',
        text: 'The limestone plateau above Vratsa ends in a cliff as high as a thirty-story building. The stream reaches the edge and has only one thing left to do: jump.',
      },
      {
        title: "The poet's road",
        year: '19th century',
        text: 'Writers and poets passed under the cliffs of Vratsa and carried them off in their travel notes. But a rhyme for "Skaklya" is hard to find.',
      },
      {
        title: 'Steps to the edge',
        year: '21st century',
        text: 'Wooden steps and railings make the steep part accessible, but not flat. There are benches along the way, and from each one the town looks smaller.',
      },
    ],
    relatedPeople: [
      {
        name: 'The climbers of Vratsa',
        role: 'Lovers of limestone',
        connection:
          'They learn to climb on the sheer cliffs above the town. The waterfall is a neighbor who is not always at home.',
      },
    ],
    nearbySites: [
      { name: 'The beech forest', distance: '300 m', description: 'Shady until noon, golden in October' },
      { name: 'The upper platform', distance: '1 km', description: 'The whole Danube plain at your feet' },
    ],
    nearbyAttractions: [
      { distance: '3 km', description: 'A silver treasure found in a garden' },
      { distance: '9 km', description: 'A cave with icicles' },
      { distance: '6 km', description: "The end of Botev's road" },
    ],
    restaurants: [
      {
        name: 'The River Is Running Late, eatery',
        distance: '2 km',
        description: 'Roasted peppers with white cheese and a round loaf',
      },
      {
        name: 'The Vertical Kebapche Grill',
        description: 'Grilled minced meat, for strength on the way down',
      },
      { name: 'The Splashes on Your Glasses Café', description: 'Hot chocolate' },
      {
        name: 'The Window on the Leap Hotel',
        distance: '2.5 km',
        description: 'In March you fall asleep to a waterfall',
      },
    ],
    mission: {
      title: 'Mission: A Date with the Unpunctual',
      description: "The waterfall doesn't confirm a time. Go up anyway.",
      tasks: [
        { text: 'Find the dark trace of the water on the rock' },
        { text: 'Photograph the waterfall, or the way it falls' },
        { text: 'Rest three times and look the other way each time' },
        {
          text: "Say when there's most water",
          quizQuestion: 'When is the Skaklya of Vratsa fullest?',
          quizAnswer: 'In spring',
          quizHint: "That's when the snow up there surrenders.",
        },
      ],
      reward: { badge: 'Punctual Guest of the Unpunctual', title: 'One with a Wet Hat' },
    },
    funFact:
      'In a harsh winter the waterfall freezes from top to bottom, and climbers go up it with ice axes. There are few places where you can climb a river.',
    quiz: { answers: ['In August', 'On Midsummer Day', 'Only at night'] },
  },
  gallery: [
    { caption: 'Skaklya, the thin white ribbon above Vratsa' },
    { caption: 'The beech forest through which the path climbs' },
    { caption: 'In autumn the water returns with the first rains' },
  ],
};
