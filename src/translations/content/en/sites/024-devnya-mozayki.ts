import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Medusa the Gorgon looks up at you from the floor, and the snakes in her hair are made of stones no bigger than a fingernail. The museum in Devnya was built right above the Roman house whose mosaics it shows. It stood in Marcianopolis, a city that Emperor Trajan named after his sister Marciana. Beside Medusa are Zeus and Antiope, Ganymede with the eagle and braids of red, white and gray in which the eye gets lost.',
    workingHours: 'Summer: 09:00–17:00 (daily), Winter: 09:00–17:00 (Mon–Fri)',
    admission: '6 leva (€3) / 3 leva (€1.50) pupils',
    tips: "Look at the mosaics from the upper walkway: that's where the pictures come together best. Nearby are the karst springs that feed the Devnya River.",
  },
  content: {
    heroSubtitle: 'Carpets that need no beating',
    fullDescription:
      'A floor of hundreds of thousands of little stones, and on it barefoot Roman children who never wore it out with their socks. The house has vanished, but the floor lies where it was and still tells myths. Go around once from above and once up close: first you see the picture, then the patience.',
    history: [
      {
        title: 'A city for a sister',
        year: '2nd century',
        text: 'Emperor Trajan founded Marcianopolis by plentiful springs. It soon became a hub of the roads between the Danube and the sea, with an amphitheater, warehouses and many people who liked their comforts at home.',
      },
      {
        title: 'A rich man orders a floor',
        year: '3rd–4th century',
        text: 'The owner hired craftsmen who mixed marble, clay and colored glass. Every little stone was cut by hand. One braid in a corner may have taken longer than the whole roof.',
      },
      {
        title: 'The emperor winters here',
        text: 'While he fought the Goths, Valens spent his winters in Marcianopolis. For a few seasons the city by Devnya in effect governed half the Roman Empire.',
      },
      {
        title: 'A pot for a hundred thousand coins',
        text: 'Digging in Devnya brought to light one of the largest hoards of silver Roman coins in the world. The owner clearly meant to be back soon. He is about seventeen centuries late.',
      },
      {
        title: 'The museum comes to the mosaic',
        text: 'The archaeologists decided not to move the finest floors but to put up a building over them. So Medusa saw the light again without moving a centimeter.',
      },
    ],
    relatedPeople: [
      {
        name: 'Ulpia Marciana',
        role: 'Sister of Emperor Trajan (1st–2nd century)',
        connection:
          'The city bears her name. The story goes that a maid of hers dropped a golden vessel in the spring, and it floated up by itself.',
      },
      {
        name: 'Emperor Valens',
        role: 'Ruler of the Eastern Roman Empire (364–378)',
        connection: 'He spent the winters of his war with the Goths here.',
      },
    ],
    nearbySites: [
      {
        name: 'Medusa the Gorgon',
        distance: '0 m',
        description: 'Look at her calmly: she no longer turns anyone to stone',
      },
      {
        name: 'The Devnya springs',
        distance: '1 km',
        description: 'The water that made the city settle here',
      },
    ],
    nearbyAttractions: [
      { distance: '14 km', description: 'A fortress with a bridge over a chasm' },
      { distance: '16 km', description: 'A stone forest in the sand' },
      { distance: '38 km', description: 'The gold of the oldest metalworker' },
    ],
    restaurants: [
      { name: 'The Pebble in the Shoe Restaurant', description: 'Pizza in four colors' },
      { name: "Medusa at the Hairdresser's Eatery", description: 'Spaghetti, naturally' },
      { name: 'The Hundred Thousand in Small Change Café', description: 'They do give change' },
      { name: 'The Bubbling Spring Guesthouse', description: 'A quiet room by the water' },
    ],
    mission: {
      title: 'Mission: Piece by Piece',
      description: 'Put together a story from the floor of a Roman house.',
      tasks: [
        { text: 'Stand on the upper walkway and find an animal in the mosaic' },
        { text: 'Photograph a mosaic without flash' },
        { text: 'Choose a square the size of your palm and count its colors without touching it' },
        {
          text: 'Answer: whose hair is made of snakes?',
          quizQuestion: 'Which woman with snakes for hair looks out of the mosaic in Devnya?',
          quizAnswer: 'Medusa',
          quizHint: 'In many languages a sea animal has the same name.',
        },
      ],
      reward: { badge: 'A Thousand Little Stones', title: 'Guest of Marcianopolis' },
    },
    funFact:
      "The ancients believed that Medusa's face frightened evil away. The owner put her in his finest room: a beautiful, expensive alarm system with no monthly fee.",
    quiz: { answers: ['', 'Circe', 'Aphrodite', 'Artemis'] },
  },
  gallery: [
    { caption: 'Medusa looks up from the floor of the Roman house in Devnya' },
    { caption: 'A bird of little stones, laid one by one' },
    { caption: 'A pot of Roman coins that nobody came back for' },
  ],
};
