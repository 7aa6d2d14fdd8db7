import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "Stara Zagora stands on a Roman city named after Emperor Trajan, and many of its streets have been straight ever since. The forum has been uncovered: a square of marble slabs, walls and rows of seats where there is music again in summer. Augusta Traiana had the right to mint its own coins and guarded the roads of Thrace. The city above it doesn't hide the old stones but strolls among them.",
    workingHours: 'Open all year',
    admission: 'Free',
    tips: "See the Neolithic Dwellings in the city too: they're among the best preserved in Europe. For the evening, check whether there is a concert at the forum.",
  },
  content: {
    heroSubtitle: 'A Roman square with concert tickets',
    fullDescription:
      "Stara Zagora has streets you can't get lost in: straight, long and planted with lindens. The habit is an old one. Below them lies Augusta Traiana, a Roman city with a square, baths, gates and marble slabs. The forum has been uncovered, and on warm evenings people sit on the old seats again. Only the togas have been replaced by jackets, just in case.",
    history: [
      {
        title: 'An emperor gives his name',
        year: '2nd century',
        text: 'Trajan founded a new city by mineral springs and a fertile plain. They called it Augusta Traiana. The roads to the Danube and the Aegean passed through it and brought news, goods and dust.',
      },
      {
        title: 'A city with its own purse',
        year: '2nd–3rd century',
        text: "Augusta Traiana minted bronze coins with the emperor's portrait and the local gods. At the market people bought bread with them, and eighteen centuries later the city's schoolchildren look for them in a showcase.",
      },
      {
        title: 'The summer of 1877',
        text: 'In the Russo-Turkish War the city was burned down and thousands of its people were killed. The survivors came back to the ashes. Few places in Bulgaria have started again from so little.',
      },
      {
        title: "Lubor Bayer's ruler",
        text: 'The Czech architect drew a new city with straight streets. People say that the Roman grid is repeated under its paving. Two cities, centuries apart, shake hands at a right angle.',
      },
      {
        title: 'A stage from the time of Marcus Aurelius',
        year: 'Today',
        text: "Opera, choirs and children's voices sound at the forum. The acoustics are good, the seats are hard. Experienced spectators bring a cushion, as their forebears probably did.",
      },
    ],
    relatedPeople: [
      {
        name: 'Emperor Trajan',
        role: 'Roman ruler (53–117)',
        connection: 'The city bears his name, and its coins the faces of his successors.',
      },
      {
        name: 'Lubor Bayer',
        role: 'Czech architect',
        connection: 'He drew the plan of the new Stara Zagora after the fire of 1877.',
      },
    ],
    nearbySites: [
      { name: 'The ancient forum', distance: '0 m', description: 'Marble, steps and evening music' },
      {
        name: 'The mosaics in the post office',
        distance: '300 m',
        description: 'You post a card next to a Roman floor',
      },
    ],
    nearbyAttractions: [
      {
        name: 'The Neolithic Dwellings',
        distance: '1.5 km',
        description: 'A kitchen eight thousand years old',
      },
      { name: 'Ayazmoto Park', distance: '3 km', description: 'A forest made by one stubborn metropolitan' },
      { distance: '38 km', description: 'A valley that gets up early' },
    ],
    restaurants: [
      {
        name: 'The Toga for the Wash Restaurant',
        distance: '200 m',
        description: 'Chicken, vegetables and white marble nearby',
      },
      { name: 'The Right Angle and Beans Eatery', description: 'A lunch that is easy to find' },
      {
        name: 'Linden by Linden Pastry Shop',
        description: 'Tikvenik (pumpkin pastry), tea and shade',
      },
      {
        name: 'August All Year Round Hotel',
        distance: '350 m',
        description: 'Balconies above straight streets',
      },
    ],
    mission: {
      title: 'Mission: A Coin for the Road',
      description: 'Pay for your walk with curiosity.',
      tasks: [
        { text: 'Stand in the middle of the forum and discover where the herald would have come in' },
        { text: 'Photograph the ancient forum' },
        { text: 'Count how many straight streets you can see from one crossroads' },
        {
          text: 'Answer: which emperor gave the city its name?',
          quizQuestion: 'Which emperor is Augusta Traiana named after?',
          quizAnswer: 'Trajan',
          quizHint: 'Look at the second word, drop its last letter and turn the "i" into a "j."',
        },
      ],
      reward: { badge: 'Linden and Marble', title: 'Citizen of Augusta Traiana' },
    },
    funFact:
      'Stara Zagora has changed its name many times: Boruy, Irinopolis, Zheleznik and a few more. The postmen must have been relieved when it settled on one.',
    quiz: { answers: ['Augustus', '', 'Constantine', 'Hadrian'] },
  },
  gallery: [
    { caption: 'The forum of Augusta Traiana in the heart of Stara Zagora' },
    { caption: 'Coins from the Roman market of Augusta Traiana' },
    { caption: 'A stone gate to the straight streets of the city' },
  ],
};
