import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Koprivshtitsa is a whole town in colors: blue, ochre, brick red and cherry, with the Topolnitsa running between the walls. Almost four hundred buildings are cultural monuments, most of them from the 19th century, and many are still lived in. Here are the house museums of Kableshkov, Karavelov, Benkovski, Debelyanov, Oslekov and Lyutov. On the little stone bridge where the first shot rang out in April 1876, children always ask whether it was frightening.',
    workingHours: 'Open all year',
    admission: 'Free (museum houses by ticket)',
    tips: 'One joint ticket is better value than six separate ones. Come on a weekday or stay the night: in the evening the town is almost alone.',
  },
  content: {
    heroSubtitle: 'Blue houses by a brave river',
    fullDescription:
      'You can see Koprivshtitsa by its colors: the blue of the Lyutov House, the ochre of the walls, the cherry of the gates. Or by the bridges that hop over the Topolnitsa and its streams. Or you can simply follow a cat. Sooner or later all roads pass the bridge where one rifle in April 1876 said that the waiting was over.',
    history: [
      {
        title: 'Shepherds with far-off business',
        year: 'Until the 18th century',
        text: 'The people of Koprivshtitsa kept huge flocks and went trading as far as Constantinople and Egypt. They came back with money, cloth and the wish for a home that could be seen from the ridge opposite.',
      },
      {
        title: 'Starting over three times',
        text: 'Bands of robbers attacked and burned the settlement several times. People came back, mended the fountains and raised the walls again. That is why almost everything you see is from the 19th century.',
      },
      {
        title: 'A rifle on the bridge',
        year: '20 April 1876',
        text: 'The uprising broke out earlier than agreed. On the small stone bridge over the Byala River, Georgi Tihanek fired first. Bells rang, women sewed flags, and for a short time the town was free.',
      },
      {
        title: 'The boy who would return',
        text: "Dimcho Debelyanov was born. He lived far from here and dreamed of his father's house, the quiet yard and his mother on the doorstep. Even people who have never been here know his poem by heart.",
      },
      {
        title: 'Song up to the last hill',
        year: 'Since 1965',
        text: 'Every few years Koprivshtitsa brings together singers and players from all over the country. The stages are in the meadows above the town, and you can hear the bagpipes from the railway station, which, by the way, is a few kilometers off.',
      },
    ],
    relatedPeople: [
      {
        role: 'Writer and revolutionary (c. 1834–1879)',
        connection:
          'He was born in Koprivshtitsa. In "Bulgarians of Old Times" he laughed at people he clearly knew well.',
      },
      {
        role: 'Poet (1887–1916)',
        quote: '"To come back to your father\'s house…"',
        connection:
          'His home is a museum. By his grave in the churchyard a mother of stone waits for him to return.',
      },
      {
        role: 'Revolutionary (1843–1876)',
        connection:
          'He was born here and led the Flying Band. His monument on horseback looks down on the town.',
      },
    ],
    nearbySites: [
      { distance: '150 m', description: 'The home of the man who started early' },
      { name: 'First Shot Bridge', distance: '400 m', description: 'A short bridge with a long story' },
    ],
    nearbyAttractions: [
      { distance: '13 km', description: 'The neighbor that rose the same day' },
      { distance: '20 km', description: 'Roses, lions and an old mound' },
      {
        name: 'Mount Bogdan',
        distance: '10 km',
        description: 'The highest peak in Sredna Gora, 1,604 meters',
      },
    ],
    restaurants: [
      {
        name: 'The Cherry-Red Gate Tavern',
        distance: '200 m',
        description: 'Koprivshtitsa banitsa (cheese pastry) and stew',
      },
      { name: 'The Cat Leads the Way, eatery', description: 'Beans, sausage and a hot pepper' },
      { name: 'The Topolnitsa Sizzles, grill', description: 'Tables right by the water' },
      { name: "Blue as Lyutov's Pastry Shop", description: 'Blueberry cake on the cobblestones' },
      {
        name: "Rada's Three Geraniums Guesthouse",
        distance: '250 m',
        description: 'A low wall seat, a veranda and heavy quilts',
      },
      {
        name: 'The Chest of Dreams Hotel',
        distance: '500 m',
        description: 'Old wood and brand-new mattresses',
      },
    ],
    mission: {
      title: 'Mission: A Town by Its Colors',
      description: 'Collect a palette without taking out any paint.',
      tasks: [
        { text: 'Find houses in four different colors and choose your own' },
        { text: 'Photograph First Shot Bridge' },
        { text: 'Read one line of Debelyanov aloud, softly will do' },
        {
          text: 'Answer: which river runs through Koprivshtitsa?',
          quizQuestion: 'Which river runs through Koprivshtitsa?',
          quizAnswer: 'The Topolnitsa',
          quizHint: 'A topola (poplar) hides in its name.',
        },
      ],
      reward: { badge: 'The Colors of Koprivshtitsa', title: 'Koprivshtitsa at Heart' },
    },
    funFact:
      'The front of the Oslekov House rests on columns of cypress brought from far away. A house that traveled before it was built.',
    quiz: { answers: ['The Maritsa', '', 'The Yantra', 'The Vit'] },
  },
  gallery: [
    { caption: 'The colorful houses of Koprivshtitsa by the stone bridge' },
    { caption: 'The bridge where the first shot of the uprising rang out' },
    { caption: 'A heavy gate in a stone wall, with a whole world behind it' },
    { caption: 'A cushioned bench in the home of a Koprivshtitsa merchant' },
  ],
};
