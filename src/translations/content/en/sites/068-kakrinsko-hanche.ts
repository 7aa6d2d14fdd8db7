import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'At the little inn near Kakrina, at the end of December 1872, Ottoman policemen captured Vasil Levski. He spent the night here on his way from Lovech, and at dawn the house was surrounded. The inn has been rebuilt on its old foundations, with low ceilings and a hearth, and beside it is a monument. Was there a traitor, and who was he? Historians still argue about it.',
    admission: '3–4 leva (€1.50–2) / guided talk 10 leva (€5)',
    tips: "Stand on the threshold and look toward the fence: that's where he tried to escape. Kakrina is about 20 minutes by car from Lovech; combine it with the Levski museum.",
  },
  content: {
    heroSubtitle: 'The winter the gate closed',
    fullDescription:
      "A small building with a low ceiling stands by the road near the village of Kakrina. One winter morning in 1872 Ottoman policemen surrounded it, and for Vasil Levski freedom ended a few steps from the door. Who betrayed his route is still disputed, so go in without rushing to name a culprit. Look at the hearth, the low threshold and the field outside. You'll feel how close he came to getting away.",
    history: [
      {
        title: 'The committee loses its guardian',
        year: 'Autumn 1872',
        text: 'After the robbery of a Turkish mail convoy near Arabakonak the authorities seized dozens of people. Some talked. Levski got letters begging him to start an uprising at once. He refused, because the people were not ready yet, and set out to save the documents.',
      },
      {
        title: 'A night at the inn',
        year: '26 December 1872',
        text: "With one companion Levski left Lovech for Tarnovo. The committee's archive was sewn into the pack saddle of the horse. In the evening he stopped at a trusted man's place. The inn was close to the road but also to the forest. No one knew that by morning the yard would be full of guards.",
      },
      {
        title: 'The fence',
        year: '27 December 1872',
        text: 'At dawn the inn was surrounded. Levski fired and ran. The story goes that the fence stopped him. He was struck on the head and tied up. The policemen had a description, but still wondered who this man was and where to take him.',
      },
      {
        title: 'The last road',
        year: 'January – February 1873',
        text: 'They took him to Tarnovo and then to Sofia, where he answered the judges calmly and took everything upon himself. He was hanged at the edge of the town. The Apostle has no grave that one could visit.',
      },
      {
        title: 'A house of memory',
        text: 'The inn was rebuilt on its old foundations, so that the rooms would be in their places. A monument was put up beside it. Those who come here usually stay longer than they meant to, and speak quietly.',
      },
    ],
    relatedPeople: [
      {
        role: 'Apostle of Freedom (1837–1873)',
        quote: '"Time is in us, and we are in time."',
        connection: 'At the inn he spent his last night in freedom.',
      },
      {
        name: 'Hristo Tsonev Latinetsa',
        role: 'Innkeeper and companion',
        connection: 'He kept the inn and took the Apostle in. He was arrested together with him.',
      },
      {
        name: 'Nikola Tsvyatkov',
        role: 'Committee courier',
        connection: 'He traveled with Levski from Lovech and was captured in the same place.',
      },
    ],
    nearbySites: [
      { name: 'The hearth', distance: '0 m', description: 'The room where guests waited for morning' },
      {
        name: 'The monument in the yard',
        distance: '50 m',
        description: 'A stone figure and many fresh flowers',
      },
    ],
    nearbyAttractions: [
      { distance: '19 km', description: "The Apostle's belongings and letters in Lovech" },
      { distance: '16 km', description: 'Rock windows to the sky' },
      { distance: '23 km', description: 'Blue-green cascades in the forest' },
    ],
    restaurants: [
      {
        name: 'The Quiet Hearth Eatery',
        distance: '1.5 km',
        description: 'Soup and homemade bread for travelers',
      },
      { name: 'The Old Highway Teahouse', description: 'Linden tea and a window on the fields' },
      { name: 'The Snowy Path Guesthouse', distance: '2 km', description: 'Four rooms and a lot of silence' },
      {
        name: 'The Morning Window Hotel',
        distance: '17 km',
        description: 'A quiet hotel in Lovech, close to the river',
      },
    ],
    mission: {
      title: 'Mission: The Night before Morning',
      description: "Follow Levski's last free steps.",
      tasks: [
        { text: 'Enter the inn and find the place of the hearth' },
        { text: 'Photograph the inn from outside' },
        { text: 'Stand by the fence where Levski tried to escape and be silent for a minute' },
        {
          text: 'Answer: in which month was Levski captured?',
          quizQuestion: 'In which month was Levski captured at Kakrina Inn?',
          quizAnswer: 'December',
          quizHint: 'The last one of the year.',
        },
      ],
      reward: { title: 'Quiet Companion' },
    },
    funFact:
      'The convoy set off for Tarnovo without knowing whom it was taking. To the guards he was just a wounded stranger, and only in the town did they realize they had caught the Apostle.',
    quiz: { answers: ['', 'July', 'October', 'March'] },
  },
  gallery: [
    { caption: 'The Kakrina Inn on a winter night' },
    { caption: 'A hearth where a tired traveler stopped' },
    { caption: 'A bare tree by a road left empty at dawn' },
  ],
};
