import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Basarbovo is the only rock monastery in Bulgaria where monks still live. Saint Dimitar, an ordinary shepherd from the village, prayed here, and his relics later left for Bucharest. Forty-eight steps lead to the church in the rock. The yard is full of flowers, and the cells are cut into the rock itself: cool in August and dry in January.',
    admission: 'Free',
    tips: 'Fill your bottle at the well that the saint himself is said to have dug. From Ruse the monastery is about a quarter of an hour by car.',
  },
  content: {
    heroSubtitle: 'A monastery where someone still answers the door',
    fullDescription:
      'The other rock monasteries along the Lom have long been empty, but in Basarbovo someone waters the flowers. The yard is tidy, the well is cold, and narrow steps lead to a church in the rock. Before he became a saint, Dimitar grazed cattle and liked to pray quietly.',
    history: [
      {
        title: 'Noted by the taxman',
        text: 'The monastery appeared in an Ottoman tax register. For many medieval places the first witness is not a poet but a man collecting taxes.',
      },
      {
        title: 'The shepherd by the river',
        text: "The story goes that Dimitar stepped on a bird's nest by accident and was so upset that he punished his foot: for three years he left it bare, winter and summer. People remember his compassion more than his miracles.",
      },
      {
        title: 'The saint departs',
        text: 'During a Russo-Turkish war his relics were taken to Bucharest. Plague broke out there, and the city prayed to the newcomer. Since then the Romanians have honored him as the protector of their capital.',
      },
      {
        title: 'One monk and one broom',
        text: 'Father Hrisant settled in the deserted monastery. He mended steps, cleaned cells and planted a garden. So the rock had a window again that was lit in the evening.',
      },
    ],
    relatedPeople: [
      {
        name: 'Saint Dimitar of Basarbovo',
        role: 'Shepherd and hermit',
        connection:
          'He lived in the rocks near the village. His relics are kept in Bucharest, and the monastery bears his name.',
      },
      {
        name: 'Father Hrisant',
        role: 'Monk (20th century)',
        connection: 'He revived the monastery in 1937 and chose the steepest garden for miles around.',
      },
    ],
    nearbySites: [
      { name: "The saint's well", distance: '0 m', description: 'Cold water for a hot day' },
      { name: 'The rock church', distance: '50 m', description: 'Forty-eight steps to silence' },
    ],
    nearbyAttractions: [
      { distance: '11 km', description: 'Figures hurrying across a ceiling' },
      { distance: '12 km', description: "An honest chronicler's desk" },
      { distance: '22 km', description: 'A fortress with streets for narrow shoulders' },
    ],
    restaurants: [
      {
        name: 'Barefoot in the Dew Eatery',
        distance: '1 km',
        description: 'Lenten beans and fried zucchini',
      },
      {
        name: 'The Sheep Waits at the Door, tavern',
        description: "No lamb, but there's gyuvech (clay-pot stew)",
      },
      { name: 'The Flowerpot on the Rock Teahouse', description: 'Mint from the yard and a small cookie' },
      {
        name: 'The Light in the Little Window Guesthouse',
        distance: '1.5 km',
        description: 'Light blankets and many crickets',
      },
    ],
    mission: {
      title: 'Mission: Barefoot as a Saint',
      description: 'Step so that not even an ant takes offense.',
      tasks: [
        { text: 'Count the steps to the rock church' },
        { text: 'Photograph the rock with the cells' },
        { text: 'Watch where you tread for ten whole steps and find the smallest living creature' },
        {
          text: 'Answer: in which city is the saint today?',
          quizQuestion: 'In which city are the relics of Saint Dimitar of Basarbovo today?',
          quizAnswer: 'Bucharest',
          quizHint: 'The capital of Romania.',
        },
      ],
      reward: { badge: 'Quiet Step', title: 'Guest of the Rock Yard' },
    },
    funFact:
      "Every autumn thousands of people in Bucharest line up before the relics of a shepherd from a village near Ruse. He is probably the gentlest of Bulgaria's ambassadors.",
    quiz: { answers: ['Rome', 'Moscow', '', 'Thessaloniki'] },
  },
  gallery: [
    { caption: 'The rock monastery of Basarbovo, still lived in today' },
    { caption: 'The well that legend says the saint dug himself' },
    { caption: 'Sheep by the river, like those the future saint tended' },
  ],
};
