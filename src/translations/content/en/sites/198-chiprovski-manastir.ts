import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "Chiprovtsi Monastery of St. John of Rila has burned down and risen again so many times that it has become a symbol of its town. It paid most dearly after the uprising of 1688, when the goldsmiths and miners of Chiprovtsi rose against the empire. In the courtyard there are a three-story ossuary tower, a church with a carved iconostasis and water that you hear from everywhere. The mountains close the valley, and it's truly quiet here.",
    admission: 'Free',
    tips: 'The monastery is a few kilometers from Chiprovtsi. In town see how the carpets are woven, an art on the UNESCO list.',
  },
  content: {
    heroSubtitle: 'The monastery that refused to stay ashes',
    fullDescription:
      'Chiprovtsi Monastery burned so many times that people stopped counting and started carrying beams. Now it is white, quiet and surrounded by forests. In the courtyard the river talks all the time, and in the tower rest defenders of 1688. Nearby, a town of goldsmiths weaves carpets that live longer than their owners.',
    history: [
      {
        title: 'Cells by the mines',
        year: '10th century, by tradition',
        text: 'Tradition links the founding with the time of Saint John of Rila. Later the people around dug silver, and the monastery grew together with the mines.',
      },
      {
        title: 'The help that never came',
        text: "The people of Chiprovtsi rose, encouraged by Austria's victories over the sultan, but they were left alone. The town was burned, and the survivors set out across the Danube. The monastery burned with it.",
      },
      {
        title: 'Again and again',
        text: "After every fire someone came back and started over. Today's church is from the 19th century, with a carved iconostasis and thick walls that have had enough of burning.",
      },
    ],
    relatedPeople: [
      {
        name: 'Petar Parchevich',
        role: 'Diplomat and archbishop from Chiprovtsi (c. 1612–1674)',
        connection:
          'He went around the royal courts and asked for help. They listened to him carefully and put it off.',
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
        name: 'The Goldsmith Eats with Wood, eatery',
        distance: '4 km',
        description: 'Kachamak (cornmeal mash) with white cheese',
      },
      { name: 'The Shuttle Stopped for Lunch, tavern', description: 'Trout and leeks' },
      {
        name: 'The Kanatitsa and Cinnamon Teahouse',
        description: 'Triangular cookies, like the carpet pattern',
      },
      { name: 'The Carpet Does Not Fly, guesthouse', description: 'But you sleep wonderfully under it' },
    ],
    mission: {
      title: 'Mission: The Bell Rings Again',
      description: 'After every fire here, someone brings the first beam.',
      tasks: [
        { text: 'Stand in the courtyard and listen for the river. Then find it' },
        { text: 'Photograph the monastery tower' },
        { text: 'Count the floors of the tower and guess which one the bell hangs on' },
        {
          text: 'Say which craft has made Chiprovtsi known around the world',
          quizQuestion: 'Which craft of Chiprovtsi is on the UNESCO list?',
          quizAnswer: 'Carpet weaving',
          quizHint: 'You walk on some of them, and others hang on the wall.',
        },
      ],
      reward: { badge: 'Carrier of Beams', title: 'Friend of the Goldsmiths' },
    },
    funFact:
      'The goldsmiths of Chiprovtsi covered Gospels in silver for monasteries from Wallachia to Mount Athos. After the uprising their craft vanished. The patterns seem to have hidden in the carpets.',
    quiz: { answers: ['Bell casting', 'Bridge building', '', 'Woodcarving'] },
  },
  gallery: [
    { caption: 'Chiprovtsi Monastery with the tower of its defenders' },
    { caption: 'Chiprovtsi rugs that outlive their owners' },
    { caption: 'The carved iconostasis of the 19th-century church' },
  ],
};
