import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: 'Sand pretending to be a cathedral',
    fullDescription:
      "Some look like towers, others like giant mushrooms, and one is definitely a camel, as long as you look at it from the right. The Melnik Pyramids are made of sand, clay and gravel, yet they rise up to 100 meters. Nobody built them, and every rain puts the finishing touches to them. They're at their best late in the afternoon, when the slopes flare up yellow.",
    history: [
      {
        title: 'The bottom of a lake',
        year: 'Millions of years ago',
        text: 'Rivers dragged sand and pebbles from Pirin and piled them up in a wide valley. Layer upon layer, in no hurry at all. Look closely at the walls and you will see the stripes, as in a cake of many tiers.',
      },
      {
        title: 'The rain picks up a chisel',
        text: 'Water found the soft spot and began to dig. Where a harder layer lies on top, it protects the sand below like an umbrella. Between the pyramids dry gullies with sheer walls were left.',
      },
      {
        title: 'A fortress of sand',
        year: '13th century',
        text: 'Despot Alexius Slav chose Melnik as his capital. The cliffs guarded it on three sides and saved him a good deal of masonry. Remains of his stronghold can still be made out on the hill above the town.',
      },
      {
        title: 'Protected from us',
        text: 'The pyramids were declared a natural landmark. The ban is simple: no climbing and no digging. The sand crumbles under its own weight as it is.',
      },
    ],
    relatedPeople: [
      {
        name: 'Alexius Slav',
        role: 'Despot and ruler of Melnik (13th century)',
        connection: 'A nephew of Tsar Kaloyan. He ruled his lands among these walls of sand.',
      },
      {
        name: 'Yane Sandanski',
        role: 'Voivode (1872–1915)',
        connection: 'He was killed in Pirin and is buried near Rozhen Monastery.',
      },
    ],
    nearbySites: [
      {
        name: 'The path from Rozhen to Melnik',
        distance: '100 m',
        description: 'Along the ridge between towers of sand, in dry weather only',
      },
      { name: 'The dry gully', distance: '1 km', description: 'A street paved with sand' },
    ],
    nearbyAttractions: [
      { distance: '500 m', description: 'A quiet monastery on the edge of the sand' },
      { distance: '3.4 km', description: 'The biggest cellar in the smallest town' },
      { distance: '91 km', description: 'The other pyramids, the ones with hats' },
    ],
    restaurants: [
      {
        name: 'The Gravel Was Crunchy, tavern',
        description: 'Vegetables on a hot sach (clay plate), without real gravel',
      },
      { name: 'The Camel from the Right Eatery', description: 'Melnik sausage and homemade bread' },
      { name: 'The Sandcake Teahouse', description: 'Only the dessert crumbles' },
      {
        name: 'The Rain Works Nights, guesthouse',
        distance: '600 m',
        description: 'You can hear it dripping from your bed',
      },
    ],
    mission: {
      title: 'Mission: The Sculptor Without Hands',
      description: 'Find what the rain has made while nobody was looking.',
      tasks: [
        { text: 'Find a pyramid that looks like an animal and show it to the others' },
        { text: 'Photograph the tallest pyramid you can see' },
        { text: 'Count the colored stripes in one of the walls without touching it' },
        {
          text: 'Answer: what are the pyramids made of?',
          quizQuestion: 'What are the Melnik Pyramids made of, apart from clay and gravel?',
          quizAnswer: 'Sand',
          quizHint: 'You make castles of it on the beach.',
        },
      ],
      reward: { badge: 'Tower of Sand', title: "The Rain's Journeyman" },
    },
    funFact:
      "If you compare an old photograph with today's view, some of the tops are missing and others have appeared. The exhibition changes by itself, only once in several generations.",
    quiz: { answers: ['', 'Lava', 'Marble', 'Salt'] },
  },
  gallery: [
    { caption: 'The Melnik Pyramids above the vineyards in golden light' },
    { caption: 'A barrel from Melnik, where sandstone keeps the wine cool' },
    { caption: 'A white Melnik house leaning on the walls of sand' },
  ],
};
