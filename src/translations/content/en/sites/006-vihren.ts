import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Marble Vihren rises to 2,914 meters, the highest peak of Pirin and the third highest in the Balkans. Its white slopes shine from afar, and edelweiss grows in the cracks of the rocks. Its old name, Eltepe, translates as "peak of the wind," and everyone who has stood up there knows why.',
    workingHours: 'Open all year (summer for the climb)',
    admission: 'Free',
    tips: 'The climb from Vihren Hut takes 3–4 hours. Start early, carry water and a windproof jacket, and go on to Koncheto only with experience and in clear weather.',
  },
  content: {
    heroSubtitle: 'White marble at 2,914 meters',
    fullDescription:
      "From afar Vihren looks snowy even in August. It isn't snow but marble, the same stone that elsewhere becomes statues; here nature made a peak of it. Up there you find no trees, no noise and no signal, only wind and goats that climb better than any champion. If a cloud heads for the top, come down; the mountain will wait for you.",
    history: [
      {
        title: 'A seabed that became a summit',
        year: 'Millions of years ago',
        text: 'The marble began its journey as limestone on the bed of a warm sea. The earth buried it, heated it and squeezed it, then slowly lifted it almost three kilometers. No one in Pirin has ever made a longer climb.',
      },
      {
        title: 'Ice takes up the chisel',
        year: 'The Ice Age',
        text: 'Glaciers hollowed out deep cirques around the peak. In one of them, Golemiya Kazan, Snezhnika still lies today: a small patch of ice, among the southernmost in Europe, that fights every hot summer.',
      },
      {
        title: 'The first reserve in Pirin',
        text: 'Part of the wild marble country below Vihren was placed under protection, at a time when many people still thought a forest could never run out. Thanks to those farsighted foresters there are Bosnian pines here several hundred years old.',
      },
      {
        title: 'Eltepe changes its name',
        text: 'The peak got a Bulgarian name that resembles it: Vihren, the whirlwind one. The shepherds went on using the old name for years, and on prewar maps it is Eltepe to this day.',
      },
      {
        title: 'UNESCO guards the edelweiss too',
        text: "The national park joined the UNESCO list for its lakes, its old forests and its jagged marble ridges. Since that day everyone is responsible for the edelweiss, and the rule is simple: look, photograph, don't pick.",
      },
    ],
    relatedPeople: [
      {
        name: 'Kostadin Baykushev',
        role: 'Forester (19th–20th century)',
        connection:
          "At the end of the 19th century, below the peak, he found the famous Baykushev's Pine, which was already growing when the first khans ruled these lands.",
      },
      {
        name: 'Nikola Vaptsarov',
        role: 'Poet (1909–1942)',
        connection:
          'He grew up in Bansko with Vihren in the window. The mountain walks through his poems like one of the family.',
      },
    ],
    nearbySites: [
      { name: 'Snezhnika Glacier', distance: '1 km', description: 'A patch of ice that ignores the summer' },
      { name: 'Koncheto', distance: '3 km', description: 'A narrow ridge to be admired from afar' },
    ],
    nearbyAttractions: [
      { name: 'Vihren Hut', distance: '4 km', description: 'The start of the easiest trail' },
      {
        name: "Baykushev's Pine",
        distance: '5 km',
        description: 'A tree with over a thousand years of patience',
      },
      { distance: '4.9 km', description: 'The neighbor with the ski runs' },
    ],
    restaurants: [
      { name: 'The Goat with a Backpack Eatery', description: 'Bean soup for hungry knees' },
      { name: 'The Last Bend Teahouse', description: 'Tea before the trail and after it' },
      {
        name: 'High Voltage in the Legs Grill',
        description: 'A portion for two, or for one who has made the climb',
      },
      { name: 'The Blanket Counts, hut', description: 'Beds, a stove and early rising' },
    ],
    mission: {
      title: 'Mission: Visiting the Wind',
      description: 'Climb with an experienced adult and come down with a whole story.',
      tasks: [
        { text: 'Find a trail mark and name its colors' },
        { text: 'Photograph the white marble slope of Vihren' },
        { text: 'Stop in a safe place and listen to the wind for a minute' },
        {
          text: 'Answer: what rock is the peak made of?',
          quizQuestion: 'What rock is Mount Vihren made of?',
          quizAnswer: 'Marble',
          quizHint: 'Sculptors are very fond of it.',
        },
      ],
      reward: { badge: 'Marble Step', title: 'Friend of the Wind' },
    },
    funFact:
      'Until 1942 the peak was called Eltepe, that is "peak of the wind." Its new name says almost the same thing, only in Bulgarian.',
    quiz: { answers: ['Granite', '', 'Sandstone', 'Basalt'] },
  },
  gallery: [
    { caption: 'Mount Vihren — the marble giant of Pirin' },
    { caption: 'The peak in winter — marble under snow' },
    { caption: 'The summer trail to the top, above the dwarf pines' },
    { caption: 'A hiker on the summit looking toward Koncheto' },
    { caption: 'A sea of clouds below the highest peak of Pirin' },
    { caption: 'The sign on the summit — 2,914 meters above sea level' },
  ],
};
