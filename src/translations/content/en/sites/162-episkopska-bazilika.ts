import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "Birds of colored pebbles cover the floor of the Bishop's Basilica in Plovdiv: peacocks, partridges, parrots, over a hundred of them. The church was built in the 4th century and is the largest early Christian church discovered in Bulgaria, over 80 meters long. Two layers of mosaics lie one on top of the other, because taste changed in those days too. Today you see them from above, from walkways that do not touch the floor.",
    workingHours: 'Summer: 10:00–18:00 (Tue–Sun), Winter: 09:00–17:00 (Tue–Sun)',
    admission: '12 leva (€6) / 5 leva (€2.50) students',
    tips: 'See how two generations of masters made the same birds. Allow at least an hour; for children there are mosaic games on the spot.',
  },
  content: {
    heroSubtitle: "A hundred birds that don't fly away",
    fullDescription:
      "Peacocks, partridges, doves, ducks: the floor of the Bishop's Basilica is a poultry yard of colored pebbles. You walk over it on suspended walkways and choose a favorite. The church was over 80 meters long and stood in the most visible place in Philippopolis, so that every arrival should know what faith the city held. The birds were there to welcome them.",
    history: [
      {
        title: 'The new faith wants a big house',
        year: '4th century',
        text: 'Until lately the Christians had met in secret. Now they put up a basilica with three naves, marble columns and a courtyard. The bishop got a high throne, and the citizens a place to feel small.',
      },
      {
        title: 'The second carpet',
        year: '5th century',
        text: "The first mosaic grew old for people's taste, and the masters laid a new one straight on top. So the two floors lie one over the other like pages in a notebook, and neither has been lost.",
      },
      {
        title: 'Earth over the feathers',
        year: 'From the 6th century',
        text: 'The city lived through invasions, and the basilica was abandoned. Later there were cemeteries here, then streets and yards.',
      },
      {
        title: "A peacock's tail in the pit",
        year: 'The 1980s',
        text: 'During building work in the center the workers came upon colored pebbles. The archaeologists began to clean with brushes, and the floor grew and grew. In the end it was clear that the country has no other early Christian church as big.',
      },
      {
        title: 'The birds open their eyes',
        text: "After years of restorers' work the mosaics were lifted, cleaned and put back in their place. Visitors now walk between the two layers and look at two centuries at once.",
      },
    ],
    relatedPeople: [
      {
        name: 'Elena Kesyakova',
        role: 'Archaeologist',
        connection:
          'She led the first digs at the basilica and gave long years to the mosaics of Philippopolis.',
      },
    ],
    nearbySites: [
      { distance: '150 m', description: 'A mosaic face below the boulevard' },
      {
        name: 'St. Louis Cathedral',
        distance: '100 m',
        description: 'A bell tower and an organ across the street',
      },
    ],
    nearbyAttractions: [
      { distance: '450 m', description: 'A marble stage above the tunnel' },
      { distance: '500 m', description: 'A race below the shops' },
      { distance: '750 m', description: 'Two stags and a smaller floor' },
    ],
    restaurants: [
      {
        name: 'The Partridge at Noon Restaurant',
        distance: '200 m',
        description: 'Chicken with rice and lemon',
      },
      { name: 'Pebble by Pebble Eatery', description: 'A mixed grill, arranged by color' },
      { name: 'The Peacock Shows Off, café', description: 'Cakes with a lot of tail' },
      { name: 'The Two Eras on Ice Lemonade Bar', description: 'Lemonade in layers' },
      { name: 'The Floor Below the Floor Hotel', description: 'Quiet rooms by the city garden' },
    ],
    mission: {
      title: 'Mission: Bird Hunter Without a Net',
      description: 'Count feathers without scaring anyone.',
      tasks: [
        { text: 'Find five different kinds of birds on the floor' },
        { text: 'Photograph a mosaic with a bird' },
        { text: 'Find a place where one mosaic peeps out from under the other' },
        {
          text: 'Answer: how many mosaic floors lie one on top of the other?',
          quizQuestion: "How many mosaic floors lie one on top of the other in the Bishop's Basilica?",
          quizHint: 'As many as each of the birds has wings.',
        },
      ],
      reward: { badge: 'Bird of Pebbles', title: "Guest at the Bishop's Court" },
    },
    funFact:
      "The masters made hardly any people or saints on the floor. The explanation is simple and polite: you don't step on a saint.",
  },
  gallery: [
    { caption: "A mosaic bird from the floor of the Bishop's Basilica" },
    { caption: "A peacock, the proudest bird among the church's mosaics" },
    { caption: 'The marble columns that divided the aisles of the church' },
  ],
};
