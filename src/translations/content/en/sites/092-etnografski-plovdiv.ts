import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "Argir Kuyumdzhioglu's house of 1847 is among the loveliest in Plovdiv, and its front curves like a violin. Today its twelve rooms hold a rose still, kukeri masks (for chasing evil away), gaidas (bagpipes), belt buckles and bells. The ceilings are suns of wood, there are over a hundred windows, and sometimes there are concerts in the yard. If you have time for only one house in the Old Town, this one is a good choice.",
    workingHours: 'Tue–Sun 09:00–18:00 (Mon closed)',
    admission: '6 leva (€3)',
  },
  content: {
    heroSubtitle: 'A house curved like a violin',
    fullDescription:
      'The merchant Argir Kuyumdzhioglu wanted a house to be noticed from afar, and the master builder gave him a wave of wood. Today its rooms are home to gaidas (bagpipes), rose stills, kukeri (masked men with bells) and brides. Look up too. The ceilings were made for people who like to lie down after lunch. And in the yard the acoustics are such that even a whisper gets applause.',
    history: [
      {
        title: 'The master from the Rhodopes',
        text: 'Hadzhi Georgi built on three levels on the rock. Half the house looks at the city; the other half wants the city to look at it.',
      },
      {
        title: 'School, factory, warehouse',
        year: '19th–20th century',
        text: "After its owners left, the house tried many trades: a girls' boarding school, a hat factory, a flour warehouse. It outlived all three.",
      },
      {
        title: 'Suns above the costumes',
        text: "Costumes, jewelry and crafts moved in under the carved suns. In front of the kukeri masks small guests usually take someone's hand.",
      },
    ],
    relatedPeople: [
      {
        name: 'Argir Kuyumdzhioglu',
        role: 'Merchant and owner (19th century)',
        connection: 'He lived here as in a museum, before there were tickets.',
      },
    ],
    nearbySites: [
      { distance: '100 m', description: 'A whole hill of houses with jutting floors' },
      { description: 'A fountain that once ran with rose water' },
    ],
    nearbyAttractions: [
      { distance: '400 m', description: 'A marble stage above a tunnel' },
      { description: 'The day two Bulgarias became one' },
    ],
    restaurants: [
      { name: 'The Tenth String Restaurant', description: 'Slow-cooked stew under the vine' },
      { name: 'The Piper Takes a Breath, eatery', distance: '200 m', description: 'Stuffed peppers' },
      { name: 'The Kuker without a Mask Café', description: 'A quiet place by a stone wall' },
      {
        name: 'The Peeping Bay Window Hotel',
        distance: '300 m',
        description: 'Rooms that are wider at the top',
      },
    ],
    mission: {
      title: 'Mission: Guests of Kuyumdzhioglu',
      description: 'The owner loves to impress. Give him that pleasure.',
      tasks: [
        { text: 'Count the rays of one ceiling sun' },
        { text: 'Photograph the wavy front' },
        { text: 'Choose a kukeri mask and show your companions why evil would run away' },
        {
          text: 'Guess what paid for the house',
          quizQuestion: 'What did the owner of the house, Argir Kuyumdzhioglu, trade in?',
          quizAnswer: 'Cloth and woolens',
          quizHint: 'You wear it on your back, and it scratches a little.',
        },
      ],
      reward: { badge: 'Guest in a Tall Hat', title: 'Connoisseur of Curves' },
    },
    funFact:
      '"Aba" is a coarse woolen cloth from which the merchants of Plovdiv made clothes even for Asia Minor and Egypt. It paid for this house. So wool can turn even into a violin.',
    quiz: { answers: ['Horses', 'Tobacco and coffee', 'Books'] },
  },
  gallery: [
    { caption: 'The blue Kuyumdzhioglu House in old Plovdiv' },
    { caption: 'A carved sun under which merchants drank their coffee' },
    { caption: 'A kuker mask that chases evil away in winter' },
  ],
};
