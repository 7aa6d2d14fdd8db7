import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "The concrete ring of Buzludzha looks like a flying saucer that landed on the ridge and was forgotten by its own. It was opened in 1981 as the memorial house of the Communist Party, built with the labor of thousands of soldiers and volunteers. After 1989 it was abandoned, and the snow is destroying the mosaics inside. On the same peak Hadzhi Dimitar's band fell in 1868, and his memory here is older than the concrete.",
    workingHours: 'Open all year (outside only)',
    admission: 'Free',
    tips: "You can't go inside: it's dangerous. Walk around the tower and go down to the Hadzhi Dimitar Monument. Fog makes good pictures, but the road ices over.",
  },
  content: {
    heroSubtitle: 'A concrete ring on a windy ridge',
    fullDescription:
      "From the road you see a ring and a tower with two red stars. The closer you come, the more they grow, and so do the cracks in the concrete. Buzludzha is a place that Bulgarians argue about: some remember the building of it, others the times it glorified. You can't go inside. But from outside you can see how fast the mountain takes back whatever nobody looks after.",
    history: [
      {
        title: "Hadzhi Dimitar's last battle",
        text: 'With the last of his men the voivode reached this peak, and most of them fell in an unequal fight. The people would not accept that he was dead, and Botev wrote: he does not die.',
      },
      {
        title: 'A secret congress in the open',
        text: 'Some twenty people came up among the crowd celebrating the memory of the band. There Dimitar Blagoev and his comrades founded a social democratic party. The festive crowd protected them from curious ears.',
      },
      {
        title: 'The peak becomes a building site',
        text: 'The ground was leveled with explosives, and soldiers and volunteers poured concrete in a strong wind. Dozens of artists laid colorful mosaics. The memorial house of the Communist Party was opened with great ceremony.',
      },
      {
        title: 'Snow in the great hall',
        year: 'After 1989',
        text: 'The regime changed, the doors closed, then disappeared. The roof leaks, and winter comes in as if it lived there. The mosaic faces lose pebble after pebble.',
      },
      {
        title: 'Doctors for mosaics',
        year: 'Since 2019',
        text: 'Specialists from several countries have been securing the mosaics so that no more of them fall. What will become of the building has not been decided. But to argue about something, you need it to survive first.',
      },
    ],
    relatedPeople: [
      {
        role: 'Voivode (1840–1868)',
        connection:
          'He led the last battle of his band here. On the peak there is a monument to him, older than the concrete house.',
      },
      {
        name: 'Georgi Stoilov',
        role: 'Architect (1929–2022)',
        connection: 'He designed the memorial house with its great round hall and tall tower.',
      },
    ],
    nearbySites: [
      {
        name: 'The Hadzhi Dimitar Monument',
        distance: '1 km',
        description: 'A quiet place below the big concrete',
      },
      { name: 'The concrete ring', distance: '0 m', description: 'Only from outside, and still enormous' },
    ],
    nearbyAttractions: [
      { distance: '8.1 km', description: 'Another peak, another battle, almost nine hundred steps' },
      { distance: '7.7 km', description: 'Golden domes among the green' },
      { distance: '16 km', description: 'A Thracian farewell under the ground' },
    ],
    restaurants: [
      {
        name: 'The Round Loaf Eatery',
        distance: '7 km',
        description: 'Drob sarma (lamb liver with rice) and a round loaf',
      },
      { name: 'The Wind from Both Sides Grill', description: 'Tables with heavy legs' },
      { name: 'The Fog Is Paying, teahouse', description: 'Rosehip tea and a dry bench' },
      {
        name: "Grandma's Antenna Hotel",
        distance: '12 km',
        description: "Good stoves and a roof that doesn't leak",
      },
    ],
    mission: {
      title: 'Mission: A Place to Argue About',
      description: 'Look from the outside, ask from the inside.',
      tasks: [
        { text: 'Walk around the building at a distance, without crossing any fences' },
        { text: 'Photograph the round building and the tower from outside' },
        { text: 'Ask someone older what they remember about this place and hear them out' },
        {
          text: 'Answer: which voivode fought here in 1868?',
          quizQuestion: 'Whose band fought its last battle at Buzludzha?',
          quizHint: 'His nickname is given to a person who has been on a pilgrimage.',
        },
      ],
      reward: { badge: 'Two Memories', title: 'A Watchful Witness' },
    },
    funFact:
      'The red stars on the tower are of glass and bigger than many houses. They say that at night they could be seen from beyond the Danube.',
    quiz: { answers: ['', '', 'Panayot Hitov'] },
  },
  gallery: [
    { caption: 'The concrete disc and the tower of Buzludzha in the snow' },
    { caption: 'In summer the mountain slowly takes its summit back' },
    { caption: 'A voivode with his saber: here Hadzhi Dimitar fell' },
  ],
};
