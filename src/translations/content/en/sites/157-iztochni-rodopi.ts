import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Griffon vultures with a wingspan of over 2.5 meters circle above the bends of the Arda at Madzharovo. The nature center is here because these cliffs are what is left of an ancient volcano and give the birds convenient balconies. Inside there are films, maps and models, outside a platform with a telescope. The Egyptian vulture arrives from Africa every spring, and people in town know exactly when.',
    admission: '3 leva (€1.50)',
    tips: "Ask about guided birdwatching and about the days when food is put out for the birds. They're most active between 10:00 and 13:00, when the air warms up.",
  },
  content: {
    heroSubtitle: 'Vultures with a schedule and good manners',
    fullDescription:
      "Above Madzharovo the sky belongs to the vultures. In the morning they wait for the air to warm up, spread 2.5 meters of wings and rise without a single flap. In the center you learn which is which and why the mountains need them. They're sanitary workers with excellent eyesight and no day off. Their beauty takes a while to come to you, but then it doesn't leave.",
    history: [
      {
        title: 'A volcano prepares balconies',
        year: 'Over 30 million years ago',
        text: 'A great volcano once spewed lava here. Time wore it down, the Arda cut through what was left, and it became reddish cliffs. For a person they are frightening, for a nest they are wonderful.',
      },
      {
        title: 'A town of ore',
        text: 'Lead and zinc were mined nearby. Buses filled the shifts, and the birds looked on from above. When the mine closed, Madzharovo began to look for another kind of wealth and discovered that it could fly.',
      },
      {
        title: 'A house for wings',
        year: 'The 1990s',
        text: 'Conservationists opened a center, counted nests and talked to the shepherds. They taught people why poisoned bait kills many more animals than anybody thinks. Little by little the sky grew busier.',
      },
      {
        title: 'Africa lands in Madzharovo',
        year: 'Every spring',
        text: 'The Egyptian vulture comes back after thousands of kilometers. Some birds carry small transmitters, and scientists follow their journey on a screen. When the dot reaches the Arda, someone in the center is sure to shout.',
      },
    ],
    relatedPeople: [
      {
        name: 'The conservationists of Madzharovo',
        role: 'Ornithologists and volunteers',
        connection: 'They watch the nests, feed the birds and protect them from poison and wires.',
      },
    ],
    nearbySites: [
      { name: 'The telescope platform', distance: '0 m', description: 'Sky, much enlarged' },
      {
        name: 'The bends of the Arda',
        distance: '500 m',
        description: "A river that doesn't like straight lines",
      },
    ],
    nearbyAttractions: [
      { distance: '37 km', description: 'A Thracian stone turned to the sun' },
      { distance: '45 km', description: 'A rock city with a thousand steps of history' },
      { name: 'Kovan Kaya', distance: '3 km', description: 'Cliffs with niches and circling shadows' },
    ],
    restaurants: [
      {
        name: 'The Vulture Is Vegetarian on Wednesdays, eatery',
        distance: '1 km',
        description: 'Mushrooms, peppers and beans',
      },
      {
        name: 'The Arda Makes a Turn, grill',
        description: 'Kebapcheta (grilled minced-meat rolls) and cool shade',
      },
      { name: 'No Flapping Café', description: 'Frappé for high-level observers' },
      {
        name: 'The Egyptian Spring Guesthouse',
        distance: '800 m',
        description: 'A terrace and binoculars for rent',
      },
    ],
    mission: {
      title: "Mission: The Sky's Sanitary Worker",
      description: 'Find the biggest bird without worrying it.',
      tasks: [
        { text: 'Search the cliffs with binoculars and look for a circling bird' },
        { text: 'Photograph the cliffs or the Arda from the lookout' },
        { text: 'Spread your arms and compare your span with that of the griffon vulture' },
        {
          text: 'Answer: on which continent does the Egyptian vulture spend the winter?',
          quizQuestion: 'On which continent does the Egyptian vulture winter?',
          quizAnswer: 'Africa',
          quizHint: 'Giraffes live there too.',
        },
      ],
      reward: { badge: 'Silent Wing', title: 'Friend of the Vultures' },
    },
    funFact:
      'The Egyptian vulture breaks ostrich eggs by throwing a stone at them. Few birds bring tools to breakfast.',
    quiz: { answers: ['', 'Australia', 'Europe', 'South America'] },
  },
  gallery: [
    { caption: 'Vultures above the Arda cliffs near Madzharovo' },
    { caption: 'The telescope on the platform, trained on the nests' },
    { caption: 'A stork resting by a quiet bend of the Arda' },
  ],
};
