import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Zlatograd is the southernmost town in the country, and in its old quarter the crafts are at work, not on show. A local donor restored some twenty houses, shops and workshops: a maker of folk costumes, a potter, a blacksmith, a goldsmith. In the coffee house the little copper pot turns in hot sand, and by the river the watermill can still grind flour. The lanes are short, but walking them takes all afternoon.',
    admission: '4 leva (€2)',
    tips: 'A one-day ticket covers the museums in the complex. Leave time for a coffee made on sand, with a spoonful of white fondant.',
  },
  content: {
    heroSubtitle: 'Coffee in hot sand, right by the border',
    fullDescription:
      "Morning in Zlatograd sounds like this: a hammer, a spinning wheel, water and the soft scrape of a coffee pot in hot sand. The houses are white, with wooden verandas, and the river runs close by so that you can hear the mill. Bulgaria's southernmost town is in no hurry to get anywhere. Beyond it there is only a hill and Greece anyway.",
    history: [
      {
        title: 'A town between caravans',
        year: 'Olden times',
        text: 'Merchants with mules passed on their way to the Aegean and left coins, news and the need for new horseshoes. So the crafts lined up side by side, in the order a traveler needs them.',
      },
      {
        title: 'Gold gets into the name',
        text: 'The town used to be called Belovidovo, then Daradere. After that it became Zlatograd, "Gold Town." More often than not the gold was silvery, from lead ore, but this sounds a good deal better.',
      },
      {
        title: 'Down to the ore',
        text: 'The miners went down into the galleries, and up above the shops quietly closed. The retired potter still remembered how to turn clay, but had no one left to teach.',
      },
      {
        title: 'One man, many hammers',
        text: 'Aleksandar Mitushev restored the old houses and brought the craftsmen back to them. At first people came to see what had happened. Then each of them remembered that his mother could weave.',
      },
    ],
    relatedPeople: [
      {
        name: 'Aleksandar Mitushev',
        role: 'Donor from Zlatograd',
        connection:
          'He created the ethnographic complex and gave the old crafts an address and opening hours.',
      },
      {
        name: 'Delyo Voivode',
        role: 'Haiduk (17th–18th century)',
        connection:
          "He came from Belovidovo, today's Zlatograd. The story goes that no bullet could harm him, and the song about him is traveling to the stars.",
      },
    ],
    nearbySites: [
      { name: 'Coffee on sand', distance: '0 m', description: 'The pot moves more than you do' },
      { name: 'The old watermill', distance: '100 m', description: 'Water, stone and white flour' },
    ],
    nearbyAttractions: [
      { distance: '19 km', description: 'A tower hidden among trees' },
      { distance: '24 km', description: 'A garden of crystals in a mining town' },
      { distance: '35 km', description: "A stone arch built with a craftsman's stubbornness" },
    ],
    restaurants: [
      {
        name: 'The Bullet Changed Its Mind, tavern',
        distance: '150 m',
        description: 'Lamb, legumes and a pot on a slow fire',
      },
      {
        name: 'The Horseshoe Under the Salad Eatery',
        description: 'Klin (rice pie), patatnik (potato pie) and hot peppers',
      },
      { name: 'The Sand Without a Sea Café', description: 'Coffee brewed on sand and white fondant' },
      {
        name: 'The Southernmost Blanket Guesthouse',
        distance: '250 m',
        description: 'Wooden ceilings and early sun',
      },
    ],
    mission: {
      title: 'Mission: Seven Crafts and One Coffee',
      description: 'Find hands that remember.',
      tasks: [
        { text: 'Find two craftsmen and compare the smells of their workshops' },
        { text: 'Photograph an old house with a veranda' },
        { text: 'Wish a craftsman "leka rabota" (light work) and ask who taught him' },
        {
          text: 'Answer: what heats the coffee pot?',
          quizQuestion: 'What heats the coffee pots in the coffee house of old Zlatograd?',
          quizAnswer: 'Hot sand',
          quizHint: 'People build castles by the sea out of its cool cousin.',
        },
      ],
      reward: { badge: 'Leka Rabota', title: 'Apprentice of Zlatograd' },
    },
    funFact:
      "Coffee on sand doesn't boil until the master says so. The sand heats the pot from all sides, and a practiced eye reads the last second from the rim of the foam.",
    quiz: { answers: ['', 'Embers', 'Hot ashes', 'A heated stone'] },
  },
  gallery: [
    { caption: 'White houses and coffee pots in the craft street of Zlatograd' },
    { caption: 'Copper coffee pots, waist-deep in hot sand' },
    { caption: 'The old water mill, still talking to the river' },
    { caption: 'A loom in one of the restored workshops' },
  ],
};
