import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "On 27 August 1895 Aleko Konstantinov led three hundred people from Sofia toward Cherni Vrah, and so organized hiking in Bulgaria began. The hut named after him is at 1,840 m, below the ridge of Vitosha, and has long been something like the capital's second back yard. Trails, ski runs and children's sleds all start here. On a clear morning Sofia looks like a model, and on a foggy one it isn't there at all.",
    workingHours: 'Open all year',
    admission: 'Chairlift: 16 leva (€8) round trip',
    tips: 'The lift from Simeonovo runs mostly on weekends, so check before you set out. On foot it is about 2 hours from the Golden Bridges.',
  },
  content: {
    heroSubtitle: "Sofia's back yard is at 1,840 meters",
    fullDescription:
      'Aleko Hut is the place where people from Sofia put on skis, take off a jacket, lose a mitten and meet someone from work. The road reaches the hut, and the smell of tea reaches its terrace. In winter children fall into soft snow, and in summer the blueberries leave evidence on their tongues. The name is that of a man who knew how to travel light and laugh at himself.',
    history: [
      {
        title: 'A notice to enthusiasts',
        text: 'Through the newspaper Aleko Konstantinov invited anybody who wished to climb Vitosha. He was hoping for a handful of enthusiasts. About three hundred turned up, and the joke became a movement.',
      },
      {
        title: 'A roof for wet socks',
        text: 'Hikers spent eight years building the hut, with many hands and modest means. Beams, a stove and a big table were enough. That is how Vitosha got its first hut.',
      },
      {
        title: 'The world skis above Sofia',
        year: '1983 and 1989',
        text: 'Students from many countries competed on the slopes by the hut. Sofia hosted the Winter Universiade twice. The local children watched the turns and repeated them on a plastic bag on Monday.',
      },
      {
        title: 'A first mountain',
        year: 'Today',
        text: 'Many people put on their first skis here and discover that the lift is the easy part. Some come only to stand in the sun above the fog and feel sorry for the city below.',
      },
    ],
    relatedPeople: [
      {
        role: 'Writer (1863–1897)',
        connection:
          'He called himself the Lucky One, loved Vitosha and gathered people for a climb together. The hut keeps his name.',
      },
    ],
    nearbySites: [
      { name: "The children's slopes", distance: '100 m', description: 'A soft fall and great pride' },
      { name: 'The blueberry meadows', distance: '300 m', description: 'In August every tongue is blue' },
    ],
    nearbyAttractions: [
      { distance: '3.1 km', description: 'An hour and a half closer to the clouds' },
      { distance: '6.9 km', description: 'A stone river for Sunday people' },
      { distance: '11 km', description: 'Bells from all corners of the world' },
    ],
    restaurants: [
      {
        name: 'The Lucky One Lost His Skis, eatery',
        distance: '50 m',
        description: 'Lentils, sausage and compote',
      },
      {
        name: 'The Plastic Bag Grill',
        description: 'Fast kebapcheta (grilled minced-meat rolls) for fast descents',
      },
      { name: 'The Mitten on the Stove Teahouse', description: 'Cocoa, tea and drying scarves' },
      {
        name: 'My Colleague Is Here Too, hotel',
        distance: '600 m',
        description: 'Rooms where nobody talks about work',
      },
    ],
    mission: {
      title: 'Mission: Three Hundred and One',
      description: 'Join a climb that began in 1895.',
      tasks: [
        { text: 'Find a signpost and read how long it is to the summit' },
        { text: 'Photograph the hut' },
        { text: "Greet three hikers you don't know and count how many answer" },
        {
          text: 'Answer: what did Aleko call himself?',
          quizQuestion: 'What cheerful nickname did Aleko Konstantinov sign himself with?',
          quizAnswer: 'The Lucky One',
          quizHint: 'That is also what you call someone who finds a coin heads up.',
        },
      ],
      reward: { badge: 'The Three Hundred and First', title: "Aleko's Hiker" },
    },
    funFact:
      'In the mountains strangers greet each other. In the elevator at home the same people are silent and look at the buttons.',
    quiz: { answers: ['The Wise One', 'The Lonely One', '', 'The Dreamer'] },
  },
  gallery: [
    { caption: 'The Aleko hut in the snow, where all Sofia meets' },
    { caption: "A hat, a mustache and a travel bag: Aleko's hero" },
    { caption: 'The hut in autumn, when the blueberries are gone' },
  ],
};
