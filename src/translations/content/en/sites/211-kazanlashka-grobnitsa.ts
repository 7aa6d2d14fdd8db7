import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "Soldiers digging a trench near Kazanlak in 1944 broke through the soil and saw a painted horseman. That's how a tomb from the end of the 4th century BC came to light, with the best preserved Hellenistic painting in the Balkans. On the dome a man and a woman hold hands at their last feast, and chariots race above their heads without ever reaching the finish. The original is kept at a constant temperature and opens rarely, so an exact copy has been built next to it, where you can walk in without a worry. UNESCO put the tomb on its list in 1979.",
    workingHours: '09:00–17:00 (daily)',
    admission: '6 leva (€3). The original opens rarely, by separate ticket.',
    tips: "Look at the couple's hands: the gesture is more beautiful than gold. There are more tombs around in the Valley of the Thracian Kings, among them Golyama Kosmatka, the tomb of Seuthes III, about 10 km away.",
  },
  content: {
    heroSubtitle: 'A wedding and a farewell under one dome',
    fullDescription:
      "The most famous room in Kazanlak is smaller than a child's bedroom. Under its round dome a Thracian nobleman and his wife sit facing each other, hand in hand, while maids, musicians and horses walk toward them. The artist used only a few colors, yet the faces are still alive after twenty-three centuries. In the exact copy beside the original you can stay as long as you like.",
    history: [
      {
        title: 'A home for one last journey',
        year: '4th century BC',
        text: 'Masons laid the bricks so that each ring was narrower than the one below, until the sky closed. Then the artist came. He worked on wet plaster and was not allowed a single mistake.',
      },
      {
        title: 'The mound keeps silent',
        text: 'The tomb was covered with earth, and grass grew on top. Thieves found the way to the gold all the same, but no one can steal the paint. Shepherds led their flocks over the hill and never suspected that musicians were playing under their feet.',
      },
      {
        title: 'A shovel strikes brick',
        year: '19 April 1944',
        text: 'Soldiers were digging on Tyulbeto hill for the needs of the war. One of them looked through the hole with a lantern and met the eyes of a painted man. In the thick of the war scholars and artists hurried to save the plaster.',
      },
      {
        title: 'The twin',
        text: "The visitors' breath harmed the old paint, so a copy of the same size was built nearby. The artists repeated every figure, and every crack along with it.",
      },
      {
        title: 'A valley of a thousand mounds',
        year: 'Today',
        text: 'So many Thracian mounds rise around Kazanlak that people call the place the Valley of the Kings. Many of them have never been opened. When you travel by car, watch for the rounded little hills among the fields.',
      },
    ],
    relatedPeople: [
      {
        name: 'Seuthes III',
        role: 'Thracian king (4th–3rd century BC)',
        connection:
          'He is buried in another mound, some ten kilometers away. Nobody knows for whom this tomb was made: they probably lived in his time.',
      },
      {
        name: 'Georgi Kitov',
        role: 'Archaeologist (1943–2008)',
        connection:
          'For years he studied the mounds of the valley, and in 2004, not far from here, he discovered the tomb of Seuthes III himself.',
      },
    ],
    nearbySites: [
      {
        name: 'The copy of the tomb',
        distance: '50 m',
        description: 'The same figures, but you may marvel for as long as you like',
      },
      { name: 'Tyulbeto Park', distance: '0 m', description: 'The hill the secret lay under' },
    ],
    nearbyAttractions: [
      { distance: '350 m', description: 'Copper stills, roses and a scent that stays on your clothes' },
      {
        name: 'The Golyama Kosmatka tomb',
        distance: '10 km',
        description: 'Marble doors and a long corridor to a king',
      },
      {
        name: 'Koprinka Reservoir',
        distance: '9 km',
        description: 'The capital of Seuthes lies under its water',
      },
    ],
    restaurants: [
      {
        name: 'The Pomegranate for Two Restaurant',
        description: 'A Thracian table without funeral speeches',
      },
      { name: 'The Chariot Wheel Eatery', description: 'Roasts and cream soups close to the park' },
      { name: 'The Rose Dust Pastry Shop', description: 'Ice cream the color of a petal' },
      {
        name: 'The Silent Servant Hotel',
        distance: '600 m',
        description: 'A breakfast that comes at just the right time',
      },
      {
        name: 'The Mound with a Chimney Guesthouse',
        distance: '1.5 km',
        description: 'A low roof, a big yard and crickets',
      },
    ],
    mission: {
      title: 'Mission: Guests at the Table',
      description: 'Step into a feast that has lasted more than twenty-three centuries.',
      tasks: [
        { text: 'Stand under the dome of the copy and find the two who are holding hands' },
        { text: 'Photograph the entrance to the tomb or to its copy' },
        { text: 'Find the woman carrying fruit and name at least one kind' },
        {
          text: 'Answer: what races at the very top of the dome?',
          quizQuestion: "What races in a circle at the very top of the tomb's dome?",
          quizAnswer: 'Chariots',
          quizHint: 'They have two wheels and two horses each.',
        },
      ],
      reward: { badge: 'Guest at the Table', title: 'Friend of the Thracians' },
    },
    funFact:
      'The chariots under the dome chase each other in a circle, so none is first and none is last. The race has been going on since the 4th century BC.',
    quiz: { answers: ['Boats', 'Runners', '', 'Elephants'] },
  },
  gallery: [
    { caption: 'The painted dome of the Kazanlak Tomb' },
    { caption: 'A Thracian mound in the Valley of the Kings' },
    { caption: 'Horses like those that circle beneath the dome' },
  ],
};
