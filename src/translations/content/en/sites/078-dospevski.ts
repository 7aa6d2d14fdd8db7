import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Stanislav Dospevski studied painting in Russia and settled in Pazardzhik to paint living people, not only saints. In the 1860s he painted his own home: on the walls are views of cities, on the ceilings garlands. Beside them hang portraits of his sister Domnika, of friends and of himself. Because of his ties with the revolutionaries he died in a prison in Constantinople shortly before the Liberation.',
    workingHours: '09:00–17:00 (Mon–Fri)',
    admission: '4 leva (€2)',
    tips: 'Look for the portrait of Domnika Lambreva and her dress, which shows the fashion of its day. The cathedral with his icons is a few minutes away on foot.',
  },
  content: {
    heroSubtitle: 'The painter who painted the walls too',
    fullDescription:
      'Stanislav Dospevski came back from St. Petersburg with a diploma and found a client who never refused: his own house. On its walls are cities, on its ceilings garlands, and between them people look out, dressed for their first photograph. Only there was no photographer. There was only him.',
    history: [
      {
        title: 'Samokov, Moscow, St. Petersburg',
        text: 'The boy ground paints for his father, then studied academic painting in Russia. He came back with a new skill: making a person on canvas look at you.',
      },
      {
        title: 'The painted home',
        text: 'Builders from Bratsigovo put up the house to his own design, and he painted the walls himself. Constantinople, Odessa and St. Petersburg moved into the salon. They pay no rent.',
      },
      {
        title: 'The dungeon in Constantinople',
        text: 'He helped the rebels and was arrested. He died in prison just before freedom came. His portraits lived to see it.',
      },
    ],
    relatedPeople: [
      {
        name: 'Stanislav Dospevski',
        role: 'Painter (1823–1878)',
        connection: 'He showed that a teacher in a plain dress deserves a gold frame too.',
      },
      {
        name: 'Domnika Lambreva',
        role: "The painter's sister",
        connection:
          'She stands in the famous portrait with such dignity that you straighten up without meaning to.',
      },
    ],
    nearbySites: [
      { distance: '200 m', description: 'Icons of his in a wooden garden' },
      { distance: '100 m', description: 'A market of millennia' },
    ],
    nearbyAttractions: [
      {
        name: 'The island in the Maritsa',
        distance: '1 km',
        description: 'A park where the river divides out of curiosity',
      },
      { distance: '23 km', description: 'The fortress of the dove' },
    ],
    restaurants: [
      { name: 'The Palette with Peppers Eatery', description: 'Four colors on one plate' },
      { name: 'Pose First, Eat Later Bistro', description: 'Soup and calm light' },
      { name: 'The Frame Is Extra, café', description: 'Coffee before tense portraits' },
      {
        name: 'The Garlanded Ceiling Hotel',
        distance: '400 m',
        description: "It's good to lie on your back",
      },
    ],
    mission: {
      title: "Mission: Keep Still, I'm Painting",
      description: "Model or painter? You'll have to try both.",
      tasks: [
        { text: 'Stand like a person in a portrait and stay so for twenty seconds' },
        { text: 'Photograph a painted decoration on the wall or ceiling' },
        { text: 'Find Odessa, Constantinople and St. Petersburg on the wall and decide where you would go' },
        {
          text: 'Say whom he painted besides saints',
          quizQuestion: 'What did Dospevski paint besides saints, something rare at the time?',
          quizAnswer: 'Portraits of living people',
          quizHint: 'They breathe.',
        },
      ],
      reward: { badge: 'Patient Model', title: 'Brush of the Family' },
    },
    funFact:
      'Dospevski came from a whole family of painters. His father was Dimitar Zograf and his uncle was Zahari Zograf. Family dinners must have ended with paint on the tablecloth.',
    quiz: { answers: ['Sea battles', 'Cartoons', 'Animals'] },
  },
  gallery: [
    { caption: 'The home of Stanislav Dospevski in Pazardzhik' },
    { caption: 'A portrait on the easel, a face that seems to breathe' },
    { caption: 'The paints of an artist who grew up among icon painters' },
  ],
};
