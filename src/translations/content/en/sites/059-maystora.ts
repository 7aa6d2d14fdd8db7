import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Vladimir Dimitrov painted the girls of the Kyustendil villages as saints, and the apples behind them as halos. His contemporaries simply called him the Master. He lived in poverty, gave his money away and left hundreds of canvases in which red glows even on a cloudy day. The gallery keeps the largest collection of his pictures, and next to them works by other painters from the region.',
    workingHours: '10:00–18:00 (Tue–Sun)',
    admission: '5 leva (€2.50)',
    tips: 'Step three paces back from the big canvases, then come closer. His house in the village of Shishkovtsi is a museum too, about twenty minutes away by car.',
  },
  content: {
    heroSubtitle: 'Girls, apples and a lot of red',
    fullDescription:
      "The Master didn't paint peasant women; he painted queens who happened to be wearing aprons. Behind their heads apples and flowers shine like a golden halo. The gallery in Kyustendil keeps most of Vladimir Dimitrov's canvases, and entering the hall is like having a summer-colored lamp switched on for you. Stay until you find the picture you'll miss outside.",
    history: [
      {
        title: 'The boy with the charcoal',
        text: 'Vladimir was born in the village of Frolosh into a poor family. He took whatever work he found and spent his free time drawing. In Kyustendil people noticed his gift and helped him go to study in Sofia.',
      },
      {
        title: 'A nickname stronger than a name',
        text: 'He studied at the School of Drawing, and his fellow students called him the Master. The nickname was meant as a joke, but no one laughed for long. His portraits already spoke more clearly than he did.',
      },
      {
        title: 'A salary from America',
        text: 'In Rome the Master met the young American John Crane, who for years paid him every month and received about two hundred canvases. The painter could have lived like a prince. Instead he sent the money to poor students and went back to the village.',
      },
      {
        title: 'Painted in the garden',
        year: 'The 1930s',
        text: 'In Shishkovtsi maidens, mothers and reapers sat for him. He put their faces so close that no room was left for houses and roads. Only flowers, fruit and eyes that look straight at you.',
      },
      {
        title: 'Soft light for the red',
        text: "The gallery named after him got its big building in the center of Kyustendil. Inside, the light is soft, so that the red won't fade. In spring the same color is outside too, in the orchards.",
      },
    ],
    relatedPeople: [
      {
        name: 'Vladimir Dimitrov – the Master',
        role: 'Painter (1882–1960)',
        connection:
          'He lived and painted around Kyustendil, and the largest collection of his pictures is in the gallery.',
      },
      {
        name: 'Kiril Tsonev',
        role: 'Painter (1896–1961)',
        connection:
          'He was born in Kyustendil, and works of his are in the gallery too. He painted so that even objects look thoughtful.',
      },
    ],
    nearbySites: [
      { name: 'The hall of the maidens', distance: '0 m', description: 'Red, yellow and many direct gazes' },
      { name: 'The hall of the local painters', description: 'Other hands, the same gardens' },
    ],
    nearbyAttractions: [
      { distance: '450 m', description: 'A letter that saved thousands of people' },
      { distance: '950 m', description: 'A Roman city under the dome of a mosque' },
      { name: 'Hisarlaka', distance: '2 km', description: 'A forest park with a fortress above the town' },
    ],
    restaurants: [
      { name: 'Red on Red Restaurant', description: 'Stuffed peppers and tomato soup' },
      { name: 'The Apple behind the Ear Eatery', description: 'Kyustendil dishes from the garden' },
      { name: 'The Yellow Apron Pastry Shop', description: 'Apple cake with cinnamon' },
      { name: 'The Easel by the Window Hotel', distance: '350 m', description: 'Rooms with daylight' },
    ],
    mission: {
      title: 'Mission: A Halo of Apples',
      description: 'Learn to look like the Master.',
      tasks: [
        { text: 'Find the biggest portrait in the hall and look at it from far away and from close up' },
        { text: 'Photograph the gallery building from outside' },
        { text: 'Outside, find a tree or a flower and stand so that it becomes your halo' },
        {
          text: 'Answer: which fruit is everywhere?',
          quizQuestion: "Which fruit most often surrounds the girls in the Master's pictures?",
          quizAnswer: 'Apples',
          quizHint: 'With a fruit like this, the witch puts Snow White to sleep.',
        },
      ],
      reward: { badge: "The Master's Pupil", title: 'Hunter of Colors' },
    },
    funFact:
      'For years Vladimir Dimitrov – the Master lived modestly in the village of Shishkovtsi and gave away what he had. Many of the faces in his pictures belong to real girls from there.',
    quiz: { answers: ['Watermelons', 'Figs', 'Oranges'] },
  },
  gallery: [
    { caption: 'A portrait of a girl in the gallery of the Master' },
    { caption: 'Brushes and paints that turn people into icons' },
    { caption: 'A village house as in Shishkovtsi, amid flowers and fruit trees' },
  ],
};
