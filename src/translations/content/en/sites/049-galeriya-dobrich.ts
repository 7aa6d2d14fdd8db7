import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'The gallery in Dobrich has a rare weakness: paper. Here it is not just something to draw on but the stuff of sculptures, book objects and whole rooms, created by artists from many countries. Beside it hang pictures by Zlatyu Boyadzhiev, Vladimir Dimitrov – the Master and the painters of Dobrudzha, who give three quarters of the canvas to the sky, because the plain lets them.',
    workingHours: '09:00–17:00 (Mon–Fri)',
    admission: '3 leva (€1.50)',
  },
  content: {
    heroSubtitle: 'Paper pretends to be stone',
    fullDescription:
      'Here a sheet of paper can weigh as much as a wardrobe, glow, breathe or hang from the ceiling. The gallery in Dobrich collects works of paper from all over the world and manages to surprise you with something you hold every day. On the next floor the painters of Dobrudzha paint sky. Below it they have room left for a little field.',
    history: [
      {
        title: 'The town collects pictures',
        text: 'The gallery began in 1963 with about fifty works. In less than twenty years there were over seven hundred, and the two halls grew too small. The old courthouse came to the rescue: it was looking for a new job.',
      },
      {
        title: 'The plain sits for its portrait',
        text: 'Painters came to Dobrudzha for the light. They painted harvest, horses and a horizon that does not end at the frame.',
      },
      {
        title: 'The paper hall',
        year: 'End of the 20th century',
        text: 'Artists from many countries sent book objects, clothes and landscapes of paper. The museum learned to guard them from their worst enemy, a damp day.',
      },
    ],
    relatedPeople: [
      {
        name: 'Vladimir Dimitrov – the Master',
        role: 'Painter (1882–1960)',
        connection: 'A picture of his hangs here. The face in it is calmer than the visitors.',
      },
    ],
    nearbySites: [
      { distance: '200 m', description: 'The writer of this same plain' },
      { name: 'The city park', distance: '500 m', description: 'Shade, benches and people playing chess' },
    ],
    nearbyAttractions: [
      { distance: '40 km', description: 'Real flowers that pose too' },
      { distance: '65 km', description: 'There the plain ends in the sea' },
    ],
    restaurants: [
      { name: 'The Still Life with Cheese Eatery', description: 'Lunch is eaten before it gets painted' },
      { name: 'Blank Sheet, Full Plate Bistro', description: 'A short menu, a good soup' },
      { name: 'The Watercolor with Milk Café', description: 'The stains on the tables are deliberate' },
      {
        name: 'Signed Lower Right Hotel',
        distance: '350 m',
        description: 'Bright rooms in a quiet street',
      },
    ],
    mission: {
      title: 'Mission: Paper Detective',
      description: 'Touching is forbidden. Wondering is allowed as much as you like.',
      tasks: [
        { text: 'Find a work that looks heavy but is made of paper' },
        { text: 'Photograph a picture where the sky takes up more than half' },
        { text: 'Fold something from your ticket and give it away' },
        {
          text: 'Say which material made them famous',
          quizQuestion: 'What are the most unusual sculptures in the gallery made of?',
          quizAnswer: 'Of paper',
          quizHint: 'You hold it when you read a book.',
        },
      ],
      reward: { badge: 'Master of the Fold', title: 'Connoisseur of the Blank Sheet' },
    },
    funFact:
      'The building was put up as a courthouse, and ten detention cells still remain in its basement. Today art hangs upstairs, and the only ones who stay until closing time are visitors, of their own free will.',
    quiz: { answers: ['', 'Of straw', 'Of wax', 'Of sea salt'] },
  },
  gallery: [
    { caption: 'The building of the art gallery in Dobrich' },
    { caption: 'A canvas with the hills and the light of Dobrudzha' },
    { caption: 'A book of handmade paper: art that breathes' },
  ],
};
