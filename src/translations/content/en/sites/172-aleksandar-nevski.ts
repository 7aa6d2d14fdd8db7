import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "The golden domes of St. Alexander Nevsky are a thank-you to those who fell for Bulgaria's freedom, and the sign by which everybody knows Sofia. The building, to a design by Alexander Pomerantsev, was finished in 1912 and has room for about five thousand people. There are three altars, of marble and onyx, and the largest bell weighs almost 12 tons. The Crypt has one of the richest collections of icons in the Orthodox world.",
    workingHours: '07:00–19:00, crypt: 10:00–17:30 (Tue–Sun)',
    admission: 'Free (crypt: 6 leva, €3)',
    tips: 'Come for vespers on Saturday, when the choir sings. The Crypt has an entrance of its own to the left of the main one and is worth a separate visit.',
  },
  content: {
    heroSubtitle: 'Golden domes above yellow cobbles',
    fullDescription:
      'St. Alexander Nevsky Cathedral was made to be seen from afar, but the best of it begins when your eyes get used to the half-light. Marble from several countries, lit candles and a huge dome from which the Lord of Hosts looks down at you. The church is a thank-you to those who fell in the Russo-Turkish War, built by a people that had only just learned to be a state again.',
    history: [
      {
        title: 'Thanks even before there was a capital',
        text: 'The deputies in Tarnovo were writing the first constitution and decided to raise a church to the liberators. They thought it would be there, in the old capital. Then Sofia became the capital, and the promise moved along with it.',
      },
      {
        title: 'A stone to begin with',
        text: 'Prince Alexander of Battenberg laid the foundation stone on a bare hill at the edge of town. The money came in slowly, the plans changed, and for long years there were only foundations. The real building work did not start until 1904.',
      },
      {
        title: 'Masters from many countries',
        text: 'The Russian architect Alexander Pomerantsev brought Bulgarian, Russian and Czech artists together under one roof. The marble came from Italy, the onyx from Brazil, and stonemasons with cracked hands put it all in place.',
      },
      {
        title: 'One name, changed and returned',
        text: "During the First World War Bulgaria and Russia were enemies, and for a short time the church was renamed after Saints Cyril and Methodius. Then Nevsky's name came back, and in 1924 the cathedral was solemnly consecrated.",
      },
      {
        title: 'A thousand years under the floor',
        text: 'A museum of icons opened in the crypt. Go down the steps and you will see faces painted from the 9th century on. Some are ceramic, others are dark with candle smoke, and one or two follow you as you walk past.',
      },
    ],
    relatedPeople: [
      {
        name: 'Alexander Pomerantsev',
        role: 'Architect (1849–1918)',
        connection:
          'He designed the cathedral and saw it finished. In Moscow he also built the famous shopping arcade by Red Square.',
      },
      {
        name: 'Anton Mitov',
        role: 'Painter (1862–1930)',
        connection:
          'He was one of the main authors of the murals and painted a large part of the church himself.',
      },
      {
        name: 'Boris Christoff',
        role: 'Opera singer (1914–1993)',
        connection:
          'Before the greatest stages applauded him, he sang in choirs in Sofia. Years later he recorded church music in the cathedral.',
      },
    ],
    nearbySites: [
      {
        name: 'The museum in the crypt',
        distance: '0 m',
        description: 'Icons from all over the country, in silence and cool air',
      },
      { distance: '200 m', description: 'The modest brick church that gave the city its name' },
    ],
    nearbyAttractions: [
      {
        name: 'National Assembly Square',
        distance: '300 m',
        description: 'The Tsar Liberator on horseback, right opposite the deputies',
      },
      { distance: '1 km', description: 'The oldest building in Sofia, hidden in a courtyard' },
      {
        name: 'Borisova Gradina Park',
        distance: '1.5 km',
        description: 'Walks, a lily pond and squirrels with no fear of people',
      },
    ],
    restaurants: [
      {
        name: 'The Yellow Cobble Restaurant',
        description: 'Shopska salad (tomatoes, cucumbers and white cheese) and lamb soup in the city center',
      },
      { name: 'The Capital Beans Eatery', description: 'Lunch for hungry deputies and schoolchildren' },
      { name: 'The Domes with Cream Pastry Shop', description: 'Eclairs set in a perfect circle' },
      { name: 'The Twelve Strokes Café', description: 'Tea that must not get cold' },
      {
        name: 'The Brazilian Onyx Hotel',
        distance: '400 m',
        description: 'High ceilings and thick curtains',
      },
    ],
    mission: {
      title: 'Mission: The Light Under the Dome',
      description: 'Learn to look up without stumbling.',
      tasks: [
        { text: 'Enter quietly, stand under the great dome and wait for your eyes to get used to it' },
        { text: 'Photograph the golden domes from outside' },
        { text: 'Find the marble throne made for the tsar' },
        {
          text: 'Answer: how many altars does the cathedral have?',
          quizQuestion: 'How many altars are there in St. Alexander Nevsky Cathedral?',
          quizAnswer: 'Three',
          quizHint: 'As many as the colors of the Bulgarian flag.',
        },
      ],
      reward: { badge: 'The Golden Dome', title: 'Guest of the Cathedral' },
    },
    funFact:
      'There are twelve bells, and the smallest weighs 10 kilograms, as much as two cats. The largest is over a thousand times heavier.',
    quiz: { answers: ['', 'One', 'Five', 'Twelve'] },
  },
  gallery: [
    { caption: 'The golden domes of St. Alexander Nevsky' },
    { caption: 'The great dome, seen from below' },
    { caption: 'An icon of the Mother of God: the crypt is full of its kin' },
    { caption: 'A bell whose voice carries over all of Sofia' },
  ],
};
