import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'The synagogue in the center of Sofia is one of the largest in Europe and was opened in 1909 in the presence of the tsar. The architect Friedrich Grünanger gave it a dome, arches and stars in the Moorish style, and below them hangs a chandelier weighing about two tons. It was built for the Sephardic Jews, whose forebears came from Spain five centuries ago. A small museum next to it also tells how they were saved in 1943.',
    workingHours: 'Mon–Fri: 09:00–16:00, Sat–Sun: closed',
    admission: '6 leva (€3)',
  },
  content: {
    heroSubtitle: 'A starry dome around the corner from the market',
    fullDescription:
      'From outside the synagogue looks like a palace from a fairy tale: stripes, arches, towers and a great octagonal dome. Inside, the stars are painted on blue, and below them hangs a chandelier as heavy as a car. One street away there is a mosque, another street away a church, and next to them the market hall. People in Sofia like to show this place when someone asks them what being neighbors means.',
    history: [
      {
        title: 'A long road from Spain',
        year: 'After 1492',
        text: 'The Jews were driven out of Spain, and many found a home in the Ottoman Empire. To Sofia they brought their language, songs and recipes. For centuries more they spoke Ladino at home, in which you can easily hear the Spanish.',
      },
      {
        title: 'A dome for the whole community',
        text: 'The old houses of prayer were cramped, and the community decided to build. Friedrich Grünanger drew a synagogue on a Viennese model. Tsar Ferdinand too came to the opening in September 1909.',
      },
      {
        title: 'People who said "no"',
        text: 'The government was preparing to deport the Bulgarian Jews. Members of parliament, bishops, writers and neighbors protested, and the trains from within the old borders of the country did not leave. But from the Aegean coast, Vardar Macedonia and Pirot over eleven thousand people were taken away. Hardly any came back.',
      },
      {
        title: 'Empty seats and full letters',
        year: 'After 1948',
        text: "Most of the Bulgarian Jews left for the new state of Israel. Many of them went on singing Bulgarian songs, and their grandchildren come to see where grandma's house was.",
      },
      {
        title: 'Prayer and a museum',
        year: 'Today',
        text: 'The synagogue has services again. The small museum next to it tells of the holidays, of those who were saved and of those who were not. The two stories stand side by side, because both are true.',
      },
    ],
    relatedPeople: [
      {
        name: 'Friedrich Grünanger',
        role: 'Architect (1856–1929)',
        connection: 'He designed the synagogue and many more beautiful buildings in Sofia.',
      },
      {
        name: 'Dimitar Peshev',
        role: 'Politician (1894–1973)',
        connection:
          'His letter of protest in March 1943 helped to stop the deportation. His museum in Kyustendil tells of him as well.',
      },
    ],
    nearbySites: [
      {
        name: 'The Jewish Museum',
        distance: '0 m',
        description: 'Objects, photographs and two important stories',
      },
      {
        name: 'The Central Market Hall',
        distance: '100 m',
        description: 'A clock, spices and a good appetite',
      },
    ],
    nearbyAttractions: [
      { distance: '400 m', description: 'A city under glass and streets' },
      { distance: '500 m', description: 'A church at the old crossroads' },
      { name: 'Banya Bashi Mosque', distance: '250 m', description: 'A minaret by the hot springs' },
    ],
    restaurants: [
      {
        name: 'The Pastel and Lemon Restaurant',
        distance: '200 m',
        description: 'Minced-meat pie by an old recipe',
      },
      { name: 'The Eggplant on the Embers Eatery', description: 'Grilled vegetables and warm bread' },
      { name: 'The Almond from Toledo Pastry Shop', description: 'Marzipan and orange cookies' },
      {
        name: 'The Star on the Ceiling Hotel',
        distance: '350 m',
        description: 'High windows in the old center',
      },
    ],
    mission: {
      title: 'Mission: Neighbors Under One Dome',
      description: 'Learn something about the people in the next street.',
      tasks: [
        { text: 'Look at the dome from below or outside and search for stars' },
        { text: 'Photograph the front of the synagogue' },
        { text: 'In the museum or on an information board, find one name you want to remember' },
        {
          text: 'Answer: how many points does the Star of David have?',
          quizQuestion: 'How many points does the star you see in the synagogue have?',
          quizAnswer: 'Six',
          quizHint: 'You get it from two triangles with three corners each.',
        },
      ],
      reward: { badge: 'Six-Pointed Star', title: 'Good Neighbor' },
    },
    funFact:
      'In Ladino "good day" is "buenos dias," just as in Spain. The language has traveled thousands of kilometers and kept its words like the family silver.',
    quiz: { answers: ['Five', 'Seven', '', 'Eight'] },
  },
  gallery: [
    { caption: 'The Sofia Synagogue with its great octagonal dome' },
    { caption: "Candles for those who weren't saved during the war" },
    { caption: 'The Banya Bashi Mosque, a neighbor one street away' },
  ],
};
