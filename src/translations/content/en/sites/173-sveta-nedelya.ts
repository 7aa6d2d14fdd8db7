import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'The noise of Sofia stops at the door of Sveta Nedelya, and only the smell of wax is left. The church has stood at the crossroads of the old city since the Middle Ages but has been built anew several times. On 16 April 1925 an explosion under the dome killed over two hundred people who had come to a funeral. It was restored by 1933, and the relics it keeps, those of King Milutin of Serbia, came through unharmed.',
    admission: 'Free',
    tips: "Look for the memorial plaque outside. The Ancient City of Serdica is a minute's walk away, down through the underpass.",
  },
  content: {
    heroSubtitle: 'A church that learned to begin again',
    fullDescription:
      "Sveta Nedelya stands where Sofia has been passing for centuries: below it are the streets of Serdica, around it the trams, and inside it the candles. The church has been pulled down, altered and raised again. Its hardest day was 16 April 1925. That's why people enter differently here: some to pray, some to remember, some just to be silent.",
    history: [
      {
        title: 'A church at a crossroads',
        year: 'The Middle Ages',
        text: 'Where the old Roman streets meet there was a church as early as the Middle Ages. It was small and low, but everybody passed it. So it is to this day, only there are more people now.',
      },
      {
        title: 'A king in Sofia',
        year: '15th century',
        text: 'The relics of King Stefan Milutin of Serbia were brought to the city. They moved through several churches and in the end stayed here. For a long time, therefore, people called the church Sveti Kral, the Holy King.',
      },
      {
        title: 'A bigger church for bolder times',
        year: '19th century',
        text: 'Even before the Liberation the people of Sofia replaced the old building with a new, spacious church. The work dragged on, an earthquake got in the way, but in the end the bells rang out over the whole city.',
      },
      {
        title: 'Maundy Thursday',
        year: '16 April 1925',
        text: 'During a funeral a bomb planted by communist conspirators went off. The dome came down on the people. Over two hundred were killed, children among them, and about five hundred were injured. More victims and weeks of fear followed.',
      },
      {
        title: 'A dome again',
        text: 'The architects Ivan Vasilyov and Dimitar Tsolov designed the church almost anew. They kept what they could of the old walls and raised a wider dome. Sofia got its place of prayer back.',
      },
    ],
    relatedPeople: [
      {
        name: 'Ivan Vasilyov',
        role: 'Architect (1893–1979)',
        connection:
          'With Dimitar Tsolov he restored the church after the attack. The National Library building is his work too.',
      },
      {
        name: 'The Holy King Stefan Milutin',
        role: 'Serbian ruler (c. 1253–1321)',
        connection: 'His relics are kept in the church and gave it its old name, Sveti Kral, the Holy King.',
      },
    ],
    nearbySites: [
      { name: 'The memorial plaque', distance: '0 m', description: 'A reminder of those who died in 1925' },
      { distance: '150 m', description: 'A brick rotunda in a quiet courtyard' },
    ],
    nearbyAttractions: [
      { distance: '200 m', description: 'The streets of the Roman city' },
      { distance: '500 m', description: 'Another house of prayer, another dome, the same neighborhood' },
      { distance: '1.1 km', description: 'It gave Sofia its name' },
    ],
    restaurants: [
      { name: 'The Old Tram Restaurant', description: 'Soup, rice with mushrooms and homemade bread' },
      { name: 'The White Tablecloth Eatery', description: 'A quiet meal near the square' },
      { name: 'The Rain on the Square Café', description: 'Tea and a big window' },
      { name: 'The Four Streets Hotel', distance: '350 m', description: 'Rooms in the old part of the city' },
    ],
    mission: {
      title: 'Mission: A Minute on the Square',
      description: 'Enter quietly and remember one place that has survived.',
      tasks: [
        { text: 'Find the memorial plaque and read what it says' },
        { text: 'Photograph the church from outside' },
        { text: 'Stand inside for one minute without speaking' },
        {
          text: 'Answer: by what old name was the church known?',
          quizQuestion: 'What was Sveta Nedelya called because of the relics it keeps?',
          quizAnswer: 'Holy King',
          quizHint: 'The first word is what "Sveta" means in today\'s name, and the second wears a crown.',
        },
      ],
      reward: { badge: 'Light on the Square', title: 'Keeper of One Minute' },
    },
    funFact:
      'An early Christian martyr bore the name Nedelya. It\'s also Bulgarian for Sunday, and the day is named after rest: "ne dela" once meant "no work."',
    quiz: { answers: ['Holy Spirit', '', 'Holy Mountain', 'Holy Knight'] },
  },
  gallery: [
    { caption: 'Sveta Nedelya Church in the middle of the busy city' },
    { caption: 'Candles for those who died in the church in 1925' },
    { caption: 'The iconostasis that draws every eye in the half-light' },
  ],
};
