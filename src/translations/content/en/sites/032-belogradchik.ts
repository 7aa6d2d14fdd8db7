import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'The fortress of Belogradchik was half built and half invented by nature. Red rocks as tall as cathedrals serve as walls, and people only filled the gaps between them. Romans, Bulgarians and Turks held out here, and the last shots were fired in the Serbo-Bulgarian War of 1885. Around it stand the Monks, the Madonna, the Horseman and the Schoolgirl: every rock has a name and a sad story.',
    workingHours: '09:00–19:00 (summer), 09:00–17:00 (winter)',
    admission: '6 leva (€3) / 2 leva (€1) children',
    tips: 'Climb the stairs to the topmost platform: from there the rocks line up to the horizon. After rain the stone is slippery.',
  },
  content: {
    heroSubtitle: 'Stone giants guard the gate',
    fullDescription:
      'A child would build a fortress exactly like this: first you find huge rocks, then you put doors between them. In Belogradchik nature did the heavy work, and soldiers added walls, loopholes and stairs. The red comes from iron in the stone, and at sunset it looks as if someone had plugged the rocks in.',
    history: [
      {
        title: 'Rust paints',
        year: 'Millions of years ago',
        text: 'Rivers piled up sand and gravel, which in time stuck together. The iron in them rusted and dyed everything red, and rain and wind carved the figures. The names came last.',
      },
      {
        title: 'A Roman sentry',
        year: '1st–3rd century',
        text: 'The legions noticed that the roads to the Danube could be seen from the rocks. They built a small fort on the highest spot and linked it with the valley. Their cisterns are cut straight into the stone.',
      },
      {
        title: "Sratsimir's fortress",
        year: '14th century',
        text: 'Ivan Sratsimir, Tsar of Vidin, made the place one of his strongest fortresses. In 1396 his kingdom fell, and the rocks got a new garrison and a new language for the same commands.',
      },
      {
        title: 'Cannons among the rocks',
        year: '19th century',
        text: "The Ottomans extended the fortress with thick walls fit for cannons. The three courtyards you pass through date from then. The stone was chosen so that from afar you can't tell where the rock ends.",
      },
      {
        title: 'The last duty',
        text: 'During the Serbo-Bulgarian War the fortress guarded the town once more. Then the soldiers left for good, and in their place came people with cameras and sandwiches.',
      },
    ],
    relatedPeople: [
      {
        name: 'Tsar Ivan Sratsimir',
        role: 'Ruler of the Kingdom of Vidin (14th century)',
        connection:
          'He fortified the rocks and stationed his troops here, while the Kingdom of Tarnovo was defending itself in the east.',
      },
      {
        name: 'Adolphe Blanqui',
        role: 'French scholar and traveler (1798–1854)',
        connection:
          'He passed through in 1841 and admitted that even the Alps had not prepared him for such a view.',
      },
    ],
    nearbySites: [
      { name: 'The upper courtyard', distance: '300 m', description: 'Stairs between two sheer rocks' },
      {
        name: 'The Schoolgirl Rock',
        distance: '600 m',
        description: "There's also a legend about a bear beside it",
      },
    ],
    nearbyAttractions: [
      { distance: '850 m', description: 'Costumes and stories from the northwest' },
      { distance: '18 km', description: 'Prehistoric drawings under the hill' },
      { distance: '59 km', description: "Sratsimir's other fortress is by the Danube" },
    ],
    restaurants: [
      {
        name: 'The Hungry Rock Tavern',
        description: 'Belmazh (cornmeal cooked in fresh cheese) and warm bread',
      },
      { name: 'The Red Horizon Restaurant', description: 'Dinner when the stone glows' },
      { name: 'The Nodding Monk Café', description: 'Tea facing a stone procession' },
      { name: 'The Giant at Reception Hotel', distance: '700 m', description: 'A terrace facing the rocks' },
    ],
    mission: {
      title: 'Mission: Who Stands Up There',
      description: 'Find the border between what was built and what nature invented.',
      tasks: [
        { text: 'Pass through the main gate and show where the wall turns into rock' },
        { text: 'Photograph the red rocks from the fortress courtyard' },
        { text: 'Choose a rock, invent a name for it and a story of three sentences' },
        {
          text: 'Answer: what colors the rocks?',
          quizQuestion: 'Which metal colors the Belogradchik Rocks red?',
          quizAnswer: 'Iron',
          quizHint: 'Nails forgotten in the rain are made of it too.',
        },
      ],
      reward: { badge: 'Stone Sentinel', title: 'Commandant of the Rocks' },
    },
    funFact:
      "The rocks took part in a worldwide contest for a new wonder of nature. They didn't win, but not one of them budged from the insult.",
    quiz: { answers: ['Copper', 'Lead', '', 'Zinc'] },
  },
  gallery: [
    { caption: 'The fortress among the red rocks of Belogradchik' },
    { caption: 'Stone giants, carved by rain and wind' },
    { caption: 'The gate that leads into the courtyard of the fortress' },
  ],
};
