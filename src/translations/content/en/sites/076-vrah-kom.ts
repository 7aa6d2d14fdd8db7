import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'The longest walking trail across the Balkan Mountains starts at Mount Kom and ends all the way at Cape Emine on the Black Sea. The peak is 2,016 meters high, bare, grassy and generous with views of Serbia, Vitosha and the Danubian Plain. Ivan Vazov climbed it while he served in Berkovitsa and wrote a poem about the view, which people recite on the very summit.',
    workingHours: 'Open all year (May–October for the climb)',
    admission: 'Free',
    tips: 'From Kom Hut to the top it is about 2 hours. If you walk the whole route to the sea, take a pebble from here and throw it into the water at Emine.',
  },
  content: {
    heroSubtitle: 'The first step to the sea',
    fullDescription:
      'On Kom people do something strange: they look east, where the sea is, and start walking. The trail along the ridge of the Balkan Mountains to Cape Emine begins here. If that sounds a bit much, the peak is also wonderful as the end of a walk. The grass is soft, the wind is determined, and with a little luck you see half of northwestern Bulgaria and a piece of Serbia.',
    history: [
      {
        title: 'A judge taking a break',
        text: 'Ivan Vazov came to Berkovitsa as a young judge. The cases were not cheerful, and his ailing lungs needed clean air. The mountain helped with both. After his climb he wrote "On Kom."',
      },
      {
        title: 'A flock with a view',
        year: '19th century',
        text: "Long before the hikers, shepherds climbed up here. They knew where the water was, where the fog came from and which sheep would cause trouble. Some of today's trails are in fact theirs.",
      },
      {
        title: 'To the Black Sea',
        text: "Pavel Deliradev and his companions set out from Kom and a few weeks later reached Emine. The maps were approximate, and the shoes were tired halfway. So Bulgaria's longest mountain trek was born.",
      },
      {
        title: 'A pebble for the sea',
        year: 'Today',
        text: 'There is a custom: you take a pebble from Kom, carry it over six hundred kilometers and throw it into the water. We recommend a small pebble.',
      },
    ],
    relatedPeople: [
      {
        role: 'Writer (1850–1921)',
        connection: 'He served as a judge in Berkovitsa, climbed the peak and devoted a poem to it.',
      },
      {
        name: 'Pavel Deliradev',
        role: 'Traveler and local historian (1879–1957)',
        connection: 'Among the first to walk the ridge of the Balkan Mountains from Kom to the sea.',
      },
    ],
    nearbySites: [
      { name: 'The ridge', distance: '0 m', description: 'Grass, sky and a trail to the east' },
      { name: 'Kom Hut', distance: '5 km', description: 'The last tea before the peak' },
    ],
    nearbyAttractions: [
      { distance: '12 km', description: 'The home of the judge who preferred poems' },
      { description: 'Pots and rugs in an old house' },
      {
        name: 'Petrohan Pass',
        distance: '15 km',
        description: 'Bends and forests between Sofia and the Danube',
      },
    ],
    restaurants: [
      {
        name: 'Six Hundred Kilometers Hungry Eatery',
        description: 'Lentils, white cheese and double bread',
      },
      {
        name: 'The Judge Adjourned the Case, tavern',
        description: 'Berkovitsa clay-pot stew and raspberries',
      },
      { name: 'The First Step Teahouse', description: 'Rose-hip tea for beginners' },
      { name: 'The Backpack by the Door Hut', description: 'Bunk beds and early birds' },
      { name: 'The Pebble in the Pocket Hotel', description: 'A hot bath and towels for two' },
    ],
    mission: {
      title: 'Mission: A Smell of the Sea at 2,016 Meters',
      description: 'Take at least the first step of the longest trek.',
      tasks: [
        { text: 'Stand on the summit and find which way is east' },
        { text: 'Photograph the sign or the pyramid on the summit' },
        { text: 'Take twenty steps east along the trail and say "To the sea!"' },
        {
          text: 'Answer: to which cape does the trail lead?',
          quizQuestion: 'To which cape on the sea does the trail from Kom lead?',
          quizAnswer: 'Emine',
          quizHint: "It begins with E and looks like a woman's name.",
        },
      ],
      reward: { badge: 'First Step', title: 'Bound for Emine' },
    },
    funFact:
      'The trek from Kom to Emine takes between two and four weeks. Whoever walks all of it climbs more than two Everests put on top of each other.',
    quiz: { answers: ['', 'Shabla', 'Maslen Nos'] },
  },
  gallery: [
    { caption: 'Mount Kom, where the road to the sea begins' },
    { caption: 'Sheep below the peak, where the paths were theirs first' },
    { caption: 'A hut for hikers on their way from Kom to Emine' },
  ],
};
