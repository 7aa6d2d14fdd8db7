import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "The little church of Dobarsko was painted in 1614 and is dedicated to the warrior saints Theodore Tyron and Theodore Stratelates. Outside it is low and modest; inside not an inch is empty: hundreds of faces in colors that have lasted four centuries. The glow around Christ raises the most questions: it looks like a rocket. Tradition links the village with Samuil's blinded soldiers, who bathed their eyes in the spring here.",
    admission: '2 leva (€1)',
    tips: 'No flash, please: it harms the frescoes. If the door is locked, ask in the village; the key is usually close by.',
  },
  content: {
    heroSubtitle: 'A sky from 1614 in a low church',
    fullDescription:
      'Bow your head to go in, then raise it and forget to lower it again. Every wall in the church talks: saints on horseback, feasts, miracles, storms. The masters left no signature, but they left hundreds of faces. Their eyes are so alive that you almost say "Good day."',
    history: [
      {
        title: 'Soldiers without light',
        text: "Local tradition brings some of Samuil's blinded fighters to Dobarsko. They bathed their eyes in the spring by today's church, and some of them saw again. The water still flows, and people drink before they go in.",
      },
      {
        title: 'The singers with the fiddles',
        text: 'For centuries blind musicians set out from the village and made the rounds of fairs and monasteries. They had their own guild, apprentices and a secret language. With their songs traveled news that no one spoke aloud.',
      },
      {
        title: 'Light is born within',
        text: 'Unknown painters covered the church with pictures from floor to ceiling. From outside it is low and looks quite modest. Inside, the paints are a blue, gold and red answer to hard times.',
      },
      {
        title: 'Masters with soap and patience',
        text: 'Restorers cleaned the soot of thousands of candles off the frescoes. From under the dark came Christ in a light with sharp points, and many gasped: it looked exactly like a spaceship.',
      },
      {
        title: 'The grandmothers sing in two voices',
        year: 'Today',
        text: 'The grandmothers of Dobarsko are known for their ancient singing in two voices. If you are lucky enough to hear them, you will see that the blind singers left heirs after all.',
      },
    ],
    relatedPeople: [
      {
        name: 'The blind singers of Dobarsko',
        role: 'Traveling musicians (until the 20th century)',
        connection:
          "They carried the village's songs all over the peninsula and taught the next ones themselves.",
      },
      {
        name: 'The unknown painters',
        role: 'Painters (17th century)',
        connection: 'They painted the church in 1614. Instead of a signature they left us a whole sky.',
      },
    ],
    nearbySites: [
      { name: 'The healing spring', distance: '0 m', description: 'Cold water with a long history' },
      { name: 'The old houses', distance: '100 m', description: 'Stone, wood and benches by the gates' },
    ],
    nearbyAttractions: [
      {
        name: 'Shtrokaloto Waterfall',
        distance: '4 km',
        description: 'A walk through the forest above the village',
      },
      { distance: '20 km', description: 'The big church of Bansko' },
      { description: 'The home of a poet' },
    ],
    restaurants: [
      { name: 'The Slurping Fiddle Tavern', description: 'Greens pie and yogurt' },
      { name: 'The Sixth Sense Eatery', description: 'Guess the seasoning with your eyes closed' },
      { name: 'The Two Voices Teahouse', description: 'Tea from the mountains, and stories' },
      {
        name: "Grandma's Octave Guesthouse",
        distance: '200 m',
        description: 'Breakfast with a song, if you ask',
      },
    ],
    mission: {
      title: 'Mission: The Rocket of 1614',
      description: 'Go in quietly and find the picture everybody argues about.',
      tasks: [
        { text: 'Close your eyes by the spring for a minute and list what you hear' },
        { text: 'Photograph the church from outside' },
        { text: 'Find a saint on horseback and say what color the horse is' },
        {
          text: 'Answer: what does the glow around Christ look like?',
          quizQuestion:
            'What is the glow around Christ in the Transfiguration fresco in Dobarsko compared to?',
          quizAnswer: 'A rocket',
          quizHint: 'It flies higher than an airplane.',
        },
      ],
      reward: { badge: 'Space Fresco', title: 'Listener of the Blind Singers' },
    },
    funFact:
      'The story goes that blinded soldiers of Tsar Samuil settled here and bathed their eyes in the local spring. Later the village became famous for its blind singers.',
    quiz: { answers: ['A bell', '', 'A crown', 'A boat'] },
  },
  gallery: [
    { caption: 'The church of Dobarsko — small outside, endless inside' },
    { caption: 'The stone walls and low door of the church' },
    { caption: 'The Transfiguration — the glow that looks like a rocket' },
    { caption: 'The warrior saints Theodore Tyron and Theodore Stratelates' },
    { caption: 'The Nativity — a fresco from 1614' },
    { caption: "The spring of Samuil's blinded soldiers" },
  ],
};
