import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Perperikon is a city carved straight into the rock: streets, stairs, cisterns, tombs and a hall with a stone throne. People have been coming to this hill for thousands of years, at first to light fires to their gods, then to live. Many link the place with the sanctuary of Dionysus where, according to ancient authors, the greatness of Alexander of Macedon was foretold. The archaeologists are here every summer, and the city goes on growing before their eyes.',
    workingHours: 'Open all year (in daylight)',
    admission: '6 leva (€3)',
    tips: "The climb is about 20 minutes over stones. In summer set out before 9 in the morning or after 5 in the afternoon: the rock gets hot, and there's no water on top.",
  },
  content: {
    heroSubtitle: 'A whole city cut from one rock',
    fullDescription:
      "Here nobody carried stones to build with; they took away what wasn't needed. Rooms, streets, channels and graves are hollowed out in the hill itself, and if you look carefully you'll also see the sockets of beams long rotted away. Climb up in the morning, when the shadows are long: then the hollows become stairs again, and the stairs a street.",
    history: [
      {
        title: 'Gifts for the hill',
        year: '5th millennium BC',
        text: 'People left clay vessels in the cracks of the rock. There were no walls or palaces yet, but the place was already holy. Perhaps because up there the sun comes first and leaves last.',
      },
      {
        title: 'Fire foretells',
        text: 'Ancient authors write of an oracle of Dionysus in the Rhodopes, where priests read the future in the flames. Many scholars look for it right here, and the hall without a roof seems to support their guess.',
      },
      {
        title: 'An old rock, a new faith',
        year: '4th–5th century',
        text: 'Christianity came to the Bessi of the Rhodopes, and churches appeared beside the sanctuaries. In one of them a stone pulpit with a carved eagle was found, the place from which the priest spoke to the people.',
      },
      {
        title: 'A fortress of a bishop and soldiers',
        year: '14th century',
        text: 'Perperikon was the center of the Ahridos region, and people fought over it with weapons. After the Ottoman conquest life went down to the valley, and only goatherds and legends remained on top.',
      },
      {
        title: 'The archaeologists put on their hats',
        text: 'Big excavations began and are still going on. New streets, coins and workshops peep out from under the bushes. The map of the city is redrawn after almost every summer.',
      },
    ],
    relatedPeople: [
      {
        name: 'Nikolay Ovcharov',
        role: 'Archaeologist (born 1957)',
        connection:
          'He has led the excavations on the hill since 2000 and made it a place that even children talk about.',
      },
      {
        name: 'Gaius Octavius',
        role: 'Roman general (1st century BC)',
        connection:
          'According to Suetonius he asked about his son in the sanctuary of Dionysus in Thrace. The son later became Emperor Augustus.',
      },
    ],
    nearbySites: [
      { name: 'The hall with the stone throne', distance: '600 m', description: 'A seat cut into the rock' },
      { name: 'The acropolis', distance: '700 m', description: 'Walls and a view of the Rhodopes' },
    ],
    nearbyAttractions: [
      { distance: '9 km', description: 'Pink mushrooms that nobody picks' },
      { distance: '15 km', description: 'The finds from the hill are there' },
      { distance: '26 km', description: 'Another rocky peak with a great secret' },
    ],
    restaurants: [
      { name: 'Dionysus Does the Dishes, eatery', description: 'Patatnik (potato pie) and yogurt' },
      { name: 'The Throne Is Taken, tavern', description: 'The chairs are wooden and more comfortable' },
      {
        name: 'The Priestess with a Thermos Café',
        description: 'Cold ayran (yogurt drink) after the descent',
      },
      {
        name: 'The Hill Talks in Its Sleep, guesthouse',
        distance: '2 km',
        description: 'Stars without streetlamps',
      },
    ],
    mission: {
      title: 'Mission: What the Fire Said',
      description: 'Climb to the city where even the future has a room of its own.',
      tasks: [
        { text: 'Find carved steps and guess where they led' },
        { text: 'Photograph the walls and streets of the rock city' },
        { text: 'Find a channel that carried rainwater' },
        {
          text: 'Answer: what did the priests pour into the fire?',
          quizQuestion: 'What did the priests splash on the fire to read the future?',
          quizAnswer: 'Wine',
          quizHint: "It's made from grapes.",
        },
      ],
      reward: { badge: 'Spark of the Sanctuary', title: 'Citizen of the Rock City' },
    },
    funFact:
      'An ancient author tells that for Alexander the Great the flame shot up to the sky. It happened again only once, for the father of the future Emperor Augustus.',
    quiz: { answers: ['Olive oil', 'Seawater', '', 'Milk'] },
  },
  gallery: [
    { caption: 'Perperikon, a city hewn into the hill itself' },
    { caption: 'A bed of stone, cut for a noble of long ago' },
    { caption: 'A clay vessel like those left as gifts to the rock' },
  ],
};
