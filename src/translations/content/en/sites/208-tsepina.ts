import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'On a lonely sharp peak above Dorkovo, the fortress of Tsepina watched the passes between Thrace and the Rhodopes. Despot Alexius Slav ruled here, a defiant relative of the Asen dynasty who marries the daughter of the Latin emperor and makes himself a principality of his own. Three churches, towers and large walled cisterns have been uncovered, for there is not a single spring at the top. The path through the pine forest comes out suddenly among the walls, and from there the Chepino valley looks like a relief map.',
    workingHours: 'Free access in daylight.',
    admission: 'Free',
    tips: 'It is about a 30-minute walk from the car park. In Dorkovo, call in at the museum of the mastodons too: five million years ago elephants with straight tusks grazed here. For children that is the best reward.',
  },
  content: {
    heroSubtitle: 'The principality of a stubborn relative',
    fullDescription:
      'Above Dorkovo there is a peak like an upturned funnel, and right there Despot Alexius Slav decides to rule by himself. From Tsepina you see the whole valley, and so anyone who comes to call him to account. Today the path has pines, pine cones and adults who say "just a bit further". At the top walls, churches and deep cisterns come into view. Peer in carefully: the bottom is a long way down.',
    history: [
      {
        title: 'A peak without a spring',
        year: '11th–12th century',
        text: 'The builders have stone, timber and a splendid view, but not a drop of water. So they hollow out and plaster large cisterns that gather the rain. In a siege every storm is reinforcement.',
      },
      {
        title: 'The nephew goes his own way',
        text: 'Tsar Kaloyan dies and his relatives start dividing up the power. Alexius Slav does not accept the new tsar, Boril, takes the Rhodopes and shuts himself up in Tsepina. To have a strong friend, he marries a daughter of the Latin emperor.',
      },
      {
        title: 'A new flag, an old place',
        year: '13th century',
        text: 'Slav moves to Melnik, and the fortress passes now to the Bulgarians, now to the Byzantines. Each side needs it for the road below.',
      },
      {
        title: 'The siege',
        year: '14th century',
        text: 'For a long time the Ottoman troops cannot take the peak. Tradition says that in the end they found how the water reached the defenders and stopped it. Without water even the thickest wall has only a few days.',
      },
      {
        title: 'Apostles in the soil',
        text: 'Archaeologists clear churches, houses and towers. Two marble slabs with the apostles Peter and Paul come from here as well. The two faces looked at the boyars during the service, and they have lasted better than the church itself.',
      },
    ],
    relatedPeople: [
      {
        name: 'Despot Alexius Slav',
        role: 'Ruler in the Rhodopes (13th century)',
        connection: 'Rules on his own from Tsepina before he moves his court to Melnik.',
      },
      {
        name: 'Stefan Zahariev',
        role: 'Man of letters (1810–1871)',
        connection:
          'A man from Pazardzhik who walks the mountain and describes the old fortress in a book about his native parts.',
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
      { name: 'The Despot Insisted Inn', description: 'Mushroom soup and home-made sausage' },
      { name: 'A Tusk and a Half Tavern', description: 'Helpings for extinct animals' },
      { name: 'Just a Bit Further Tea Room', description: 'Pine-tip jam after the climb' },
      { name: 'Pine Cone Under the Sill Guest House', description: 'A yard, a swing and Rhodope blankets' },
    ],
    mission: {
      title: 'Mission: The Defiant Peak',
      description: 'See for yourself that one man and one rock can make a state.',
      tasks: [
        { text: 'Climb to the fortress and find a cistern without going in' },
        { text: 'Take a photo of the walls at the top' },
        { text: 'Count the villages you can see and decide which one you would like as a neighbor' },
        {
          text: 'Answer: what is the name of the despot of Tsepina?',
          quizQuestion: 'What is the name of the defiant despot who rules from Tsepina?',
          quizAnswer: 'Alexius Slav',
          quizHint: 'His second name is the Bulgarian word for glory, short of its last letter.',
        },
      ],
      reward: { title: 'Despot for an Afternoon' },
    },
    funFact:
      'The climb to Tsepina starts near Dorkovo, where mastodons walked five million years ago. They are the only ones who never laid siege to the fortress.',
    quiz: { answers: ['Momchil', 'Ivanko', 'Hrelyo'] },
  },
  gallery: [
    { caption: 'The fortress of Tsepina on the peak above Dorkovo' },
    { caption: 'Two apostles, recalling the marble slabs from the church' },
    { caption: 'The pines along the path that always has "a bit more" to go' },
  ],
};
