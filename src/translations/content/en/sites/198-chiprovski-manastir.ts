import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Chiprovtsi Monastery of St. John of Rila has burned down and risen again so many times that it has become a symbol of its town. It paid most dearly after the uprising of 1688, when the goldsmiths and miners of Chiprovtsi rose against the empire. In the courtyard there are a three-story ossuary tower, a church with a carved iconostasis and water that you hear from everywhere. The mountains close the valley, and it is truly quiet here.',
    admission: 'Free',
    tips: 'The monastery is a few kilometers from Chiprovtsi. In town see how the carpets are woven, an art on the UNESCO list.',
  },
  content: {
    heroSubtitle: 'The monastery that refused to stay ashes',
    fullDescription:
      'Chiprovtsi Monastery burned so many times that people stopped counting and started carrying beams. Now it is white, quiet and surrounded by forests. In the courtyard the river talks all the time, and in the tower rest defenders of 1688. Nearby, a town of goldsmiths weaves carpets that live longer than their owners.',
    history: [
      {
        title: 'The first monastery',
        year: '10th century, by tradition',
        text: 'The founding is linked with the time of Saint John of Rila. The monastery grew together with the mines and very quickly became important.',
      },
      {
        title: 'The uprising',
        text: 'The people of Chiprovtsi rose, misled by the victories of a distant army that did not come. The town was burned, and the survivors set out across the Danube. The monastery burned with them.',
      },
      {
        title: 'Again and again',
        text: "After every fire somebody came back and started over. Today's church is from the 19th century, with a carved iconostasis and thick walls that have had enough of burning.",
      },
    ],
    relatedPeople: [
      {
        name: 'Petar Parchevich',
        role: 'Diplomat and archbishop from Chiprovtsi (c. 1612–1674)',
        connection:
          'He went round the royal courts and asked for help. They listened to him carefully and put it off.',
      },
    ],
    nearbySites: [
      { name: 'The ossuary tower', distance: '0 m', description: 'Three stories of memory and a bell' },
      {
        name: 'The river through the courtyard',
        distance: '20 m',
        description: 'They say a prayer sounds clearer in it',
      },
    ],
    nearbyAttractions: [
      { distance: '29 km', description: 'A house with rugs against the cold' },
      { distance: '30 km', description: 'Letters to the gods' },
      { name: 'Deyanitsa Waterfall', distance: '8 km', description: 'A white thread on the rock' },
    ],
    restaurants: [
      {
        name: 'The Goldsmith Eats with Wood Eatery',
        distance: '4 km',
        description: 'Kachamak (cornmeal mash) with white cheese',
      },
      { name: 'The Shuttle Stopped for Lunch Tavern', description: 'Trout and leeks' },
      {
        name: 'The Kanatitsa and Cinnamon Teahouse',
        description: 'Triangular biscuits, like the carpet pattern',
      },
      { name: 'The Carpet Does Not Fly Guesthouse', description: 'But you sleep wonderfully under it' },
    ],
    mission: {
      title: 'Mission: The Bell Rings Again',
      description: 'Every fire here ends with one beam and one person.',
      tasks: [
        { text: 'Stand in the courtyard and listen for the river. Then find it' },
        { text: 'Photograph the monastery tower' },
        { text: 'Look for a trace of old masonry tucked into newer work' },
        {
          text: 'Say when the uprising flared up',
          quizQuestion: 'When did the Chiprovtsi Uprising break out?',
          quizAnswer: '1688',
          quizHint: 'Add two years to it and you get 1690.',
        },
      ],
      reward: { badge: 'Carrier of Beams', title: 'Friend of the Goldsmiths' },
    },
    funFact:
      "Miners from Saxony dug silver in Chiprovtsi, and soon the town's goldsmiths were working for royal courts. After the uprising everything vanished except the patterns. They hid in the carpets.",
    quiz: { answers: ['1393', '1762', '', '1876'] },
  },
  gallery: [
    { caption: 'Chiprovtsi Monastery with the tower of its defenders' },
    { caption: 'Chiprovtsi rugs that outlive their owners' },
    { caption: 'The carved iconostasis of the 19th-century church' },
  ],
};
