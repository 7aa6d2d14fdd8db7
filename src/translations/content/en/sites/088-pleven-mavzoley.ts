import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "The chapel in the center of Pleven is thanks in stone to the people who fell for the town in 1877. In the crypt lie the bones of Russian and Romanian soldiers, most of them nameless. It was built between 1903 and 1907 with donations from all over the country. The murals are warm and bright, and down below, by the sarcophagus, it's cool and perfectly quiet.",
    admission: 'Free',
  },
  content: {
    heroSubtitle: 'Silence in the middle of a big square',
    fullDescription:
      "The mausoleum is small for its square, and that is exactly why you can't pass it by. Red and white stripes, a dark entrance, a few steps down, and suddenly the city falls silent. Here rest the bones of soldiers who died far from their homes in the battles for Pleven in 1877. Go in without hurrying, even if you have only five minutes.",
    history: [
      {
        title: 'The town becomes a fortress',
        year: 'July 1877',
        text: 'Osman Pasha entered Pleven with his army and within days ringed it with trenches and redoubts. The Russian troops attacked three times and paid a terrible price. Soldiers would long study these battles among the cornfields.',
      },
      {
        title: 'The ring',
        year: 'Autumn 1877',
        text: 'Instead of a new assault came a siege. Russians and Romanians closed all the roads. The town ran out of bread, firewood and medicine, and soldiers on both sides of the trenches froze under the same rain.',
      },
      {
        title: 'The day of Pleven',
        year: '10 December 1877',
        text: 'Osman Pasha made a last attempt to break through, was wounded and surrendered. The victors gave him back his saber as a sign of respect. Pleven still celebrates this date, and the way to the mountains now lay open.',
      },
      {
        title: 'A church of donations',
        text: 'Thirty years later the mausoleum was consecrated. The money had been collected by people from all over the country. In the ossuary were laid the remains of men whose names mostly no one knows.',
      },
      {
        title: 'Pictures for a farewell',
        text: 'The murals and the woodcarving inside are the work of Bulgarian artists and craftsmen. Raise your eyes to the dome, then lower them to the sarcophagus. That is the way through the mausoleum: from the bright to the quiet.',
      },
    ],
    relatedPeople: [
      {
        name: 'Osman Pasha',
        role: 'Ottoman commander (1832–1900)',
        connection: 'He defended Pleven for five months and won the respect of his opponents.',
      },
      {
        name: 'Mikhail Skobelev',
        role: 'Russian general (1843–1882)',
        connection:
          'The White General, as the soldiers called him, led his attacks on a white horse. The park on the battlefield is named after him.',
      },
      {
        name: 'Eduard Totleben',
        role: 'Engineer general (1818–1884)',
        quote: '"There will be no fourth assault on Pleven."',
        connection: 'He stopped the bloody attacks and directed the siege that decided the battle.',
      },
      {
        name: 'Pencho Koychev',
        role: 'Architect (1876–1957)',
        connection:
          'He designed the mausoleum at the start of his career and gave it a form that recalls Byzantine churches.',
      },
    ],
    nearbySites: [
      { distance: '750 m', description: 'The story of the whole region in the old barracks' },
      { distance: '2 km', description: 'Stand in the middle of the battle' },
    ],
    nearbyAttractions: [
      { name: 'Kaylaka Park', distance: '4 km', description: 'Cliffs, lakes and shady paths' },
      {
        name: 'Skobelev Park',
        distance: '1.5 km',
        description: 'Cannons among the trees of the battlefield',
      },
    ],
    restaurants: [
      {
        name: 'The Winegrower in the Horned Cap Restaurant',
        description: 'White cheese baked on a roof tile, and Pleven wine',
      },
      { name: 'The Catfish on the Second Floor Eatery', description: 'Danube-style fish soup' },
      { name: 'The Fountain with a Spoon Pastry Shop', description: 'Ice cream by the water cascade' },
      { name: 'The Five Quiet Rooms Hotel', distance: '500 m', description: "There's no sixth" },
      {
        name: 'The Pigeon with the Keys Hotel',
        distance: '900 m',
        description: 'A high floor with a view of the square',
      },
    ],
    mission: {
      title: "Mission: The Soldier's Letter",
      description: "Honor the people who didn't go home.",
      tasks: [
        { text: 'Go down to the sarcophagus and be silent for a minute' },
        { text: 'Photograph the front of the mausoleum' },
        { text: 'Make up in your mind one sentence the soldier might have written home' },
        { text: 'Photograph one of the old cannons by the building' },
        {
          text: 'Answer: which two countries are the soldiers from?',
          quizQuestion: 'Soldiers from which two countries rest in the mausoleum?',
          quizAnswer: 'Russia and Romania',
          quizHint: "One is Bulgaria's neighbor across the Danube, the other is much bigger.",
        },
      ],
      reward: { badge: 'Defender of Peace' },
    },
    funFact:
      "The mausoleum is in Pleven's coat of arms too. Few towns in the world have chosen as their sign a place where people whisper.",
    quiz: { answers: ['Romania and Greece', 'Russia and Serbia', '', 'Serbia and Greece'] },
  },
  gallery: [
    { caption: 'The St. George the Victorious Mausoleum in Pleven' },
    { caption: "A saint in a golden ring beneath the mausoleum's dome" },
    { caption: 'A cannon from the war, silent on the square' },
    { caption: 'The mausoleum in the evening, when the square grows quiet' },
  ],
};
