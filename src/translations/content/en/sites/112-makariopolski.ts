import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "Stoyan Mihaylovski of Elena became a bishop under the name Ilarion Makariopolski and changed history with one silence. At Easter 1860 in Constantinople he left the Greek patriarch's name out of the service, and that was how the Bulgarians announced that they wanted a church of their own. The house where he was born is one of the oldest left in town: thick timber, grated windows and a veranda, half of which is one shared bed for hot days.",
    admission: '3 leva (€1.50)',
    tips: 'Find the old stone fountain in the yard: it was moved here from the main street. The "teacher foundry" is very close, and an hour or so is enough for both museums.',
  },
  content: {
    heroSubtitle: 'One missing name wakes a capital',
    fullDescription:
      "The bravest thing anybody ever did in a church may have been to say nothing. The boy born in this wooden house became a bishop, and one Easter, before thousands of people, he left out a foreign name. The rooms in Elena are still shady and quiet. There's a hearth, a low wall seat and a veranda with one bed for everybody. A good place to learn when to keep silent.",
    history: [
      {
        title: 'Stoyan of Elena',
        text: "The Mihaylovskis' son grew up among beams, rugs and stories. He went off to study at Hilendar, on the island of Andros and in Athens. He became Ilarion the monk, but his letters kept asking for news of his mountains.",
      },
      {
        title: 'One bed for the whole house',
        year: '18th century',
        text: 'The house is a whole century older than the bishop. It is built of thick timber and stone, with a stable and cellars below and two staircases going up. Half of the veranda is a raised wooden platform: in the summer heat everybody rested there, lined up like spoons in a drawer.',
      },
      {
        title: 'Easter in Constantinople',
        year: '3 April 1860',
        text: 'In the Bulgarian church Ilarion was supposed to name the Greek patriarch. Instead he went on with the service without the name, and the people shouted their approval. A silence two lines long, heard all the way to the palace.',
      },
      {
        title: 'The answer takes ten years',
        text: 'The bishop paid for his silence with years of exile. When he came back he carried on, until in 1870 the sultan allowed a Bulgarian Exarchate. The Bulgarians still had no state, but now they had a church of their own.',
      },
    ],
    relatedPeople: [
      {
        name: 'Ilarion Makariopolski',
        role: 'Clergyman (1812–1875)',
        connection:
          'He was born in this house. Later he came back to these parts as Metropolitan of Tarnovo.',
      },
      {
        name: 'Nikola Mihaylovski',
        role: 'Teacher (19th century)',
        connection: "Ilarion's brother and one of the enlightened men of Elena.",
      },
      {
        name: 'Stoyan Mihaylovski',
        role: 'Poet (1856–1927)',
        connection: 'The bishop\'s nephew, born in Elena. He wrote "Go Forward, Reborn People."',
      },
    ],
    nearbySites: [
      {
        name: "Hadzhihristo's Fountain",
        distance: '0 m',
        description: 'It came to the yard from the main street',
      },
      {
        name: 'The Church of Saint Nicholas',
        distance: '150 m',
        description: 'Frescoes from floor to vault',
      },
    ],
    nearbyAttractions: [
      { distance: '100 m', description: 'The neighbors who make teachers' },
      {
        name: 'The Elena Mountains',
        distance: '5 km',
        description: 'Forests, paths and quiet villages along the ridges',
      },
      { distance: '34 km', description: 'Another modest door with riches inside' },
    ],
    restaurants: [
      {
        name: 'Soft Word, Hot Pepper Tavern',
        description: 'Kachamak (cornmeal mash), cured ham and few arguments',
      },
      { name: 'More Behind the Cupboard Eatery', description: 'In case the first helping runs out' },
      { name: 'The Seat That Split Its Sides Teahouse', description: 'Already mended' },
      {
        name: 'Only the Third Step Creaks, guesthouse',
        distance: '200 m',
        description: 'Skip it at night',
      },
    ],
    mission: {
      title: 'Mission: The Power of Silence',
      description: 'See how long you can keep quiet in the house of a famous silence.',
      tasks: [
        { text: 'Find the wide wooden bed on the veranda and guess how many people could fit on it' },
        { text: 'Photograph the house from the yard' },
        { text: 'Keep silent together for a whole minute and say something with your eyes only' },
        {
          text: 'Answer: on which holiday did it happen?',
          quizQuestion: "On which holiday in 1860 did Ilarion leave out the patriarch's name?",
          quizAnswer: 'Easter',
          quizHint: "That's when Bulgarians knock painted eggs together.",
        },
      ],
      reward: { badge: 'The Missing Name', title: 'Master of Silence' },
    },
    funFact:
      'The words of the song that schools sing on 24 May are by his nephew. One Mihaylovski changed history with silence, the other with verses.',
    quiz: { answers: ['Christmas', "St. George's Day", '', 'Palm Sunday'] },
  },
  gallery: [
    { caption: 'The wooden house in Elena where Ilarion was born' },
    { caption: 'The hearth where the boy Stoyan grew up' },
    { caption: 'A carved cupboard like those in the rich houses of Elena' },
    { caption: 'The low bench and round table in the shady guest room' },
  ],
};
