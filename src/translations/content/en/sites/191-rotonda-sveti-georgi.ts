import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: 'A round church among the ministries',
    fullDescription:
      'Behind the tall buildings in the very center there is a courtyard, and in the courtyard a brick church as round as a loaf. It was built when Sofia was still called Serdica and has seen everything without budging. Look up into the dome: the angels and prophets there were painted in different centuries and glance at each other as if they were still getting acquainted.',
    history: [
      {
        title: 'Bricks in a circle',
        year: 'Early 4th century',
        text: 'The building went up in a rich Roman neighborhood, near the baths and the main street. Scholars still argue about what it was first used for. As a church it turned out to be wonderful.',
      },
      {
        title: 'Layer upon layer',
        year: '10th–14th century',
        text: 'Bulgarian painters covered the dome with angels, and others after them painted more saints. Where the paint falls off, an older gaze peeps out from below.',
      },
      {
        title: 'Angels under whitewash',
        year: '16th century',
        text: 'The church became a mosque, and the frescoes vanished under whitewash. It hid them, but it also protected them. Being plastered over sometimes turns out to be long-term insurance.',
      },
      {
        title: 'A hotel with an unusual courtyard',
        text: 'Big state buildings grew up around the rotunda. It stayed below, by the slabs of the old street, and suddenly became the quietest place for several ministries around.',
      },
    ],
    relatedPeople: [
      {
        name: 'The painter of the angels',
        role: 'Unknown artist (10th century)',
        connection: 'He left faces under the dome that are among the oldest preserved in Sofia.',
      },
    ],
    nearbySites: [
      {
        name: 'The Roman street in the courtyard',
        distance: '10 m',
        description: 'Slabs, a drain and the foundations of houses',
      },
      { distance: '100 m', description: 'The ancient city between two trains' },
    ],
    nearbyAttractions: [
      { distance: '150 m', description: 'A great dome on a busy square' },
      { distance: '950 m', description: 'The brick church that "Sofia" comes from' },
      {
        name: 'The changing of the guard',
        distance: '50 m',
        description: 'Feathers, boots and the exact hour',
      },
    ],
    restaurants: [
      { name: 'The Round Table for One Restaurant', description: 'Stuffed peppers and soft bread' },
      { name: 'The Missing Corner Eatery', description: 'Banitsa (cheese pastry), rolled as it should be' },
      {
        name: 'The Minister Drinks Linden, teahouse',
        description: 'A quiet courtyard and a big teapot',
      },
      {
        name: 'The Dome Below the Window Hotel',
        distance: '250 m',
        description: 'For people who like to look from above',
      },
    ],
    mission: {
      title: 'Mission: To Find a Corner',
      description: "Walk around the city's oldest building and check whether it has an end.",
      tasks: [
        { text: 'Walk around the outside of the rotunda and count your steps' },
        { text: 'Photograph the brick rotunda' },
        { text: 'Look up into the dome and find an angel' },
        {
          text: 'Answer: what shape is the church?',
          quizQuestion: 'What shape is the Rotunda of St. George?',
          quizAnswer: 'Round',
          quizHint: "Like a wheel, a flat loaf or the moon when it's on time.",
        },
      ],
      reward: { badge: 'Circle of Bricks', title: "The President's Neighbor" },
    },
    funFact:
      '"Rotunda" comes from the Latin word for "round." That makes it a relative of the rondo in music, which also keeps coming back to the beginning.',
    quiz: { answers: ['Square', '', 'Triangular', 'Cross-shaped'] },
  },
  gallery: [
    { caption: 'The Rotunda of St. George among the ruins of Serdica' },
    { caption: 'The dome with its painted angels and prophets' },
    { caption: 'St. George, namesake of the oldest church in the city' },
  ],
};
