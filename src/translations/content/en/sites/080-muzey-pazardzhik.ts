import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'For centuries Pazardzhik has been a town of fairs, and its museum is arranged like a good market: a little of everything, and always with a story. The prehistoric figurines from the mounds around are thousands of years old, and beside them are Thracian bridles, coats of mail and goods from the shops. The museum was founded back in 1911 and is among the oldest in the country. Its ethnographic collection is in a house nearby with a painted front.',
    admission: '4 leva (€2)',
    tips: "Don't miss the ethnographic exhibition in the house of Nikolaki Hristovich, one of the loveliest homes in town.",
  },
  content: {
    heroSubtitle: 'A market open for eight thousand years',
    fullDescription:
      'The name of the town means "little market," and the museum behaves exactly like one. Beside a clay goddess stand a bridle, scales, a woven apron and a coat of mail. Every row is a different stall, only nobody shouts and you can\'t haggle. Choose one thing and stay with it. It\'ll tell you the rest.',
    history: [
      {
        title: 'By the Maritsa',
        year: '8,000 years ago',
        text: 'The first farmers built houses of stakes and mud. Their homes burned, and they built again on top. That is how the mounds you see today from the train were born.',
      },
      {
        title: 'The fair',
        year: '15th–19th century',
        text: 'The town lay on the road to Constantinople, and people stopped. They sold rice, iron, leather and news. The news traveled farthest. So did Konstantin Velichkov, a local boy who became a writer, a painter and a minister.',
      },
      {
        title: 'One of the first museums',
        text: 'Teachers and citizens began to collect antiquities from fields and attics. So Pazardzhik got one of the earliest museums in the country.',
      },
    ],
    relatedPeople: [
      {
        name: 'Nikolaki Hristovich',
        role: 'Merchant and donor (19th century)',
        connection: 'He built a home with such a front that today the home itself is an exhibit.',
      },
    ],
    nearbySites: [
      { distance: '100 m', description: 'The house painted on the inside' },
      { description: 'A walnut garden in a church' },
      {
        name: "Nikolaki Hristovich's House",
        distance: '300 m',
        description: 'A yellowish front that smiles',
      },
    ],
    nearbyAttractions: [{ distance: '45 km', description: 'The meadow where the uprising was decided' }],
    restaurants: [
      { name: 'The Little Market Is Big, eatery', description: 'Dishes with rice from the fields' },
      { name: 'The Tight Chain Mail Grill', distance: '200 m', description: 'Lunch for knights at rest' },
      { name: 'Clay Goddess, China Cup Café', description: 'A cake without a hairdo' },
      {
        name: 'The Last Stall Hotel',
        distance: '500 m',
        description: 'They close the shutters, not the door',
      },
    ],
    mission: {
      title: 'Mission: Buyer without Money',
      description: 'You may choose only one thing. You may not take it.',
      tasks: [
        { text: 'Choose an object and explain why someone would give a sheep for it' },
        { text: 'Photograph a prehistoric figurine' },
        { text: 'Find two objects with at least a thousand years between them' },
        {
          text: 'Translate the old name of the town',
          quizQuestion: 'What does the name "Tatar Pazardzhik" mean?',
          quizAnswer: 'Little Tatar market',
          quizHint: 'A market, only a small one.',
        },
      ],
      reward: { badge: 'Merchant of Wonders', title: 'Customer of the Eighth Millennium' },
    },
    funFact:
      'The prehistoric figurines often have no face, but they have hairdos, belts and colorful clothes. Eight thousand years ago fashion already mattered, while facial features could wait.',
    quiz: { answers: ['Big Tatar tower', '', 'Bridge of the Tatars', 'Tatar river'] },
  },
  gallery: [
    { caption: "A warrior's helmet on display in the Pazardzhik museum" },
    { caption: 'A woven apron from the villages of the Thracian plain' },
    { caption: 'A clay vessel made long before the town and its market' },
  ],
};
