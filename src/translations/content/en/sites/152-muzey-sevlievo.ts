import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "Sevlievo keeps its history in Hadzhi Stoyan's old school, built in the 1840s. Under its thick beams are finds from Hotalich Fortress, craftsmen's tools and memories of the uprising, for which the Sevlievo region paid with dozens hanged and exiled. You can also see how a town of tanners and pumpkin growers turned into a town of factories.",
    admission: '3 leva (€1.50) / 1.50 leva (€0.75) reduced',
    tips: "The town's clock tower is from the 18th century and a few minutes away on foot. For Hotalich Fortress ask the curator, who knows which road is dry.",
  },
  content: {
    heroSubtitle: "A school whose last bell hasn't rung",
    fullDescription:
      "Sevlievo's museum sits in Hadzhi Stoyan's old school, with beams as thick as a buffalo. The town was a master of leather and pumpkins, then of taps and washbasins, and sees no contradiction in it. Here a medieval jewel lies next to a rebel's rifle. Ask the curator which of the two is more dangerous.",
    history: [
      {
        title: 'The shoemaker gives up part of his yard',
        year: 'The 1840s',
        text: 'Hadzhi Stoyan began as a shoemaker, grew rich and built the school with his own money and on his own land. The stone inscription of 1844 still stands above the east door.',
      },
      {
        title: 'A seal with a lion, the size of a coin',
        text: 'The Sevlievo committee ordered a brass seal with a rearing lion. After the uprising its leader Stefan Peshev and several of his comrades were hanged. The seal has survived and is kept by the museum.',
      },
      {
        title: 'The town makes things',
        text: 'From tanned hides Sevlievo moved on to brass and porcelain. If you turn on a tap somewhere in the world, it may be from here.',
      },
    ],
    relatedPeople: [
      {
        name: 'Hadzhi Stoyan Nikolov',
        role: 'Merchant and donor (19th century)',
        connection: 'What he left the town was not a palace but school desks.',
      },
    ],
    nearbySites: [
      {
        name: 'The clock tower',
        distance: '200 m',
        description: 'Raised in the 18th century, punctual when in the mood',
      },
      {
        name: 'The stone bridge over the Rositsa',
        distance: '300 m',
        description: 'The work of Kolyo Ficheto',
      },
    ],
    nearbyAttractions: [
      { distance: '5 km', description: 'A medieval town in the forest' },
      { distance: '30 km', description: 'Turquoise steps' },
    ],
    restaurants: [
      {
        name: 'The Pumpkin Wants the Floor, eatery',
        description: 'Cream of pumpkin soup and meat on a hot sach (clay plate)',
      },
      {
        name: 'Skin and Bones, Without the Bones Tavern',
        distance: '250 m',
        description: 'Kapama (meat and sauerkraut in a clay pot)',
      },
      {
        name: 'The Tenth Tikvenik Pastry Shop',
        description: 'Nine of these pumpkin pastries have been eaten',
      },
      {
        name: 'The Tap Does Not Drip, hotel',
        distance: '400 m',
        description: "Check. It really doesn't drip",
      },
    ],
    mission: {
      title: "Mission: Hadzhi Stoyan's Class",
      description: 'The desks are gone. You still have to pay attention.',
      tasks: [
        { text: 'Find the inscription above the east door and make out the year in it' },
        { text: 'Photograph the front of the old school' },
        { text: 'Discover something that came from Hotalich and say who may have worn it' },
        {
          text: 'Say which vegetable is the local celebrity',
          quizQuestion: 'Which autumn vegetable do the people of Sevlievo joke about?',
          quizAnswer: 'The pumpkin',
          quizHint: 'At Halloween it glows from inside.',
        },
      ],
      reward: { badge: 'Pupil of Hadzhi Stoyan', title: 'Weighed and Approved' },
    },
    funFact:
      "At Sevlievo's pumpkin festival they weigh giants that don't fit in a car trunk. In the end it all turns into tikvenik (pumpkin pastry).",
    quiz: { answers: ['The onion', 'The cauliflower', 'The turnip'] },
  },
  gallery: [
    { caption: 'The old school and the clock tower of Sevlievo' },
    { caption: 'The stone bridge over the Rositsa with its broad arches' },
    { caption: 'A sand tray from the days when the school saved paper' },
  ],
};
