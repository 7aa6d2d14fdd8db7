import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "Tsar Simeon moved the capital to Veliki Preslav and set out to outshine Constantinople. The palaces were dressed in marble and painted ceramics, and the scholars here wrote in the letters that Bulgarians still read today. Now gates, walls, streets and churches show through the greenery, and in the museum gleam the gold jewels of a lady of the tsar's court.",
    admission: '5 leva (€2.50)',
  },
  content: {
    heroSubtitle: 'The city where letters were tsars',
    fullDescription:
      "Veliki Preslav was built to astonish its guests. A stranger passed through gate after gate, saw marble, gold and painted ceramics, and at last the tsar with his necklace and golden belt. But the greatest treasure lay on the scholars' tables. Here they translated, argued and wrote in Old Bulgarian. Little is left of the stone walls, but Bulgarians still write with the letters.",
    history: [
      {
        title: 'A new tsar, a new capital',
        text: 'Young Simeon came to the throne and the capital moved from Pliska. He had studied in Constantinople, knew the Greek books and was rightly angry that the Byzantines had raised the duties on Bulgarian merchants.',
      },
      {
        title: 'A city in scaffolding',
        year: '10th century',
        text: 'The stonemasons used white limestone, and the potters covered the walls with colored tiles. Water pipes ran under everything. Visitors from the provinces went home open-mouthed and told the village that they had seen a wonder.',
      },
      {
        text: 'The scholars translated from Greek and wrote works of their own: on how the world is made, on letters, on how to put together a good verse. The name "Golden Age" came later, but the work was done then, by candlelight.',
      },
      {
        title: 'The emperor under the walls',
        text: 'John Tzimiskes besieged Preslav, and the palace burned. Tsar Boris II and his family were captured, and his crown was taken to Constantinople. The former capital was now ruled from far away.',
      },
      {
        title: 'Gold among the vines',
        text: 'During work in a vineyard near Preslav there was a flash of gold. One after another out came enameled jewels so fine that craftsmen today look at them through a magnifying glass. Someone had buried them in a hurry and never came back.',
      },
    ],
    relatedPeople: [
      {
        role: 'Ruler of Bulgaria (864–927)',
        connection:
          'He made Preslav his capital and wrote, translated and commissioned books between two campaigns.',
      },
      {
        role: 'Writer (9th–10th century)',
        connection:
          'In his "Hexameron" he described how a peasant is struck dumb before the palaces of Preslav.',
      },
      {
        name: 'Constantine of Preslav',
        role: 'Writer and bishop (9th–10th century)',
        connection: 'He wrote the "Alphabet Prayer," in which every line begins with the next letter.',
      },
    ],
    nearbySites: [
      {
        name: 'The Archaeological Museum',
        distance: '1 km',
        description: 'A gold treasure and a ceramic icon',
      },
      { distance: '650 m', description: 'A ring of columns with room for the whole sun' },
    ],
    nearbyAttractions: [
      { distance: '38 km', description: 'The horseman on the cliff, with whom the state begins' },
      { distance: '50 km', description: 'The previous capital, out on the plain' },
      {
        name: 'Patleyna',
        distance: '3 km',
        description: 'A forest and a monastery where they painted on clay',
      },
    ],
    restaurants: [
      {
        name: 'The Alphabet with Cheese Eatery',
        description: 'A for agneshko (lamb), B for banitsa (cheese pastry) and so on',
      },
      {
        name: "The Tsar's Tile Tavern",
        distance: '2 km',
        description: 'Clay-pot roasts and home-made lyutenitsa (pepper relish)',
      },
      { name: 'The Sugar Letter Pastry Shop', description: 'Cookies you can read' },
      {
        name: 'The Scribe Is Still Up, hotel',
        distance: '1.5 km',
        description: 'Desk lamps and soft pillows',
      },
    ],
    mission: {
      title: "Mission: The Tsar's Alphabet",
      description: 'Find out what is left of the city and what of its books.',
      tasks: [
        { text: 'Go through one of the fortress gates of the Inner City' },
        { text: 'Photograph a wall or a gate of the capital' },
        {
          text: 'Make up a sentence whose words begin with A, B, V and G, in exactly that order, as in the Bulgarian alphabet',
        },
        {
          text: 'Answer: which tsar made Preslav the capital of books?',
          quizQuestion: 'Which Bulgarian tsar ruled during the Golden Age?',
          quizAnswer: 'Simeon',
          quizHint: 'The Byzantines taught him in Constantinople and were sorry later.',
        },
      ],
      reward: { badge: 'The Golden Age', title: "Simeon's Man of Letters" },
    },
    funFact:
      'The famous icon of St. Theodore is put together from some twenty ceramic tiles. His face is a jigsaw puzzle over a thousand years old.',
    quiz: { answers: ['Kaloyan', 'Samuil', 'Ivan Shishman'] },
  },
  gallery: [
    { caption: "A stone gate and columns from Tsar Simeon's capital" },
    { caption: 'Gold jewelry like that which a vineyard hid for centuries' },
    { caption: 'A book of the Golden Age, written by candlelight' },
    { caption: "A saint's face: with such images Preslav amazed its guests" },
  ],
};
