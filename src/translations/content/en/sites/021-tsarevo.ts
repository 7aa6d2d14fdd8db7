import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "Tsarevo was once Vasiliko, then Michurin, before it got its present name back, and the museum tells the stories of all three. On show are nets, anchors and boatbuilders' tools, costumes from Strandzha and finds from the seabed. It also tells of the fire in the 19th century, after which Vasiliko almost began anew.",
    workingHours: '09:00–17:00 (Mon–Fri)',
    admission: '3 leva (€1.50)',
    tips: 'After the museum go down to the harbor: the fishermen come back early and sell the catch straight from the boats. The lighthouse is pleasant at sunset.',
  },
  content: {
    heroSubtitle: 'A fishing town with three names and one bay',
    fullDescription:
      'In Tsarevo even the boats seem to remember that the town once had another name. Great-grandmothers were born in Vasiliko, parents got their letters in Michurin, and the map now says Tsarevo. The museum gathers nets, costumes and sea finds, and shows what doesn\'t change: the morning wind and the question "Any fish?"',
    history: [
      {
        title: 'A shelter for ships',
        year: 'Antiquity',
        text: 'Merchant ships looked for a calm bay between Apollonia and the Bosphorus. Amphorae and anchors remained on the seabed, and pieces of pottery along the shore.',
      },
      {
        title: 'The fire of Vasiliko',
        text: "Fire burned almost all the wooden houses on the southern peninsula. Many families started again on the opposite shore of the bay. So today's center was born of one big move.",
      },
      {
        title: 'A sea of refugees',
        text: 'After the Transfiguration Uprising people from the villages of Strandzha fled across the border. The shore saw carts, bundles and children. Some of the family stories in these parts begin with that very road.',
      },
      {
        title: 'Three times a new sign',
        text: 'From 1934 the town was Tsarevo, from 1950 it bore the name of the Russian fruit grower Michurin, and since 1991 it has been Tsarevo again. Some people had three different addresses without ever moving house.',
      },
      {
        title: 'The boat beside the showcase',
        year: 'Today',
        text: 'Fishermen mend nets a few minutes from the museum, where old nets are already at rest. If you wonder which ones still work, smell them.',
      },
    ],
    relatedPeople: [
      {
        name: 'Tsar Boris III',
        role: 'Ruler of Bulgaria (1918–1943)',
        connection: 'The town got the name Tsarevo in his time.',
      },
      {
        name: 'Ivan Michurin',
        role: 'Russian fruit grower and plant breeder (1855–1935)',
        connection: 'He never came here, but for four decades the town bore his surname.',
      },
    ],
    nearbySites: [
      { name: 'The maritime section', distance: '0 m', description: 'Anchors, nets and amphorae' },
      {
        name: 'The fishing harbor',
        distance: '500 m',
        description: 'Come in the morning, when the boats return',
      },
    ],
    nearbyAttractions: [
      { distance: '23 km', description: 'Stones that look at the sun' },
      { distance: '25 km', description: 'A river with lilies' },
      { distance: '39 km', description: 'The freedom of Strandzha set out from there' },
    ],
    restaurants: [
      { name: 'The Mackerel with a Plan Restaurant', description: 'Fish salad and lemon' },
      { name: 'The Net Catches No Signal, eatery', description: 'Dinner with conversation' },
      { name: 'The Third Name Café', description: 'Coffee that knows every street' },
      { name: 'The Boat by the Pillow Guesthouse', distance: '400 m', description: 'You can hear the sea' },
    ],
    mission: {
      title: 'Mission: One Town, Three Postmarks',
      description: 'Discover what remains when the name changes.',
      tasks: [
        { text: 'Write to a friend "Greetings from Michurin!" and see whether they guess where you are' },
        { text: 'Photograph the boats in the bay' },
        { text: "Find an inscription with one of the town's old names" },
        {
          text: 'Answer: what was Tsarevo called before 1934?',
          quizQuestion: 'What was Tsarevo called before 1934?',
          quizAnswer: 'Vasiliko',
          quizHint: 'It begins like the name Vasil.',
        },
      ],
      reward: { badge: 'Three Names', title: 'Fisherman in Words' },
    },
    funFact:
      '"Vasiliko" is Greek for royal, and so is "Tsarevo" in Bulgarian. In 1934 the town changed its name and in fact only translated it.',
    quiz: { answers: ['Agathopolis', '', 'Urdoviza', 'Anchialos'] },
  },
  gallery: [
    { caption: 'A fishing boat in the bay of Tsarevo' },
    { caption: 'An amphora from the days when ships sought a quiet bay' },
    { caption: 'A costume from Strandzha, kept in a family chest' },
  ],
};
