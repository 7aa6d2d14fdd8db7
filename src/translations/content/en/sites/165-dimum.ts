import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Near Belene, on the bank of the Danube, the Romans kept a small fort and customs house called Dimum. Here duty was paid on everything that crossed the border, and the officials wrote down the goods no less carefully than those of today. The digs have shown walls, seals and coins of people from all over the empire. Grass grows over the walls, and opposite lies Persin Island with its birds.',
    workingHours: 'Open all year',
    admission: 'Free',
    tips: 'You can walk around the uncovered part in a quarter of an hour. Combine it with Persina Nature Park, where Dalmatian pelicans nest in spring.',
  },
  content: {
    heroSubtitle: 'A customs house where people still stop',
    fullDescription:
      "On the bank of the Danube at Belene a Roman official once counted amphorae, slaves, honey and grain. Every boat paid. Today all you pay is a little attention: a low wall, a stone floor, a view of an island with pelicans. In a quarter of an hour you'll have walked around everything. After that you'll still want to look at the water.",
    history: [
      {
        title: 'The Dimensi',
        year: 'Before Rome',
        text: 'Along the bank lived people whose name would remain in that of the fort. They fished, grazed horses and knew every shallow.',
      },
      {
        title: 'The border of the empire',
        year: '1st–4th century',
        text: 'A troop of horsemen guarded the customs house. Costly goods for the army came in through it, and grain from the plain went out to the rest of the world. The officials wrote down both.',
      },
      {
        title: 'Spades and pelicans',
        year: '21st century',
        text: 'The digs show walls, seals and coins from distant places. Across the water, on Persin Island, the Dalmatian pelicans are coming back. They do not declare their fish.',
      },
    ],
    relatedPeople: [
      {
        name: 'The customs officer of Dimum',
        role: 'Servant of Rome',
        connection: 'His handwriting has not survived. His suspicion surely has.',
      },
    ],
    nearbySites: [
      { name: 'The wall of the fort', distance: '0 m', description: 'A low wall with a high office' },
      { name: 'Persin Island', distance: '1 km', description: 'Marshes, birds and forbidden paths' },
    ],
    nearbyAttractions: [
      { distance: '23 km', description: 'The house of the Lucky One' },
      { name: 'The bank of the Danube', distance: '200 m', description: 'The sandy shallows change places' },
    ],
    restaurants: [
      { name: 'Nothing to Declare Eatery', description: 'Zander, fried golden' },
      { name: 'The Duty on Hot Pepper Tavern', distance: '600 m', description: 'Danube fish soup' },
      { name: 'The Stamp on the Foam Café', description: 'Strong, short, Roman' },
      { name: 'The Pelican with Luggage Hotel', description: 'Rooms facing the river and a long sunset' },
    ],
    mission: {
      title: 'Mission: Anything to Declare?',
      description: 'Open your backpack. The empire wants to know.',
      tasks: [
        { text: 'Announce which goods you would charge duty on' },
        { text: 'Photograph the wall together with the Danube' },
        { text: 'Find a bird that crosses the border without paying' },
        {
          text: 'Say what people paid for here',
          quizQuestion: 'What did the Roman officials collect at Dimum?',
          quizAnswer: 'Duty on goods',
          quizHint: 'It still exists, at airports.',
        },
      ],
      reward: { badge: 'Honest Smuggler', title: 'Scribe on the Border' },
    },
    funFact:
      'A merchant paid part of the price on every item. So some boats traveled at night, without a lantern and with a very quiet passenger. Smuggling is almost as old as customs.',
    quiz: { answers: ['Water for the Roman baths', 'Horses for the army', '', 'Fish for the palace'] },
  },
  gallery: [
    { caption: 'The remains of the Dimum fort above the Danube' },
    { caption: 'A pelican from Persin Island, a guest who pays no duty' },
    { caption: 'An amphora: the customs man counted every one ashore' },
    { caption: 'A boat on the Danube, the border of an empire' },
  ],
};
