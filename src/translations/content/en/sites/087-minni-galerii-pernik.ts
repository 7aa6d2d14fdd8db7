import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Under Pernik there is another town, of galleries, rails and wooden props, where men worked without sun for more than a century. The museum is in a real mine, with about 600 meters of galleries under the hill. It shows the tools, the lamps and the danger signals, and tells of the horses that pulled the wagons. When the guide puts out the light for a moment, everyone understands what a warm room cost.',
    admission: '5 leva (€2.50) / combined with the museum 6 leva (€3)',
    tips: 'Inside it is cool and damp all year round, so bring a jacket. The tour is guided; check the time in advance.',
  },
  content: {
    heroSubtitle: 'A town under the town, where it is always night',
    fullDescription:
      "You go down a few meters, and summer ends. Under Pernik run galleries with wooden props, rails and wagons, and black grains glitter on the walls. For more than a century people dug warmth here for other people's stoves. The guide puts out the lamp only for a moment. That moment you'll remember longest.",
    history: [
      {
        title: 'The black earth',
        text: 'The state opened a mine, and the poor villages by the Struma began to smell of machines. In a few years Pernik became a name every railway station knew.',
      },
      {
        title: 'The horses down below',
        year: 'First half of the 20th century',
        text: 'Horses pulled the wagons and knew the way in pitch darkness. Their rest up above, in the green, was the greatest holiday in the mine.',
      },
      {
        title: 'A museum at depth',
        year: 'Since 1986',
        text: 'The mine had been closed for years when its galleries began to give stories instead of coal. No stage set was needed: the rails are real rails, and so is the dark.',
      },
    ],
    relatedPeople: [
      {
        name: 'The miner of Pernik',
        role: 'A man with a lamp',
        connection: 'On Sunday he sat facing the sun and did not speak. He just looked.',
      },
    ],
    nearbySites: [
      { name: 'The lamps and helmets', distance: '0 m', description: "Some still remember someone's name" },
      { name: 'Krakra Fortress', distance: '3 km', description: 'Up in the wind, to even out the pressure' },
    ],
    nearbyAttractions: [
      { distance: '26 km', description: 'The highest, after you have been at the lowest' },
      { distance: '50 km', description: 'A river that slipped between the rocks' },
    ],
    restaurants: [
      { name: 'The Second Shift Eatery', description: 'A heavy soup for a light day' },
      {
        name: 'Black under the Nails Grill',
        distance: '300 m',
        description: 'Wash your hands, then eat',
      },
      { name: 'The Canary Takes a Rest, café', description: 'Yellow cups and plenty of light' },
      {
        name: 'The Sunrise Is Upstairs, hotel',
        distance: '900 m',
        description: 'All rooms are above ground. They checked',
      },
    ],
    mission: {
      title: 'Mission: A Shift Underground',
      description: 'Take a jacket, leave the whining upstairs.',
      tasks: [
        { text: 'Touch the petrified tree at the entrance for luck, as the miners did' },
        { text: 'Photograph the rails that vanish in the dark' },
        { text: 'Keep silent when the lamps go out, to the very end' },
        {
          text: 'Say which saint goes down with the miners',
          quizQuestion: 'Which saint protects the miners of Pernik?',
          quizAnswer: 'Saint John of Rila',
          quizHint: 'He lived in a cave and has a big monastery.',
        },
      ],
      reward: { badge: 'Second-Shift Worker', title: 'Friend of the Lamp' },
    },
    funFact:
      'The miners preferred wooden props to iron ones, because wood creaks first and breaks only later. And before going down they touched another tree for luck: the petrified one at the entrance, millions of years old.',
    quiz: { answers: ['Saint Nicholas', 'Saint Tryphon', '', 'Saint Menas'] },
  },
  gallery: [
    { caption: 'The entrance to the underground galleries of Pernik' },
    { caption: "A miner's lamp, a little sun under the ground" },
    { caption: 'A wagon full of coal from the old mine' },
    { caption: 'A horse like those that pulled the wagons in the dark' },
  ],
};
