import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'On 6 September 1885 the Principality of Bulgaria and Eastern Rumelia united almost without a shot, and Plovdiv was at the center of events. The History Museum tells of the Unification in the building where the Regional Assembly used to sit. Telegrams, banners and portraits show how bold and how risky the decision was. Among the heroes almost every Bulgarian visitor finds the name of the street they live on.',
    workingHours: '10:00–17:00 (Tue–Sun)',
    admission: '5 leva (€2.50)',
  },
  content: {
    heroSubtitle: 'The day two became one',
    fullDescription:
      'Between 1878 and 1885 you traveled from Sofia to Plovdiv and crossed a border halfway, although the grandmothers on both sides baked one and the same banitsa (cheese pastry). The History Museum tells how that ended: with telegrams, a few horsemen, one governor roused from bed and many hats thrown in the air. The building was put up for the parliament of Eastern Rumelia. The last important thing it heard was that there was no such state anymore.',
    history: [
      {
        title: 'A border down the middle',
        text: 'The Great Powers divided the newly liberated Bulgarians. The north became a principality, Thrace a province with a strange name and a foreign sign on its stamps. People pronounced it, sighed and went on marrying across the border.',
      },
      {
        title: 'A parliament from Italy',
        year: 'The 1880s',
        text: 'The architect Pietro Montani designed a hall for the regional deputies. They spoke Bulgarian, Greek and Turkish in it. But the longest arguments were always about the same thing: how long will we be two states?',
      },
      {
        title: 'Wake the governor!',
        year: '6 September 1885',
        text: "At dawn rebels and soldiers surrounded the konak, the governor's residence. Governor Gavril Krastevich said that he was a Bulgarian too, and did not resist. By noon Rumelia was already the past.",
      },
      {
        title: 'The prince on the train',
        year: 'September 1885',
        text: 'Prince Battenberg hesitantly accepted the Unification and arrived in Plovdiv amid flowers. A little later neighboring Serbia attacked, and the young army had to guard the new border. It managed.',
      },
      {
        title: 'A hall for memories',
        year: 'Today',
        text: 'In the building stand banners, photographs and belongings of the people of that night. On 6 September the city celebrates with concerts and a solemn ceremony. If you are here then, bring a hat to throw.',
      },
    ],
    relatedPeople: [
      {
        role: 'Writer and revolutionary (1850–1889)',
        connection: 'He headed the secret committee that prepared the Unification.',
      },
      {
        name: 'Prodan Tishkov, Chardafon the Great',
        role: 'Revolutionary (1860–1906)',
        connection: 'He led rebels from Golyamo Konare to Plovdiv. His nickname already sounds like a title.',
      },
      {
        name: 'Gavril Krastevich',
        role: 'Last governor of Eastern Rumelia (1817–1898)',
        connection: 'He could have called in foreign troops, but did not, and gave up his place.',
      },
    ],
    nearbySites: [
      { name: 'The Unification Hall', distance: '0 m', description: 'Banners and men with mustaches' },
      { name: 'Saedinenie Square', distance: '50 m', description: 'A place for meetings and for salutes' },
    ],
    nearbyAttractions: [
      { distance: '350 m', description: 'Cobblestones, eaves and three hills' },
      {
        distance: '450 m',
        description: 'Kukeri (masked men with bells) and gaidas (bagpipes) behind a curved front',
      },
      { distance: '550 m', description: 'Marble rows below the main street' },
    ],
    restaurants: [
      {
        name: 'The Rumelian Passport Restaurant',
        description: 'Dishes from both sides of the former border',
      },
      { name: 'The Telegram Got Cold, eatery', description: 'A lunch menu for quick messengers' },
      { name: 'Two in One Pastry Shop', description: 'Chocolate cake with vanilla cream' },
      { name: 'The Governor Is Asleep, hotel', description: 'Quiet mornings and thick curtains' },
    ],
    mission: {
      title: 'Mission: A Telegram to Sofia',
      description: 'Pass on the news before someone beats you to it.',
      tasks: [
        { text: 'Find on a map the border between the Principality of Bulgaria and Eastern Rumelia' },
        { text: 'Photograph the museum building' },
        { text: 'Write a telegram about the Unification in no more than seven words' },
        {
          text: 'Answer: what do Bulgarians celebrate on 6 September?',
          quizQuestion: 'Which holiday is 6 September?',
          quizHint: 'The word means that two parts become one.',
        },
      ],
      reward: { badge: 'Unifier', title: 'Messenger from Plovdiv' },
    },
    funFact:
      'The teacher Nedyalka Shileva entered Plovdiv with the rebels, saber in hand. Since then she has been called the princess of the Unification.',
    quiz: { answers: ['Independence', 'Liberation', 'Unification', 'The feast of letters'] },
  },
  gallery: [
    { caption: 'The building where the assembly of Eastern Rumelia met' },
    { caption: 'A banner from the days when the border disappeared' },
    { caption: 'A bell that announces the Unification' },
  ],
};
