import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Two deities guard the town that is now called Montana: Diana and Apollo, whose sanctuary stood by the spring below the fortress. The museum has gathered its stones, with requests, thanks and the names of soldiers who came from the other end of the empire. One inscription even tells of a hunt for bears and bison for the shows in Rome. After the Romans come old Kutlovitsa and the town with all its later names.',
    admission: '4 leva (€2)',
  },
  content: {
    heroSubtitle: 'Letters to Diana, carved in stone',
    fullDescription:
      "Here people didn't whisper their wishes, they carved them. Soldiers, slaves and governors asked Diana and Apollo for health, victory, good hunting. The stones have survived, those who prayed have not. Walk among them as you would among letter boxes. One of the letters tells how they caught live bears in the forest.",
    history: [
      {
        title: 'The town called "Mountain"',
        year: '2nd century',
        text: 'The Romans simply called the little town "Mountain." By the spring they put a sanctuary, and above it a fortress. The water served both gods and tired feet.',
      },
      {
        title: 'The market of Kutlovitsa',
        year: '15th–19th century',
        text: 'The town changed its name and its masters, but the market stayed. The old marbles went into fences, and no one read them.',
      },
      {
        title: 'The stones come home',
        text: 'Archaeologists discovered the sanctuary and set the dedications in order. Suddenly it turned out that people with names from three continents had lived here.',
      },
    ],
    relatedPeople: [
      {
        name: 'Tiberius Claudius Ulpianus',
        role: 'Roman commander (2nd century)',
        connection: 'He gave the order to catch bears. The stone remembers him.',
      },
    ],
    nearbySites: [
      { name: 'The yard of inscriptions', distance: '0 m', description: 'Stone mail for a goddess' },
      { name: 'The ancient fortress', distance: '1 km', description: 'From there you see the whole town' },
    ],
    nearbyAttractions: [
      { distance: '26 km', description: 'A hearth and colorful dishes' },
      { distance: '30 km', description: 'A monastery that has burned and risen again' },
    ],
    restaurants: [
      {
        name: 'Diana Is Late from the Hunt, eatery',
        description: 'Game only in the picture, veal on the plate',
      },
      {
        name: 'The Bear Got Away, grill',
        distance: '250 m',
        description: 'Thank goodness. Have a kebapche (grilled minced-meat roll)',
      },
      { name: 'Apollo After Rehearsal Café', description: 'Tables in the sun' },
      {
        name: 'The Three Names Ago Hotel',
        distance: '600 m',
        description: 'The keys are signed with numbers only',
      },
    ],
    mission: {
      title: 'Mission: A Wish to the Stone',
      description: 'The gods are retired, but the address is still there.',
      tasks: [
        { text: 'Discover an inscription with a name you could pronounce' },
        { text: 'Photograph a stone slab with Latin letters' },
        { text: 'Make up a wish of five words that is worth carving' },
        {
          text: 'Find out where the bears were sent',
          quizQuestion: 'What were live bears and bison caught for near Montana?',
          quizAnswer: 'For the shows in Rome',
          quizHint: "There's a Colosseum there.",
        },
      ],
      reward: { badge: 'Stone Postman', title: 'Friend of Diana' },
    },
    funFact:
      'The inscription about the hunt is from AD 147. Soldiers and sailors combed the forests and caught animals without killing them. Nowhere does it say what the bear thought on the way to Rome.',
    quiz: { answers: ['', 'For work in the fields', 'As a gift for Diana', 'For a zoo'] },
  },
  gallery: [
    { caption: 'A marble relief of the gods to whom the town prayed' },
    { caption: 'A bear: one inscription tells of catching bears alive' },
    { caption: 'The walls of the ancient fortress above the town' },
  ],
};
