import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "Secluded by the gorge of the Struma, Zemen Monastery hides some of the most human wall paintings in the Balkans. The small cube of a church is from the 11th–12th century and the paintings from the 14th, and their master clearly didn't care for other people's rules. On one wall a blacksmith forges the nails for the Crucifixion as if he were at work in the forge down the street, a scene found almost nowhere else. By the door stand the donors, Deyan and Doya, with their children, in rich clothes and with slightly worried faces.",
    workingHours: 'April–October: 09:00–18:00. November–March: 09:00–17:00.',
    admission: '3 leva (€1.50)',
    tips: "Look for the blacksmith with the nails. The church is small and people go in a few at a time; wait on the bench in the yard. The Zemen Gorge begins here too, and it's best seen from the train.",
  },
  content: {
    heroSubtitle: 'The blacksmith at work on the wall',
    fullDescription:
      "The church in Zemen is almost a cube: a dozen steps this way, a dozen that way and a dome on top. From outside you expect two candles and a bench. Inside, though, dozens of faces with large eyes and dark outlines are waiting, painted more than six hundred years ago. They don't smile, but they don't pretend either. That's how people you know from the village look at you.",
    history: [
      {
        title: 'A stone cube by the Struma',
        year: '11th century',
        text: 'The builders laid smooth stone and raised a dome on thick walls. No ornament, not one corner too many. Earthquakes, wars and rivers have passed this way, and the cube is still where it was.',
      },
      {
        title: 'An artist with a broad brush',
        year: '14th century',
        text: 'An unknown master painted the walls over older pictures. His outlines are thick, the hands large, and the feelings clear from the back row. If he were alive, he might be drawing comics.',
      },
      {
        title: 'The nails',
        text: 'In one scene a craftsman forges the nails for the Crucifixion. Beside him work goes on as usual: fire, hammer, anvil. The frightening thing is that it all looks like an ordinary weekday.',
      },
      {
        title: 'A train in the gorge',
        text: 'Engineers cut tunnels along the Struma, and the railway reached Kyustendil. Suddenly the forgotten monastery turned out to be close to a station. Scholars got off with notebooks and got back on with wide-open eyes.',
      },
      {
        title: 'A museum with a quiet door',
        year: 'Today',
        text: "There are no monks anymore. The keeper lets visitors in by small groups, because people's breath tires the paintings too. The yard has grass, a bench and a few stone slabs where cats bask.",
      },
    ],
    relatedPeople: [
      {
        name: 'Despot Deyan',
        role: 'Ruler of the region (14th century)',
        connection:
          'He is painted as a donor of the church, in a rich robe and with his hands held in prayer.',
      },
      {
        name: 'Doya',
        role: 'Wife of Despot Deyan',
        connection:
          'She stands beside her husband on the wall. Her portrait is one of the few of a woman from that time.',
      },
    ],
    nearbySites: [
      {
        name: 'The painting of the blacksmith',
        distance: '0 m',
        description: 'A small scene people come a long way to see',
      },
      { name: 'The portrait of the donors', description: 'A whole family in their best clothes' },
    ],
    nearbyAttractions: [
      {
        name: 'Zemen Gorge',
        distance: '2 km',
        description: 'The Struma, cliffs and a train that darts into tunnels',
      },
      {
        name: 'Polska Skakavitsa Waterfall',
        distance: '13 km',
        description: 'A tall jet by a small village above the gorge',
      },
      { distance: '27 km', description: 'Statues and coins from a town of hot springs' },
    ],
    restaurants: [
      { name: 'The Anvil and Spoon Eatery', distance: '1 km', description: 'Hot soup for hungry craftsmen' },
      {
        name: 'The Train Waits for Dessert, tavern',
        distance: '1.5 km',
        description: 'Spinach banitsa (layered pastry) by the station',
      },
      { name: 'The Station for the Lazy Café', description: 'Lemonade and a timetable on the wall' },
      { name: 'The Cube with a Chimney Guesthouse', description: 'Small outside, snug inside' },
    ],
    mission: {
      title: 'Mission: The Faces of Zemen',
      description: 'Look for the artist who forgot to sign.',
      tasks: [
        { text: 'Go into the small church and find the blacksmith with the nails' },
        { text: 'Photograph the church from the yard' },
        { text: 'Choose one face from the paintings and try to pull the same expression' },
        {
          text: 'Answer: what is the blacksmith forging?',
          quizQuestion: 'What is the blacksmith in the painting at Zemen Monastery forging?',
          quizAnswer: 'Nails',
          quizHint: "They're small, with a head and a sharp point, and they hold planks together.",
        },
      ],
      reward: { badge: 'Guest of Zemen', title: 'Watcher of Faces' },
    },
    funFact:
      'The master of Zemen signed nowhere. Scholars know him by his thick outlines, the way you know a classmate by the handwriting.',
    quiz: { answers: ['Horseshoes', 'Swords', 'Keys'] },
  },
  gallery: [
    { caption: 'The church of Zemen Monastery, very nearly a cube' },
    { caption: 'A face with dark outlines from the walls of the church' },
    { caption: 'The Polska Skakavitsa waterfall near the Zemen Gorge' },
  ],
};
