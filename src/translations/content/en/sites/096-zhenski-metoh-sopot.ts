import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'High walls, a low gate and a yard full of flowers: such is the convent in Sopot that Vazov described in "Under the Yoke." The nuns here wove, raised silkworms and taught girls to read. Behind these same walls Levski found shelter, and the sisters knew when to keep silent. The convent church is small and warm, with icons from the time of the Revival.',
    admission: 'Free',
  },
  content: {
    heroSubtitle: 'A low gate where secrets are kept',
    fullDescription:
      'Vazov peopled this place with sisters who knew everything about everybody. The real nuns knew something harder: how to keep silent. Behind this wall Levski hid, girls studied, silk was spun and roses bloomed. The gate is low on purpose. If you enter with a bowed head, you hear the yard first.',
    history: [
      {
        title: 'A shared home for a few women',
        year: '17th–18th century',
        text: 'A few women left their homes and lived together, according to tradition as early as 1665. The convent grew cell by cell. The old vine in the yard survived even the fire of 1877.',
      },
      {
        title: 'Girls with primers',
        year: '19th century',
        text: 'Behind the wall they began to teach girls reading and needlework. At first the neighbors smirked. Then they begged for places for their own daughters.',
      },
      {
        title: 'The third sister ladles the soup',
        text: 'Deacon Ignatius, later known as Levski, knew these doors. One of the sisters opened, another watched the street, a third ladled out soup.',
      },
    ],
    relatedPeople: [
      {
        name: 'Hristina Hranova',
        role: "Nun and Levski's helper",
        connection:
          'In the convent she hid people, letters and money for the committee, and asked no unnecessary questions.',
      },
    ],
    nearbySites: [
      { distance: '300 m', description: 'The home of the writer who described the yard' },
      { name: 'The convent garden', distance: '0 m', description: 'Cranesbill, roses and a bench for two' },
    ],
    nearbyAttractions: [
      { distance: '6 km', description: 'The home of the man who hid here' },
      { description: 'Woolen cord and rose oil' },
    ],
    restaurants: [
      { name: 'Madam Ginka Asks, eatery', description: 'Lunch with many questions' },
      { name: 'The Soup Knows the Password, tavern', description: 'The answer is "one more"' },
      { name: 'The Preserved Secrets Café', description: 'Rose preserve and a quiet table' },
      {
        name: 'The Key under the Cranesbill Guesthouse',
        distance: '200 m',
        description: 'A small yard, an early morning',
      },
    ],
    mission: {
      title: 'Mission: The Password Is Silence',
      description: "Someone is hiding here. Don't give him away.",
      tasks: [
        { text: 'Go in through the gate and speak only in whispers until you come out' },
        { text: 'Photograph the low gate or the flowering yard' },
        { text: "Find Hristina's cell and Levski's hiding place" },
        {
          text: 'Say whom the sisters protected',
          quizQuestion: 'Which revolutionary hid with the sisters in the convent?',
          quizHint: 'His birthplace is six kilometers from here.',
        },
      ],
      reward: { badge: 'Keeper of the Password', title: 'Sister of Silence' },
    },
    funFact:
      "In the convent's girls' school the girls learned reading, needlework and singing. Their mothers often couldn't sign their names, while the daughters were already writing letters for the whole neighborhood.",
    quiz: { answers: ['', '', 'Panayot Hitov'] },
  },
  gallery: [
    { caption: "The church of the women's convent in Sopot" },
    { caption: 'The gate that kept the secrets of the Apostle' },
    { caption: 'A loom on which girls learned patience' },
  ],
};
