import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "The church of Asen's Fortress seems to have alighted on the very edge of the rock above the Asenitsa. It has two stories, dates from the 12th–13th century and has a slender bell tower and remains of frescoes. The fortress was strengthened by order of Ivan Asen II, as an inscription carved in 1231 recorded. Only foundations and cisterns are left of it, but the view of the Rhodopes and the plain explains why it was built here.",
    admission: '4 leva (€2)',
    tips: "It's about 3 km from Asenovgrad, and the road goes almost to the top. Go on to Bachkovo Monastery, further up the same valley.",
  },
  content: {
    heroSubtitle: 'A church within reach of the sky',
    fullDescription:
      "From the valley Asen's Fortress looks like a painting: a bare rock, and on it a small church that seems to have climbed up to see who is coming. The road below linked Thrace with the Aegean, and so tsars, emperors and knights quarreled over this rock. Only low foundations are left of the walls. But the church is here, with its bell tower, its two stories and the wind in its windows.",
    history: [
      {
        title: 'The key to the mountains',
        year: '11th century',
        text: 'The monks of Bachkovo mentioned the fortress in their rule. It was called Petrich then, from the Greek word for "rock." Whoever held Petrich decided which caravans would cross the Rhodopes.',
      },
      {
        title: 'Foreigners in the tower',
        text: "The knight Renier de Trit shut himself up in the fortress with a handful of men while Tsar Kaloyan's troops held the land around. He held out for thirteen months. When his own people came to free him at last, he could not believe his eyes.",
      },
      {
        title: 'An inscription for Tsar Asen',
        text: 'After his victory at Klokotnitsa Ivan Asen II strengthened the rock and left an inscription with his title. The stone says briefly who raised the fortress. Because of it both the fortress and the town below bear his name today.',
      },
      {
        title: 'Who broke the letters?',
        year: '19th century',
        text: 'The inscription became a pretext for a quarrel about whose land this was, and one night someone damaged it with a hammer. Luckily it had already been copied. This is a rare case of a notebook saving a rock.',
      },
      {
        title: 'The roof returns',
        text: 'The Church of the Mother of God of Petrich has been restored and is open for prayer again. The frescoes are pale and show themselves slowly. Give them a minute, and a face will come out of the wall.',
      },
    ],
    relatedPeople: [
      {
        role: 'Ruler of Bulgaria († 1241)',
        connection: 'He strengthened the rock in 1231. His inscription gave the fortress its present name.',
      },
      {
        name: 'Renier de Trit',
        role: 'Knight, Duke of Philippopolis (13th century)',
        connection: 'He spent more than a year besieged in the fortress after the Battle of Adrianople.',
      },
    ],
    nearbySites: [
      {
        name: 'The Church of the Mother of God of Petrich',
        distance: '0 m',
        description: 'Two stories, a bell tower and an abyss at the doorstep',
      },
      {
        name: 'The old cisterns',
        distance: '50 m',
        description: 'The defenders drank from these during a siege',
      },
    ],
    nearbyAttractions: [
      { distance: '7 km', description: 'The monastery that first mentioned the fortress' },
      { distance: '11 km', description: 'A monastery of healers who took no money' },
      { name: 'The Forty Springs', distance: '8 km', description: 'A shady spot with water underfoot' },
    ],
    restaurants: [
      {
        name: 'The Knight Without Lunch Eatery',
        distance: '3 km',
        description: 'Patatnik (potato pie) for everyone who survived the siege',
      },
      { name: 'The Abyss with Fries Tavern', description: 'Roasts and salads at the foot of the rock' },
      { name: 'The Caravan for One Café', description: 'Turkish coffee for those crossing the mountains' },
      { name: 'The Key Is Under the Rock, hotel', description: 'Balconies facing the floodlit church' },
    ],
    mission: {
      title: 'Mission: A Watch over the Asenitsa',
      description: 'Look over the valley with the eyes of someone expecting guests, or enemies.',
      tasks: [
        {
          text: 'Stand guard by the church and count how many "caravans" pass on the road below in one minute',
        },
        { text: 'Photograph the church on the rock' },
        { text: 'Go inside and find a face in the frescoes' },
        {
          text: 'Answer: what is the river below the fortress called?',
          quizQuestion: "What is the river in the valley below Asen's Fortress called?",
          quizAnswer: 'The Asenitsa',
          quizHint: 'It sounds like the name of the town, but with a different ending.',
        },
      ],
      reward: { title: 'Guard of the Valley' },
    },
    funFact:
      "Most of his knights deserted the besieged Renier de Trit, some of his own relatives among them. The chronicler of the campaign didn't forgive them and wrote down their names.",
    quiz: { answers: ['The Maritsa', '', 'The Arda', 'The Tundzha'] },
  },
  gallery: [
    { caption: "The church of Asen's Fortress on its bare rock" },
    { caption: "The low walls that remain of the tsar's fortress" },
    { caption: 'The Mother of God, to whom the church is dedicated' },
  ],
};
