import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "The craftsmen of Sliven who made rifles and wove woolen cloth lived in houses like this one. Under the wide eaves there were a workshop, a pantry, a room with low wall seats and a veranda with a view of the Blue Rocks. The things are arranged by seasons and customs, so the tour takes you through a whole year in the family's life. You can also see how a town of craftsmen became the first factory town in the country.",
    admission: '3 leva (€1.50) / 1.50 leva (€0.75) students',
    tips: "Dobri Zhelyazkov's textile mill is a short walk away. Leave the lift to Karandila for the end, if the weather is clear.",
  },
  content: {
    heroSubtitle: 'A home for weaving and forging',
    fullDescription:
      'Sliven is a town of haiduks and craftsmen, and at home both kinds took off their shoes. This house shows the other side of the legends: who kneaded the bread, who rocked the child, where the herbs were dried and what you did if the cloth ran short. You go from the winter room to the veranda and feel how the whole house turned with the year.',
    history: [
      {
        title: 'A place for work and guests',
        year: '19th century',
        text: 'Downstairs there was a pantry and a craft, upstairs lived the people. The guest room was the most beautiful and the least used. You entered it in clean socks and with a straight back.',
      },
      {
        title: 'Dobri Zhelyazkov takes a miracle apart',
        year: 'The 1830s',
        text: 'A craftsman from Sliven learned from what he had seen in Russia and brought home drawings and machine parts. He made cloth that was cheaper and more even. That was the start of the first textile mill in the Bulgarian lands.',
      },
      {
        title: 'A town with a siren',
        text: 'Machines need people, people need schools, and the river turned the wheels. What grandmothers had woven at home until then began to come out by the kilometer. But in the evening they still warmed themselves by the hearth.',
      },
      {
        title: 'The house stays tidy',
        text: 'The old house became a museum. You can still see the low table, the cradle and the dishes. Everything is in its place, only the mother no longer asks why you are late.',
      },
    ],
    relatedPeople: [
      {
        name: 'Dobri Zhelyazkov',
        role: 'Factory owner (1800–1865)',
        connection: "He turned Sliven's craft into an industry and opened the first textile mill.",
      },
    ],
    nearbySites: [
      { name: 'The guest room', distance: '0 m', description: 'A wall seat that makes everybody behave' },
      {
        name: 'The Museum of the Textile Industry',
        distance: '600 m',
        description: 'Here wool learned to hurry',
      },
    ],
    nearbyAttractions: [
      { distance: '27 km', description: 'A wooden village in the Balkan Mountains' },
      { name: 'The Blue Rocks', distance: '5 km', description: 'Cliffs, a lift and a great plain below' },
      { distance: '48 km', description: 'A church embraced by a river' },
    ],
    restaurants: [
      {
        name: 'The Cloth Shrank, eatery',
        distance: '250 m',
        description: 'Sliven drob sarma (lamb liver with rice) and roast peppers',
      },
      { name: 'The Haiduk in a Clean Shirt Restaurant', description: 'Lamb with scallions' },
      { name: 'The Wool and Sugar Pastry Shop', description: "White sweets that don't scratch" },
      { name: "The Rooster's Fifth Song Hotel", distance: '500 m', description: 'Big beds in the center' },
    ],
    mission: {
      title: 'Mission: One Year Under One Roof',
      description: 'Find all the seasons in four rooms.',
      tasks: [
        { text: 'Find something for winter and something for summer' },
        { text: 'Photograph the veranda or the front' },
        { text: 'Find something whose work a machine does in your home today' },
        {
          text: 'Answer: who opened the first textile mill?',
          quizQuestion: 'Which man of Sliven opened the first textile mill in the Bulgarian lands?',
          quizHint: 'His surname comes from zhelyazo, the Bulgarian word for iron.',
        },
      ],
      reward: { badge: 'A Thread from Sliven', title: 'Master of the Household' },
    },
    funFact:
      'Dobri Zhelyazkov got special permission for his mill from the sultan. In other words, the first Bulgarian factory owner had the most important note of all in his drawer.',
    quiz: { answers: ['Evlogi Georgiev'] },
  },
  gallery: [
    { caption: "The loom before the house of Sliven's home life" },
    { caption: 'A low table laid for a feast in the guest room' },
    { caption: 'A house with a gallery for summer and a warm room for winter' },
  ],
};
