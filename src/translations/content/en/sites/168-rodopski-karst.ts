import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "Caves grow slowly, but the museum in Chepelare shows them all at once: crystals, the bones of a cave bear, instruments and maps. It was created by Dimitar Raychev, a caver who went down to places that nobody had entered before him. The collection is the only one of its kind in the Balkans. The bats here are calm, because they don't have to fly.",
    workingHours: '09:00–17:00 (Tue–Sat)',
    admission: '4 leva (€2)',
    tips: "Compare the cave bear's teeth with your palm. It's a good idea to call before you visit.",
  },
  content: {
    heroSubtitle: 'A bear, bats and not one muddy knee',
    fullDescription:
      "The museum in Chepelare is for people who love caves but love clean pants too. Inside are crystals, stalactites, old lamps and the bones of a bear to whom today's bears would apologize. The bats keep still, the beetles are on pins. Nobody can say anymore that caves are empty.",
    history: [
      {
        title: 'A tenant with big teeth',
        year: 'Ice Age',
        text: 'The cave bear slept its winter sleep in the Rhodopes. Some bears did not wake up, and their bones waited for thousands of years. A skull the size of a backpack suggests that no one was in a hurry to wake them.',
      },
      {
        title: 'Dimitar Raychev goes down',
        text: 'His pupils, friends and ropes gathered around one thought: there is more down there. They explored caves, drew maps and brought up finds for which there was no more room at home.',
      },
      {
        title: 'The cupboard overflows',
        text: 'In Chepelare a museum opened only for karst and caves. This rare thing came from a perfectly ordinary wish: to show others what you have seen where they will never go.',
      },
      {
        title: 'A magnifying glass for the dark',
        year: 'Today',
        text: 'Scientists are still interested in animals without eyes or color that live only under the ground. Some are known from one single cave.',
      },
    ],
    relatedPeople: [
      {
        name: 'Dimitar Raychev',
        role: 'Caver and founder of the museum',
        connection: 'With his friends he gathered the collection in which Chepelare shows caves by daylight.',
      },
      {
        name: 'Ekaterina Dafovska',
        role: 'Biathlete (b. 1975)',
        connection:
          'She was born in Chepelare. In 1998 she brought the little town an Olympic title, a great find as well.',
      },
    ],
    nearbySites: [
      {
        name: 'The bones of the cave bear',
        distance: '0 m',
        description: 'A tooth to compare with your palm',
      },
      { name: 'The showcase with the bats', description: 'They sleep, and not only in winter' },
    ],
    nearbyAttractions: [
      { distance: '7.8 km', description: 'From stalactites to stars' },
      { distance: '13 km', description: 'A wooden village with little stone bridges' },
      { description: 'Forest, ski runs and an antenna' },
    ],
    restaurants: [
      {
        name: 'The Clean Knees Eatery',
        distance: '200 m',
        description: 'Tripe soup, kachamak (cornmeal mash) and a big napkin',
      },
      {
        name: 'No Bone for the Bear Grill',
        description: 'Kebapcheta (grilled minced-meat rolls) and lyutenitsa (pepper relish)',
      },
      { name: 'The Karst Hole with Jam Pastry Shop', description: 'Doughnuts with a well-explored center' },
      {
        name: 'The Bat in Winter Mode Hotel',
        distance: '450 m',
        description: 'Blinds, silence and nobody hanging upside down',
      },
    ],
    mission: {
      title: "Mission: A Bear's Calling Card",
      description: 'Explore the underground world and come out with clean shoes.',
      tasks: [
        { text: "Find a bear's tooth and compare it with your finger from a distance" },
        { text: 'Photograph the museum building or a crystal on display' },
        { text: 'Discover an animal that would manage without eyes' },
        {
          text: 'Answer: what grows from the ceiling of a cave?',
          quizQuestion: 'What is the stone "icicle" that grows from the ceiling called?',
          quizAnswer: 'Stalactite',
          quizHint: 'It has a "c" in it, as in ceiling.',
        },
      ],
      reward: { badge: "A Bear's Calling Card", title: 'Caver in Clean Shoes' },
    },
    funFact:
      'People of all ages mix up stalactites and stalagmites. One hangs, the other stands, and when they meet they become a column and the argument is over.',
    quiz: { answers: ['', 'Stalagmite', 'Crystal', 'Geyser'] },
  },
  gallery: [
    { caption: 'The skull of a cave bear in the museum in Chepelare' },
    { caption: "A bear, a distant relative of the cave's old master" },
    { caption: 'A cave crystal, brought into the light by explorers' },
    { caption: 'A bat in flight, the most frequent guest of the caves' },
  ],
};
