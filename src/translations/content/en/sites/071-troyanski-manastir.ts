import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'The Three-Handed Virgin is a miraculous icon, and for centuries people have come to Troyan Monastery because of it. The monastery is the largest in the Balkan Mountains and the third largest in the country, and its church was painted by Zahari Zograf in the late 1840s. The artist allowed himself to paint his own portrait too. In one little room the monks hid Levski, who founded a committee right here in the cells.',
    admission: 'Free (parking: 2 leva, €1)',
    tips: "Find Zahari Zograf's self-portrait by the window and the Last Judgment outside. In Oreshak, next door, there's a crafts exhibition.",
  },
  content: {
    heroSubtitle: 'The monastery with the third hand',
    fullDescription:
      'Troyan Monastery is cheerful to look at and serious at heart. On the outside its walls are covered with colorful pictures: saints, animals and devils with their hands full. Inside a lamp burns before an icon on which the Mother of God has three hands. The monks grow plums, receive guests and once hid revolutionaries.',
    history: [
      {
        title: 'A present on the way',
        year: '17th century',
        text: 'Tradition tells of a monk who set out from Mount Athos for Wallachia with an icon. He stopped for the night with the hermit by the river, and in the morning the horse refused to go on. The icon stayed, and a monastery grew around it.',
      },
      {
        title: 'A dome without an architect',
        text: 'Master Konstantin of Peshtera raised the main church in alternating stripes of stone and brick. He did not draw as they do at school; he measured with a rope and his eye. The dome stands exactly where he left it.',
      },
      {
        title: 'The man with the brushes',
        text: 'Zahari Zograf painted the church inside and out. He painted the Last Judgment, the ages of man as a wheel and finally himself. In those days painters seldom signed. He left a whole face.',
      },
      {
        title: 'A committee in cassocks',
        text: 'Vasil Levski, who had been a monk himself, found kindred spirits here. The abbot, who gave blessings all day, took the oath of a secret committee in the evening. The cupboard in one of the cells has a false back and a door for emergencies.',
      },
      {
        title: 'Bells and plums',
        year: 'Today',
        text: 'Monks still live here. In August, for the Dormition, the courtyard fills with people from all around. The rest of the time you will be met by cats, a fountain and a monk with a big bunch of keys.',
      },
    ],
    relatedPeople: [
      {
        name: 'Zahari Zograf',
        role: 'Painter (1810–1853)',
        connection:
          'The frescoes are among his most mature works. His self-portrait watches the people who come in.',
      },
      {
        name: 'Abbot Makariy',
        role: 'Monk and revolutionary (19th century)',
        connection: "He headed the monks' secret committee and hid Levski.",
      },
      {
        name: 'Patriarch Maxim',
        role: 'Bulgarian patriarch (1914–2012)',
        connection: 'As a boy he came to the monastery, and at his own wish his grave is here too.',
      },
    ],
    nearbySites: [
      {
        name: 'The cell with the hiding place',
        distance: '0 m',
        description: 'An old cupboard with a secret behind its boards',
      },
      { name: 'The outdoor frescoes', description: "A story in pictures for people who don't hurry" },
    ],
    nearbyAttractions: [
      { distance: '3 km', description: 'A bear, an eagle and butterflies a few minutes away' },
      { distance: '9 km', description: 'Pots, and patterns that look like drops' },
      {
        name: 'Oreshak',
        distance: '4 km',
        description: 'A village with a crafts exhibition and lots of plums',
      },
    ],
    restaurants: [
      { name: 'The Plum with a Statute Eatery', description: 'Trout and plum cake by the river' },
      { name: 'The Troyan Drop Tavern', description: 'A roast on a colorful clay plate' },
      {
        name: 'The Third Hand Holds the Cup, teahouse',
        description: 'Herbs from the mountains and homemade honey',
      },
      {
        name: 'The River Talks in Its Sleep, hotel',
        distance: '1 km',
        description: 'Blankets, wood and the murmur of the Cherni Osam',
      },
      { name: 'The Plum Yard Guesthouse', description: 'A swing under the oldest tree' },
    ],
    mission: {
      title: 'Mission: The Door in the Cupboard',
      description: "Tell the monk's work from the rebel's, if you can.",
      tasks: [
        { text: 'Find the wheel of life in the outdoor frescoes and point to your age on it' },
        { text: 'Photograph the church painted on the outside' },
        { text: 'Stand by the cell where Levski hid and find the hiding place' },
        {
          text: 'Answer: which artist painted the church?',
          quizQuestion: 'Which artist painted the main church, and himself in it?',
          quizHint: 'His second name is the old word for an icon painter.',
        },
      ],
      reward: { title: 'Secret Envoy' },
    },
    funFact:
      'On one of the outer walls life is painted as a wheel. A man climbs, sits at the top, strong and proud, and then goes down, while day and night turn the wheel without stopping.',
    quiz: { answers: ['', 'Stanislav Dospevski', 'Hristo Tsokev', 'Toma Vishanov'] },
  },
  gallery: [
    { caption: 'Troyan Monastery with its painted church' },
    { caption: 'A dome in the church painted by Zahari Zograf' },
    { caption: "The icon that, legend says, didn't want to leave" },
  ],
};
