import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "The Orpheus Rocks stick out of the forest above Pamporovo like a stone balcony over the whole of the southern Rhodopes. The story goes that Orpheus sang here and the trees bent down to hear him, and the wind is still trying the same tune. The path is easy and the pines are fragrant. From the edge you see Smolyan, distant villages and long blue ridges that don't end but only fade.",
    workingHours: 'Open all year',
    admission: 'Free',
    tips: "From Pamporovo it is about 45 minutes along a marked path. The platform doesn't have railings everywhere, and the best time is an hour before sunset.",
  },
  content: {
    heroSubtitle: 'A concert hall for wind and pines',
    fullDescription:
      'After the forest there is suddenly no forest, only air. The Orpheus Rocks jut out over the slope, Smolyan is far below, and ridge follows ridge to the last blue. They say that Orpheus sang here. No instrument has been found, but nobody has searched the branches either. Stop before the edge: the audience at the back sees the same and stands more firmly.',
    history: [
      {
        title: 'A stage made by a volcano',
        year: 'Millions of years ago',
        text: 'The old volcanoes left hard rocks, and time took away the soft ones around them. From below they look like a fortress, from above they are a balcony over the Rhodopes.',
      },
      {
        title: 'The singer no one tells off',
        year: 'Thracian antiquity',
        text: 'In the myth Orpheus sang so beautifully that wild animals lay down beside him. Trees came closer, rivers slowed their pace.',
      },
      {
        title: 'The path sets out from the resort',
        text: 'Vacationers and skiers discovered that the best part of Pamporovo is not in the hotel. A marked path leads them through the forest. Those who came for fifteen minutes go back at dusk.',
      },
      {
        title: 'A finale without applause',
        year: 'Every clear evening',
        text: 'The sun goes down, and the ridges turn blue, violet and at last quite silent. Usually someone whispers "now." Then everyone remembers that the flashlight is in the other jacket.',
      },
    ],
    relatedPeople: [
      {
        role: 'Mythical singer',
        connection:
          'The old stories make him a neighbor of almost every rock in the Rhodopes. From this one, at least, half of Smolyan would have heard him.',
      },
    ],
    nearbySites: [
      {
        name: 'The rock balcony',
        distance: '0 m',
        description: 'A horizon, to be watched from one step back',
      },
      { name: 'The pine path', distance: '100 m', description: 'Soft needles under your shoes' },
    ],
    nearbyAttractions: [
      { distance: '2.3 km', description: 'A tower above the ski runs' },
      { distance: '7.8 km', description: 'Here the songs have instruments too' },
      { distance: '12 km', description: 'The tall and rather silent neighbor' },
    ],
    restaurants: [
      {
        name: 'The Lyre with a Side Dish Restaurant',
        distance: '2 km',
        description: 'Veal with mushrooms and mashed potatoes',
      },
      { name: 'The Pines Want an Encore, eatery', description: 'Lentils and baked onions' },
      { name: 'G Major Without Sugar Café', description: 'Coffee for before sunset' },
      {
        name: 'The Winds on a Carpet Hotel',
        distance: '2.5 km',
        description: 'A blanket on the terrace and silence for two hands',
      },
    ],
    mission: {
      title: 'Mission: A Seat in the Audience',
      description: 'Hear a concert where nobody has been hired.',
      tasks: [
        { text: 'Stop in a safe place, far from the edge, and listen for one minute' },
        { text: 'Photograph the rocks or the view without going near the edge' },
        { text: 'Find three different blues along the horizon' },
        {
          text: 'Answer: which instrument did Orpheus play?',
          quizQuestion: 'Which stringed instrument did Orpheus play?',
          quizAnswer: 'Lyre',
          quizHint: "Four letters, and Italy's old money had almost the same name.",
        },
      ],
      reward: { badge: "The Wind's Audience", title: 'Listener from Pamporovo' },
    },
    funFact:
      'Distant mountains look bluer because the air scatters blue light. Painters have used it for centuries, and the Rhodopes paint with it every evening.',
    quiz: { answers: ['Gaida', 'Drum', '', 'Flute'] },
  },
  gallery: [
    { caption: 'The Orpheus Rocks above the Rhodope ridges' },
    { caption: 'The lyre that, as the myth has it, tamed the beasts' },
    { caption: 'A deer in the pine forest, as if come for a concert' },
  ],
};
