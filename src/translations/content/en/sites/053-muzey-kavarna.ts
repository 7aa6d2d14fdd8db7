import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Kavarna was Bizone until, in the 1st century BC, an earthquake threw part of the ancient city into the sea. The museum shows what survived: anchors, amphorae, jewelry from Chirakman and coins of Ivanko, the son of Despot Dobrotitsa. Part of the collection, about Dobrudzha and the sea, is arranged in an old Turkish bath, where light comes in through little openings in the dome.',
    workingHours: 'Mon–Fri: 09:00–17:00, Sat: 10:00–15:00, Sun: closed',
    admission: '3 leva (€1.50)',
  },
  content: {
    heroSubtitle: 'A town that sank and surfaced again',
    fullDescription:
      "Kavarna began as the Greek port of Bizone, lost part of itself to the sea and remained all the same. In the old Turkish bath the museum has arranged anchors, amphorae and coins so that you can hear drops. Today's town, though, loves guitars. When you come out, you'll meet a monument to a rock singer too.",
    history: [
      {
        title: 'Grain for amphorae',
        year: '5th century BC',
        text: 'Greek settlers traded in Dobrudzha grain here. The harbor was good until the earth began to rock. Some of the streets are still underwater.',
      },
      {
        title: "Ivanko's coins",
        year: '14th century',
        text: 'Despot Dobrotitsa ruled the coast, and his son Ivanko minted coins of his own. He also signed a treaty with Genoa. A small state with big friends.',
      },
      {
        title: 'Anchors in the bath',
        year: '15th–20th century',
        text: 'In the hammam the townspeople washed and arranged weddings. Today the dome guards drier things. The light still comes in through the star-shaped holes.',
      },
    ],
    relatedPeople: [
      {
        name: 'Dobrotitsa',
        role: 'Despot of Dobrudzha (14th century)',
        connection: 'He gave the coast a fleet, coins and, many believe, his name.',
      },
    ],
    nearbySites: [
      {
        name: 'The old Turkish bath',
        distance: '0 m',
        description: 'Domes that make your voice more important',
      },
      {
        name: 'Chirakman',
        distance: '2 km',
        description: 'A rocky headland with fortress ruins and a view to the horizon',
      },
    ],
    nearbyAttractions: [
      { distance: '16 km', description: 'A red cape and a legend of long hair' },
      { distance: '15 km', description: 'A bay nestled among the cliffs' },
      { distance: '20 km', description: 'A garden right by the water' },
    ],
    restaurants: [
      { name: 'The Solo for Mackerel Eatery', description: 'Fried fish, loud and clear' },
      {
        name: 'The Mussel Knows the Lyrics, restaurant',
        distance: '1 km',
        description: 'Mussels from the farms nearby',
      },
      { name: 'The Afternoon Ballad Café', description: 'A quiet coffee for tired ears' },
      {
        name: 'The Encore from the Surf Hotel',
        distance: '2.5 km',
        description: 'Rooms where only the sea plays till late',
      },
    ],
    mission: {
      title: 'Mission: The Sunken Street',
      description: 'Half the town is in the museum. The other half still keeps a secret.',
      tasks: [
        { text: 'Look up and count the openings in the dome' },
        { text: 'Photograph an anchor or amphora raised from the sea' },
        { text: 'Say your name under the dome and listen to what answers' },
        {
          text: 'Find out who pushed the town into the water',
          quizQuestion: 'What threw part of ancient Bizone into the sea?',
          quizAnswer: 'An earthquake',
          quizHint: 'You feel it first under your feet.',
        },
      ],
      reward: { badge: 'Diver on Dry Land', title: 'Citizen of Bizone' },
    },
    funFact:
      'Kavarna has a monument to Ronnie James Dio, one of the great voices of metal. It was put up in 2010, because heavy guitars used to play in the town all summer. The fishermen claim that the mackerel got used to it.',
    quiz: { answers: ['A pirate raid', '', 'A volcano', 'A great fire'] },
  },
  gallery: [
    { caption: 'The old hammam where Kavarna keeps its history' },
    { caption: 'An anchor from the bay where part of ancient Bizone sank' },
    { caption: 'Coins from the days when Dobrudzha had its own despot' },
  ],
};
