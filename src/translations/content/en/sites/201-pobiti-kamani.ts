import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'West of Varna hundreds of stone columns stick out of the yellow sand, hollow and round, some as high as a two-story house. They\'re about 50 million years old, and their origin is still disputed: some see traces of an ancient sea and corals, others pipes through which gas rose from the seabed. People have long called them Pobiti Kamani, the "hammered-in stones," as if someone had driven them in on purpose. Desert grasses grow between them, lizards bask, and late in the afternoon their shadows tangle like a forest.',
    workingHours: 'Open all year. Summer (May–Oct): no day off. Winter: 09:00–17:00.',
    admission: '4 leva (€2). Prices as of March 2026.',
    tips: "The best light is an hour before sunset. Wear closed shoes because of the sand and thorns, and bring water, because there's hardly any shade. It's about 25 minutes from Varna by car.",
  },
  content: {
    heroSubtitle: 'A stone forest without leaves',
    fullDescription:
      'Sand, thistles, a warm wind and columns set out as if someone had built a temple and forgotten the roof. Pobiti Kamani are hollow, rough and big enough to hide from half your family. Come late in the afternoon: their shadows grow longer than they are, and the whole place seems to be setting off somewhere.',
    history: [
      {
        title: 'A warm sea',
        year: '50 million years ago',
        text: 'Fish swam here and tiny shelled creatures grew. The seabed gathered sand and lime. Somewhere in it the pipes that tower above your head today began to take shape.',
      },
      {
        title: 'The two stubborn theories',
        text: 'Some scientists say that the columns are the remains of coral reefs. Others argue that gas seeped through the seabed and cemented the sand around it.',
      },
      {
        title: 'A poet in the dust',
        text: 'The Russian traveler Viktor Teplyakov passed through here in wartime and stopped in amazement. He thought he was seeing the ruins of a huge city and described them for his readers. Only the architect is missing.',
      },
      {
        title: 'The stone forest under protection',
        text: 'The state forbade people to quarry stone here and to break the columns. Until then some had gone into the foundations of houses.',
      },
      {
        title: 'The little desert',
        year: 'Today',
        text: 'By day the sand burns, at night it cools quickly. Lizards, snakes and plants used to thirst live between the columns. Keep to the paths, and leave the best stones to the lizards.',
      },
    ],
    relatedPeople: [
      {
        name: 'Viktor Teplyakov',
        role: 'Russian poet and traveler (1804–1842)',
        connection: 'He was among the first to describe Pobiti Kamani in a book.',
      },
    ],
    nearbySites: [
      {
        name: 'The Stone Soldier',
        distance: '200 m',
        description: 'Stands to attention without a single command',
      },
      { name: 'The sandy clearing', distance: '100 m', description: 'Look for lizard tracks' },
    ],
    nearbyAttractions: [
      { distance: '16 km', description: 'Stones set out by people' },
      { distance: '19 km', description: 'A park by an old battlefield' },
      { distance: '29 km', description: 'A fortress on a table of stone' },
    ],
    restaurants: [
      { name: 'The Lizard in the Shade Grill', description: 'A cold salad and warm bread' },
      { name: 'The Mirage Is Closed, café', description: "It exists, although it doesn't look like it" },
      { name: 'The Sand in the Pocket Eatery', description: 'Home cooking after a walk' },
      { name: 'The Coral Snores, guesthouse', distance: '4 km', description: 'A yard and a garden shower' },
    ],
    mission: {
      title: 'Mission: A Forest Without Leaves',
      description: 'Find life where at first there is only stone.',
      tasks: [
        { text: 'Find a hollow in a column and look through it, without climbing' },
        { text: 'Photograph the stone columns' },
        { text: 'Find a track in the sand and guess who passed' },
        {
          text: 'Answer: what was here millions of years ago?',
          quizQuestion: 'What covered Pobiti Kamani 50 million years ago?',
          quizAnswer: 'A sea',
          quizHint: 'Today it is about 20 kilometers to the east.',
        },
      ],
      reward: { badge: 'A Handful of Old Sand', title: 'Forester of the Stone Forest' },
    },
    funFact:
      'Whoever passes between two particular stones will be lucky, a local belief says. The stones give no guarantee, but they make wonderful shade.',
    quiz: { answers: ['A glacier', '', 'A desert', 'Lava'] },
  },
  gallery: [
    { caption: 'The Stone Forest, a wood of stone columns near Varna' },
    { caption: 'Late in the day the shadows outgrow the columns' },
    { caption: 'A fish: this was once the bottom of a sea' },
  ],
};
