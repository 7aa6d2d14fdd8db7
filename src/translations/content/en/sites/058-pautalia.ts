import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Kyustendil stands on Roman Pautalia, a city with mineral baths and its own sanctuary of the healing god Asclepius. Part of the museum is arranged in the old Ahmed Bey Mosque, where marble statues, altars and coins stand under the dome. The other collections tell of wars, crafts and the costumes of the Kraishte region. People came here for the warm water two thousand years ago, and they still come.',
    admission: '4 leva (€2)',
  },
  content: {
    heroSubtitle: 'Statues keeping warm under the dome',
    fullDescription:
      'Before it was Kyustendil the city was Pautalia: Roman, rich and always in steam. People came to bathe, to get well and to thank Asclepius with a small marble plaque. Part of the museum is arranged in an old mosque, and the mixture is splendid: pagan gods, an Islamic dome, a Bulgarian curator.',
    history: [
      {
        title: 'Water at over seventy degrees',
        year: '1st–2nd century',
        text: 'The Thracians knew the springs; the Romans put them into pipes. They built big baths with heated floors, and temples, streets, a market and workshops sprang up around them.',
      },
      {
        title: "The healer's city",
        year: '2nd–3rd century',
        text: 'The emperors granted the city rights and even its own coins. On them is Asclepius with a snake on his staff. The sick left him gifts, and the healed their thanks, carved in marble.',
      },
      {
        title: 'A mosque beside the baths',
        year: '16th century',
        text: 'Ahmed Bey gave his name to a one-story mosque with a wide dome of brick and stone. In its thick walls you can spot stones from older buildings. In this town no one throws away a good block.',
      },
      {
        title: "A teacher's collection",
        text: 'Yordan Ivanov collected old coins, inscriptions and objects instead of leaving them by the road. So, in a school, the museum began.',
      },
      {
        title: 'Warmth under the streets',
        year: 'Today',
        text: 'The springs still heat the baths in the center. Walls of Pautalia keep turning up under the streets. When they dig a sewer in Kyustendil, the archaeologist arrives before the excavator driver.',
      },
    ],
    relatedPeople: [
      {
        name: 'Yordan Ivanov',
        role: 'Scholar and teacher (1872–1947)',
        connection: "Born in Kyustendil, he started the museum's collection.",
      },
      {
        name: 'Emperor Trajan',
        role: 'Roman ruler (53–117)',
        connection: 'In his time Pautalia received city rights and his family name, Ulpia.',
      },
    ],
    nearbySites: [
      { name: 'Ahmed Bey Mosque', distance: '0 m', description: 'A dome under which gods rest' },
      { name: 'The Roman baths', distance: '100 m', description: 'Walls of a great and very warm past' },
    ],
    nearbyAttractions: [
      { distance: '550 m', description: "The home of the man who didn't keep silent" },
      { distance: '950 m', description: 'Apples, maidens and a lot of red' },
      {
        name: 'Hisarlaka',
        distance: '3 km',
        description: 'A fortress above the town and paths among the pines',
      },
    ],
    restaurants: [
      { name: 'The Roman Steam Restaurant', description: 'Braised meat, vegetables and white bread' },
      { name: 'Asclepius Recommends, eatery', description: 'Chicken soup against everything' },
      { name: 'The Cherry in Marble Pastry Shop', description: 'Cake with cream and Kyustendil cherries' },
      { name: 'The Warm Pipe Hotel', distance: '300 m', description: 'Mineral water and lazy mornings' },
    ],
    mission: {
      title: 'Mission: The Ailing Emperor',
      description: 'Find a remedy that has been working for two thousand years.',
      tasks: [
        { text: 'Find a statue or plaque of Asclepius and spot the snake' },
        { text: 'Photograph the dome of the old mosque from outside' },
        { text: 'Find a stone in the wall that looks older than the others' },
        {
          text: 'Answer: what is the Roman name of the town?',
          quizQuestion: "What did the Romans call today's Kyustendil?",
          quizAnswer: 'Pautalia',
          quizHint: 'It begins with "Pau" and ends like "Italia."',
        },
      ],
      reward: { badge: 'Citizen of Pautalia', title: 'Healer with a Staff' },
    },
    funFact:
      'The Romans knew how to choose: their city grew around hot mineral springs. The water still comes out at more than 70 degrees and has to cool first.',
    quiz: { answers: ['', 'Serdica', '', 'Augusta Traiana'] },
  },
  gallery: [
    { caption: 'The museum in Kyustendil and the columns of ancient Pautalia' },
    { caption: 'Remains of the Roman baths, built beside the hot water' },
    { caption: 'The Ahmed Bey Mosque with its broad dome' },
  ],
};
