import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Among the gardens near Slavovitsa stands the villa where Aleksandar Stamboliyski wrote, argued and took a rest from the capital. The village boy became prime minister and pushed through laws on land and labor that people still talk about. In June 1923, after the coup, he was caught in his native parts and killed. The house keeps his study, his library and his belongings, and from the veranda you see the fields he thought about.',
    workingHours: '08:00–16:30 (Mon–Fri)',
    admission: '2 leva (€1) / 1 lev (€0.50) reduced',
  },
  content: {
    heroSubtitle: 'A prime minister with a hoe',
    fullDescription:
      "Among fruit trees near Slavovitsa stands a villa where half the country's politics was decided. Aleksandar Stamboliyski came here to write, to dig and to quarrel with the bees. In June 1923 his last road led through these parts too. From the veranda you can see the fields. They were his longest speech.",
    history: [
      {
        title: 'Words to follow with a finger',
        text: "The village boy studied in Sadovo and Pleven and then in Germany. In the newspaper Zemedelsko Zname (Farmers' Banner) he wrote so that even people who read with a finger on the line could understand him.",
      },
      {
        title: 'Land for people without land',
        text: "He became prime minister after a lost war. He put a limit on large estates and gave land to people who until then had plowed someone else's. The merchants and the officers did not forgive him.",
      },
      {
        title: 'The last road home',
        text: 'After the coup of 9 June he hid in his native parts. He was caught and on 14 June brutally killed. He was forty-four. His bones rest nearby, in a memorial ossuary.',
      },
    ],
    relatedPeople: [
      {
        name: 'Aleksandar Stamboliyski',
        role: 'Politician (1879–1923)',
        connection: 'He had a sharp tongue, a strong voice and a garden he never found time for.',
      },
    ],
    nearbySites: [
      { name: 'The villa garden', distance: '0 m', description: 'A bench, fruit trees and bees of no party' },
      { name: 'The study', description: 'The desk is exactly as big as it needs to be' },
    ],
    nearbyAttractions: [
      { distance: '15 km', description: 'The old gate to Thrace' },
      { distance: '18 km', description: 'Brick arches in the middle of a field' },
    ],
    restaurants: [
      { name: 'The Resignation After Dessert Eatery', description: 'Tomatoes that remember the earth' },
      { name: 'The Hoe Is Resting, tavern', distance: '600 m', description: 'Pork with leeks' },
      { name: 'The Extraordinary Session Café', description: 'Tables under the walnut tree' },
      {
        name: 'The Ministerial Nap Guesthouse',
        distance: '1.5 km',
        description: 'A later breakfast is voted through unanimously',
      },
    ],
    mission: {
      title: 'Mission: A Speech Without a Microphone',
      description: "Five sentences will do, if they're your own.",
      tasks: [
        { text: 'Go up on the veranda and promise something you can keep' },
        { text: 'Photograph the villa through the branches' },
        { text: 'Guess which tree in the garden is the oldest' },
        {
          text: 'Say whose vote he was after',
          quizQuestion: 'What was the occupation of the voters Stamboliyski led?',
          quizAnswer: 'Farmers',
          quizHint: 'They get up early and look at the sky.',
        },
      ],
      reward: { badge: 'Orator of the Veranda', title: 'Deputy for an Afternoon' },
    },
    funFact:
      'In his time young people began to work several months for society, by law. They built roads, cleared forests and planted saplings. Some of those pines now give the thickest shade in the district.',
    quiz: { answers: ['Craftsmen', 'Miners', '', 'Railway workers'] },
  },
  gallery: [
    { caption: "Stamboliyski's villa among the vineyards near Slavovitsa" },
    { caption: 'A writing table where speeches for people with hoes were born' },
    { caption: 'A sunflower from the fields that the veranda overlooks' },
  ],
};
