import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "In a house from the mid-19th century Berkovitsa keeps a table, a hearth, rugs and a kneading trough, as if the owners had just gone out to the market. The town was famous for its pots, and the showcase of yellow, green and brown ware proves it. You can spot the tricks of a cold region below Mount Kom too: thick rugs, low doors, heavy chests. The veranda looks straight at the mountains, which set both the weather and people's temper.",
    admission: '3 leva (€1.50)',
    tips: 'The house where Ivan Vazov lived is one street away. See both museums and buy a raspberry cake: the region is known for its raspberries.',
  },
  content: {
    heroSubtitle: 'The house that smells of raspberries',
    fullDescription:
      "A Berkovitsa house is made for the cold: thick rugs, low doors and a hearth that draws every story to it. On the shelves glow the yellow and green pots that made the town famous. The owners seem to have just stepped out to the market. If you hear footsteps on the veranda, they're probably your own.",
    history: [
      {
        title: 'A town of potters',
        text: 'The potters of Berkovitsa covered their ware with cheerful glazes, so that a bowl would shine even in the grayest winter. It traveled as far as Vidin and Niš.',
      },
      {
        title: 'A home with a veranda',
        year: 'Middle of the 19th century',
        text: 'The owner built with an eye on Kom. The mountain decides when to reap, when to do the washing and when to put off the wedding.',
      },
      {
        title: 'A door to the past',
        text: 'The house became a museum. The rugs were washed, the cauldrons polished and the rooms arranged as they were in winter, when the whole family gathered around the hearth.',
      },
    ],
    relatedPeople: [
      {
        name: 'The lady of the house',
        role: 'Keeper of the hearth (19th century)',
        connection: 'She knew the patterns by heart, and not one of them had ever been drawn on paper.',
      },
    ],
    nearbySites: [
      { distance: '100 m', description: 'The judge who became the poet of "Gramada"' },
      {
        name: 'The clock tower',
        distance: '300 m',
        description: "It still reminds you that it's time for lunch",
      },
    ],
    nearbyAttractions: [
      { distance: '12 km', description: 'The peak where the long road to the sea begins' },
      {
        name: 'The forests below Kom',
        distance: '6 km',
        description: 'Firs, streams and raspberries at the edges',
      },
    ],
    restaurants: [
      { name: 'The Lump in the Pot Eatery', description: 'Kapama (slow-cooked meat) and warm bread' },
      {
        name: 'The Kom Cap Grill',
        description: 'Pleskavitsa (a big grilled patty) with a view of the clouds',
      },
      {
        name: 'The Raspberry up to the Ears Pastry Shop',
        description: 'They ask how many slices, not whether',
      },
      {
        name: 'Tucked In by a Rug Guesthouse',
        distance: '250 m',
        description: 'Blankets heavier than your suitcase',
      },
    ],
    mission: {
      title: 'Mission: Night Guest',
      description: 'Bow your head, walk in and say your name.',
      tasks: [
        { text: 'Pass through the lowest door without bumping your head' },
        { text: 'Photograph a colorful pot from Berkovitsa' },
        { text: 'Solve the riddle of the bathroom: where does the hot water come from without a faucet?' },
        {
          text: 'Say what people pick below Kom',
          quizQuestion: 'Which sweet forest fruit is Berkovitsa known for?',
          quizAnswer: 'The raspberry',
          quizHint: "It's red, and hollow inside like a little cap.",
        },
      ],
      reward: { badge: 'Guest on the Veranda', title: 'Relative for an Evening' },
    },
    funFact:
      'The house has a bathroom with hot water and not a single faucet. Two clay jars are set in the wall, and on its other side burns the kitchen stove: while lunch is cooking, the water warms up by itself.',
    quiz: { answers: ['The fig', '', 'The pomegranate', 'The mulberry'] },
  },
  gallery: [
    { caption: 'The old house of Berkovitsa with its colorful pottery' },
    { caption: 'The hearth that warms the house through the long winter' },
    { caption: 'A festive plate with Berkovitsa glaze' },
  ],
};
