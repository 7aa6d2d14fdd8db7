import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "The Byzantine emperor Basil II barely escaped from this pass on 17 August 986, beaten by Samuil's army. The fortress above it, called Stenos, had guarded the border between Thrace and Illyricum since Roman times. What remains are thick walls of stone and brick, an entrance and overgrown towers. The highway passes quite close, but up there you hear only the forest.",
    workingHours: 'Open all year',
    admission: 'Free',
  },
  content: {
    heroSubtitle: 'The pass that frightened an emperor',
    fullDescription:
      "The highway passes the Gate of Trajan in a minute, while armies once lost days, horses and self-confidence here. The fortress is hidden in the forest a little above the road: thick walls of brick and stone, an overgrown gate, a few steps. It's so quiet around that it's hard to imagine a whole imperial army in panic. Then the wind blows, and it gets easier.",
    history: [
      {
        title: 'A gate between two worlds',
        year: '4th–6th century',
        text: 'The Romans put a fortress where the mountains close in. On one side is Thrace, on the other the road to Sofia and the West. For water they went down an underground tunnel, sixty paces long, to a hidden spring.',
      },
      {
        title: "A road with an emperor's name",
        year: 'The Middle Ages',
        text: 'No one is sure that Trajan ever set foot right here, but his name sounded good and stayed. People forgot the emperor long ago, and the gate still counts as his.',
      },
      {
        title: 'A night of confusion',
        year: '16 August 986',
        text: 'Basil II failed to take Sofia and turned back. In the camp at night a falling star frightened the soldiers. The chronicle says that it blazed above them and went out beside the tents.',
      },
      {
        title: 'Samuil waits in the pass',
        year: '17 August 986',
        text: 'In the narrow place the Bulgarians attacked from both sides. The cavalry could not turn, the baggage train blocked the road, and the emperor escaped with a few men. Young Basil would remember this day all his life and take his revenge twenty-eight years later.',
      },
      {
        title: 'Knights in the forest',
        text: 'Crusaders on their way to Jerusalem came through the same pass and had their troubles too. The road was closed to them with trees and sentries.',
      },
    ],
    relatedPeople: [
      {
        name: 'Samuil',
        role: 'Bulgarian ruler († 1014)',
        connection: 'He led the army that beat the Byzantines in the pass.',
      },
      {
        name: 'Basil II',
        role: 'Byzantine emperor (958–1025)',
        connection:
          'He survived the battle with a lot of luck. Then he spent half his life at war with Samuil.',
      },
      {
        name: 'Leo the Deacon',
        role: 'Byzantine chronicler (10th century)',
        connection: 'He was in the beaten army and tells of its flight like a man still out of breath.',
      },
    ],
    nearbySites: [
      { name: 'Stenos Fortress', distance: '0 m', description: 'Walls of brick and stone among the trees' },
      {
        name: 'The gate to the road',
        distance: '50 m',
        description: 'A place for customs men in thick cloaks',
      },
    ],
    nearbyAttractions: [
      { distance: '27 km', description: 'Brick arches above the Maritsa valley' },
      { distance: '16 km', description: 'The home of a man who loved the land' },
      { name: 'Kostenets Waterfall', distance: '23 km', description: 'Cold water and shade in Rila' },
    ],
    restaurants: [
      {
        name: 'The Highway without an Exit Eatery',
        distance: '4 km',
        description: "Soup for people who don't hurry",
      },
      {
        name: 'Samuil Paid the Bill, tavern',
        distance: '8 km',
        description: 'Roast lamb for a whole company',
      },
      { name: 'The Empire on a Break Café', description: 'Coffee and water before the last bend' },
      { name: "The Chronicler's Quilt Hotel", description: 'Thick walls between you and the trucks' },
    ],
    mission: {
      title: 'Mission: Ambush in the Forest',
      description: 'Find out why a small gorge can beat a big army.',
      tasks: [
        { text: 'Reach the fortress and find the thickest wall' },
        { text: 'Photograph the fortress walls' },
        { text: 'Look around and show from where you would guard the pass' },
        {
          text: 'Answer: which ruler beat the Byzantines here?',
          quizQuestion: 'Which Bulgarian ruler beat the Byzantines in the pass in 986?',
          quizHint: 'A fortress near Petrich bears his name too.',
        },
      ],
      reward: { title: 'Sentinel of the Pass' },
    },
    funFact:
      'After the battle a poet in Constantinople wrote a poem out of sheer bewilderment: how could Bulgarian arrows get the better of Roman spears?',
    quiz: { answers: ['Krum', 'Kaloyan', 'Boris'] },
  },
  gallery: [
    { caption: 'The remains of the Gate of Trajan in the mountain pass' },
    { caption: 'A helmet of the kind warriors wore in the Middle Ages' },
    { caption: 'The wooded pass where armies lost their way' },
  ],
};
