import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'On the hill of Sveta Petka above the town of Peshtera stands Peristera again, a fortress of the 4th to 6th centuries whose name means "dove." It guarded the road from Thrace to the Rhodopes and the grain of the whole district: storerooms with huge clay jars were uncovered. Some of the walls and towers have been restored, and a wooden walkway takes you around almost the full circle. At night the hill is lit up, and the town falls asleep below it.',
    workingHours: 'Open all year',
    admission: 'The current price is at peshtera.bg',
    tips: 'The climb from the town takes about 15 minutes. Come late in the afternoon for the view, and before that see Snezhanka Cave, a few kilometers from here.',
  },
  content: {
    heroSubtitle: 'A stone dove above the rooftops',
    fullDescription:
      'Peristera can be seen from the whole town of Peshtera, and probably watches it too. Half of the fortress has been restored, just enough for you to climb the wall and imagine the rest. Inside are storerooms with jars, a church and a cistern. Every child sees at once what a fortress guards: first the people, then the bread.',
    history: [
      {
        title: 'A hill with an old reputation',
        year: 'Before the fortress',
        text: 'The Thracians already valued a hill from which you see the whole valley. They left traces of hearths and pots. A high place is easy to guard and hard to forget.',
      },
      {
        title: 'An empire with bricks',
        year: '4th–6th century',
        text: "Raids from the north grew more frequent, and people looked for thick walls. The emperors built fortresses like a net, a day's journey apart. Peristera was a knot in that net.",
      },
      {
        title: 'The storeroom saves the town',
        year: '6th century',
        text: 'Grain, beans and wine were kept in big clay jars. Some are so large that a grown-up could hide in them. In a siege they mattered more than swords, because a hungry soldier defends only the kitchen.',
      },
      {
        title: 'St. Petka on the hill',
        year: 'The Middle Ages',
        text: 'The fortress was abandoned, but the place was never lonely. People linked it with St. Petka and went on coming. To this day some name the hill after her, others after the dove.',
      },
      {
        title: 'Half a fortress comes back',
        year: 'The 2010s',
        text: 'Archaeologists uncovered the fortress, and builders raised some of the walls and towers. In the evening the hill shines. Tourists climb up for the view and come down with a little more respect for a jar of beans.',
      },
    ],
    relatedPeople: [
      {
        name: 'Justinian I',
        role: 'Byzantine emperor (482–565)',
        connection:
          'He built and strengthened fortresses all over the peninsula in the time when Peristera was at its strongest.',
      },
    ],
    nearbySites: [
      { name: 'The storerooms with the jars', distance: '0 m', description: 'The kitchen of the besieged' },
      { name: 'The cistern', distance: '50 m', description: 'Plastered so as not to lose a drop' },
    ],
    nearbyAttractions: [
      { distance: '5 km', description: 'A white fairy tale underground' },
      { distance: '7 km', description: 'The tools of wandering craftsmen' },
      { distance: '16 km', description: 'The quiet church of Batak' },
    ],
    restaurants: [
      { name: 'The Brimful Jar Eatery', distance: '800 m', description: 'Beans, sausage and oven bread' },
      {
        name: 'The Carrier Pigeon Tavern',
        distance: '1 km',
        description: 'Postal stew with express delivery',
      },
      { name: 'The Feather on the Table Café', description: 'Coffee with a view upward' },
      {
        name: 'The Loophole with a Curtain Guesthouse',
        distance: '700 m',
        description: 'Rooms facing the floodlit fortress',
      },
    ],
    mission: {
      title: 'Mission: Supplies for a Siege',
      description: 'See whether you would last a week in the fortress.',
      tasks: [
        { text: 'At the highest point, find the rock that looks like a dove' },
        { text: 'Photograph a tower or wall of the fortress' },
        { text: 'Find the jars and decide which three foods you would put in them' },
        {
          text: 'Answer: what does "Peristera" mean?',
          quizQuestion: 'What does the Greek name of Peristera Fortress mean?',
          quizAnswer: 'Dove',
          quizHint: 'It flies, and sometimes carries letters.',
        },
      ],
      reward: { badge: 'Stone Dove', title: 'Steward under Siege' },
    },
    funFact:
      'The fortress cistern is plastered with mortar mixed with crushed brick. The Romans knew that this keeps water in, and for centuries the builders after them came up with no better recipe.',
    quiz: { answers: ['Cuckoo', 'Eagle', 'Swallow'] },
  },
  gallery: [
    { caption: 'The fortress of Peristera above the town of Peshtera' },
    { caption: 'A clay vessel for the stores that outlast a siege' },
    { caption: 'A rebuilt tower that looks out over the whole valley' },
  ],
};
