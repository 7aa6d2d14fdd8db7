import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Above old foundations by the Arda in Kardzhali, services are held again in the Monastery of St. John the Baptist. The church is from the early Middle Ages and was long the seat of the bishop of the Ahridos region. Excavations uncovered the grave of a clergyman buried in a robe embroidered with gold thread, a find seldom met with. Some of the old frescoes and walls were left open, so that you can see how far the past reaches.',
    admission: 'Free',
  },
  content: {
    heroSubtitle: 'An old monastery in the middle of a new town',
    fullDescription:
      "Kardzhali has grown around the monastery with apartment blocks, cars and shops. But behind the wall your step slows down by itself. Here are some of the oldest Christian stones in the Eastern Rhodopes, and by the walls rest clergymen who once cared for the whole region. Today's church stands right on top of their memory.",
    history: [
      {
        title: 'The first walls by the Arda',
        year: '9th–10th century',
        text: 'A big Christian church appeared on the bank of the river. Around it grew a monastery, visible to travelers in the valley. Its stones were gathered from the mountain, and some of the builders probably came from far away.',
      },
      {
        title: "The bishop's home",
        year: '11th–14th century',
        text: 'The monastery became the spiritual center of the Ahridos region. Letters were written here, disputes were settled and envoys received. To the people around, the bishop was both teacher and judge.',
      },
      {
        title: 'Silence after the wars',
        year: '14th century',
        text: 'In the stormy years of the Ottoman conquest the monastery was abandoned. Earth slowly covered its walls. The locals went on knowing that the place was holy, even when you could no longer see why.',
      },
      {
        title: 'Gold threads underground',
        year: 'The 1980s',
        text: 'Archaeologists studied the graves by the church and found remains of an embroidered church robe. The cloth had survived for centuries. For specialists such a find is cause for celebration.',
      },
      {
        title: 'The bell returns',
        text: 'The church was restored and receives believers again. The old walls left in it help you see where the Middle Ages end. In the evening the candles light both the old and the new.',
      },
    ],
    relatedPeople: [
      {
        name: 'St. John the Baptist',
        role: 'Biblical prophet',
        connection: 'The monastery is dedicated to him, the man who baptized Christ in the River Jordan.',
      },
      {
        name: 'The bishop in the embroidered robe',
        role: 'Clergyman (Middle Ages)',
        connection:
          "He was buried here in ceremonial dress. We don't know his name, but we know he was respected.",
      },
    ],
    nearbySites: [
      { name: 'The old walls', distance: '0 m', description: 'Guess which part is original' },
      {
        name: 'The bank of the Arda',
        distance: '600 m',
        description: 'The water remembers the first church too',
      },
    ],
    nearbyAttractions: [
      { distance: '1.6 km', description: 'The story of the whole mountain range' },
      { distance: '2.5 km', description: 'Stone wedding guests by the road' },
      { distance: '14 km', description: 'The city carved into rock' },
    ],
    restaurants: [
      { name: 'The Arda Pours the Water, eatery', description: 'Lentils, peppers and warm bread' },
      { name: 'The Slow Step Café', description: 'Tea and city shade' },
      { name: 'The Sesame Goodbye Bakery', description: 'A Kardzhali sesame ring' },
      { name: 'The Bell after Eight Hotel', distance: '800 m', description: 'The morning begins quietly' },
    ],
    mission: {
      title: 'Mission: The Gold Thread',
      description: 'Find how old and new live under one roof.',
      tasks: [
        { text: 'Find a place where an old wall turns into a new one' },
        { text: 'Photograph the monastery church from outside' },
        {
          text: 'Stand in the yard for a minute and hear which sound comes from the city and which from the garden',
        },
        {
          text: 'Answer: whom did John the Baptist baptize?',
          quizQuestion: 'Whom did St. John the Baptist baptize in the River Jordan?',
          quizAnswer: 'Christ',
          quizHint: 'On his birthday we decorate a tree.',
        },
      ],
      reward: { badge: 'Gold Thread', title: 'Guardian of the Quiet Yard' },
    },
    funFact:
      'In Bulgarian St. John the Baptist is called the Forerunner, the one who walks ahead. He bears the name because he was the first to tell people that Christ was coming.',
    quiz: { answers: ['Moses', 'John the Evangelist', 'Lazarus'] },
  },
  gallery: [
    { caption: 'The stone church of St. John the Baptist by the Arda' },
    { caption: 'Old walls left in place, showing where the ancient church was' },
    { caption: 'Evening candles in the silence behind the monastery wall' },
  ],
};
