import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "At Tyulenovo the steppe suddenly ends, and rock arches, caves and green water begin. The village is named after the monk seals that lived in these caves until the middle of the 20th century. Today people climb the sheer walls without a rope, because there's only sea below, and divers look for old anchors. Between the houses and the cliffs stand oil pumps: the first Bulgarian oil was found nearby.",
    workingHours: 'Open all year',
    admission: 'Free',
    tips: 'Come at sunrise: the sun rises straight out of the sea. The edge of the cliffs is crumbly, so keep a few steps back, and go down for a swim only in calm weather.',
  },
  content: {
    heroSubtitle: 'The end of the steppe, the start of the caves',
    fullDescription:
      'The fields run to the edge and simply stop. Below are arches, caves and water the color of a bottle. The seals the name comes from have been gone for decades, but their holes are still there. People climb the walls without a rope. They fall into the sea, laugh and start up again.',
    history: [
      {
        title: 'The caves of the seals',
        year: 'Until the middle of the 20th century',
        text: "Monk seals slept in the dark niches and caught turbot under the fishermen's noses. Then there were fewer and fewer. Only the oldest in the village remember the last ones.",
      },
      {
        title: 'A black surprise',
        text: 'Drilling struck the first Bulgarian oil here. The pumps nod along the shore to this day, as if they agreed with something.',
      },
      {
        title: 'No rope needed',
        year: '21st century',
        text: 'Climbers from many countries come to scale the cliffs with nothing but their hands and feet. Below is deep water, and whoever loses their hold simply plops into the sea.',
      },
    ],
    relatedPeople: [
      {
        name: 'The fishermen of Tyulenovo',
        role: 'Neighbors of the seals (20th century)',
        connection:
          'They quarreled with the seals over torn nets. Today their grandchildren show visitors the caves where the animals used to sleep.',
      },
    ],
    nearbySites: [
      { name: 'The great rock arch', distance: '500 m', description: 'A ship of stone that sails nowhere' },
      { name: 'The caves', distance: '100 m', description: 'Go down only when the sea is calm' },
    ],
    nearbyAttractions: [
      { distance: '20 km', description: 'Red cliffs, blue water' },
      { distance: '22 km', description: 'The cape of the forty braids' },
    ],
    restaurants: [
      { name: 'The Seal Apologized, restaurant', description: 'Mussels and fried gobies' },
      { name: 'The Edge Is Served, eatery', distance: '300 m', description: 'Fish soup' },
      { name: 'The Nodding Pump Café', description: 'Yes, one more' },
      {
        name: 'The Sunrise Without Curtains Guesthouse',
        distance: '250 m',
        description: 'The sun wakes you straight from the water',
      },
    ],
    mission: {
      title: "Mission: The Seal's Sigh",
      description: 'If you hear something, it may be a wave. And it may not.',
      tasks: [
        { text: 'Stand well back from the edge and listen for one minute to what is breathing below' },
        { text: 'Photograph an arch or a cave from the land' },
        { text: 'Find a pump that nods, and nod back' },
        {
          text: 'Say what gushed out here',
          quizQuestion: 'What was discovered near Tyulenovo in 1951?',
          quizAnswer: 'Oil',
          quizHint: 'Black, greasy, and without it the car stops.',
        },
      ],
      reward: { badge: "The Seal's Neighbor", title: 'One from the Edge' },
    },
    funFact:
      'The monk seal was shy: its young were born in caves with an underwater entrance. The fishermen claimed that at night it sighed like someone who had missed the bus.',
    quiz: { answers: ['', 'Gold', 'A volcano', 'A sunken city'] },
  },
  gallery: [
    { caption: 'The wild coast of Tyulenovo with its lighthouse and arch' },
    { caption: 'The monk seal that gave the village its name' },
    { caption: 'A fishing boat on a calm morning off the sheer coast' },
  ],
};
