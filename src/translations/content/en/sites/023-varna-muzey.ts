import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "The oldest gold treasure in the world was found by chance in 1972, when an excavator dug up graves near Varna. More than six thousand years ago someone was buried there with a scepter, breastplates and hundreds of beads. The treasure lies in a half-dark hall of the old Girls' High School, and in the halls around it are the Thracian mounds, Greek and Roman Odessos and icons from all over northeastern Bulgaria.",
    workingHours: 'Summer: 10:00–17:00 (daily), Winter: 10:00–17:00 (Tue–Sat)',
    admission: '10 leva (€5) / 2 leva (€1) pupils',
    tips: "Start with the gold hall while you're still fresh. Allow at least an hour and a half: the museum is bigger than it looks from outside.",
  },
  content: {
    heroSubtitle: 'Six thousand years old and still shining',
    fullDescription:
      "In the dark hall the gold seems to glow by itself. It was jewelry and a sign of power before there were pyramids, writing or even wheels in these parts. But don't run straight after it: this huge former school also has Roman lamps, marble dolphins and toys whose owners never grew up.",
    history: [
      {
        title: 'Someone important sets out',
        year: '5th millennium BC',
        text: 'By Lake Varna lived metalworkers, merchants and rulers. One man was given so much gold that scholars still argue whether he was a king, a priest or a very good smith.',
      },
      {
        title: 'Odessos opens a harbor',
        year: '6th century BC',
        text: 'Greek seafarers founded a city that today is called Varna. They brought olives, vases and gods and took away grain and hides. The inscriptions in the museum are full of their names and thanks.',
      },
      {
        title: 'A school as tall as a palace',
        year: '19th century',
        text: "The city built a girls' high school with wide staircases and bright corridors. The bell rang here for decades. Today the classrooms are exhibition halls, and recess lasts all day.",
      },
      {
        title: 'The brothers with the trowels',
        text: "Karel and Hermann Škorpil, who came from Bohemia, collected the city's finds and laid the foundations of the museum. Karel drew, dug and described almost everything old between Varna and Pliska.",
      },
      {
        title: 'The excavator stops',
        text: 'The young excavator driver Raycho Marinov noticed yellow objects in the trench and put them in a shoebox. A few days later he opened it in front of a museum curator. So began a dig that rewrote the textbooks.',
      },
    ],
    relatedPeople: [
      {
        name: 'Karel Škorpil',
        role: 'Archaeologist (1859–1944)',
        connection:
          'He created the museum together with his brother. At his own wish he is buried in Pliska, among his excavations.',
      },
      {
        name: 'Ivan Ivanov',
        role: 'Archaeologist (20th century)',
        connection: 'He led the study of the golden necropolis and showed the world what it hides.',
      },
    ],
    nearbySites: [
      { name: 'The gold hall', distance: '0 m', description: 'Find the grave with the scepter' },
      {
        name: 'The park in front of the museum',
        distance: '50 m',
        description: 'Benches and stone sarcophagi',
      },
    ],
    nearbyAttractions: [
      { distance: '1.1 km', description: 'City baths as big as a neighborhood' },
      { distance: '1.3 km', description: 'A ship that stepped ashore' },
      { distance: '4.9 km', description: 'The battle of a twenty-year-old king' },
    ],
    restaurants: [
      { name: 'The Golden Mackerel Restaurant', description: 'The only gold you can eat' },
      { name: 'The Scepter for Sugar Café', description: 'Tea in thin cups' },
      { name: 'The Excavator Finds Cake, pastry shop', description: 'Dig carefully, with a spoon' },
      {
        name: 'Odessos Snores in Greek, hotel',
        distance: '450 m',
        description: 'Close to everything except the alarm clock',
      },
    ],
    mission: {
      title: 'Mission: On the Trail of the Yellow Gleam',
      description: 'Discover what people loved before there were kings.',
      tasks: [
        { text: "Find the scepter and guess why it wasn't made for work" },
        { text: 'Photograph the museum building from outside' },
        { text: 'Choose the smallest object in a showcase and invent an owner for it' },
        {
          text: 'Answer: which machine dug up the gold?',
          quizQuestion: 'Which machine came upon the Varna gold treasure in 1972?',
          quizAnswer: 'An excavator',
          quizHint: 'It has a big bucket, and every child stops to watch it.',
        },
      ],
      reward: { badge: 'Golden Eye', title: 'Friend of Odessos' },
    },
    funFact:
      'Not all the rich graves in the necropolis have a body in them. Some hold only gold and a clay mask, as if the one they buried never came back from his journey.',
    quiz: { answers: ['A bulldozer', 'A tractor', 'A drill'] },
  },
  gallery: [
    { caption: 'Gold jewelry in the dark hall of the Varna museum' },
    { caption: 'The building where the school bell once rang' },
    { caption: 'An amphora from the days of Greek Odessos' },
  ],
};
