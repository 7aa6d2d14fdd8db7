import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'The Kordopulov House has looked down on Melnik since 1754 and is among the largest Revival homes in the Balkans. It was built for the wine: below rooms with carved ceilings and colored Venetian glass, tunnels run into the rock, where tons of wine once aged in barrels. The windows of the reception room are in two rows, and the upper one is only for light and color.',
    workingHours: '09:00–20:00 (summer), 09:00–18:00 (winter)',
    admission: '5 leva (€2.50)',
    tips: 'The cellar is cool even in August, so bring something warm. The wine in the barrels comes from the broad-leaved Melnik vine, a variety born on these slopes.',
  },
  content: {
    heroSubtitle: 'A house with a hillful of wine below',
    fullDescription:
      'Whoever built this house wanted it to be seen, and from afar. Upstairs is for guests: a salon full of light, low seats and carving. Downstairs is for work: tunnels, barrels and cool air. The two worlds are joined by a staircase that people always go down faster than they come up.',
    history: [
      {
        title: 'A house above the gully',
        text: 'Above Melnik rose a great home with a stone base and a wooden upper floor. The builders mixed everything the town liked: a Revival veranda, an oriental bath and glass brought from Venice.',
      },
      {
        title: 'The wine heads west',
        text: 'Caravans of Melnik wine traveled for weeks, all the way to Vienna. The Kordopoulos family earned well, and the cellar under the house grew, because it is easier to dig sandstone than to build a warehouse.',
      },
      {
        title: 'A wardrobe with a secret exit',
        text: 'A rich house has its restless nights too. One of the built-in cupboards leads to a hiding place the guests never suspected. If someone disappears during the tour, the guide knows where to look.',
      },
      {
        title: 'The town divides',
        text: 'After the Balkan Wars many of the Greek families left Melnik, and the quarters around emptied and crumbled. The big house remained, with all its windows turned toward one quiet gully.',
      },
      {
        title: 'A museum that smells of barrels',
        text: 'The house has been restored and opened to visitors. Twenty-four windows light the salon again: the twelve lower ones follow local custom, the twelve upper ones have Venetian glass.',
      },
    ],
    relatedPeople: [
      {
        name: 'Manolis Kordopoulos',
        role: 'Wine merchant (18th–19th century)',
        connection:
          'The house takes its name from his family. His wealth was measured not in chests but in barrels.',
      },
    ],
    nearbySites: [
      { name: 'The wine tunnels', distance: '0 m', description: 'Long, cool and dug by hand' },
      { name: "The Boyar's House", distance: '150 m', description: 'Walls eight centuries old' },
    ],
    nearbyAttractions: [
      { distance: '200 m', description: 'Melnik as it used to be' },
      { distance: '3.4 km', description: 'The monastery beyond the sand towers' },
      { description: 'Nature builds high too' },
    ],
    restaurants: [
      { name: 'The Flying Cork Tavern', description: 'Melnik sausages and roast peppers' },
      { name: 'The Two-Story Barrel Restaurant', description: 'Dishes for a long conversation' },
      { name: 'The Millionaire Raisin Pastry Shop', description: 'Green fig preserve' },
      {
        name: 'The Sand Counts to a Hundred, guesthouse',
        distance: '300 m',
        description: 'A terrace above the dry gully',
      },
    ],
    mission: {
      title: 'Mission: The Merchant Is in No Hurry',
      description: 'Discover how a house works while its owners receive guests.',
      tasks: [
        { text: 'Enter the salon and count the rows of windows' },
        { text: 'Photograph the front of the house from the path' },
        { text: 'Go down to the cellar and feel how much cooler it is than the yard' },
        {
          text: 'Answer: where does the wine mature?',
          quizQuestion: 'Where does the wine of the Kordopulov House mature?',
          quizAnswer: 'In tunnels in the hill',
          quizHint: "It's under your feet, but not in a brick basement.",
        },
      ],
      reward: { badge: 'Key to the Cellar', title: 'Guest of the Merchant' },
    },
    funFact:
      'The largest barrel holds 12.5 tons of wine. Full, it weighs as much as two large elephants, but unlike them it has never gone out through the door.',
    quiz: { answers: ['In a stone well', '', 'On a sunny veranda', 'Under the high ceiling'] },
  },
  gallery: [
    { caption: 'The Kordopulov House under the sandstone cliffs' },
    { caption: 'The colored windows of the great reception room' },
    { caption: 'The cellar tunnels, dug into the hill' },
    { caption: 'The largest barrel — room for 12.5 tons of wine' },
    { caption: 'The rooftops of Melnik from the steps of the house' },
    { caption: 'Low seats along the walls of the reception room' },
  ],
};
