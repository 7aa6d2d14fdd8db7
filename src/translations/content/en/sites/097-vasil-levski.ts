import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Vasil Levski was born in Karlovo on 18 July 1837, in a small house with a vine and a wooden veranda. The rooms are modest: a hearth, a low table, copper pots and the workshop where his father, a dyer, mixed colors. In the chapel by the museum a lock of his hair is kept. The Apostle was away from these rooms for years, but here you understand best where he got his patience.',
    admission: '6 leva (€3)',
    tips: 'First go into the house where he was born, then into the hall with the documents. The History Museum and the old houses of Karlovo are minutes away on foot.',
  },
  content: {
    heroSubtitle: 'The low house of a great man',
    fullDescription:
      "You expect the Apostle's birthplace to be bigger. But the house is low, with a veranda, a dyer's workshop and a yard where five children could hardly hide. The museum beside it tells of the whole road, from the deacon's cassock to the gallows in Sofia. And in the chapel is kept a lock of hair, cut off on the day when Levski decided that he wouldn't remain a monk.",
    history: [
      {
        title: "The dyer's son",
        text: 'Vasil was born on 18 July 1837. His father Ivan dyed woolen cord, but fell ill and died when the children were still small. The boy went to his uncle, studied for the priesthood, and many were sure that his future was settled.',
      },
      {
        title: 'From the cell to the road',
        text: "Deacon Ignatius set out for Belgrade and joined Rakovski's legion. There a leap that everybody talked about earned him the name Levski, the lionlike. A few years later he came to his great idea: freedom must be prepared from within, village by village.",
      },
      {
        title: 'A pure and sacred republic',
        text: 'Levski went around the country alone, in disguise, with false papers and an exact account of every penny spent. He left behind hundreds of sworn followers and a dream of a state where all are equal, whatever their faith and nationality.',
      },
    ],
    relatedPeople: [
      {
        role: 'Apostle of Freedom (1837–1873)',
        quote: '"If I win, I win for a whole people; if I lose, I lose only myself."',
        connection:
          'He was born in this house and came back to Karlovo in secret while they were hunting him all over the country.',
      },
      {
        role: 'Poet and revolutionary (1848–1876)',
        quote: '"My friend Levski, with whom I live, is a character unheard of."',
        connection: 'He was born in neighboring Kalofer. The two spent a winter together near Bucharest.',
      },
    ],
    nearbySites: [
      { distance: '450 m', description: 'The rose, the woolen cord and old Karlovo' },
      {
        name: 'Chapel of All Bulgarian Saints',
        distance: '0 m',
        description: "A lock of Levski's hair is kept here",
      },
    ],
    nearbyAttractions: [
      { name: 'Suchurum Waterfall', distance: '2 km', description: 'A cool spot at the edge of town' },
      { distance: '6 km', description: "Vazov's home in neighboring Sopot" },
    ],
    restaurants: [
      { name: 'The Marmalade Lion Eatery', distance: '350 m', description: 'Home cooking under the vine' },
      { name: 'The Cord and a Half Tavern', description: 'Karlovo meat stew in a clay pot' },
      { name: 'The Mountain Is Hungry, grill', description: 'Portions for people back from a trek' },
      { name: 'The Rose with a Mustache Café', description: 'Rose preserve and lemonade' },
      {
        name: 'The Cloud Laundry Hotel',
        distance: '800 m',
        description: 'Clean sheets and the Balkan Mountains across the way',
      },
      {
        name: 'The Three Walnuts and a Swing Guesthouse',
        description: 'A yard for the children and shade for the others',
      },
    ],
    mission: {
      title: "Mission: The Apostle's Notebook",
      description: 'See how little he needed to do so much.',
      tasks: [
        { text: 'Find the cupboard in the wall behind which the Apostle used to hide' },
        { text: 'Photograph the house where Levski was born' },
        { text: 'Enter the chapel and discover where the lock of hair is kept' },
        {
          text: "Answer: what was Levski's mother called?",
          quizQuestion: "What was Vasil Levski's mother called?",
          quizAnswer: 'Gina',
          quizHint: 'Her name has four letters and begins with G.',
        },
      ],
      reward: { badge: 'Trusted Man', title: "The Apostle's Courier" },
    },
    funFact:
      'Levski had such a fine voice that as a deacon he drew people to church just to hear him. Songs copied in his own hand have survived too.',
    quiz: { answers: ['Tonka', 'Ivanka', 'Rayna'] },
  },
  gallery: [
    { caption: 'The house in Karlovo where Vasil Levski was born' },
    { caption: 'The monument to the Apostle with the lion beside him' },
    { caption: 'The veranda under which five children played' },
    { caption: "The dyer's workshop of his father, Ivan Kunchev" },
    { caption: 'The Chapel of All Bulgarian Saints by the museum' },
    { caption: 'The room with the hearth — the heart of the little house' },
  ],
};
