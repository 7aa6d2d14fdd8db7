import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Above Aytos rise rocks in which people have long seen three brothers, turned to stone shoulder to shoulder. The story goes that by day they fought for the weak, and in the evening they turned to stone so that nobody would find them. The very name of the town comes from the Greek word for eagle, and the rocks make it easy to see why: the sky above them is seldom empty.',
    workingHours: 'Open all year',
    admission: 'Free',
    tips: 'The climb from Slaveeva Reka Park is short but steep. Down below there are shady paths and an ethnographic complex with crafts.',
  },
  content: {
    heroSubtitle: 'Three brothers on the edge of the Balkan Mountains',
    fullDescription:
      'On a clear day the view from the rocks above Aytos runs over the plain all the way to the sea. The three stone figures stand on the edge as if arguing who saw it first. Below them is the park with its shade and river; above them birds soar. And all around grows genger, a prickly bush the town is proud of.',
    history: [
      {
        title: 'Fire underground',
        year: 'Tens of millions of years ago',
        text: 'There were volcanoes here then. The lava cooled and cracked into blocks, and time removed everything softer. What remains are these jutting rocks, which from afar look like people in hoods.',
      },
      {
        title: 'The fortress of the eagles',
        year: 'Antiquity and the Middle Ages',
        text: 'Above the road to the sea there was a fortress called Aetos. Its sentries watched the plain and the pass behind their backs.',
      },
      {
        title: 'Three who did not surrender',
        text: 'By day the brothers fought for the weak, and by night they turned to stone so that no one would find them. Wherever they stepped, the rock sank. Those round footprints are still called Kazanite, the Cauldrons.',
      },
      {
        title: 'A thornbush in bloom',
        year: 'Every spring',
        text: 'Genger blooms in little pink cushions full of thorns. In Bulgaria it grows in few places, and the people of Aytos are proud of it. But no one gives a bouquet of it, and rightly so.',
      },
    ],
    relatedPeople: [
      {
        name: 'Filip Kutev',
        role: 'Composer (1903–1982)',
        connection:
          'He was born in Aytos. He created the ensemble that took Bulgarian folk song around the world.',
      },
    ],
    nearbySites: [
      {
        name: 'The Three Brothers',
        distance: '0 m',
        description: 'Look at them from the platform, not from close up',
      },
      { name: 'Slaveeva Reka', distance: '900 m', description: 'A park with deep shade and little bridges' },
    ],
    nearbyAttractions: [
      {
        name: 'Genger Ethnographic Complex',
        distance: '1 km',
        description: 'Little hammers, looms and yards full of craftsmen',
      },
      { distance: '46 km', description: 'The birds that fly over your head land there' },
      { distance: '40 km', description: 'Two crosses above the seaside town' },
    ],
    restaurants: [
      { name: 'The Vegetarian Eagle Tavern', description: 'Roast peppers and local white cheese' },
      { name: 'The Fourth Brother Is Late, grill', description: 'So his portion is free' },
      { name: 'The Thorny Éclair Pastry Shop', description: 'The thorns are chocolate' },
      {
        name: 'The Nightingale Sings Off-Key, guesthouse',
        distance: '1.2 km',
        description: 'But only before six in the morning',
      },
    ],
    mission: {
      title: 'Mission: The Fourth Brother',
      description: 'Climb to the rocks and take the empty place in the row, at a safe distance.',
      tasks: [
        { text: 'Find the three brothers and decide which is the eldest' },
        { text: 'Photograph the stone group from the path' },
        { text: 'Find a "cauldron": a round hollow in the rock like a giant\'s footprint' },
        {
          text: 'Answer: which bird is hidden in the name?',
          quizQuestion: 'From the name of which bird does Aytos come?',
          quizAnswer: 'An eagle',
          quizHint: "It's big, it hunts, and it builds its nest high.",
        },
      ],
      reward: { badge: 'Stone Shoulder', title: 'The Fourth of Aytos' },
    },
    funFact:
      'The name of the town is Greek, its pride has thorns, and its three best-known residents are made of stone. It has never been boring here.',
    quiz: { answers: ['A falcon', '', 'A stork', 'A raven'] },
  },
  gallery: [
    { caption: 'The Three Brothers, the stone guardians of Aytos' },
    { caption: 'A wall of the old fortress above the road to the sea' },
    { caption: 'A bird of prey, which gave Aytos its eagle name' },
  ],
};
