import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'The fortress of Ustra perches on a sharp rocky peak over a thousand meters high, and half of the Eastern Rhodopes can be seen from it. It guarded the old road from Thrace to the Aegean, and its three towers still stand, two square and one half-round. It was built in the Middle Ages of rough stone and mortar that still hold firm. There are no ticket desks here, no fences and no signs every five meters, only wind, ancient beeches and a wall that steps out of the forest just when you have given up looking for it.',
    workingHours: 'Open all year',
    admission: 'Free',
    tips: "The path through the forest from the village of Ustren takes about an hour one way and is steep at the end. Set out with water, sturdy shoes and a charged phone; there's no fountain at the top.",
  },
  content: {
    heroSubtitle: "A tower the forest won't give away",
    fullDescription:
      "For a long time the path to Ustra shows you nothing. Beeches, stones, more beeches. Then a wall seven meters high comes out of the leaves, and you look around for the guard without meaning to. The fortress stands on a sharp peak in the Eastern Rhodopes and watches a road now used mostly by roe deer. There's no ticket, no café and no railing. There's wind, and a feeling that you're the first one here in centuries.",
    history: [
      {
        title: 'A guard for the road to the sea',
        year: '10th–13th century',
        text: 'A hard mountain road ran from Thrace to the Aegean. Above it the builders chose the highest rock and brought up stone.',
      },
      {
        title: 'A fortress in a chronicle',
        year: '13th century',
        text: 'Byzantine chroniclers mentioned Ustra among the Rhodope strongholds that Bulgarians and Byzantines fought over. It is written down among other names, in a single word. For a fortress with no garden and no market, that is fame too.',
      },
      {
        title: 'The last watch',
        year: '14th century',
        text: 'After the Ottoman conquest the border was elsewhere, and there was nothing left to guard. The soldiers went down. The towers stayed, perhaps because it was too far to carry the stones to new houses.',
      },
      {
        title: 'The forest takes over',
        year: 'Today',
        text: 'The beeches have lined up in the yard like a garrison. Moss grows on the walls and the wind whistles in the towers. Whoever climbs up here carries water, leaves the stones where they are and comes down before dark.',
      },
    ],
    relatedPeople: [
      {
        name: 'Theodore II Laskaris',
        role: 'Emperor of Nicaea (1222–1258)',
        connection: 'He fought for the Rhodope fortresses, and the chroniclers counted Ustra among them.',
      },
    ],
    nearbySites: [
      {
        name: 'The three towers',
        distance: '0 m',
        description: 'Two square and one half-round',
      },
      { name: 'The ancient beeches', distance: '200 m', description: 'A cool corridor before the top' },
    ],
    nearbyAttractions: [
      { distance: '26 km', description: 'A humpbacked stone bridge over the Arda' },
      { distance: '19 km', description: 'Crafts and coffee on hot sand in Zlatograd' },
      { name: 'The village of Ustren', distance: '3 km', description: 'The last houses before the forest' },
    ],
    restaurants: [
      {
        name: 'The Beech with Two Chairs Eatery',
        distance: '4 km',
        description: 'Patatnik (potato pie) baked in a heavy pan',
      },
      {
        name: 'The Watch Dropped By, tavern',
        distance: '12 km',
        description: 'Kavarma (meat and onions from a clay pot) and yogurt',
      },
      { name: 'The Moss and Cinnamon Café', description: 'Coffee and baklava before the path' },
      { name: 'The Deer Is Knocking, guesthouse', description: 'A yard by the forest and dark nights' },
    ],
    mission: {
      title: 'Mission: The Last Watch',
      description: 'Find a fortress the trees have hidden.',
      tasks: [
        { text: 'Reach the fortress and find the tallest wall still standing' },
        { text: 'Photograph a tower among the trees' },
        { text: 'Keep away from the edge and point to where the sea is' },
        {
          text: 'Answer: which mountains is Ustra in?',
          quizQuestion: 'In which mountains does the fortress of Ustra rise?',
          quizAnswer: 'The Rhodopes',
          quizHint: 'Orpheus was born there.',
        },
      ],
      reward: { title: 'Forest Sentry' },
    },
    funFact:
      'From Ustra to the Aegean it is less than sixty kilometers as the crow flies. On very clear days the guards may well have seen it gleam.',
  },
  gallery: [
    { caption: 'The walls of Ustra on a sharp peak in the Eastern Rhodopes' },
    { caption: 'A deer on the old road that once had guards' },
    { caption: 'The beeches lined up in the courtyard like a garrison' },
  ],
};
