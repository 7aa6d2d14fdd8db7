import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Below the extinct volcano Kozhuh, water wells up from the earth at about 75 degrees Celsius, and you can see its steam from the road. Vanga spent her last years here, and the Church of St. Petka of Bulgaria was built at her wish. Svetlin Rusev painted it with faces that people still argue about. Her modest house and garden receive visitors all year round.',
    workingHours: 'Open all year (church 08:00–19:00)',
    admission: 'Free',
    tips: 'The hot springs are for looking at; for bathing there are pools nearby. The ancient city of Heraclea Sintica is on the other side of the hill.',
  },
  content: {
    heroSubtitle: 'Warm earth under a sleeping volcano',
    fullDescription:
      "In winter Rupite looks enchanted: steam over the grass, green banks amid the frost and a hill that once spat lava. People come with different questions. Some look for Vanga's story, others watch the birds, others simply sit by the water. There's room for all, if they speak quietly.",
    history: [
      {
        title: 'Kozhuh wakes up',
        year: 'Millions of years ago',
        text: 'Lava and ash built the hill above the Struma. Then the volcano fell silent, but deep down the rocks stayed hot. The water that sinks to them comes back up almost hot enough for tea.',
      },
      {
        title: 'A city on the slope across',
        year: '4th century BC',
        text: 'By the volcano grew Heraclea Sintica, a city with a square, shops and workshops for masks and lamps. Merchants traveled along the Struma valley, and they are unlikely to have passed the warm springs by.',
      },
      {
        title: 'The woman everybody came to',
        text: 'Vangeliya Gushterova, whom people called Vanga, received visitors in a small house by the springs. Some waited from before dawn, with a lump of sugar in their pocket. She listened, spoke and seldom rested.',
      },
      {
        title: 'A church with unusual faces',
        text: "St. Petka of Bulgaria was built with donations. Svetlin Rusev's murals are not like those in the old churches and cause arguments. The building itself is low and light, with the hill at its back.",
      },
      {
        title: 'Poplars, birds and steam',
        year: 'Today',
        text: 'The place is protected for its reptiles, its birds and the old trees along the Struma. Watch the path in front of you: the tortoise always has right of way.',
      },
    ],
    relatedPeople: [
      {
        name: 'Vanga',
        role: 'Healer and clairvoyant (1911–1996)',
        connection: 'She spent her last years here. Her grave is by the church.',
      },
      {
        name: 'Svetlin Rusev',
        role: 'Painter (1933–2018)',
        connection: 'He painted the saints with long, thoughtful faces that look straight at you.',
      },
    ],
    nearbySites: [
      {
        name: 'Church of St. Petka of Bulgaria',
        distance: '0 m',
        description: 'A calm church with unusual faces',
      },
      { name: 'The hot springs', distance: '150 m', description: 'For looking, not touching' },
    ],
    nearbyAttractions: [
      { distance: '1.2 km', description: 'An ancient city on the other side of the hill' },
      { distance: '16 km', description: 'Mosaics under the modern town' },
      { distance: '18 km', description: 'A small town among sandstone cliffs' },
    ],
    restaurants: [
      { name: 'The Whistling Steam Eatery', description: 'Soup that cools slowly' },
      { name: 'The Coat without Buttons Tavern', description: 'Struma vegetables and white cheese' },
      { name: 'The Lump of Sugar Teahouse', description: 'Herbal tea and silence' },
      {
        name: 'The Warm Mist Guesthouse',
        distance: '1.5 km',
        description: 'In the morning the hill appears first',
      },
    ],
    mission: {
      title: 'Mission: The Breath of the Volcano',
      description: 'Find the traces of fire without touching the hot water.',
      tasks: [
        { text: 'From the path, look where the steam comes out' },
        { text: 'Photograph Kozhuh hill or the church below it' },
        { text: 'Sit quietly for two minutes and count the different bird voices' },
        {
          text: 'Answer: what was Kozhuh hill once?',
          quizQuestion: 'What was Kozhuh hill above Rupite millions of years ago?',
          quizAnswer: 'A volcano',
          quizHint: 'It spits lava when awake.',
        },
      ],
      reward: { badge: 'Warm Trail', title: 'Guardian of the Spring' },
    },
    funFact:
      'Under Rupite the earth has still not cooled: the mineral water comes out at about 75 degrees Celsius. You can see the steam from afar, above all on a cold morning.',
    quiz: { answers: ['A glacier', 'An island in the sea', '', 'A coral reef'] },
  },
  gallery: [
    { caption: 'The Church of St. Petka and the steam above the springs of Rupite' },
    { caption: 'The hot springs that remember the extinct volcano' },
    { caption: 'Foundations of buildings in ancient Heraclea Sintica' },
    { caption: 'The old trees by the Struma, home to many birds' },
  ],
};
