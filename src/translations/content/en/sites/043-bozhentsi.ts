import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Bozhentsi is one forest away from Gabrovo and two hundred years away from today. About a hundred houses with heavy stone roofs, wooden verandas and cobblestones stand just as the merchants of wool, honey and wax left them. Tradition tells of the boyar lady Bozhana, who found shelter here after the fall of Tarnovo. The village is a reserve, and new things come here only as guests.',
    workingHours: 'Open all year',
    admission: 'Free (museum houses by ticket)',
    tips: "Leave the car outside the village and set off over the cobblestones in thick-soled shoes. Sit down for a cup of herbal tea: hurrying doesn't help here.",
  },
  content: {
    heroSubtitle: 'A village with roofs of stone',
    fullDescription:
      'The slabs on the roofs of Bozhentsi weigh tons and keep the houses on the ground even in the strongest wind. Under them lived merchants who went around the world during the week and watered the geraniums on Sunday. The cobblestones are uneven on purpose: that way the water runs, and you walk slowly and see more.',
    history: [
      {
        title: 'Bozhana looks for shelter',
        year: '14th century',
        text: 'They say that after the fall of Tarnovo a young boyar lady fled to the mountains with her family. She found a spring, a meadow and forest on every side. The village bears her name, and the spring still works.',
      },
      {
        title: 'Wool for distant cities',
        text: 'The people of Bozhentsi bought up wool, hides, wax and honey and carted them to Vienna and Constantinople. They came back with money and ideas, but they built in the old way: stone below, wood above, a hearth in the middle.',
      },
      {
        title: 'A church in return for one leg',
        text: "They say that Ivan Topala of Bozhentsi set the dislocated leg of the Vidin pasha's favorite wife. He took no money but asked for permission to build a church. Then he gave his own land for it too.",
      },
      {
        title: 'Two rooms full of future',
        text: "The village built a new school worthy of a small town. The merchants paid for it, knowing well how much it costs when someone can't count.",
      },
      {
        title: 'No plastic windows',
        text: 'Bozhentsi became a reserve. People go on living here, but every new board and slab has to look like the old ones. So even the newest fence pretends to be two hundred years old.',
      },
    ],
    relatedPeople: [
      {
        name: 'The boyar lady Bozhana',
        role: 'Heroine of the local tradition (14th century)',
        connection: 'According to legend the village owes her its beginning and its name.',
      },
      {
        name: 'Doncho Popa',
        role: 'Wool merchant (19th century)',
        connection:
          'His home is a museum and shows how comfortably a traveling man lived when he was at home.',
      },
    ],
    nearbySites: [
      { name: "Doncho Popa's House", distance: '100 m', description: 'A room for goods, a room for guests' },
      { name: 'The old school', distance: '150 m', description: 'Desks, slates and a stern look' },
    ],
    nearbyAttractions: [
      { distance: '7.2 km', description: 'Two wooden suns on the ceiling' },
      { distance: '11 km', description: "The cave with Bulgaria's earliest neighbors" },
      { distance: '13 km', description: 'Crafts driven by water' },
    ],
    restaurants: [
      { name: 'The Stone Slab Keeps the Shade, tavern', description: 'Beans with spearmint, and bread' },
      { name: 'The Wax Candle Eatery', description: 'Dinner without a television' },
      { name: "The Bear's Honey Teahouse", description: 'Honey, tea and warm mekitsi (fried dough)' },
      { name: 'The Geranium Counts Guests, guesthouse', description: 'A wooden veranda and roosters nearby' },
    ],
    mission: {
      title: 'Mission: Heavy Roof, Light Heart',
      description: 'Explore the village as slowly as it lives.',
      tasks: [
        { text: 'Find a fountain and hear how far its sound carries' },
        { text: 'Photograph a house with a roof of stone slabs' },
        { text: 'Count the chimneys you can see from one spot' },
        {
          text: 'Answer: what are the roofs made of?',
          quizQuestion: 'What are the roofs of the old houses in Bozhentsi made of?',
          quizAnswer: 'Stone',
          quizHint: 'It weighs a lot, and under your feet it turns into cobbles.',
        },
      ],
      reward: { badge: 'Stone Slab', title: 'Neighbor of Bozhana' },
    },
    funFact:
      'One big roof in Bozhentsi can weigh as much as a herd of elephants. The slabs hold without glue and almost without nails: their own weight keeps them in place.',
    quiz: { answers: ['', 'Clay tiles', 'Straw', 'Wooden boards'] },
  },
  gallery: [
    { caption: 'Bozhentsi under its heavy stone roofs' },
    { caption: 'The hearth where merchants told stories of Vienna' },
    { caption: 'The Church of St. Elijah the Prophet, modest only outside' },
  ],
};
