import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Petko Slaveykov called this school the "teacher foundry," because it cast teachers the way a workshop casts candles. Ivan Momchilov founded it in Elena in 1843, and his pupils set out to teach others all over Bulgaria. The classroom still has its sand trays for first letters, its desks and its punishment signs. What amazes children most today is that there are no notebooks.',
    admission: '3 leva (€1.50)',
    tips: 'If the curator lets you, write your name in the sand with a finger. The Church of St. Nicholas and the clock tower are right by the school.',
  },
  content: {
    heroSubtitle: 'A foundry for teachers in the mountains',
    fullDescription:
      'How many teachers can one little mountain town produce? In Elena the answer is: enough for half of Bulgaria. Young men came in with a bag of bread and peasant sandals, went out with a grammar under one arm and set off to open schools. Today the classroom is quiet. Only the sand in the trays is still waiting for someone to get a letter wrong.',
    history: [
      {
        title: 'The first class',
        text: 'Ivan Momchilov gathered the older pupils and taught them history, geography and grammar. Until then most children learned only to read and write. He also brought in something unheard-of: a bell for the start and the end of a lesson.',
      },
      {
        title: 'The word that stuck',
        year: '19th century',
        text: 'Petko Slaveykov was a pupil here and coined the school\'s nickname from the Bulgarian word for a candle workshop. A "teacher foundry" is a place that turns out teachers, and the world gets a little brighter.',
      },
      {
        title: 'A letter wiped away with a slat',
        text: 'Paper was expensive, sand was not. The little ones wrote with a finger in shallow trays, the teacher took a look, smoothed it over with a slat, and you started again. The fastest eraser in history.',
      },
      {
        title: 'The town burns',
        text: 'During the War of Liberation there was heavy fighting around Elena and many of its houses burned down. People came back, swept out the soot and, as soon as they could, sent the children to school again.',
      },
    ],
    relatedPeople: [
      {
        name: 'Ivan Momchilov',
        role: 'Teacher and man of letters (1819–1869)',
        connection:
          'He founded the school, divided it into grades and wrote the grammar books a whole generation learned from.',
      },
      {
        name: 'Petko Slaveykov',
        role: 'Poet and teacher (1827–1895)',
        connection: "He came up with the school's famous nickname.",
      },
    ],
    nearbySites: [
      {
        name: 'The classroom',
        distance: '0 m',
        description: 'Boards, sand trays and a stern look from the portrait',
      },
      {
        name: 'The clock tower',
        distance: '100 m',
        description: 'Counting the hours since the early 19th century',
      },
    ],
    nearbyAttractions: [
      { description: 'The home of the bishop who fell silent at the right moment' },
      {
        name: 'Yovkovtsi Reservoir',
        distance: '9 km',
        description: 'A quiet blue mirror that fills the taps of Tarnovo',
      },
      { distance: '33 km', description: 'The great capital beyond the hills' },
    ],
    restaurants: [
      { name: 'The Ham That Got an A Tavern', description: 'Cured meat by an old recipe' },
      { name: 'The Long Break Eatery', description: 'Open after the bell too' },
      { name: 'The Dog Ate My Homework, pastry shop', description: 'An apology with walnuts and honey' },
      {
        name: 'The Five to Eight Bell Guesthouse',
        distance: '250 m',
        description: 'Five minutes for a little more sleep',
      },
    ],
    mission: {
      title: 'Mission: A Finger in the Sand',
      description: 'Go back to your first year at school, only in 1843.',
      tasks: [
        { text: 'Find a sand tray and work out how they erased mistakes' },
        { text: 'Photograph the school building' },
        { text: 'Let the youngest in the family test the oldest with one problem' },
        {
          text: 'Answer: what did they "cast" here?',
          quizQuestion: 'What kind of people did the school "cast," going by its nickname?',
          quizAnswer: 'Teachers',
          quizHint: 'They stand at the board and give grades.',
        },
      ],
      reward: { badge: 'Cast in Elena', title: 'Schoolmaster for an Hour' },
    },
    funFact:
      'The best pupil was given the job of teaching the younger ones. So he learned while still at his desk why a teacher sometimes sighs.',
    quiz: { answers: ['Priests', '', 'Voivodes', 'Doctors'] },
  },
  gallery: [
    { caption: 'The old school in Elena that "cast" teachers like candles' },
    { caption: 'A tray of sand, where you write with a finger and err in peace' },
    { caption: 'A school desk where grammar was the heaviest load' },
    { caption: "The clock tower of Elena, the school's neighbor" },
  ],
};
