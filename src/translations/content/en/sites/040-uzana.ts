import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'The middle of Bulgaria has to be somewhere, and measurements put it at Uzana, among the meadows above Gabrovo. A marker shows the point, and around it are forests, blueberries and one of the widest open places in the Balkan Mountains. In winter people ski here; in summer they lie in the grass and argue whether the center is right under their feet or one step to the side.',
    workingHours: 'Open all year',
    admission: 'Free',
    tips: 'Uzana is about 20 km from Gabrovo, over 1,200 m up, so bring something warm even in summer. Marked trails lead from here to Shipka.',
  },
  content: {
    heroSubtitle: 'The middle of everything Bulgarian',
    fullDescription:
      "Stand by the marker at Uzana, and for a moment you are in the center of a whole country. There's nothing solemn around, and that is the beauty of it: grass, blueberries, wind and a few cows that are in the center too. In winter the meadows become ski runs, and in summer the biggest picnic blanket in the Balkan Mountains.",
    history: [
      {
        title: 'Pastures for the flocks',
        year: '19th century',
        text: 'With its wide meadows Uzana was a summer house for thousands of sheep. The shepherds went down to Gabrovo with cheese and came back with new fur hats.',
      },
      {
        title: 'The measuring',
        text: 'Scientists calculated where the middle of the country would fall. The numbers led them here, into the grass. All that was left was to put up a marker, so that everyone after them would have something to be photographed with.',
      },
      {
        title: 'Sleds, skis and guitars',
        year: 'Today',
        text: 'In winter children learn to ski here, and in summer there are sometimes concerts on the meadow, and the audience sleeps in tents.',
      },
    ],
    relatedPeople: [
      {
        name: 'A shepherd from Gabrovo',
        role: 'Master of the meadows (19th century)',
        connection: 'He knew without any instruments that there is no better middle.',
      },
    ],
    nearbySites: [
      {
        name: 'The marker of the center',
        distance: '0 m',
        description: 'The picture everyone takes with arms spread wide',
      },
      {
        name: 'The meadows',
        distance: '100 m',
        description: 'Wide enough to make you forget the parking lot',
      },
    ],
    nearbyAttractions: [
      { distance: '9 km', description: 'The ridge leads straight to Shipka' },
      { distance: '12 km', description: 'Water that turns everything' },
      { name: 'The blueberry slopes', distance: '2 km', description: 'In July your fingers stay blue' },
    ],
    restaurants: [
      { name: 'The Hungry Compass Hut', distance: '300 m', description: 'Bean soup and warm bread' },
      { name: 'The Navel of the Map Grill', description: 'Everything is cut in equal parts' },
      { name: 'Nowhere Is Far, teahouse', description: 'Blueberry tea' },
      {
        name: 'Same from Everywhere Hut',
        distance: '400 m',
        description: 'A stove, bunk beds and lots of stars',
      },
    ],
    mission: {
      title: 'Mission: The Navel of Bulgaria',
      description: "Tonight you'll be home. But now you are in the middle.",
      tasks: [
        { text: 'Stand on the marker and point to where the sea is. Then check with a compass' },
        { text: 'Photograph the marker of the geographical center' },
        { text: 'Lie on the grass and watch the clouds while you count to sixty' },
        {
          text: 'Say which town has claimed the center',
          quizQuestion: 'Near which town is the geographical center of Bulgaria?',
          quizHint: 'The town is famous for its jokes and its cats.',
        },
      ],
      reward: { badge: 'Navel of the Map', title: 'Person in the Middle' },
    },
    funFact:
      "The center of a country is the point where its map would balance on the tip of a pencil. Try it at home with a Bulgaria made of cardboard. Just don't cut up your grandpa's map.",
  },
  gallery: [
    { caption: 'The sign of Uzana at the geographic center of Bulgaria' },
    { caption: 'Sheep graze on the wide meadows of the Balkan Mountains' },
    { caption: 'A mountain hut on a snowy day above Gabrovo' },
  ],
};
