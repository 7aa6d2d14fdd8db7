import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "In the center of Skravena rest ten of Botev's men who fell in the Balkan Mountains in 1876. After their voivode's death the band split into small groups, and the pursuers caught up with them one by one. The people of the village ransomed the remains of the ten, buried them and guarded them for generations. Today the ossuary is modest, and people speak softly in it, because behind each of the men are some twenty years of life.",
    workingHours: 'Open all year',
    admission: 'Free',
    tips: 'Leave a flower if you have one. The place is close to the Botevgrad road. Allow about twenty minutes.',
  },
  content: {
    heroSubtitle: 'The ten men whom Skravena took in',
    fullDescription:
      "The ossuary in Skravena is modest, and that is just what becomes it. Here rest ten men of Hristo Botev's band, who crossed the Danube in May 1876 and didn't live to see the summer. Georgi Apostolov led them. The village buried them like its own sons, although it had never seen them alive. Go in quietly and stand there for a minute. Nothing more is asked.",
    history: [
      {
        title: 'Landing on the Bulgarian shore',
        year: '17 May 1876',
        text: 'Botev and about two hundred men seized the Radetzky and landed at Kozloduy. They kissed the ground and set out for the Balkan Mountains. They expected an uprising, but on the way silence met them.',
      },
      {
        title: 'Without the voivode',
        year: '20 May 1876',
        text: 'After a hard fight near Okolchitsa Botev was killed. The band split into small groups to slip through the mountains. They had no food, and the search parties were guarding the roads.',
      },
      {
        title: 'Ambush by the Ritlite rocks',
        year: '21 May 1876',
        text: 'Twelve men led by Georgi Apostolov went down toward the Iskar and ran into an ambush in Rashov Dol. Every one of them was killed. Local people heard the shots and knew that they could not help.',
      },
      {
        title: 'White homespun linen',
        text: 'To spread fear, the pursuers carried the remains of the dead through Skravena. The villagers managed to ransom ten of them. The women washed them and wrapped them in linen, and the priest buried them by the church. Since 1982 they have rested in the ossuary.',
      },
    ],
    relatedPeople: [
      {
        role: 'Poet and voivode (1848–1876)',
        connection:
          'He led the band toward the Balkan Mountains. Some of those who believed him rest in the ossuary.',
      },
    ],
    nearbySites: [
      {
        name: 'The community center of Skravena',
        distance: '0 m',
        description: 'Ask here for the key to the ossuary',
      },
      { name: 'Skravena Monastery', distance: '4 km', description: 'A quiet yard among trees' },
    ],
    nearbyAttractions: [
      { distance: '35 km', description: "The place of Botev's last battle" },
      { distance: '26 km', description: 'A monastery by the Iskar' },
      { distance: '43 km', description: 'A monastery high up' },
    ],
    restaurants: [
      { name: 'The White Fountain Eatery', distance: '1 km', description: 'Homemade soup and bread' },
      { name: 'The Shade by the Road Eatery', description: 'Lentils and roast peppers' },
      { name: 'The Botevgrad Linden Café', description: 'Tea at a shady table' },
      { name: 'The Calm Valley Guesthouse', distance: '2 km', description: 'Clean rooms and a quiet garden' },
    ],
    mission: {
      title: 'Mission: One Name',
      description: 'One minute and one name are enough.',
      tasks: [
        { text: 'Find the ossuary and stand before it in silence for one minute' },
        { text: 'Photograph the monument from outside' },
        { text: 'Say the name of their leader aloud: Georgi Apostolov' },
        {
          text: 'Answer: on which ship did they cross the Danube?',
          quizQuestion: "What was the name of the ship on which Botev's band crossed the Danube?",
          quizHint: 'It was named after an Austrian marshal and appears in a song.',
        },
      ],
      reward: { badge: 'Quiet Memory', title: 'Companion of the Band' },
    },
    funFact:
      "Most of Botev's men were young, many in their early twenties. The voivode himself was twenty-eight.",
    quiz: { answers: ['Hamidiye', 'Drazki'] },
  },
  gallery: [
    { caption: 'The ossuary in Skravena with the cross beside it' },
    { caption: 'A lion banner like the one the band carried ashore' },
    { caption: "The steamer that took Botev's band across the Danube" },
    { caption: "Candles for the young men who didn't live to see summer" },
  ],
};
