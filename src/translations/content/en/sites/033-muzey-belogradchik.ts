import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'The Panov House of 1810 is among the oldest in Belogradchik and stands at the foot of the red rocks. The museum in it shows how people lived in these parts between the vineyard, the sheepfold and the fortress: pots, textiles, weapons and jewelry. There are also things from the uprising of 1850, when the peasants of the northwest rose against the lords of their land and paid dearly.',
    admission: '2 leva (€1) / guided talk 5 leva (€2.50)',
  },
  content: {
    heroSubtitle: 'A veranda facing the red rocks',
    fullDescription:
      "The Panov House dates from 1810, and its windows look at a neighbor nobody else has: a forest of red rocks. Inside, everything is on a human scale. A low table, a heavy rug, a rifle on the wall and a bride's chest. After it the fortress above seems twice as big.",
    history: [
      {
        title: 'A veranda for everything',
        text: 'The home was built of stone and wood, with a wide veranda. On the veranda people slept, strung tobacco, received guests and watched the weather over the rocks.',
      },
      {
        title: 'The summer of the uprising',
        text: 'The peasants around Vidin, Belogradchik and Lom rose for their land. They set out with scythes, pitchforks and a few rifles. Cannons met them by the fortress, and the end was bloody.',
      },
      {
        title: 'Jewelry from the villages around',
        text: 'The house became a museum. Textiles, weapons and jewelry from the villages around were arranged in the rooms, and the veranda stayed as it was: the best place in the whole building.',
      },
    ],
    relatedPeople: [
      {
        name: 'The master potter',
        role: 'Nameless craftsman (19th century)',
        connection:
          'He did not sign his pots. His name is forgotten, but his bowls are still whole and stand in the museum.',
      },
    ],
    nearbySites: [
      { distance: '800 m', description: 'A fortress where nature built half the walls' },
      { name: 'The veranda', distance: '0 m', description: 'The best place to argue about the weather' },
    ],
    nearbyAttractions: [
      { distance: '17 km', description: 'A cave with drawings and wine' },
      { distance: '41 km', description: "A monastery below the goldsmiths' mountain" },
      {
        name: 'The Madonna Rock',
        distance: '2 km',
        description: 'Look at it from the side, toward evening',
      },
    ],
    restaurants: [
      {
        name: 'The Rock Wants Seconds, eatery',
        description: 'Kachamak (cornmeal mush) with white cheese and cracklings',
      },
      {
        name: 'The Monk Has Ordered, grill',
        distance: '400 m',
        description: 'Kebapcheta (grilled minced-meat rolls) worth coming out of the rocks for',
      },
      { name: 'Red Stone, White Sugar Café', description: 'Fig preserve and a view' },
      {
        name: "The Horseman Hasn't Dismounted, guesthouse",
        distance: '500 m',
        description: 'A veranda for waiting for the sunrise',
      },
    ],
    mission: {
      title: 'Mission: A Guest in the Panov House',
      description: 'Behave yourself: here the owners may still come back.',
      tasks: [
        { text: 'Stand on the veranda and count the rocks that look like people' },
        { text: 'Photograph an old pot in three colors' },
        { text: 'Find something whose work your phone does today' },
        {
          text: 'Answer: where did people sleep, work and watch the weather?',
          quizQuestion:
            'Which part of the Panov House served for sleeping, for guests and for stringing tobacco?',
          quizAnswer: 'The veranda',
          quizHint: 'It has a roof but lacks a wall.',
        },
      ],
      reward: { badge: 'Master for an Hour', title: 'Friend of the Panov House' },
    },
    funFact:
      'The potters of Belogradchik colored their pots in yellow, brown and green. Look at them closely: those are exactly the colors of the rocks, the moss and the vine they saw from their doorstep.',
    quiz: { answers: ['The cellar', '', 'The attic', 'The pantry'] },
  },
  gallery: [
    { caption: 'The Panov House, its wide veranda facing the rocks' },
    { caption: 'A low table around which the whole family gathers' },
    { caption: 'A patterned plate from the workshop of a local potter' },
  ],
};
