import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Apollonia Pontica, the oldest Greek city on the Bulgarian coast, fits into a few halls by the harbor of Sozopol. Here are amphorae lifted from the sea, painted vases from the necropolis and small things people took with them to the other world. Many of the vessels sank with whole cargoes of wine and olive oil, so some still carry shells on their sides.',
    workingHours: '09:00–18:00 (summer), 09:00–17:00 (winter)',
    admission: '6 leva (€3)',
    tips: 'Combine the museum with a walk along the fortress wall and the old wooden houses. Go in before the beach; at noon the halls are at their fullest.',
  },
  content: {
    heroSubtitle: "Apollo's city fits into an amphora",
    fullDescription:
      'What remains of a city when the sea has been taking from it for thousands of years? Vases with dancing women, stone anchors, perfume bottles and amphorae overgrown with mussels. The museum in Sozopol is small, but every object has traveled more than most visitors. Go in before you put on sunscreen: the showcases will be grateful.',
    history: [
      {
        title: 'Ships from Miletus',
        year: '7th century BC',
        text: 'Settlers from Asia Minor chose the rocky peninsula and named the city after their god. Tradition puts at their head the philosopher Anaximander, who drew maps and thought the Earth hung free in space.',
      },
      {
        title: 'Thirteen meters of Apollo',
        year: '5th century BC',
        text: 'The sculptor Calamis made the city a bronze statue as tall as a four-story house. Sailors saw it from afar and knew they had almost arrived.',
      },
      {
        title: 'The statue leaves for Rome',
        year: '72 BC',
        text: 'The general Marcus Lucullus took Apollonia and carried off the god as booty. It was set up on the Capitol, the hill of Roman victories. Where it vanished to from there, no one knows.',
      },
      {
        title: 'A little box on the island',
        text: 'Under an altar on the nearby island of St. Ivan, archaeologists found a small marble box with bones. An inscription beside it mentions St. John the Baptist.',
      },
      {
        title: 'The underwater warehouse',
        year: 'Today',
        text: 'Divers go on exploring the bay. On the bottom lie settlements that sank thousands of years ago and cargoes that never reached the buyer.',
      },
    ],
    relatedPeople: [
      {
        name: 'Anaximander',
        role: 'Philosopher from Miletus (6th century BC)',
        connection: 'Tradition links him with the first settlers of Apollonia.',
      },
      {
        name: 'Calamis',
        role: 'Greek sculptor (5th century BC)',
        connection: 'He created the giant Apollo that made the city famous.',
      },
    ],
    nearbySites: [
      { name: 'The amphorae with mussels', distance: '0 m', description: 'A cargo centuries late' },
      { name: 'The fortress wall', distance: '400 m', description: 'A walk above the waves' },
    ],
    nearbyAttractions: [
      { distance: '17 km', description: 'A river with lilies and turtles' },
      { distance: '18 km', description: 'Stones arranged for the sun' },
    ],
    restaurants: [
      { name: 'Apollo Wants Seconds, restaurant', description: 'Grilled fish and tomatoes' },
      { name: 'The Stone Anchor Eatery', description: 'The portions hold you in place' },
      { name: 'The Fig in the Shade Lemonade Bar', description: 'Homemade lemonade' },
      {
        name: 'The Whispering Captain Guesthouse',
        distance: '300 m',
        description: 'A wooden room above a quiet street',
      },
    ],
    mission: {
      title: 'Mission: Cargo for Apollonia',
      description: 'Discover what a ship carried thousands of years ago.',
      tasks: [
        { text: 'Find an amphora with seashells and guess what traveled in it' },
        { text: 'Photograph the old houses or the wall by the sea' },
        { text: 'Choose a picture on a vase and tell it like a comic strip' },
        {
          text: 'Answer: what is on the coins of Apollonia?',
          quizQuestion: "Which piece of ship's gear did Apollonia put on its coins?",
          quizAnswer: 'An anchor',
          quizHint: 'Sailors throw it, but not to get rid of it.',
        },
      ],
      reward: { badge: 'Late Delivery', title: "Apollo's Sailor" },
    },
    funFact:
      "In 2012 a skeleton pinned down with iron through the chest was found near the town. Its superstitious neighbors clearly wanted to be sure the dead man wouldn't go out at night.",
    quiz: { answers: ['', 'An oar', 'A sail', 'A rudder'] },
  },
  gallery: [
    { caption: 'An amphora in the museum, a traveler from the sea of Apollonia' },
    { caption: 'An anchor that the sea gave back after a long silence' },
    { caption: 'A clay jug from the table of an ancient citizen of Sozopol' },
    { caption: 'Wooden houses above the sea in old Sozopol' },
  ],
};
