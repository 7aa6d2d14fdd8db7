import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: 'A fortress outside, a festival inside',
    fullDescription:
      "From outside, Rila Monastery is one high stone wall. Step through the gate and the world turns striped: black-and-white arches, wooden verandas and a church painted to the last inch. It began with one hermit in the 10th century, and through the hardest centuries after him it kept Bulgaria's books, language and faith alive. Come early, before the buses, and all you'll hear is the river.",
    history: [
      {
        title: 'The hermit in the mountains',
        year: '10th century',
        text: 'John of Rila wanted solitude and settled in a cave by the river. People found him anyway. His disciples built the first cells nearby, and the story goes that even Tsar Peter came to bow to him.',
      },
      {
        title: "Hrelyo's Tower",
        text: 'Hrelyo, a feudal lord, built a tower where the monks could hide from danger. It is 23 meters high, has a chapel at the top and is the only building in the courtyard left from the Middle Ages.',
      },
      {
        title: 'The saint comes home',
        text: 'For centuries the relics of John of Rila had been carried from town to town. At last they set out from Tarnovo for Rila. All along the way people came out with flowers and candles. The journey gave heart to a people that no longer had a state of its own.',
      },
      {
        title: 'The fire and the answer',
        text: 'Fire destroyed almost all the living quarters. Within a few years craftsmen and donors from all over the country raised them again, larger and more beautiful. The courtyard you see is their answer to the flames.',
      },
      {
        title: 'A heritage for the whole world',
        text: 'UNESCO put the monastery on the World Heritage List. Monks still live here: in the morning you may hear the wooden board that calls them to prayer, and in the evening the gate creaking shut.',
      },
    ],
    relatedPeople: [
      {
        name: 'Saint John of Rila',
        role: 'Hermit and saint (c. 876–946)',
        quote: '"The love of money is the root of all evil."',
        connection:
          'The monastery began with him. His relics lie in the main church, and the words are from his testament to the monks.',
      },
      {
        name: 'Raphael the Monk',
        role: 'Woodcarver (18th–19th c.)',
        connection:
          'He carved the famous wooden cross in the monastery museum. Look at it through a magnifying glass.',
      },
      {
        name: 'Ivan Vazov',
        role: 'Writer (1850–1921)',
        quote: '"Now I am home. Around me mountains stand, and summits soar."',
        connection:
          'He spent summer days here and wrote about the mountains and the monastery in poems and travel notes.',
      },
    ],
    nearbySites: [
      { name: 'The monastery museum', distance: '0 m', description: "Raphael's Cross, books and old maps" },
      {
        name: 'The cave of Saint John of Rila',
        distance: '4 km',
        description: 'You squeeze through a narrow gap in the rock',
      },
    ],
    nearbyAttractions: [
      {
        name: 'Kirilova Polyana',
        distance: '7 km',
        description: 'A wide meadow under the jagged peaks of Rila',
      },
      { name: 'Stob Pyramids', distance: '25 km', description: 'Earth pyramids in stone hats' },
      { name: 'Rilska River', distance: '100 m', description: 'Rushes along right under the walls' },
    ],
    restaurants: [
      { name: 'The Bespectacled Trout Eatery', distance: '250 m', description: 'River fish and rye bread' },
      {
        name: "Nobody's Wooden Spoon Tavern",
        distance: '2 km',
        description: 'Beans in a clay pot, as in a monastery kitchen',
      },
      { name: 'The Hungry Cloud Grill', description: 'A quick lunch at one long table' },
      { name: 'The Deaf Stream Teahouse', description: 'Mountain tea and mekitsi (fried dough)' },
      { name: 'The Snoring Fir Hotel', distance: '1.5 km', description: 'At night you hear only the forest' },
      { name: 'The Two Logs Guesthouse', distance: '6 km', description: 'A stove, blankets and stars' },
    ],
    mission: {
      title: "Mission: The Hermit's Key",
      description: 'Step through the gate and discover what the monastery has guarded for a thousand years.',
      tasks: [
        { text: 'Enter the courtyard and walk all the way around the church under its arches' },
        { text: "Photograph Hrelyo's Tower" },
        { text: 'Find someone up to mischief in the outdoor frescoes' },
        {
          text: "Answer: how many years did it take to carve Raphael's Cross?",
          quizHint: 'As many as there are months in a year.',
        },
      ],
      reward: { badge: 'Rila Pilgrim', title: 'Guardian of the Monastery' },
    },
    quiz: {
      question: 'How many years did the monk Raphael spend carving his wooden cross?',
      answers: ['Two', 'Seven', 'Twelve', 'Forty'],
      funFact:
        'The cross holds hundreds of tiny figures, some of them smaller than a grain of rice. They say Raphael carved them with a needle and by the end had almost lost his sight.',
    },
  },
  detail: {
    description:
      "A thousand years of prayer have gathered in the courtyard of Rila Monastery, between white arches, black stripes and steep forest. The disciples of Saint John of Rila founded it in the 10th century, and Hrelyo's Tower of 1335 is its oldest surviving building. After the fire of 1833 all Bulgaria gave money, labor and master craftsmen to raise it anew. The museum keeps the cross that the monk Raphael carved with needle and magnifying glass for twelve whole years.",
    admission: 'Free (museum — 8 leva / €4)',
    tips: "Stand under the arches of the church and find the scenes with the devils and the charm-whispering women. The saint's cave is 4 km away, and in the morning the mekitsi behind the gate are still warm.",
  },
  gallery: [
    { caption: 'Rila Monastery, nestled among high mountains' },
    { caption: "Hrelyo's Tower, a refuge from the 14th century" },
    { caption: 'Light in the cave where the hermit lived' },
    { caption: 'The gilded iconostasis, years in the carving' },
    { caption: "A deer in the forests that guard the monastery's silence" },
  ],
};
