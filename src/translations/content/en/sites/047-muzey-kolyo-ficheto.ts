import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Nikola Fichev of Dryanovo, whom everybody knows as Kolyo Ficheto, built bridges and churches without ever studying under an architect. The museum shows models of the bridge at Byala, of churches and bell towers, and explains his tricks with moving parts. The most famous is the revolving column: if it stops turning, the wall has shifted. The town also has the Lafchiev House, put together almost entirely of wood and without nails.',
    admission: '4 leva (€2)',
  },
  content: {
    heroSubtitle: 'The master who taught stone to dance',
    fullDescription:
      'Kolyo Ficheto was orphaned early, learned from other masters and in his thirties was already building on his own. Churches, bell towers, inns and bridges, and many of them are still at work. In the museum in his native Dryanovo you can touch the models and say "aha." After that you\'ll look at bridges differently.',
    history: [
      {
        title: 'The boy with the hammer',
        year: 'c. 1800',
        text: 'Nikola Fichev was born in Dryanovo, a town of masons. At ten he was already handing up stones; at seventeen he laid them better than his master.',
      },
      {
        title: 'The bridge at Byala',
        text: 'Fourteen stone arches cross the Yantra, adorned with a swan, a lion, a griffin and a nymph. Before laying the first stone the master made the bridge of wax, to work out what it would cost.',
      },
      {
        title: 'Shops above the river',
        text: 'In Lovech, Ficheto made a covered bridge with shops on it. Now the town could cross the Osam and do its shopping in one go, without getting wet.',
      },
    ],
    relatedPeople: [
      {
        name: 'Kolyo Ficheto',
        role: 'Master builder (c. 1800–1881)',
        connection:
          'At thirty-six he was recognized as a master, and from then on everybody called him Usta (Master) Kolyo.',
      },
    ],
    nearbySites: [
      { distance: '6.4 km', description: 'A monastery where rebels held out for nine days' },
      { name: 'Lafchiev House', distance: '200 m', description: 'Wood put together almost without nails' },
    ],
    nearbyAttractions: [
      { distance: '6.8 km', description: 'People lived underground too' },
      { distance: '16 km', description: 'Slab roofs and silence' },
    ],
    restaurants: [
      { name: 'The Plumb Line Never Lies, eatery', description: 'A clay-pot stew measured by eye' },
      { name: 'The Scaffolding and Sarmi Tavern', distance: '150 m', description: 'Portions for builders' },
      { name: 'The Revolving Column Café', description: 'So does the cake' },
      {
        name: "The Builder's Nap Guesthouse",
        distance: '400 m',
        description: 'Rooms with beams that remember',
      },
    ],
    mission: {
      title: 'Mission: The Secret of the Column',
      description: "The master doesn't explain. He shows you once and waits.",
      tasks: [
        { text: 'Spin the column of a model and check whether the museum stands firm' },
        { text: 'Photograph a model of a bridge and count its arches' },
        { text: 'Build a tower from three things you have in your pockets' },
        {
          text: 'Say what a healthy column does',
          quizQuestion: "What does Kolyo Ficheto's famous column do as long as the building is sound?",
          quizAnswer: 'It turns',
          quizHint: 'A spinning top does the same.',
        },
      ],
      reward: { badge: "Ficheto's Apprentice", title: 'Solid as a Bridge' },
    },
    funFact:
      'When a Turkish official asked what the bridge at Byala would cost, the master wanted several times less than the foreign engineers. And when asked what he would guarantee it with, he answered: my head. The bridge was finished, and the head stayed where it was.',
    quiz: { answers: ['It stands still', 'It creaks', '', 'It leans'] },
  },
  gallery: [
    { caption: 'A house and a bridge: two things Ficheto built for centuries' },
    { caption: 'Stone arches under which the river passes without hurry' },
    { caption: 'The covered bridge in Lovech, with shops above the water' },
    { caption: 'A belfry of the kind Ficheto raised all over the country' },
  ],
};
