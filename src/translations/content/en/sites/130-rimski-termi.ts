import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Every day the people of Varna walk past walls as high as a six-story building, left over from the city baths of Odessos. Built at the end of the 2nd century, they were among the largest public baths in the whole Roman Empire. You can still recognize the changing rooms, the warm and the cold pools, and under the floors the furnaces and the channels for the hot air. Here people bathed, argued, struck deals and gossiped.',
    workingHours: '10:00–17:00 (Tue–Sun)',
    admission: '5 leva (€2.50)',
  },
  content: {
    heroSubtitle: 'Old walls, used to foam and gossip',
    fullDescription:
      'You go in, leave your clothes, walk through the lukewarm hall, then the hot one, and at last you jump into the cold one. That was how people bathed in Odessos eighteen centuries ago, and nobody hurried home, because home had no bath. Huge walls still tower here, but the cleverest part is low down: the furnaces where the warmth came from.',
    history: [
      {
        title: 'A bath for a whole city',
        year: 'End of the 2nd century',
        text: 'The Romans built baths the size of a small neighborhood. Inside gleamed marble, statues and mosaics. Poor and rich used the same pool, although the rich man had someone to carry his towel.',
      },
      {
        title: 'Water is expensive',
        year: '3rd century',
        text: 'Thousands of logs burned to keep the floors warm, and the upkeep weighed on the city. After a few generations the big baths stopped, and people built themselves smaller ones.',
      },
      {
        title: 'The bricks change address',
        text: 'The abandoned building turned into a quarry. The people of Varna took stone and brick from it for houses and churches. So a piece of the baths may be hiding in some perfectly ordinary wall.',
      },
      {
        title: 'Archaeologists let in the light',
        text: "For a long time one tall ruin was called the Roman Tower. The digs showed that it was no tower but a corner of a huge bathhouse. Then the halls, the channels and the servants' entrances appeared.",
      },
      {
        title: 'Summer among the columns',
        year: 'Today',
        text: 'No one bathes here anymore, but on warm evenings there is music now and then. The acoustics are good: thousands of Romans tested them by singing in the bath.',
      },
    ],
    relatedPeople: [
      {
        name: 'Emperor Septimius Severus',
        role: 'Ruler of Rome (193–211)',
        connection: 'The coins that help to date the baths are from his time.',
      },
      {
        name: 'Karel Škorpil',
        role: 'Archaeologist (1859–1944)',
        connection: 'He studied the ruins when only bits of them stuck out between the houses.',
      },
    ],
    nearbySites: [
      { name: 'The hall of the warm pools', distance: '50 m', description: 'Find the openings for the air' },
      {
        name: 'The Church of the Mother of God',
        distance: '30 m',
        description: 'A small church beside the huge walls',
      },
    ],
    nearbyAttractions: [
      { distance: '300 m', description: 'A warship in the garden' },
      { distance: '1.1 km', description: 'Statues and lamps from Odessos' },
      { distance: '16 km', description: 'Cells without a single bath' },
    ],
    restaurants: [
      { name: "The Senator's Towel Restaurant", description: 'Light food after heavy history' },
      { name: 'The Warm Floor Bakery', description: 'Rolls straight from the oven' },
      { name: 'The Soap Keeps Quiet, café', description: 'Coffee with lots of foam' },
      { name: 'Odessos in a Bathrobe Hotel', distance: '350 m', description: 'Hot water included' },
    ],
    mission: {
      title: 'Mission: A Roman at the Baths',
      description: 'Go through the baths in the right order.',
      tasks: [
        { text: 'Find the supports the warm floor rested on' },
        { text: 'Photograph the highest wall of the baths' },
        { text: 'Choose a hall and guess whether it was warm or cold' },
        {
          text: 'Answer: what ran under the floors?',
          quizQuestion: 'What ran under the floors of the Roman baths to heat them?',
          quizAnswer: 'Hot air',
          quizHint: 'It lifts balloons into the sky.',
        },
      ],
      reward: { badge: 'Clean as a Roman', title: 'Citizen of Odessos' },
    },
    funFact:
      'The Romans had no soap like ours. They rubbed themselves with olive oil and scraped it off with a curved metal spoon, together with all the dust of the day.',
    quiz: { answers: ['', 'Cold water', 'Hot sand', 'Molten lead'] },
  },
  gallery: [
    { caption: 'The high walls of the Roman baths in Varna' },
    { caption: 'The low walls between which the warm air used to flow' },
    { caption: 'A flask for oil: nobody went to the baths without it' },
    { caption: 'Marble columns among which Odessos used to stroll' },
  ],
};
