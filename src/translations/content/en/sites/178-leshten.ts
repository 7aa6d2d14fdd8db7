import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Leshten is a small Rhodope village with stone roofs and a view of Pirin that people come a long way for. The houses were saved one by one and now welcome guests. The Church of St. Paraskeva is from the first half of the 19th century, and a little to one side stands the rounded Clay House, as if made by a child with a very big heap of clay.',
    workingHours: 'Open all year',
    admission: 'Free',
    tips: 'Leave the car where the village begins: the streets are narrow and steep. Kovachevitsa is about 8 km further on the same road and worth the detour.',
  },
  content: {
    heroSubtitle: 'A village that lights up window by window',
    fullDescription:
      "There's nothing to hurry for in Leshten: you walk the main street in five minutes if you don't stop, and you'll stop. Stone slabs on the roofs, wooden gates, a vine, a cat. In the last century people went down to the cities and the windows went dark. Then someone lit a lamp in the first mended house, someone else in the next one, and the village decided to stay.",
    history: [
      {
        title: 'Houses of whatever there was',
        year: '19th century',
        text: 'Below they built with stone, above with wood and mud brick, and over it all they put heavy slabs. Not because it was the fashion, but because that is exactly what the mountain gave them. Now people come from the other end of the world to take pictures of it.',
      },
      {
        title: 'A church for the saint of Friday',
        year: 'First half of the 19th century',
        text: 'The village raised a church to Saint Paraskeva, whom the people call Petka. Outside it is modest, inside it has a wooden ceiling and a carved iconostasis. The masters did not sign it.',
      },
      {
        title: 'The windows go dark',
        text: 'The young left to find work, the school closed, the weeds came in without an invitation. At one point fewer householders spent the winter here than you have fingers.',
      },
      {
        title: 'Leshten wakes up',
        year: 'Since the 1990s',
        text: 'The old houses began to be repaired with real slabs and beams and opened to guests. Just outside the village a brand-new one came up as well: round, of clay and straw. It looks like a mushroom that has read a book on architecture.',
      },
    ],
    relatedPeople: [
      {
        name: 'Saint Paraskeva',
        role: 'The saint called Petka',
        connection:
          'The old village church is dedicated to her. The people hold her to be the protector of women and housework.',
      },
    ],
    nearbySites: [
      {
        name: 'The Church of St. Paraskeva',
        distance: '100 m',
        description: 'A wooden ceiling and cool flagstones',
      },
      { name: 'The Clay House', distance: '500 m', description: "It hasn't one sharp corner" },
    ],
    nearbyAttractions: [
      { name: 'Kovachevitsa', distance: '8 km', description: 'Tall houses whose eaves shake hands' },
      { distance: '14 km', description: 'The bells and fairs of old Nevrokop' },
      { name: 'The Mesta River', distance: '6 km', description: 'It winds between Pirin and the Rhodopes' },
    ],
    restaurants: [
      { name: 'Pan Knows the Way, tavern', description: 'Patatnik (potato pie) with a crisp crust' },
      {
        name: 'Lentils by Exception Eatery',
        description: "In Leshten you can't do without leshta (lentils)",
      },
      { name: 'Pirin in the Chair Opposite Café', description: 'Green fig preserve' },
      { name: 'Slab by Slab Guesthouse', distance: '150 m', description: 'Thick walls and a long sleep' },
      {
        name: 'No TV, Just Crickets Guesthouse',
        distance: '250 m',
        description: 'The evening program starts after dark',
      },
    ],
    mission: {
      title: 'Mission: Lamplighter for a Day',
      description: 'Go around the village and find out which window lit up first.',
      tasks: [
        { text: 'Find three different gates and choose the one you would knock on' },
        { text: 'Photograph a stone roof with the mountains behind it' },
        { text: 'Sit for a minute without speaking and count how many different sounds you hear' },
        {
          text: 'Answer: what is the round house made of?',
          quizQuestion: 'What material is the rounded house near Leshten made of?',
          quizAnswer: 'Clay',
          quizHint: 'Pots are made of it too.',
        },
      ],
      reward: { badge: 'A Lit Window', title: 'Neighbor from Leshten' },
    },
    funFact:
      "The stone slabs on a roof like this weigh as much as several cars. That's why people choose the beams first and the color of the curtains afterward.",
    quiz: { answers: ['Glass', '', 'Marble', 'Metal'] },
  },
  gallery: [
    { caption: 'The clay house of Leshten at sunset above the Mesta' },
    { caption: 'The modest Church of St. Paraskeva at the village edge' },
    { caption: 'A lit hearth in one of the restored houses' },
  ],
};
