import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'In 1835 the first Bulgarian secular school opened in Gabrovo, and in it children taught one another. The museum is in the building of its heir, the Aprilov High School, and goes from the sandbox and the pointer to the desk with an inkwell and the first computers. Grown-ups find their own classroom here, and children find proof that there has always been homework.',
    admission: '4 leva (€2)',
  },
  content: {
    heroSubtitle: 'The longest recess in the country',
    fullDescription:
      'In the Aprilov High School the bell now rings for visitors. You start with a box of sand, in which first-graders wrote with a finger, and end up at desks with inkwells and a classroom like the one your parents remember. Here your grandma can test you. Have an excuse ready for your homework.',
    history: [
      {
        title: 'A present from merchants',
        text: 'Vasil Aprilov and other Gabrovo men in Odessa and Bucharest paid for a new school. There they taught in Bulgarian, and not only prayers. Within a decade dozens of towns opened a school of the same kind.',
      },
      {
        title: 'A building for soft footsteps',
        text: 'The school became the first Bulgarian high school. The building took many years and came out so serious that pupils still tread more softly in its corridors.',
      },
      {
        title: 'A museum of school desks',
        year: 'Since 1973',
        text: "Primers, globes, uniforms and pupils' report books found a home. The most precious things are the notebooks: they still hold mistakes corrected in red.",
      },
    ],
    relatedPeople: [
      {
        name: 'Vasil Aprilov',
        role: 'Merchant and donor (1789–1847)',
        connection:
          'He began to read about the Bulgarians only as a grown man, and turned his profits into a school.',
      },
      {
        role: 'Teacher and man of letters (c. 1793–1881)',
        connection:
          'The first teacher here. He wrote a grammar and charts, because there simply were no textbooks.',
      },
    ],
    nearbySites: [
      { distance: '1 km', description: 'The next class is laughter' },
      {
        name: 'The monument to Aprilov',
        distance: '100 m',
        description: 'The donor still looks toward his school',
      },
    ],
    nearbyAttractions: [
      { distance: '10 km', description: 'Crafts learned by hand' },
      { distance: '11 km', description: 'A village where silence is a school subject' },
    ],
    restaurants: [
      { name: 'The Long Recess Eatery', description: 'Soup, a main course and no tests' },
      {
        name: 'Fifth Period, Banitsa Snack Bar',
        distance: '200 m',
        description: 'Warm banitsa (cheese pastry) until noon',
      },
      { name: 'The Ink Blot Café', description: 'Coffee as black as blotting paper' },
      { name: 'No Homework Hotel', distance: '700 m', description: "Breakfast doesn't start at eight" },
    ],
    mission: {
      title: 'Mission: Back to First Grade',
      description: 'Go in, sit down and behave better than last time.',
      tasks: [
        { text: 'Write your name in the air with a finger, as if in sand' },
        { text: 'Photograph the oldest desk you could fit into' },
        { text: 'Tell someone about a teacher you remember' },
        {
          text: 'Exam: what did the first-graders write on?',
          quizQuestion: 'What did the youngest pupils write in before they earned paper?',
          quizAnswer: 'In a box of sand',
          quizHint: 'Children still do it today, but on the beach.',
        },
      ],
      reward: { badge: 'Honors in Memories', title: 'Class Monitor' },
    },
    funFact:
      'In the first monitorial school one teacher managed a hundred children. The secret was simple: the older ones taught the younger. So everybody learned the lesson twice, once as a pupil and once as a teacher.',
    quiz: { answers: ['', 'On wax', 'On clay tablets', 'On birch bark'] },
  },
  gallery: [
    { caption: 'The Aprilov High School, which taught all Bulgaria' },
    { caption: 'A sand tray in which first graders wrote with a finger' },
    { caption: 'An abacus with wooden beads: a computer without buttons' },
    { caption: 'Old desks on which the ink still shows' },
  ],
};
