import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: 'Paradise with the loudest shower in the mountains',
    fullDescription:
      'Below the southern walls of Botev Peak the water reaches the end of the rock and simply goes on. It falls over 120 meters, scatters into a rainbow and sprays everybody who has just boasted of not sweating. Raysko Praskalo, the "Spray of Paradise," is the highest permanent waterfall in Bulgaria. Next to it are Ray ("Paradise") Hut and the Dzhendema Reserve, which means "Hell." Choose your table.',
    history: [
      {
        title: 'A waterfall on pause',
        year: 'Every winter',
        text: 'The cold stops the water on the wall and leaves blue curtains of ice. The most experienced climbers come with ice axes. Everybody else watches from the warm and drinks tea to their health.',
      },
      {
        title: 'When the snow sings',
        year: 'May and June',
        text: 'On the peak the snow melts, and the waterfall grows thick, white and thunderous. Then you can hear it from down in the forest. By the end of summer it quietens to a long silver thread.',
      },
      {
        title: 'A hut at the door of paradise',
        text: "Hikers built a hut below the waterfall. Everything was carried up the steep paths, by horse and on people's backs. Whoever brought the stove must have been the first to see how well the name fits.",
      },
      {
        title: 'A protected hell',
        text: 'The wild cliffs and ancient forests around were declared a reserve, Dzhendema. Chamois, eagles and bears live here. People keep to the marked paths, because they are guests.',
      },
    ],
    relatedPeople: [
      {
        name: 'The hut keepers of Ray',
        role: 'People with a key to paradise',
        connection:
          'They welcome hikers and tell them whether there is snow higher up and when it is sensible to turn back.',
      },
    ],
    nearbySites: [
      { name: 'Ray Hut', distance: '600 m', description: 'A meadow, a fountain and the best balcony view' },
      {
        name: 'The southern walls',
        distance: '100 m',
        description: 'Cliffs the water jumps off without hesitation',
      },
    ],
    nearbyAttractions: [
      { distance: '1.4 km', description: 'The roof of the Balkan Mountains' },
      { distance: '15 km', description: "Botev's home in Kalofer" },
      { name: 'Byala Reka', distance: '13 km', description: 'An eco-trail with little bridges near Kalofer' },
    ],
    restaurants: [
      {
        name: 'The Angel with a Backpack Eatery',
        distance: '700 m',
        description: 'Beans, onions and a licked spoon',
      },
      { name: 'The Drop from a Hundred Floors Tavern', description: 'Mountain trout and potatoes' },
      { name: 'The Rainbow in the Cup Teahouse', description: 'Linden tea with honey, and damp tables' },
      { name: 'Saint Peter Snores, hut', distance: '1 km', description: 'Shared room, shared snoring' },
    ],
    mission: {
      title: 'Mission: The Key to Paradise',
      description: 'Reach the waterfall and stay as dry as you can.',
      tasks: [
        { text: 'Find a safe place on the path where you hear the waterfall before you see it' },
        { text: 'Photograph the whole waterfall from a distance' },
        { text: 'Follow one jet with your eyes from the edge to the bottom and count the seconds' },
        {
          text: 'Answer: what is the reserve next to paradise called?',
          quizQuestion: 'Which reserve next to Raysko Praskalo has a name that means "hell"?',
          quizAnswer: 'Dzhendema',
          quizHint: 'It starts with "Dzhe" and sounds as if someone were chasing you.',
        },
      ],
      reward: { badge: 'A Drop of Paradise', title: 'Guest of Paradise' },
    },
    funFact:
      'Some of the water never reaches the ground as a jet but breaks up into fine drops. That\'s why hikers who were "only going to have a look" come back with wet eyebrows.',
    quiz: { answers: ['Ray', 'Boatin', '', 'Steneto'] },
  },
  gallery: [
    { caption: 'Raysko Praskalo below the southern walls of Botev Peak' },
    { caption: 'Ray Hut, where you can hear the water from the doorstep' },
    { caption: 'A bear in the forests of the Dzhendema Reserve' },
  ],
};
