import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Klisura burned in the last days of April 1876, so almost everything in its museum was saved from the ashes or brought back by people who had kept it in secret. Here is the story of Borimechkata, of the cherry-wood cannon and of the long column of refugees to Koprivshtitsa. In its halls is also the bell that announced the uprising on 20 April. All around is the Rose Valley, and in May the whole town smells of roses.',
    admission: '3 leva (€1.50)',
    tips: 'Climb up to Zli Dol, where the rebels made their stand. The rose harvest is from the end of May to the middle of June; come early in the morning.',
  },
  content: {
    heroSubtitle: 'A cherry-wood cannon and the scent of roses',
    fullDescription:
      "In Klisura two things are made with patience: rose oil and history. In the spring of 1876 the town swapped its stills for trenches and hauled cannons hollowed from cherry trunks up the hill of Zli Dol. Freedom lasted days, and fire took almost everything. The museum keeps what was left in the ground, in other people's chests and in stories. Climb the hill and you see both: the old trenches and the rows of roses.",
    history: [
      {
        title: 'Rose growers and woolen weavers',
        year: '19th century',
        text: 'The people of Klisura distilled roses, wove and traded. Along the crooked little streets there were fine homes and a school, and in the taverns the newspaper was read aloud. At first sight no one had a reason to take risks.',
      },
      {
        title: 'A town with sentry posts',
        year: 'April 1876',
        text: 'After the news from Koprivshtitsa Klisura rose. They raised a banner, dug trenches and chose who would stand guard. The first shot from a cherry-wood cannon made more noise than damage, but people breathed a sigh of relief: it fires!',
      },
      {
        title: 'The day of the fire',
        year: '26 April 1876',
        text: 'Tosun Bey attacked with thousands of bashi-bazouks (irregular troops), and the defense fell. The townspeople fled to Koprivshtitsa over cold Sredna Gora. They walked at night, with their children in their arms.',
      },
      {
        title: 'A novel instead of a monument',
        text: 'In "Under the Yoke" Vazov sent his heroes to this very hill. Borimechkata of the book was modeled on a real man from Klisura. Readers know him better than many generals.',
      },
      {
        title: 'Roses again',
        year: 'Today',
        text: 'The survivors came back, built and planted the bushes anew. The museum stands among houses that are younger than its stories. In May, early in the morning, the pickers pass the same hills with full aprons.',
      },
    ],
    relatedPeople: [
      {
        name: 'Nikola Karadzhov',
        role: 'Leader of the uprising in Klisura',
        connection: 'He headed the secret committee and the defense of the town.',
      },
      {
        name: 'Ivan Tankov, Borimechkata',
        role: 'Rebel from Klisura',
        connection: 'The strong man of Klisura whom Vazov turned into a hero of "Under the Yoke."',
      },
    ],
    nearbySites: [
      { name: 'The cherry-wood cannon', distance: '0 m', description: 'Wood, iron and a lot of hope' },
      {
        name: 'Zli Dol hill',
        distance: '1.5 km',
        description: "The defenders' trenches and a view of the town",
      },
    ],
    nearbyAttractions: [
      { distance: '13 km', description: 'The road by which the people of Klisura fled ends here' },
      { distance: '34 km', description: 'The town of the writer who described them' },
      {
        name: 'The rose gardens',
        distance: '2 km',
        description: 'Pink rows in May, green ones the rest of the time',
      },
    ],
    restaurants: [
      { name: 'The Rose in the Pocket Eatery', description: 'Lamb soup and rice pudding' },
      { name: "The Bear's Portion Tavern", description: "For people with Borimechkata's appetite" },
      { name: 'The Ten Drops of Oil Pastry Shop', description: 'Rose preserve and crisp wafers' },
      {
        name: 'The Still Has Cooled, guesthouse',
        distance: '300 m',
        description: 'A yard with roses and an old swing',
      },
    ],
    mission: {
      title: 'Mission: The Guards of Zli Dol',
      description: 'See the town from the hill where they defended it.',
      tasks: [
        { text: 'Find the cherry-wood cannon and count its iron hoops' },
        { text: 'Photograph the museum or a monument to the uprising in Klisura' },
        { text: 'Find the bell that called Klisura to rise on 20 April' },
        {
          text: 'Answer: what wood are the cannons made of?',
          quizQuestion: 'What wood were the cannons of the Klisura rebels made of?',
          quizAnswer: 'Cherry',
          quizHint: 'Children also wear its fruit as earrings.',
        },
      ],
      reward: { badge: 'Sentinel of Zli Dol', title: 'Rose of Klisura' },
    },
    funFact:
      "One kilogram of rose oil takes more than three tons of blossom. That's why the pickers get up before the sun: with the heat the scent leaves.",
    quiz: { answers: ['', 'Oak', 'Pine', 'Walnut'] },
  },
  gallery: [
    { caption: 'The museum in Klisura, the town of roses' },
    { caption: 'A still in which roses turn into oil' },
    { caption: 'A rose in the early morning before picking' },
  ],
};
