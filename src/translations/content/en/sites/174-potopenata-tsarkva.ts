import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: 'A church the water takes and gives back',
    fullDescription:
      "When the water of Zhrebchevo Reservoir rises, the church stands in it up to the windows and looks at its reflection. When it falls, horses graze and mint grows around the walls. There's no roof, no bell and no village either. It was called Zapalnya, and its people moved away so that there would be water for the fields. Only the Church of St. John of Rila refused to pack its bags.",
    history: [
      {
        title: 'A church above the rose gardens',
        text: 'Masters from Tryavna put the stone church on a hill, where the whole village could see it. Below it Zapalnya grew roses for their oil. Now the gardens too are at the bottom of the reservoir.',
      },
      {
        title: 'The carts set out for the last time',
        year: 'The 1960s',
        text: 'The state was building a dam on the Tundzha. Three villages had to go. People took roofs apart and carried off doors, flowerpots and photographs. Some also took a little earth from the yard in a handkerchief.',
      },
      {
        title: 'Water in the yard',
        text: 'The reservoir filled and the streets vanished. The houses had already been pulled down, and the icons had been taken to dry land, to the church in Gurkovo. The water climbed the hill, but the walls of the church stayed above it.',
      },
      {
        title: 'A reunion on the bank',
        year: 'Today',
        text: 'Photographers come at sunrise, newlyweds at sunset, and the people of Zapalnya and their grandchildren every September, for a reunion. They stand on the bank and point to where each house was.',
      },
    ],
    relatedPeople: [
      {
        name: 'The people of Zapalnya',
        role: 'Residents of the vanished village',
        connection:
          'Most of them settled in Tvarditsa, where a neighborhood is still named after their village.',
      },
    ],
    nearbySites: [
      { name: 'Zhrebchevo Reservoir', distance: '0 m', description: 'A great water and quiet anglers' },
      { name: 'The stone walls', description: "To be seen from outside, because they're old and dangerous" },
    ],
    nearbyAttractions: [
      { distance: '48 km', description: 'One year in an old Sliven house' },
      { distance: '42 km', description: 'A city that lives on top of another city too' },
      { name: 'Tvarditsa', distance: '17 km', description: 'A small town facing the Balkan Mountains' },
    ],
    restaurants: [
      {
        name: 'The Carp Rings the Doorbell, eatery',
        distance: '6 km',
        description: 'Fish soup and fried crucian carp',
      },
      { name: 'The Dry Bank Grill', description: 'Meatballs and salad on the grass' },
      { name: 'The Reflection with Sugar Café', description: 'Coffee for early photographers' },
      {
        name: 'The Mint Remembers, guesthouse',
        distance: '7 km',
        description: 'A yard, crickets and old photographs',
      },
    ],
    mission: {
      title: 'Mission: A Village Under the Mirror',
      description: 'Tell the story of a place that is no longer on the map.',
      tasks: [
        { text: 'Stand on a dry, firm bank and find which way the church door faces' },
        { text: 'Photograph the church from a distance' },
        { text: 'Think of three things you would take from your home if it had to move' },
        {
          text: 'Answer: what was the village called?',
          quizQuestion: 'What was the village called that left only its church behind?',
          quizAnswer: 'Zapalnya',
          quizHint: 'It sounds like the Bulgarian for lighting a fire, yet it was flooded with water.',
        },
      ],
      reward: { badge: 'A Bell Without a Sound', title: 'Keeper of Zapalnya' },
    },
    funFact:
      "You never get the same picture here twice. The water rises and falls with the rain, and sometimes years go by before it reaches the church's doorstep.",
    quiz: { answers: ['', 'Orizari', '', 'Gradets'] },
  },
  gallery: [
    { caption: 'The sunken church in the waters of Zhrebchevo Reservoir' },
    { caption: 'A horse by the water: when it drops, grass grows here' },
    { caption: 'A fish leaps above the water that hides the old village' },
  ],
};
