import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "The konak (governor's house) of Vidin was built for Turkish officials, but its bay windows and curved eaves look more like the Bulgarian Revival. Its halls hold the oldest part of the town's story: Roman Bononia and Ratiaria, marble statues, jewelry and coins of Ivan Sratsimir. Ratiaria was the capital of a whole province, and here are some of the few riches of it saved from treasure hunters.",
    admission: '4 leva (€2)',
  },
  content: {
    heroSubtitle: 'The house where Rome wears a fez',
    fullDescription:
      'The museum of Vidin lives in an old konak, as if Rome, the sultan and some Revival craftsman had shared one roof. When you go in, the Danube greets you first, with anchors, amphorae and towns that the river fed and then ate. After that come marble gods from Ratiaria and silver coins of the last tsar who ruled here.',
    history: [
      {
        title: 'The port of Bononia',
        year: '1st century',
        text: 'The Romans built a fortress where Vidin stands today and called it Bononia. Ships with grain and news set out from here. Its name was repeated for so long that in the end it turned into "Bdin" and "Vidin."',
      },
      {
        title: 'A tsar with coins of his own',
        year: 'c. 1356–1396',
        text: 'Ivan Sratsimir ruled Vidin as a separate kingdom and minted his own coins. When Tarnovo had already fallen, there was still a Bulgarian tsar here. For just a few years.',
      },
      {
        title: 'From police to museum',
        year: '18th–20th century',
        text: 'The konak housed Turkish officials, then Bulgarian policemen. Its tower and veranda were remade in the taste of the Revival, and at last the building looked kinder than its masters.',
      },
    ],
    relatedPeople: [
      {
        name: 'Ivan Sratsimir',
        role: 'Tsar of Vidin (c. 1324–1397)',
        connection:
          'His coins are among the smallest things in the museum. They are the proof of how great the city was.',
      },
    ],
    nearbySites: [
      { distance: '1 km', description: 'The castle on the river that guarded the town' },
      {
        name: 'The fortress gates',
        distance: '300 m',
        description: 'A town that still goes in and out through its walls',
      },
    ],
    nearbyAttractions: [
      { name: 'The riverside park', distance: '400 m', description: 'Old trees and a wide, slow river' },
      { distance: '47 km', description: 'Hunters and dancers on the walls of a cave' },
    ],
    restaurants: [
      {
        name: 'The Taxpaying Catfish Eatery',
        distance: '250 m',
        description: 'Fish soup with plenty of lemon',
      },
      { name: 'Two Banks, One Plate Tavern', description: 'Stuffed vine leaves and baked fish' },
      { name: 'The Konak and Cream Café', description: 'Strong coffee in deep shade' },
      {
        name: 'The River Goes First, hotel',
        distance: '600 m',
        description: 'Windows on the Danube and a calm breakfast',
      },
    ],
    mission: {
      title: 'Mission: The Visitor from Bononia',
      description: 'Imagine you are stepping off a Roman ship and looking for a familiar face.',
      tasks: [
        { text: 'Find a god or hero with something missing and describe what he held' },
        { text: 'Photograph the curved veranda of the konak' },
        { text: 'Compare the smallest coin with your fingernail' },
        {
          text: 'Name the hero who is taking a rest',
          quizQuestion: 'Which hero rests, leaning on his club, in the marble from Ratiaria?',
          quizAnswer: 'Hercules',
          quizHint: 'Before this rest he had done twelve hard labors.',
        },
      ],
      reward: { badge: 'Citizen of Bononia', title: 'Holder of a Roman Visa' },
    },
    funFact:
      'Ratiaria bore the title of "colony" and had weapon workshops. What is left of it today is a field, a few walls and names carved in stone. Almost everything beautiful that we still have of it stands in this house.',
    quiz: { answers: ['', 'Achilles', 'Odysseus', 'Perseus'] },
  },
  gallery: [
    { caption: 'The old konak of Vidin, now a museum' },
    { caption: 'An amphora that once sailed the Danube with its cargo' },
    { caption: 'A pot of old coins: a whole history in one handful' },
  ],
};
