import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "Pliska was Bulgaria's first capital, and it's so big that archaeologists have been digging for over a century and haven't come to the end of it. The khans ruled from here from the end of the 7th century until 893, and here Prince Boris decided to baptize his people. The walls of the Inner City, the palaces, the baths and the secret underground passages are marked out on the open plain. The wind in the grass helps you picture the tents and the horses.",
    admission: '5 leva (€2.50)',
    tips: "Start with the model in the museum, then walk around the East Gate. The Great Basilica is about half an hour away on foot, and there's hardly any shade.",
  },
  content: {
    heroSubtitle: 'A capital as big as the horizon',
    fullDescription:
      'In Pliska the sky is the first to greet you. There was no hill for the capital to hide on, so the khans guarded it with a ditch, a rampart and a stone wall as high as a three-story house. In the grass you can read palaces, baths and passages under the ground. Here a state on horseback learned to live in one place, took a new faith and opened its doors to the alphabet.',
    history: [
      {
        title: 'The camp that stayed',
        text: "Asparuh beat the Byzantine army near the Danube, and the emperor signed a peace. Tents and horses gathered on the wide plain. By the time the horsemen's children had grown up, the camp had streets.",
      },
      {
        title: 'The fire of Nikephoros',
        text: "Emperor Nikephoros took Pliska, looted Krum's palace and refused to negotiate. On the way home he found the mountain passes blocked. He was the first Byzantine emperor in centuries to be killed in battle.",
      },
      {
        title: "Omurtag's palace of stone",
        year: '9th century',
        text: "Krum's son built with heavy blocks of limestone and made no secret of liking it. In an inscription he declared that even if a man lives well, he dies and another is born. So he had it written down: let whoever comes later remember.",
      },
      {
        title: 'One state, one faith',
        text: 'Prince Boris adopted Christianity and asked the same of everybody. Some of the boyars rebelled and paid for it with their lives. The change was hard, but after it Slavs and Bulgars prayed and spoke together.',
      },
      {
        title: 'Guests with books in their bags',
        text: 'Clement, Naum and Angelarius arrived exhausted, driven out of Moravia. Boris received them as the dearest of guests. Soon afterward their letters set out for the schools, and from there for half of Europe.',
      },
    ],
    relatedPeople: [
      {
        role: 'Ruler of Bulgaria (7th century)',
        connection: 'He led his people south of the Danube. Tradition holds him to be the founder of Pliska.',
      },
      {
        role: 'Ruler and saint († 907)',
        connection: "From here he baptized the country, then exchanged a prince's robes for a monk's.",
      },
      {
        name: 'Karel Škorpil',
        role: 'Archaeologist (1859–1944)',
        connection: 'The Czech who dug up the first capital asked to stay with it. His grave is in Pliska.',
      },
    ],
    nearbySites: [
      { name: 'The East Gate', distance: '0 m', description: 'The stone entrance to the Inner City' },
      {
        name: 'The Throne Hall',
        distance: '300 m',
        description: 'Foundations where you can still make out the rooms',
      },
    ],
    nearbyAttractions: [
      { distance: '2.5 km', description: 'A huge church in the middle of the plain' },
      { distance: '16 km', description: 'The rider on the cliff above the same plain' },
      { description: 'Sanctuaries and caves below the plateau' },
    ],
    restaurants: [
      {
        name: 'The Khan Is Late for Lunch, eatery',
        distance: '3 km',
        description: 'Lamb and fresh bread from the plain',
      },
      { name: 'The Borrowed Horse Tavern', description: 'Soups enough for a whole troop' },
      {
        name: 'The Tent with Shade Café',
        description: 'Ayran (salted yogurt drink) and lemonade in the full sun',
      },
      { name: 'The Grass up to the Window Guesthouse', description: 'A horizon in every room' },
    ],
    mission: {
      title: 'Mission: An Envoy to the Khan',
      description: 'Go through the gate like a foreigner who does not yet know what awaits him.',
      tasks: [
        { text: 'Enter by the East Gate and see how thick the wall is' },
        { text: 'Photograph the old stone walls' },
        { text: 'Find the model in the museum and point to where you are standing' },
        {
          text: 'Answer: which prince baptized the Bulgarians?',
          quizQuestion: 'Which ruler baptized the Bulgarians while Pliska was the capital?',
          quizAnswer: 'Boris',
          quizHint: 'Many boys have his name today as well. It starts with "B."',
        },
      ],
      reward: { title: "The Khan's Herald" },
    },
    funFact:
      'The palace in Pliska had underfloor heating. Hot air ran under the tiles of the bath while outside the wind whistled across the plain.',
    quiz: { answers: ['Asparuh', '', 'Krum', 'Omurtag'] },
  },
  gallery: [
    { caption: 'The stone gate of Pliska on the level plain' },
    { caption: 'The foundations of the palace can be read in the grass' },
    { caption: 'A horse on the plain where riders learned to build' },
    { caption: "A book in the letters that Methodius's pupils brought here" },
  ],
};
