import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'The largest church in Burgas is dedicated to the holy brothers Cyril and Methodius and was built where the 19th century met the 20th. The plans were by the Italian architect Ricardo Toscani, who gave the young port city a church with a tall dome that can be seen from the sea too. Go in on a sunny day: the colored glass leaves patches on the floor that slowly move toward the altar.',
    admission: 'Free',
  },
  content: {
    heroSubtitle: 'The dome that sailors know',
    fullDescription:
      'In the center of Burgas the streets are straight and the air smells of sea and coffee. Then you pass through the heavy door, and the city stays outside. High above, light comes in through the dome, and the columns lead your eyes to the altar. The church is named after two brothers who turned sounds into letters.',
    history: [
      {
        title: 'Letters for a new voice',
        year: '9th century',
        text: 'Cyril and Methodius created an alphabet so that the Slavs could read in a language they understood. Their disciples found a home in Bulgaria. A thousand years later a young city chose the brothers as its patrons.',
      },
      {
        title: 'The train arrives',
        text: 'The railway reached Burgas, trade grew, and every ship brought new people. The old church could no longer hold them. The city decided to build not only for itself but for its grandchildren.',
      },
      {
        title: 'Twelve years of scaffolding',
        text: 'Ricardo Toscani, Italian by birth and a Burgas man by work, designed the tall church. The money did not always come in time, so the building stopped and started again.',
      },
      {
        title: 'A feast of flowers and ink',
        year: '24 May',
        text: 'On the day of letters, pupils, teachers and musicians gather here. The icon of the two brothers is decked with flowers. For one day even first-graders can feel like heirs to something great.',
      },
      {
        title: 'Silence by the pedestrian street',
        year: 'Today',
        text: "Tourists, sailors and people with shopping bags drop in for a minute. The candles burn side by side and don't ask how long anyone has come for.",
      },
    ],
    relatedPeople: [
      {
        role: 'Creators of Slavic writing (9th century)',
        connection: 'The church bears their names and honors them every year on their feast day.',
      },
      {
        name: 'Ricardo Toscani',
        role: 'Architect (19th–20th century)',
        connection: 'An Italian who left his finest buildings in Burgas. The railway station is his too.',
      },
    ],
    nearbySites: [
      { name: 'The iconostasis', distance: '0 m', description: 'See which two are holding a book' },
      {
        name: 'Pedestrian Aleksandrovska Street',
        distance: '200 m',
        description: 'People, music and ice cream',
      },
    ],
    nearbyAttractions: [
      { name: 'The Sea Garden', distance: '1 km', description: 'Shade all the way to the beach' },
      { distance: '7.4 km', description: 'Birds have a city of their own too' },
      { distance: '20 km', description: 'White crystals by the lake' },
    ],
    restaurants: [
      { name: 'The Sprat in the Harbor Restaurant', description: 'Crisp and carefully lined up' },
      { name: 'The Glagolitic with Cream Pastry Shop', description: 'Cookies shaped like letters' },
      { name: "Ricardo's Corner Café", description: 'Italian coffee, Burgas conversations' },
      {
        name: 'The Dome Says Good Night, hotel',
        distance: '350 m',
        description: "Quiet, although it's in the center",
      },
    ],
    mission: {
      title: 'Mission: The Brothers with the Letters',
      description: 'Find two teachers in the light of the church.',
      tasks: [
        { text: 'Find a picture of the brothers and see what they are holding' },
        { text: 'Photograph the church from outside, with its dome' },
        { text: 'Invent a letter for a sound that has none and draw it in the air' },
        {
          text: 'Answer: what is the alphabet Cyril created called?',
          quizQuestion: 'What is the name of the alphabet created by St. Cyril?',
          quizAnswer: 'Glagolitic',
          quizHint: 'It begins with "gla" and sounds a little like a song.',
        },
      ],
      reward: { badge: 'First Letter', title: 'Pupil of the Brothers' },
    },
    funFact:
      "Cyrillic, the alphabet Bulgarians write in, bears Cyril's name, but it was most likely created by his disciples in Bulgaria. Sometimes it is the pupils who give the best present.",
    quiz: { answers: ['Cyrillic', '', 'Latin', 'Runes'] },
  },
  gallery: [
    { caption: 'The Church of Sts. Cyril and Methodius in the center of Burgas' },
    { caption: 'The cathedral domes above the city trees' },
    { caption: 'The church doors facing the small square' },
    { caption: 'Stained glass that lets the morning in' },
    { caption: 'Candles before the icon of the holy brothers' },
    { caption: 'The cathedral in the evening, under the city lights' },
  ],
};
