import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Over two hundred wooden houses, dark as bread, stand in Zheravna, and the cobbles between them are so quiet that you can hear the fountain at the other end. The village grew rich on sheep, wool and carving in the 18th and 19th centuries and left its heirs cupboards, ceilings and gates made without one gesture too many. Yordan Yovkov was born here, and his characters still seem to be sitting on the benches. His home is open to visitors, and so are the houses of Sava Filaretov and Rusi Chorbadzhi and the old school. In August the whole village puts on folk costume for its festival.',
    workingHours: 'The village can be seen at any time. Museum houses: 09:00–17:00.',
    admission: 'Free. The museum houses need a ticket.',
    tips: 'During the festival there is no room for modern clothes or phones, so have a costume ready. The rest of the year, come on a weekday and have dinner in the yard of one of the old houses.',
  },
  content: {
    heroSubtitle: "Houses of wood and Yovkov's words",
    fullDescription:
      'You enter Zheravna on foot and slowly, because the cobbles want it so. Behind high walls stand houses of darkened wood, with broad eaves that keep enough shade for two neighbors and a dog. Inside, the ceilings are carved, and the cupboards are so beautiful that the clothes must have felt invited. Yordan Yovkov was born in a house like this, and he could hardly help listening.',
    history: [
      {
        title: 'Wool buys wood',
        year: '18th century',
        text: 'The flocks of Zheravna grazed as far away as Dobrudzha. Wool turned into wealth, and wealth into houses with big verandas. The carpenters worked almost without nails, and their beams have not stirred to this day.',
      },
      {
        title: 'A village that sends out teachers',
        year: '19th century',
        text: 'People studied hard here and then set out to teach others. Rayno Popovich opened a famous school in Karlovo, and Sava Filaretov brought the new education to Sofia. Zheravna exported wool and grammar.',
      },
      {
        title: 'A child listens on the doorstep',
        text: 'Yordan Yovkov was born. His old neighbors told of outlaws, beauties and shepherds. Years later they would walk into his "Legends of Stara Planina" with the same gait and the same voices.',
      },
      {
        title: 'No one touches the old',
        text: 'The young left for the towns, and the village stayed almost as it was. Then people understood that this was exactly its wealth and declared it a reserve.',
      },
      {
        title: 'The dowry chests go to the meadow',
        year: 'Every August',
        text: 'Thousands of people come to the meadow in old folk costumes. The phones go into the bags. Suddenly it is clear how many things a person can do with two hands.',
      },
    ],
    relatedPeople: [
      {
        role: 'Writer (1880–1937)',
        connection:
          'He was born here. The house is a museum, and Zheravna and the mountain live on in "Legends of Stara Planina."',
      },
      {
        name: 'Sava Filaretov',
        role: 'Teacher and public figure (1825–1863)',
        connection: 'His house is among the finest in the village and shows how a well-to-do family lived.',
      },
    ],
    nearbySites: [
      { name: "Yovkov's birthplace", distance: '200 m', description: 'A small room for a great storyteller' },
      {
        name: 'The Church of Saint Nicholas',
        distance: '250 m',
        description: 'Stone walls, carving and a quiet yard',
      },
    ],
    nearbyAttractions: [
      { distance: '14 km', description: "Rugs whose red isn't shy" },
      { distance: '27 km', description: 'The town relative of the old houses' },
    ],
    restaurants: [
      {
        name: 'The Banitsa in the Cupboard Tavern',
        description: 'Rolled banitsa (cheese pastry), roast lamb and yogurt',
      },
      {
        name: 'Indzhe Is Late, eatery',
        distance: '300 m',
        description: 'Soup from a recipe with one line missing',
      },
      { name: 'The Bench Knows Everything, café', description: 'Cornelian cherry jam and gossip from 1860' },
      {
        name: 'The Eaves for Two Neighbors Guesthouse',
        distance: '150 m',
        description: 'A carved ceiling and a creaking floor',
      },
      {
        name: 'The Song of the Wheels Has Stopped, hotel',
        distance: '400 m',
        description: 'Silence at no extra charge',
      },
    ],
    mission: {
      title: 'Mission: Storyteller Seeks Story',
      description: 'Hear what a wooden village whispers.',
      tasks: [
        { text: 'Find a gate with a big door and a small one, and guess who each is for' },
        { text: 'Photograph an old wooden house with broad eaves' },
        { text: 'Sit on a bench and make up a story of five sentences with your family or friends' },
        {
          text: 'Answer: which writer was born here?',
          quizQuestion: 'Which author of "Legends of Stara Planina" was born in Zheravna?',
          quizHint: 'Both his names start with "Yo."',
        },
      ],
      reward: { badge: 'Heart of Wood', title: 'Storyteller of Zheravna' },
    },
    funFact:
      "Here a car on the cobbles sounds like thunder. That's why people leave theirs at the edge of the village, and their suitcases learn what shaking is.",
    quiz: { answers: ['', '', '', 'Nikolay Haytov'] },
  },
  gallery: [
    { caption: 'The dark wooden houses of Zheravna in autumn' },
    { caption: 'A carved cupboard where clothes live in style' },
    { caption: 'A flock near Zheravna, where houses grew out of wool' },
  ],
};
