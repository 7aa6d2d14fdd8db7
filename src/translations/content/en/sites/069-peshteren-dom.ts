import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'A stone building perched on the edge of a cliff above the Iskar has been the home of Bulgarian cavers for decades. The National Caving House near Karlukovo bears the name of Petar Tranteev, one of the fathers of Bulgarian speleology. There are hundreds of caves and chasms around, and the most famous, Prohodna, looks at the sky with two open eyes. Children and professors alike learn to go down a rope here.',
    admission: '2 leva (€1)',
  },
  content: {
    heroSubtitle: 'A house on the edge of the dark',
    fullDescription:
      'The National Caving House stands on a cliff above the Iskar and has held more muddy boots than any other house in the country. People come here who on a fine sunny day would rather go underground. They talk calmly of ropes, lakes and chasms while you feel for the railing. Step out on the terrace. Below you is the river, and around you a mountain as full of holes as cheese.',
    history: [
      {
        title: 'The Iskar makes holes',
        year: 'Millions of years',
        text: 'The river cuts the limestone and sinks ever deeper, and the old underground streams are left dry. So hundreds of caves came into being around Karlukovo. Some have names by now; others are still waiting for someone to discover them.',
      },
      {
        title: 'The first with lanterns',
        year: 'The 1920s',
        text: 'Scientists and amateurs went into the caves with carbide lamps, homemade ladders and sandwiches. They looked for eyeless beetles, bones and new passages. Often they found only clay, but did not count it as a defeat.',
      },
      {
        title: 'A house for boots',
        text: 'The cavers built themselves a base right above the cliffs they trained on. The stone of the walls is the same stone they go into. Later the house took the name of Petar Tranteev, one of the most active among them.',
      },
      {
        title: 'A rope for beginners',
        year: 'Today',
        text: "Caving courses are held here. First you learn the knots, then trust and finally the descent. If you don't want to dangle, you can look at photographs and drink tea with the same dignity.",
      },
    ],
    relatedPeople: [
      {
        name: 'Petar Tranteev',
        role: 'Caver and explorer',
        connection: 'One of the builders of the Bulgarian caving movement. The house bears his name.',
      },
      {
        name: 'Ivan Buresh',
        role: 'Zoologist (1885–1980)',
        connection:
          'He looked for the little dwellers of Bulgarian caves and discovered species that live only in them.',
      },
    ],
    nearbySites: [
      {
        name: 'The terrace above the Iskar',
        distance: '0 m',
        description: 'A lot of air, and the river far below',
      },
      {
        name: 'The cliff rim',
        distance: '100 m',
        description: "Here people learn to rappel under an instructor's eye",
      },
    ],
    nearbyAttractions: [
      { distance: '950 m', description: 'A natural ceiling with two open eyes' },
      { distance: '24 km', description: 'Underground halls with lamps and a railing' },
      {
        name: 'Iskar–Panega Geopark',
        distance: '8 km',
        description: 'A nature trail past water and limestone cliffs',
      },
    ],
    restaurants: [
      { name: 'The Carbide Lamp Eatery', distance: '2 km', description: 'Moussaka that glows with warmth' },
      {
        name: 'The Knot Holds, grill',
        distance: '3 km',
        description: 'Kebapcheta (grilled minced-meat rolls) in a well-tied parcel',
      },
      { name: 'The Beetle without Glasses Teahouse', description: 'Tea, chess and cave stories' },
      { name: 'The Knee-Deep Clay Guesthouse', description: 'A hose in the yard and clean sheets upstairs' },
    ],
    mission: {
      title: 'Mission: Where Is My Flashlight?',
      description: 'Meet the people who travel downward.',
      tasks: [
        { text: 'Find a photograph or map of a cave in the house and show the entrance' },
        { text: 'Photograph the house and the cliffs below it' },
        { text: 'Look from the terrace and find at least one hole in the cliffs across' },
        {
          text: 'Answer: what are the openings in Prohodna called?',
          quizQuestion: 'What are the two openings in the ceiling of nearby Prohodna Cave called?',
          quizHint: 'They look from above and never blink.',
        },
      ],
      reward: { badge: 'Cave Guest', title: 'Friend of the Dark' },
    },
    funFact:
      'The big entrance of Prohodna is about 45 m high, as tall as a fifteen-story building. Daredevils jump from it on a bungee rope.',
    quiz: { answers: ['', "The Dragon's Nostrils", 'The Two Wells', 'The Moon Windows'] },
  },
  gallery: [
    { caption: 'The Caving House near Karlukovo, with bats for neighbors' },
    { caption: "A caver's lamp beneath the two eyes of Prohodna" },
    { caption: 'Limestone cliffs in which the river opens caves' },
  ],
};
