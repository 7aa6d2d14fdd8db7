import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "Bulgaria's largest observatory watches the sky from a height of almost 1,760 meters, far from city lights. The two-meter telescope at Rozhen has worked since 1981 and has helped to discover asteroids with Bulgarian names. Visitors see the dome, the mirror and the people for whom night is a working day. An hour later the stars no longer look arranged at random.",
    workingHours: 'Talks: June–September (daily), October–May (Sat–Sun)',
    admission: '4 leva (€2)',
    tips: "You go in for a talk, so ask first when the next one is. It's chilly up here even in July, bring a jacket.",
  },
  content: {
    heroSubtitle: 'People who have breakfast in the evening',
    fullDescription:
      'At Rozhen day is for sleeping, and work begins when the stars come out. The dome opens, and the two-meter mirror collects light that set out before there were telephones, and sometimes before there were people. Visitors come in daylight and see the huge machine at rest. Then you can ask anything. Astronomers are used to endless questions.',
    history: [
      {
        title: 'Wanted: darkness',
        year: 'The 1960s',
        text: 'Scientists went around the mountains looking for a place with clean air, many clear nights and few lamps. The Rhodopes won. The stars are everywhere, but not everywhere can you see them.',
      },
      {
        title: 'A mirror on the bend',
        year: 'The 1970s',
        text: 'The telescope traveled in parts along mountain roads. The most precious was the big mirror, which must not get so much as a scratch.',
      },
      {
        title: 'The dome opens',
        year: '13 March 1981',
        text: 'The observatory officially went to work. The two-meter telescope was the largest in South-East Europe at the time. Astronomers could now look at galaxies instead of only reading about them.',
      },
      {
        title: 'Plovdiv among the planets',
        year: 'The 1980s',
        text: 'Vladimir Shkodrov and Violeta Ivanova discovered asteroids and gave them Bulgarian names. So Plovdiv, Rozhen and other familiar words are circling the Sun.',
      },
    ],
    relatedPeople: [
      {
        name: 'Violeta Ivanova',
        role: 'Astronomer',
        connection:
          'At Rozhen she discovered many asteroids and sent Bulgarian names all over the Solar System.',
      },
      {
        name: 'Vladimir Shkodrov',
        role: 'Astronomer (1930–2010)',
        connection: 'He worked at Rozhen and is a co-discoverer of asteroids observed from here.',
      },
    ],
    nearbySites: [
      { name: 'The two-meter telescope', distance: '0 m', description: 'A mirror for very old light' },
      {
        name: 'The forest around the domes',
        distance: '100 m',
        description: 'Spruces that guard the dark at night',
      },
    ],
    nearbyAttractions: [
      { distance: '6.4 km', description: 'A sunny village with famous yogurt' },
      { distance: '7.8 km', description: 'From the stars straight under the ground' },
      {
        name: 'The Rozhen Meadows',
        distance: '5 km',
        description: 'A folk gathering, spit-roast lamb and a hundred bagpipes',
      },
    ],
    restaurants: [
      { name: 'Dinner for Breakfast Eatery', description: 'Eggs, white cheese and lamb soup' },
      { name: 'The Asteroid with Onions Grill', description: 'Round meatballs in an uncertain orbit' },
      { name: 'The Light Year Teahouse', description: 'Nobody here is in a hurry to bring you the bill' },
      {
        name: 'The Blinds Are for Astronomers, guesthouse',
        distance: '6 km',
        description: 'Black curtains and a late breakfast',
      },
    ],
    mission: {
      title: 'Mission: Light of a Certain Age',
      description: 'Look back in time without turning around.',
      tasks: [
        { text: 'Listen to the talk and ask a question about the stars' },
        { text: "Photograph one of the observatory's domes" },
        { text: 'Find the darkest spot on the horizon and think where the night will come from' },
        {
          text: "Answer: how many meters across is the big telescope's mirror?",
          quizQuestion: 'How many meters in diameter is the mirror of the largest telescope at Rozhen?',
          quizHint: 'As much as the height of a very tall basketball player.',
        },
      ],
      reward: { badge: 'Asteroid of Rozhen', title: 'Night Shift' },
    },
    funFact:
      'When you look at the Andromeda Galaxy, you see light about two and a half million years old. The picture is old, and yet it arrives quite fresh.',
    quiz: { answers: ['', '', '', 'Half'] },
  },
  gallery: [
    { caption: 'The domes of Rozhen Observatory beneath the stars' },
    { caption: 'By day the domes sleep while the woods around them wake' },
    { caption: 'Sheep on the Rozhen meadows, famed for their folk fair' },
  ],
};
