import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Here Tarnovgrad is told through the belongings of the people who lived in it. Clay bowls with painted birds, signet rings, coins of the Asen dynasty and pieces of fresco from vanished churches bring back the noise of the capital better than any date. The story starts in prehistory and passes through Roman Nicopolis ad Istrum to reach the tsars, monks and craftsmen of the two hills above the Yantra.',
    workingHours: '10:00–18:00 (Tue–Sun)',
    admission: '6 leva (€3), 2 leva (€1) pupils',
    tips: 'See the museum before Tsarevets, and the fortress will seem inhabited. The Constituent Assembly Building is right next to it.',
  },
  content: {
    heroSubtitle: 'The capital, gathered behind glass',
    fullDescription:
      'Fortresses show where the tsars lived; the museum shows what they had in their pockets. Among the finds are keys, dice, combs, spoons and a vessel with a painted bird that has looked offended for seven hundred years. After an hour here the name Tarnovgrad stops being a lesson and becomes an address.',
    history: [
      {
        title: 'The gold of Hotnitsa',
        year: '5th millennium BC',
        text: 'Near the village of Hotnitsa, not far away, archaeologists found gold spirals and plaques almost as old as those of Varna. Their owner lived in a house of mud and branches, but he had taste.',
      },
      {
        title: 'Trajan celebrates with a new city',
        year: '2nd century',
        text: 'After his victories over the Dacians, Emperor Trajan founded Nicopolis ad Istrum. The streets were straight, the theater was of stone and the statues had exquisitely curled hair. Many finds from there are here.',
      },
      {
        title: 'A capital with craftsmen',
        year: '12th–14th century',
        text: 'The potters of Tarnovo painted birds, flowers and fantastic beasts under a shining glaze. Smiths, jewelers and scribes had work for the whole kingdom, and merchants brought coins from half of Europe.',
      },
      {
        title: 'The prisoner without a name',
        year: 'End of 1872',
        text: 'Ottoman policemen brought to Tarnovo a man captured near Kakrina. Only here did they realize that he was Vasil Levski, whom they had been hunting for years. From here the Apostle set out for Sofia on his last journey.',
      },
      {
        title: 'The ring speaks',
        text: 'By the Church of the Holy Forty Martyrs the grave of a tall man with a gold ring was uncovered. On it are the words "Kaloyan\'s ring." Whether it belonged to the tsar himself is something historians still argue about.',
      },
    ],
    relatedPeople: [
      {
        role: 'Ruler of Bulgaria (1197–1207)',
        connection: 'The heavy gold signet ring found in the city is linked with him.',
      },
      {
        name: 'Emperor Trajan',
        role: 'Ruler of Rome (98–117)',
        connection: 'He founded Nicopolis ad Istrum, where many of the Roman exhibits come from.',
      },
    ],
    nearbySites: [
      { name: 'The sgraffito pottery', distance: '0 m', description: 'Look for the offended bird' },
      { name: 'Samovodska Charshia', distance: '700 m', description: 'Crafts under old bay windows' },
    ],
    nearbyAttractions: [
      { distance: '100 m', description: "The hall of Bulgaria's first constitution" },
      { distance: '1 km', description: 'Stone columns with the words of tsars' },
      { distance: '1.1 km', description: 'Now you know who lived up there' },
    ],
    restaurants: [
      { name: 'The Showcase Eats Moussaka, tavern', description: 'Home cooking close to the museum' },
      { name: 'The Ring on the Sugar Bowl Café', description: 'Coffee with a seal' },
      { name: 'The Glazed Bird Pastry Shop', description: 'Small cakes, masterly decorated' },
      {
        name: 'The Tsars on the Third Floor Hotel',
        distance: '400 m',
        description: 'A view of the steep houses',
      },
    ],
    mission: {
      title: 'Mission: Address: Tarnovgrad',
      description: 'Get to know the city through the things its people held in their hands.',
      tasks: [
        { text: 'Find a vessel with a painted animal and guess what it is' },
        { text: 'Photograph the entrance to the museum' },
        { text: 'Find an object you also have at home' },
        {
          text: "Answer: what metal is Kaloyan's ring made of?",
          quizQuestion: 'What metal is the famous ring of Kaloyan made of?',
          quizAnswer: 'Gold',
          quizHint: "It shines and doesn't rust.",
        },
      ],
      reward: { badge: 'Royal Seal', title: 'Citizen of Tarnovgrad' },
    },
    funFact:
      "Kaloyan's ring weighs more than sixty grams, as much as a hen's egg. Sealing letters was clearly a physical exercise too.",
    quiz: { answers: ['Silver', 'Bronze', '', 'Iron'] },
  },
  gallery: [
    { caption: 'The gold ring with the name of Kaloyan' },
    { caption: 'A glazed jug by the potters of Tarnovo, the capital' },
    { caption: 'Columns of Nicopolis ad Istrum, the city of Trajan' },
  ],
};
