import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "The Church of the Archangel Michael is among the oldest and largest in Arbanasi, although from outside it looks like a low stone house. The frescoes are the work of several generations of masters, two of whom signed themselves Michael of Thessaloniki and George of Bucharest. The men's and the women's sections have different scenes and different light, so they look like two separate churches.",
    admission: '6 leva (€3)',
    tips: 'Give your eyes time: in the half-dark the colors surface after a minute or two. No flash, please.',
  },
  content: {
    heroSubtitle: 'A dark door to a thousand faces',
    fullDescription:
      'Outside: a stone wall, a low roof, nothing special. Inside: saints from floor to ceiling, kings, angels, monsters, whole cities with pink towers. The churches of Arbanasi can keep a secret, and this one plays the game as well as any. Go in, wait for your eyes to get used to it, and the wall opposite will begin to fill with people.',
    history: [
      {
        title: 'Modest by order',
        year: '16th–17th century',
        text: 'Under Ottoman rule new churches were not supposed to catch the eye. The merchants of Arbanasi kept to the rule. They left the front bare and took the money, the splendor and the imagination inside.',
      },
      {
        title: 'Two masters, two cities',
        year: '18th century',
        text: 'Michael came from Thessaloniki, George from Bucharest. They met on a scaffold in Arbanasi and painted side by side. Their signatures are there to this day, which is rare: most icon painters remain without a name.',
      },
      {
        title: 'Separate doors',
        text: 'The men prayed near the altar, the women in the room behind them, with frescoes of their own. So one church holds two exhibitions.',
      },
      {
        title: 'The village empties',
        text: 'Bands of kardzhalii (brigands) attacked the rich houses. Many families left for Wallachia and Russia and did not come back. The church was left with fewer people outside and the same crowds on its walls.',
      },
      {
        title: 'The paint breathes',
        year: 'Today',
        text: 'Restorers are cleaning off the soot of centuries of candles, centimeter by centimeter. That is why there is no flash photography inside and no touching. One finger leaves more grease than you think.',
      },
    ],
    relatedPeople: [
      {
        name: 'Michael of Thessaloniki',
        role: 'Icon painter (18th century)',
        connection: 'He painted part of the church and left his name on the wall.',
      },
      {
        name: 'George of Bucharest',
        connection: "He signed his name next to Michael's. His road here led across the Danube.",
      },
    ],
    nearbySites: [
      {
        name: 'The Chapel of St. Paraskeva',
        distance: '0 m',
        description: 'A small neighbor under the same roof',
      },
      {
        name: 'The fountains of Arbanasi',
        distance: '250 m',
        description: 'Stone troughs with a long memory',
      },
    ],
    nearbyAttractions: [
      { distance: '200 m', description: 'The other gates of the village are waiting' },
      { distance: '2.9 km', description: 'Another church with secrets in the stone' },
      { description: 'The hill of the tsars beyond the bend' },
    ],
    restaurants: [
      { name: 'The Painter Wipes His Brush, tavern', description: 'Gyuvech (clay-pot stew) in many colors' },
      { name: 'Low Door, High Banitsa Eatery', description: 'Bow and enter' },
      { name: 'The Eyes Get Used to It, teahouse', description: 'Herbs in the shade below the veranda' },
      {
        name: 'The Thick Wall Says Nothing, guesthouse',
        distance: '300 m',
        description: "You won't hear the neighbor, only the rooster",
      },
    ],
    mission: {
      title: 'Mission: Who Looks from the Wall',
      description: 'Count to sixty in the half-dark and see who appears.',
      tasks: [
        { text: "Stand still for a minute and find a face you didn't notice at first" },
        { text: 'Photograph the church from outside' },
        { text: 'Discover a wing, a crown and an animal in the frescoes' },
        {
          text: 'Answer: where did the painter George come from?',
          quizQuestion: 'From which city beyond the Danube did the painter George come?',
          quizAnswer: 'Bucharest',
          quizHint: 'Today it is the capital of Romania.',
        },
      ],
      reward: { badge: 'Eyes Used to the Dark', title: "The Archangel's Guest" },
    },
    funFact:
      "Blue paint for the sky was among the most expensive. If the sky is painted generously somewhere, the donor didn't haggle.",
    quiz: { answers: ['Vienna', 'Belgrade', '', 'Budapest'] },
  },
  gallery: [
    { caption: 'Saints on the walls of the church in Arbanasi' },
    { caption: 'Outside, the church is low and plain: the secret is within' },
    { caption: 'Brushes and paints like those of Michael and George' },
    { caption: 'A Bible scene, one of hundreds on the walls of the church' },
  ],
};
