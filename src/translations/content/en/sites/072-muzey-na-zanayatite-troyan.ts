import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'The famous Troyan drop comes about when the glaze runs down the wet pot and the potter lets it go its own way. The museum in Troyan explains this and a dozen other crafts: pottery, woodcarving, smithing, weaving, leatherwork. The things are arranged so that you can see the way from a lump of clay to a wedding pitcher. Some old plates look as if they had been made last week.',
    admission: '3 leva (€1.50)',
    tips: 'Buy a bowl from a workshop in town, not from a stall: the potters sign underneath. The museum is on the main square, by the river.',
  },
  content: {
    heroSubtitle: 'The town that let the drop fall',
    fullDescription:
      "The Troyan pattern is a mistake everybody came to love: the glaze runs, the potter doesn't stop it, and the bowl gets more beautiful. In the museum you'll see clay, wood, wool and iron pass through someone's hands and come out as things. Look at the hands in the photographs. They're the oldest tool here.",
    history: [
      {
        title: 'Clay by the river',
        year: '18th century',
        text: 'Around Troyan there is good clay, woods for the kilns and a road to the markets. There were so many potters that every neighborhood had a pattern of its own.',
      },
      {
        title: 'Plates wrapped in straw',
        year: '19th–20th century',
        text: 'The craftsmen set out for the fairs. Their pots traveled in carts over mountain roads and survived more often than people believed.',
      },
      {
        title: 'Before they were thrown out',
        year: 'Since 1962',
        text: 'The town collected kilns, looms and hammers before anybody threw them out. A few workshops still carry on where the showcase ends.',
      },
    ],
    relatedPeople: [
      {
        name: 'The potter of Troyan',
        role: 'Master of the drop',
        connection: 'He signed underneath, where no one looks while eating.',
      },
    ],
    nearbySites: [
      {
        name: "The potters' workshops",
        distance: '500 m',
        description: 'Sometimes they let you turn the wheel',
      },
      { name: 'Beli Osam River', distance: '100 m', description: 'It gives both the water and the clay' },
    ],
    nearbyAttractions: [
      { distance: '9 km', description: 'Carvings and frescoes at the foot of the mountain' },
      { description: "Bears that don't bite" },
    ],
    restaurants: [
      { name: 'The Signed Bowl Eatery', description: 'Kapama (meat and sauerkraut) in a clay pot' },
      { name: 'The Plum Turns into Rakia, tavern', distance: '200 m', description: 'Troyan sausages' },
      { name: 'The Caramel Glaze Café', description: 'The drop is sweet here' },
      {
        name: 'The Sleeping Wheel Hotel',
        distance: '450 m',
        description: 'Small, quiet and with thick cups',
      },
    ],
    mission: {
      title: 'Mission: Apprentices at Work',
      description: 'Here mistakes are fired and become patterns.',
      tasks: [
        { text: 'Find the smallest and the largest pot' },
        { text: 'Photograph the decoration that drips' },
        { text: "Move your hands like a potter's wheel until someone guesses the craft" },
        {
          text: 'Name the pattern',
          quizQuestion: 'What is the famous Troyan decoration called?',
          quizAnswer: 'The drop',
          quizHint: 'It comes from the tap too.',
        },
      ],
      reward: { badge: 'Apprentice with Clean Hands', title: 'Friend of Clay' },
    },
    funFact:
      "The glaze melts in a fire of over nine hundred degrees. No potter knows exactly where the drop will stop. That's why no two Troyan bowls are the same, even from one set.",
    quiz: { answers: ['', 'The net', 'The wave', 'The herringbone'] },
  },
  gallery: [
    { caption: 'A plate with the Troyan drop in the crafts museum' },
    { caption: 'A jug with a glaze that chooses its own way' },
    { caption: 'A loom that knows every hand in the family' },
  ],
};
