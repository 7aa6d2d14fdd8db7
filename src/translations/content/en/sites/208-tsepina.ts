import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "On a lonely sharp peak above Dorkovo, the fortress of Tsepina watched the passes between Thrace and the Rhodopes. Despot Alexius Slav ruled here, a defiant relative of the Asen dynasty who married the daughter of the Latin emperor and made himself a principality of his own. Three churches, towers and large walled cisterns have been uncovered, for there isn't a single spring at the top. The path through the pine forest comes out suddenly among the walls, and from there the Chepino valley looks like a relief map.",
    workingHours: 'Free access in daylight.',
    admission: 'Free',
    tips: "It's about a 30-minute walk from the parking lot. In Dorkovo, stop by the mastodon museum too: five million years ago elephants with straight tusks grazed here. For children that is the best reward.",
  },
  content: {
    heroSubtitle: 'The principality of a stubborn relative',
    fullDescription:
      'Above Dorkovo there is a peak like an upturned funnel, and it was right there that Despot Alexius Slav decided to rule by himself. From Tsepina you see the whole valley, and so anyone who comes to call him to account. Today the path has pines, pine cones and adults who say "just a bit farther." At the top, walls, churches and deep cisterns come into view. Peer in carefully: the bottom is a long way down.',
    history: [
      {
        title: 'A peak without a spring',
        year: '11th–12th century',
        text: 'The builders had stone, timber and a splendid view, but not a drop of water. So they hollowed out and plastered large cisterns that gathered the rain. In a siege every storm was reinforcement.',
      },
      {
        title: 'The nephew goes his own way',
        text: 'Tsar Kaloyan died, and his relatives started dividing up the power. Alexius Slav did not accept the new tsar, Boril, took the Rhodopes and shut himself up in Tsepina. To have a strong friend, he married a daughter of the Latin emperor.',
      },
      {
        title: 'A new flag, an old place',
        year: '13th century',
        text: 'Slav moved to Melnik, and the fortress passed now to the Bulgarians, now to the Byzantines. Each side needed it for the road below.',
      },
      {
        title: 'The water gives the peak away',
        year: '14th century',
        text: 'For a long time the Ottoman troops could not take the peak. Tradition says that in the end they found out how the water reached the defenders and stopped it. Without water even the thickest wall has only a few days.',
      },
      {
        title: 'Apostles in the soil',
        text: 'Archaeologists cleared churches, houses and towers. Two marble reliefs of the apostles Peter and Paul come from here as well. Today the two of them live in the Hermitage in St. Petersburg, 2,000 kilometers from the pines of the Rhodopes.',
      },
    ],
    relatedPeople: [
      {
        name: 'Despot Alexius Slav',
        role: 'Ruler in the Rhodopes (13th century)',
        connection: 'He ruled on his own from Tsepina before he moved his court to Melnik.',
      },
      {
        name: 'Stefan Zahariev',
        role: 'Man of letters (1810–1871)',
        connection:
          'A man from Pazardzhik who walked the mountains and described the old fortress in a book about his native parts.',
      },
    ],
    nearbySites: [
      { name: 'The big cistern', distance: '0 m', description: 'A deep reservoir of stone' },
      {
        name: 'The three churches',
        distance: '100 m',
        description: 'Foundations where you can still make out the altar',
      },
    ],
    nearbyAttractions: [
      {
        name: 'The mastodon museum',
        distance: '5 km',
        description: 'A life-size prehistoric elephant in Dorkovo',
      },
      { distance: '17 km', description: 'Mineral springs and woodcarving' },
      { distance: '21 km', description: 'A white cave at the other end of the mountain' },
    ],
    restaurants: [
      { name: 'The Despot Insisted, eatery', description: 'Mushroom soup and homemade sausage' },
      { name: 'The Tusk and a Half Tavern', description: 'Helpings for extinct animals' },
      { name: 'Just a Bit Farther Teahouse', description: 'Pine-tip jam after the climb' },
      {
        name: 'The Pine Cone Under the Sill Guesthouse',
        description: 'A yard, a swing and Rhodope blankets',
      },
    ],
    mission: {
      title: 'Mission: The Defiant Peak',
      description: 'See for yourself that one man and one rock can make a state.',
      tasks: [
        { text: 'Climb to the fortress and find a cistern without going in' },
        { text: 'Photograph the walls at the top' },
        { text: 'Count the villages you can see and decide which one you would like as a neighbor' },
        {
          text: 'Answer: what was the name of the despot of Tsepina?',
          quizQuestion: 'What was the name of the defiant despot who ruled from Tsepina?',
          quizAnswer: 'Alexius Slav',
          quizHint: 'His second name is the Bulgarian word for glory, short of its last letter.',
        },
      ],
      reward: { title: 'Despot for an Afternoon' },
    },
    funFact:
      "The climb to Tsepina starts near Dorkovo, where mastodons walked five million years ago. They're the only ones who never laid siege to the fortress.",
    quiz: { answers: ['Momchil', 'Ivanko', 'Hrelyo'] },
  },
  gallery: [
    { caption: 'The fortress of Tsepina on the peak above Dorkovo' },
    { caption: 'Two apostles: their marble portraits are in the Hermitage' },
    { caption: 'The pines along the path where it is always "a bit farther"' },
  ],
};
