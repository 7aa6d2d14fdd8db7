import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "In this building the Tarnovo Constitution was adopted on 16 April 1879, one of the most liberal of its time. The irony is that Kolyo Ficheto had built it in 1872 as a konak (seat of the Ottoman governor). In the great hall the deputies' seats are arranged as they were then, and you can almost hear their debates, which went on for two months. The other floors tell of the Revival in Tarnovo and the towns around it.",
    admission: '6 leva (€3)',
    tips: "Sit in the hall for a minute and read a few articles of the constitution. Then go down Gurko Street: it's just around the corner.",
  },
  content: {
    heroSubtitle: 'Two months of arguments and one state',
    fullDescription:
      "Imagine a class of more than two hundred people, and every one of them wants to speak. There are bishops, teachers, merchants and former rebels. None of them has ever made a state before. In the winter of 1879 they sat down in this hall and wrote rules for everybody, including the prince they hadn't chosen yet. They quarreled, sulked and sat down in their places again. Two months later the state had its law.",
    history: [
      {
        title: 'A konak by a Bulgarian master',
        text: 'Kolyo Ficheto put up the big building for the Turkish governor. The offices were spacious, the front looked to the river. Five years later the governor was gone, and the chairs were needed for other work.',
      },
      {
        title: 'The first bell',
        year: '10 February 1879',
        text: 'The deputies arrived by sleigh, on horseback and on foot. They argued about whether to have an upper house, how much power to give the prince and who should vote. The secretaries wrote until their fingers froze.',
      },
      {
        title: 'The capital? Sofia!',
        text: 'Tarnovo expected to stay the capital, as it had been under the tsars. The historian Marin Drinov proposed Sofia, so as to be close to all the Bulgarians in the Balkans. The hosts swallowed the insult and served lunch.',
      },
      {
        title: 'The signatures',
        year: '16 April 1879',
        text: 'Done: all are equal before the law, the press is free, and a slave who sets foot on Bulgarian soil becomes a free man. At the time this was bold even in much older states.',
      },
      {
        title: 'A fire and a second start',
        text: 'Fire destroyed the building, but the city kept the plans in its memory and raised it again. It has been a museum since 1985. The hall is full of chairs once more, and only the agenda is missing.',
      },
    ],
    relatedPeople: [
      {
        name: 'Exarch Antim I',
        role: 'Clergyman (1816–1888)',
        connection:
          'He chaired the assembly. Before that he had been imprisoned for not keeping silent about the April Uprising.',
      },
      {
        name: 'Petko Slaveykov',
        role: 'Poet and deputy (1827–1895)',
        connection:
          'One of the sharpest tongues in the hall. He stood up for simple laws and broad freedoms.',
      },
      {
        name: 'Marin Drinov',
        role: 'Historian (1838–1906)',
        connection: 'He proposed Sofia as the capital and so changed the map of the country.',
      },
    ],
    nearbySites: [
      {
        name: "The deputies' hall",
        distance: '0 m',
        description: 'Rows of chairs and a great silence after the great noise',
      },
      {
        name: 'The Mother Bulgaria Monument',
        distance: '300 m',
        description: 'The square where everybody meets',
      },
    ],
    nearbyAttractions: [
      { distance: '100 m', description: 'The showcases of the old capital are right next door' },
      { distance: '1 km', description: 'Columns that remember khans' },
      { description: 'Here they ruled without a parliament' },
    ],
    restaurants: [
      { name: 'Item One: Soup Restaurant', description: 'Adopted unanimously' },
      { name: 'The Opposition Wants Salt, eatery', description: 'Two points of view and one menu' },
      { name: 'The Break Between Sessions Café', description: 'The coffee is strong, and so is the talk' },
      {
        name: 'The Mandate till Breakfast Hotel',
        distance: '350 m',
        description: 'Rooms with a view of the bend in the Yantra',
      },
    ],
    mission: {
      title: 'Mission: Deputy for an Hour',
      description: 'Take a seat in history, raise your hand and say what you think.',
      tasks: [
        { text: 'Find the hall and choose the chair from which the whole parliament would hear you' },
        { text: 'Photograph the building from outside' },
        { text: 'Propose a family law and put it to the vote with a show of hands' },
        {
          text: 'Answer: what did the deputies adopt?',
          quizQuestion: 'What is the name of the supreme law adopted here on 16 April 1879?',
          quizAnswer: 'Constitution',
          quizHint: 'It starts with "C," and all other laws obey it.',
        },
      ],
      reward: { badge: 'Raised Hand', title: 'Deputy with a Good Idea' },
    },
    funFact:
      "The minutes of the debates have survived. They contain interruptions, jokes and insults, so Bulgaria's first parliament sounds surprisingly familiar.",
    quiz: { answers: ['Manifesto', 'Treaty', 'Firman'] },
  },
  gallery: [
    { caption: 'The building in Tarnovo where the constitution was born' },
    { caption: 'A book of the laws before which all are equal' },
    { caption: 'A printing press, set free by the new laws' },
    { caption: 'The houses of the old town in rows above the Yantra' },
  ],
};
