import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: 'A river where only the little fish hurry',
    fullDescription:
      'The boats set out from the bridge, and beyond the first bend the sea is forgotten. Lianas hang from the trees, turtles dry themselves on fallen branches, and a blue spark passes over the water: a kingfisher. The river mouth is only a few kilometers away. But the Ropotamo is a river that nobody has told to hurry.',
    history: [
      {
        title: 'A border of water',
        year: 'Antiquity',
        text: 'The sailors of Apollonia knew the river mouth and found shelter there. The Thracians lived on the hills. The river gave everybody fresh water and fish, and the careless got mosquitoes as well.',
      },
      {
        title: 'Cacti on the isle of snakes',
        text: 'At the wish of Tsar Boris III prickly pears were planted on the small island of St. Thomas. They liked it. Today they grow among water snakes and gulls, and in summer they bloom yellow.',
      },
      {
        title: 'Arkutino guards its lilies',
        text: 'The first places along the Ropotamo were declared a reserve. The white lilies open in the morning and close in the afternoon. Whoever comes after lunch has to take their word for it.',
      },
      {
        title: 'Marshes of world importance',
        text: 'Bulgaria signed the treaty for the protection of wetlands, and Arkutino was among the first it named. To a person a marsh may be only mud. To a frog, a heron and a dragonfly it is a city with every convenience.',
      },
      {
        title: 'The quiet route',
        year: 'Today',
        text: 'The boatmen know the turtles almost by name and switch off the engine when they should. The sand dunes, the forest and the river are one whole: if you pick a flower, everybody misses it.',
      },
    ],
    relatedPeople: [
      {
        name: 'Tsar Boris III',
        role: 'Bulgarian ruler and nature lover (1894–1943)',
        connection: 'It was at his wish that the prickly pears reached the island off the river mouth.',
      },
    ],
    nearbySites: [
      { name: 'Arkutino', distance: '4 km', description: 'The lilies wake before the tourists' },
      { name: "The Lion's Head", distance: '2 km', description: 'A rock that watches over the river' },
    ],
    nearbyAttractions: [
      { distance: '3.7 km', description: 'Thracian stones in the forest' },
      { distance: '17 km', description: 'Amphorae with mussels on them' },
      { distance: '25 km', description: 'A fishing town to the south' },
    ],
    restaurants: [
      { name: 'The Turtle Is Serving, restaurant', description: "It'll come, relax" },
      { name: 'The Frog in a Bow Tie Eatery', description: 'Fish soup by the forest' },
      { name: 'The Lily till Noon Lemonade Bar', description: 'Homemade juice and shade' },
      { name: 'The Dreaming Oar Guesthouse', distance: '6 km', description: 'A night choir of frogs' },
    ],
    mission: {
      title: 'Mission: Listen Like a Turtle',
      description: 'Go through the reserve so that nobody notices.',
      tasks: [
        { text: 'Find a turtle or a bird and watch it from a distance for one minute' },
        { text: 'Photograph the river and the forest above it' },
        { text: 'Find a liana and guess which tree it reaches, without touching it' },
        {
          text: 'Answer: what blooms in Arkutino?',
          quizQuestion: 'Which white flowers float on the water in Arkutino?',
          quizAnswer: 'Lilies',
          quizHint: 'In fairy tales the frog often sits on their leaf.',
        },
      ],
      reward: { badge: 'Quiet Oar', title: 'Boatman of the Ropotamo' },
    },
    funFact:
      "You see the Lion's Head above the river best from a boat. From the other sides the lion is simply a rock, and on the hill behind it are the remains of an old fortress.",
    quiz: { answers: ['Roses', 'Daffodils', 'Daisies'] },
  },
  gallery: [
    { caption: 'A boat on the Ropotamo between lilies and flooded forest' },
    { caption: 'The white lilies of Arkutino open in the morning' },
    { caption: 'The trees of the flooded forest stand right in the water' },
  ],
};
