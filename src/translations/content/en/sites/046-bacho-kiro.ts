import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "The first cave in Bulgaria to be opened to visitors bears the name of the teacher and rebel Bacho Kiro. It's over three and a half kilometers long, and the tour goes through narrow corridors and unexpectedly tall halls. Its real fame is another: a tooth and bones found near the entrance show that people like us lived here more than 45,000 years ago, among the earliest in Europe.",
    workingHours: '09:00–18:00 (summer), 10:00–16:00 (winter)',
    admission: '5 leva (€2.50) / children under 7 free',
    tips: "The short tour suits small children too. Bring something warm: it's cool inside, and the steps are damp.",
  },
  content: {
    heroSubtitle: "Someone here wore a bear's tooth around the neck",
    fullDescription:
      'Forty-five thousand years ago the entrance of this cave was a wonderful home: water nearby, dry inside, a view of all the game in the gorge. People chipped blades, sewed hides and strung jewelry, because even then they wanted to look good. The rest is a long stone labyrinth.',
    history: [
      {
        title: 'The newcomers',
        year: '45,000 years ago',
        text: 'People like us came to Europe and stopped by the Dryanovo River. They still met Neanderthals on their way. A piece of a tooth from the cave is among the most important traces of that journey.',
      },
      {
        title: 'An Englishwoman with a small trowel',
        text: 'The archaeologist Dorothy Garrod led the first excavations in front of the entrance. In the layers of earth she saw what others walked past: hearths, flint chips and bones with knife marks.',
      },
      {
        title: 'The cave gets a name',
        text: 'It was named after Bacho Kiro, the teacher and rebel who fought in the monastery next door in 1876. Until then the locals simply called it the Little Cave.',
      },
      {
        title: 'The news goes around the world',
        text: 'An international team announced the age of the human bones discovered here. The scientists recognized them by traces of protein and ancient DNA, because most of the pieces are smaller than a button.',
      },
      {
        title: 'A walk in the stone',
        year: 'Today',
        text: 'A lit route runs between stone curtains, funnels and halls with fairy-tale names. The galleries are over three and a half kilometers long in all, but you will be out in time for lunch.',
      },
    ],
    relatedPeople: [
      {
        name: 'Dorothy Garrod',
        role: 'Archaeologist (1892–1968)',
        connection:
          'She led the first big excavations here. Later she became the first woman professor at Cambridge.',
      },
      {
        name: 'Bacho Kiro Petrov',
        role: 'Teacher, poet and rebel (1835–1876)',
        connection: 'The cave bears his name because his last battle was a few hundred meters away.',
      },
    ],
    nearbySites: [
      { name: 'The prehistoric stop', distance: '0 m', description: 'The entrance, where the fire burned' },
      {
        name: 'The riverside nature trail',
        distance: '100 m',
        description: 'Little bridges, shade and cliffs',
      },
    ],
    nearbyAttractions: [
      { distance: '500 m', description: 'The monastery of the nine days' },
      { distance: '6.8 km', description: 'The home of the builder Kolyo Ficheto' },
      { distance: '11 km', description: 'A village with stone roofs' },
    ],
    restaurants: [
      { name: "The Mammoth Didn't Come, grill", description: 'So there is enough for everyone' },
      { name: 'The Flint and Spark Eatery', description: 'Dishes from an open fire' },
      { name: "The Bear's Tooth Café", description: 'Chocolate, but then you brush your teeth' },
      {
        name: 'The Caveman in Slippers Guesthouse',
        distance: '850 m',
        description: 'Softer than the Stone Age',
      },
    ],
    mission: {
      title: 'Mission: The First Neighbors',
      description: 'Discover what people needed in order to stay here.',
      tasks: [
        { text: 'Stand by the entrance and find where you would light a fire in the dry' },
        { text: 'Photograph the cave entrance' },
        { text: 'Find a stone shape that looks like food' },
        {
          text: 'Answer: whose teeth were worn as jewelry?',
          quizQuestion: 'The teeth of which large animal did the people of the cave wear as jewelry?',
          quizAnswer: 'A bear',
          quizHint: 'It sleeps through the winter and loves honey.',
        },
      ],
      reward: { badge: 'Prehistoric Fire', title: 'Neighbor from the Stone Age' },
    },
    funFact:
      'The bear-tooth pendants found here have a hole or a notch for a string. Fashion is clearly older than farming, the wheel and the mirror.',
    quiz: { answers: ['A wolf', 'A lion', 'A wild boar'] },
  },
  gallery: [
    { caption: 'A bear in the cave that people later took for a home' },
    { caption: 'The skull of a cave bear from the days of the first hunters' },
    { caption: 'Stone curtains woven by drops of water' },
  ],
};
