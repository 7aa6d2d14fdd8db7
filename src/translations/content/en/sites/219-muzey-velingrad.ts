import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "Velingrad was born in 1948 out of three villages with hot springs, and its museum gathers the memories of all three. The story begins with the fortress of Tsepina and clay water pipes and comes down to the woodcutters whose work built the town. There's a room for Vela Peeva, the young partisan the town is named after, and Chepino costumes with heavy silver buckles. The merriest part is the collection of painted eggs: hundreds of Easter patterns from Bulgaria and abroad, some so fine that you need a magnifying glass.",
    workingHours: 'Winter (Oct–Mar): Mon–Sat 09:00–17:30. Summer (Apr–Sep): daily 09:00–17:30.',
    admission: '2 leva (€1) / 1 lev (€0.50) pupils. Guided talk: 4 leva (€2).',
    tips: 'Ask about the painted eggs; sometimes there are workshops for children. After the museum, walk to Kleptuza, a karst spring with a lake and boats, about half an hour on foot through the park.',
  },
  content: {
    heroSubtitle: 'Three villages, one town, painted eggs',
    fullDescription:
      "Velingrad was born when three villages with warm water decided to share an address. The museum gathers their memories: clay pipes, Chepino costumes, adzes, belt buckles. The last room shines. That's where the painted eggs are, drawn so finely that their makers can hardly have breathed.",
    history: [
      {
        title: 'The despot of Tsepina',
        year: '13th century',
        text: 'Above the valley Alexius Slav ruled from a fortress on a rock. The pipes that carried its water were made of clay. A few of them are here in the museum, dry for centuries.',
      },
      {
        title: 'Three addresses become one',
        text: 'Kamenitsa, Ladzhene and Chepino united in a town named after the partisan Vela Peeva. The old names, however, survive in the neighborhoods and in the teasing.',
      },
      {
        title: 'The town of hot water',
        text: 'Dozens of warm springs rise in the valley, from lukewarm to nearly boiling. Athletes, grandmothers and grandchildren meet in one and the same pool.',
      },
    ],
    relatedPeople: [
      {
        name: 'Vela Peeva',
        role: 'Partisan (1922–1944)',
        connection: 'She was born in Kamenitsa and died at twenty-two. The town bears her name.',
      },
    ],
    nearbySites: [
      {
        name: 'The hall of painted eggs',
        distance: '0 m',
        description: 'Hundreds of patterns and not one omelet',
      },
      { name: 'Kleptuza', distance: '2 km', description: 'A spring that is also a lake with boats' },
    ],
    nearbyAttractions: [
      { distance: '16 km', description: 'The fortress of the defiant despot' },
      { distance: '23 km', description: 'Brick arches in the grass' },
    ],
    restaurants: [
      { name: 'The Mineral Water with Rice Eatery', description: 'Trout and a warm silence' },
      {
        name: 'The Three Villages at One Table Tavern',
        distance: '300 m',
        description: 'A helping for three',
      },
      { name: 'The Egg Stayed Whole, pastry shop', description: 'Crème caramel. Eat the pattern too' },
      {
        name: 'The Towel till Evening Hotel',
        distance: '600 m',
        description: 'The pool fills itself from the ground',
      },
    ],
    mission: {
      title: "Mission: Don't Breathe on the Shell",
      description: 'Hands behind your back. Eyes forward.',
      tasks: [
        { text: 'Choose an egg and count its colors' },
        { text: 'Photograph a painted egg up close' },
        { text: 'Find a belt buckle and explain to someone what it fastened' },
        {
          text: 'Say how many villages share one town',
          quizQuestion: 'How many villages make up Velingrad?',
          quizAnswer: 'Three',
          quizHint: 'As many as the little pigs in the tale.',
        },
      ],
      reward: { badge: 'Painter of Eggs', title: 'The Fourth Village' },
    },
    funFact:
      'The eggs are drawn with melted wax and a fine pen, then dyed, and the wax is taken off. What remains is a white pattern that was never painted. The hardest part is not to sneeze.',
    quiz: { answers: ['Two', '', 'Five', 'Twelve'] },
  },
  gallery: [
    { caption: 'The museum of Velingrad by the warm springs' },
    { caption: 'The warm water that joined three villages into one town' },
    { caption: "A costume of the Chepino valley from the museum's halls" },
  ],
};
