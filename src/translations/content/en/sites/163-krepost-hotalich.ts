import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'On a wooded height near Sevlievo stands Hotalich, a medieval town that the forest had almost swallowed. Archaeologists discovered walls, churches, workshops and hundreds of graves with jewelry, which shows that well-to-do people lived here. Some of the walls have been built up to show the scale. But the strongest impression is the silence above the Rositsa valley.',
    workingHours: 'Open all year',
    admission: '2 leva (€1)',
    tips: 'The last stretch is on foot through the forest, about half an hour. The signs are few, so download the map to your phone in advance.',
  },
  content: {
    heroSubtitle: 'The town the forest gave back',
    fullDescription:
      "The last half-hour to Hotalich is on foot. The forest opens up here a wall, there some steps, there a church without a roof. Once there were blacksmiths here, potters and women with earrings finer than ours. Then the trees took care of everything. Today you'll hear a woodpecker where the market used to be.",
    history: [
      {
        title: 'A post above the Rositsa',
        year: '5th–6th century',
        text: 'The first walls are from late antiquity. From here you could see who was coming up the valley and whether they were bringing goods or trouble.',
      },
      {
        title: 'The town of craftsmen',
        year: '12th–14th century',
        text: 'Behind the wall kilns and hammers were at work. The jewelry from the graves shows that on feast days the women wore several earrings at once.',
      },
      {
        title: 'The forest moves in',
        year: 'After the 14th century',
        text: 'The town emptied: people went down to the valley, and the beeches came up. For centuries only shepherds knew that there were walls under the moss.',
      },
    ],
    relatedPeople: [
      {
        name: 'The goldsmith of Hotalich',
        role: 'A master without a name',
        connection: 'He worked by tallow candle, with eyesight that people would envy him today.',
      },
    ],
    nearbySites: [
      { name: 'The churches without roofs', distance: '50 m', description: 'One for almost every quarter' },
      { name: 'The beech forest', distance: '0 m', description: 'Walls of bark, older than the ticket' },
    ],
    nearbyAttractions: [
      { distance: '5 km', description: 'The jewelry from the fortress is here, safe and dry' },
      { distance: '21 km', description: 'An inn with one very heavy night' },
    ],
    restaurants: [
      {
        name: 'The Voivode Forgot His Shield, eatery',
        distance: '4 km',
        description: 'Soup for mountain people',
      },
      {
        name: 'The Earring in the Dough Tavern',
        description: 'A bread roll with a surprise. Mind your teeth',
      },
      { name: 'The Moss Is in No Hurry, teahouse', description: 'Herbal tea in town' },
      { name: 'The Beech Has Moved, guesthouse', description: 'A dark night and many stars' },
    ],
    mission: {
      title: 'Mission: Resident Number Two Thousand',
      description: 'The town is looking for someone to walk around it once without besieging it.',
      tasks: [
        { text: 'Stand where the gate was and declare your good intentions' },
        { text: 'Photograph a wall with a tree growing through it' },
        { text: 'Find a stone that was clearly a doorstep' },
        {
          text: 'Say what the women wore in their ears',
          quizQuestion: 'What do archaeologists find in the graves of Hotalich?',
          quizAnswer: 'Jewelry',
          quizHint: 'It tinkles softly and shines.',
        },
      ],
      reward: { badge: 'Citizen of the Forest', title: 'Guard of the Rositsa' },
    },
    funFact:
      'The walls of Hotalich were mended many times, and you can tell every mason. Up close the rows speak: one laid big stones, another filled in with gravel, a third was clearly in a hurry for lunch.',
    quiz: { answers: ['Clay toys', '', 'Roman helmets', 'Old books'] },
  },
  gallery: [
    { caption: 'The walls of Hotalich in the autumn forest' },
    { caption: 'A roofless church where only the leaves come in' },
    { caption: 'The trees that kept the walls safe for centuries' },
  ],
};
