import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Bai Ganyo was born on paper, but his author was born in this wealthy house in Svishtov in January 1863. Aleko Konstantinov was a lawyer, a traveler and a man who could laugh at himself, so he called himself the Lucky One. The house keeps furniture, manuscripts and clothes, and in a showcase of its own is his heart, pierced by a bullet. That bullet, in May 1897, was meant for his companion.',
    workingHours: 'Summer: 08:30–17:00 (Mon–Fri), 09:00–16:00 (Sat–Sun); Winter: 08:30–17:00 (Mon–Fri)',
    admission: '3 leva (€1.50)',
    tips: "Read one of Aleko's sketches before you go in. The bank of the Danube is ten minutes away on foot and makes a good end to the walk.",
  },
  content: {
    heroSubtitle: 'The Lucky One, who laughed at himself',
    fullDescription:
      'What would Aleko say about his own museum? He would probably ask first where he could get a coffee. His birthplace has expensive mirrors, books, photographs from his travels and many smiles between the lines. Then comes the showcase before which people fall silent. Both are his: the laughter and its price.',
    history: [
      {
        title: "A rich man's child",
        text: 'Aleko was born in a big Svishtov house full of books, guests and music. His father was a merchant and sent him to study in Russia. The son became a lawyer, but his heart stayed with books.',
      },
      {
        title: 'To Chicago and back',
        text: "He set out across the ocean for the world's fair, saw Niagara and trains faster than his thoughts. His book about the trip still makes you pack a backpack before the last page.",
      },
      {
        title: 'The hero with the saddlebags',
        text: '"Bai Ganyo" came out. Loud, cunning, hungry and always someone\'s guest, its hero was so like someone everybody knew that readers laughed and looked around. The bravest recognized themselves too.',
      },
      {
        title: 'A notice for friends of the mountain',
        year: 'August 1895',
        text: 'In the newspaper Aleko invited the people of Sofia to climb Vitosha. He expected a handful of friends; about three hundred people gathered at the top, "a whole fair." Since then Bulgarian hikers have celebrated their birthday.',
      },
      {
        title: 'The bullet that was mistaken',
        year: '11 May 1897',
        text: 'On the way back from Peshtera the carriage ran into an ambush. The attackers wanted to kill his companion, but they hit the writer. He was only thirty-four. His heart is kept in the museum.',
      },
    ],
    relatedPeople: [
      {
        role: 'Writer and traveler (1863–1897)',
        connection:
          'He was born in this house. He signed himself "the Lucky One," though he often had no money for the rent.',
      },
    ],
    nearbySites: [
      {
        name: "The family's reception room",
        distance: '0 m',
        description: 'Mirrors, a piano and city manners',
      },
      { name: 'Holy Trinity Cathedral', distance: '600 m', description: 'The wavy roof is by Kolyo Ficheto' },
    ],
    nearbyAttractions: [
      { name: 'The bank of the Danube', distance: '700 m', description: 'A place for a page and a sunset' },
      { distance: '24 km', description: 'A Roman customs house by the river' },
      { distance: '66 km', description: 'The city of a Roman victor' },
    ],
    restaurants: [
      { name: 'The Saddlebags on the Peg Restaurant', description: 'A big portion, no jumping the line' },
      { name: 'The Satire with Mushrooms Eatery', description: 'Danube fish and a sharp tongue' },
      { name: 'The Last Coin Café', description: 'Coffee for writers and honest debtors' },
      {
        name: 'Chicago Is to the Left, hotel',
        distance: '450 m',
        description: 'Quiet rooms close to the Danube',
      },
    ],
    mission: {
      title: 'Mission: Traveler with a Smile',
      description: 'Visit the man who knew when to laugh and when to tell the truth.',
      tasks: [
        { text: 'Find something Aleko would have taken on a trip' },
        { text: 'Photograph the house museum from outside' },
        { text: 'Make up a funny sentence about yourself without offending anybody' },
        {
          text: 'Answer: who is his most famous character?',
          quizQuestion: "What is Aleko Konstantinov's most famous character called?",
          quizHint: 'He carries saddlebags and rose oil.',
        },
      ],
      reward: { badge: 'Lucky Traveler', title: "Aleko's Companion" },
    },
    funFact:
      'Aleko translated Pushkin and Molière, wrote for newspapers and led hundreds of people up into the mountains. The only thing he never managed to gather was money.',
    quiz: { answers: ['', 'Dyado Yotso', 'Father Manol'] },
  },
  gallery: [
    { caption: 'The house in Svishtov where Aleko Konstantinov was born' },
    { caption: 'Bai Ganyo, a hero in whom many recognize themselves' },
    { caption: 'A book by the writer who called himself the Lucky One' },
  ],
};
