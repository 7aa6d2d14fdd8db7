import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '"Serdica is my Rome": so, the story goes, Emperor Constantine the Great spoke of the city below today\'s center of Sofia. Between the metro and the ministries you walk along a real Roman street, with slabs, drains, houses, baths and mosaics of the 4th–6th century. You can also see how medieval people used the same stones. Above it all are glass domes, buses and people in a hurry.',
    workingHours: 'Open all year (open-air part)',
    admission: 'Free',
    tips: 'Enter through the underpass of Serdika metro station; the open part can be seen at any time. St. George and Sveta Nedelya are two minutes away.',
  },
  content: {
    heroSubtitle: 'Rome, two metro stops away',
    fullDescription:
      "If you miss your train at Serdika station, don't fret: a city from sixteen centuries ago is waiting for you. Between the escalators there are a street of huge slabs, houses with heated floors and a mosaic once trodden by someone in very clean sandals, no doubt. Above, buildings with columns guard important people. Below, nobody is in a hurry anymore.",
    history: [
      {
        title: 'The Serdi and the warm water',
        year: '1st millennium BC',
        text: 'The Thracian tribe of the Serdi chose a plain with mineral springs. Its name stayed with the city. When the Romans came, they found the most important thing for a good bath already heated.',
      },
      {
        title: 'An edict that let people breathe',
        year: '311 AD',
        text: 'Emperor Galerius, who had persecuted the Christians until then, allowed their faith. The decree is linked with Serdica. Two years before the famous Edict of Milan someone here decided that prayer is not a crime.',
      },
      {
        title: "Constantine's favorite",
        year: '4th century',
        text: 'Constantine the Great often stayed in the city. They say he called it his Rome. Later he chose the Bosphorus after all, and Serdica got its chance to become Sofia.',
      },
      {
        title: 'The metro digs, history comes out',
        text: 'The metro builders came upon whole neighborhoods. Archaeologists worked day and night, and the trains waited for them. Today, on the way to your platform, you pass a real Roman street.',
      },
    ],
    relatedPeople: [
      {
        name: 'Constantine the Great',
        role: 'Roman emperor (c. 272–337)',
        connection: 'He loved Serdica and ruled from here for some time before he founded his new capital.',
      },
      {
        name: 'Emperor Galerius',
        role: 'Roman ruler (died 311)',
        connection: 'The decree that gave Christians the right to pray is linked with Serdica.',
      },
    ],
    nearbySites: [
      {
        name: 'The main Roman street',
        distance: '0 m',
        description: "Slabs for chariots and children's sneakers",
      },
      { distance: '100 m', description: "A brick rotunda behind the President's office" },
    ],
    nearbyAttractions: [
      { distance: '200 m', description: 'A church at an old crossroads' },
      { distance: '400 m', description: 'Six-pointed stars under a great dome' },
      {
        name: 'The mineral baths',
        distance: '350 m',
        description: 'A museum of Sofia and fountains of warm water',
      },
    ],
    restaurants: [
      { name: 'The Train to Rome Is Late, restaurant', description: 'Pasta, flatbread and soup of the day' },
      {
        name: 'The Sandal on the Platform Eatery',
        description: 'Tarator (cold yogurt and cucumber soup) in three minutes',
      },
      { name: 'The Escalator to the Fourth Century Café', description: 'Coffee for between two stations' },
      {
        name: 'The Decumanus on the Second Floor Hotel',
        description: 'The center, curtains and two thousand years of silence',
      },
    ],
    mission: {
      title: 'Mission: A Ticket to 311',
      description: 'Cross the city by its old street.',
      tasks: [
        { text: 'Find a Roman slab bigger than you are when you sit down' },
        { text: 'Photograph the remains of Serdica in the open or under the glass' },
        { text: 'Find a spot where you can see something Roman and something of this century at once' },
        {
          text: 'Answer: which tribe gave the city its name?',
          quizQuestion: 'Which Thracian tribe gave Serdica its name?',
          quizAnswer: 'Serdi',
          quizHint: 'Take the last two letters off the name of the city.',
        },
      ],
      reward: { badge: 'Sandal from Serdica', title: 'Traveler Between Centuries' },
    },
    funFact:
      'Warm air ran under the floors of rich houses. Sofia had central heating long before it had heating bills.',
    quiz: { answers: ['', 'Odrysae', 'Bessi', 'Getae'] },
  },
  gallery: [
    { caption: "The streets of Serdica, preserved beneath today's Sofia" },
    { caption: 'A mosaic from a wealthy house on which Rome once walked' },
    { caption: 'The warm spring that explains why the city stands here' },
  ],
};
