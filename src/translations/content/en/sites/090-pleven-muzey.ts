import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "The old barracks of Pleven have twenty-four halls, and all of northern Bulgaria fits into them, from mammoth teeth to the war. The halls about the siege of 1877, when Osman Pasha held the town for almost five months, are especially powerful. Beside the sabers and maps there are ordinary things too: letters, pipes, soldiers' jugs. The long corridor is a walk through ten thousand years.",
    admission: '6 leva (€3) / 3 leva (€1.50) pupils',
  },
  content: {
    heroSubtitle: 'Barracks captured by mammoths',
    fullDescription:
      'The building of the Pleven museum was put up for soldiers, and you can tell by the corridor: long, straight and ready for inspection. Now mammoth teeth, Roman mosaics, haiduk rifles and dowry chests are lined up along it. Twenty-four halls are a lot, and nobody expects you to remember them. Choose three things you would save in a flood, and look at them well.',
    history: [
      {
        title: 'Tusks by the Danube',
        year: 'Ice Age',
        text: "Mammoths grazed around Pleven as long as the climate let them. Then they left teeth as big as a giant's shoe. Children usually ask how they brushed them. The curators have no answer yet.",
      },
      {
        title: 'A comedy on the floor',
        year: '3rd century',
        text: "In the rich Roman city of Ulpia Oescus someone ordered a mosaic with a scene from a play. Menander's play is lost, so the little stones on the floor are one of the few things left of it.",
      },
      {
        title: 'Soldiers with brooms',
        year: 'The 1880s',
        text: 'After the Liberation, while the town was still telling stories about General Skobelev and his white horse, big barracks went up for the young Bulgarian army. They remember commands, boots and a corridor that smelled of beans. None of the soldiers of that time suspected that his bed would become a showcase.',
      },
      {
        title: 'Amateurs with shovels',
        text: 'Teachers and citizens founded an archaeological society. They dug by the old Roman road, drew, described and quarreled over every pottery handle. From their passion the museum grew.',
      },
      {
        title: 'A new posting',
        text: 'The museum settled in the barracks and for the first time arranged everything in one place. The weapons came back to the building, but no one hands them out anymore.',
      },
    ],
    relatedPeople: [
      {
        name: 'Anastas Hinov',
        role: 'Merchant and revolutionary (19th century)',
        connection: 'He was among the first whom Levski brought into the secret committee of Pleven in 1869.',
      },
      {
        name: 'Menander',
        role: 'Ancient Greek playwright (4th–3rd century BC)',
        connection: 'A scene from a lost comedy of his survived on the mosaic from Ulpia Oescus.',
      },
    ],
    nearbySites: [
      { name: 'The siege hall', distance: '0 m', description: 'Maps, sabers and a hungry town' },
      { name: 'The Oescus mosaic', description: 'A comedy told in little stones' },
    ],
    nearbyAttractions: [
      { distance: '750 m', description: 'A quiet church in memory of the soldiers' },
      { distance: '1.5 km', description: 'The battle that surrounds you' },
      { name: 'Kaylaka Park', distance: '4 km', description: 'Cliffs, lakes and cool shade' },
    ],
    restaurants: [
      { name: 'Reporting for Lunch Restaurant', description: 'Bean soup the way sergeants like it' },
      { name: 'The Mammoth Has Left, eatery', description: 'Wine stew and big portions' },
      { name: 'Home Leave Café', description: 'Coffee without evening roll call' },
      {
        name: 'The Twenty-Fifth Hall Hotel',
        distance: '450 m',
        description: 'The only one where sleeping is allowed',
      },
    ],
    mission: {
      title: 'Mission: Three Things from One Corridor',
      description: 'Choose what you would save from ten thousand years.',
      tasks: [
        { text: 'Find a mammoth tooth and compare it with your palm through the glass' },
        { text: 'Photograph the museum building from outside' },
        { text: 'Choose three exhibits and explain why you would save them' },
        {
          text: 'Answer: for whom was the building put up?',
          quizQuestion: 'What was the museum building before it became a museum?',
          quizAnswer: 'Barracks',
          quizHint: 'There soldiers sleep, learn and scrub the floor.',
        },
      ],
      reward: { badge: 'Chronicler of Pleven', title: 'Private of the Museum' },
    },
    funFact:
      "The mosaic from Ulpia Oescus shows a scene from a play whose text is lost. It's like keeping the poster of a film that nobody can watch anymore.",
    quiz: { answers: ['A hospital', '', 'A station', 'A school'] },
  },
  gallery: [
    { caption: 'The old barracks, now the museum of Pleven' },
    { caption: 'Columns as in the rich Roman city of Ulpia Oescus' },
    { caption: 'Roman coins from the cities along the Danube' },
  ],
};
