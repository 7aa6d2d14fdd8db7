import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "Bulgaria's largest planetarium is under a dome in Smolyan, and in the evening a sky of thousands of stars rises in it. The lecturer turns time, shows you the constellations you'll see outside that night and spins the Earth until everybody grips their seat. It opened in the 1970s, and children still come out speechless. The mountains around are dark, and the real sky deserves a second show.",
    workingHours: 'Shows: Mon–Sat 15:00, Sun 11:00 and 15:00',
    admission: '6 leva (€3)',
    tips: 'Check the time of the show and come ten minutes early: nobody is let in once it has begun. In the evening go outside the town and look for the constellations you were shown.',
  },
  content: {
    heroSubtitle: 'Night on schedule, at three in the afternoon',
    fullDescription:
      "In Smolyan night begins at the advertised time. The door closes, the lamps go out, and thousands of stars rise under the dome. The lecturer shows you the North Star, turns the sky with a knob, and a whole night passes in a minute. Outside it is still day, and you come out squinting, with questions that hadn't occurred to you in the morning.",
    history: [
      {
        title: 'A sky for people without a watch',
        year: 'Thousands of years ago',
        text: 'The shepherds of the Rhodopes could tell by the stars when dawn was coming and which way was home. The Big Dipper was their clock.',
      },
      {
        title: 'A dome for the mountains',
        text: 'Smolyan got a planetarium. For almost half a century a machine with many lenses, made in the German city of Jena, drew the stars on the ceiling. Now it is retired and greets the guests in the lobby.',
      },
      {
        title: 'Generations with their heads up',
        year: 'The following decades',
        text: 'Grandparents bring their grandchildren to the same turning stars they watched as children. The seats change, the stories are brought up to date, and only the silence in the first second stays.',
      },
      {
        title: 'The homework is outside',
        year: 'Today',
        text: 'After the show the lecturer hints at what will be visible tonight. You only need to leave the town lights behind.',
      },
    ],
    relatedPeople: [
      {
        name: 'The planetarium lecturers',
        role: 'Astronomers with a flashlight',
        connection:
          'They show the constellations live and answer children, who always ask what there was before the beginning.',
      },
    ],
    nearbySites: [
      {
        name: 'The star hall',
        distance: '0 m',
        description: 'Comfortable seats and thousands of little lights',
      },
      { distance: '250 m', description: 'Bagpipes, masks and Rhodope carpets' },
    ],
    nearbyAttractions: [
      { distance: '18 km', description: 'A real telescope for a real sky' },
      { distance: '8 km', description: 'A balcony for singers and sunsets' },
      { name: 'The Smolyan Lakes', distance: '6 km', description: 'Water among spruces and fallen rocks' },
    ],
    restaurants: [
      {
        name: 'Mars Came for Patatnik, restaurant',
        distance: '200 m',
        description: 'Crisp patatnik (potato pie) and salad',
      },
      { name: 'The Beans of Perseus Eatery', description: 'Smilyan beans in a clay pot' },
      { name: 'The Ring Around the Doughnuts Pastry Shop', description: "Warm doughnuts that don't fly" },
      {
        name: 'The Milky Way to the Bathroom Hotel',
        distance: '400 m',
        description: 'Quiet rooms with stars on the ceiling',
      },
    ],
    mission: {
      title: 'Mission: Sky Homework',
      description: 'Find one constellation inside, and once more outside.',
      tasks: [
        { text: 'Find the old star machine in the lobby and count at least ten of its eyes' },
        { text: 'Photograph the building or its dome from outside' },
        { text: 'Remember one constellation and draw it in dots on a sheet of paper' },
        {
          text: 'Answer: which planet has the most famous rings?',
          quizQuestion: 'Which planet is known for its big rings?',
          quizAnswer: 'Saturn',
          quizHint: 'Saturday is named after it.',
        },
      ],
      reward: { badge: 'Pocket Galaxy', title: 'Guide to the Stars' },
    },
    funFact:
      "The North Star isn't the brightest in the sky. It's famous because it hardly moves while the others circle around it.",
    quiz: { answers: ['Mars', 'Venus', 'Mercury'] },
  },
  gallery: [
    { caption: 'The planetarium in Smolyan beneath the real stars' },
    { caption: 'A telescope for the evening after the show' },
    { caption: 'Shepherds told the time by the Big Dipper above the flock' },
  ],
};
