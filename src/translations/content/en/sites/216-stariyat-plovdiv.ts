import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'You walk around Old Plovdiv over cobbles, across three hills, and every step is from another century: a Roman gate, a Revival-era roof, an old fountain. The houses belonged to merchants who had seen Vienna and Constantinople and came back wanting curved façades, painted niches and symmetrical drawing rooms. Through the fortress gate Hisar Kapiya you come to the houses of Balabanov, Hindliyan and Kuyumdzhioglu. Artists live here too, so it often smells of paint and coffee. At the top, on Nebet Tepe, the city began more than six thousand years ago.',
    workingHours: 'Open all year',
    admission: 'Free. The museum houses need a ticket.',
    tips: 'Set out early and in soft-soled shoes; the stones are slippery even after dew. One joint ticket lets you into several houses of your choice; ask for it at the first ticket desk.',
  },
  content: {
    heroSubtitle: 'Three hills covered in cobbles',
    fullDescription:
      "In Plovdiv's Old Town the streets are older than the houses, and the houses are wider at the top than at the bottom. The upper floors lean out over the cobbles and almost shake hands across the street. Behind the thick walls are yards with fig trees and fountains; behind the gates, museums, studios and ordinary people hanging out their laundry. Set out without a plan. Getting lost here is part of the walk.",
    history: [
      {
        title: 'A watch on the hill',
        year: '4th millennium BC',
        text: 'The first people chose Nebet Tepe because the whole plain can be seen from the top. The hill\'s name is much later and means "watch." Thracian, Greek and Roman walls lie one upon another today and patiently put up with each other.',
      },
      {
        title: 'The city of Philip',
        year: '342 BC',
        text: 'Philip II of Macedon, the father of Alexander, took the Thracian settlement and gave it his own name. Philippopolis would change hands many times more, and its name at least as often, but it would never stand empty.',
      },
      {
        title: 'The gate everyone passes through',
        year: '11th century',
        text: 'Hisar Kapiya was raised on older Roman foundations. Soldiers, silk merchants and donkeys loaded with firewood came in through the same arch. The later houses stand right on the fortress wall, so as not to waste sound masonry.',
      },
      {
        title: 'Homes for people who had seen the world',
        year: '19th century',
        text: 'The merchants of Plovdiv sold cloth as far away as India. At home they wanted symmetry: a big drawing room in the middle, rooms on both sides, a curved roof and, painted on the walls, the cities they had visited.',
      },
      {
        title: 'The hills become a reserve',
        text: 'The old houses were placed under protection, and over the next decades many of them were mended beam by beam. In 2019 Plovdiv was a European Capital of Culture, and the whole of Europe tripped over the same cobbles.',
      },
    ],
    relatedPeople: [
      {
        name: 'Alphonse de Lamartine',
        role: 'French poet (1790–1869)',
        connection:
          'He stopped here in the summer of 1833 on his way back from the East. The house where he was a guest still bears his name.',
      },
      {
        name: 'Zlatyu Boyadzhiev',
        role: 'Painter (1903–1976)',
        connection:
          'After a serious illness his right hand failed him, and he learned to paint with the left. The gallery of his pictures is in one of the old houses.',
      },
    ],
    nearbySites: [
      { distance: '100 m', description: 'The house with the curved façade, home to kukeri and bagpipes' },
      { distance: '200 m', description: "A merchant's home with painted walls and a cool bath" },
    ],
    nearbyAttractions: [
      { distance: '550 m', description: 'A racetrack for runners under the main street' },
      { distance: '500 m', description: 'Marble rows with a view of the Rhodopes' },
      {
        name: 'Bunardzhika',
        distance: '2 km',
        description: "Another of the city's hills, with long shady paths",
      },
    ],
    restaurants: [
      {
        name: 'The Eaves Are Listening, restaurant',
        description: 'Melon, white cheese and lamb under the vine',
      },
      { name: 'The Three Shutters Tavern', description: 'Thracian dishes on two and a half floors' },
      {
        name: 'The Cat on the Cobbles Café',
        description: 'Coffee on hot sand, and Turkish delight for the patient',
      },
      {
        name: 'The Key to Three Gates Hotel',
        distance: '300 m',
        description: 'Rooms with wooden ceilings and not one straight wall',
      },
      {
        name: "The Merchant's Dream Guesthouse",
        distance: '450 m',
        description: 'A yard with a fig tree and quiet evenings',
      },
    ],
    mission: {
      title: 'Mission: Secrets of the Three Hills',
      description: 'Find what others walk past with their eyes on their shoes.',
      tasks: [
        { text: 'Go through Hisar Kapiya, the old fortress gate' },
        { text: 'Photograph a house whose upper floor hangs over the street' },
        { text: 'Find a painted ornament on a façade and show someone its funniest curl' },
        {
          text: 'Answer: on which hill did Plovdiv begin?',
          quizQuestion: "On which of Plovdiv's hills did the first people settle?",
          quizAnswer: 'Nebet Tepe',
          quizHint: 'The first word of its name means "watch."',
        },
      ],
      reward: { badge: 'The Three Hills', title: 'Old Hand of Plovdiv' },
    },
    funFact:
      'Plovdiv once had seven hills, but one of them is gone. Markovo Tepe was broken up into cobbles, and the city has trodden it into its streets.',
    quiz: { answers: ['', 'Youth Hill', '', 'Dzhendem Tepe'] },
  },
  gallery: [
    { caption: 'The gate and overhanging houses of old Plovdiv' },
    { caption: "A merchant's house with curved eaves and a painted front" },
    { caption: 'A carved sun from the ceiling of a Plovdiv guest room' },
  ],
};
