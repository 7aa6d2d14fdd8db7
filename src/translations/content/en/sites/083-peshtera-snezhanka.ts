import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "The smallest of the famous Rhodope caves is also the gentlest: its white formations look like snow that doesn't melt. Snezhanka was discovered in 1961 near the town of Peshtera and is only 145 meters long. In the Great Hall stands Snow White herself, Snezhanka in Bulgarian, and your imagination soon finds the dwarfs around her too. The ceiling and the walls glitter with every step you take with a lamp.",
    workingHours: '10:00–18:00 (summer), 10:00–16:00 (winter)',
    admission: '4 leva (€2)',
    tips: 'From the parking lot to the entrance it is about 15 minutes uphill along a shady path. Inside it is 9 degrees, so bring jackets for the children too.',
  },
  content: {
    heroSubtitle: 'A winter one hundred and forty-five meters long',
    fullDescription:
      'In photographs Snezhanka Cave looks huge, while in fact it is as long as a train. But it is decorated as if for a holiday: white curtains, thin columns, formations like sugar and whole walls that sparkle. One of them looks like a girl in a long dress. You pick the dwarfs yourself. Outside it may be August; inside it is always just the weather for a jacket.',
    history: [
      {
        title: 'The white wonder',
        year: 'Millions of years',
        text: 'Clean water seeps through the limestone, drags along a little stone and leaves it on the ceiling. Here it carries no clay and no rust, so it paints in white. For one new centimeter not even three generations are enough.',
      },
      {
        title: 'Visitors without a ticket',
        year: 'Ancient times',
        text: 'Pots and traces of hearths were found in the cave. People hid here from the cold, from animals or from other people. Then the entrance was buried, and winter was left alone.',
      },
      {
        title: 'The first eyes',
        text: 'Cavers squeezed through a narrow opening and switched on their lamps. On the other side was a hall where it seemed to have snowed. Instead of shouting they whispered at first, so that nothing would fall.',
      },
      {
        title: 'Light in small doses',
        year: 'The 1960s',
        text: 'Steps, railings and lamps were put in, so that small visitors too could see the white halls. The light is switched on only briefly, because it makes greenery grow on the stone.',
      },
    ],
    relatedPeople: [
      {
        name: 'Snow White',
        role: 'Fairy-tale heroine',
        connection: 'A white stone girl in the cave looks like her and gave the whole place its name.',
      },
    ],
    nearbySites: [
      {
        name: 'The stone Snow White',
        distance: '0 m',
        description: 'A white figure that everybody sees from a different angle',
      },
      {
        name: 'The shady path',
        distance: '600 m',
        description: 'A little climb between the parking lot and the entrance',
      },
    ],
    nearbyAttractions: [
      { distance: '5 km', description: 'A stone dove above the town' },
      { distance: '10 km', description: 'The town of builders with a secret language' },
      { name: 'Batak Reservoir', distance: '14 km', description: 'Water, pines and quiet bays' },
    ],
    restaurants: [
      {
        name: 'The Eighth Dwarf Eatery',
        distance: '1 km',
        description: 'Soup and pancakes for the latecomer',
      },
      {
        name: 'The Apple without Magic Grill',
        distance: '2 km',
        description: 'Kebapcheta (grilled minced-meat rolls) and a safe dessert',
      },
      { name: 'The Snowy Cape Pastry Shop', description: 'Meringues and vanilla milk' },
      {
        name: 'The Seven Little Slippers Guesthouse',
        description: 'A yard, a gazebo and not one talking mirror',
      },
    ],
    mission: {
      title: 'Mission: Wanted, One Dwarf',
      description: 'Find the fairy tale that water has drawn.',
      tasks: [
        { text: 'Find the stone Snow White and stand before her' },
        { text: 'Photograph white stalactites without flash' },
        { text: 'Find a shape that looks like a dwarf and point it out without touching it' },
        {
          text: 'Answer: where does the name of the cave come from?',
          quizQuestion: 'What does Snezhanka Cave owe its name to?',
          quizAnswer: 'A white formation',
          quizHint: "It stands inside, it's white, and it doesn't melt.",
        },
      ],
      reward: { badge: 'The Eighth Dwarf', title: 'Friend of Snow White' },
    },
    funFact:
      "The cave was discovered only in 1961, but we aren't its first guests. Inside there are traces of people who sought refuge here back in ancient times.",
    quiz: { answers: ['The snow before the entrance', 'A young shepherdess', '', 'The winter cold'] },
  },
  gallery: [
    { caption: 'Snow White, the stone maiden of the cave' },
    { caption: 'White stone columns, grown in complete darkness' },
    { caption: 'A clay vessel left behind by an ancient guest of the cave' },
  ],
};
