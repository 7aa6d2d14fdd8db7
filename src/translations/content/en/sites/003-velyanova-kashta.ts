import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'A craftsman in love painted the walls of this house. The woodcarver Velyan Ognev came to Bansko to decorate Holy Trinity Church, and the story goes that he was given the house in thanks. In the Blue Room he painted for his wife cities, columns and flowers such as she had never seen. From outside the house is still an 18th-century Bansko fortress, with thick walls and a hiding place.',
    admission: '3 leva (€1.50)',
    tips: 'Look up at the ceiling of the Blue Room too. Then go to Holy Trinity and recognize the same hand in the carving of the iconostasis.',
  },
  content: {
    heroSubtitle: 'A fortress house with a painted sky',
    fullDescription:
      "From outside Velyan's House is all seriousness: thick walls, small windows, a heavy gate. Inside, the walls seem to vanish: Master Velyan Ognev, woodcarver and painter, covered them with columns, birds and cities such as Bansko had never seen. That was the age too: wary of the street and generous to its own.",
    history: [
      {
        title: 'Walls for troubled times',
        year: '18th century',
        text: 'Bansko houses of that time were small fortresses. The stone ground floor guarded the goods and the people, the windows had bars, and the hiding place had an exit of its own. Upstairs, on the veranda, life was in full swing.',
      },
      {
        title: 'The master from Debar country',
        year: '19th century',
        text: 'Velyan Ognev came from a region famous for its woodcarvers to work in the new church. He liked the town, the town liked him, and so a temporary job became a life.',
      },
      {
        title: 'The room where it is always summer',
        text: 'In the finest room he painted curtains that cannot be drawn and windows that cannot be opened. They say it was a gift to his wife. The paints are mineral, which is why they still glow.',
      },
      {
        title: 'How a household was arranged',
        text: 'Everything turned around the hearth: cooking, weaving, visiting and sleep. Built-in cupboards hid the bedding by day, and the low table gathered the whole family on the floor, at one level.',
      },
      {
        title: 'The house receives guests',
        year: 'Today',
        text: 'The house is a museum and a cultural monument. It is at its best in the morning, when the sun reaches the murals and for a few minutes you cannot tell the painted from the real.',
      },
    ],
    relatedPeople: [
      {
        name: 'Velyan Ognev',
        role: 'Woodcarver and painter (19th century)',
        connection:
          'He lived in this house and decorated it with his own hands. The carving in Holy Trinity Church is his too.',
      },
      {
        name: 'Dimitar Molerov',
        role: 'Icon painter from Bansko (19th century)',
        connection:
          'He worked beside Velyan in the church. With brushes and chisels the two of them argued over who decorated better.',
      },
    ],
    nearbySites: [
      { distance: '100 m', description: 'The house of the teacher with the globe' },
      { distance: '150 m', description: "Home to Master Velyan's carving" },
      { distance: '200 m', description: 'Icons by his neighbors in the trade' },
    ],
    nearbyAttractions: [
      { name: 'The old streets of Bansko', distance: '0 m', description: 'High walls, stone and fountains' },
      { name: 'Glazne River', distance: '500 m', description: 'Cold water straight from Pirin' },
      { distance: '20 km', description: 'A small church with a big riddle in its frescoes' },
    ],
    restaurants: [
      {
        name: "The Dragon's Spoon Tavern",
        description: "Kapama (slow-cooked meat) by someone's grandma's recipe",
      },
      { name: 'The Three Phantoms Eatery', description: 'Tables under an old vine' },
      { name: 'The Cinnamon Cloud Pastry Shop', description: 'Blueberry preserve with a glass of water' },
      { name: 'The Fairy Froth Café', description: 'Hot chocolate for cold fingers' },
      {
        name: 'The Sleeping Fur Hat Hotel',
        distance: '400 m',
        description: 'Rooms with floors that smell of pine',
      },
      { name: "The Bear's Yawn Hotel", distance: '700 m', description: 'Breakfast is served till late' },
    ],
    mission: {
      title: 'Mission: The Secret of the Walls',
      description: 'Find out what is real and what is painted.',
      tasks: [
        { text: 'Enter the painted room and count the painted columns' },
        { text: 'Photograph the gate or the stone wall of the house' },
        { text: 'Find the place where the family hid in danger' },
        {
          text: 'Answer: what color is the famous room?',
          quizQuestion: "Which color gives its name to the most famous room in Velyan's House?",
          quizAnswer: 'Blue',
          quizHint: 'Look up on a clear day.',
        },
      ],
      reward: { badge: "Master's Brush", title: 'Guest of Master Velyan' },
    },
    funFact:
      'On the walls are painted columns, curtains and whole cities that never existed. They say the master decorated the room out of love for his wife.',
    quiz: { answers: ['Gold', 'Pink', '', 'Green'] },
  },
  gallery: [
    { caption: "Velyan's House, as the street sees it" },
    { caption: 'The heavy wooden gate to the yard' },
    { caption: 'Painted columns and birds on the walls' },
    { caption: 'A hearth with copper pots in the big room' },
    { caption: 'Carved cupboards from floor to ceiling' },
    { caption: 'The stone yard in the early morning' },
  ],
};
