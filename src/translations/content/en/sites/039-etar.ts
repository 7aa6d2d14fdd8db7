import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "Water does almost all the work at Etar: it weaves, sharpens, grinds, turns lathes and washes rugs. Lazar Donkov gathered the crafts of the Gabrovo region here, and in 1964 he opened a museum where the craftsmen aren't wax figures but living people. In the workshops knives are forged, bells are cast and pots are turned, and the bakery smells of simid (soft rolls). Before the great water wheel even the noisiest children go quiet.",
    workingHours: '09:00–18:00 (summer), 09:00–16:30 (winter)',
    admission: '8 leva (€4) / family 16 leva (€8)',
    tips: 'Get a sugar rooster and coffee brewed on sand. Come on a weekday morning: the craftsmen have more time to talk, and sometimes they hand you the hammer too.',
  },
  content: {
    heroSubtitle: 'A river with more than one trade',
    fullDescription:
      'The Sivek is a small river, but nobody around Gabrovo works harder. At Etar it turns stones, pounds hammers, washes rugs and braids woolen cord, then goes on downstream without asking for wages. Set off along the market street and follow your nose: here it is leather, there it is wood, and that line is for simid (soft rolls).',
    history: [
      {
        title: 'The mountains grow no grain',
        text: 'The land around Gabrovo is steep and stingy, so people put their trust in their hands. The rivers gave them power, and caravans carried knives, woolen cord and pots all over the Ottoman Empire.',
      },
      {
        title: 'The man who collected watermills',
        year: 'The 1950s',
        text: 'Factories pushed out the old workshops, and they began to rot. Lazar Donkov went around the villages, measured, drew and persuaded craftsmen to tell him exactly how a wheel is made, so that it would not stop.',
      },
      {
        title: 'The museum starts turning',
        text: 'The first machines were started, and water entered the channels. The hammers began to thud, and visitors found out that this is a museum where no one whispers.',
      },
      {
        title: 'The market street grows up',
        text: 'Along the river, houses were built on the model of old buildings in Gabrovo, with bay windows, shops below and life above. Each has a craft of its own, so the street never smells the same.',
      },
      {
        title: 'The trade seeks apprentices',
        year: 'Today',
        text: 'Children come to sharpen, weave and knead clay. Every autumn masters from many places gather here and show each other what supposedly no one can do anymore.',
      },
    ],
    relatedPeople: [
      {
        name: 'Lazar Donkov',
        role: 'Creator of the museum (1908–1976)',
        connection:
          'He scoured the Balkan Mountains for old workshops and found a way not just to show them but to make them work.',
      },
    ],
    nearbySites: [
      {
        name: 'The workshops by the water',
        distance: '0 m',
        description: 'Lathes, fulling mills and braiding wheels',
      },
      {
        name: "The craftsmen's street",
        distance: '200 m',
        description: 'A street that smells of fresh rolls',
      },
    ],
    nearbyAttractions: [
      { distance: '10 km', description: 'The school that merchants paid for' },
      { distance: '11 km', description: 'The cat of Gabrovo no longer has a tail' },
      { distance: '8.8 km', description: 'The monument above the pass' },
    ],
    restaurants: [
      {
        name: 'The Hungry Wheel Tavern',
        description: 'Kachamak (cornmeal mush) and cheese from the mountains',
      },
      { name: 'The Hammer Rests on Sunday, grill', description: 'Juicy, fast and loud' },
      { name: 'The Line for Rolls Bakery', description: 'It moves, if slowly' },
      { name: 'The Lulling Sivek Guesthouse', distance: '600 m', description: 'A window above the river' },
    ],
    mission: {
      title: 'Mission: Apprentice for a Day',
      description: 'Find out which craftsman uses his hands and which a river.',
      tasks: [
        { text: 'Follow a water channel from the river to the machine it drives' },
        { text: 'Photograph a turning water wheel' },
        { text: 'Ask a craftsman what is hardest in his trade' },
        {
          text: 'Answer: what power drives the machines?',
          quizQuestion: 'What drives the machines in the workshops of Etar?',
          quizAnswer: 'Water',
          quizHint: 'Listen: it murmurs along the whole street.',
        },
      ],
      reward: { badge: 'Promising Apprentice', title: 'Journeyman of the River' },
    },
    funFact:
      'The water-powered washing place at Etar really does wash. The rugs spin in a whirlpool of fast water, and washing powder has been replaced by patience.',
    quiz: { answers: ['Steam', 'Electricity', 'Wind'] },
  },
  gallery: [
    { caption: 'The mill of Etar, turned by the little Sivek' },
    { caption: 'A loom on which a carpet grows row by row' },
    { caption: "A clay jug, fresh from the potter's hands" },
    { caption: 'A house with an oriel on the street of crafts' },
  ],
};
