import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Ruen is the highest peak of the Osogovo Mountains and stands right on the border with North Macedonia. From its 2,251 meters you see Rila, Pirin, Vitosha and distant Macedonian peaks. The ridge is grassy and rounded, easy to walk but open to wind and fog, which come quickly. In July there are enough blueberries on the slopes to make you late for lunch.',
    workingHours: 'Open all year (summer for the climb)',
    admission: 'Free',
    tips: 'Start from Osogovo Hut or from the Trite Buki area. Carry an identity card, because the ridge follows the state border.',
  },
  content: {
    heroSubtitle: 'One peak, two shores of sky',
    fullDescription:
      "Ruen doesn't show itself at once. The way leads through forest, then through juniper, then through something you take for the peak, and it isn't. At last the mountain ends and the sky of two countries begins. The grass is the same on both sides, and the wind has no papers. You should take yours. And bring something warm, because Osogovo makes its own weather.",
    history: [
      {
        title: 'Silver under the grass',
        year: 'The Middle Ages',
        text: 'Lead and silver have been mined in Osogovo for ages. Among the miners were newcomers from the German lands, whom the Bulgarians called Sasi, Saxons. The mines were abandoned, but you still find black, heavy slag around the mountain.',
      },
      {
        title: 'The hermit in the cave',
        year: '11th–12th century',
        text: 'Joachim of Osogovo looked for silence in the wilds of the mountain. People found him, and after his death they built a monastery on the western slope. From the peak its valley looks like a folded tablecloth.',
      },
      {
        title: 'A border across the meadow',
        text: 'After the wars the ridge turned out to be the end of one state and the start of another. For a long time hikers could climb only with a permit. Now there are border stones along the trail, and hikers who use them as tables.',
      },
      {
        title: 'Blueberries and wind',
        year: 'Today',
        text: "In summer the trail from Osogovo Hut is long but good-natured. In winter visibility drops within minutes and the trail marks hide. A mountaineer's most valuable skill is to turn back in time.",
      },
    ],
    relatedPeople: [
      {
        name: 'Joachim of Osogovo',
        role: 'Hermit and saint (11th–12th century)',
        connection:
          'He lived in a cave in Osogovo. The monastery dedicated to him is on the opposite side of the mountain.',
      },
    ],
    nearbySites: [
      { name: 'The border stone', distance: '0 m', description: 'Here one state ends and another begins' },
      { name: 'The Osogovo ridge', description: 'Broad grassy backs that are easy to walk' },
    ],
    nearbyAttractions: [
      { distance: '25 km', description: 'An old church sheltering in the town' },
      { distance: '27 km', description: 'Warm springs for after the descent' },
      { name: 'Osogovo Hut', distance: '12 km', description: 'Soup, a stove and the latest weather news' },
    ],
    restaurants: [
      { name: "The Two Countries' Blueberries Eatery", description: 'Pancakes and mountain soup' },
      {
        name: 'The Silver Spoon of Osogovo Tavern',
        description: 'A sizzling clay griddle and homemade white cheese',
      },
      { name: 'The Wind without a Passport Teahouse', description: 'Hot tea with herb honey' },
      { name: 'Dry Socks, Please Hut', description: 'Shared rooms and a big stove' },
    ],
    mission: {
      title: 'Mission: One Foot in the Grass',
      description: 'Climb the very top of Osogovo and get back in daylight.',
      tasks: [
        { text: 'Reach the ridge and find a border stone without crossing over' },
        { text: 'Photograph the view from Ruen' },
        { text: 'Point out Rila and Pirin on the map and find them on the horizon' },
        {
          text: 'Answer: of which mountain is it the highest peak?',
          quizQuestion: 'Of which mountain is Ruen the highest point?',
          quizHint: 'It begins almost like "osa," the Bulgarian word for wasp.',
        },
      ],
      reward: { badge: 'Champion of Osogovo', title: 'Sentinel of the Blueberries' },
    },
    funFact:
      'The state border runs through the very summit. If you stand astride by the border stone, your left foot is in one country and your right foot in the other.',
    quiz: { answers: ['Belasitsa', 'Ograzhden', '', 'Vlahina'] },
  },
  gallery: [
    { caption: 'Mount Ruen, the roof of the Osogovo Mountains' },
    { caption: 'The mouth of an old mine from the days of the Saxon miners' },
    { caption: 'A hut below the ridge, where the long trail begins' },
  ],
};
