import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "\"Quiet white Danube is stirring\" is sung about this steamer, though the real one was scrapped long ago. Today's Radetzky is its exact copy, built in the 1960s with the small change of over a million schoolchildren from all over the country. On board are the cabins, the captain's bridge and the saloon where on 17 May 1876 the gardeners among the passengers drew weapons and turned out to be Botev's men.",
    workingHours: '09:00–17:00 (Tue–Sun)',
    admission: '4 leva (€2)',
  },
  content: {
    heroSubtitle: "A ship bought with children's pennies",
    fullDescription:
      'The Radetzky stands at the quay in Kozloduy, polished and ready, as if about to sound its whistle. It was once an ordinary passenger steamer with breakfast, plush furniture and a timetable. Then a group of gardeners came aboard with suspiciously heavy chests. Today you board with a ticket, and nothing surprises the captain anymore.',
    history: [
      {
        title: 'The Danube mail',
        text: 'The Austrian company launched a new fast steamer and named it after a famous marshal. It carried passengers, letters and news between the river towns. No one suspected that one day the ship itself would be the news.',
      },
      {
        title: 'A whistle and uniforms',
        year: '17 May 1876',
        text: "At a bugler's signal the gardeners opened the chests and within minutes became soldiers. Botev promised the captain that no passenger would be harmed, and he kept his word. The ship stopped at Kozloduy.",
      },
      {
        title: 'A song faster than a steamer',
        text: 'Ivan Vazov heard the story and wrote a poem. The teacher Ivan Karadzhov set it to music, and soon people who had never seen the Danube were singing it. The song outlived the engines.',
      },
      {
        title: 'A million small donors',
        text: 'The journalist Lilyana Lozanova called on the children to bring back the Radetzky. They collected paper, sold herbs and gave their pocket money. The new ship was ready just in time for the ninetieth anniversary of the march.',
      },
      {
        title: "A captain's bridge for everyone",
        year: 'Today',
        text: "Inside are the saloon, the cabins and belongings of Botev's men. The planks creak a little, the river rocks a little, and even on a moored ship you can't help holding on to the rail.",
      },
    ],
    relatedPeople: [
      {
        role: 'Poet and voivode (1848–1876)',
        quote: '"Captain! Ladies and gentlemen!"',
        connection: 'With these words begins the letter he handed over on board.',
      },
      {
        name: 'Dagobert Engländer',
        role: 'Captain of the Radetzky (19th century)',
        connection:
          "He was forced to stop at Kozloduy. Later he described what had happened and did not hide his admiration for Botev's men.",
      },
      {
        name: 'Lilyana Lozanova',
        role: 'Journalist (20th century)',
        connection: "She started the children's campaign for the new ship.",
      },
    ],
    nearbySites: [
      { name: "The captain's bridge", distance: '0 m', description: 'The best view of the river' },
      { name: 'The Kozloduy bank', distance: '100 m', description: 'Here the band set foot on native soil' },
    ],
    nearbyAttractions: [
      { distance: '150 m', description: "The first stop on the band's road" },
      { distance: '90 km', description: "The town below Botev's mountain" },
    ],
    restaurants: [
      { name: 'The Catfish without a Ticket Restaurant', description: 'Grilled river fish' },
      { name: 'The Gardener with a Secret Eatery', description: 'Vegetables we ask no questions about' },
      { name: 'The Second Whistle Café', description: 'Coffee before sailing' },
      { name: 'The Cabin Ashore Hotel', distance: '850 m', description: "It doesn't rock, we have checked" },
    ],
    mission: {
      title: 'Mission: Gardeners on Board',
      description: 'Board as a passenger and uncover the disguise.',
      tasks: [
        { text: "Find the captain's bridge and show which way the river flows" },
        { text: 'Photograph the steamer from the bank' },
        { text: 'Sing or read the first verse of the song about the Radetzky' },
        {
          text: 'Answer: who wrote the words?',
          quizQuestion: 'Which poet wrote the poem "Radetsky"?',
          quizHint: 'He also wrote "Under the Yoke."',
        },
      ],
      reward: { badge: 'One-Way Ticket', title: 'Cabin Boy of the Radetzky' },
    },
    funFact:
      "The new Radetzky was built from old drawings and photographs. It has more than a million donors, so if all of them decide to board at once, they'll have to wait a few years.",
    quiz: { answers: ['', '', '', 'Nikola Vaptsarov'] },
  },
  gallery: [
    { caption: 'The steamship Radetzky on the quiet white Danube' },
    { caption: 'A bell like the one that sees ships off from the quay' },
    { caption: "An anchor on the Danube's bank, ready for a long rest" },
  ],
};
