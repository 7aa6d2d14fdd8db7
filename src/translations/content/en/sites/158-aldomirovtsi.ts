import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "Near Slivnitsa, in Aldomirovtsi, stands the small stone monument with which the Bulgarian tradition of remembering soldiers by name began. It's dedicated to those who fell in the Serbo-Bulgarian War of 1885, which a young army without senior officers won in two weeks. All around are the hills where the war was decided in fog and cold.",
    workingHours: 'Open all year',
    admission: 'Free',
    tips: 'See it together with the memorial near Slivnitsa, a few kilometers away. Tell the children why this war is remembered as the war of the captains against the generals.',
  },
  content: {
    heroSubtitle: 'The stone that started a custom',
    fullDescription:
      "The monument in Aldomirovtsi isn't tall and doesn't try to impress you. It was raised for soldiers who fell in November 1885 on the hills near Slivnitsa. Later almost every Bulgarian village would have its own stone with names. The tradition begins here, in a place that many people see only through a train window. Get off and read.",
    history: [
      {
        title: 'The Unification asks a question',
        year: '6 September 1885',
        text: 'The Principality of Bulgaria and Eastern Rumelia declared themselves one state. The army hurried to the Turkish border, because it expected a fight in the south. The attack came from the other side.',
      },
      {
        title: 'The road is long, the boots are torn',
        year: 'November 1885',
        text: 'King Milan of Serbia declared war. Bulgarian soldiers crossed the country on foot and by train. Some rode two to a horse to reach Slivnitsa in time.',
      },
      {
        title: 'Three days in the fog',
        year: '5–7 November 1885',
        text: 'The Battle of Slivnitsa stopped the advance. Young Bulgarian captains led regiments, because there were hardly any senior officers. The victory saved the Unification, but many families waited in vain.',
      },
      {
        title: 'A stone for the names',
        year: 'After the war',
        text: 'People from Preslav, led by Captain Dikov, raised a stone pyramid on Mramora Hill and carved the names of their fallen comrades on it. Bulgarians and Serbs rest beneath it together.',
      },
    ],
    relatedPeople: [
      {
        name: 'Captain Atanas Benderev',
        role: 'Officer (1859–1946)',
        connection: 'He commanded the right wing in the Battle of Slivnitsa.',
      },
      {
        name: 'Prince Alexander I',
        role: 'Bulgarian ruler (1857–1893)',
        connection: 'He led the army in 1885 and was with the soldiers at Slivnitsa.',
      },
    ],
    nearbySites: [
      { name: 'Aldomirovtsi Marsh', distance: '2 km', description: 'Reeds, birds and a wide sky' },
      {
        name: 'Aldomirovtsi Station',
        distance: '1 km',
        description: 'The trains between Sofia and Dragoman',
      },
    ],
    nearbyAttractions: [
      { distance: '36 km', description: 'A river that went through rock' },
      { distance: '37 km', description: "Miners' galleries under the ground" },
      { name: 'The memorial near Slivnitsa', distance: '6 km', description: 'The hill of the great battle' },
    ],
    restaurants: [
      { name: 'The Hot Soup by the Line Eatery', description: 'Beans, lentils and fresh bread' },
      { name: 'The Dragoman Wind Grill', description: 'Meatballs and salad' },
      { name: 'The Next Train Café', description: 'Tea by the window' },
      {
        name: 'The Morning in the Reeds Guesthouse',
        distance: '3 km',
        description: 'Quiet rooms near the marsh',
      },
    ],
    mission: {
      title: 'Mission: The Names in the Stone',
      description: 'Stop where others only pass.',
      tasks: [
        { text: 'Stand before the monument and read the inscription to the end' },
        { text: 'Photograph the monument' },
        { text: 'Ask your family whether their home village has a monument with names' },
        {
          text: 'Answer: near which town was the decisive battle?',
          quizQuestion: 'Near which present-day town was the decisive battle of November 1885?',
          quizAnswer: 'Slivnitsa',
          quizHint: 'Its name sounds like sliva (plum), a fruit that goes into compote.',
        },
      ],
      reward: { badge: 'Memory of Slivnitsa', title: "Keeper of the Soldier's Name" },
    },
    funFact:
      "The war of 1885 was over in two weeks. It's called the war of the captains against the generals: that's how young the men who led the Bulgarian army were.",
  },
  gallery: [
    { caption: 'A soldier at daybreak: the stone is there for men like him' },
    { caption: 'A drum from the days of the Serbo-Bulgarian War' },
    { caption: 'Reeds and lilies in the nearby Aldomirovtsi marsh' },
  ],
};
