import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Bansko has a school of art of its own, and its story is gathered in the former lodge of Rila Monastery. It began with Toma Vishanov, called Molera, who brought light colors and lively faces from Vienna. His son Dimitar and grandson Simeon carried on the craft. Their icons are gentle and warm: the saints look at you like neighbors.',
    admission: '3 leva (€1.50)',
    tips: "There are works by the Molerovs in Holy Trinity Church too. It's very close and the natural next stop on your walk.",
  },
  content: {
    heroSubtitle: 'Three generations, one palette',
    fullDescription:
      'The old lodge of Rila Monastery holds the icons of the Bansko School of Art. The saints have rosy cheeks, soft hands and eyes that follow you like friends. The school was a family affair: grandfather, son and grandson handed down the paints, and with them the courage to paint in their own way.',
    history: [
      {
        title: 'A monastery in the middle of town',
        year: '18th century',
        text: "The building is a monastery lodge, a house where the envoys of Rila Monastery stayed. Here they received pilgrims, taught children and collected donations. The yard is still as quiet as a monastery's, though the market street is around the corner.",
      },
      {
        title: 'Toma comes back from Vienna',
        text: 'Young Toma Vishanov brought light, air and pastel colors from Europe. To many the novelties seemed too much. The nickname Molera stuck all the same, and his children already bore it as a surname.',
      },
      {
        title: 'The son finds the golden mean',
        year: '19th century',
        text: "Dimitar Molerov combined his father's daring with what people were used to seeing in church. His icons are warm, clear and were much in demand: in Bansko, in Rila and far beyond the mountains.",
      },
      {
        title: 'The grandson completes the picture',
        text: 'Simeon Molerov carried on the craft and painted in dozens of churches. Other masters grew up around the family, and "Bansko school" came to mean a hand you can recognize from afar.',
      },
      {
        title: 'The icons together again',
        year: 'Today',
        text: "The exhibition brings together works that would otherwise have stayed scattered over altars and cells. Stand far away first, then very close: from afar you see the saint, from close up the master's hand.",
      },
    ],
    relatedPeople: [
      {
        name: 'Toma Vishanov — Molera',
        role: 'Founder of the school (18th–19th century)',
        connection:
          'He studied in Vienna and brought Bansko a new way of painting. Everything in this exhibition begins with him.',
      },
      {
        name: 'Dimitar Molerov',
        role: 'Icon painter (19th century)',
        connection: "Toma's son. He painted the icons of Holy Trinity Church and frescoes in Rila Monastery.",
      },
      {
        name: 'Simeon Molerov',
        connection: "The founder's grandson. There are icons of his in churches all along the Mesta valley.",
      },
      {
        name: 'Mihalko Golev',
        connection:
          'He was not a Molerov, but he belonged to the same school and shows how far its influence reached.',
      },
    ],
    nearbySites: [
      { distance: '100 m', description: 'Neofit Rilski was born here' },
      { description: 'The home of a poet and engineman' },
      { distance: '150 m', description: "The Molerovs' icons where they truly belong" },
    ],
    nearbyAttractions: [
      { name: "The craftsmen's shops", distance: '200 m', description: 'Woodcarving, wool and bells' },
      { distance: '20 km', description: 'Frescoes a century and a half older than the school' },
    ],
    restaurants: [
      { name: 'The Limping Lamia Tavern', description: 'Grilled spicy sausage and a quiet yard' },
      { name: 'The Beast and a Half Restaurant', description: 'A big table for big parties' },
      { name: 'The Fairy Froth Café', description: 'Two steps from the exhibition' },
      { name: 'The Cinnamon Cloud Pastry Shop', description: 'Walnut cake and lemonade' },
      { name: 'The Seven Blankets Hotel', distance: '250 m', description: 'A calm street and warm rooms' },
      { name: 'The Cloud for Rent Hotel', distance: '650 m', description: 'A big balcony facing Todorka' },
    ],
    mission: {
      title: "Mission: The Painter's Eye",
      description: 'Learn to recognize a school by its faces.',
      tasks: [
        { text: 'Choose an icon and look at it for a whole minute, without hurrying' },
        { text: 'Photograph the entrance or the yard of the old lodge' },
        { text: 'Find two icons with the same smile' },
        {
          text: 'Answer: who founded the Bansko School of Art?',
          quizQuestion: 'Who laid the foundations of the Bansko School of Art?',
          quizAnswer: 'Toma Vishanov',
          quizHint: 'He is also called Molera.',
        },
      ],
      reward: { badge: 'Bansko Palette' },
    },
    funFact:
      'It began in Vienna: a young man from Bansko studied there and came back with icons so bright and unusual that his townsfolk called him Molera, from the German word for painter.',
    quiz: { answers: ['Stanislav Dospevski', '', 'Dimitar Zograf', 'Zahari Zograf'] },
  },
  gallery: [
    { caption: 'The old lodge of Rila Monastery in Bansko' },
    { caption: 'An icon of the Mother of God by the masters of Bansko' },
    { caption: 'St. George on a white horse — a 19th-century icon' },
    { caption: "An icon painter's brushes and paints on a wooden table" },
    { caption: 'The quiet yard of the lodge with its wooden veranda' },
    { caption: 'The arched gate to the icon exhibition' },
  ],
};
