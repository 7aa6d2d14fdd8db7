import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "Cacti taller than a person grow in the open above the sea in Balchik, as if someone had mixed up the continents. The garden belongs to Sofia University and has spread over the terraces around Queen Marie's palace since 1955. It has more than three thousand kinds of plants, paths with roses, a water garden and old trees brought from distant lands. In May the tulips and irises bloom, and in autumn the paths turn gold.",
    workingHours: '08:00–20:00 (summer), 08:30–17:00 (winter)',
    admission: 'Included in the Palace ticket',
  },
  content: {
    heroSubtitle: 'Cacti with a better view than yours',
    fullDescription:
      'Here you can cross four continents without showing a passport. Mexico is on the sunny terrace, China in the shade, and the Mediterranean scents the steps. The signs have Latin names, but the plants don\'t mind if you call one "the thing with the tail." Just don\'t ask the cactus with your finger.',
    history: [
      {
        title: 'First come the roses',
        year: 'The 1920s',
        text: 'When Queen Marie was arranging her summer home, lilies, roses and trees were planted on the terraces. The gardeners turned a dry shore into green rooms with fountains and shade.',
      },
      {
        title: 'A university in the open air',
        text: 'Academician Daki Yordanov created a botanical garden of Sofia University here. Scientists needed a warm shore where southern plants could live through the winter.',
      },
      {
        title: 'The prickly company',
        text: 'The cactus collection grew into one of the largest outdoor ones in Europe. There are balls, candles and cushions no one would care to sit on.',
      },
      {
        title: 'The tree from the fossils',
        text: 'Scientists first knew the dawn redwood from imprints and thought it extinct. Then living trees were found in China. Their relatives grow in Balchik, soft, green and clearly disagreeing with the diagnosis.',
      },
      {
        title: 'Work for four seasons',
        year: 'Today',
        text: 'The gardeners prune, replant, count seeds and swap them with colleagues around the world. The bees do the rest. Which month is loveliest depends on which of them you ask.',
      },
    ],
    relatedPeople: [
      {
        name: 'Daki Yordanov',
        role: 'Botanist (1893–1978)',
        connection:
          'He created the garden and convinced others too that the shore of Balchik can shelter the whole world.',
      },
      {
        name: 'Queen Marie',
        role: 'Queen of Romania (1875–1938)',
        connection: 'The first gardens on the terraces were hers.',
      },
    ],
    nearbySites: [
      { name: 'The cacti', distance: '100 m', description: 'Look with your eyes, not your hands' },
      { name: 'The clay jars', distance: '200 m', description: 'Each could hide a child' },
    ],
    nearbyAttractions: [
      { distance: '150 m', description: 'The villa with the minaret' },
      { distance: '21 km', description: 'A town of treasures and sea snails' },
      { distance: '23 km', description: 'Hermits in the forest' },
    ],
    restaurants: [
      { name: 'The Lily on a Diet Restaurant', description: 'Salads in which everything can be eaten' },
      { name: 'The Thorn with Vanilla Pastry Shop', description: 'A cake that is soft inside' },
      { name: 'The Bee Keeps a Diary, teahouse', description: 'Linden and wild thyme tea' },
      {
        name: 'The Dreaming Watering Can Guesthouse',
        distance: '550 m',
        description: 'A yard with many flowerpots',
      },
    ],
    mission: {
      title: 'Mission: Four Continents on Foot',
      description: 'Find the travelers who have never walked.',
      tasks: [
        { text: 'Choose three plants and read where they come from' },
        { text: 'Photograph a big cactus' },
        { text: 'Find a scented flower and guess what it smells like, without picking it' },
        {
          text: 'Answer: which plant has spines instead of leaves?',
          quizQuestion: 'Which plant in the garden has spines instead of leaves and keeps water in its stem?',
          quizAnswer: 'A cactus',
          quizHint: 'In cowboy movies it grows by the road.',
        },
      ],
      reward: { badge: 'Green Passport', title: 'Friend of the Cacti' },
    },
    funFact:
      'The spines of a cactus are its leaves. That way it loses less water and protects itself from hungry animals.',
    quiz: { answers: ['A lotus', '', 'Ivy', 'A snowdrop'] },
  },
  gallery: [
    { caption: 'Cacti under the open sky near Balchik' },
    { caption: 'A rose that has invited all the bees' },
    { caption: 'Water lilies in the quiet pond of the garden' },
  ],
};
