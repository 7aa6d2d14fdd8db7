import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "A letter written in the National Assembly in March 1943 helped save almost fifty thousand Bulgarian Jews. Its author was Dimitar Peshev of Kyustendil, deputy speaker of parliament, who lost his post over it. For the Jews of Aegean Thrace, Vardar Macedonia and Pirot no rescue came. Peshev's restored home keeps few things and many documents, and you leave it asking what you would have done yourself.",
    workingHours: '09:00–17:00 (Tue–Sat)',
    admission: '3 leva (€1.50)',
    tips: "Read the text of the letter to the end; there are 43 signatures under it. The museum is small and half an hour is enough, but don't hurry.",
  },
  content: {
    heroSubtitle: 'A letter stronger than an order',
    fullDescription:
      "Dimitar Peshev could have kept silent. In March 1943 the trains were ready, the lists were written, and he was deputy speaker of parliament and had something to lose. Instead of keeping silent he wrote. The museum in his native Kyustendil is small: photographs, documents, a text of a few pages. Read it slowly. Most people never face such a choice, but it's good to know that even one voice carries weight.",
    history: [
      {
        title: 'A boy from Kyustendil',
        text: 'Dimitar studied law, became a judge, then a member of parliament and a minister. He spoke calmly and loved order. That is exactly why his friends knew he would not break order without a reason.',
      },
      {
        title: 'Another train, to Sofia',
        year: 'March 1943',
        text: 'People in Kyustendil learned that their Jewish neighbors were to be taken away to the north. Asen Suychmezov and a few others set out for the capital at once. They went straight to Peshev. He confronted the interior minister, and the order was suspended.',
      },
      {
        title: 'Forty-three signatures',
        year: '17 March 1943',
        text: 'Peshev wrote a protest to the prime minister and gathered the signatures of members of the majority. He lost his post. Together with the protests of the Church and of society, the letter helped almost fifty thousand people to stay alive.',
      },
      {
        title: 'Those it came too late for',
        text: 'More than eleven thousand Jews from Aegean Thrace, Vardar Macedonia and Pirot were deported, and almost no one returned. Peshev knew this and never spoke of himself as a hero.',
      },
      {
        title: 'Forgotten and found',
        text: 'After the war the new authorities sentenced him. He lived quietly, almost without work. But the people he had helped remembered him, and in 1973 he was recognized as Righteous Among the Nations.',
      },
    ],
    relatedPeople: [
      {
        name: 'Dimitar Peshev',
        role: 'Lawyer and politician (1894–1973)',
        connection: "He was born in Kyustendil. The museum is in his family's restored home.",
      },
      {
        name: 'Asen Suychmezov',
        role: 'Merchant from Kyustendil',
        connection:
          'He set out for Sofia because he had promised his Jewish friends that he would not leave them alone.',
      },
    ],
    nearbySites: [
      { name: 'The letter', distance: '0 m', description: 'A few pages worth reading to the end' },
      { name: 'The photographs of the survivors', description: 'Families who had a tomorrow' },
    ],
    nearbyAttractions: [
      { distance: '450 m', description: 'Red pictures from the same town' },
      { distance: '550 m', description: 'Statues under the dome of an old mosque' },
      { distance: '1.5 km', description: 'A church about a thousand years old' },
    ],
    restaurants: [
      { name: 'The Cherry Yard Eatery', description: 'Homemade soup and a cake with local cherries' },
      { name: 'The Bright Corner Restaurant', description: 'A quiet dinner in the center' },
      { name: 'The Pen and Paper Café', description: 'A quiet table for a long letter' },
      {
        name: 'The Open Door Guesthouse',
        distance: '300 m',
        description: 'Bright rooms and a yard with a cherry tree',
      },
    ],
    mission: {
      title: 'Mission: One Voice',
      description: "Read the letter of a man who didn't keep silent.",
      tasks: [
        { text: 'Find the letter and read at least its first lines' },
        { text: 'Photograph the house from outside' },
        { text: 'Tell someone about a time you stood up for another person' },
        {
          text: 'Answer: how did Peshev go down in history?',
          quizQuestion: 'With what deed did Dimitar Peshev go down in history in 1943?',
          quizAnswer: 'He stopped a deportation of Jews',
          quizHint: "Thanks to him thousands of people didn't board the train.",
        },
      ],
      reward: { badge: 'One More Signature', title: 'Keeper of Conscience' },
    },
    funFact:
      'After the war Peshev was put on trial as a member of the old majority. He was defended by a Jewish lawyer, Joseph Yasharoff. Peshev was sentenced to fifteen years but left prison after about one.',
    quiz: {
      answers: [
        'He signed a peace treaty',
        'He saved a library from fire',
        '',
        "He built a children's hospital",
      ],
    },
  },
  gallery: [
    { caption: 'The home of Dimitar Peshev in Kyustendil' },
    { caption: 'A desk like the one where a brave letter was written' },
    { caption: "Candles in memory of those who couldn't be saved" },
  ],
};
