import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "Under the main street of Plovdiv lies a stadium where thirty thousand people cheered their athletes. It was built in the 2nd century and is about 240 meters long, as long as the whole shopping street above it. Only its curve can be seen, by Dzhumaya Square: marble seats with lion's paws, the athletes' entrance and part of the track. Games were held here on the model of the Pythian Games in Delphi, and the winners took home glory, wreaths and amphorae. Other pieces of the same stadium hide among the shops, in a few basements.",
    workingHours: 'The open part can be seen at any time. The film is shown during the day.',
    admission: 'Free. The film is paid for separately.',
    tips: 'Go down to the track and sit on the marble, then step into the shops around: ancient walls can be seen in some of them. The 3D film on the spot shows the whole stadium in a few minutes.',
  },
  content: {
    heroSubtitle: 'The finish is under the shoe store',
    fullDescription:
      "The main street of Plovdiv has exactly the shape of a race: long, straight, with people on both sides. No wonder, for it lies on a stadium. In the square the opening shows only its bend, with marble seats and lion's paws. The rest runs on under the shop windows all the way to the other end. While you choose an ice cream, someone below still seems to be running for the finish.",
    history: [
      {
        title: 'Room for thirty thousand throats',
        year: '2nd century',
        text: 'In the time of Emperor Hadrian a stadium was built between two hills. The seats were marble, the track was straight, and the noise must have carried out to the fields.',
      },
      {
        title: 'The emperor comes to the games',
        year: '214 AD',
        text: 'Caracalla visited the city, and games were held here in honor of Alexander the Great, his idol. The winners left with wreaths and the bakers with empty trays.',
      },
      {
        title: 'Silence on the track',
        year: 'After the 4th century',
        text: 'Games went out of fashion, and the stones slowly sank under houses. The street above, however, kept the direction. So the city goes on running the same course without knowing it.',
      },
      {
        title: 'Row number one',
        text: 'Archaeologists uncovered the curved end and cleaned the seats. They also found the passage where the athletes came out. The people of Plovdiv lean over the railing and look for a free seat.',
      },
    ],
    relatedPeople: [
      {
        name: 'Emperor Caracalla',
        role: 'Roman ruler (188–217)',
        connection: 'He visited Philippopolis in 214, and the city marked the event with games.',
      },
      {
        name: 'The athletes of Philippopolis',
        role: 'Runners, wrestlers and other sweaty celebrities',
        connection:
          'They competed by the rules of the games in Delphi, for a wreath and a great deal of noise.',
      },
    ],
    nearbySites: [
      {
        name: 'Dzhumaya Mosque',
        distance: '50 m',
        description: 'Lead domes and a sundial beside the stands',
      },
      { name: 'The marble seats', distance: '0 m', description: "With lion's paws for legs" },
    ],
    nearbyAttractions: [
      { distance: '100 m', description: 'For the quieter part of the audience' },
      { distance: '450 m', description: 'The home of a merchant with faraway addresses' },
      { distance: '550 m', description: 'Hills where nobody runs' },
    ],
    restaurants: [
      {
        name: 'First at the Bend Grill',
        description: 'Kebapche (a grilled minced-meat roll) for a wreath and a half',
      },
      { name: "The Lion's Paw with Mashed Potatoes Eatery", description: "No lion, but there's veal" },
      { name: 'The False Start Pastry Shop', description: "Ice cream that doesn't wait for the signal" },
      { name: 'The Stand for Two Café', description: "Coffee with a view of other people's shopping bags" },
      {
        name: 'The Winner Sleeps Till Noon, hotel',
        distance: '300 m',
        description: 'Rooms above the longest stroll',
      },
    ],
    mission: {
      title: 'Mission: The Runner Under the Street',
      description: 'Finish a race that started in the 2nd century.',
      tasks: [
        { text: "Find a seat with a lion's paw" },
        { text: 'Photograph the curved end of the stadium' },
        { text: 'Walk two hundred steps along the street and imagine the crowd on both sides' },
        {
          text: 'Answer: how many spectators did the stadium hold?',
          quizQuestion: 'How many thousand spectators did the ancient stadium of Philippopolis hold?',
          quizHint: 'Three times ten thousand, all with an opinion of the referee.',
        },
      ],
      reward: { badge: 'Marathon Under the Cobbles', title: 'Champion of Philippopolis' },
    },
    funFact:
      'The old measure called a stadion is about a hundred and eighty meters, and the word stadium comes from it. So once a stadium was first run and only then built.',
  },
  gallery: [
    { caption: 'The curve of the ancient stadium below the main street' },
    { caption: 'A golden wreath, the dream of every winner' },
    { caption: 'The Dzhumaya Mosque beside the curve of the stadium' },
  ],
};
