import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "Near Popovo the Romans built a fortress with high towers, and that is where the town's museum begins. It's known as Kovachevsko Kale and has yielded coins, weapons, jewelry and tools from several centuries. Then come the costumes of the Kapantsi and of settlers, crafts, and rooms from the early 20th century, when the railway changed the town.",
    workingHours: 'Mon–Fri 09:00–18:00, Sat–Sun 10:00–18:00',
    admission: '5.87 leva (€3) / 3.91 leva (€2) reduced / children under 7 free',
    tips: "Combine the museum with Kovachevsko Kale, about 6 km from town, where some of the walls and towers have been restored. Come on a weekday, when there's someone to tell you the stories.",
  },
  content: {
    heroSubtitle: 'A fortress, a train and a Kapantsi apron',
    fullDescription:
      "Popovo owes a lot to a railway station, but its history doesn't start on the platform. Nearby the Romans raised a fortress with thick towers, and the Kapantsi wore aprons on which hardly a pattern repeats. The museum has both. On the way out you understand why some towns aren't in the textbook: they're too busy living.",
    history: [
      {
        title: 'Towers by an old road',
        year: '4th century',
        text: "The Romans built a fortified town near today's Kovachevets. They guarded the road and their stores. People from the area brought grain, and soon the fortress was a place not only for guarding but also for shopping.",
      },
      {
        title: 'The Kapantsi and other neighbors',
        text: 'These parts are home to the Kapantsi, known for their colorful costumes and customs of their own. Gradually settlers came from the Balkan Mountains and elsewhere. At the market people haggled in five dialects and understood each other in one.',
      },
      {
        title: 'The town turns toward the rails',
        text: 'The railway between Sofia and Varna passed through Popovo. Merchants no longer asked whether the road was muddy but when the train was due. Warehouses, mills and restaurants appeared along the line.',
      },
      {
        title: 'A spade by the tower',
        year: '20th–21st century',
        text: 'Archaeologists explored Kovachevsko Kale and found coins, weapons, tools and jewelry. Some of the walls have been restored.',
      },
    ],
    relatedPeople: [
      {
        name: 'The Kapantsi',
        role: 'People of the Razgrad and Popovo regions',
        connection:
          'They keep their dances, embroidery and customs alive. Some of their old clothes can be seen in the museum.',
      },
    ],
    nearbySites: [
      {
        name: 'The Kapantsi costumes',
        distance: '0 m',
        description: 'A pattern that calls for a patient eye',
      },
      { name: 'The station', distance: '800 m', description: 'The place where the new town set out from' },
    ],
    nearbyAttractions: [
      { name: 'Kovachevsko Kale', distance: '6 km', description: 'Restored towers in the middle of a field' },
      { distance: '46 km', description: 'A boyar town of stone' },
      { distance: '57 km', description: 'Frescoes in the rock' },
    ],
    restaurants: [
      {
        name: 'The Track Four Eatery',
        distance: '400 m',
        description: 'Stew, gyuvech (clay-pot stew) and a quick lunch',
      },
      { name: 'The Tower Sneezed, tavern', description: 'Fried peppers and katak (thick salted yogurt)' },
      { name: 'The Glazed Apron Pastry Shop', description: 'Cookies patterned from edge to edge' },
      {
        name: 'The Clatter in the Distance Hotel',
        distance: '700 m',
        description: 'Good windows and a station nearby',
      },
    ],
    mission: {
      title: 'Mission: A Train to the 4th Century',
      description: 'Find things that arrived without a ticket.',
      tasks: [
        { text: 'Find a Roman coin or tool and decide what you would use it for' },
        { text: 'Photograph the museum building' },
        { text: 'Choose the embroidery on one costume and remember three of its colors' },
        {
          text: 'Answer: what is the fortress near the town called?',
          quizQuestion: 'What is the Roman fortress near Popovo called?',
          quizAnswer: 'Kovachevsko Kale',
          quizHint: 'The first word comes from kovach, the Bulgarian for a blacksmith.',
        },
      ],
      reward: { badge: 'Kapantsi Pattern', title: 'Traveler from Popovo' },
    },
    funFact:
      'The word "kale" means a fortress in Turkish. So there are kales in Bulgaria even where nobody remembers either the battle or the winner.',
    quiz: { answers: ['Ovech', '', '', 'The Kale'] },
  },
  gallery: [
    { caption: 'A pot of coins from the museum in Popovo' },
    { caption: 'A Kapantsi costume whose patterns hardly ever repeat' },
    { caption: 'The walls of Kovachevsko Kale, raised by the Romans' },
  ],
};
