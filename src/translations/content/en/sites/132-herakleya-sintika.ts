import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "Heraclea Sintica is an ancient city in the hillside above Rupite, and archaeologists are still lifting it out of the earth street by street. It's named after the Thracian tribe of the Sinti and flourished under the Macedonian kings and the Romans. A square, shops and workshops have been uncovered, and in the summer of 2024 an almost complete marble statue of Hermes came out of the old sewer, laid there with care by someone who didn't want it smashed.",
    workingHours: 'Open all year (free access)',
    admission: 'Free',
    tips: "In summer there is digging here: stay outside the tapes and feel free to ask, because archaeologists love questions. Bring a hat and water: there's no shade.",
  },
  content: {
    heroSubtitle: 'A marble god in the Roman sewer',
    fullDescription:
      "Two meters of marble lay in a Roman sewer and waited sixteen centuries for someone to lift the lid. In 2024 it happened at last, and the whole world heard of Heraclea Sintica. The city below the hill has a square with a colonnade, shops and workshops for clay figurines. Most of it is still under the grass, so mind where you step: it may be someone's living room.",
    history: [
      {
        title: 'A city for kings and merchants',
        year: '4th century BC',
        text: 'The Macedonian kings fortified the land of the Sinti by the Struma. The new city got its name from Heracles, the hero of the twelve labors. Goods passed through it from the Aegean to the mountains, and every merchant left a coin or two.',
      },
      {
        title: 'A letter from the emperor',
        text: 'The citizens asked for their city rights back. Emperor Galerius answered "yes," and they had his letter carved on a marble slab at once. When you get good news from an emperor, a sheet of paper is not enough.',
      },
      {
        title: 'The earth shakes',
        year: '4th century',
        text: 'A strong earthquake brought down the square. People cleared the rubble, but the city was never the same: the river flooded the low ground, and trade found other roads. Another century later life here died out.',
      },
      {
        title: 'The slab speaks',
        text: "For decades scholars argued about where exactly Heraclea had been. Then the slab with Galerius's letter turned up near Rupite, with the address clearly written on it. The argument ended, the digging began.",
      },
      {
        title: 'A god in the sewer',
        text: 'Archaeologists were cleaning the great Roman sewer when they saw a marble foot. A whole Hermes followed it. Someone had laid him down carefully and covered him with earth, probably when the old gods were no longer in fashion.',
      },
    ],
    relatedPeople: [
      {
        name: 'Lyudmil Vagalinski',
        role: 'Archaeologist',
        connection:
          'He has led the digs since 2007 and was among the first to see Hermes after his long, long sleep.',
      },
      {
        name: 'Emperor Galerius',
        role: 'Roman ruler (c. 258–311)',
        connection: "His letter to the citizens proves the city's name.",
      },
    ],
    nearbySites: [
      { name: 'The city square', distance: '0 m', description: 'Marble slabs and the foundations of shops' },
      { name: 'The Roman sewer', distance: '50 m', description: 'Hermes lay here, look from outside' },
    ],
    nearbyAttractions: [
      { distance: '1.2 km', description: 'Hot springs below the sleeping volcano' },
      { distance: '29 km', description: 'The ramparts that remember Tsar Samuil' },
      { distance: '17 km', description: 'Mosaics in the center of Sandanski' },
    ],
    restaurants: [
      { name: 'The Sandal of Hermes Eatery', description: 'Fast service, and the only wings are chicken' },
      { name: 'The Twelfth Labor Tavern', description: 'To finish your whole plate' },
      { name: 'The Archaeologist Lunches in the Shade, café', description: 'Lemonade and dusty shoes' },
      { name: 'The Coin for Good Night Hotel', distance: '8 km', description: 'Cool rooms after a hot hill' },
    ],
    mission: {
      title: 'Mission: What the Earth Keeps',
      description: 'Look like an archaeologist: a small thing can be big news.',
      tasks: [
        { text: 'Find the place of the square and count the foundations of three shops in a row' },
        { text: 'Photograph the uncovered columns or walls' },
        { text: 'Make up what they sold in the smallest shop and try to sell it to your family' },
        {
          text: 'Answer: whom did they find in the sewer?',
          quizQuestion: "Which god's statue did archaeologists discover in the Roman sewer in 2024?",
          quizAnswer: 'Hermes',
          quizHint: 'Messenger of the gods, with wings on his sandals.',
        },
      ],
      reward: { badge: 'Find of the Year', title: 'Friend of Hermes' },
    },
    funFact:
      'Hermes is missing only a few tiny pieces. The sewer that nobody writes poems about has kept him better than any palace.',
    quiz: { answers: ['Poseidon', 'Ares'] },
  },
  gallery: [
    { caption: 'The square of Heraclea Sintica below the autumn hill' },
    { caption: 'A pot of coins: trade along the Struma leaves its traces' },
    { caption: "A marble relief of the town's old gods" },
    { caption: 'The colonnade under which the shops stood in a row' },
  ],
};
