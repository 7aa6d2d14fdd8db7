import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'The young judge Ivan Vazov came to Berkovitsa in 1879, ill and alone, and found quiet rooms, a long veranda and inspiration. In this house he began the poem "Gramada" and got well on mountain air. The ceilings are richly carved, and his room is furnished with a desk, a bed and books.',
    admission: '3 leva (€1.50)',
    tips: 'Look up at the carved ceilings before you look at the furniture. The Ethnographic Museum is very close, and you can see both in an hour.',
  },
  content: {
    heroSubtitle: 'Judge by day, poet by night',
    fullDescription:
      'At 28 Vazov arrived in Berkovitsa as a judge. He was ill, far from his friends, and listened to other people\'s quarrels all day. But in the evening the old house gave him a veranda, a carved ceiling and the mountain. Out of a local story the poem "Gramada" was born. The ceiling is the same. Look at it the way he did: lying down.',
    history: [
      {
        title: 'The new judge',
        text: 'Bulgaria had been free for only a year, and the laws still smelled of ink. Vazov ruled on fields, cattle and insults. Some of the complaints must have been ready-made short stories.',
      },
      {
        title: 'The ailing poet',
        text: 'His lungs were weak, and the air below Kom saved him. He wrote by the window, while his landlords walked on tiptoe and brought him fresh milk.',
      },
      {
        title: 'A house with two lives',
        text: 'The home became a museum of the writer. His room has been furnished with a bed, a desk and books, and above them remains the carved ceiling that lulled him to sleep.',
      },
    ],
    relatedPeople: [
      {
        role: 'Writer (1850–1921)',
        connection:
          'Here he was still young and lonely, and did not know that people would learn him by heart.',
      },
    ],
    nearbySites: [
      { distance: '100 m', description: 'The house next door, where it still smells of wool' },
      { name: 'The carved ceiling', distance: '0 m', description: "Woodcarving above the poet's head" },
    ],
    nearbyAttractions: [
      { distance: '12 km', description: 'The mountain from his window' },
      { distance: '26 km', description: 'Prayers to ancient gods, carved in stone' },
    ],
    restaurants: [
      { name: 'Sentenced to Stew Eatery', description: 'No right of appeal' },
      {
        name: 'Two Sides, One Loaf Tavern',
        distance: '250 m',
        description: 'A lunch of reconciliation for two',
      },
      {
        name: 'The Rhyme with Raspberries Café',
        description: 'Find a rhyme for "Berkovitsa," and you may treat yourself at a discount',
      },
      {
        name: 'The Judge Snores in Iambs, guesthouse',
        distance: '300 m',
        description: 'A veranda, a blanket and quiet neighbors',
      },
    ],
    mission: {
      title: 'Mission: Case Number One',
      description: 'The court is in session. All rise. Only the ceiling may stay where it is.',
      tasks: [
        { text: 'Look up and compare the ceilings: in which room would you fall asleep most easily?' },
        { text: "Photograph the poet's desk" },
        { text: 'Settle aloud an argument between two of your party' },
        {
          text: 'Declare which poem is guilty',
          quizQuestion: 'Which poem did Vazov begin in Berkovitsa?',
          quizAnswer: '"Gramada"',
          quizHint: 'The same word means a big heap in Bulgarian.',
        },
      ],
      reward: { badge: 'Clerk of the Court', title: 'Peacemaker of Berkovitsa' },
    },
    funFact:
      'A "gramada" is a heap of stones. When people cursed someone, every passerby threw one stone. The anger grew without anyone saying a word. The poet heard of such a heap and turned it into verse.',
    quiz: { answers: ['"Zagorka"', '"Epic of the Forgotten"', '', '"The Volunteers"'] },
  },
  gallery: [
    { caption: 'The house where the young judge Ivan Vazov lived' },
    { caption: 'A desk by the window: laws by day, poems by night' },
    { caption: 'A pile of stones like the one in the poem "Gramada"' },
  ],
};
