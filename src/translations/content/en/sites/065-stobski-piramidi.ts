import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "Sand, clay and rain built the Stob Pyramids, and every storm carries on the work. The pointed columns above the village of Stob reach twelve meters, and many wear stone hats that protect them from the water. Their names are the Towers, the Knolls and the Fairies' Chimneys, and legend tells of wedding guests turned to stone over one forbidden kiss.",
    workingHours: 'Open all year',
    admission: '3 leva (€1.50)',
    tips: "The path from the village church is about 30 minutes uphill. In the afternoon the light turns them orange. Don't step on the columns themselves: they crumble.",
  },
  content: {
    heroSubtitle: 'Clay towers under stone hats',
    fullDescription:
      'Above the village of Stob the earth has decided to build. Rain carries off the soft soil, but where a stone covers it like a cap, a tall column remains. So the Stob Pyramids are born, red, yellow and a little different after every rain. The path is short and steep, and at its end you stand right in front of them. Hold your children by the hand, and look at the pyramids without touching them.',
    history: [
      {
        title: 'Recipe for a pyramid',
        year: 'Thousands of years',
        text: 'Take a slope of clay and gravel. Add pouring rain and leave to dry. The stone on top works like an umbrella, and the clay under it stays firm. If the stone falls, the column goes too.',
      },
      {
        title: "The wedding that won't leave",
        year: 'Legend',
        text: 'In the village they tell of a best man who kissed the bride in front of everybody. The guests turned to stone on the spot, musicians and all. That is why people look for faces here. The longer you look, the more relatives you find.',
      },
      {
        title: 'A fortress on the next hill',
        year: '11th century',
        text: 'In the Middle Ages Stob was already the name of a fortified settlement that guarded the road along the Rilska River. Few of its walls can be seen today. The pyramids have a better builder: he comes with every storm.',
      },
      {
        title: 'No shovels allowed',
        text: 'The pyramids were placed under protection. Since then no one has dug in them or taken stone. The only ones still allowed to change the landscape are water, wind and time.',
      },
      {
        title: 'Back toward Rila',
        year: 'Today',
        text: 'The path starts in the village and in half an hour brings you to the edge. It is at its best late in the afternoon, when the sun sinks low and the red clay begins to glow. After rain the way is slippery, so wait for it to dry.',
      },
    ],
    relatedPeople: [
      {
        name: 'Konstantin Jireček',
        role: 'Historian and traveler (1854–1918)',
        connection:
          'He passed along the valley of the Rilska River on his way to the monastery and described it in his travel notes.',
      },
    ],
    nearbySites: [
      { name: 'The Towers', distance: '0 m', description: 'Thin columns that look like guests' },
      { name: 'The gazebo facing the pyramids', distance: '50 m', description: 'Shade and the best view' },
    ],
    nearbyAttractions: [
      { distance: '25 km', description: 'Up the same river, to the striped arches' },
      { distance: '12 km', description: 'Cobblestones and two-story houses in Blagoevgrad' },
      { name: 'Rilska River', distance: '2 km', description: 'Shallow, fast and very cold' },
    ],
    restaurants: [
      { name: "The Best Man's Treat Eatery", description: "We're all guests, only without the kisses" },
      { name: 'The Sizzling Hat Grill', distance: '3 km', description: 'Meatballs over a big fire' },
      { name: 'The Clay Pot of Cream Pastry Shop', description: 'Crème caramel the color of a pyramid' },
      { name: 'The Wedding Guest in Socks Guesthouse', description: 'Rooms for the whole family' },
    ],
    mission: {
      title: 'Mission: Invited to a Wedding',
      description: 'Discover the relatives who have stood here since time out of mind.',
      tasks: [
        { text: 'Follow the path to the view and stay on the safe side of the fence' },
        { text: 'Photograph at least one column with a stone hat' },
        { text: 'Choose three columns that look like people and introduce them to one another' },
        {
          text: 'Answer: what protects the pyramids?',
          quizQuestion: 'What protects the Stob Pyramids from the rain?',
          quizAnswer: 'Stone hats',
          quizHint: 'Every column has one.',
        },
      ],
      reward: { badge: 'Stone Wedding Guest', title: 'Clay Expert' },
    },
    funFact:
      'The stones in the hats are travelers. They were carried here by rivers that once flowed from under the glaciers of Rila, and only then did the rain begin to whittle the slope beneath them.',
    quiz: { answers: ['', 'Thick roots', 'A layer of wax', 'Dense moss'] },
  },
  gallery: [
    { caption: 'The Stob Pyramids, a work of rain and time' },
    { caption: 'Stone caps on the clay in the last of the sun' },
    { caption: 'The few walls that remain of medieval Stob' },
  ],
};
