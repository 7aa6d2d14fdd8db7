import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "Nine vessels of pure gold came out of the clay near Panagyurishte on 8 December 1949. The Deykov brothers were digging for a tile factory and at first took the find for brass. It's the wine service of a Thracian ruler, with rhytons in the shape of animal heads and a total weight of over 6 kilograms. The museum shows the treasure and its story, and next to it the cherry-wood cannon and the rebels' rooms.",
    admission: '6 leva (€3) / guided talk 10 leva (€5)',
    tips: 'The original often travels the world, so ask whether it is at home. Look for the small openings in the rhytons where the wine ran out.',
  },
  content: {
    heroSubtitle: 'Nine golden cups and one cannon of cherry wood',
    fullDescription:
      "In Panagyurishte the most precious things were found or made by ordinary people. A Thracian ruler's golden service came out from under three brothers' pickaxes. The cherry-wood cannon was hollowed out by local craftsmen who had never made a weapon. The museum shows them almost side by side, and you begin to wonder which of the two shines more.",
    history: [
      {
        title: 'Wine for the king and his guests',
        year: '4th–3rd century BC',
        text: 'An unknown master made nine vessels: an amphora, a dish, and heads of women and animals to drink from. The amphora has two holes in the bottom, so that two people could swear loyalty while drinking together.',
      },
      {
        title: 'Ten days of freedom',
        year: 'April–May 1876',
        text: 'In Panagyurishte bells rang, a provisional government met, and a schoolteacher waved a flag. Craftsmen hollowed cannons out of cherry trunks. Then the army came, and the town burned.',
      },
      {
        title: 'Brothers with pickaxes',
        year: '8 December 1949',
        text: 'Pavel, Petko and Mihail Deykov were digging clay for the factory. A pickaxe struck something yellow, and the three decided that it was old brass-band instruments. They washed it in a puddle. It turned out that they had washed 6 kilograms of gold.',
      },
      {
        title: 'A treasure with luggage',
        year: '20th–21st century',
        text: 'The nine vessels travel the world, and lines form in Tokyo, Paris and New York. When they come home, they are kept in a room of their own with a thick door. The people of Panagyurishte welcome them like relatives from abroad.',
      },
      {
        title: 'Memory a step away',
        year: 'Today',
        text: 'Next to the gold is the story of the uprising: weapons, seals, clothes and names. The first part impresses, the second stays with you. So walk through the rooms in both directions before you leave.',
      },
    ],
    relatedPeople: [
      {
        name: 'The Deykov brothers',
        role: 'Workers',
        connection: 'Pavel, Petko and Mihail found the treasure and handed it in instead of hiding it.',
      },
      {
        name: 'Pavel Bobekov',
        role: 'Military leader of the uprising (1852–1877)',
        connection:
          'A teacher who commanded the defense of the town. He survived the fighting but died young, in exile.',
      },
    ],
    nearbySites: [
      { name: 'The treasure room', distance: '0 m', description: 'Nine vessels in a dark room' },
      { name: 'The Tutev House', distance: '200 m', description: 'Here the uprising was proclaimed aloud' },
    ],
    nearbyAttractions: [
      { description: 'Needle, thread and one flag' },
      { distance: '9 km', description: 'The forest where everything was decided' },
      { distance: '15 km', description: 'Roses and warm water after a lot of history' },
    ],
    restaurants: [
      {
        name: 'The Golden Puddle Restaurant',
        description: 'Panagyurishte kebap (meat stew) on a plain plate',
      },
      { name: 'The Cannon Keeps Quiet, eatery', description: 'Mushroom soup, and cherries for dessert' },
      { name: 'The Amphora with Two Holes Pastry Shop', description: 'A sundae for two with straws' },
      { name: 'The Nine Keys Hotel', distance: '300 m', description: 'Eight rooms and one riddle' },
      {
        name: 'The Cherry Log Guesthouse',
        distance: '500 m',
        description: 'Wooden furniture and no weapons',
      },
    ],
    mission: {
      title: 'Mission: Gold and Cherry',
      description: 'Discover two treasures made in different fires.',
      tasks: [
        { text: "Find a ram's head and a stag's head among the vessels" },
        { text: 'Photograph the museum building or a monument in the center' },
        { text: 'Find the little cannon and explain to someone why they put iron hoops on it' },
        {
          text: 'Answer: how many vessels make up the treasure?',
          quizQuestion: 'How many gold vessels make up the Panagyurishte Treasure?',
          quizAnswer: 'Nine',
          quizHint: 'One less than the fingers on your hands.',
        },
      ],
      reward: { title: 'Friend of the Craftsmen' },
    },
    funFact:
      "On the golden dish twenty-four acorns and seventy-two men's heads are set in circles. All of them were made by hand, and the closer they are to the middle, the smaller they get.",
    quiz: { answers: ['Three', 'Twelve', '', 'Twenty-seven'] },
  },
  gallery: [
    { caption: 'A golden rhyton from the Panagyurishte Treasure' },
    { caption: 'The golden amphora from which two drank to loyalty' },
    { caption: 'A wheeled cannon from the hall of the April Uprising' },
    { caption: 'A lion banner like the one a schoolteacher waved' },
  ],
};
