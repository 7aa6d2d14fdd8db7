import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "The world has survived because it has laughed: with this sentence the House of Humor has welcomed its guests since 1 April 1972. The people of Gabrovo tell how they cut off their cats' tails to shut the door faster and save heat, and they turn stinginess into an art. In the halls are cartoons, masks, posters and jokes from all over the world, and children may touch, climb and stick their tongues out at the mirrors without being told off!",
    admission: '6 leva (€3) / guided talk 10 leva (€5)',
    tips: 'In May the town has a carnival. If you are nearby, stay: all of Gabrovo comes out into the street in masks.',
  },
  content: {
    heroSubtitle: 'A museum where laughing is the done thing',
    fullDescription:
      "The House of Humor is in an old leather factory, but since 1972 the only thing processed here is laughter. The emblem of the town is a cat without a tail, the mirrors here lie, and the signs shouldn't be trusted blindly either. The children get rooms where they may touch everything. The grown-ups finally see why they came.",
    history: [
      {
        title: "The neighbors' jokes",
        year: '19th century',
        text: 'Gabrovo exported cloth, knives and leather. Its neighbors envied it and made up jokes. Instead of getting angry, the town began to collect them and to tell them better.',
      },
      {
        title: "An April Fools' opening",
        text: 'The House opened its doors on 1 April in a former leather factory. For a while the guests wondered whether the invitation was real, then they stayed till evening.',
      },
      {
        title: 'The town puts on big heads',
        year: 'Every spring',
        text: 'In May the streets fill with masks, big heads and cardboard politicians. The most important rule is to laugh at yourself first.',
      },
    ],
    relatedPeople: [
      {
        name: 'Stefan Fartunov',
        role: 'Founder of the House',
        connection: 'He set out to convince a whole town that a joke deserves a museum, and he managed it.',
      },
    ],
    nearbySites: [
      { distance: '1 km', description: 'Where laughing got you sent out of class' },
      {
        name: 'The statue of Charlie Chaplin',
        distance: '50 m',
        description: 'He looks at you as if you had taken his hat',
      },
    ],
    nearbyAttractions: [
      { distance: '11 km', description: "The water's joke is that it works for free" },
      { distance: '20 km', description: 'The middle of the country, no joke' },
    ],
    restaurants: [
      { name: 'The Cat Has Paid, eatery', description: "Portions that, here at least, haven't been cut" },
      {
        name: 'Half a Match Tavern',
        distance: '300 m',
        description: 'The meatballs, however, come whole',
      },
      { name: 'The Sugar Is Extra, café', description: "It isn't. They're joking" },
      {
        name: 'The Stopped Clock Hotel',
        distance: '500 m',
        description: 'Nobody hurries, not even the elevator',
      },
    ],
    mission: {
      title: 'Mission: A Serious Offense',
      description: "It's forbidden to leave gloomier than you came.",
      tasks: [
        { text: "Tell a joke to someone you don't know" },
        { text: 'Photograph the funniest exhibit and pose like it' },
        { text: 'Keep a straight face for half a minute in front of a funhouse mirror' },
        {
          text: 'Name the animal with the short tail',
          quizQuestion: 'Which animal has Gabrovo joked about for centuries?',
          quizAnswer: 'The cat',
          quizHint: 'It has nine lives and one tail fewer.',
        },
      ],
      reward: { badge: 'Honorary Citizen of Gabrovo', title: 'Thrifty Only with Sadness' },
    },
    funFact:
      "In the museum lives a cat made of nails and wire, weighing about 300 kilograms. The sculptor chose the cheapest material that would last, as anybody from Gabrovo would. Its tail, though, hasn't been cut.",
    quiz: { answers: ['The donkey', '', 'The horse', 'The goose'] },
  },
  gallery: [
    { caption: 'The House of Humor in Gabrovo and its cat' },
    { caption: 'The Gabrovo cat, thrifty even with its tail' },
    { caption: 'A mask for the carnival where Gabrovo laughs at itself' },
  ],
};
