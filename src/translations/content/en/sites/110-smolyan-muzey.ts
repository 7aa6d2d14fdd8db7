import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'The gaidas (bagpipes) in the museum in Smolyan explain best why Rhodope song sounds so deep. Beside them are kukeri masks (for chasing evil away), shaggy rugs that warm you by their looks alone and tools of shepherds who walked all the way to the Aegean and back. The archaeology halls keep helmets and jewelry from Thracian mounds. The museum dates from 1935 and is among the richest in the mountains.',
    admission: '5 leva (€2.50)',
    tips: 'The Planetarium is almost next to the museum; together they fill a rainy afternoon. Look for the Rhodope halishte, the heavy blanket with long hair.',
  },
  content: {
    heroSubtitle: 'A mountain that speaks in a low voice',
    fullDescription:
      "If a bagpipe can be a mountain, it's the kaba gaida: low, broad and heard three ridges away. In the museum in Smolyan the gaidas are arranged together with sheep bells, masks and shaggy blankets under which winter stands no chance. There's a Thracian helmet too, and photographs of people whose village changed countries without moving from its place. Outside the pines murmur, so that the orchestra is complete.",
    history: [
      {
        title: 'Knights before the knights',
        year: '1st millennium BC',
        text: 'In the Rhodope mounds the Thracians left weapons, helmets and jewelry. The metal things show that the mountains were never the end of the world. The road to the Aegean ran through them.',
      },
      {
        title: 'Flocks bigger than villages',
        text: 'In autumn the shepherds went down to the warm Aegean coast, and in spring they climbed back. The bells were chosen by voice, so that the flock sounded like a song. An owner knew his own with his eyes closed.',
      },
      {
        title: 'The border leaves',
        text: "In October Vladimir Serafimov's regiment liberated the central Rhodopes. Until that day some relatives had lived in Bulgaria and others beyond the ridge. The first thing they crossed was each other's doorstep.",
      },
      {
        title: 'A museum of gifts',
        text: 'Local people began to collect antiquities and clothes. Everyone opened a chest, and it turned out that the village had had a treasury in which it kept socks.',
      },
      {
        title: 'Three villages make a town',
        text: 'Smolyan, Raykovo and Ustovo joined together. That is why the town is so long, and why the question "Which Smolyan are you from?" may still get a serious answer.',
      },
    ],
    relatedPeople: [
      {
        name: 'Vladimir Serafimov',
        role: 'Colonel (1860–1934)',
        connection: 'He commanded the soldiers who brought freedom to the Smolyan region in October 1912.',
      },
    ],
    nearbySites: [
      { distance: '250 m', description: 'A night that begins with a ticket' },
      { name: 'The gaida collection', distance: '0 m', description: 'Bags for different lungs and sorrows' },
    ],
    nearbyAttractions: [
      { distance: '11 km', description: 'Stone corals above the Arda' },
      { distance: '7.8 km', description: 'A rock balcony facing the southern ridges' },
      {
        name: 'Church of St. Bessarion',
        distance: '1 km',
        description: 'A big white church, bells and a view',
      },
    ],
    restaurants: [
      {
        name: 'The Sheep Bell for Dessert Restaurant',
        description: 'Cheverme (lamb on the spit), beans and yogurt',
      },
      { name: 'The Blanket up to the Beard Eatery', description: 'Cornmeal mush and white cheese' },
      {
        name: 'Three Quarters, One Cake Pastry Shop',
        description: 'A cake that everybody cuts their own way',
      },
      {
        name: 'Low G Hotel',
        distance: '500 m',
        description: 'A forest outside the window and a low tone in the corridor',
      },
    ],
    mission: {
      title: 'Mission: The Voice of the Flock',
      description: 'Gather sounds in a mountain where even the sheep play music.',
      tasks: [
        { text: 'Find the biggest gaida and the smallest sheep bell' },
        { text: 'Photograph the museum building' },
        { text: 'Find the warmest garment in the halls and say when you would wear it' },
        {
          text: "Answer: what rings on a sheep's neck?",
          quizQuestion: "What is the bell on a sheep's neck called in Bulgarian?",
          quizAnswer: 'Chan',
          quizHint: 'Four letters, and the last one is N.',
        },
      ],
      reward: { badge: 'Rhodope Bell', title: 'Voice of the Rhodopes' },
    },
    funFact:
      'The halishte (shaggy blanket) is fluffy because after weaving it is left for a long time under a strong jet of water. In other words, the oldest laundry in the mountains makes things warmer.',
    quiz: { answers: ['', 'Klepalo', 'Zurna', 'Tapan'] },
  },
  gallery: [
    { caption: 'A kuker mask in the history museum of Smolyan' },
    { caption: 'A bell whose voice the shepherd knows across three ridges' },
    { caption: 'Rhodope sheep, whose wool becomes a warm, shaggy rug' },
  ],
};
