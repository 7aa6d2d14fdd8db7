import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "Karlovo was rich even before the Liberation, and its museum is housed in an old school built with money from braid. Here you can see how wool became the thin black cord that edged clothes all over the empire. Next to the braiding machines are rose stills, copper vessels and costumes from the Rose Valley. One room is for 1877, the town's hardest summer.",
    admission: '3 leva (€1.50)',
    tips: 'The Levski Museum is ten minutes or so on foot. Ask about the braid of Karlovo and how one machine replaced ten pairs of hands.',
  },
  content: {
    heroSubtitle: 'A black cord that dressed an empire',
    fullDescription:
      'Braid is thin, black and dull at first sight, until you learn that it built half of Karlovo. It trimmed clothes from Bosnia to Anatolia. The machines clattered by the river, the merchants counted bales, and the money went up as houses and schools. The museum brings together the cord, the roses and the summer after which the town was silent for a long time.',
    history: [
      {
        title: 'The river gets a job',
        year: '19th century',
        text: 'The people of Karlovo set wooden machines on the water, and they began to braid by themselves. One wheel did the work of many fingers. It was so noisy that people learned to quarrel with gestures.',
      },
      {
        title: 'Season of quick hands',
        text: 'As soon as the roses bloomed, the streets emptied and the gardens filled. The stills smoked into the night. In a few weeks people earned enough for many months, as long as the hail agreed.',
      },
      {
        title: 'Money for a big door',
        text: 'The town built a spacious school. The merchants had done the sums: braid runs out, but a child who can read always starts something new. Today memories are arranged in the school building.',
      },
      {
        title: '"The Horror"',
        text: 'During the Russo-Turkish War Karlovo was free for a short time, then left without defense. In July 1877 hundreds of men were killed. To this day the town calls those days "the Horror" and remembers them every year.',
      },
    ],
    relatedPeople: [
      {
        name: 'The brothers Evlogi and Hristo Georgiev',
        role: 'Merchants and donors',
        connection:
          'They were born in Karlovo. Their money built Sofia University, and the two of them still sit in front of it.',
      },
    ],
    nearbySites: [
      { name: 'The braiding machine', distance: '0 m', description: 'A machine that braids nerves and wool' },
      { distance: '450 m', description: 'The small house of a great man' },
    ],
    nearbyAttractions: [
      { distance: '6 km', description: 'Here Vazov learned to listen' },
      { distance: '5.9 km', description: 'A convent with a gentle yard and brave nuns' },
      { name: 'Suchurum Waterfall', distance: '2 km', description: 'It came right up to the edge of town' },
    ],
    restaurants: [
      {
        name: 'The Two Bales of Tripe Eatery',
        distance: '200 m',
        description: 'Soup, vinegar and fresh bread',
      },
      { name: 'The Machine Is Having a Rest, tavern', description: 'Karlovo sausage and lentils' },
      { name: 'The Black Cord and White Cream Pastry Shop', description: 'Eclairs, braided by hand' },
      {
        name: 'The Button Without a Hole Hotel',
        distance: '350 m',
        description: 'Clean rooms by the square',
      },
    ],
    mission: {
      title: 'Mission: A Cord for a Whole Town',
      description: 'Follow one thread as it turns into a school.',
      tasks: [
        { text: 'Find the braiding machine and show with your hands how it works' },
        { text: 'Photograph the museum building' },
        { text: 'Find braid on an old garment and follow its pattern with your eyes' },
        {
          text: 'Answer: what is the braid made of?',
          quizQuestion: 'What material was the braid of Karlovo made of?',
          quizAnswer: 'Wool',
          quizHint: 'It grows on a sheep.',
        },
      ],
      reward: { badge: 'Karlovo Braid', title: 'Master of the Machine' },
    },
    funFact:
      'When everything goes smoothly, Bulgarians say it "runs like braid." The people of Karlovo must have been the first to have their bills paid by a proverb.',
    quiz: { answers: ['Flax', 'Nettles', 'Straw'] },
  },
  gallery: [
    { caption: 'The Karlovo history museum in the old school building' },
    { caption: 'A still for rose oil that steamed into the night' },
    { caption: 'A Karlovo rose, for which whole neighborhoods emptied' },
  ],
};
