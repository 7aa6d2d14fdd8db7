import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "In winter and spring columns of ice grow at the entrance of Ledenika, and the cave fully earns its icy name. Farther in it gets warmer, about 8 degrees, and some ten halls follow, in whose stones people have long seen a crocodile, Santa Claus and a giant's head. The narrow Passage of Sinners lets through only people with a clear conscience, and in the little lake you dip your hand for a wish.",
    workingHours: '09:00–18:00 (summer), 09:00–17:00 (winter)',
    admission: '6 leva (€3) / 3 leva (€1.50) children',
    tips: 'The cave is about 16 km from Vratsa, on a road with many bends. Ice is surest between February and May.',
  },
  content: {
    heroSubtitle: 'Winter left its suitcase here',
    fullDescription:
      'The entrance of Ledenika does everything backward: in spring, when hellebores bloom outside, the ice inside is at its loveliest. Then the cave grows softer and stranger. Lights paint on the walls, drops count the seconds, and the stones pretend to be animals. What exactly you see depends on how hungry you are.',
    history: [
      {
        title: 'Limestone and water',
        year: 'Millions of years ago',
        text: 'The mountain above Vratsa is full of cracks, and water finds every one. It dissolves the stone, falls, gathers and goes on. It leaves behind halls where today you hear only its last drop.',
      },
      {
        title: 'The ice has a trick',
        text: "In winter cold air sinks through the entrance and stays in the low first hall. It can't get out, because it is heavier. So icicles are born that sometimes greet the summer guests too.",
      },
      {
        title: 'The beetle without eyes',
        text: 'The zoologist Ivan Buresh and his colleagues looked for life in total darkness and found it. The caves of this region are home to blind beetles that live nowhere else in the world. One of them is named after Buresh.',
      },
      {
        title: 'A path in the dark',
        year: 'The 1960s',
        text: 'The cave was lit and made ready for guests. Until then you reached its halls with a lantern, a rope and a very high opinion of your own abilities.',
      },
      {
        title: 'Light tells stories',
        year: 'Today',
        text: "Colored beams come alive on the stone walls, and there is a children's corner outside. For all the lamps, the strongest moment is when the guide turns them off for a while and the darkness introduces itself.",
      },
    ],
    relatedPeople: [
      {
        name: 'Ivan Buresh',
        role: 'Zoologist and cave explorer (1885–1980)',
        connection: 'He studied life in Bulgarian caves, Ledenika among them.',
      },
    ],
    nearbySites: [
      { name: 'The Great Hall', distance: '200 m', description: 'Stone as tall as a theater' },
      { name: 'The Passage of Sinners', distance: '250 m', description: 'Breathe out before you go in' },
    ],
    nearbyAttractions: [
      { distance: '9 km', description: 'A waterfall right above the town' },
      { distance: '16 km', description: 'Silver, gold and royal faces' },
      { distance: '28 km', description: "Botev's monument in the mountains" },
    ],
    restaurants: [
      { name: 'The Icy Soup Eatery', description: 'Tarator (cold yogurt and cucumber soup) all year round' },
      { name: 'The Drop Misses the Plate, grill', description: 'A warm lunch for cold noses' },
      { name: 'Minus One Blanket Teahouse', description: 'Tea with honey, right after the exit' },
      { name: 'The Penguin of Vratsa Hotel', distance: '14 km', description: 'The rooms are warm' },
    ],
    mission: {
      title: 'Mission: Spring in Reverse',
      description: 'Find where winter hides from the calendar.',
      tasks: [
        { text: 'At the entrance, feel where the cold air comes from' },
        { text: 'Photograph the entrance of Ledenika from outside' },
        { text: 'Find a stone figure and convince your companions what it looks like' },
        {
          text: 'Answer: what freezes at the entrance?',
          quizQuestion: 'What gives Ledenika Cave its name?',
          quizAnswer: 'Ice',
          quizHint: 'You put it in your lemonade in summer.',
        },
      ],
      reward: { badge: 'Drop of Ice', title: 'Friend of Winter' },
    },
    funFact:
      "They say the little lake inside grants wishes if you dip in your hand and tell nobody. There's no way to check, because those whose wish came true keep quiet.",
    quiz: { answers: ['A woman called Leda', 'A hazel bush', 'A cold wind'] },
  },
  gallery: [
    { caption: 'Ice crystals in the first hall of Ledenika' },
    { caption: 'The little lake that is said to grant wishes' },
    { caption: 'A bat that knows the way without any light' },
  ],
};
