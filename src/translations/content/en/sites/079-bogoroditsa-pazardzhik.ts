import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'The iconostasis of the Holy Virgin in Pazardzhik is like a garden cut with a knife. Masters from the Debar region drew grapes, birds, angels and whole Bible scenes out of the walnut wood, with human figures the size of your palm. The church was finished in 1837; outside it is stern stonework that keeps all its beauty for within. Some of the icons were painted by Stanislav Dospevski.',
    admission: 'Free',
    tips: 'Stand to one side to see how deep the carving is. Look for the dance of Salome: she is dressed like a local maiden.',
  },
  content: {
    heroSubtitle: 'A walnut grove hollowed out with a chisel',
    fullDescription:
      "From outside the church is a reserved stone building, low and stern. Open the door and you enter a wooden garden. Grapes hang, birds peck, angels lean over, and in the middle of it all a king's daughter dances in clothes of the Revival. The carvers put in years. Give them a quarter of an hour at least.",
    history: [
      {
        title: 'A church from one ox hide',
        year: 'Before 1837',
        text: 'The story goes that the governor allowed a church the size of an ox hide. The townspeople cut the hide into thin strips and ringed the whole site with them. Then they sank the church into the ground, so that it would not rise above the mosque.',
      },
      {
        title: 'The light of walnut',
        year: '19th century',
        text: 'Masters from the Debar region carved the iconostasis piece by piece. If you stand to one side, the wood suddenly gains depth, and the figures come away from the background.',
      },
      {
        title: 'The new icons',
        year: 'Middle of the 19th century',
        text: 'Stanislav Dospevski painted saints with the faces of people you might meet at the market. He had studied in Russia, and the faces on his icons have shadows, cheeks and character.',
      },
    ],
    relatedPeople: [
      {
        name: 'Makriy Negriev',
        role: 'Woodcarver from the Debar region (19th century)',
        connection:
          'His name is linked with the wooden scenes here. His knife told stories faster than a pen.',
      },
    ],
    nearbySites: [
      { distance: '200 m', description: 'The home of the artist who painted these faces' },
      { distance: '100 m', description: 'The story of the whole town' },
    ],
    nearbyAttractions: [
      { name: 'Ostrova Park', distance: '1 km', description: 'Dappled shade by the Maritsa' },
      { distance: '23 km', description: 'Walls above the town of Peshtera' },
    ],
    restaurants: [
      { name: 'Walnut Wood, Wooden Spoon Eatery', description: 'Meatless and meaty, in separate pans' },
      {
        name: 'The Grapes Are Not for Touching, tavern',
        distance: '250 m',
        description: 'Skewers, and grapes for dessert',
      },
      { name: 'The Vanilla Shaving Café', description: 'A cake that leaves nothing behind' },
      {
        name: 'The Quiet Bell Tower Hotel',
        distance: '400 m',
        description: 'It wakes you no earlier than necessary',
      },
    ],
    mission: {
      title: 'Mission: A Garden without a Gardener',
      description: 'Nothing grows, and everything blooms.',
      tasks: [
        { text: 'Find a bird pecking at a fruit' },
        { text: 'Photograph the carving from the side, so that its depth shows' },
        { text: 'If you were a woodcarver, which animal would you hide here? See whether it is there' },
        {
          text: 'Find out who is dancing',
          quizQuestion: 'Which dancer from the Bible is dressed like a local maiden?',
          quizAnswer: 'Salome',
          quizHint: 'King Herod was very sorry he had watched her.',
        },
      ],
      reward: { badge: 'Walnut Gardener', title: 'Expert in Chisel and Leaf' },
    },
    funFact:
      "The wooden garden cost about seventy thousand groschen. The town didn't have that much money and took out a loan. The debt was paid off long ago, and the grapes are still hanging.",
    quiz: { answers: ['', 'Ruth', 'Esther', 'Rebecca'] },
  },
  gallery: [
    { caption: 'The Church of the Holy Virgin in Pazardzhik' },
    { caption: 'The wooden garden of the Debar carvers' },
    { caption: 'The Virgin and Child, patron of the church' },
  ],
};
