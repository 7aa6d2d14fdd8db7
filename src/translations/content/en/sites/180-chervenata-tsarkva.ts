import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'The Red Church near Perushtitsa is a ruin, but its brick arches still rise 14 meters above the vineyards. It was built at the end of the 5th or the beginning of the 6th century in the shape of a four-leaf clover, which is rare in the Balkans. Its walls once had two layers of frescoes, of which only pale traces are left. Toward evening the brick soaks up the sun, and the name needs no more explaining.',
    workingHours: 'Open all year (in daylight)',
    admission: '3 leva (€1.50)',
    tips: 'Stand in the middle and look up at the missing dome. Nearby are cellars of Mavrud (a local red wine) that welcome guests who call ahead.',
  },
  content: {
    heroSubtitle: 'A clover of bricks among the vineyards',
    fullDescription:
      "In the middle of the fields near Perushtitsa stand arches so high that the sparrows on them look like the dots on an i. This is the Red Church: a church in the shape of a four-leaf clover that has been parting with its bricks, very slowly, for one thousand five hundred years. There's no roof. Then again, the sky comes in freely and at sunset turns quite red.",
    history: [
      {
        title: 'A drawing made of circles',
        year: '5th–6th century',
        text: 'The builders did not want an ordinary long church. They set four semicircles around a dome and ran a corridor around it all. Churches like it are found in the greatest cities, and this one stands in a field.',
      },
      {
        title: 'Where pilgrims stop',
        year: '6th century',
        text: 'The church has a baptistery and a chapel, so many people must have come here. Perhaps a holy relic was kept in it, perhaps it was simply beautiful.',
      },
      {
        title: 'Painting upon painting',
        year: 'Until the 14th century',
        text: 'The inside was painted at least twice. Only pale patches are left of the angels and saints today, but the restorers know them the way a grandmother knows her grandchild by the back of the head.',
      },
      {
        title: 'A dome of sky',
        year: 'Today',
        text: 'The walls have been strengthened and the field around them cleared. In the evening the shadow of the arches grows long on the grass, and for a short while the church looks whole.',
      },
    ],
    relatedPeople: [
      {
        name: 'The master with the compasses',
        role: 'Unknown builder (5th–6th century)',
        connection:
          'We do not know his name, but we know that he loved circles and was excellent at arithmetic.',
      },
    ],
    nearbySites: [
      { name: 'The eastern arch', distance: '0 m', description: 'Fourteen meters of brick and courage' },
      { name: 'The field by the church', distance: '50 m', description: 'Crickets, thyme and a wide sky' },
    ],
    nearbyAttractions: [
      { distance: '2.4 km', description: "The town that didn't surrender" },
      { distance: '22 km', description: 'Craftsmen with a secret language' },
      { distance: '24 km', description: 'A bigger church, this time with a floor' },
    ],
    restaurants: [
      {
        name: 'The Arch Holds Without Us, restaurant',
        distance: '2 km',
        description: 'Lamb, peppers and homemade bread',
      },
      { name: 'The Four-Leaf Luck Eatery', description: 'Spinach done four ways' },
      { name: 'Sunset on Schedule Café', description: 'Iced coffee and warm bricks' },
      {
        name: 'The Grapes Below the Windowsill Guesthouse',
        distance: '3 km',
        description: 'Beds among the vineyards',
      },
    ],
    mission: {
      title: 'Mission: The Fourth Leaf',
      description: 'Put the church together again, but only in your mind.',
      tasks: [
        { text: 'Stand in the middle and turn slowly until you have seen all four sides' },
        { text: 'Photograph the high brick arches' },
        { text: 'Pace out a big clover in the grass outside' },
        {
          text: "Answer: how many leaves does the church's clover have?",
          quizQuestion: 'The plan of the Red Church looks like a clover. How many leaves does it have?',
          quizAnswer: 'Four',
          quizHint: "That's just the kind of clover that brings luck.",
        },
      ],
      reward: { badge: 'A Brick with Sunset', title: 'Clover of Perushtitsa' },
    },
    funFact:
      'The bricks are square and flat, like big crackers, and the mortar between them is almost as thick. The recipe must be good if the cake has stood since the 6th century.',
    quiz: { answers: ['Two', 'Three', '', 'Five'] },
  },
  gallery: [
    { caption: 'The Red Church near Perushtitsa at sunset' },
    { caption: 'A saint like those whose faces are fading on the walls' },
    { caption: 'The vineyards around the church, heavy in late summer' },
  ],
};
