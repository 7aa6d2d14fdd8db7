import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'St. George in the Kolusha quarter was built about a thousand years ago and is the oldest church in Kyustendil. The dome is small, the walls are of brick and stone, and inside early frescoes remain under the Revival paintings. Tradition claims that Tsar Mihail Shishman is buried here, fallen in the Battle of Velbazhd in 1330. Its yard is one of the quietest places in town.',
    admission: '3 leva (€1.50)',
  },
  content: {
    heroSubtitle: 'The thousand-year-old neighbor from Kolusha',
    fullDescription:
      'In the Kolusha quarter, between yards with cherry trees and parked cars, stands a church about a thousand years old. St. George is low and rounded, with crossed vaults and bricks that change color after rain. Its oldest paintings are so faded that your eyes need a moment to find them. No more than some twenty people fit inside. Just enough to hear one of them sigh.',
    history: [
      {
        title: 'A church by the hot springs',
        year: '10th–11th century',
        text: 'The builders made a cross with a dome, in stripes of brick and stone. The town lived by roads and warm water. The church stood a little away from the noise, in the quiet.',
      },
      {
        title: 'The Battle of Velbazhd',
        year: '28 July 1330',
        text: 'Tsar Mihail Shishman and the Serbian king Stefan Dečanski met nearby. The tsar was mortally wounded. Tradition says he is buried in this church, and scholars argue both with tradition and with each other.',
      },
      {
        title: "Constantine's town",
        year: '14th century',
        text: 'The region became the domain of Konstantin Dragaš, whose daughter Helena would become Empress of Byzantium. One of her sons was the last emperor in Constantinople. So a little street in Kolusha leads all the way to the end of an empire.',
      },
      {
        title: 'A dome by other hands',
        year: '19th century',
        text: 'The church was abandoned, and part of it collapsed. After the Liberation the people of Kyustendil raised it again, and painters painted new walls over the old ones. In places the two ages peep through each other.',
      },
      {
        title: 'A quiet service',
        year: 'Today',
        text: "Services are still held here, and on St. George's Day the yard fills with people. The rest of the time it belongs to the cats and a few neighbors who know every crack in the walls.",
      },
    ],
    relatedPeople: [
      {
        name: 'Tsar Mihail Shishman',
        role: 'Bulgarian ruler († 1330)',
        connection: 'He fell in the Battle of Velbazhd. Tradition names St. George as his burial place.',
      },
      {
        name: 'Konstantin Dragaš',
        role: 'Ruler of the region († 1395)',
        connection: 'He governed from Velbazhd. His name later gave birth to the name Kyustendil.',
      },
    ],
    nearbySites: [
      { name: 'The old frescoes', distance: '0 m', description: 'Pale figures under newer paint' },
      { name: 'The yard with the bench', description: 'Shade, a fountain and neighborhood news' },
    ],
    nearbyAttractions: [
      { distance: '2 km', description: 'Pautalia, its gods and its coins' },
      { description: 'Apples and girls on canvas' },
      { name: 'Hisarlaka', distance: '3 km', description: 'A fortress and a forest with a view of the town' },
    ],
    restaurants: [
      { name: 'The Deacon Goes Shopping, eatery', description: 'Chicken with rice, and Kyustendil cherries' },
      { name: 'The Neighborhood Hush Tavern', description: 'Cheese baked in a clay pot and homemade wine' },
      { name: 'Grandma Has the Key, café', description: 'If it is closed, ask across the street' },
      {
        name: 'The Thousand Years and Breakfast Guesthouse',
        distance: '400 m',
        description: 'A yard with cherry trees and early birds',
      },
    ],
    mission: {
      title: 'Mission: Layers of Paint',
      description: 'Discover three centuries on one wall.',
      tasks: [
        { text: 'Walk around the church and find rows of brick and of stone' },
        { text: 'Photograph the dome from outside' },
        { text: 'Go in quietly and find a place where two paintings overlap' },
        {
          text: 'Answer: what was the town called in the Middle Ages?',
          quizQuestion: 'What was Kyustendil called in the Middle Ages?',
          quizAnswer: 'Velbazhd',
          quizHint: "It's the name of the battle in which the tsar fell.",
        },
      ],
      reward: { badge: 'Sentinel of Velbazhd', title: 'Friend of Kolusha' },
    },
    funFact:
      'The town\'s present name comes from its ruler Konstantin Dragaš. "Constantine\'s land" was repeated for so long and so fast that in the end it became Kyustendil.',
    quiz: { answers: ['', 'Boruy', 'Sredets', 'Drastar'] },
  },
  gallery: [
    { caption: 'St. George in Kolusha: a thousand years of brick and stone' },
    { caption: 'The saint on horseback whose name the church bears' },
    { caption: 'A tree near Kolusha at the end of spring' },
  ],
};
