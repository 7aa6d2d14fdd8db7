import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: 'A clock of stones and shadows',
    fullDescription:
      "The path leads through oaks, and just when you decide that you're lost, the forest opens. In the clearing there are stones like tables, beds, gates and one huge animal that everybody sees differently. Water runs over them in little channels. Even after a perfectly ordinary rain it looks as if something important were about to happen.",
    history: [
      {
        title: 'The magma cools',
        year: 'Millions of years ago',
        text: 'Fiery rock cooled slowly underground, then time uncovered and cracked it. Cold, water and roots rounded the stones. The rock is called syenite, a relative of granite, and its grains glitter in the sun.',
      },
      {
        title: 'The Thracians come with gifts',
        year: '1st millennium BC',
        text: 'People hollowed out circles, steps and channels and offered wine, milk and grain. Some stones point to the sunrise on special days. The sun was both the clock and a guest at the feast.',
      },
      {
        title: 'The tax stays in the name',
        text: 'In Ottoman times a tax on sheep called beglik was collected in these parts. "Tash" is a stone. So the old sanctuary ended up named after something very down-to-earth: a tax bill.',
      },
      {
        title: 'The forest speaks',
        text: 'Archaeologists began to dig at the place, which until recently had been hidden in a closed hunting ground. Hearths, clay and coins came out. It turned out that the clearing had been busy for more than a thousand years.',
      },
      {
        title: 'The sun keeps to the timetable',
        year: 'Today',
        text: 'A wooden path and signs help you find the main stones. It is most beautiful early, when the rays come in low between the trunks and every shadow looks deliberate.',
      },
    ],
    relatedPeople: [
      {
        name: 'Tsonya Drazheva',
        role: 'Archaeologist (20th–21st century)',
        connection: 'She explored the sanctuary and told the world about it.',
      },
    ],
    nearbySites: [
      { name: 'Apostol Tash', distance: '100 m', description: 'A huge stone on two small supports' },
      { name: 'The Marriage Bed', distance: '50 m', description: 'A stone bed with a sunny side' },
    ],
    nearbyAttractions: [
      { distance: '3.7 km', description: 'A river under lianas' },
      { distance: '18 km', description: 'What the ships carried' },
      { distance: '23 km', description: 'A town with three names' },
    ],
    restaurants: [
      { name: 'The Shadow Arrives at Five, eatery', description: 'Fish and tomatoes from the yard' },
      { name: 'The Stone Pillow Café', description: 'Coffee for people who are awake' },
      { name: 'The Beglik on Kebapcheta Grill', description: 'Grilled minced-meat rolls, tax included' },
      {
        name: 'Sunny Sleeps at Our Place, guesthouse',
        distance: '5 km',
        description: 'The blinds are thick',
      },
    ],
    mission: {
      title: 'Mission: What Time Is It by Stone',
      description: 'Tell the time without looking at your phone.',
      tasks: [
        { text: 'Find a water channel and follow where it leads' },
        { text: 'Photograph the biggest stones' },
        { text: 'Stand with your back to the sun and guess whether your shadow will grow or shrink' },
        {
          text: 'Answer: what shows the time among the stones?',
          quizQuestion: 'Which light in the sky shows the time among the stones of Begliktash?',
          quizAnswer: 'The sun',
          quizHint: "At night the clock doesn't work.",
        },
      ],
      reward: { badge: 'Stone Clock Hand', title: 'Clockmaker of the Thracians' },
    },
    funFact:
      'One of the heavy stones touches its base in only two places. It has stood like that for thousands of years, which is excellent news for everyone who has walked under it.',
    quiz: { answers: ['The moon', '', 'The Pole Star', 'Venus'] },
  },
  gallery: [
    { caption: 'The megaliths of Begliktash against a sea sunset' },
    { caption: 'Oaks along the path that leads to the sanctuary' },
    { caption: 'A wine vessel: the stone channels awaited it on feast days' },
  ],
};
