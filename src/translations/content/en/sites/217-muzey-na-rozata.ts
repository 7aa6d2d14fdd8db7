import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'The Museum of the Rose smells sweet from the door, and that is no perfume but hundred-year-old vessels of rose oil. A kilogram of oil takes over three tons of blossom, picked by hand before the sun is up. On show are the copper stills, the kunkumi flasks the oil traveled to Paris in, and the laboratory where fakes were found out. Photographs of rose pickers show whole families in the gardens, and dozens of varieties bloom in the park outside. To this day oil from Kazanlak goes into the most expensive perfumes in the world.',
    workingHours: 'Daily 09:00–17:00. In May and June it closes later.',
    admission: '6 leva (€3). Guided talk: 10 leva (€5).',
    tips: "Come at the end of May or the beginning of June: that's when the Rose Festival is on, but so are the biggest crowds. Stroll through the Rosarium and try rose jam.",
  },
  content: {
    heroSubtitle: 'Three tons of petals in one little bottle',
    fullDescription:
      'Roses are picked at dawn, with cold fingers and thorns in the sleeves, because the scent flies off as soon as the sun gets warm. The museum in Kazanlak tells of this hurried work: baskets, copper stills, tiny bottles and people who knew real oil by a single sniff. Outside is the Rosarium. If you are here in May, follow your nose.',
    history: [
      {
        title: 'A rose looks for a valley',
        year: '17th century',
        text: 'The oil-bearing rose arrived from the east and found what it needed between the Balkan Mountains and Sredna Gora: dew, light soil and mild winters. It stayed for good.',
      },
      {
        title: 'Drops for Paris',
        year: '19th century',
        text: 'Merchants from Kazanlak sent oil to Europe in metal flasks sealed with wax. The road was long, and the load was worth as much as a house. That is why the guard slept with one eye open.',
      },
      {
        title: 'A town celebrates a flower',
        text: 'Kazanlak held its first rose festival. There were flowers, good deeds and people in their very best clothes. More than a century later there is still a queen, but work still starts at five in the morning.',
      },
      {
        title: 'A scholar among the thorns',
        text: 'Konstantin Malkov planted an experimental rose field. He studied which plant gives more oil, when to pick it and how to spot a fraud.',
      },
      {
        title: 'An exhibition you can smell',
        text: 'A museum collection about the rose opened, and later it moved to a new building in the park. One of the rose oil vessels was last filled in 1947, and it still smells of roses.',
      },
    ],
    relatedPeople: [
      {
        name: 'Konstantin Malkov',
        role: 'Agronomist',
        connection: 'He began the scientific work on the oil-bearing rose in Kazanlak.',
      },
      {
        name: 'The rose pickers',
        role: 'The people of the earliest shift',
        connection:
          'They pick flower by flower before noon. Without their hands there is neither oil nor festival.',
      },
    ],
    nearbySites: [
      {
        name: 'The Rosarium',
        distance: '0 m',
        description: 'Roses from many countries, each with a character of its own',
      },
      { distance: '350 m', description: 'Painted horses under a Thracian mound' },
    ],
    nearbyAttractions: [
      { distance: '16 km', description: 'Domes among green slopes' },
      { distance: '38 km', description: 'A Roman square with concerts' },
    ],
    restaurants: [
      { name: 'The Thorn on the Fork Restaurant', description: 'Lamb, green salad and nothing pink' },
      { name: 'The Smokeless Still Eatery', distance: '300 m', description: 'Home cooking by the park' },
      { name: 'Five in the Morning Pastry Shop', description: 'Rose jam and sleepy faces' },
      { name: 'The Nose Decides, café', description: 'Lemonade with one drop of surprise' },
      { name: 'The Petal Under the Door Hotel', distance: '700 m', description: 'Windows onto the valley' },
    ],
    mission: {
      title: "Mission: The Merchant's Nose",
      description: 'Know the rose with your eyes closed.',
      tasks: [
        { text: 'Find a copper still and follow the path of the steam with a finger in the air' },
        { text: 'Photograph a rose or a rose bush without picking it' },
        { text: 'Smell three things and put them in order from quietest to loudest' },
        {
          text: 'Answer: what time are roses picked?',
          quizQuestion: 'At what time of day is the oil-bearing rose picked?',
          quizAnswer: 'In the morning',
          quizHint: 'Before the sun gets warm and before most people have had breakfast.',
        },
      ],
      reward: { badge: 'A Drop of Rose', title: 'Picker Without Thorns' },
    },
    funFact:
      "A single gram of rose oil takes over a thousand flowers. That's why the old merchants counted drops, not bottles.",
    quiz: { answers: ['At noon', 'In the afternoon', 'At midnight'] },
  },
  gallery: [
    { caption: "The museum's copper still among the rows of roses" },
    { caption: 'An oil-bearing rose, picked before the sun grows hot' },
    { caption: 'A costume for the Rose Festival, which also picks a queen' },
  ],
};
