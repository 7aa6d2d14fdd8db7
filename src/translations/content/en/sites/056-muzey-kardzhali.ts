import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'The museum building in Kardzhali was put up for a Muslim religious school and looks like a palace from an eastern fairy tale. On the ground floor are the finds from Perperikon and Tatul, above them crystals, agates and fossils from the Eastern Rhodopes, and at the top costumes, wedding jewelry and cauldrons. In the yard there are stone tombs and shade. Few museums show so clearly how many different people live in one mountain range.',
    workingHours: '09:00–17:00 (Tue–Sun)',
    admission: '4 leva (€2)',
  },
  content: {
    heroSubtitle: 'A palace that never became a school',
    fullDescription:
      'With its arches and towers the museum in Kardzhali looks like a place from which a vizier is about to step out. It was built for a religious school, but no bell rings there. Instead of pupils it houses crystals, masks, gold jewelry and clay vessels from the rock cities around. Start at the bottom and go up, the way the mountain grows.',
    history: [
      {
        title: 'A school without a bell',
        year: 'The 1920s',
        text: 'The local Muslims raised money for a madrasa. By the time the building was finished, times had changed, and the classrooms stayed empty.',
      },
      {
        title: 'The museum moves in',
        year: 'Second half of the 20th century',
        text: 'Archaeologists, ethnographers and geologists shared out the floors. So Thracians, brides and crystals older than all of them met in one building.',
      },
      {
        title: 'News from the rocks',
        year: 'Since 2000',
        text: 'The excavations at Perperikon and Tatul have been sending find after find here. The showcases have to squeeze up to make room.',
      },
    ],
    relatedPeople: [
      {
        name: 'Alexander Pomerantsev',
        role: 'Architect (1849–1918)',
        connection:
          'Both these arches and the domes of Alexander Nevsky are thought to have started on his drawing table.',
      },
    ],
    nearbySites: [
      { distance: '1.5 km', description: 'A monastery found by digging' },
      {
        name: 'The yard with the stone inscriptions',
        distance: '0 m',
        description: 'Shade, and letters carved for eternity',
      },
    ],
    nearbyAttractions: [
      { distance: '14 km', description: 'A rock city that supplied half the museum' },
      { distance: '3 km', description: 'A wedding made of stone' },
      { name: 'Kardzhali Reservoir', distance: '6 km', description: 'Long water between the hills' },
    ],
    restaurants: [
      {
        name: 'The Vizier Awaits His Salad, eatery',
        description: 'Thin pancakes with honey and white cheese',
      },
      {
        name: 'The Third Floor Is Hungry, restaurant',
        distance: '350 m',
        description: 'Rhodope klin (rice and cheese pie) after the crystals',
      },
      { name: 'The Amethyst with Turkish Delight Café', description: 'Turkish coffee brewed on sand' },
      {
        name: 'The Key under the Arch Hotel',
        distance: '500 m',
        description: 'A quiet place near the river',
      },
    ],
    mission: {
      title: 'Mission: A Class for Everyone',
      description: 'The bell has never rung. Ring it in your head.',
      tasks: [
        { text: "Choose a crystal and give it a planet's name" },
        { text: 'Photograph the arches of the front' },
        { text: 'Find two costumes from different communities and discover what makes them relatives' },
        {
          text: 'Say what this building was meant to be',
          quizQuestion: 'What was the museum building put up for?',
          quizAnswer: 'For a religious school',
          quizHint: 'There are desks in it.',
        },
      ],
      reward: { badge: "The Vizier's Pupil", title: 'Collector of Stones' },
    },
    funFact:
      "The design of the building is linked with the architect Alexander Pomerantsev. The same man drew the Alexander Nevsky Cathedral in Sofia. Compare the arches: they'll recognize each other like cousins.",
    quiz: { answers: ['For a railway station', 'For a hospital', '', "For a sultan's palace"] },
  },
  gallery: [
    { caption: 'The museum in Kardzhali, a school where no bell ever rang' },
    { caption: 'A rock crystal, older than all the other exhibits' },
    { caption: 'The festive dress of a bride from the Eastern Rhodopes' },
  ],
};
