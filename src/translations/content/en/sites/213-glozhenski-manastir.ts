import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Glozhene Monastery stands on the edge of a cliff like a small fortress, and the Balkan Mountains roll away from it in waves. Tradition links it to the Kievan prince Georgi Glozh, who found refuge in these parts in the 13th century together with the icon of his patron, Saint George. Twice they carried it down to the valley and twice it went back to the rock by itself, until people understood where to build. Levski hid here, and they still show the secret way out under the floor. The buildings are low, wooden and warm, and the yard is no bigger than a garden.',
    admission: 'Free',
    tips: 'The road from Glozhene is narrow and steep; drive slowly, or set out on foot along the marked path, about an hour and a half. In the evening the clouds pass below the monastery.',
  },
  content: {
    heroSubtitle: "An eagle's nest with an oil lamp",
    fullDescription:
      "Glozhene Monastery is built where a sensible person would have put only a flag. The rock ends sharply, wooden balconies peep over it, and clouds sometimes pass under the yard. The place is small, so everything is close: the church, the fountain, the cat, the drop. If you hear steps under the floor, don't worry. Tradition says there's a secret way out.",
    history: [
      {
        title: 'A prince without a principality',
        year: '13th century',
        text: 'Tradition tells how the Kievan prince Georgi Glozh fled from invasions and reached the Balkan Mountains. Tsar Ivan Asen II gave him land. The prince wanted little: a rock for an icon and a valley for his people.',
      },
      {
        title: 'The icon that knows better',
        year: 'Legend',
        text: 'People were building a church below, but every night the icon of Saint George disappeared and in the morning was found up on the rock. After the second time they stopped arguing with it. So the architect of the monastery, by legend at least, is the icon itself.',
      },
      {
        title: "A guest in someone else's clothes",
        year: '1870s',
        text: 'Vasil Levski stopped at the monastery when he traveled through the Teteven mountains. He liked the rock: you can tell from afar who is coming. From the cell to the secret way out it is a few steps, just enough to put your shoes on.',
      },
      {
        title: 'The mountain stirs',
        text: 'An earthquake destroyed the old church. The monks gathered the icons that had survived and began again. The new church is on the rock once more: the icon had already said where it wanted to be.',
      },
      {
        title: 'An evening in the cloud',
        year: 'Today',
        text: 'Life in the monastery is quiet. In the morning the sun comes here first and then goes down to Glozhene. Whoever stays till evening sees the lights of the village come on underfoot like a second sky.',
      },
    ],
    relatedPeople: [
      {
        name: 'Prince Georgi Glozh',
        role: 'Founder according to tradition (13th century)',
        connection: 'He brought the icon of Saint George and gave his name to the village and the monastery.',
      },
      {
        role: 'Apostle of Freedom (1837–1873)',
        connection: 'He hid in the monastery on his rounds. His hiding place is still shown today.',
      },
    ],
    nearbySites: [
      { name: 'The hiding place', distance: '0 m', description: 'A narrow way for a man in a hurry' },
      { name: 'The balcony above the valley', description: 'A view that makes people speak more slowly' },
    ],
    nearbyAttractions: [
      { distance: '10 km', description: 'Underground columns half an hour away by car' },
      { distance: '14 km', description: 'Rugs, woodcarving and bears' },
      { name: 'Morovitsa Cave', distance: '2 km', description: 'A huge entrance in the next rock' },
    ],
    restaurants: [
      {
        name: 'The Soup Above the Cloud Eatery',
        distance: '100 m',
        description: 'Lentils and fresh bread, monastery style',
      },
      {
        name: 'The Prince Came Down to the Village, tavern',
        distance: '5 km',
        description: 'Mountain stew and baked potatoes',
      },
      { name: 'The Gentle Edge Teahouse', description: 'Rosehip tea, well away from the drop' },
      { name: "The Eagle's Feather Guesthouse", description: 'High beds and low prices' },
    ],
    mission: {
      title: 'Mission: The Icon Knows the Way',
      description: 'Reach the place an icon chose for itself.',
      tasks: [
        { text: 'Find the spot in the yard where you can see the village, and stay behind the railing' },
        { text: 'Photograph the monastery on the rock' },
        { text: 'Find Saint George in the church and see who he is fighting' },
        {
          text: 'Answer: which saint watches over the monastery?',
          quizQuestion: 'Which saint is the patron of Glozhene Monastery?',
          quizAnswer: 'Saint George',
          quizHint: 'He rides a horse and defeats a dragon.',
        },
      ],
      reward: { badge: 'Pilgrim of Glozhene', title: 'Neighbor of the Eagles' },
    },
    funFact:
      'The name of the village, the name of the monastery and the prince\'s nickname are one and the same word. A man, a village and a rock have shared "Glozh" for centuries, and nobody has asked for it back yet.',
    quiz: { answers: ['', 'Saint Nicholas', 'Saint Elijah', 'Saint Demetrius'] },
  },
  gallery: [
    { caption: 'Glozhene Monastery on the edge of its cliff' },
    { caption: 'St. George, the icon that chose its own place' },
    { caption: 'At night the monastery shines over the village like a low star' },
  ],
};
