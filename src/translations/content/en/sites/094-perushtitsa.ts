import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'In the spring of 1876 Perushtitsa fought to the end, and the museum keeps the names of those who chose death over captivity. The best known is Kocho Chestimenski, whom Vazov honored in "Epic of the Forgotten." The story leads from the school where Petar Bonev taught to the Church of the Archangel Michael, whose walls still bear the marks of the shells.',
    admission: '2 leva (€1) / students 1 lev (€0.50)',
  },
  content: {
    heroSubtitle: 'The town of an unbending shoemaker',
    fullDescription:
      'In 1876 Perushtitsa had a school, a new church and people who had decided to live free for a few days at least. When there was no rescue left, the defenders shut themselves in the Church of the Archangel Michael. The museum tells of them without big words: with a garment, a rifle, a notebook, a letter. Then walk to the church itself, a few streets higher up. Its walls have been left the way they were.',
    history: [
      {
        title: 'A school with a direction',
        year: '19th century',
        text: 'The teacher Petar Bonev taught reading, history and something else that never appears on a report card. In the evenings his pupils were grown-ups who wanted to know how one lives without a master.',
      },
      {
        title: 'The town rises',
        year: '23 April 1876',
        text: 'The people of Perushtitsa chose to rise, though the neighboring villages tried to talk them out of it. They dug trenches on the hill, cast bullets and hid the children. The help they counted on never came.',
      },
      {
        title: 'The siege of the church',
        year: 'May 1876',
        text: 'First came bashi-bazouks (irregular troops), then regular soldiers with cannons. Hundreds of people were in the church and held out for days. Kocho Chestimenski and his wife made a decision that will always be spoken of quietly.',
      },
      {
        title: 'An ode to a shoemaker',
        text: 'In "Epic of the Forgotten" Vazov wrote of Kocho and placed an ordinary shoemaker beside the names of the greatest. Since then schoolchildren all over the country have known the name of little Perushtitsa.',
      },
      {
        title: 'Silence with windows',
        year: 'Today',
        text: 'The museum is close to the center, and the ruined church a few minutes away on foot. Beside it is the old school. After the uprising an Englishwoman, Lady Strangford, turned it into a hospital for the survivors.',
      },
    ],
    relatedPeople: [
      {
        name: 'Petar Bonev',
        role: 'Teacher and leader of the uprising (1839–1876)',
        connection: 'He prepared Perushtitsa for the uprising and fell in its defense.',
      },
      {
        name: 'Kocho Chestimenski',
        role: 'Shoemaker († 1876)',
        connection: 'He stayed in the church with his family to the last hour.',
      },
    ],
    nearbySites: [
      {
        name: 'Church of the Archangel Michael',
        distance: '500 m',
        description: 'Walls with the marks of the siege',
      },
      {
        name: "The teacher's room",
        distance: '0 m',
        description: 'A notebook, a desk and a plan for an uprising',
      },
    ],
    nearbyAttractions: [
      { distance: '2.5 km', description: 'Red arches from the time of the first churches' },
      { distance: '20 km', description: 'Another town that held out for days' },
      {
        name: 'The fortress above Perushtitsa',
        distance: '3 km',
        description: 'Remains of walls and a view of Thrace',
      },
    ],
    restaurants: [
      {
        name: 'The Vine Leaf Eatery',
        description: 'Sarmi (stuffed vine leaves) and fresh bread of Thracian wheat',
      },
      { name: 'The Thracian Field Restaurant', description: 'Roast peppers and Perushtitsa wine' },
      { name: 'The Linden Shade Café', description: 'Coffee and water in a yard with a vine' },
      {
        name: 'The Spring Yard Guesthouse',
        distance: '400 m',
        description: 'Clean rooms and a lot of green',
      },
    ],
    mission: {
      title: "Mission: The Shoemaker's Road",
      description: 'Walk the distance between a name and a decision.',
      tasks: [
        { text: 'In the museum, find the portrait of Petar Bonev or of Kocho Chestimenski' },
        { text: 'Photograph the Church of the Archangel Michael from outside' },
        { text: 'Stand for a minute before the wall with the marks of the shells' },
        {
          text: "Answer: what was Kocho's trade?",
          quizQuestion: "What was Kocho Chestimenski's trade?",
          quizAnswer: 'Shoemaker',
          quizHint: 'He works with leather, an awl and thick thread.',
        },
      ],
      reward: { badge: 'Memory of Perushtitsa', title: "Bonev's Pupil" },
    },
    funFact:
      'Vazov called his ode to Perushtitsa simply "Kocho." One little name is enough for a whole town to be remembered.',
    quiz: { answers: ['', 'Blacksmith', 'Potter', 'Baker'] },
  },
  gallery: [
    { caption: 'The burnt church of Perushtitsa, the town of the brave' },
    { caption: 'A church like the one where the defenders shut themselves in' },
    { caption: 'Candles for the people who chose freedom' },
  ],
};
