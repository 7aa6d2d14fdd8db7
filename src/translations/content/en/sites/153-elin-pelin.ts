import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Elin Pelin was born in Baylovo and filled his stories with people he knew by name. The house museum is modest, with a yard, a barn and the room where the teacher Dimitar Ivanov wrote his first stories. The low doors and the old school desk make grown-ups bend down and children ask about Pizho and Pendo. All around are the same fields where his heroes laugh and cry.',
    admission: '2 leva (€1) / students 1 lev (€0.50)',
    tips: 'Bring "Yan Bibiyan" and read a chapter on the bench in the yard. The village is about 50 km from Sofia.',
  },
  content: {
    heroSubtitle: 'A village where characters sit down next to you',
    fullDescription:
      'In Baylovo there is a barn, a low room and a field that looks familiar even if you come for the first time. Bulgarians know it from their reading. Elin Pelin was born here, a man who could make you laugh with one word and sad with the next. The house is small, and that is exactly why you can picture everything heard by the stove going straight into his notebook.',
    history: [
      {
        title: 'A child pretending to be asleep',
        text: "Dimitar was Ivan Stoyanov's eleventh child. In the evenings the grown-ups told stories and the children were supposedly asleep. One of them remembered every word, and who had fallen silent and when.",
      },
      {
        title: 'Schoolmaster in his own village',
        text: 'Dimitar was very young when he taught in Baylovo. The pupils learned their letters, and he learned how each of their fathers talked. Later the villagers would recognize themselves in his stories without admitting it.',
      },
      {
        title: 'A pen name with a song inside',
        text: 'The young author took his pen name from a folk song: "Elin pelin, green pelin." Pelin is wormwood, a bitter herb. What elin was, he asked villagers and scholars alike. No one knew.',
      },
      {
        title: 'The boy with the devilish little friend',
        text: '"Yan Bibiyan" came out, a novel about a naughty boy who goes off with Fyut, a little devil. Children wanted more and got it: next time Yan Bibiyan was on the Moon. No one from Baylovo has gotten there faster since.',
      },
      {
        title: 'A museum with a low door',
        text: 'The yard and the rooms hold belongings, books and photographs. The doors are low: grown-ups duck, and children walk straight through with a look of triumph.',
      },
    ],
    relatedPeople: [
      {
        role: 'Writer (1877–1949)',
        connection:
          'He was born in Baylovo as Dimitar Ivanov Stoyanov. The fields, people and speech of these parts went into his stories.',
      },
    ],
    nearbySites: [
      { name: 'The yard with the barn', distance: '0 m', description: 'Any story could begin here' },
      { name: 'The Baylovo Caves', distance: '3 km', description: 'Rock drawings older than any book' },
    ],
    nearbyAttractions: [
      { distance: '37 km', description: 'A forest clearing with a great oath' },
      { distance: '44 km', description: "A quiet ossuary of Botev's men" },
      { distance: '46 km', description: 'Golden cups with animal heads' },
    ],
    restaurants: [
      {
        name: 'The Local with a Notebook Eatery',
        distance: '200 m',
        description: 'Shopska salad (tomatoes, cucumbers and white cheese) and baked beans',
      },
      { name: 'Under the Monastery Vine Grill', description: 'Pork, onions and a fine sense of humor' },
      { name: 'Fyut Drinks Lemonade, café', description: 'Lemonade that gets up to no mischief' },
      { name: 'The Cricket in the Inkwell Guesthouse', description: 'A stove, books and a wooden doorstep' },
    ],
    mission: {
      title: 'Mission: A Hero Without a Story',
      description: 'Find someone nobody has written about yet.',
      tasks: [
        { text: 'Find something in the museum that could go into a fairy tale' },
        { text: 'Photograph the house or the yard' },
        { text: 'Say in one sentence what Yan Bibiyan would have done here' },
        {
          text: "Answer: which little devil is Yan Bibiyan's friend?",
          quizQuestion: "What is the name of the little devil who is Yan Bibiyan's friend?",
          quizAnswer: 'Fyut',
          quizHint: 'A very short name that sounds like a quick take-off.',
        },
      ],
      reward: { badge: 'Desk in the Front Row', title: 'Friend of Yan Bibiyan' },
    },
    funFact:
      "Elin Pelin loved hunting and fishing and could sit silent by the water for hours. For a writer that is working time, but it's hard to explain to the neighbors.",
    quiz: { answers: ['', '', 'Mirilaylay'] },
  },
  gallery: [
    { caption: 'The low house in Baylovo where Elin Pelin was born' },
    { caption: 'The hearth where children pretend to sleep but listen' },
    { caption: 'A horse at the edge of a field, as if out of a story' },
  ],
};
