import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "The Struma valley is an old road between the sea and the interior, and the museum in Blagoevgrad gathers what was left along it. Here are Thracian and Roman finds, icons, costumes from the Pirin villages and weapons of rebel bands. The natural history section is the children's favorite: birds and beasts of Rila and Pirin, seen from closer up than the mountains allow.",
    admission: '4 leva (€2)',
  },
  content: {
    heroSubtitle: 'The Struma valley, told from close up',
    fullDescription:
      'A museum where first a bear looks at you, and then a Roman soldier. In Blagoevgrad nature and history share one roof, so you can get from an eagle to an icon in half a minute. Between them runs the Struma: a road for flocks, armies, merchants and all the people who left something on the shelves here.',
    history: [
      {
        title: 'A complaint to the emperor',
        year: 'AD 238',
        text: "The people of the ancient village of Scaptopara, by today's city, wrote to Gordian III that soldiers and officials ate at their homes and did not pay. The letter is carved in stone together with the answer: apply to the governor. Some things never age.",
      },
      {
        title: 'Market every Friday',
        text: 'The caravans stopped by the warm springs, and the town filled with carts, tobacco and news. The craftsmen knew that one Friday could feed the whole week.',
      },
      {
        title: 'An uprising before the uprising',
        year: 'September 1902',
        text: "Around Gorna Dzhumaya the bands of General Ivan Tsonchev fought the Ottoman army. The villages paid dearly. A year later Macedonia would rise again, this time on St. Elijah's Day.",
      },
      {
        title: 'The town greets freedom',
        year: 'October 1912',
        text: 'During the Balkan War the Bulgarian troops entered Gorna Dzhumaya. The gates that used to be locked in the evening stayed open, and people took out the banners hidden at the bottom of their chests.',
      },
      {
        title: 'A life-size bear',
        text: 'The museum gathers archaeology, costumes, icons, weapons and nature. Generations of children have learned here how big a bear really is.',
      },
    ],
    relatedPeople: [
      {
        name: 'Emperor Gordian III',
        role: 'Roman ruler (238–244)',
        connection:
          'The famous complaint from Scaptopara was sent to him. The emperor was thirteen at the time.',
      },
      {
        name: 'Dimitar Blagoev',
        role: 'Politician and man of letters (1856–1924)',
        connection: 'In 1950 the town was given his name.',
      },
    ],
    nearbySites: [
      {
        name: 'The natural history section',
        distance: '0 m',
        description: 'A bear, an eagle and plenty of curious children',
      },
      { name: 'Bistritsa River', distance: '200 m', description: 'It murmurs through the whole center' },
    ],
    nearbyAttractions: [
      { distance: '150 m', description: 'The old quarter around the corner' },
      { distance: '12 km', description: 'Sand towers with stone hats' },
      { distance: '31 km', description: "Bulgaria's largest monastery" },
    ],
    restaurants: [
      { name: 'Friday without Haggling Tavern', description: 'The portions are fixed' },
      { name: 'The Bear Guards the Salad, restaurant', description: 'Dishes from Pirin and Rila' },
      { name: 'The Letter to the Emperor Café', description: 'Complaints here are settled with dessert' },
      {
        name: 'The Waveless Struma Hotel',
        distance: '450 m',
        description: 'Close to the river, far from the alarm clock',
      },
    ],
    mission: {
      title: 'Mission: A Complaint in Stone',
      description: 'Find the people behind the objects of an old valley.',
      tasks: [
        { text: 'Find the largest animal in the natural history section' },
        { text: 'Photograph the museum building as if for a letter to the emperor' },
        { text: 'Compose a one-sentence complaint to the emperor and read it out solemnly' },
        {
          text: 'Answer: what was Blagoevgrad called until 1950?',
          quizQuestion: 'What was Blagoevgrad called until 1950?',
          quizAnswer: 'Gorna Dzhumaya',
          quizHint: 'Two words: the first is Bulgarian for "upper."',
        },
      ],
      reward: { badge: 'Voice of the Struma', title: 'Messenger of the Valley' },
    },
    funFact:
      '"Cuma" is Turkish for Friday. On that day the whole district flocked here, because the Friday market was the greatest event of the week.',
    quiz: { answers: ['Dolna Banya', '', 'Nevrokop', 'Sveti Vrach'] },
  },
  gallery: [
    { caption: 'A folk costume in the history museum of Blagoevgrad' },
    { caption: 'The bear that greets children in the museum' },
    { caption: 'The helmet of a warrior who passed along the Struma' },
  ],
};
