import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: 'The cave that watches you from above',
    fullDescription:
      "In the ceiling of Prohodna there are two identical openings, side by side, and the light falls through them like a gaze. People call them God's Eyes. The cave is open at both ends, so you walk through it as through a gate for giants. Come after rain. That's when the eyes water.",
    history: [
      {
        title: 'Water draws a face',
        year: 'Millions of years',
        text: 'Water dissolved the limestone and opened up chambers. In two places the ceiling wore thin, just enough for a gaze. When it fell, it left eyes behind.',
      },
      {
        title: 'People under the vault',
        year: 'Thousands of years ago',
        text: 'Hunters and herdsmen lived in the cave. The floor keeps their embers and broken pots. Even then the children must have asked who was watching.',
      },
      {
        title: 'Cinema in the stone',
        text: 'Scenes from the film "Time of Violence," based on Anton Donchev\'s novel, were shot here. Since then many people recognize the cave before they have ever been in it.',
      },
    ],
    relatedPeople: [
      {
        name: 'Stanislav Govorukhin',
        role: 'Film director (1936–2018)',
        connection:
          'He brought Jules Verne\'s heroes here: scenes of his series "In Search of Captain Grant" were shot in the cave.',
      },
    ],
    nearbySites: [
      { distance: '1 km', description: 'A home for people who love the dark' },
      { name: 'The Iskar Gorge', description: 'A river that tried the same' },
    ],
    nearbyAttractions: [
      { distance: '21 km', description: 'Chambers where the drops sing' },
      { distance: '29 km', description: 'A monastery on the edge' },
    ],
    restaurants: [
      {
        name: "Don't Blink, It's Soup, eatery",
        distance: '3 km',
        description: 'Bean soup in a bread roll',
      },
      { name: 'The Third Eye Wants Salt, tavern', description: 'Chops for climbers' },
      { name: 'The Two Windows Up Teahouse', description: 'Linden blossom tea' },
      {
        name: 'The Bat on the Night Shift Hut',
        distance: '2 km',
        description: 'Bunk beds and long conversations',
      },
    ],
    mission: {
      title: 'Mission: Who Is Watching Whom',
      description: 'Stand right below them. You blink first.',
      tasks: [
        { text: 'Lie on your back under the two eyes and say what shape you see' },
        { text: 'Photograph both eyes at once' },
        { text: 'Walk from one entrance to the other and check where the echo is bigger' },
        {
          text: 'Find out why they sometimes weep',
          quizQuestion: "How do God's Eyes weep?",
          quizAnswer: 'Rainwater runs down',
          quizHint: 'It falls from the sky.',
        },
      ],
      reward: { badge: 'Blinked Last', title: 'Under Observation' },
    },
    funFact:
      'On a clear night the moon sometimes peeps in through the openings. Then one eye lights up before the other, and the cave seems to wink.',
    quiz: { answers: ['Salts drip', 'Bats carry dew', '', 'A spring gushes upward'] },
  },
  gallery: [
    { caption: "God's Eyes in the roof of Prohodna Cave" },
    { caption: 'The two eyes through which the sky looks into the cave' },
    { caption: 'A bat in the shadows of Prohodna, far from the two beams' },
  ],
};
