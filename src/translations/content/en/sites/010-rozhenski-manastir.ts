import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Rozhen Monastery is the largest in Pirin and stands alone on a green rise among sandstone pyramids. Its roots are in the Middle Ages; its present look came after fires and stubborn rebuilding. The Church of the Nativity of the Virgin keeps a carved iconostasis, colored glass and an icon of the Mother of God believed to work miracles. An old vine shades the courtyard.',
    admission: 'Free',
    tips: 'A path through the pyramids leads to Melnik, about two hours on foot. The grave of Yane Sandanski is by the monastery too.',
  },
  content: {
    heroSubtitle: 'A monastery among towers of sand',
    fullDescription:
      'The road winds between sandstone blades and suddenly stops at a gate with a vine. Rozhen Monastery is a small fortress with a big courtyard: wooden verandas, shade and a bench where nobody stays for just a minute. The monks chose well: far enough from Melnik for quiet, and near enough for its wine to reach them.',
    history: [
      {
        title: 'The hermits above Melnik',
        year: '13th century',
        text: 'In the Middle Ages Melnik was a strong town, and the mountains above it were full of hermits and little churches. A monastery took root here; of its earliest buildings only single stones remain, set in later walls.',
      },
      {
        title: 'Faces behind the candle smoke',
        text: 'The church got its frescoes, and in time the refectory did too. Some of them survive to this day, though the paints have breathed smoke, damp and four hundred years of candles. Look slowly: the faces surface one by one.',
      },
      {
        title: 'Fire, then decades of building',
        year: '17th–18th century',
        text: 'Fire swallowed the cells, the library and many manuscripts. The monastery collected donations for decades, and by 1732 it was whole again. The craftsmen of that time left the carving and the verandas you see from the courtyard.',
      },
      {
        title: 'The traveling icon',
        text: 'Jacob of Melnik painted a copy of the miraculous Mother of God from Athos. On the great feast in September people carry it outside, and it passes through the crowd as if calling on old friends.',
      },
      {
        title: 'The voivode stays near',
        text: 'Yane Sandanski was killed on the mountain road to Nevrokop. They buried him by the church below the monastery, built shortly before with his help. Pilgrims stop first at one door, then at the other.',
      },
    ],
    relatedPeople: [
      {
        name: 'Yane Sandanski',
        role: 'Voivode (1872–1915)',
        connection:
          'He helped build the Church of Sts. Cyril and Methodius below the monastery. His grave is there too, a few minutes down the hill.',
      },
      {
        name: 'Jacob of Melnik',
        role: 'Icon painter (18th century)',
        connection:
          'He painted the famous icon of the Mother of God. To this day more candles burn before it than anywhere else in the church.',
      },
    ],
    nearbySites: [
      {
        name: 'The vine in the courtyard',
        distance: '0 m',
        description: 'As thick as a tree, with a bench beneath it',
      },
      {
        name: 'The grave of Yane Sandanski',
        distance: '300 m',
        description: 'By the little church below the monastery',
      },
    ],
    nearbyAttractions: [
      { distance: '500 m', description: 'Sand towers that the rain makes and unmakes' },
      { distance: '3.5 km', description: 'Photographs of the big Melnik that was' },
      { distance: '3.4 km', description: 'The house with a cellar in the hill' },
    ],
    restaurants: [
      { name: 'The Crumbling Pyramid Tavern', description: 'Soup, peppers and shade' },
      { name: 'The Silent Grape Eatery', description: 'Homemade white cheese and honey' },
      { name: 'The Mursala Whisper Teahouse', description: 'Pirin herbs in a big cup' },
      {
        name: 'The Cricket Veranda Guesthouse',
        distance: '1 km',
        description: "There's a concert every night",
      },
    ],
    mission: {
      title: 'Mission: Light through Colored Glass',
      description: 'Step through the gate and let your eyes get used to the silence.',
      tasks: [
        { text: 'Walk around the courtyard and find the oldest vine' },
        { text: 'Photograph the wooden verandas of the monastery' },
        { text: 'Stand quietly in the church and count the colors in the windows' },
        {
          text: 'Answer: which voivode rests nearby?',
          quizQuestion: 'Which voivode is buried near Rozhen Monastery?',
          quizHint: 'A whole town below Pirin bears his surname.',
        },
      ],
      reward: { badge: 'Pirin Pilgrim', title: 'Friend of Silence' },
    },
    funFact:
      "Colored glass in the church is rare for a Bulgarian monastery of that time. Stand a minute in sunshine and you'll see patches of light crawling over the floor.",
    quiz: { answers: ['', '', '', 'Hristo Chernopeev'] },
  },
  gallery: [
    { caption: 'Rozhen Monastery and the wooden verandas above its courtyard' },
    { caption: 'The colored glass through which the sun paints the floor' },
    { caption: 'The icon of the Mother of God, painted after one on Mount Athos' },
    { caption: 'The church below the monastery, where Yane Sandanski rests' },
  ],
};
