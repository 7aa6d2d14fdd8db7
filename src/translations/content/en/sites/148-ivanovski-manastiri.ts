import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'In the white cliffs above the Rusenski Lom monks and artists left one of the liveliest galleries of the 14th century. The church at Ivanovo is a natural cave, dozens of meters above the river, painted with figures that move, weep and turn around. Tsar Ivan Alexander was among the donors. The World Heritage List took it in as early as 1979, and the swallows long before that.',
    workingHours: 'April–November: 09:00–18:00, winter: closed',
    admission: '5 leva (€2.50)',
    tips: 'You reach the church up steps in about 10 minutes. Only small groups go in, and in winter the path may be closed.',
  },
  content: {
    heroSubtitle: 'A cave where the saints run',
    fullDescription:
      "The rock churches of Ivanovo don't have a single straight wall, and the painters clearly liked it that way. Their figures bend, argue, turn their backs, and one is even asleep. They were painted in the 14th century by people who had seen the best of their time. The window looks out over the Rusenski Lom, you hear frogs below, and the ceiling is so low that the angels almost speak into your ear.",
    history: [
      {
        title: 'Joachim the monk looks for silence',
        year: 'Around 1220',
        text: 'With a few disciples he hollowed a church out of the rock above the river. Word of him reached the capital, and Tsar Ivan Asen II came to meet the hermit. He left gold so that the work could go on.',
      },
      {
        title: "From the cell to the patriarch's throne",
        text: 'Bulgaria had a patriarch of its own again, and he was that same Joachim. The man who had chosen the most secluded cave now lived in the noisiest city in the kingdom.',
      },
      {
        title: 'The master no one knows',
        year: '14th century',
        text: 'An unknown artist painted the Church of the Mother of God. He loved architecture, movement and strong feelings. On the wall stands the donor too, Ivan Alexander, offering up his church in both hands.',
      },
      {
        title: 'The rock forgets people',
        year: '15th–18th century',
        text: 'One by one the cells emptied. Earthquakes broke whole pieces off the bank and carried away steps and walls. What survived was what is hard to reach.',
      },
      {
        title: 'An address in the world',
        text: 'The frescoes entered the UNESCO list. Restorers began a long battle with damp, cracks and the inscriptions of visitors who had not thought to bring a notebook.',
      },
    ],
    relatedPeople: [
      {
        name: 'Patriarch Joachim I',
        role: 'Clergyman (died 1246)',
        connection:
          'He founded a rock monastery here and later became the first Patriarch of Tarnovo after the patriarchate was restored.',
      },
      {
        name: 'Tsar Ivan Alexander',
        role: 'Ruler (reigned 1331–1371)',
        connection: 'His portrait as a donor is in the church whose frescoes the world protects today.',
      },
    ],
    nearbySites: [
      {
        name: 'The Church of the Mother of God',
        distance: '0 m',
        description: 'Frescoes on walls without corners',
      },
      {
        name: 'The bends of the Rusenski Lom',
        distance: '200 m',
        description: 'The river goes around the cliffs without arguing',
      },
    ],
    nearbyAttractions: [
      { distance: '11 km', description: 'Monks who still live in the rock' },
      { description: 'A tower and streets above the canyon' },
    ],
    restaurants: [
      { name: 'The Ceiling Is Low, tavern', distance: '3 km', description: 'Lamb soup and green salad' },
      { name: 'The Lom Takes a Bend, eatery', description: 'Pan-fried fish and lyutenitsa (pepper relish)' },
      {
        name: 'The Swallow Under the Vault Café',
        description: 'Ayran (salted yogurt drink), water and room for your legs',
      },
      {
        name: 'The Limestone and Pillow Guesthouse',
        description: 'A yard with apricots and a choir of frogs',
      },
    ],
    mission: {
      title: "Mission: An Angel at Arm's Length",
      description: 'Look closely, breathe lightly and touch nothing.',
      tasks: [
        { text: 'Climb the steps and listen for the moment when the river becomes quieter than the birds' },
        { text: 'Photograph the cliffs with their openings from outside' },
        { text: 'Find a fresco where someone is in a hurry and strike the same pose' },
        {
          text: 'Answer: which river runs below the churches?',
          quizQuestion: 'What is the river below the rock churches of Ivanovo called?',
          quizAnswer: 'The Rusenski Lom',
          quizHint: 'It begins with the name of the biggest city nearby.',
        },
      ],
      reward: { badge: 'Light in the Rock', title: "Joachim's Disciple" },
    },
    funFact:
      'In one of the scenes the apostle Peter denies his teacher, and then he weeps. Figures so full of life make scholars think that the painter knew the newest art of Constantinople.',
    quiz: { answers: ['The Yantra', '', 'The Osam', 'The Danube'] },
  },
  gallery: [
    { caption: 'The rock churches of Ivanovo above the Rusenski Lom' },
    { caption: 'A fresco of a Gospel scene on the uneven rock' },
    { caption: 'Water lilies in the quiet bends below the cells' },
  ],
};
