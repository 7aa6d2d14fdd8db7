import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Before it burned, Teteven was so rich that it was called Altan Teteven, the Golden. The museum on the square tells of that splendor and of what remained after the kardzhalii (armed brigands): colorful rugs, woodcarving, copper pots and rifles. Levski passed through too and formed one of his most active committees here. Among the oldest finds is the skull of a cave bear.',
    admission: '3 leva (€1.50)',
    tips: "Ask about the Teteven rugs and how they differ from those of Chiprovtsi. Skoka Waterfall is about an hour's walk from town.",
  },
  content: {
    heroSubtitle: 'The golden town that started over',
    fullDescription:
      "Teteven was so wealthy that it was called Golden, and burned so thoroughly that only four houses were left. The museum has both halves of the story: colorful rugs and copper bowls, and beside them rescued trifles, charred beams and weapons. Outside, the Beli Vit passes under the bridges, the Balkan Mountains close the horizon, and you see why the people didn't move away.",
    history: [
      {
        title: 'Altan Teteven',
        year: '17th–18th century',
        text: 'Craftsmen made ironware, rugs and leather and sold them far from the mountains. The town had hundreds of houses and plenty of pride. The merchants came back with full purses and tales of distant fairs.',
      },
      {
        title: 'Four houses are left',
        text: 'An army of brigands came in and burned everything. Tradition says only four houses remained. Years later the survivors returned, swept out the ashes and built on the old foundations.',
      },
      {
        title: 'The secret mail',
        text: 'Levski formed a committee here of merchants, craftsmen and teachers. Then Dimitar Obshti decided to rob the state treasury, against orders. The money was taken, but soon dozens of people were arrested.',
      },
      {
        title: 'The bridge at Kostina',
        year: '12 May 1876',
        text: 'Georgi Benkovski and three companions were looking for a way through the wet mountains. At Ribaritsa an ambush awaited them. The leader of the Flying Band was killed, and Zahari Stoyanov survived to tell of it.',
      },
      {
        title: 'A museum from door to door',
        text: 'Teachers went around the homes and asked people for old things. Some gave a pistol, others a tablecloth. So Teteven put its memory together the same way it had put together its houses.',
      },
    ],
    relatedPeople: [
      {
        role: 'Revolutionary (1843–1876)',
        connection: 'He was killed near Ribaritsa while looking for a way through the mountains of Teteven.',
      },
      {
        role: 'Revolutionary († 1873)',
        connection: 'He won over men from Teteven for the robbery at Arabakonak, which set off the arrests.',
      },
    ],
    nearbySites: [
      { name: 'The rug hall', distance: '0 m', description: 'Red, green and endless patience' },
      {
        name: 'The hall of ancient finds',
        description: 'The skull of a cave bear and a handful of Roman silver',
      },
    ],
    nearbyAttractions: [
      { distance: '14 km', description: 'A monastery above the clouds' },
      { distance: '21 km', description: 'Five underground halls on a short tour' },
      { name: 'Skoka Waterfall', distance: '4 km', description: 'A forest path with a cool ending' },
    ],
    restaurants: [
      { name: 'The Four Houses Eatery', description: 'Trout from the Vit and baked beans' },
      { name: 'The Golden Morsel Tavern', description: 'Salamurka (trout in herb broth) and mountain stews' },
      { name: 'The Pistol on the Wall Café', description: 'Coffee, with no revolutions before ten' },
      {
        name: 'The Rug with a Tail Guesthouse',
        distance: '350 m',
        description: 'A veranda above the river and a cat under contract',
      },
    ],
    mission: {
      title: 'Mission: The Gold of Teteven',
      description: 'Discover what is precious when everything else has burned.',
      tasks: [
        { text: 'Find a Teteven rug and count its colors' },
        { text: 'Photograph the museum building together with the mountains behind it' },
        { text: 'Choose an object you would save from a fire and explain why' },
        {
          text: 'Answer: what does "Altan" mean?',
          quizQuestion: 'What does the word "Altan" mean in the old name Altan Teteven?',
          quizAnswer: 'Gold',
          quizHint: 'A medal of this kind goes to the winner.',
        },
      ],
      reward: { badge: 'Golden Citizen of Teteven', title: 'Rescuer of Memories' },
    },
    funFact:
      "Teteven's golden name doesn't come from a mine. People made it up because of its merchants' purses. They say the houses then stood so close that you could cross the whole town over the roofs.",
    quiz: { answers: ['Big', '', 'Old', 'Mountain'] },
  },
  gallery: [
    { caption: 'The museum in Teteven before the high mountains' },
    { caption: 'A carpet from Teteven in the colors of the mountains' },
    { caption: 'A hearth in a home rebuilt after the fire' },
  ],
};
