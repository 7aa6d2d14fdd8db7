import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'The museum in Sandanski was built on top of its greatest find, an early Christian basilica with a mosaic floor. You see the mosaics where the craftsmen laid them fifteen centuries ago. Around them are marble tombstones with faces, names and whole families of the middle Struma, the land of the Thracian Maedi, the tribe with which Spartacus is linked too.',
    admission: '3 leva (€1.50)',
  },
  content: {
    heroSubtitle: 'A whole church sleeps under the museum',
    fullDescription:
      'Usually museums look for room for their mosaics. Here it was the other way around: the mosaics were in place already, and the museum came to them. While you look at them from above, families of the Struma look at you from marble slabs. Their names are carved with care, as if they had wanted you of all people to read them.',
    history: [
      {
        title: 'The land of the Maedi',
        year: '1st millennium BC',
        text: 'The Thracian tribe of the Maedi lived along the middle Struma and was known for brave warriors. The mountains served them as a home, a storehouse and a door that is easy to shut on foreign armies.',
      },
      {
        title: 'One against Rome',
        year: '73–71 BC',
        text: 'The gladiator Spartacus led a great slave uprising in Italy. The old authors call him a Thracian, and many link him with the Maedi. He never came home, but his home remembers him.',
      },
      {
        title: 'Families in marble',
        year: '2nd–3rd century',
        text: 'Rich and not so rich townspeople ordered tombstones with portraits. Father, mother and children stand side by side, as if having their picture taken. At the more affordable price the faces sometimes came out almost the same.',
      },
      {
        title: 'A mosaic for the first Christians',
        year: '4th–6th century',
        text: 'The floor of the big basilica is covered with birds, fish and patterns, and in the middle of them its builder boasts in Greek. Would you like to know who put up this splendid building? Bishop John, a sensible and wise man.',
      },
      {
        title: 'A building made to measure',
        text: 'When the church was found, they decided to keep it in place and built the museum above it. So the heaviest exhibit arrived first, and all the others had to adapt to it.',
      },
    ],
    relatedPeople: [
      {
        name: 'Spartacus',
        role: 'Gladiator and leader of an uprising (1st century BC)',
        connection:
          'He is thought to have been a Thracian of the Maedi, a tribe that lived along the middle Struma.',
      },
    ],
    nearbySites: [
      { name: 'The mosaic floor', distance: '0 m', description: 'Look at it from above, then from the side' },
      {
        name: 'The monument to Spartacus',
        distance: '1 km',
        description: 'A gladiator at the entrance to the town',
      },
    ],
    nearbyAttractions: [
      { distance: '50 m', description: 'Marble in the middle of a living town' },
      { distance: '17 km', description: 'A monastery by the sand pyramids' },
      { distance: '14 km', description: 'A merchant, a cellar and colored glass' },
    ],
    restaurants: [
      { name: 'Spartacus Eats with a Fork, restaurant', description: 'Dishes for strong people' },
      { name: 'The Marble Auntie Eatery', description: 'Salad and homemade lamb' },
      { name: 'The Family Portrait Café', description: 'A cake for three' },
      {
        name: 'The Thracian Goes to the Spa, hotel',
        distance: '700 m',
        description: 'No swords in the pool',
      },
    ],
    mission: {
      title: 'Mission: Faces of the Struma',
      description: 'Find the people who still want to meet you.',
      tasks: [
        { text: 'Find a family on a tombstone and count the faces' },
        { text: 'Photograph the entrance to the museum' },
        { text: 'Find the inscription in the mosaic where Bishop John boasts' },
        {
          text: 'Answer: which gladiator is linked with these parts?',
          quizQuestion: 'Which gladiator rose against Rome and is linked with these parts?',
          quizHint: 'Football teams bear his name.',
        },
      ],
      reward: { badge: 'Marble Greeting', title: 'Friend of the Maedi' },
    },
    funFact:
      'Many of the slabs show a horseman who seems to be riding into eternity. The Thracians honored him as a hero, and the stone gives him the longest gallop possible.',
    quiz: { answers: ['Caesar', 'Hannibal', 'Achilles'] },
  },
  gallery: [
    { caption: 'Spartacus, the gladiator who wanted freedom' },
    { caption: 'A marble slab from which the ancients still look at us' },
    { caption: 'An amphora from a rich house in the Struma valley' },
  ],
};
