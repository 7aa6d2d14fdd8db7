import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "The stone bell tower of Holy Trinity can be seen from everywhere in the old town and measures out the hours of Bansko. The church was finished in 1835, when the authorities tolerated only low and modest churches, yet the people of Bansko made it so big that for a long time few Bulgarian churches could match it. The carving is by Velyan Ognev, and the high wall around the yard hid the size from strangers' eyes.",
    admission: 'Free',
    tips: "Walk around the yard behind the high wall too, even if there's no service. Inside, shoulders and knees must be covered.",
  },
  content: {
    heroSubtitle: 'The big church of a small town',
    fullDescription:
      'A mountain town should never have been able to afford a church this big. The people of Bansko built it with money from trade, a trick played on the authorities and stones carried by hand. Inside it is half dark and smells of wax, and above the yard the bell tower keeps time for all of Bansko.',
    history: [
      {
        title: 'The trick with the find',
        text: 'A new church needed a permit, and permits were given only where a church had stood before. The story goes that one night the town elders buried an old icon on the chosen spot, then "accidentally" dug it up before witnesses.',
      },
      {
        title: 'Everybody builds',
        text: 'The men quarried stone, the women carried water, the children handed up the pebbles. First they raised a high wall, and behind it they calmly built wider and taller than the permit said.',
      },
      {
        title: 'Carving and light',
        text: 'Velyan Ognev carved the iconostasis and the Molerovs painted the icons. The wooden columns inside are plastered and painted like marble, so well that people touch them to check.',
      },
      {
        title: 'A tower for the whole town',
        text: 'Beside the church rose a stone bell tower about thirty meters high. From up there you see the whole valley, and the bells could be heard as far as the fields, where people stopped for a moment and crossed themselves.',
      },
      {
        title: 'The clock of Bansko',
        text: 'Master Todor Hadzhiradonov put a clock on the tower. Since then no one in town has had an excuse for not knowing the time, except tourists gazing at Pirin.',
      },
      {
        title: 'Sunday after the service',
        year: 'Today',
        text: 'This is a working church. Enter quietly, light a candle if you like and look for the cross and the crescent shown together. Then sit on the bench outside: from there you can see why the church is the heart of the town.',
      },
    ],
    relatedPeople: [
      {
        name: 'Lazar German',
        role: 'Merchant and town elder (19th century)',
        connection:
          'Tradition credits him both with the building permit and with the courage to build more than was permitted.',
      },
      {
        name: 'Velyan Ognev',
        role: 'Woodcarver (19th century)',
        connection: 'The iconostasis is his work. Because of it he stayed to live in Bansko.',
      },
      {
        name: 'Dimitar Molerov',
        role: 'Icon painter (19th century)',
        connection: 'He painted the main icons of the church together with his assistants.',
      },
      {
        name: 'Simeon Molerov',
        connection:
          "Dimitar's son. He helped his father, and later decorated churches all over the region on his own.",
      },
      {
        name: 'Todor Hadzhiradonov',
        role: 'Clockmaker (19th century)',
        connection: "He made the clock on the bell tower, which long ordered the town's day.",
      },
    ],
    nearbySites: [
      { distance: '100 m', description: 'The Bansko man who taught Gabrovo to read' },
      { distance: '150 m', description: "The home of this church's woodcarver" },
      { description: 'More icons by the Molerov family' },
      { description: 'The birthplace of Nikola Vaptsarov' },
    ],
    nearbyAttractions: [
      { name: 'Vazrazhdane Square', distance: '50 m', description: 'Everybody meets here' },
      { name: 'Pirin National Park', distance: '5 km', description: 'Marble, lakes and dwarf pine' },
    ],
    restaurants: [
      { name: 'The Three Phantoms Eatery', description: 'Bean soup with mountain savory' },
      { name: "The Dragon's Spoon Tavern", description: 'Warm bread and spiced salt' },
      { name: 'The Fairy Froth Café', description: 'Tables with a view of the clock' },
      { name: 'The Cinnamon Cloud Pastry Shop', description: 'Syrup-soaked revane cake for a sweet ending' },
      { name: 'The Sleeping Fur Hat Hotel', distance: '200 m', description: 'The bells wake you on time' },
      {
        name: 'The Quiet Beast Guesthouse',
        distance: '400 m',
        description: 'Three rooms and one very old walnut tree',
      },
    ],
    mission: {
      title: 'Mission: The Secret under the Stone',
      description: 'Reveal how Bansko got its big church.',
      tasks: [
        { text: 'Compare the tower clock with your phone and say which of the two is fast' },
        { text: 'Photograph the stone bell tower with the clock' },
        { text: 'Find the cross and the crescent shown side by side' },
        {
          text: 'Answer: what did the people of Bansko "find" in the ground?',
          quizQuestion:
            'What, the story goes, did the people of Bansko "find" in the ground to be allowed to build a church?',
          quizAnswer: 'An old icon',
          quizHint: "It's painted on a board and venerated.",
        },
      ],
      reward: { badge: 'Keeper of the Clock', title: 'A Local at Heart' },
    },
    funFact:
      "Above one of the entrances the cross and the crescent are shown together. They say it was the builders' way of thanking the authorities who let them raise such a big church.",
    quiz: { answers: ['A church bell', 'A gold cross', 'A stone altar'] },
  },
  gallery: [
    { caption: 'Holy Trinity Church and its bell tower' },
    { caption: 'The stone bell tower, about 30 meters high' },
    { caption: 'The clock that old Bansko lives by' },
    { caption: 'The carved iconostasis of Master Velyan Ognev' },
    { caption: 'The churchyard behind the high stone wall' },
    { caption: 'The bell tower against snowy Pirin' },
  ],
};
