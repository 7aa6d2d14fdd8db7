import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "Two brothers, Sayu and Seyo, hid from their pursuers in this cave, and it bears their names. Its five halls took millions of years to form and are full of columns, curtains and stone flowers. The cave isn't long, but it has no empty corner, and in the largest hall people sing for the echo. The temperature is between 7 and 11 degrees, whatever summer is doing outside.",
    workingHours: '10:00–18:00 (summer), 10:00–16:00 (winter)',
    admission: '5 leva (€2.50) / children under 7 free',
    tips: 'The turnoff is close to the highway at Brestnitsa and makes a good break on a long drive. Bring a jacket; the tour takes about 40 minutes.',
  },
  content: {
    heroSubtitle: 'An underground theater of two brothers',
    fullDescription:
      "Saeva Dupka is a short cave with plenty of character. In forty minutes you pass through five halls and see columns, curtains, waterfalls and one thing everybody calls something different. The names of the brothers Sayu and Seyo have stayed at the entrance, and inside time drips. Literally: one drop, a little stone, another drop. Bring a jacket and don't hurry; the stone is in no hurry either.",
    history: [
      {
        title: 'The drop as architect',
        year: 'Millions of years',
        text: 'Water carries dissolved limestone and leaves it bit by bit, too little to notice. A stalactite grows a centimeter in a century or more. Break off a piece, and you destroy work begun before the pyramids.',
      },
      {
        title: 'A refuge with coins',
        year: 'Antiquity',
        text: 'People came in here to hide, to rest or to put away something important. Pots and Roman coins have been found. Whoever lost them must have groped about the floor for quite a while.',
      },
      {
        title: 'Sayu and Seyo',
        year: 'Legend',
        text: 'Two brothers hid from a search party and found the opening of the cave. The search party passed, they stayed, and the locals began to say "the hole of Sayu and Seyo."',
      },
      {
        title: 'Lights, please',
        text: 'The cave was made ready for visitors: a path, a railing, lamps. Behind them the real scenery remained. When the guide switches off the light for a moment, you understand what the word "dark" means.',
      },
      {
        title: 'A choir in the dark',
        year: 'Today',
        text: 'In the largest hall the echo is so soft that choirs have sung in it. Every note goes around the columns and comes home.',
      },
    ],
    relatedPeople: [
      {
        role: 'Brothers from the old story',
        connection: 'They found a hiding place underground and gave the cave their names.',
      },
    ],
    nearbySites: [
      { name: 'The Cosmos Hall', distance: '0 m', description: 'The last one, where everybody looks up' },
      { name: 'The Harmana Hall', description: 'Round and resonant as a big drum' },
    ],
    nearbyAttractions: [
      { distance: '10 km', description: 'A monastery perched on the edge of a cliff' },
      { distance: '23 km', description: 'A rock ceiling with two eyes' },
      { distance: '24 km', description: 'A stone house where tales of chasms live' },
    ],
    restaurants: [
      {
        name: 'Seyo Eats for Two, eatery',
        distance: '3 km',
        description: 'Shkembe chorba (tripe soup) and roast peppers',
      },
      {
        name: 'Under the Stalactite Grill',
        description: 'A kebapche (grilled minced-meat roll) hanging from the fork',
      },
      { name: 'The Drop of Milk Café', description: 'Hot coffee after nine degrees' },
      { name: 'The Dry Jacket Guesthouse', description: 'A yard, a stove and silence without an echo' },
    ],
    mission: {
      title: 'Mission: Five Halls Underground',
      description: 'Pass from the first to the last without waking the stone.',
      tasks: [
        { text: 'Go through the five halls and choose a name for one of them' },
        { text: 'Photograph a column or stalactite without flash' },
        { text: 'Hum one note in the great hall and wait for it to come back' },
        {
          text: 'Answer: what are the two brothers called?',
          quizQuestion: 'What are the names of the brothers the cave is named after?',
          quizHint: 'Merge their names and you get "Saeva."',
        },
      ],
      reward: { badge: 'Underground Singer', title: 'Brother of Sayu and Seyo' },
    },
    funFact:
      'While you read this sentence, at least one drop has fallen in the cave. For the stalactite to grow by the thickness of a fingernail, you would have to go on reading it for a few more years.',
    quiz: { answers: ['Cyril and Methodius', '', '', 'Cosmas and Damian'] },
  },
  gallery: [
    { caption: 'Stone columns in the halls of Saeva Dupka' },
    { caption: 'Roman coins hidden in the cave centuries ago' },
    { caption: 'A clear little pool, filled drop by drop' },
  ],
};
