import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'In the 18th century master builders from the Kostur region settled in Bratsigovo and built churches, bridges and houses all over Thrace. The museum keeps their tools and words of the secret talk by which they knew each other on the building site. The other half of the story is about April 1876, when Bratsigovo held out for more than a week, led by Vasil Petleshkov. He took all the blame upon himself to save the others.',
    admission: '4 leva (€2) / 2 leva (€1) reduced / guided talk 10 leva (€5)',
  },
  content: {
    heroSubtitle: 'Master builders with a secret language',
    fullDescription:
      'The builders of Bratsigovo could put up a bridge, a bell tower and a house without raising their voices, because they spoke a language nobody else understood. The museum keeps saws, drawing boards and words of this talk. Then the story moves on to April 1876, when the same hands raised defenses around their own town. It turned out that the builders also knew when not to give way.',
    history: [
      {
        title: 'The settlers from Kostur',
        year: '18th century',
        text: "Masons and carpenters arrived from today's northern Greece with families, hammers and songs. They liked the stone and the water. They stayed, and soon no serious building in Thrace went up without a Bratsigovo man.",
      },
      {
        title: 'How to whisper on a building site',
        year: '19th century',
        text: 'The builders called bread, money and the master by made-up words. So they could settle the price while the client stood between them and nodded.',
      },
      {
        title: 'A town with barricades',
        year: 'April–May 1876',
        text: 'Bratsigovo rose and held out for more than a week. The defenses were made by people who understood walls. The attacks were beaten off until the regular army came.',
      },
      {
        title: 'The man who took the blame',
        year: 'May 1876',
        text: 'Vasil Petleshkov was tortured to give away the conspirators. He said that no one else was guilty. He died of his wounds, and hundreds of people stayed alive thanks to this lie.',
      },
      {
        title: 'Hammers on a peg',
        year: 'Today',
        text: 'The tools are shiny with use, and on the handles you can see the place of the thumb. Outside still stand houses with wide eaves, built by the same hands. Look at the corners: they are straight even without a laser.',
      },
    ],
    relatedPeople: [
      {
        name: 'Vasil Petleshkov',
        role: 'Leader of the uprising (1845–1876)',
        connection: 'He headed the defense of Bratsigovo and took all the blame upon himself.',
      },
    ],
    nearbySites: [
      { name: "The builders' tools", distance: '0 m', description: 'Saws, a plane and worn-smooth handles' },
      {
        name: 'Church of St. John the Baptist',
        distance: '200 m',
        description: 'Solid work for their own town',
      },
    ],
    nearbyAttractions: [
      { distance: '7 km', description: 'A fortress named after a dove' },
      { distance: '10 km', description: 'A white cave with a fairy-tale resident' },
      { distance: '20 km', description: 'A town that also fought to the end' },
    ],
    restaurants: [
      { name: 'The Plumb Line and Broth Eatery', description: 'Soup laid in courses' },
      { name: 'The Master Measures by Eye, tavern', description: 'Big portions with no unit of measure' },
      { name: 'The Saw for Cake Pastry Shop', description: 'Straight slices, word of honor' },
      {
        name: 'The Right Angle Guesthouse',
        distance: '300 m',
        description: 'Wooden ceilings and level beds',
      },
    ],
    mission: {
      title: 'Mission: Talk Like a Builder',
      description: 'Learn how to build, to guard and to keep silent.',
      tasks: [
        { text: 'In the museum, find a tool that is still used today' },
        { text: 'Photograph an old house or the church in Bratsigovo' },
        { text: 'Invent three secret words and try to order lunch with them' },
        {
          text: 'Answer: what was the trade of the Bratsigovo masters?',
          quizQuestion: 'For which trade are the masters of Bratsigovo famous?',
          quizAnswer: 'Builders',
          quizHint: 'They leave houses, bridges and churches behind them.',
        },
      ],
      reward: { title: 'Keeper of the Secret Talk' },
    },
    funFact:
      'The secret talk had about seven hundred words. Two builders could discuss how rich the client was while he was treating them to rakia (fruit brandy).',
    quiz: { answers: ['Fishermen', '', 'Goldsmiths', 'Boatmen'] },
  },
  gallery: [
    { caption: 'Bratsigovo, the town of master builders' },
    { caption: 'A belfry raised by the masons of Bratsigovo' },
    { caption: 'A house with wide eaves, built for great-grandchildren' },
  ],
};
