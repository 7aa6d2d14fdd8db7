import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "Around the Madara Horseman lies a whole world that people in a hurry miss. Under the cliffs is the Great Cave, where the Thracians worshipped the nymphs, and all around you can make out a Roman villa, a pagan temple, churches and hermits' cells. Steep stone steps lead up to the plateau, with the walls of a fortress and a view as far as Pliska. The acoustics in the cave are wonderful, and sometimes there are concerts.",
    admission: 'With the ticket for the Madara Horseman',
  },
  content: {
    heroSubtitle: 'The cliff where everyone prays',
    fullDescription:
      "Most people photograph the Madara Horseman and leave. Stay. A few minutes' walk away is the Great Cave, where the Thracians looked for nymphs; the Romans had an estate nearby, and the Bulgars made sacrifices to the god of the sky. Then came monks and hollowed out their cells.",
    history: [
      {
        title: 'The nymphs under the vault',
        year: 'Thracian times',
        text: 'Water dripped from the roof of the cave, and the Thracians decided that nymphs lived here. They left gifts, lit fires and went away slightly wet. The drops still fall to the same beat.',
      },
      {
        title: "A rich Roman's estate",
        year: '2nd–5th century',
        text: 'At the foot of the cliff stood a large villa with a bath, storerooms and quarters for the workers. The spot was well chosen: water springs up below the cliff, and the plain in front of it grows wheat.',
      },
      {
        title: 'A prayer to Tangra',
        year: '9th century',
        text: 'Khan Omurtag raised a temple and left an inscription: he made a sacrifice to the god Tangra. The text is in Greek and part of it is lost. The words that remain make it clear whom the sky belongs to.',
      },
      {
        title: 'Holes for silence',
        year: '12th–14th century',
        text: 'Monks hollowed cells out of the rock and lived above the forest, with a view and a draft. People from the village brought them bread. Look closely and you will see openings a grown-up could hide in.',
      },
      {
        title: 'An organ of stone',
        year: 'Today',
        text: 'The Great Cave is such a good hall that concerts are held in it. The aria goes out, hits the rock and comes back more beautiful. Try it yourself, only with a shorter song.',
      },
    ],
    relatedPeople: [
      {
        role: 'Ruler of Bulgaria († 831)',
        connection: 'His name stands in an inscription found at Madara, next to that of the god Tangra.',
      },
      {
        name: 'Rafail Popov',
        role: 'Archaeologist (1876–1940)',
        connection:
          'He dug in the caves of Madara and found traces of people who lived here thousands of years before there was a state.',
      },
    ],
    nearbySites: [
      { name: 'The Great Cave', distance: '300 m', description: 'A stage that sings by itself' },
      { description: 'The rider 23 meters above you' },
    ],
    nearbyAttractions: [
      { distance: '16 km', description: 'The stone palaces on the plain opposite' },
      { distance: '19 km', description: 'The columns of the long church' },
      { name: 'Shumen Fortress', distance: '21 km', description: 'Towers and streets above a big city' },
    ],
    restaurants: [
      {
        name: 'The Nymph Ordered Fish, eatery',
        distance: '1 km',
        description: 'Trout and potatoes with dill',
      },
      {
        name: 'The Cell for Two Tavern',
        distance: '1.5 km',
        description: 'A table in a niche and a big salad',
      },
      { name: 'Drop by Drop Teahouse', description: 'Herbal tea in no hurry' },
      { name: 'The Roman Holiday Hotel', distance: '2 km', description: 'A pool, shade and crickets' },
    ],
    mission: {
      title: 'Mission: The Four Voices of the Cliff',
      description: 'Find a trace of everyone who prayed here.',
      tasks: [
        { text: 'Go into the Great Cave and count ten drops' },
        { text: 'Photograph the vault of the cave from inside' },
        { text: 'Sing one soft line of a song and listen to it come back' },
        {
          text: 'Answer: to which god did Omurtag make a sacrifice?',
          quizQuestion: 'To which god of the sky did Khan Omurtag make a sacrifice at Madara?',
          quizAnswer: 'Tangra',
          quizHint: 'It starts with the same four letters as "tango."',
        },
      ],
      reward: { title: 'Listener to the Stone' },
    },
    funFact:
      'The cliff at Madara was once the bottom of a sea. Look at it closely and you may find shells of creatures that never saw a mountain.',
    quiz: { answers: ['', 'Zeus', 'Perun', 'Mithras'] },
  },
  gallery: [
    { caption: 'The Great Cave of Madara, home to nymphs and concerts' },
    { caption: "The monks' cells, hollowed out of the Madara cliffs" },
    { caption: 'The foundations of the Roman villa below the plateau' },
    { caption: 'A vessel for gifts: the nymphs disliked empty hands' },
  ],
};
