import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Above Golyamo Belovo, on a ridge with a view of the Rhodopes, stand the brick arches of a 6th-century church. It was a big basilica with three aisles, built in the time of Emperor Justinian, when the valley was full of villages and fortresses. The roof is long gone, but the arches still hold up the sky. Few people know of it, so its silence is preserved almost as well as its walls.',
    workingHours: 'Open all year',
    admission: 'Free',
  },
  content: {
    heroSubtitle: 'Arches that hold up only the sky',
    fullDescription:
      "Above Belovo there is a church without a roof, without a door and without a crowd. What remains are the tall brick arches, through which pass clouds, beetles and now and then a curious traveler. The Belovo Basilica is about fifteen centuries old and does nothing to impress anybody. And that is exactly why it works. Sit down on the grass and you'll hear the train pass below.",
    history: [
      {
        title: 'Great days for a small valley',
        year: '6th century',
        text: 'When Emperor Justinian was building all over his state, a big church went up in these parts too. Three aisles, brick vaults, white walls. There were more villages around than today.',
      },
      {
        title: 'The roof goes',
        year: '17th century',
        text: 'The church outlived the empire that had built it. According to tradition it was not destroyed until the 17th century. But the masons had taken care with the arches, and they were left standing alone.',
      },
      {
        title: 'Shepherds under the vault',
        year: '18th–19th century',
        text: 'To the shepherds the ruin was shade and a landmark. But the hill bears the name of Sveti Spas, the Holy Savior, and so the old church remained a church, even without a roof.',
      },
      {
        title: 'The end of the rails',
        text: 'The railway from Constantinople reached Belovo and stopped there for years. Half a century later came the archaeologists. The dig of 1924 was paid for by an American, Thomas Whittemore, who would go on to uncover the mosaics of Hagia Sophia in Istanbul.',
      },
      {
        title: 'Still quiet',
        year: 'Today',
        text: "There is no ticket office, no souvenirs and no line for a photograph. The way up is short. Don't climb on the walls: even a brick fifteen centuries old may get tired today of all days.",
      },
    ],
    relatedPeople: [
      {
        name: 'Justinian I',
        role: 'Byzantine emperor (482–565)',
        connection:
          'In his time many churches and fortresses were built in these lands, the basilica among them.',
      },
    ],
    nearbySites: [
      { name: 'The brick arches', distance: '0 m', description: 'Windows on the clouds' },
      { name: 'The meadow', description: 'Grass, butterflies and silence' },
    ],
    nearbyAttractions: [
      { distance: '27 km', description: 'A pass where an emperor lost' },
      { distance: '20 km', description: 'The fortress of the stubborn despot' },
      {
        name: 'Belovo Station',
        distance: '4 km',
        description: 'The railway from Constantinople once ended here',
      },
    ],
    restaurants: [
      { name: 'The Last Station Eatery', description: 'Nettle soup and baked trout' },
      {
        name: 'The Three Aisles Grill',
        description: 'A kebapche (minced-meat roll), a meatball and a sausage',
      },
      { name: 'The Cloud under the Arch Café', description: 'Iced coffee in the shade' },
      {
        name: 'The Brick for a Pillow Guesthouse',
        distance: '3 km',
        description: 'Soft beds, despite the name',
      },
    ],
    mission: {
      title: 'Mission: A Church with the Sky for a Dome',
      description: 'Build in your mind what is missing.',
      tasks: [
        { text: 'Stand under an arch and look at the sky through it' },
        { text: 'Photograph the brick arches' },
        { text: 'Find where the altar was: look for the curved wall in the east' },
        {
          text: 'Answer: what are the arches made of?',
          quizQuestion: 'What building material are the arches of the Belovo Basilica made of?',
          quizAnswer: 'Bricks',
          quizHint: "They're made of clay and baked in a kiln.",
        },
      ],
      reward: { badge: 'Keeper of the Arches', title: 'Master of the Sky' },
    },
    funFact:
      'Most ancient basilicas welcome guests with a big door in the west. This one has none: people came in from the sides, through two doors, one in the north and one in the south.',
    quiz: { answers: ['Marble', 'Wood', '', 'River stone'] },
  },
  gallery: [
    { caption: 'The brick arches of the ancient basilica above Belovo' },
    { caption: 'Foundations in the grass, all that remains of the walls' },
    { caption: 'A doe and her fawn in the forest that guards the ruins' },
  ],
};
