import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'The drawings in Magura were made with bat guano thousands of years ago and still show clearly on the walls. Dancing women, hunters with bows, animals and something like a solar calendar line up by the hundred in a side gallery. The cave is about two and a half kilometers long, with huge halls and columns as thick as ancient trees. Sparkling wine ages in part of it, because the temperature is always 12 degrees.',
    workingHours: '10:00–17:00 (summer), 10:00–15:00 (winter)',
    admission: '10 leva (€5) / 5 leva (€2.50) children',
    tips: "Bring a jacket and shoes that don't slip. The tour takes about an hour and a half, and the exit looks onto Lake Rabisha.",
  },
  content: {
    heroSubtitle: 'A picture gallery in the dark',
    fullDescription:
      "Bring a jacket: in Magura the weather is always the same, even if it's thirty degrees outside. The path runs through halls that could hold a whole church, past stone pines and waterfalls frozen in mid-word. Somewhere here, thousands of years ago, a person dipped a finger in dark paint and decided that this wall would do.",
    history: [
      {
        title: 'Water digs',
        year: 'Millions of years ago',
        text: 'The limestone of Rabisha hill dissolves drop by drop. The water leaves, and behind it stay galleries about two and a half kilometers long in all. The work is not finished: hear it drip.',
      },
      {
        title: 'Bears in their winter sleep',
        text: "Before people the cave had other masters. Bones of the cave bear, far bigger than today's, were found in the clay. Just imagine how its snoring sounded in a hall like this.",
      },
      {
        title: 'The first exhibition',
        year: 'Thousands of years ago',
        text: 'People drew dances, hunts, animals and signs with bat guano. There are hundreds of figures from different times, so the artists never met. Still, each left room for the next.',
      },
      {
        title: 'Archaeologists with lanterns',
        text: 'Scholars found hearths, pots and tools near the entrance. It turned out that the cave was not only a sanctuary: in its warm front part families cooked, worked and hid from the winter.',
      },
      {
        title: 'Wine and violins underground',
        year: 'Today',
        text: "In one of the branches sparkling wine ages, and in the great hall orchestras sometimes play. The bats are an audience too, so in some places people whisper and don't shine lights at the ceiling.",
      },
    ],
    relatedPeople: [
      {
        name: 'The unknown artist',
        role: 'A hunter, a priest or simply a person with imagination',
        connection:
          "He drew dancing figures in the darkest gallery. We don't know his name, but we know his hand.",
      },
    ],
    nearbySites: [
      { name: 'The Fallen Pine', distance: '700 m', description: 'A stone column that has lain down' },
      {
        name: 'The gallery with the drawings',
        distance: '500 m',
        description: 'Ask the guide whether it is open today',
      },
    ],
    nearbyAttractions: [
      { name: 'Lake Rabisha', distance: '1 km', description: 'Wide water right by the hill' },
      { distance: '18 km', description: 'A fortress built by rocks and people' },
      { description: 'The story of the town among the rocks' },
    ],
    restaurants: [
      { name: 'The Bat on a Diet Eatery', description: 'Dinner early, before it gets dark' },
      { name: 'The Bear Is Up, grill', description: "Big portions after a winter's sleep" },
      { name: 'The Twelve Degrees Café', description: 'The coffee is hot, though' },
      { name: 'The Rabisha Catfish Guesthouse', distance: '1.5 km', description: 'A yard by the lake' },
    ],
    mission: {
      title: 'Mission: The Artist in the Dark',
      description: 'Enter the cave quietly and leave it as you found it.',
      tasks: [
        { text: 'Find a stone figure that looks like an animal and give it a name' },
        { text: 'Photograph the cave entrance from outside' },
        { text: 'Stop by the guide and count ten drops aloud, but in a whisper' },
        {
          text: 'Answer: what were the figures drawn with?',
          quizQuestion: 'What were the ancient figures in Magura Cave drawn with?',
          quizAnswer: 'Bat guano',
          quizHint: 'The true owners of the ceiling leave it for free.',
        },
      ],
      reward: { badge: 'Dark Palette', title: 'Friend of the Bats' },
    },
    funFact:
      'One group of drawings looks like a solar calendar. If the scholars are right, someone was counting days in a place where the sun never comes in.',
    quiz: { answers: ['Red ochre', '', 'Charcoal', 'Blackberry juice'] },
  },
  gallery: [
    { caption: 'Dances, a hunt and signs on the wall of Magura' },
    { caption: 'The cave bear, mistress of the halls before people' },
    { caption: 'A barrel of wine in the cool arm of the cave' },
    { caption: 'A bat in flight beneath the stone vault' },
  ],
};
