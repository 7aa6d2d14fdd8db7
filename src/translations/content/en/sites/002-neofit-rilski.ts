import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Neofit Rilski, the teacher who wrote the first grammar of spoken Bulgarian, grew up between these thick stone walls. The house is a small fortress, as they built them in Bansko in the 18th century: with a hiding place, a high wall and narrow windows. Inside you learn about the monitorial school in Gabrovo, the translation of the New Testament and the dictionary he worked on for decades.',
    admission: '3 leva (€1.50)',
    tips: "Ask the curator how one child could teach another: that's exactly how the monitorial school worked.",
  },
  content: {
    heroSubtitle: 'Where the teacher of teachers grew up',
    fullDescription:
      'This Bansko house was the birthplace of the monk who taught children to read in their own language. Neofit Rilski wrote a grammar, translated the New Testament and set up a school where the older pupils helped the younger. In a few rooms the museum gathers a life spent between the monastery cell and the classroom.',
    history: [
      {
        title: "The priest's boy",
        text: 'Nikola was born into the family of the priest Petar. As a young man he studied icon painting and entered Rila Monastery, where he took the name Neofit. Books drew him more than brushes, and that changed the whole Bulgarian Revival.',
      },
      {
        title: 'First you write with a finger',
        text: 'The merchants of Gabrovo wanted a new school and invited Neofit. The smallest wrote with a finger in sand, then moved on to slates, and those who knew more taught the rest. For the first time everything was taught in the new way, and in Bulgarian.',
      },
      {
        title: 'Rules for a living language',
        text: 'His "Bulgarian Grammar" came out. Every region spoke differently, and Neofit tried to put this wealth in order without killing it. Generations of writers learned from his book, and some argued with it too.',
      },
      {
        title: 'A book for every home',
        text: 'His translation of the New Testament into spoken Bulgarian was printed. For many families it was the first book they understood from the first page to the last without anyone explaining it.',
      },
      {
        title: 'A dictionary for a lifetime',
        text: 'Neofit turned down high posts and returned to the monastery, where he was abbot for a time. To the end of his life he worked on a great dictionary of the Bulgarian language. He is buried at Rila Monastery.',
      },
    ],
    relatedPeople: [
      {
        role: 'Man of letters and teacher (1793–1881)',
        connection: 'He was born in this house. It has been restored to the way it looked in his childhood.',
      },
      {
        name: 'Vasil Aprilov',
        role: 'Merchant and educator (1789–1847)',
        connection:
          'He raised money for the new school in Gabrovo and looked for the best teacher for it. He chose Neofit, a Bansko man.',
      },
    ],
    nearbySites: [
      { distance: '100 m', description: 'The church that all Bansko built' },
      { description: 'The home of Master Velyan' },
      { description: 'Two hundred years of Bansko painting' },
    ],
    nearbyAttractions: [
      {
        name: 'Monument to Paisius of Hilendar',
        distance: '150 m',
        description: 'The bronze monk in the square',
      },
      { distance: '100 km', description: 'The monastery where Neofit lived and worked' },
    ],
    restaurants: [
      { name: 'The Beast and a Half Restaurant', description: 'Portions for hungry hikers' },
      { name: 'The Limping Lamia Tavern', description: 'Clay-pot stew, spicy meat and hot flatbread' },
      { name: 'The Fairy Froth Café', description: 'A quiet table for a book and tea' },
      { name: 'The Cinnamon Cloud Pastry Shop', description: 'Apple banitsa (layered pastry) after lunch' },
      {
        name: 'The Seven Blankets Hotel',
        distance: '300 m',
        description: 'A small family hotel by the market street',
      },
      {
        name: 'The Quiet Beast Guesthouse',
        distance: '450 m',
        description: 'A yard, a bench and mountain tea',
      },
    ],
    mission: {
      title: 'Mission: Write with a Finger in the Sand',
      description: 'Sit in on a lesson with the teacher who changed school.',
      tasks: [
        { text: 'Look around the monastery schoolroom and find the sandbox for writing' },
        { text: 'Photograph the bust of Neofit Rilski' },
        { text: 'Write your name with a finger in sand, in soil or on a misted window' },
        {
          text: 'Answer: in which town did Neofit open the new school?',
          quizQuestion:
            'In which town did Neofit Rilski become teacher of the first secular monitorial school in 1835?',
          quizHint: 'The town is famous for its jokes too.',
        },
      ],
      reward: { badge: 'Front Desk' },
    },
    funFact:
      'Neofit made a globe with Bulgarian lettering for his pupils. Children who had never left their own district could suddenly spin the whole Earth with one finger.',
    quiz: { answers: ['', '', 'Samokov'] },
  },
  gallery: [
    { caption: 'The house in Bansko where Neofit Rilski was born' },
    { caption: 'A room with a hearth and woven rugs' },
    { caption: 'Memorial bust of Neofit Rilski' },
    { caption: "A sandbox for writing — the pupils' first notebook" },
    { caption: "An old book and an inkwell on the teacher's table" },
    { caption: 'The yard with its stone wall and wooden gate' },
  ],
};
