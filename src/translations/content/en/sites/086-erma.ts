import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Near Tran the Erma River has cut such a narrow slit in the rock that the two walls almost touch. The stone gate rises dozens of meters above the water, and over it a little bridge lets you look straight down. The path goes on along the river and then up to the ridge, with benches and platforms on the way. In spring the water roars, and in August it whispers.',
    workingHours: 'Open all year',
    admission: 'Free',
    tips: 'The whole nature trail is 13 km long and takes most of a day, but you reach the gate in a few minutes. Hold children by the hand on the little bridges.',
  },
  content: {
    heroSubtitle: 'The little river that cuts rocks',
    fullDescription:
      "The Erma is gentle and not very big, but near Tran it faces a mountain of limestone and wins. Between the sheer walls there is a narrow gap for the water, the wind and you, over wooden footbridges and through a short tunnel in the rock. It's loveliest in the morning, when the sun has reached only the top of one wall.",
    history: [
      {
        title: 'Water against rock',
        text: 'For millions of years the river has been hollowing out the limestone, grain by grain. The rock does not give in all at once: in places you still see round pools, bored by stones that the water spun like a drill.',
      },
      {
        title: 'The builders of the Tran region',
        year: '19th century',
        text: "The land here is meager, so the men went away to earn their bread as masons. The builders of Tran worked all over the peninsula, and in spring they came back with money, tools and stories, told in a secret craftsmen's language.",
      },
      {
        title: 'The border moves',
        text: 'After the First World War a new border divided villages, fields and relatives. The Erma paid no attention: it goes in and out of the country as always. But people still tell of meetings through the wire.',
      },
      {
        title: 'The gorge under protection',
        text: 'The place was declared a natural landmark. On the sheer walls, where no human foot can tread, rare flowers grow, and crag martins and swifts nest in the cracks.',
      },
      {
        title: 'A path above the water',
        year: 'Today',
        text: "A marked nature trail runs through the gorge itself and then climbs to a platform above it. Down below you feel small; up above, brave. Wear shoes that don't slip and keep your hands free.",
      },
    ],
    relatedPeople: [
      {
        name: 'Konstantin Jireček',
        role: 'Historian and traveler (1854–1918)',
        connection:
          'He toured the young principality with a notebook in hand and described the Tran region too.',
      },
    ],
    nearbySites: [
      {
        name: 'The tunnel on the nature trail',
        distance: '0 m',
        description: 'Short, dark and wonderful for echoes',
      },
      {
        name: 'The platform above the gorge',
        distance: '600 m',
        description: 'From here the river is as thin as a thread',
      },
    ],
    nearbyAttractions: [
      { name: 'Town of Tran', distance: '3 km', description: 'A small town with a big character' },
      { name: 'Mount Ruy', distance: '10 km', description: 'A stony crest right on the border' },
    ],
    restaurants: [
      { name: 'The Running Tortoise Eatery', description: 'Tran banitsa (cheese pastry) and yogurt' },
      {
        name: 'The Echo Ordered Again, grill',
        distance: '400 m',
        description: 'You sit down once and hear twice',
      },
      { name: 'The Cup on a Rope Café', description: 'Coffee before the trail' },
      { name: 'The Rabbit with a Suitcase Hotel', description: 'A few rooms in the center of Tran' },
      {
        name: 'Auntie Mist Guesthouse',
        distance: '5 km',
        description: 'A yard, fruit trees and silence',
      },
    ],
    mission: {
      title: 'Mission: Through the Stone Door',
      description: 'Follow the river where it is stronger than the mountain.',
      tasks: [
        { text: "Cross the little bridge and hear how the water's voice changes" },
        { text: 'Photograph the sheer cliffs of the gorge' },
        { text: 'Enter the tunnel and try the echo' },
        { text: 'Photograph the river squeezed between the two walls' },
        {
          text: 'Answer: in which country does the Erma rise?',
          quizQuestion: 'In which country does the Erma River rise?',
          quizAnswer: 'Serbia',
          quizHint: 'The border with it is only a few kilometers from here.',
        },
      ],
      reward: { badge: 'Friend of the Erma', title: 'Victor over the Canyon' },
    },
    funFact:
      'When the writer Aleko Konstantinov saw the gorge, he exclaimed, "What? Switzerland?" The Erma does like to go abroad: it crosses the state border twice and returns to where it came from.',
    quiz: { answers: ['', 'Albania', 'Greece', 'Romania'] },
  },
  gallery: [
    { caption: 'The gorge of the Erma among the red cliffs near Tran' },
    { caption: 'A rope bridge high above the narrow river' },
    { caption: 'Sheer cliffs with barely room for the path' },
    { caption: 'The rock gate of the Erma, seen from the water' },
  ],
};
