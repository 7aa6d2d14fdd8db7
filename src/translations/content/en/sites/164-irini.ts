import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Eirene, that is, "peace," is the name of the woman whose mosaic portrait looks up from the floor of a late Roman house in Plovdiv. The house was big, with a courtyard, a fountain and guest rooms, and stood on the main street of Philippopolis. Today it is below the boulevard, and you go down to it through the underpass. Cars drive overhead, and here it is the 4th century.',
    workingHours: '09:00–18:00 (Tue–Sun)',
    admission: 'With a ticket from the desk in the underpass',
    tips: 'Look for the entrance in the Archaeological Underpass. Together with the two basilicas it makes a fine walk of nothing but mosaics, about three hours.',
  },
  content: {
    heroSubtitle: 'The woman who waits below the boulevard',
    fullDescription:
      'You go down into the underpass to cross a boulevard and meet a woman with big eyes who has been waiting for you for sixteen centuries. Her name is written beside her: Eirene, "peace" in Greek. Whether she was the lady of the house or simply a good wish for the guests, nobody knows. Around her you can make out rooms, a courtyard and a street where chariots once clattered.',
    history: [
      {
        title: 'A rich home on the main street',
        year: '3rd–4th century',
        text: 'Someone with taste and money built a big house in the southern part of the city. The inner courtyard gave light and cool air, and water gurgled in it. That is what the quiet life looked like in Philippopolis.',
      },
      {
        title: 'A portrait to welcome you',
        year: '4th century',
        text: 'A mosaic master laid a face in tiny stones and put shapes around it as on a costly carpet. A guest came in, looked down and knew at once: here they value peace.',
      },
      {
        title: 'The house sinks',
        year: 'After the 6th century',
        text: 'The building was abandoned, the walls fell in and the earth piled up. The modern city walks several meters higher than the old one. You can measure the difference in steps down to the underpass.',
      },
      {
        title: 'The boulevard makes room',
        year: 'The 1980s',
        text: 'When an underpass was being built, a street, walls and a face appeared. Instead of pouring concrete over them, the builders left the old house below the new road. Since then pedestrians have had a more interesting way to the opposite sidewalk.',
      },
    ],
    relatedPeople: [
      {
        name: 'Eirene',
        role: 'A face in a mosaic (4th century)',
        connection:
          'She gave her name to the whole building, although we do not know whether she lived or is the image of peace.',
      },
    ],
    nearbySites: [
      { name: 'The Roman street', distance: '0 m', description: 'Big slabs with a track for wheels' },
      { distance: '150 m', description: 'More mosaics, this time with feathers' },
    ],
    nearbyAttractions: [
      { distance: '450 m', description: 'Here you look at a stage, not a floor' },
      { description: 'Marble seats for noisy people' },
      { name: "Tsar Simeon's Garden", distance: '600 m', description: 'Shady walks and singing fountains' },
    ],
    restaurants: [
      {
        name: 'The Underpass with Sarmi Eatery',
        distance: '200 m',
        description: 'Sarmi (stuffed vine leaves), yogurt and a quick table',
      },
      { name: 'The Woman with Big Eyes Restaurant', description: 'Fish, olives and soft music' },
      { name: 'The Traffic Light for Romans Café', description: 'Coffee until it turns green' },
      {
        name: 'The Boulevard Over My Head Hotel',
        distance: '400 m',
        description: 'Thick windows and a long sleep',
      },
    ],
    mission: {
      title: 'Mission: A Letter to Eirene',
      description: 'Meet someone who knows how to wait.',
      tasks: [
        { text: 'Go down into the underpass and listen for which noise comes from today' },
        { text: 'Photograph the mosaic portrait of Eirene' },
        { text: 'Tell Eirene one piece of news from the last one thousand six hundred years' },
        {
          text: 'Answer: what does the name Eirene mean?',
          quizQuestion: 'What does the Greek name Eirene mean?',
          quizAnswer: 'Peace',
          quizHint: 'Five letters that everybody wants and not everybody keeps.',
        },
      ],
      reward: { badge: 'Friend of Eirene', title: 'Peaceful Pedestrian' },
    },
    funFact:
      'Irina, Irena, Irene and Eirene are one and the same name. If you know an Irene, she has a portrait in Plovdiv and may not know it yet.',
    quiz: { answers: ['Love', '', 'Victory', 'Spring'] },
  },
  gallery: [
    { caption: 'Eirene, the face in the mosaic beneath the boulevard' },
    { caption: 'Columns from the courtyard where water once played' },
    { caption: 'A vessel from a wealthy house in Philippopolis' },
  ],
};
