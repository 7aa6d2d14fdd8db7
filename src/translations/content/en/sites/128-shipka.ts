import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Nearly nine hundred steps lead to the Freedom Monument, and everybody counts them for themselves. In August 1877 Russian soldiers and Bulgarian volunteers held the pass against an army many times larger, and when the bullets ran out, they threw stones and trees. The stone tower was built with donations from the whole nation and opened in 1934. Above its entrance stands a bronze lion 8 meters long.',
    admission: '3 leva (€1.50)',
    tips: "Go up to the terrace on top of the tower: on a clear day you can see half the country. If that is too many steps, a road goes all the way up. It's always windy.",
  },
  content: {
    heroSubtitle: "The peak that didn't surrender",
    fullDescription:
      'At Shipka it is almost always windy, and that helps you understand the place. In August 1877 a few thousand Russian soldiers and Bulgarian volunteers lay here behind rocks and an earthwork, without water, knowing that if they came down, the war could turn. The tower on the peak was built with the coins of a whole nation. Climb slowly and think of the people who ran up.',
    history: [
      {
        title: 'Volunteers with new flags',
        year: 'July 1877',
        text: "Bulgarian volunteers crossed the Balkan Mountains with General Gurko's Russian detachment. Many were gardeners, teachers and merchants who until lately had never held a rifle. At Stara Zagora they saved the Samara Flag, then fell back to the pass.",
      },
      {
        title: 'Three days in August',
        year: '21–23 August 1877',
        text: "Suleiman Pasha's troops attacked again and again. In the hardest hour the defenders ran out of bullets. Then General Radetzky's riflemen came into sight below, two to a Cossack horse.",
      },
      {
        title: 'The white death',
        year: 'The winter of 1877',
        text: 'After the battles came the cold. More men froze in the trenches on the peak than fell to bullets. But the capital kept receiving one and the same short message: all is quiet at Shipka.',
      },
      {
        title: 'Coin by coin',
        year: 'The 1920s',
        text: 'Veterans collected money from schoolchildren, soldiers and villages. The architect Atanas Donkov and the sculptor Aleksandar Andreev won the competition, and the stone climbed up here on ox carts. In 1934 the last living volunteers came to the opening too.',
      },
      {
        title: 'The steps of one August',
        year: 'Today',
        text: 'Every August thousands of people gather at the pass and listen to the names of the regiments echo through the valley. The rest of the time there are the wind, a few cows and those who stop between two steps to catch their breath.',
      },
    ],
    relatedPeople: [
      {
        name: 'Nikolay Stoletov',
        role: 'Russian general (1831–1912)',
        connection:
          'He commanded the Bulgarian volunteers and the defense of the peak in the first, hardest days.',
      },
      {
        name: 'Fyodor Radetzky',
        role: 'Russian general (1820–1890)',
        quote: '"All is quiet at Shipka."',
        connection:
          'He brought reinforcements in the decisive hour and stayed in the pass with his men all winter.',
      },
      {
        role: 'Writer (1850–1921)',
        quote: '"Three days the young battalions have held the pass."',
        connection: 'He told of the battle in an ode that generations of pupils have known by heart.',
      },
    ],
    nearbySites: [
      {
        name: 'The tower platform',
        distance: '0 m',
        description: 'Thrace on one side, the Danube plain on the other',
      },
      {
        name: 'The old batteries',
        distance: '400 m',
        description: 'Guns and trenches where they stood in 1877',
      },
    ],
    nearbyAttractions: [
      { distance: '5 km', description: 'Golden domes at the foot of the pass' },
      { distance: '8 km', description: 'The concrete ring on the next peak' },
      { distance: '9 km', description: 'Waterwheels and craftsmen on the other side of the mountains' },
    ],
    restaurants: [
      {
        name: "The Soldier's Mug Eatery",
        distance: '1 km',
        description: 'Thick bean soup, to be eaten in gloves',
      },
      {
        name: 'The Wind Takes the Napkins, grill',
        description: 'Kebapcheta (grilled minced-meat rolls) and buffalo milk on the pass',
      },
      { name: 'The Warm Palms Teahouse', description: 'Thyme tea with honey after the climb' },
      {
        name: 'The Window on Both Sides Hotel',
        distance: '2 km',
        description: 'Sunrise over one side of the range, sunset over the other',
      },
    ],
    mission: {
      title: 'Mission: The Last Steps',
      description: "Climb the peak that a whole army couldn't take.",
      tasks: [
        { text: 'Climb at least a hundred of the steps, counting them aloud' },
        { text: 'Photograph the tower with the bronze lion' },
        {
          text: 'Stand by the monument, find where the road goes through the pass and keep silent for a minute',
        },
        {
          text: 'Answer: what did the defenders throw when the bullets ran out?',
          quizQuestion: 'What did the defenders of Shipka throw when they ran out of bullets?',
          quizAnswer: 'Stones',
          quizHint: 'The peak is full of them to this day.',
        },
      ],
      reward: { badge: 'Bulgarian Volunteer', title: 'Defender of the Pass' },
    },
    funFact:
      'The peak has changed its name. During the battles it was called St. Nicholas, then it was named after General Stoletov, and only in the end did it become Shipka, like the pass.',
    quiz: { answers: ['Torches', 'Sandbags', '', 'Empty barrels'] },
  },
  gallery: [
    { caption: 'The Freedom Monument above the Shipka Pass' },
    { caption: 'An old cannon facing the mist above the pass' },
    { caption: 'A field drum from the days of the battles for the pass' },
    { caption: 'Winter on the summit: here the cold was worse than bullets' },
  ],
};
