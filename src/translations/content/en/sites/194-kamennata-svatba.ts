import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Pink and white stone figures stand on the slope near Zimzelen like a wedding procession that stopped in the middle of a song. This is volcanic tuff, laid down under an ancient sea and carved by wind and rain. The legend is shorter: a young man, a beautiful bride and a father-in-law who envied his son when the wind lifted her veil. Heaven grew angry and turned everyone to stone. They say the puddle in front of the bride is of her tears.',
    workingHours: 'Open all year',
    admission: 'Free',
    tips: 'The place is about 5 km east of Kardzhali, and the path is short. Before sunset the stone turns almost red, and then the pictures take themselves.',
  },
  content: {
    heroSubtitle: 'Here a wedding stopped in mid-dance',
    fullDescription:
      "A bride with a veil, a father-in-law, a best man and a whole string of guests wait on the slope near Zimzelen, and not one of them sits down. The Stone Wedding is pink in the heat and almost red toward evening. Look for the bride: a puddle gathers in front of her. People say it's tears, and geologists insist it is a hollow. Either way, it doesn't dry up quickly.",
    history: [
      {
        title: 'Sea and ash',
        year: 'About 40 million years ago',
        text: 'The volcanoes poured ash into the water, and it settled like dough. Then the sea left without tidying up after itself.',
      },
      {
        title: 'The veil',
        year: 'Legend',
        text: 'The wind lifted the veil, and for a moment the father-in-law envied his own son. Heaven turned everyone to stone except the bridegroom, and he begged to become a stone beside her.',
      },
      {
        title: 'The wind as sculptor',
        year: 'And still',
        text: 'Every winter the ice breaks another grain of sand off the dress. The party is changing, only slowly, and no one leaves.',
      },
    ],
    relatedPeople: [
      { name: 'The bride', role: 'Stone heroine', connection: 'Photographers love her, and she looks away.' },
    ],
    nearbySites: [
      {
        name: "The bride's puddle",
        distance: '0 m',
        description: 'Try it first with your eye, then with a finger',
      },
      {
        name: 'The plateau above the figures',
        distance: '200 m',
        description: 'From above the guests look even more confused',
      },
    ],
    nearbyAttractions: [
      { distance: '2.5 km', description: 'A monastery found under fields' },
      { distance: '3 km', description: 'Crystals and gold earrings' },
      { distance: '11 km', description: 'A rock city with a view' },
    ],
    restaurants: [
      { name: 'The Cake Has Set, eatery', distance: '4 km', description: 'Wedding soup' },
      { name: 'The Best Man Has Not Paid Yet, restaurant', description: 'Festive lamb' },
      { name: 'One Lump Sugar, One Lump Tuff Café', description: "Don't mix them up" },
      { name: 'The Bridegroom Will Wait, hotel', description: 'Rooms with a balcony facing the hills' },
    ],
    mission: {
      title: 'Mission: Late for the Wedding',
      description: 'Come in quietly. Nobody has said "I do" yet.',
      tasks: [
        { text: 'Find the bride without asking' },
        { text: 'Photograph the wedding procession of stone' },
        { text: 'Stand in a free spot and freeze while someone takes your picture' },
        {
          text: 'Say what lifted the veil',
          quizQuestion: "What lifts the bride's veil in the old story?",
          quizAnswer: 'A gust of wind',
          quizHint: 'It moves the leaves on the trees, too.',
        },
      ],
      reward: { badge: 'The Stone Best Man', title: 'Guest Without a Present' },
    },
    funFact:
      "The rock is volcanic ash, hardened under an ancient sea. It's so porous that a piece of it weighs surprisingly little, and it's iron that makes it blush pink.",
    quiz: { answers: ['A downpour', '', 'A curious guest', 'An angry priest'] },
  },
  gallery: [
    { caption: 'The Stone Wedding at daybreak near Zimzelen' },
    { caption: 'Toward evening the wedding guests begin to blush' },
    { caption: 'A bridal costume like the one people imagine on the bride' },
  ],
};
