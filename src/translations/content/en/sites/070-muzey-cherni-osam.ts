import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Bear, wolf, capercaillie and eagle come face to face with the visitor here, and nobody runs away. The little museum in Cherni Osam gathers hundreds of animals of the central Balkan Mountains and sets them in a forest, in a meadow and by a stream, with their voices. A biology teacher and his students created it. Children usually go around twice: once fast and once on tiptoe.',
    workingHours: 'Wed–Sun 09:00–17:00 (Mon–Tue closed)',
    admission: '2 leva (€1) / 1 lev (€0.50) children',
  },
  content: {
    heroSubtitle: 'A forest where nobody runs away',
    fullDescription:
      'A capercaillie in the middle of its song. A bear one step away from you. A wolf that saw you first. In the museum in Cherni Osam the animals of the central Balkan Mountains stand as if someone had just said "freeze." Walk slowly, and when you come out, listen. The real ones are quite near.',
    history: [
      {
        title: 'A corridor full of birds',
        text: 'The teacher Iliya Hristov started a club for children who loved the forest. Soon there were so many stuffed birds and beasts that they clogged the school corridors, and in the end they got a building of their own.',
      },
      {
        title: 'The forest moves indoors',
        text: 'Instead of shelves the craftsmen made meadows, hollow trees and streams. To them they added sound. Children at once begin to whisper.',
      },
      {
        title: 'On the doorstep of the park',
        year: 'Since 1991',
        text: 'Around it stretches Central Balkan National Park. Its forests grow almost without help from anyone, and old logs are a hotel for thousands of beetles.',
      },
    ],
    relatedPeople: [
      {
        name: 'Iliya Hristov',
        role: 'Biology teacher (20th century)',
        connection: 'He began with a school club and a few stuffed birds, and ended with a museum.',
      },
    ],
    nearbySites: [
      { name: 'The bird hall', distance: '0 m', description: 'More wings than at an airport' },
      { name: 'Cherni Osam River', distance: '200 m', description: 'Cold, clear and talkative' },
    ],
    nearbyAttractions: [
      { distance: '3 km', description: 'A monastery where Zahari Zograf painted himself' },
      { distance: '9 km', description: 'Clay that learned to drip' },
    ],
    restaurants: [
      {
        name: 'The Bear Ordered Honey, eatery',
        description: 'Trout and milk banitsa (sweet layered pastry)',
      },
      {
        name: 'The Capercaillie Missed the Bell, tavern',
        distance: '400 m',
        description: 'Beans with spearmint',
      },
      { name: 'The Paw in the Jar Teahouse', description: 'Blueberry preserve' },
      {
        name: 'The Hedgehog under the Stairs Guesthouse',
        distance: '600 m',
        description: 'At night you can hear the river',
      },
    ],
    mission: {
      title: 'Mission: Soundless Steps',
      description: 'In the forest the winner is the one nobody heard.',
      tasks: [
        { text: 'Cross one hall without making the floor creak' },
        { text: 'Photograph a bird with its wings spread' },
        { text: "Imitate an animal's voice until someone recognizes it" },
        {
          text: 'Guess whose footprint looks like yours',
          quizQuestion: 'Which large animal leaves tracks like a bare human foot?',
          quizAnswer: 'The bear',
          quizHint: 'It sleeps in winter.',
        },
      ],
      reward: { badge: 'Quiet as a Lynx', title: 'Friend of the Mountains' },
    },
    funFact:
      "A bear steps on its whole heel, as we do. That's why its footprints in the mud look like a child's, only with claws and less fear.",
    quiz: { answers: ['The deer', 'The wild boar', 'The hare'] },
  },
  gallery: [
    { caption: 'A bear and a deer, neighbors in the forests of the Balkan Mountains' },
    { caption: 'A bird of prey with its wings spread above the forest' },
    { caption: 'The bear in the museum, as close as is safe' },
  ],
};
