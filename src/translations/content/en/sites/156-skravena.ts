import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "In a quiet yard near Skravena lie the bones of Botev's men who fell in the Balkan in 1876. After their voivode's death the band split into small groups, and the pursuers caught up with them one by one. Local people gathered their bones in secret and guarded them for years. Today the ossuary is modest, and you read the names slowly, because behind each of them are some twenty years of life.",
    workingHours: 'Open all year',
    admission: 'Free',
    tips: 'Leave a flower if you have one. The place is close to the Botevgrad road, allow about twenty minutes.',
  },
  content: {
    heroSubtitle: 'A yard for slow reading',
    fullDescription:
      "The ossuary near Skravena is modest, and that is just what becomes it. Here rest men of Hristo Botev's band, who crossed the Danube in May 1876 and did not live to see the summer. They were tailors, teachers, students, merchants. Some were twenty years old. Go in quietly, find one name and say it. Nothing more is asked.",
    history: [
      {
        title: 'Landing on the Bulgarian shore',
        year: '17 May 1876',
        text: 'Botev and about two hundred men seized the Radetzky and landed at Kozloduy. They kissed the ground and set out for the Balkan. They expected an uprising, but on the way silence met them.',
      },
      {
        title: 'Without the voivode',
        year: '20 May 1876',
        text: 'After a hard fight near Okolchitsa Botev was killed. The band split into small groups to slip through the mountains. They had no food, and the search parties were guarding the roads.',
      },
      {
        title: 'The end of one group',
        year: 'The last days of May',
        text: 'Several men went down toward the Iskar valley and were overtaken in the Balkan. Their bullets ran out. Local people heard the shots and knew that they could not help.',
      },
      {
        title: 'Gathered together',
        text: "The people of Skravena kept the memory of the graves, and the bones of the fallen were laid in a common ossuary. Today schoolchildren, descendants and people following the band's route come here.",
      },
    ],
    relatedPeople: [
      {
        role: 'Poet and voivode (1848–1876)',
        connection: 'He led the band toward the Balkan. Some of those who believed him rest in the ossuary.',
      },
    ],
    nearbySites: [
      { name: 'The names of the fighters', distance: '0 m', description: 'A few lines that take time' },
      { name: 'Skravena Monastery', distance: '50 m', description: 'A quiet yard among trees' },
    ],
    nearbyAttractions: [
      { distance: '35 km', description: "The place of Botev's last battle" },
      { distance: '26 km', description: 'A monastery by the Iskar' },
      { distance: '43 km', description: 'A monastery high up' },
    ],
    restaurants: [
      { name: 'The White Fountain Eatery', distance: '1 km', description: 'Home-made soup and bread' },
      { name: 'The Shade by the Road Eatery', description: 'Lentils and roast peppers' },
      { name: 'The Botevgrad Lime Tree Café', description: 'Tea at a shady table' },
      { name: 'The Calm Valley Guesthouse', distance: '2 km', description: 'Clean rooms and a quiet garden' },
    ],
    mission: {
      title: 'Mission: One Name',
      description: 'Read slowly and remember.',
      tasks: [
        { text: 'Enter the yard quietly and find the ossuary' },
        { text: 'Photograph the monument from outside' },
        { text: 'Choose one name and read it aloud' },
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
    { caption: 'The ossuary near Skravena with the cross beside it' },
    { caption: 'A lion banner like the one the band carried ashore' },
    { caption: "The steamer that took Botev's band across the Danube" },
    { caption: 'Candles for the young men who did not live to see summer' },
  ],
};
