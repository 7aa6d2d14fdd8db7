import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Sveta Nedelya Church in Batak was the last refuge of the townspeople in May 1876. Its stone walls held for days on end, and the people inside dug the earth with their hands to find water for the children. Bullet marks can still be seen on the walls. It was built in 1813 in just seventy-five days, and since 2011 those who died here have been honored as saints.',
    admission: 'With a ticket from the History Museum',
    tips: 'This is a grave and a church at once, so phones stay in the pocket. For younger children, tell the story in advance and in simple words.',
  },
  content: {
    heroSubtitle: 'Where people speak with their eyes',
    fullDescription:
      'Sveta Nedelya Church in Batak is the tomb of the people who sought refuge in it in May 1876. You go in through a low door and come out slowly. No storyteller is needed inside: the walls, the bullet holes and the ossuary are enough. If you are with children, talk outside, on the bench. Tell them the truth in simple words, and then tell them that the dead are remembered by name.',
    history: [
      {
        title: 'A church in seventy-five days',
        text: 'The permit was short, and the whole village built. Some quarried stone, others carried it, others baked bread for everybody. The church is low and solid. No one thought of its walls as a fortress then.',
      },
      {
        title: 'The last refuge',
        year: 'May 1876',
        text: 'When the village was taken, hundreds of people locked themselves in the church. Thirst was more terrible than bullets. Mothers dug up the floor with their hands, looking for water. After a few days the door was broken down.',
      },
      {
        title: 'The witnesses',
        year: 'August 1876',
        text: 'Months later foreign journalists and diplomats arrived in Batak. They went into the church and came out silent. Then they wrote in such a way that their words were read in parliaments and squares.',
      },
      {
        title: 'A church that is silent',
        text: "The bones were laid to rest with honor, and the church is no longer used for ordinary services. It stands empty, with bare walls. The town's new church is elsewhere, and people come here to be silent.",
      },
      {
        title: 'Saints with local surnames',
        text: "The Bulgarian Orthodox Church declared the Martyrs of Batak saints. In Batak these saints are someone's great-grandfathers and grandmothers. Their memory is honored on 17 May, and children are still given their names.",
      },
    ],
    relatedPeople: [
      {
        name: 'Trendafil Kerelov',
        role: 'Elder of Batak (19th century)',
        connection: "He chose to stay with his fellow villagers and died a martyr's death in May 1876.",
      },
      {
        name: 'Januarius MacGahan',
        role: 'American journalist (1844–1878)',
        connection:
          'He entered the church in the summer after the massacre and described what he saw in the English press.',
      },
    ],
    nearbySites: [
      { name: 'The ossuary', distance: '0 m', description: 'Here nobody takes pictures or speaks loudly' },
      { distance: '200 m', description: 'The story of the village before and after the tragedy' },
    ],
    nearbyAttractions: [
      { distance: '900 m', description: 'A monument to those who died for freedom' },
      { name: 'Batak Reservoir', distance: '7 km', description: 'Open water and pines, if you need air' },
      { distance: '11 km', description: 'A small white cave in the next valley' },
    ],
    restaurants: [
      { name: 'The Quiet Yard Eatery', description: 'Soup and homemade bread, without hurrying' },
      {
        name: 'The Pine Shade Restaurant',
        distance: '2 km',
        description: 'Trout and potatoes by the forest',
      },
      { name: 'The Bench under the Linden Café', description: 'Tea and a place to talk' },
      {
        name: 'The Mountain Window Guesthouse',
        distance: '600 m',
        description: 'Quiet rooms with a view of the forest',
      },
    ],
    mission: {
      title: 'Mission: The Names Remain',
      description: 'Enter quietly and take one name away with you.',
      tasks: [
        { text: 'Enter the church and stand in silence for a minute' },
        { text: 'Photograph the church from outside' },
        { text: 'Read one of the names of the dead and remember it' },
        {
          text: 'Answer: in how many days was the church built?',
          quizQuestion: 'In how many days did the people of Batak build the church in 1813?',
          quizHint: 'The number is exactly halfway between seventy and eighty.',
        },
      ],
      reward: { badge: 'Memory of Batak', title: 'Keeper of the Names' },
    },
    funFact:
      "The church built in seventy-five days has stood for more than two centuries. Its walls haven't been plastered again, so that the marks can be seen.",
  },
  gallery: [
    { caption: 'Sveta Nedelya Church in the middle of Batak' },
    { caption: 'The stone walls that held through the siege' },
    { caption: 'The low door of the church from the yard' },
    { caption: 'The well dug with bare hands inside the church' },
    { caption: 'Candles in memory of the Martyrs of Batak' },
    { caption: 'The churchyard on a quiet mountain morning' },
  ],
};
