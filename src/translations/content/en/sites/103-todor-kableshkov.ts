import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'On 20 April 1876 a letter sealed with blood set out from Koprivshtitsa, and with it the April Uprising began. Todor Kableshkov wrote it at twenty-five, and the home he grew up in is one of the finest houses in town. The rounded veranda, the symmetrical salon and the carved ceilings are from 1845. The weapons and documents in the showcases remind you that he left all this beauty of his own free will.',
    admission: '6 leva (€3)',
    tips: 'Read the copy of the Bloody Letter aloud. Then cross the First Shot Bridge, a few minutes from the house.',
  },
  content: {
    heroSubtitle: 'The home where an April began',
    fullDescription:
      "Todor Kableshkov's house is one of the loveliest in Koprivshtitsa: a curved front, round rooms, carved ceilings. In such a home a man could live in peace. But its young owner chose otherwise, and on 20 April 1876 history set out from this gate. Inside you'll see both his worlds, the salon and the weapons.",
    history: [
      {
        title: 'A house for a rich merchant',
        text: 'The home was built by a master who had seen Plovdiv and was not afraid of rounded lines. The Kableshkovs were well-off, traded and sent their children to good schools. In 1851 Todor was born into the family.',
      },
      {
        year: '20 April 1876',
        text: "Ottoman policemen came to arrest Kableshkov. He and his comrades did not wait for the first of May but attacked the konak (the governor's seat) and freed the town. Bells rang, people embraced on the bridges, and a rider was already carrying the news to Panagyurishte.",
      },
      {
        title: 'A few days of freedom',
        year: 'April–May 1876',
        text: 'Koprivshtitsa governed itself and guarded itself. When the army came near, the town was saved from complete ruin by a large ransom. Kableshkov withdrew into the mountains, was captured and died a prisoner in Gabrovo.',
      },
      {
        title: 'The table stays laid',
        text: 'The home was restored and opened to visitors. Downstairs tells of the uprising, upstairs of the life before it. Upstairs is the sadder part: everything is laid out as if the owners would be back for dinner.',
      },
      {
        title: 'Get lost for an hour',
        year: 'Today',
        text: 'All of old Koprivshtitsa is protected. Blue, red and yellow houses, stone fountains and gates behind which people still live. Leave the car, put on comfortable shoes and set off without a map.',
      },
    ],
    relatedPeople: [
      {
        role: 'Revolutionary (1851–1876)',
        quote: '"Follow our example in Panagyurishte too."',
        connection:
          'He was born in this house. The words are from the letter with which he announced that the uprising had begun.',
      },
      {
        role: 'Revolutionary (1843–1876)',
        quote: '"In the tyrant\'s heart I have opened so cruel a wound that it will never heal."',
        connection:
          "He was from Koprivshtitsa too. He received Kableshkov's letter in Panagyurishte and raised the town within the hour.",
      },
      {
        name: 'Nayden Popstoyanov',
        role: 'Teacher and companion of Kableshkov',
        connection:
          'He was among the leaders of rebel Koprivshtitsa and set off across the Balkan Mountains with Kableshkov.',
      },
    ],
    nearbyAttractions: [
      {
        name: 'First Shot Bridge',
        distance: '600 m',
        description: 'A small stone bridge with a great memory',
      },
      { distance: '100 m', description: 'More house museums a few minutes away on foot' },
      {
        name: "Dimcho Debelyanov's House",
        distance: '300 m',
        description: "The poet's home and its quiet yard",
      },
    ],
    restaurants: [
      {
        name: 'The Cobblestone and a Half Tavern',
        description: 'Kachamak (cornmeal mush) with white cheese and butter',
      },
      { name: 'The Second Rooster Eatery', description: 'The first is always late' },
      { name: 'The Warm Sock Pastry Shop', description: 'Cocoa after a walk in the snow' },
      {
        name: 'The Gate with Character Guesthouse',
        distance: '250 m',
        description: 'It opens at the third try',
      },
      {
        name: 'The Eight Round Windows Hotel',
        distance: '400 m',
        description: 'Count them before you fall asleep',
      },
    ],
    mission: {
      title: 'Mission: The News to Panagyurishte',
      description: "Follow the letter that can't wait.",
      tasks: [
        { text: 'Enter the house and find the room with the weapons' },
        { text: 'Photograph the curved front of the Kableshkov House' },
        { text: 'Walk to the First Shot Bridge and cross it' },
        {
          text: "Answer: what is Kableshkov's letter called?",
          quizQuestion: 'What is the letter called with which Kableshkov told Panagyurishte of the uprising?',
          quizAnswer: '"The Bloody Letter"',
          quizHint: 'The name comes from the mark it was sealed with.',
        },
      ],
      reward: { badge: 'The Courier of April' },
    },
    funFact:
      'Before the uprising Kableshkov worked on the railway as a telegraph operator. The man who raised Koprivshtitsa knew very well what fast news is worth.',
    quiz: { answers: ['"The Secret Letter"', '', '"The Last Letter"', '"The Fiery Letter"'] },
  },
  gallery: [
    { caption: 'The house of Todor Kableshkov in Koprivshtitsa' },
    { caption: 'A carved sun above the guest room' },
    { caption: 'A stone bridge like the one of the first shot' },
  ],
};
