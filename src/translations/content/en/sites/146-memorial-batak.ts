import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Above Batak two stories of resistance share one hill: that of the rebels of April 1876, and that of the partisans of the Anton Ivanov Detachment in the winter of 1944. The memorial comes from a time when memory was built on a grand scale, to be seen from afar, and it looks toward the mountains where both sought safety. From the top you see the whole town with its roofs and the forest behind it.',
    workingHours: 'Open all year',
    admission: 'Free',
    tips: 'Come up after the museum and the church, when you need air. Batak Reservoir is about 10 km away and has places for lunch.',
  },
  content: {
    heroSubtitle: 'Two memories on one hill',
    fullDescription:
      "Above Batak there is a place from which the town fits in your palm and the story does not. The memorial is dedicated both to the people of April 1876 and to the partisans of the winter of 1944. The stone is heavy, the wind is fast. Don't hurry to decide what you think. Sit down and look at the roofs.",
    history: [
      {
        title: 'April over Batak',
        text: 'Batak rose and paid more dearly than almost any other town. The news went around the world, because foreigners saw what had happened and wrote it down.',
      },
      {
        title: 'Winter in the mountains',
        text: 'The Anton Ivanov Detachment hid in the forests around Batak. Cold, hunger and encirclement broke it. Few survived.',
      },
      {
        title: 'Two eras on one stairway',
        year: '1978',
        text: 'The memorial was opened a hundred years after the Liberation and speaks the language of its time, big and loud. People still read it differently. That is part of memory too.',
      },
    ],
    relatedPeople: [
      {
        name: 'The people of Batak',
        role: 'Several generations',
        connection: 'Their memory does not fit into one name.',
      },
    ],
    nearbySites: [
      { distance: '900 m', description: 'The story with names and faces' },
      { description: "The church whose walls haven't been repainted" },
    ],
    nearbyAttractions: [
      {
        name: 'Batak Reservoir',
        distance: '10 km',
        description: 'Wide water, after which it is easier to breathe',
      },
      { description: 'A white cave with a fairy-tale name' },
    ],
    restaurants: [
      { name: 'The Late Spring Eatery', description: 'Potatoes, white cheese and warm bread' },
      { name: 'The Pine Keeps Its Word, tavern', distance: '700 m', description: 'Lamb and blueberry juice' },
      { name: 'Hush, the Forest Is Listening, teahouse', description: 'Thyme tea' },
      {
        name: 'The Window with One Blanket Guesthouse',
        distance: '1 km',
        description: 'A wood stove and white nights',
      },
    ],
    mission: {
      title: 'Mission: A View from Above',
      description: "Nobody competes here. It's enough to stay a little.",
      tasks: [
        { text: 'Find the Church of Sveta Nedelya from here' },
        { text: 'Photograph the memorial with the mountains behind it' },
        { text: 'Keep silent until you have heard three different sounds' },
        {
          text: 'Say where both the rebels and the partisans sought safety',
          quizQuestion: 'Where did both the rebels of 1876 and the partisans of 1944 seek safety?',
          quizAnswer: 'In the mountains',
          quizHint: "They're green in summer and white in winter.",
        },
      ],
      reward: { badge: 'Witness of the Hill', title: 'One Who Stopped' },
    },
    funFact:
      "The winter partisans here moved through deep snow and stepped in one and the same track. That way their pursuers couldn't tell how many people had passed.",
    quiz: { answers: ['In the monasteries', '', 'Beyond the Danube', 'In the big cities'] },
  },
  gallery: [
    { caption: 'The memorial above Batak in the early morning' },
    { caption: 'The rooftops of Batak, small enough to fit in a palm' },
    { caption: 'The winter forest where the band of fighters hid' },
  ],
};
