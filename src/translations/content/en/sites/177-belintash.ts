import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "Hundreds of round holes and channels cover the flat rock of Belintash, and nobody knows for certain what they mean. Some see a map of the stars, others the foundations of wooden buildings or altars of the Thracian god Sabazius. The plateau is like a stone ship in the Rhodopes, about 300 meters long and sheer on all sides. In the old stories of the nearby villages even Noah's Ark stopped here.",
    workingHours: 'Open all year',
    admission: 'Free',
    tips: "From the parking lot it is about 30 minutes through the forest, with a ladder at the end. Come for sunrise or sunset, and don't step near the edge.",
  },
  content: {
    heroSubtitle: 'A stone ship with holes in its deck',
    fullDescription:
      'Belintash looks like a ship that waited so long for the sea that it turned to stone. You climb a ladder, come out on a broad rock and have hundreds of round holes, channels and larger hollows under your feet. For some this is a map of the stars, for others places for wooden beams. The only certain thing is that someone worked very hard and liked the view.',
    history: [
      {
        title: 'Fires above the forest',
        year: '1st millennium BC',
        text: 'The Thracians climbed up here with wine, grain and wishes. They hollowed out round pits and joined them with channels. Why they did it they did not write down.',
      },
      {
        title: 'A silver god below the rock',
        text: 'At the foot of the rock a local man found a silver plaque with the image of Sabazius, god of wine and fertility. Scholars still argue about how old it is. Whoever left it there must have wanted something in return.',
      },
      {
        title: "Noah's ship",
        year: 'Legend',
        text: "They say that Noah's Ark stopped right here and was tied to an iron ring. No one has found the ring, but there is always someone looking. The animals, it seems, went down the southern slope.",
      },
      {
        title: 'Treasure hunters with pickaxes',
        text: 'Legends of gold bring people with pickaxes and hopes. They dig at night, break what is in their way and leave with empty backpacks. After them archaeologists collect whatever can still speak.',
      },
      {
        title: 'Sunrise for everyone',
        year: 'Today',
        text: 'People come with tents and thermoses and wait for the sun. Some count stars, others steps. The rock has no railings, so keep away from the edge and hold your children by the hand, even if they are taller than you by now.',
      },
    ],
    relatedPeople: [
      {
        name: 'Noah',
        role: 'Seafarer of the old story',
        connection:
          'According to the locals his ark stopped on the plateau. There was no other parking at the time.',
      },
    ],
    nearbySites: [
      {
        name: 'The hollowed-out pits',
        distance: '0 m',
        description: 'Circles that nobody has read to the end',
      },
      {
        name: 'The stone basins',
        distance: '50 m',
        description: 'The water in them repeats the sky like a mirror',
      },
    ],
    nearbyAttractions: [
      { name: 'Krastova Gora', distance: '10 km', description: 'Chapels among pines and a great silence' },
      { name: 'Karadzhov Kamak', distance: '8 km', description: 'A boulder wedged between two rocks' },
      { distance: '19 km', description: 'A monastery with Georgian roots, down in the valley' },
    ],
    restaurants: [
      {
        name: 'Noah Parked Here, eatery',
        distance: '5 km',
        description: 'Klin (rice pie) and salad after the ladder',
      },
      {
        name: 'The Astronomer with Lyutenitsa Grill',
        distance: '6 km',
        description: 'Kebapcheta (grilled minced-meat rolls) in a constellation of three',
      },
      { name: 'The Ladder to the Cup Teahouse', description: 'Rhodope tea with pine honey' },
      {
        name: 'The Deck Under the Stars Guesthouse',
        description: "There's no telescope, but the sky is close",
      },
    ],
    mission: {
      title: 'Mission: The Map Without a Key',
      description: 'Read a rock that nobody has yet read to the end.',
      tasks: [
        { text: 'Climb to the plateau and find five round pits' },
        { text: 'Photograph the holes and channels in the rock' },
        { text: 'Stand in the middle of the plateau and join three pits into a constellation in your mind' },
        {
          text: 'Answer: which ship stopped here, as the story goes?',
          quizQuestion: 'Which famous ship stopped at Belintash, as the story goes?',
          quizAnswer: "Noah's Ark",
          quizHint: 'It had a pair of every animal on board.',
        },
      ],
      reward: { title: 'Captain of the Rock' },
    },
    funFact:
      "The pits fill with rain, and at night you can really see the stars in them. Perhaps the map of the sky only works when it's wet.",
    quiz: { answers: ['', '', 'Argo', 'Santa María'] },
  },
  gallery: [
    { caption: 'The rock plateau of Belintash with its carved hollows' },
    { caption: 'A pot of gold like the one treasure hunters sought in vain' },
    { caption: 'The plateau at night, when hollows and stars look alike' },
  ],
};
