import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "The three-story tower of Cherven has stood almost untouched since the 14th century, and other Bulgarian towers were restored by its example. The fortress takes up a rock with the Cherni Lom winding around it, and it was a rich town with a metropolitan, smithies and stone streets. After 1388 life slowly moved down to today's village. The climb up the steps is long, but every rest has a new view.",
    workingHours: '09:00–18:00 (April–October)',
    admission: '4 leva (€2)',
    tips: "Bring water and a hat: there's no shade at the top. Together with Ivanovo and Basarbovo it makes a wonderful day along the Rusenski Lom valley.",
  },
  content: {
    heroSubtitle: 'A town of stone above the bends of the Lom',
    fullDescription:
      'There are many steps to Cherven, and each has its own opinion of how fit you are. But at the top a whole town without roofs is waiting: streets as wide as a loaded donkey, the foundations of churches, a palace and one tower, the only one that refused to fall. Below the rock the Cherni Lom takes bend after bend. You see why boyars and bishops chose to live high up, and why their water was so precious.',
    history: [
      {
        title: 'The first guard',
        year: '6th century',
        text: 'The Byzantines put a fort on the rock to guard the road to the Danube. Later they abandoned it. But the place had been noted: an abyss on every side and only one convenient way in.',
      },
      {
        title: 'A town on two levels',
        year: '13th–14th century',
        text: 'At the top lived the boyars and the clergy, down by the river the craftsmen. They smelted iron in their furnaces. The story goes that at night the sky above them glowed red from afar, and that is how the town got its name: cherven means red.',
      },
      {
        title: 'The secret way to the water',
        year: '14th century',
        text: 'The defenders cut a staircase into the rock, down to the river. During a siege the carriers moved in the dark with their buckets and prayed not to slip. Whoever held the well held the town.',
      },
      {
        title: 'The end of a boyar town',
        text: "Ali Pasha's troops took the fortress. The town lived on for a while, then people moved down to the lower village and took its name with them.",
      },
      {
        title: 'The tower that teaches other towers',
        text: "When Tarnovo decided to restore Baldwin's Tower, the architects came here to see what a real one looks like. They measured, drew and left reassured.",
      },
    ],
    relatedPeople: [
      {
        name: 'Vasil Zlatarski',
        role: 'Historian (1866–1935)',
        connection:
          'He led some of the first digs at Cherven and brought the forgotten town back into the textbooks.',
      },
      {
        name: 'Ali Pasha',
        role: 'Ottoman commander (14th century)',
        connection: 'His campaign of 1388 cut short the life of the boyar town.',
      },
    ],
    nearbySites: [
      { name: 'The three-story tower', distance: '0 m', description: 'The only one left almost whole' },
      { name: 'The passage to the water', distance: '100 m', description: 'Steps cut for thirsty people' },
    ],
    nearbyAttractions: [
      { distance: '11 km', description: 'Saints painted in the rock above the river' },
      { distance: '22 km', description: 'A working monastery in a cave near Ruse' },
      {
        name: 'Rusenski Lom Nature Park',
        distance: '1 km',
        description: 'A canyon with eagles, tortoises and silence',
      },
    ],
    restaurants: [
      {
        name: 'The Boyar Comes Down for Lunch, eatery',
        description: 'Kavarma (meat and onion stew) and flatbread at the foot of the rock',
      },
      {
        name: 'The Donkey at the Bend Tavern',
        distance: '1.5 km',
        description: 'Helpings for those who made it up',
      },
      {
        name: 'The Hundred Steps Later Teahouse',
        description: 'Cold ayran (salted yogurt drink) and a chair in the shade',
      },
      { name: 'The Red Roof Tile Guesthouse', description: 'A little yard with a view of the rock' },
    ],
    mission: {
      title: 'Mission: Boyar for a Day',
      description: 'Take the fortress with nothing but water, a hat and patience.',
      tasks: [
        { text: 'Climb to the fortress and find the narrowest street' },
        { text: 'Photograph the three-story tower' },
        { text: 'Stand by the tower and count how many bends of the river you can see' },
        {
          text: 'Answer: which river winds around the rock?',
          quizQuestion: 'What is the river that winds around the rock of Cherven called?',
          quizAnswer: 'The Cherni Lom',
          quizHint: 'The first word means black, the second is Bulgarian for a crowbar.',
        },
      ],
      reward: { title: 'Boyar of the Lom Valley' },
    },
    funFact:
      'The name Cherven passed first from the fortress to the village, then to a whole diocese. Long after the town was deserted, the Metropolitan of Ruse went on signing himself "of Dorostol and Cherven."',
    quiz: { answers: ['The Yantra', 'The Iskar', 'The Tundzha'] },
  },
  gallery: [
    { caption: 'The tower of Cherven, the only one that refused to fall' },
    { caption: "The foundations of one of the fortress's many churches" },
    { caption: 'A clay pitcher: in a siege, water cost more than wine' },
  ],
};
