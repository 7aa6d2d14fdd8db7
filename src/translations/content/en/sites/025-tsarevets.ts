import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "Above the bends of the Yantra, Tsarevets guarded the capital of the Second Bulgarian Kingdom from 1185 to 1393. The main entrance leads over a narrow bridge and up through three gates to the palace, the boyars' houses and the patriarch's church on top. The walls have been raised again, and the church was painted in the 1980s with stern, dark figures that visitors still argue about. Baldwin's Tower recalls the Latin emperor who ended his days in Tarnovo.",
    workingHours: '08:00–19:00 (summer), 09:00–17:00 (winter)',
    admission: '15 leva (€7.50) / 5 leva (€2.50) students',
    tips: 'Walk as far as Execution Rock at the northern end: from there you see best how steep it is down to the river. On some evenings the fortress lights up in the Sound and Light show.',
  },
  content: {
    heroSubtitle: 'The hill that ruled a kingdom',
    fullDescription:
      "Climb it on foot and you'll see why Tsarevets was hard to swallow: the river holds it in its arms, and the only easy way in leads through three gates. Behind them there was once a palace, churches, workshops and hundreds of houses, lined up on the slope like spectators in a theater. Today grass grows in the streets, but the foundations still show who lived next to whom.",
    history: [
      {
        title: 'Two brothers raise Tarnovo',
        text: 'Peter and Asen declared the end of Byzantine rule before the people gathered at the new Church of St. Demetrius. The small stronghold on the hill across became a capital, and the two brothers the founders of a dynasty.',
      },
      {
        title: 'An emperor for a guest',
        text: "Tsar Kaloyan defeated the knights at Adrianople and brought the Latin emperor Baldwin to Tarnovo. The prisoner had set out to conquer other people's cities, and now he was looking at one of them through a narrow loophole.",
      },
      {
        title: 'The patriarch returns',
        text: 'Under Tsar Ivan Asen II the Bulgarian church had its own patriarch again. His house stood on the highest spot, so every evening the whole city saw the light in his windows.',
      },
      {
        title: 'The last day of the capital',
        year: '17 July 1393',
        text: 'After a siege of three months the Ottoman army entered the city. Tsar Ivan Shishman was far away, near Nikopol, and Patriarch Evtimiy led the defense. He survived and went into exile together with many of the people of Tarnovo.',
      },
      {
        title: 'The hill has a silhouette again',
        text: "For the 1,300th anniversary of the Bulgarian state the walls, the gates and the church on top were restored. Archaeologists had dug here for decades, and some of their finds can be seen in the city's museums.",
      },
    ],
    relatedPeople: [
      {
        role: 'Ruler from 1218 to 1241',
        quote: '"I went out to battle in Romania and defeated the Greek army."',
        connection:
          'From here he ruled a state that reached three seas. The words are from his column in the Church of the Holy Forty Martyrs at the foot of the hill.',
      },
      {
        role: 'Man of letters and last patriarch of Tarnovo (14th century)',
        connection: 'He lived and wrote on the hill, and in 1393 he led its defense in place of the tsar.',
      },
    ],
    nearbySites: [
      {
        name: "Baldwin's Tower",
        distance: '400 m',
        description: 'Restored on the model of the tower in Cherven',
      },
      {
        name: "The Patriarch's Church",
        distance: '300 m',
        description: 'Medieval outside, unexpected inside',
      },
    ],
    nearbyAttractions: [
      { distance: '350 m', description: "The tsars' inscriptions are at the foot of the hill" },
      { distance: '700 m', description: "The boyars' hill on the other side of the river" },
      { distance: '2.9 km', description: 'From there you see all of Tsarevets' },
    ],
    restaurants: [
      { name: 'The Late Drawbridge Tavern', description: 'Warm bread and a patient cook' },
      { name: 'The Three Gates and a Soup Eatery', description: 'Every gate is a course' },
      { name: 'The Uncrowned Boyar Lady Café', description: 'Tea with a view of the walls' },
      {
        name: 'The Yantra under the Bed Hotel',
        distance: '900 m',
        description: 'Rooms above the bend of the river',
      },
    ],
    mission: {
      title: 'Mission: Three Gates to the Top',
      description: 'Enter the capital the way envoys did.',
      tasks: [
        { text: 'Cross the stone bridge and count the gates until you reach the square' },
        { text: "Photograph Baldwin's Tower" },
        { text: 'Find the foundations of an old house and guess where the door was' },
        {
          text: 'Answer: which emperor was held captive here?',
          quizQuestion: 'Which captive emperor gave his name to a tower at Tsarevets?',
          quizAnswer: 'Baldwin',
          quizHint: 'The tower at the southern end bears his name.',
        },
      ],
      reward: { badge: 'Guard of the Three Gates', title: 'Boyar of Tsarevets' },
    },
    funFact:
      'Nobody knows exactly how the prisoner died. Twenty years later a man turned up in Flanders who claimed to be the vanished emperor, and many believed him.',
    quiz: { answers: ['', 'Frederick', 'Justinian', 'Nikephoros'] },
  },
  gallery: [
    { caption: 'Tsarevets Hill in the embrace of the Yantra' },
    { caption: 'A fortress gate on the only easy way up' },
    { caption: "Baldwin's Tower, named after the captive emperor" },
  ],
};
