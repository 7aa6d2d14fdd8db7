import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'The golden domes of the Shipka church can be seen from all over the Kazanlak Valley, like candles lit in the forest. It was built in memory of those who fell in the Russo-Turkish War and was consecrated in 1902. The bells were cast from cartridge cases gathered on the battlefields, and the heaviest weighs almost 12 tons. In the crypt are the sarcophagi of soldiers whose names are on the walls as well.',
    admission: '4 leva (€2)',
    tips: 'Walk all the way around the church: each side looks different. The peak with the Freedom Monument is about 20 minutes further up by car.',
  },
  content: {
    heroSubtitle: 'Bells that were gunfire once',
    fullDescription:
      "In the forest above the town of Shipka five golden domes gleam, as if someone had left a fairy tale behind. But the Church of the Nativity wasn't built for decoration. It keeps the names of thousands of soldiers killed in the Russo-Turkish War, and the bones of some of them. Its bells were cast from cartridge cases picked up on the battlefield. Now the same metal calls people instead of driving them away.",
    history: [
      {
        title: "A mother's idea",
        text: 'Olga Skobeleva was the mother of the famous general and helped orphans and the wounded after the war. She proposed a church at the foot of the pass and collected donations. She was killed before she saw a single stone of it.',
      },
      {
        title: 'Moscow domes below the Balkan Mountains',
        text: "Craftsmen from Bulgaria and Russia gathered to build Antony Tomishko's design. The domes were gilded and the walls ringed with colored bands and arches, the way they built in Moscow in the 17th century.",
      },
      {
        title: 'Voices from cartridge cases',
        text: 'After the battles there were mountains of metal. Some of the cartridge cases were collected, melted down and cast into bells. The heaviest weighs almost 12 tons. When it rings, the village windowpanes join in.',
      },
      {
        title: 'Twenty-five years after the battle',
        year: '27 September 1902',
        text: 'Generals, volunteers and widows from both countries came to the consecration. The veterans climbed the same road along which they had once carried water and shells, only now they walked slowly.',
      },
      {
        title: 'The silence below',
        year: 'Today',
        text: "The soldiers' sarcophagi are in the crypt. Regiments and names are written on the marble slabs. Choose one line and read it to the end, without skipping.",
      },
    ],
    relatedPeople: [
      {
        name: 'Olga Skobeleva',
        role: 'Benefactress (1823–1880)',
        connection:
          'The church was her idea. She was killed near Plovdiv while helping people who had suffered in the war.',
      },
      {
        name: 'Nikolay Ignatiev',
        role: 'Diplomat (1832–1908)',
        connection: 'Count Ignatiev headed the committee that raised the money and saw the building through.',
      },
      {
        name: 'Antony Tomishko',
        role: 'Architect (1851–1900)',
        connection: 'He designed the church in the style of old Russian churches.',
      },
    ],
    nearbySites: [
      { name: 'The crypt', distance: '0 m', description: 'The names of the fallen in marble' },
      { name: 'The bell tower', description: 'Seventeen voices, one of them very deep' },
    ],
    nearbyAttractions: [
      { distance: '5 km', description: 'The peak where the battle was decided' },
      { distance: '15 km', description: 'A Thracian couple holding hands' },
      { distance: '8 km', description: 'The concrete ring on the peak opposite' },
    ],
    restaurants: [
      {
        name: 'The Rose Soup Eatery',
        distance: '800 m',
        description: 'Milk soup and roast peppers below the mountains',
      },
      { name: 'The Seventeenth Helping Tavern', description: 'Spit-roast lamb and salad for a long table' },
      {
        name: 'The Five Golden Spoons Pastry Shop',
        description: 'Kadaif (shredded pastry in syrup) the color of a dome',
      },
      {
        name: 'The Bell Is Silent till Eight, guesthouse',
        distance: '700 m',
        description: 'A yard with roses and a view of the church',
      },
    ],
    mission: {
      title: 'Mission: Seventeen Voices',
      description: 'Hear out what a church made of the metal of war has to say.',
      tasks: [
        { text: 'Find a marble slab and read one name aloud' },
        { text: 'Photograph the golden domes' },
        { text: 'Walk around the church and find at least three different patterns on its walls' },
        {
          text: 'Answer: what were the bells cast from?',
          quizQuestion: 'What were the bells of the Church of the Nativity cast from?',
          quizAnswer: 'Cartridge cases',
          quizHint: "They're what bullets and shells leave behind after a battle.",
        },
      ],
      reward: { title: 'Keeper of the Voices' },
    },
    funFact:
      'The church is named after Christmas because the last battle at Shipka was fought in the Christmas days of 1877, by the old calendar.',
    quiz: { answers: ['Coins', '', 'Horseshoes', 'Sabers'] },
  },
  gallery: [
    { caption: 'The golden domes of the church above the town of Shipka' },
    { caption: 'A bell cast from the shell cases of the battlefield' },
    { caption: 'A sarcophagus in the crypt where the soldiers rest' },
    { caption: 'The carved iconostasis glows in the dim church' },
  ],
};
