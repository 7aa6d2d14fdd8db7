import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "The only fully preserved medieval castle in Bulgaria is mirrored in the Danube at Vidin. Baba Vida stands on Roman foundations, and under Tsar Ivan Sratsimir it became the heart of the last free Bulgarian kingdom. It's guarded by a double ring of walls, towers and a moat that the Danube itself once filled. Tradition credits it to Vida, the wisest of three sisters, who never married and stayed with her fortress.",
    workingHours: 'Summer: 09:00–18:00 (daily); Winter: 09:00–17:00 (Mon–Fri), 10:00–17:00 (Sat–Sun)',
    admission: '6 leva (€3)',
    tips: 'Climb the walls for a view of the river and Romania. In summer there is theater in the courtyard, and the riverside park begins right at the moat.',
  },
  content: {
    heroSubtitle: 'A castle that keeps the Danube out',
    fullDescription:
      'A moat, a bridge, a gate, towers, an inner courtyard: Baba Vida has everything a child would draw under the word "castle." Only it is real, and instead of a princess the figure on the wall is usually a fisherman from the quay next door. Walk around on top of the walls: on one side is the town, on the other the river, and beyond it Romania already.',
    history: [
      {
        title: 'Bononia guards the river',
        year: '1st–4th century',
        text: 'The Romans built a fortress from which to watch who crossed the Danube. Its foundations proved so solid that a thousand years later Bulgarian builders simply carried on upward.',
      },
      {
        title: 'A book for a tsaritsa',
        text: 'For Tsaritsa Anna, the wife of Ivan Sratsimir, scribes copied a collection of tales about brave women saints. The book of Vidin traveled a lot and is now kept in Ghent, in Belgium.',
      },
      {
        title: 'The last kingdom',
        text: 'After the fall of Tarnovo, Vidin was left alone. Ivan Sratsimir tried to survive among rivals stronger than himself, but after the Battle of Nicopolis his city was conquered. The towers remained almost untouched.',
      },
      {
        title: 'The disobedient governor',
        year: 'About 1800',
        text: 'Osman Pazvantoglu decided that Vidin could manage without the sultan. The troops of Constantinople besieged him but left without a victory. The fortress served him as a store and a refuge, and the town got fine streets and fountains.',
      },
      {
        title: 'The walls become actors',
        text: 'The soldiers left and the film cameras came. Historical films were shot in the courtyards, with Baba Vida playing all kinds of castles.',
      },
    ],
    relatedPeople: [
      {
        name: 'Tsar Ivan Sratsimir',
        role: 'Last ruler of the Kingdom of Vidin (14th century)',
        connection: 'He lived here and made the fortress a capital.',
      },
      {
        name: 'Tsaritsa Anna',
        role: 'Patron of men of letters (14th century)',
        connection: 'The Bdin Collection was written for her; Bdin is the old name of Vidin.',
      },
    ],
    nearbySites: [
      {
        name: 'The moat and the bridge',
        distance: '0 m',
        description: 'The waters of the Danube once ran in here',
      },
      { name: 'The riverside park', distance: '100 m', description: 'Shade, benches and ships' },
    ],
    nearbyAttractions: [
      { distance: '1.1 km', description: "The konak (governor's house) tells of the whole town" },
      { distance: '51 km', description: 'Pictures thousands of years old' },
      { distance: '59 km', description: 'A fortress with natural towers' },
    ],
    restaurants: [
      { name: 'The Catfish Knight Restaurant', description: 'Fish soup with a fiery temper' },
      { name: 'The Raised Bridge Tavern', description: 'They lower it for guests' },
      { name: 'The Three Sisters and a Spoon Pastry Shop', description: 'They share one cake' },
      {
        name: 'The Danube under the Window Hotel',
        distance: '650 m',
        description: "Rooms with ships' lights",
      },
    ],
    mission: {
      title: 'Mission: A Pass to the Castle',
      description: 'Go in as a guest, come out as a defender.',
      tasks: [
        { text: 'Cross the bridge and look into the moat on both sides' },
        { text: 'Photograph the towers of Baba Vida from the park' },
        { text: 'From the wall find the place where Bulgaria ends' },
        {
          text: 'Answer: which river guards the fortress?',
          quizQuestion: 'On which river does Baba Vida stand?',
          quizAnswer: 'The Danube',
          quizHint: 'It flows through ten countries, and you can see one of them from here.',
        },
      ],
      reward: { badge: 'Knight of the Danube', title: 'Guardian of the Bridge' },
    },
    funFact:
      'Vidin has been besieged, bought, betrayed and given away. The most patient of all was Emperor Basil II: early in the 11th century he waited outside the town for eight whole months before he got in.',
    quiz: { answers: ['', 'The Maritsa', 'The Iskar', 'The Timok'] },
  },
  gallery: [
    { caption: 'The towers of Baba Vida above the waters of the Danube' },
    { caption: 'An old cannon that still faces the river' },
    { caption: 'A fishing boat on the Danube, just below the fortress' },
  ],
};
