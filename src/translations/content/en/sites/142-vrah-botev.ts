import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Botev Peak is the highest point of the Balkan Mountains, and on a clear day the view from it runs from the Danube plain to Rila and the Rhodopes. It used to be called Yumrukchal and has had its present name since 1950. At 2,376 meters there is a weather station whose staff winter in the clouds, and a tower that can be seen from all over Thrace. Below the southern cliffs falls the Raysko Praskalo.',
    workingHours: 'Open all year (June–September for the climb)',
    admission: 'Free',
    tips: "From Ray Hut it is about 3 hours up a steep slope, secured in places. Fog comes within minutes: follow the winter markings and don't go alone.",
  },
  content: {
    heroSubtitle: 'A peak with two faces and one antenna',
    fullDescription:
      'Botev Peak is 2,376 meters high and has a habit of vanishing into a cloud just as you take out your sandwich. In clear weather, though, you get half of Bulgaria at once: the plain as far as the Danube on one side, Thrace and the Rhodopes on the other. In the north the slope is grassy and patient, in the south the walls drop sharply. Then the fog comes back, and the antenna is alone again.',
    history: [
      {
        title: 'A king wants to see everything',
        year: '181 BC',
        text: 'Philip V of Macedon climbed Haemus because he had heard that from the top you could see two seas, the Danube and the Alps. He came down after fog and cold. So that no one would laugh, he did not say what he had failed to see. It may have been right here.',
      },
      {
        title: 'An observer in the white',
        year: 'The 1940s',
        text: 'A weather station was built on the summit. On most days of the year its windows look out on fog. That does not mean there is nothing to write down: fog is measured too.',
      },
      {
        title: 'Yumrukchal becomes Botev',
        text: 'The old name describes the peak as a fist. The new one is that of the poet from Kalofer who grew up below the mountain. Few people have a monument of 2,000 meters of rock.',
      },
      {
        title: 'The antenna with the best view',
        text: "A television tower was built, and the picture went out from the summit to a huge part of the country. While families watched the children's program in the warm, the technicians hacked ice off the door.",
      },
    ],
    relatedPeople: [
      {
        role: 'Poet and revolutionary (1848–1876)',
        connection: 'He was born at its foot, in Kalofer. The peak has borne his name since 1950.',
      },
      {
        name: 'Philip V of Macedon',
        role: 'King (238–179 BC)',
        connection:
          'The Roman historian Livy described his hard climb up Haemus. Which peak it was is still disputed.',
      },
    ],
    nearbySites: [
      { distance: '1.4 km', description: 'The water that leaps from the southern walls' },
      { name: 'The television tower', distance: '0 m', description: 'Visible all the way from Plovdiv' },
    ],
    nearbyAttractions: [
      { distance: '17 km', description: "The poet's home town" },
      { distance: '16 km', description: 'Braid and roses below the mountain' },
      { name: 'Dzhendema Reserve', distance: '2 km', description: 'Cliffs, beeches and few people' },
    ],
    restaurants: [
      {
        name: 'The King Saw Nothing, eatery',
        distance: '14 km',
        description: 'Soup for people who have seen nothing',
      },
      {
        name: 'The Antenna Picks Up Kebapche, grill',
        description: 'Grilled minced-meat rolls with a wide range',
      },
      { name: 'The Fist in the Pocket Teahouse', description: 'Hot tea for cold fingers' },
      {
        name: 'The Broken Alarm Clock Hut',
        distance: '3 km',
        description: "Bunks and a sunrise that doesn't wait",
      },
    ],
    mission: {
      title: 'Mission: The King and the Fog',
      description: 'See more than Philip of Macedon did.',
      tasks: [
        { text: 'Before you set out, check the forecast and the markings with your family' },
        { text: 'Photograph the tower or the sign on the summit' },
        { text: 'Find out which way the Danube is and which way the Rhodopes' },
        {
          text: 'Answer: what is the old name of the peak?',
          quizQuestion: 'What was Botev Peak called until 1950?',
          quizAnswer: 'Yumrukchal',
          quizHint: 'It begins with the Turkish word for a fist.',
        },
      ],
      reward: { badge: 'Mountain Verse' },
    },
    funFact:
      'This peak can be seen from so many places that people below use it as a forecast: if it has its cap on, take an umbrella.',
    quiz: { answers: ['', 'Eltepe', 'Chumerna'] },
  },
  gallery: [
    { caption: 'The station on Botev Peak above a sea of clouds' },
    { caption: "The summit's southern walls drop steeply to the forest" },
    { caption: 'A deer in the forest below the summit, first to see the mist' },
  ],
};
