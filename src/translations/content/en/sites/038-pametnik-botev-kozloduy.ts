import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'On this bank of the Danube Hristo Botev and about two hundred of his men left the Radetzky and kissed the ground. The monument stands where the band lined up under its banner and set off for the Balkan Mountains. Around it is a park with paths and old trees, and the river is wide and calm. From here, every spring, the march to Okolchitsa begins, about 120 kilometers in five or six days.',
    workingHours: 'Open all year',
    admission: 'Free',
  },
  content: {
    heroSubtitle: 'Here two hundred men kissed the ground',
    fullDescription:
      'The park at Kozloduy reaches right to the Danube, and you could easily take it for a picnic spot. Then you see the monument and the bank below. On 17 May 1876, old style, Botev and his band landed here, knelt and kissed the soil. Stand by the water for a while and try to hear the steam engine.',
    history: [
      {
        title: 'The gardeners drop their masks',
        year: '17 May 1876',
        text: 'On the way, passengers who looked like gardeners took uniforms and weapons out of their chests. The captain was asked, politely but firmly, to stop right here.',
      },
      {
        title: 'Silence instead of an uprising',
        text: 'The men lined up under the banner. Then they set off south through the fields. They expected an uprising and found silence, for the people had already paid for April.',
      },
      {
        title: 'Three men and then a thousand',
        year: 'Since 1946',
        text: "Three men walked the band's road and marked the places where it had stopped. The next year a small group followed them. Today more than a thousand set out, sleep in schools and meadows, and on 2 June stand at Okolchitsa when the sirens sound.",
      },
    ],
    relatedPeople: [
      {
        role: 'Poet and voivode (1848–1876)',
        quote: '"He who falls in battle for freedom does not die."',
        connection: 'His last poem was this very road.',
      },
    ],
    nearbySites: [
      { distance: '100 m', description: 'The ship waits by the bank, with a museum in its belly' },
      { name: 'The path to the river', description: 'Old shade and wide water' },
    ],
    nearbyAttractions: [
      { distance: '120 km', description: 'The end of the march is up in the mountains' },
      {
        name: 'The willows on the bank',
        distance: '200 m',
        description: 'In spring the river pays them a visit',
      },
    ],
    restaurants: [
      { name: 'The Late Captain Eatery', distance: '500 m', description: 'Grilled carp' },
      { name: 'The Bottomless Backpack Snack Bar', description: 'Meatballs for the road' },
      { name: 'The First Step Ashore Teahouse', description: 'Linden tea for a poetic mood' },
      {
        name: 'Anchored till Monday Hotel',
        distance: '1.5 km',
        description: 'Clean rooms and early breakfast for marchers',
      },
    ],
    mission: {
      title: 'Mission: The First Step',
      description: 'Two hundred men began from here. Begin with fifty paces.',
      tasks: [
        { text: 'Go down to the water and say aloud one thing worth walking for' },
        { text: 'Photograph the monument together with the sky over the river' },
        { text: 'Walk fifty paces south in complete silence' },
        {
          text: 'Recall what the band did on the bank',
          quizQuestion: "What did Botev's men do as soon as they set foot on the bank?",
          quizAnswer: 'They kissed the ground',
          quizHint: 'Their lips were dusty.',
        },
      ],
      reward: { badge: 'The Two Hundred and First', title: 'First Ashore' },
    },
    funFact:
      'On board the Radetzky Botev wrote his last letter to his wife Veneta. He asked her to forgive him for not telling her where he was going, and confessed that after his country he had loved her most of all. Then he stepped onto this bank.',
    quiz: {
      answers: ['They lit a fire', 'They threw down their sabers', '', 'They sang a song to the ship'],
    },
  },
  gallery: [
    { caption: 'The monument to Botev in the park near Kozloduy' },
    { caption: "A steamship on the river that brought Botev's band" },
    { caption: 'Poplars by the bank where the rebels knelt' },
  ],
};
