import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'A few minutes from the port of Burgas, between lake and sea, the birds have their own station. The Poda protected area is small, but more than 260 species have been seen here: spoonbills, herons, cormorants, Dalmatian pelicans. The center has a terrace with a telescope that brings the nests right before your eyes, and a path with blinds goes around the reeds.',
    admission: '3 leva (€1.50)',
    tips: 'Bring binoculars and come early in the morning. In April, May and September migration is in full swing, and for the summer carry mosquito repellent.',
  },
  content: {
    heroSubtitle: 'An airport with no tickets and many beaks',
    fullDescription:
      "Trucks to the port pass quite close, while behind the reeds a spoonbill sifts its breakfast. Poda is a place where two very different Bulgarias put up with each other splendidly. From the terrace you see herons, cormorants and pelicans with no idea that they're looking at a big city.",
    history: [
      {
        title: 'Between the sea and the lake',
        year: 'Thousands of years',
        text: 'Salt and fresh water mix and create shallows full of food. That is why seabirds and marsh birds feed beside the same reeds.',
      },
      {
        title: 'The city comes closer',
        text: 'Burgas grew; a port, roads and warehouses were built. The old marshes melted away, and at Poda a patch of reeds was left. The birds that had no other address gathered in it.',
      },
      {
        title: 'A sign instead of a bulldozer',
        text: 'The area was protected after scientists found a mixed colony of herons and spoonbills here. Sometimes a whole kingdom of birds is saved by a head count, a few signatures and a little stubbornness.',
      },
      {
        title: 'A house with a telescope',
        year: 'The 1990s',
        text: 'The Bulgarian Society for the Protection of Birds built a visitor center. Its roof serves as a lookout: from there you see right into the nests without scaring anyone.',
      },
      {
        title: 'A sky with tails',
        year: 'Every autumn',
        text: 'Thousands of storks, pelicans and birds of prey pass along the Via Pontica. They use the warm air as an elevator and save their strength. From the terrace you sometimes see a whole merry-go-round of wings.',
      },
    ],
    relatedPeople: [
      {
        name: 'The ornithologists of Burgas',
        role: 'Researchers and guardians',
        connection:
          'They count the birds, band them and explain why a puddle can matter more than a parking lot.',
      },
    ],
    nearbySites: [
      {
        name: 'The terrace with the telescope',
        distance: '0 m',
        description: 'First find a pelican, then a ship',
      },
      { name: 'The path through the reeds', distance: '100 m', description: 'Wooden blinds and quiet steps' },
    ],
    nearbyAttractions: [
      { distance: '7.4 km', description: 'A big church in the center of the city' },
      { distance: '25 km', description: 'An ancient city by the harbor' },
      { description: 'Even more birds, even more salt' },
    ],
    restaurants: [
      { name: 'The Pelican with a Bag Café', description: 'Sandwiches for the road' },
      { name: "The Heron Doesn't Share, eatery", description: 'A portion for each' },
      { name: 'The Drinking Reed Restaurant', description: 'Fish and lemonade' },
      { name: 'The Twelve Hours to Africa Hotel', distance: '6 km', description: 'For people without wings' },
    ],
    mission: {
      title: 'Mission: A Station for Birds',
      description: 'Find out who is arriving, who is leaving and who is only washing.',
      tasks: [
        { text: 'Look through a telescope or binoculars and describe one bird' },
        { text: 'Photograph the reeds and the water from the terrace' },
        { text: 'Find a bird looking for food and show with your hand how it does it' },
        {
          text: 'Answer: whose beak looks like a spoon?',
          quizQuestion: 'Which white bird at Poda has a beak like a spoon?',
          quizAnswer: 'A spoonbill',
          quizHint: 'Its name is half cutlery.',
        },
      ],
      reward: { badge: 'Bird Ticket', title: 'Master of the Bird Station' },
    },
    funFact:
      'At Poda cormorants build their nests on old power poles. They no longer need the wires, but the view is clearly worth the height.',
    quiz: { answers: ['', 'A flamingo', 'A white stork', 'A gull'] },
  },
  gallery: [
    { caption: 'The lookout terrace of the Poda center' },
    { caption: 'Cormorants on the old power poles' },
    { caption: 'A spoonbill looking for food in the shallows' },
    { caption: 'A Dalmatian pelican in the lagoon by Burgas' },
    { caption: 'A path through the reeds of the protected area' },
    { caption: 'A telescope with a view of the bird colonies' },
  ],
};
