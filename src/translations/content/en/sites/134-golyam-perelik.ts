import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "Golyam Perelik is the highest peak in the Rhodopes, at 2,191 meters, and one of the few that don't give themselves up entirely. There's a military site on the very top, so hikers stop just below it. The view loses nothing by that: soft forests, meadows and rows of mountains all the way to the Aegean. The slopes are long and rounded, good for a calm walk and for blueberries.",
    workingHours: 'Open all year (summer for hikes)',
    admission: 'Free',
    tips: 'Start from Perelik Hut and follow the markings without crossing the fences. In winter the route is good for snowshoes.',
  },
  content: {
    heroSubtitle: 'The highest of all, and nobody gets to the very top',
    fullDescription:
      "Golyam Perelik is the highest peak in the Rhodopes and the one that boasts about it least. It has no sharp nose and no jagged teeth, only a long green back up to 2,191 meters. There's a military site on the very top, so hikers stop lower down and look from there. They lose nothing. Ridge follows ridge into Greece, and the meadows smell of thyme and a forgotten sandwich.",
    history: [
      {
        title: 'A mountain without sharp elbows',
        year: 'Millions of years ago',
        text: 'The Rhodopes are old, and time has smoothed them. On the ridge you do not climb, you walk and walk, and at some point you notice that there is no more up. That is how this kind of height comes: little by little.',
      },
      {
        title: 'Sheep with a better view than ours',
        year: 'Until the early 20th century',
        text: "In summer flocks tinkled along the slopes. The shepherds slept by the fire and told the weather by the dog's nose. In the morning the fog lay below, and the mountains looked like islands.",
      },
      {
        title: 'The ridge changes countries',
        text: "After the Balkan War this part of the Rhodopes came within Bulgaria's borders. The maps were redrawn, and the grass grew as before. Only the flocks now took other paths.",
      },
      {
        title: 'The peak is on duty',
        text: 'The military moved in on the highest spot. That leaves hikers the marked paths, the hut and the good custom of not climbing fences. You greet the peak from a distance.',
      },
    ],
    relatedPeople: [
      {
        name: 'The Rhodope shepherds',
        role: 'Summer residents of the ridge',
        connection:
          'For centuries they brought their flocks up here and left names to springs, ridges and meadows.',
      },
    ],
    nearbySites: [
      { name: 'Perelik Hut', distance: '2.5 km', description: 'Soup, a fountain and a map on the wall' },
      {
        name: 'The thyme meadows',
        distance: '100 m',
        description: "A smell you'll find in your pocket later",
      },
    ],
    nearbyAttractions: [
      { distance: '12 km', description: 'A village settled by bagpipes and masks' },
      { description: 'Rocks from which the world turns blue' },
      { distance: '13 km', description: 'A peak with an elevator' },
    ],
    restaurants: [
      {
        name: 'The Sandwich Came Back, eatery',
        distance: '3 km',
        description: 'Patatnik (potato pie) and yogurt from a clay pot',
      },
      {
        name: 'The Champion by the Fence Grill',
        description: 'Kebapcheta (grilled minced-meat rolls) of a calm temper',
      },
      { name: 'The Thyme in the Left Pocket Teahouse', description: 'Mursala mountain tea and rosehip jam' },
      {
        name: 'The Island Above the Fog Hut',
        distance: '4 km',
        description: 'Bunks, a stove and a morning without a sea',
      },
    ],
    mission: {
      title: 'Mission: A Gentle Giant',
      description: 'Go as far as you are allowed and see more than you expected.',
      tasks: [
        { text: 'Find the markings and keep to them all the way' },
        { text: 'Photograph the view, without the military installations' },
        { text: 'Find some thyme and smell it without picking it' },
        {
          text: 'Answer: of which mountains is Golyam Perelik the highest peak?',
          quizQuestion: 'In which mountains is Golyam Perelik the highest?',
          quizAnswer: 'The Rhodopes',
          quizHint: 'They belong to Orpheus, the gaida (bagpipe) and patatnik (potato pie).',
        },
      ],
      reward: { badge: 'Green Ridge', title: 'Highest in the Rhodopes' },
    },
    funFact:
      'Mursala tea is named after Mursalitsa, a ridge nearby. Today it is grown in gardens, so that some may stay on the rocks.',
  },
  gallery: [
    { caption: 'White domes on the crown of Golyam Perelik' },
    { caption: 'A summer flock on the thyme meadows below the summit' },
    { caption: 'Perelik Hut among the spruces, one cup of tea away' },
  ],
};
