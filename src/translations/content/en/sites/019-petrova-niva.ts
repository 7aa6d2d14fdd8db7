import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'On a meadow by the Veleka, in the summer of 1903, delegates from all over Strandzha decided to rise. Among them were Mihail Gerdzhikov, Lazar Madzharov and Stamat Ikonomov. The uprising broke out on the eve of the Transfiguration and went down in history under the name of the feast. Today Petrova Niva has a monument, a chapel and a small museum, and every August the meadow fills up again.',
    workingHours: 'Open all year',
    admission: '2 leva (€1)',
  },
  content: {
    heroSubtitle: 'The meadow where Strandzha decided',
    fullDescription:
      "The road to Petrova Niva runs through so much forest that you see why it was chosen. There's no hall here, no chairs and no guards at the door, only oaks and one wide meadow. In the summer of 1903 people from villages near and far climbed up in secret to make a decision from which there was no way back. The monument is white, and you see it only when you come out of the trees.",
    history: [
      {
        title: 'A congress without a roof',
        year: '28–30 June 1903',
        text: 'For three days the delegates argued whether they had enough rifles. They did not. But they knew that in Macedonia the uprising was already decided, and that if Strandzha kept silent, Macedonia would stand alone.',
      },
      {
        title: 'On the eve of the feast',
        year: 'August 1903',
        text: 'On the Transfiguration the bands attacked posts and barracks, and the telegraph poles fell one after another. The villages baked bread for the rebels, and children carried messages sewn into their hems.',
      },
      {
        title: 'Twenty days of justice',
        text: 'The liberated villages chose their own government. Food was shared, old debts were forgotten, and Bulgarians and Greeks protected one another. Later people would call it the Strandzha Republic.',
      },
      {
        title: 'The road across the border',
        year: 'September 1903',
        text: 'A large army came, and the uprising was put down. Whole villages were burned, and thousands of families crossed into free Bulgaria, carrying children, icons and whatever their hands could hold.',
      },
      {
        title: 'The place of return',
        text: 'A monument was raised on the meadow, and later a chapel. Every August the grandchildren and great-grandchildren of the refugees come here. The gaida (bagpipe) plays, but first the list of names is read.',
      },
    ],
    relatedPeople: [
      {
        name: 'Mihail Gerdzhikov',
        role: 'Voivode (1877–1947)',
        connection:
          'He was among the leaders of the uprising in Strandzha. On this meadow he argued, persuaded and took responsibility.',
      },
      {
        name: 'Georgi Kondolov',
        role: 'Voivode from Strandzha (1858–1903)',
        connection: 'He took part in the congress and fell in the very first days of the uprising.',
      },
    ],
    nearbySites: [
      { name: 'The monument', distance: '0 m', description: 'The white stone at the edge of the meadow' },
      { name: 'The chapel', distance: '100 m', description: "A candle for those who didn't return" },
    ],
    nearbyAttractions: [
      { name: 'Veleka River', distance: '3 km', description: 'Fast water under old trees' },
      { distance: '12 km', description: 'A banner, rifles and gaidas' },
      { distance: '39 km', description: 'A fishing town right by Strandzha' },
    ],
    restaurants: [
      { name: "Auntie Yanka's Stew Eatery", description: 'Strandzha dishes in a clay pot' },
      { name: 'The Listening Oak Tavern', description: 'Beans, bread and dark oak honey' },
      { name: 'The Pontic Rhododendron Teahouse', description: 'Tea from forest herbs' },
      { name: 'The Veleka in Your Sleep Guesthouse', distance: '5 km', description: 'One river, no signal' },
    ],
    mission: {
      title: 'Mission: The Delegate from the Last Village',
      description: 'Get to the meadow and hear what they decided.',
      tasks: [
        { text: 'Find the monument and read its inscription' },
        { text: 'Photograph the monument at Petrova Niva' },
        { text: 'Choose a tree at the edge of the meadow and guess who would have stood guard there' },
        {
          text: 'Answer: on which feast did the uprising begin?',
          quizQuestion: 'On which church feast did the uprising in Strandzha break out in 1903?',
          quizAnswer: 'The Transfiguration',
          quizHint: "It's in August, and the uprising is named after it.",
        },
      ],
      reward: { badge: 'Voice of Strandzha', title: 'Delegate of Petrova Niva' },
    },
    funFact:
      'The song "A Bright Moon Is Rising" tells of Strandzha and its bands. The locals sing it standing, so if you hear it, put down your spoon and get up.',
    quiz: { answers: ["St. George's Day", 'Easter', 'Christmas'] },
  },
  gallery: [
    { caption: 'The monument and the chapel in the clearing of Petrova Niva' },
    { caption: 'The oaks under which the delegates decided on the uprising' },
    { caption: 'The small chapel where candles burn for the fallen' },
  ],
};
