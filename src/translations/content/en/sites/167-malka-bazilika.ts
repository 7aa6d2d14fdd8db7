import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'In the Small Basilica of Plovdiv stags drink water beside the baptistery, and doves perch on the rims of vessels. The mosaics are from the 5th century and were discovered in 1988, when the ground was being dug for an apartment block. An inscription names the donor who paid for the floor, and so the thanks to him have reached us. The church is small and calm and easy to see with children.',
    workingHours: '10:00–18:00 (Tue–Sun)',
    admission: '6 leva (€3)',
    tips: "The great Bishop's Basilica is ten minutes or so on foot, and there's often a joint ticket. Look at the baptistery up close: that's where the stags are.",
  },
  content: {
    heroSubtitle: 'Stags at a watering place among apartment blocks',
    fullDescription:
      "Among the apartment blocks there is a box of glass and concrete, and in it a quiet morning of the 5th century. Stags drink, doves look at their reflections, and ribbons and rosettes twine around them. The Small Basilica fits into a single glance, so you see it without hurrying. Here your neck doesn't ache, you just feel like talking in a whisper.",
    history: [
      {
        title: 'A church by the city wall',
        year: '5th century',
        text: 'At the eastern edge of Philippopolis a church with three naves was built. It was not for the whole city but for the people nearby. They had taste, though, and ordered a floor that a capital would have liked.',
      },
      {
        title: 'A donor with his name on the floor',
        text: 'A mosaic inscription tells who paid. Signing your present in pebbles is a safe way: paper burns, paint fades, and this can still be read.',
      },
      {
        title: 'A pool for a new life',
        year: '6th century',
        text: 'A baptistery was added to the church. Whoever wanted to become a Christian walked into the water like a grown-up, on their own two feet. The mosaic stags around it are a reminder of the thirst of the soul.',
      },
      {
        title: 'The apartment block that moved',
        text: 'The diggers were digging for apartments but brought up colored pebbles. The plans were changed. The mosaics were taken up, waited for a long time in a storeroom and came home in 2014.',
      },
    ],
    relatedPeople: [
      {
        name: 'The donor from the inscription',
        role: 'Citizen of Philippopolis (5th century)',
        connection:
          "He paid for the mosaics and recorded his good deed in the safest place: under everybody's feet.",
      },
    ],
    nearbySites: [
      { name: 'The baptistery', distance: '0 m', description: 'Stags, doves and a cross of water' },
      { name: 'The fortress wall', distance: '50 m', description: 'Remains of the edge of the old city' },
    ],
    nearbyAttractions: [
      { distance: '700 m', description: 'A house that smelled of roses' },
      { distance: '750 m', description: 'The bigger sister with the birds' },
      { distance: '800 m', description: 'Costumes under a wavy roof' },
    ],
    restaurants: [
      {
        name: 'The Doe Ordered Salad, eatery',
        distance: '150 m',
        description: 'Green salad and everything else',
      },
      {
        name: 'The Apartments Make Way, grill',
        description: 'Kebapcheta (grilled minced-meat rolls) for the whole building',
      },
      { name: 'The Rosette of Dough Pastry Shop', description: 'Buns rolled to an old pattern' },
      {
        name: 'The Fifth Century District Guesthouse',
        distance: '300 m',
        description: 'Balconies, clotheslines and a good morning',
      },
    ],
    mission: {
      title: 'Mission: The Quiet Watering Place',
      description: "Tiptoe in, so the stags don't run away.",
      tasks: [
        { text: 'Find the animals by the water and count their legs' },
        { text: 'Photograph the mosaic with the stags' },
        { text: 'Draw the longest twist in the air with your finger' },
        {
          text: 'Answer: in which century was the church built?',
          quizQuestion: 'In which century was the Small Basilica built?',
          quizAnswer: 'The fifth',
          quizHint: 'As many as the fingers on one of your hands.',
        },
      ],
      reward: { badge: 'A Sip of Water', title: 'Guardian of the Stags' },
    },
    funFact:
      'The mosaic has traveled more than many people of Plovdiv: in pieces to the restorers, into storage and back. Now it is exactly where it was laid.',
    quiz: { answers: ['The first', 'The ninth', 'The fourteenth'] },
  },
  gallery: [
    { caption: 'A mosaic stag from the floor of the Small Basilica' },
    { caption: 'A bird among the ribbons and rosettes of the stone carpet' },
    { caption: 'The foundations of the church, kept among new buildings' },
  ],
};
