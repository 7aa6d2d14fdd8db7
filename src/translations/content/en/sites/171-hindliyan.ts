import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Stepan Hindliyan traded with India and built himself a home whose walls tell of his travels. Venice, Constantinople and other distant harbors are painted in the rooms, and a marble fountain in the salon once sprayed rose water. The house in the Old Town is from the first half of the 19th century and one of the few with a real bath of its own. The ceiling above the salon is a star.',
    admission: '6 leva (€3)',
    tips: 'Stand by the fountain and imagine the roses. A combined ticket for several houses in the Old Town is better value than separate ones.',
  },
  content: {
    heroSubtitle: 'A fountain of rose water in the salon',
    fullDescription:
      'The merchant Stepan Hindliyan had sailed to India and wanted to remember it every day. So his home has cities on the walls, a marble fountain that dripped rose water and a bath with a warm floor. The rooms smell of wax and old wood. Once over the doorstep, you soon stop looking around and start choosing where you would have your tea.',
    history: [
      {
        title: 'A home for a man with suitcases',
        text: 'The Hindliyans came back from distant markets and put up a house in the finest part of Plovdiv. The yard is paved with pebbles, and the gate closes in such a way that the street stays outside.',
      },
      {
        title: 'Moko, Mavrudi and the world',
        year: '19th century',
        text: 'Two masters from Chirpan painted the rooms for months. Columns, flowers and cities with ships appeared on the walls. Most of them they painted without having seen. The traveler had described them well.',
      },
      {
        title: 'Luxury with steam',
        text: 'A bath at home was a rarity. This one has a dome, marble and heat from under the floor, just as the Romans liked it.',
      },
      {
        title: 'The rooms await guests',
        text: "The house became a museum. Restorers brought the murals back, and furniture from the owners' time took up its corners.",
      },
    ],
    relatedPeople: [
      {
        name: 'Stepan Hindliyan',
        role: 'Merchant (19th century)',
        connection:
          'He traveled and traded as far as India. His nickname became the name of the house, and his journeys the ornament on its walls.',
      },
      {
        name: 'Moko and Mavrudi',
        role: 'Painters from Chirpan',
        connection: 'They painted the rooms with cities, flowers and columns that exist only in paint.',
      },
    ],
    nearbySites: [
      { distance: '200 m', description: 'Cobblestones, eaves and more beautiful doors' },
      {
        name: 'The Balabanov House',
        distance: '0 m',
        description: 'A neighbor with exhibitions and concerts',
      },
    ],
    nearbyAttractions: [
      { distance: '150 m', description: 'The waviest roof in the city' },
      { distance: '350 m', description: 'Marble, numbered seats and a view' },
      { name: 'Nebet Tepe', distance: '400 m', description: 'The hill where the city begins' },
    ],
    restaurants: [
      { name: 'The Camel in the Hallway Restaurant', description: 'Lamb with rice, raisins and cinnamon' },
      { name: 'The Suitcase of Spices Eatery', description: 'Dishes that need no visa' },
      {
        name: 'The Drop from the Fountain Pastry Shop',
        description: 'Rose Turkish delight on a little silver tray',
      },
      {
        name: 'The Warm Marble Hotel',
        distance: '300 m',
        description: 'Cobblestones under the window, slippers under the bed',
      },
      {
        name: 'India Is Around the Corner, guesthouse',
        distance: '500 m',
        description: 'Colorful cushions and a little yard',
      },
    ],
    mission: {
      title: "Mission: Hindliyan's Suitcase",
      description: 'Go around the world without leaving one house.',
      tasks: [
        { text: 'Find a painted city with ships and make up a name for it' },
        { text: 'Photograph the house from the yard' },
        { text: 'Find the bath and discover where the light comes in' },
        {
          text: 'Answer: what kind of water ran from the fountain in the salon?',
          quizQuestion: 'What fragrant water ran from the fountain in the Hindliyan House?',
          quizAnswer: 'Rose',
          quizHint: 'It smells of the flower that the neighboring valley is famous for.',
        },
      ],
      reward: { badge: 'The Rose Fountain', title: "The Traveler's Guest" },
    },
    funFact:
      'The surname Hindliyan comes from the Turkish word for India. Imagine being called after your last vacation.',
    quiz: { answers: ['Lavender', 'Orange blossom', 'Linden blossom'] },
  },
  gallery: [
    { caption: 'The Hindliyan House on a cobbled street in Plovdiv' },
    { caption: "The low benches in the traveler's guest room" },
    { caption: 'The gate that keeps the street outside' },
  ],
};
