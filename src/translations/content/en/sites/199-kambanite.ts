import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: 'A hundred countries, arranged by sound',
    fullDescription:
      "On a hill near Sofia hang bells from all over the world: thick, thin, funny, solemn, one almost like a saucepan, another like a tulip. They were sent by countries that don't always understand each other. Here, though, they manage a conversation. Four tall concrete pillars bring them together, the wind passes between them, and children run from Japan to Brazil in eight seconds.",
    history: [
      {
        title: 'The children arrive with suitcases',
        text: 'More than a thousand children from dozens of countries gathered in Sofia for the first Banner of Peace Assembly. They drew, sang, wrote poems and exchanged addresses. The grown-ups unveiled the monument, the children discovered that you can talk without a common language too.',
      },
      {
        title: 'Ringing instead of a speech',
        text: "Every country was asked to send a bell. Ship's bells arrived, school bells, church bells and brand-new ones. The Bulgarian one weighs 1,300 kilograms, one for each year in the history of the state.",
      },
      {
        title: 'The world comes back several times',
        year: 'The 1980s',
        text: 'More meetings followed, and the walls filled with new presents. Many of the guests are grandparents today. Somewhere in their drawers there must still be a badge from that summer.',
      },
      {
        title: 'Rust and cheerful noise',
        year: 'Today',
        text: 'Time leaves stains on the concrete, and some of the bells have disappeared and been returned or replaced. But on a sunny day the place is full of bicycles, balloons and attempts at a tune again.',
      },
    ],
    relatedPeople: [
      {
        name: 'Lyudmila Zhivkova',
        role: 'Public figure (1942–1981)',
        connection: "The children's assemblies that the monument was built for were her idea.",
      },
      {
        name: 'Krum Damyanov',
        role: 'Sculptor',
        connection: 'He took part in creating the monument with its tall pillars and half-circles of bells.',
      },
    ],
    nearbySites: [
      {
        name: 'The great Bulgarian bell',
        distance: '0 m',
        description: 'Thirteen hundred kilograms of voice',
      },
      {
        name: 'The lawns around',
        distance: '50 m',
        description: 'A place for bicycles, a ball and sandwiches',
      },
    ],
    nearbyAttractions: [
      { distance: '11 km', description: 'Vitosha, snow and tea' },
      { distance: '13 km', description: 'Twelve more bells, quite a bit higher up' },
      { name: 'South Park', distance: '9 km', description: 'Walks, a pond and slides' },
    ],
    restaurants: [
      {
        name: 'The Ringing Saucepan Eatery',
        distance: '1 km',
        description: 'Homemade soup and chicken with rice',
      },
      { name: 'The Ding and a Half Grill', description: 'Lunch between two countries' },
      { name: 'The Address in Japan Café', description: 'Ice cream and postcards' },
      {
        name: 'The Bronze Alarm Clock Hotel',
        distance: '2 km',
        description: 'You wake up to birds, the bells are asleep',
      },
    ],
    mission: {
      title: 'Mission: Around the World in Eight Minutes',
      description: "Find a country you haven't been to yet and hear it in your mind.",
      tasks: [
        { text: 'Find the bells of three countries on different continents' },
        { text: 'Photograph the tall pillars with the bells' },
        { text: 'Choose the most unusual bell and describe with your voice how it sounds' },
        {
          text: 'Answer: how many kilograms does the Bulgarian bell weigh?',
          quizQuestion: 'How many kilograms does the great Bulgarian bell at the monument weigh?',
          quizHint: "That's how many years old the state was in 1981.",
        },
      ],
      reward: { badge: 'Voice of Peace', title: 'Traveler by Sound' },
    },
    funFact:
      "Bells don't sound alike even when they're the same size. It depends on the thickness, the shape and the alloy: usually four parts copper to one part tin.",
  },
  gallery: [
    { caption: 'The bells of peace, gathered from all over the world' },
    { caption: 'The great Bulgarian bell with its deep voice' },
    { caption: 'Three bells from three countries that need no words' },
  ],
};
