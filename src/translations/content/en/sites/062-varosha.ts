import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Varosha is the old Bulgarian quarter of Blagoevgrad, with cobblestones, wooden verandas and quiet yards by the Bistritsa River. In the middle of it stands the Church of the Presentation of the Virgin, from 1844, with a colorful front and a carved iconostasis. The Revival houses around are gathered side by side as in a family photograph, and today they shelter museum collections and studios.',
    workingHours: 'Open all year',
    admission: 'Free',
  },
  content: {
    heroSubtitle: "The old town behind the new one's back",
    fullDescription:
      'You cross a bridge, turn, and the noise of Blagoevgrad suddenly becomes the quiet splash of a fountain. Varosha is the old Bulgarian neighborhood: white walls, overhanging floors and doors behind which someone may be sharpening, painting or simply drinking coffee.',
    history: [
      {
        title: 'A quarter with secret gates',
        text: 'The Bulgarian craftsmen settled close together by the Bistritsa. The yards have little gates to the neighbors. In trouble they were a way out, and on Sundays the shortest way to something sweet.',
      },
      {
        title: 'The church in colorful clothes',
        text: 'The Church of the Presentation of the Virgin got a colorful front of a kind you seldom see. Inside waited carving by the best masters of the region. Children find the painted birds first.',
      },
      {
        title: 'The boy from Varosha',
        text: 'Georgi Izmirliev left military school and set out for the April Uprising. He was captured and sentenced to death in Gorna Oryahovitsa. In the house where he was born they still tell of him.',
      },
      {
        title: 'The gates that were saved',
        text: 'Tall buildings grew up around Varosha, but the old houses were restored and gathered into one complex. Sometimes the best thing a town can do is not to touch.',
      },
      {
        title: 'Artists next door',
        year: 'Today',
        text: 'In the houses there are galleries, museum collections and small workshops. In the evening lamps color the white walls, and students from all over the city prove that even a Revival quarter can stay up late.',
      },
    ],
    relatedPeople: [
      {
        name: 'Georgi Izmirliev, "the Macedonian"',
        role: 'Revolutionary (1851–1876)',
        connection:
          'He was born in Varosha. He took part in preparing the April Uprising in the Tarnovo region.',
      },
    ],
    nearbySites: [
      {
        name: 'Church of the Presentation of the Virgin',
        distance: '50 m',
        description: 'A front painted as if for a feast day',
      },
      { name: "Georgi Izmirliev's House", distance: '100 m', description: "A rebel's childhood" },
    ],
    nearbyAttractions: [
      { distance: '150 m', description: 'Objects from the whole valley' },
      { distance: '12 km', description: 'Towers built by rain' },
      { distance: '31 km', description: 'Arches, frescoes and mountains' },
    ],
    restaurants: [
      { name: 'The Toothed Cobblestones Tavern', description: 'Fried peppers and homemade white cheese' },
      { name: 'The Peeping Neighbor Eatery', description: 'Whatever they cooked today' },
      { name: 'The Yard with Three Cats Café', description: 'Coffee under the vine' },
      {
        name: 'The Little Gate to Something Sweet Guesthouse',
        description: 'A veranda and a white tablecloth',
      },
    ],
    mission: {
      title: 'Mission: Through the Little Gates of Varosha',
      description: 'Put the quarter together from doors, windows and patterns.',
      tasks: [
        { text: 'Find three different wooden gates and choose the oldest-looking one' },
        { text: 'Photograph a Revival house in Varosha' },
        { text: 'Find a painted flower or bird on the front of the church' },
        {
          text: 'Answer: where does the word "varosha" come from?',
          quizQuestion: 'From which language comes the word "varosha," the name for old town quarters?',
          quizAnswer: 'Hungarian',
          quizHint: 'The capital of that country is Budapest.',
        },
      ],
      reward: { badge: 'Little Gate to the Past', title: 'Neighbor from Varosha' },
    },
    funFact:
      'Georgi Izmirliev, called "the Macedonian," was born in Varosha. At twenty-five he was already among the leaders of the April Uprising in the Tarnovo region.',
    quiz: { answers: ['French', '', 'Italian', 'Arabic'] },
  },
  gallery: [
    { caption: 'The colorful church at the heart of the old Varosha quarter' },
    { caption: "A gate to a yard where the noise of the city doesn't enter" },
    { caption: 'Carving, gold and icons in the Church of the Presentation' },
  ],
};
