import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "Strelcha rose on 22 April 1876, and the museum keeps the weapons, the banner and the names of its people. But the little town remembers an older greatness too: the Zhaba mound, in which a Thracian temple-tomb with stone lions was discovered. There's also the story of the rose harvest, the mineral springs and the costumes of Sredna Gora.",
    admission: '1 lev (€0.50) / 0.50 leva (€0.25) pupils',
  },
  content: {
    heroSubtitle: 'A little town with lions in a mound',
    fullDescription:
      'Strelcha is small and smells of roses, so nobody expects to find it among stone lions and rifles. The museum gathers them under one roof: a Thracian tomb, a Revival costume, a rebel banner. Then you come out, the town is drinking its coffee, and the mineral water runs warm. And in one of the showcases lies, silent now, the trumpet with which Panayot Volov signaled to the rebels.',
    history: [
      {
        title: 'The lions of the Zhaba mound',
        year: '5th–4th century BC',
        text: 'Under a mound with a funny name, the Frog, lies the tomb of a Thracian nobleman, with long-maned lions carved above its entrance. At the door his chariot was waiting, horses and all.',
      },
      {
        title: 'Neighbors on both sides',
        year: '19th century',
        text: 'Bulgarians and Turks lived in Strelcha, yard against yard. Some kept sheep, others plowed, and the warm water belonged to all. In April 1876 this neighborliness ended in one day.',
      },
      {
        title: 'An uprising from yard to yard',
        year: '22 April 1876',
        text: 'Bells rang, and fighting began between people who had borrowed salt from each other the day before. Help came from Panagyurishte. Strelcha burned, and there were losses in every street.',
      },
      {
        title: 'Grain, roses and mineral water',
        text: 'The little town was built again. They planted more roses and opened baths. Because of the baths guests come with aching backs and leave with a recipe for homemade preserve.',
      },
      {
        title: 'Silver in the town hall chest',
        year: 'Today',
        text: 'The silver ornaments of the chariot lay for years in a locked chest in the town hall, and everybody forgot them. In 2015 the mayor decided to see what was inside. If the weather is fine, go to the mound itself too, just outside town.',
      },
    ],
    relatedPeople: [
      {
        name: 'Georgi Kitov',
        role: 'Archaeologist (1943–2008)',
        connection: 'He explored the Zhaba mound and brought its lions back to light.',
      },
    ],
    nearbySites: [
      {
        name: 'The chariot from the Zhaba mound',
        distance: '0 m',
        description: 'Four wheels and silver twenty-four centuries old',
      },
      { name: 'The uprising hall', description: 'Weapons, a banner and familiar surnames' },
    ],
    nearbyAttractions: [
      { name: 'Zhaba mound', distance: '2 km', description: 'A Thracian tomb hidden under the grass' },
      { distance: '15 km', description: 'Nine vessels of pure gold' },
      { distance: '20 km', description: 'The home of the man whose letter raised Strelcha too' },
    ],
    restaurants: [
      { name: 'The Frog Smacked Its Lips, eatery', description: 'Stew and homemade bread' },
      { name: 'The Lion on a Diet Tavern', description: 'Salads, grilled meat and lots of peppers' },
      { name: 'The Rosy Proposal Pastry Shop', description: 'Turkish delight, syrup and ice water' },
      {
        name: 'The Warm Pillow of Steam Hotel',
        distance: '500 m',
        description: 'A mineral pool and quiet rooms',
      },
    ],
    mission: {
      title: 'Mission: Lions and Roses',
      description: 'A chariot, a trumpet and a frog: find them in that order.',
      tasks: [
        { text: 'Find the chariot from the Zhaba mound and count its wheels' },
        { text: 'Photograph the museum building' },
        { text: 'Find the trumpet with which Panayot Volov signaled to the rebels' },
        {
          text: 'Answer: after which animal is the mound named?',
          quizQuestion: 'After which animal is the mound with the stone lions near Strelcha named?',
          quizAnswer: 'A frog',
          quizHint: 'It hops, croaks and loves marshes.',
        },
      ],
      reward: { badge: 'Guard of the Lions', title: 'Rose Grower of Strelcha' },
    },
    funFact:
      'The mound with the lions is called the Frog because of its neighbors. It was once ringed by a moat thirty meters wide and full of water, and the croaking was so loud that the name stuck.',
    quiz: { answers: ['A tortoise', 'A lion', 'A hedgehog'] },
  },
  gallery: [
    { caption: 'A Thracian mound and a stone lion near Strelcha' },
    { caption: 'A basket of roses, the scent of Strelcha in May' },
    { caption: 'Warm mineral water that draws guests from afar' },
  ],
};
