import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'In the 1920s Queen Marie of Romania chose the steep shore of Balchik for her summer retreat. Instead of a palace she built a white villa with a minaret and called it the Quiet Nest, and around it she arranged fountains, a chapel, a waterfall and stone terraces going down to the very sea. The queen wished her heart to remain here, and for a time it really did rest in the Stella Maris chapel.',
    workingHours: '08:00–20:00 (summer), 08:30–17:00 (winter)',
    admission: '10 leva (€5), 3 leva (€1.50) children',
    tips: 'Go in by the upper entrance and walk down: that way the waterfall and the sea come last. The botanical garden is in the same place, so allow 2–3 hours.',
  },
  content: {
    heroSubtitle: 'A queen chooses the quietest shore',
    fullDescription:
      "The stone steps go down to the sea but keep leading you astray: first a fountain, then a little bridge, then a bench you simply must sit on. That was the idea. Queen Marie didn't want a palace for parades, but a place where even a crown can be left on the peg. You'll get to the water, only later.",
    history: [
      {
        title: 'In love with the white cliffs',
        year: 'The 1920s',
        text: 'After the First World War Balchik was in Romania. Queen Marie came on a visit, saw the shore and decided to stay every summer. Her villa is not large, but every room looks for the sea.',
      },
      {
        title: 'A minaret, a cross and a sea window',
        text: 'The buildings mix Turkish bay windows, Balkan verandas, Roman columns and a Christian chapel. On paper it sounds like a quarrel. On the spot they all get along splendidly.',
      },
      {
        title: 'The star of the sea',
        text: 'The white chapel, Stella Maris, was finished. The queen, a granddaughter of Queen Victoria, chose a name every sailor understands: the star that guides you home.',
      },
      {
        title: 'The garden changes countries',
        text: "Southern Dobrudzha returned to Bulgaria by a treaty signed in Craiova, without a single shot. The queen's heart, kept in the chapel after her death, was taken to Romania.",
      },
      {
        title: 'The gate stays open',
        year: 'Today',
        text: 'Where once only invited guests came in, today children run on the steps and grandmothers know the flowers by name. However many people there are, you can always find an empty bench behind some bush.',
      },
    ],
    relatedPeople: [
      {
        name: 'Queen Marie',
        role: 'Queen of Romania (1875–1938)',
        connection:
          'She chose the place, built the villa and cared for the gardens. Besides a queen she was also a writer, of fairy tales and memoirs.',
      },
      {
        name: 'Jules Jany',
        role: 'Gardener from Switzerland (20th century)',
        connection: 'He turned the steep shore into a terraced garden.',
      },
    ],
    nearbySites: [
      { name: 'The waterfall', distance: '200 m', description: 'It appears around the bend, just in time' },
      { name: 'Stella Maris Chapel', distance: '250 m', description: 'White and small as a seashell' },
    ],
    nearbyAttractions: [
      { distance: '150 m', description: 'Cacti with a sea view' },
      { distance: '21 km', description: 'Gold jewelry from the sea fortress' },
      { distance: '35 km', description: 'The windiest walk around' },
    ],
    restaurants: [
      { name: 'The Crown on the Peg Restaurant', description: 'Homemade pasta and a sea breeze' },
      { name: 'The Royal Crumb Pastry Shop', description: 'Cake with roses, but no thorns' },
      { name: 'The Minaret at Teatime Café', description: 'A table under a vine' },
      {
        name: 'The Gardener Sleeps till Sunrise, hotel',
        distance: '500 m',
        description: 'A terrace above the white cliffs',
      },
    ],
    mission: {
      title: 'Mission: A Letter from the Quiet Nest',
      description: 'Find the way to the sea without taking the shortest one.',
      tasks: [
        { text: 'Go down the terraces and count the fountains on your way' },
        { text: 'Photograph the white villa with the minaret' },
        { text: 'Sit on a bench and make up the first sentence of a fairy tale' },
        {
          text: 'Answer: of which country was Marie the queen?',
          quizQuestion: 'Of which country was Marie, who built the palace in Balchik, the queen?',
          quizAnswer: 'Romania',
          quizHint: "Bulgaria's neighbor to the north, across the Danube.",
        },
      ],
      reward: { badge: 'Star of the Sea', title: 'Guest of the Queen' },
    },
    funFact:
      'In the garden there are stone thrones and crosses brought from afar. The queen collected antiquities the way others collect seashells: a pocketful from every journey.',
    quiz: { answers: ['', 'Italy', 'Greece', 'Serbia'] },
  },
  gallery: [
    { caption: 'The Quiet Nest, the summer villa of Queen Marie' },
    { caption: 'The white Stella Maris Chapel above the sea' },
    { caption: 'Cypresses on the terraces that go down to the shore' },
  ],
};
