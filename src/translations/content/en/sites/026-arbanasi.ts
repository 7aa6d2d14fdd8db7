import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Behind the high walls of Arbanasi hide some of the richest houses and churches of the 16th to 18th centuries. The merchants from here sold cattle, silk and hides as far as Venice and Russia, and built their homes like fortresses: with bars, hiding places and iron-clad gates. From outside the Church of the Nativity looks like a barn; inside, frescoes cover every wall and every vault with thousands of figures.',
    workingHours: 'Open all year',
    admission: 'Free (houses and churches by ticket)',
    tips: 'Go into the Church of the Nativity and the Konstantsaliev House at least. The village is about 4 km from Veliko Tarnovo, and from its edge you see all of Tsarevets.',
  },
  content: {
    heroSubtitle: 'High walls with the scent of roses behind',
    fullDescription:
      "From the street Arbanasi keeps silent: stone, a gate, stone again. The real village begins inside, with the fountains, the carved ceilings and the gardens. The merchants here knew that wealth is safer when it doesn't show. Even their churches are low and plain outside, and inside you don't know where to look first.",
    history: [
      {
        title: 'A gift from the sultan',
        text: 'The village of Arbanasi was recorded in the document with which Suleiman the Magnificent gave it to Rustem Pasha, his future son-in-law. For the villagers it turned out to be good news: they got lighter taxes and more freedom to trade.',
      },
      {
        title: 'Hides, silk and distant roads',
        year: '17th century',
        text: 'The caravans of Arbanasi reached Italy, Hungary and Russia. They came back with cloth, books and new habits. That is why some houses have a separate room for writing, and others a private bath.',
      },
      {
        title: 'The church that grew with its pictures',
        text: 'For almost a hundred years different masters painted the Church of the Nativity. Among the thousands of figures is the Wheel of Life: the young man climbs, the grown man stands on top, the old man goes down. No one manages to stop it.',
      },
      {
        title: 'The nights of the kardzhalii',
        text: 'Bands of kardzhalii, armed brigands, attacked the village and burned it. Many families left and did not return. On the surviving houses the bars and iron-clad doors still show what people were guarding against.',
      },
      {
        title: 'Knock where there is a sign',
        text: 'The finest homes and churches have been restored and opened to guests. People live in the others, so not every gate hides a museum. Behind some of them someone is just making rose preserve.',
      },
    ],
    relatedPeople: [
      {
        name: 'Rustem Pasha',
        role: 'Grand vizier (16th century)',
        connection:
          'He got the village from the sultan and so, without meaning to, helped its merchants grow rich.',
      },
      {
        name: 'The Konstantsaliev family',
        role: 'Merchants (17th–19th century)',
        connection:
          'Their home is among the largest in the village and shows how a rich Arbanasi family lived.',
      },
    ],
    nearbySites: [
      { name: 'Church of the Nativity', distance: '400 m', description: 'Plain outside, endless inside' },
      { name: 'Konstantsaliev House', distance: '350 m', description: 'A room for every part of the day' },
    ],
    nearbyAttractions: [
      { distance: '200 m', description: 'More frescoes under a wooden ceiling' },
      { distance: '2.9 km', description: "The tsars' hill across the way" },
      { distance: '2.8 km', description: "The boyars' fortress" },
    ],
    restaurants: [
      { name: 'The Gate Has Ears, tavern', description: 'Lamb with rice and spinach' },
      { name: 'The Seven Keys to the Larder Eatery', description: 'Pastries from a clay oven' },
      { name: 'The Silken Bun Pastry Shop', description: 'Light ones, with rose preserve' },
      {
        name: 'The Rose behind the Wall Guesthouse',
        distance: '250 m',
        description: "A yard you can't see from outside",
      },
    ],
    mission: {
      title: 'Mission: What the Gate Hides',
      description: 'Find the difference between the street and the home.',
      tasks: [
        { text: 'Look around the yard of a house museum and find how the gate was locked' },
        { text: 'Photograph a stone wall with a wooden gate' },
        { text: 'Enter a painted church and find a scene you can tell without words' },
        {
          text: 'Answer: what shape is the picture of human life?',
          quizQuestion: 'What shape is the famous picture of human life in the Church of the Nativity?',
          quizAnswer: 'A wheel',
          quizHint: 'Even a cart has at least two of them.',
        },
      ],
      reward: { badge: "Keeper of Arbanasi's Keys", title: 'Guest behind the High Gate' },
    },
    funFact:
      'The name of the village comes from the old word for Albanians. But for a long time its merchants kept their books in Greek, sang in Bulgarian and haggled in every language.',
    quiz: { answers: ['A staircase', '', 'A tree', 'A ship'] },
  },
  gallery: [
    { caption: 'A house of Arbanasi behind a high stone wall' },
    { caption: 'A heavy gate, behind which the real Arbanasi begins' },
    { caption: 'The Nativity, painted on the wall of the church' },
    { caption: "A low bench in a room of a merchant's house" },
  ],
};
