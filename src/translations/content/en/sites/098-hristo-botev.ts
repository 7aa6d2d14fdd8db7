import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "Hristo Botev was born in Kalofer, into the family of the schoolmaster Botyo, a strict father and one of the most learned men in town. The museum shows the house, the school and the park with the monument, where thousands gather every year on 2 June. Among the belongings are the poet's pocket watch, photographs from his exile and sheets in his handwriting. His mother Ivanka, who knew hundreds of songs, has a place of her own.",
    admission: '5 leva (€2.50)',
    tips: 'Read "To My Mother" in the yard before you go in. Kalofer is also a town of lace: ask where they make it with bobbins.',
  },
  content: {
    heroSubtitle: "The strict teacher's town, and his wild son's",
    fullDescription:
      "Kalofer is small and neatly set below the highest cliffs of the Balkan Mountains. Here Hristo Botev learned to read from his father, romped with his friends and listened to his mother's songs. He left at nineteen and never returned. The house is modest, the monument is huge, and between them is a park where on 2 June the sirens stop everyone.",
    history: [
      {
        title: "The schoolmaster's child",
        text: 'Hristo was the first of the many children of Botyo Petkov and Ivanka. He was born on Christmas Day by the old calendar, when the house smelled of fresh bread. His father taught at the Kalofer school, translated books and could not stand laziness.',
      },
      {
        title: 'The first poem',
        text: 'Petko Slaveykov printed "To My Mother" in his newspaper. There was no name under it. Soon its author was no longer in Kalofer either: after a bold speech before his townsfolk he was sent far away to keep him from harm.',
      },
      {
        title: 'Editor, teacher, fugitive',
        text: 'In Romania Botev published newspapers, taught, starved and quarreled with half the exiles. He wrote at night by candlelight. His poems are few, but there is not one line too many in them.',
      },
      {
        title: 'The steamer and the mountain',
        year: 'May 1876',
        text: 'About two hundred men boarded the Radetzky as gardeners and left it at Kozloduy as a band. A few days later their voivode was killed in the mountains above Vratsa. He was not yet twenty-nine.',
      },
      {
        title: 'A town on the ashes',
        year: '1877–today',
        text: "In the war Kalofer burned down almost entirely. The people came back, built houses, made lace to feed their children and restored the poet's home. The museum gathers what friends and relatives had managed to hide.",
      },
    ],
    relatedPeople: [
      {
        role: 'Poet and revolutionary (1848–1876)',
        quote: '"He who falls in battle for freedom does not die."',
        connection: 'He grew up in Kalofer and last saw his native town at nineteen.',
      },
      {
        name: 'Botyo Petkov',
        role: 'Teacher and man of letters (1815–1869)',
        connection: "The poet's father made the Kalofer school famous and sent pupils to study abroad.",
      },
      {
        name: 'Ivanka Boteva',
        role: "The poet's mother (1823–1911)",
        connection:
          'She sang folk songs that her son remembered all his life. She outlived him by thirty-five years.',
      },
    ],
    nearbySites: [
      {
        name: 'The monument to Botev',
        distance: '100 m',
        description: 'The poet looks at the mountains, and you look up',
      },
      {
        name: 'The old school',
        distance: '250 m',
        description: 'Desks, a blackboard and the stern spirit of Botyo',
      },
    ],
    nearbyAttractions: [
      { distance: '19 km', description: 'The home of a friend from the same valley' },
      { distance: '15 km', description: 'Water falls from the cliffs below Botev Peak' },
      {
        name: 'Byala Reka',
        distance: '5 km',
        description: 'A nature trail with footbridges over fast mountain water',
      },
    ],
    restaurants: [
      {
        name: 'The Teacher Gives a Two, eatery',
        description: 'Two kebapcheta (grilled minced-meat rolls) and not one excuse',
      },
      { name: "Kalifer's Portion Tavern", description: 'A haiduk dish for a whole company' },
      { name: 'The Bobbin and Sugar Café', description: 'White fondant on a lace tablecloth' },
      { name: 'The Inky Notebook Guesthouse', distance: '400 m', description: 'A wooden desk in every room' },
      {
        name: 'The Mountain in the Window Hotel',
        distance: '900 m',
        description: 'The finest picture is free',
      },
    ],
    mission: {
      title: 'Mission: A Poem in Your Pocket',
      description: 'Meet the boy before he became a monument.',
      tasks: [
        { text: "Find the press that printed Botev's newspaper" },
        { text: 'Photograph the big monument to Botev' },
        { text: 'Choose four lines by Botev and read them aloud in the park' },
        {
          text: "Answer: what was the work of Botev's father?",
          quizQuestion: "What was Hristo Botev's father by profession?",
          quizHint: 'He writes with chalk all day.',
        },
      ],
      reward: { badge: 'Verse of Kalofer', title: "The Poet's Comrade" },
    },
    funFact:
      "The only book of Botev's poems to come out in his lifetime is from 1875. He wrote about twenty poems in all, just enough to learn in one summer.",
    quiz: { answers: ['Merchant', 'Haiduk', 'Priest'] },
  },
  gallery: [
    { caption: 'The Hristo Botev Museum in his native Kalofer' },
    { caption: 'The monument to the poet above the rooftops of Kalofer' },
    { caption: 'The house with the wooden veranda where Botev grew up' },
    { caption: 'Kalofer lace, fine as a cobweb' },
    { caption: 'A school desk from the time of the schoolmaster Botyo Petkov' },
    { caption: 'The Balkan Mountains behind the last houses of the town' },
  ],
};
