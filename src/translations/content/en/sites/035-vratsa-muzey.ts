import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'One hundred and sixty-five silver vessels came out of a garden in the village of Rogozen in the mid-1980s. Today the treasure is the pride of the museum in Vratsa: shallow bowls and jugs with goddesses, lions and the names of Thracian kings. Next to it is the find from the Mogilanska mound: a gold wreath and a silver greave with a face tattooed in stripes. Separate halls are devoted to Botev and his band.',
    admission: '6 leva (€3)',
    tips: 'Look at the greave from the side, then from the front: the face changes. The museum is in the center, and the Vratsata Gorge is about ten minutes away by car.',
  },
  content: {
    heroSubtitle: 'One hundred and sixty-five silver surprises',
    fullDescription:
      "The silver vessels of Rogozen belonged to kings, and they were found by a man who wanted to dig a trench for a pipe in his yard. Look at them slowly: lions run over them, goddesses drive winged horses, and from one inscription we know the ruler's name too. In the next hall waits a face like no other.",
    history: [
      {
        title: 'A queen departs with her chariot',
        year: '4th century BC',
        text: "In the Mogilanska mound noble people were buried with horses, weapons and jewelry. On a young woman's head they placed a wreath of thin gold leaves. The goldsmith made it so fine that it looks like a twig just broken off a bush.",
      },
      {
        title: 'The silver hides',
        text: 'Times grew dangerous, and near Rogozen someone buried a whole fortune: cups, jugs and shallow bowls. He arranged it, covered it and left. Why he never came back not even the best archaeologist knows.',
      },
      {
        title: 'The Apostle passes through',
        text: 'Vasil Levski gathered like-minded people in Vratsa and founded a secret committee. The meetings looked like ordinary visits, so that the neighbors would not ask. A few years later these parts would meet another rebel: Hristo Botev.',
      },
      {
        title: 'The garden in Rogozen',
        text: 'Ivan Dimitrov was digging in his yard when he came upon the first vessels. He reported them, the archaeologists widened the pit, and the count stopped at one hundred and sixty-five. About twenty kilograms of pure Thracian silver in all.',
      },
      {
        title: 'The face with the stripes',
        year: 'Today',
        text: 'The greave from the Mogilanska mound is famous all over the world. Half of the face on it is striped with gold, perhaps a tattoo. Stand before it and try to guess whether it is angry.',
      },
    ],
    relatedPeople: [
      {
        name: 'Ivan Dimitrov',
        role: 'Discoverer of the Rogozen Treasure (20th century)',
        connection: 'He found the vessels in his garden and did not hide them but showed them.',
      },
      {
        name: 'King Cotys I',
        role: 'Ruler of the Odrysians (4th century BC)',
        connection: 'His name is on several of the silver vessels.',
      },
    ],
    nearbySites: [
      { name: 'The Rogozen Treasure', distance: '0 m', description: 'Find the winged horse' },
      { name: 'The greave', description: 'A face with stripes and a stern look' },
    ],
    nearbyAttractions: [
      { distance: '2.7 km', description: 'A tall stream of water by the town' },
      { distance: '16 km', description: 'Ice in spring' },
      { distance: '8.2 km', description: "The last road of Botev's band" },
    ],
    restaurants: [
      { name: 'The Missing Silver Spoon Restaurant', description: 'The others are on the table' },
      {
        name: "Grandma's Phiale Eatery",
        description: 'Little banitsas (cheese pastries) of Vratsa, and milk',
      },
      { name: 'The Winged Horse Parks Here, café', description: 'A quick coffee by the center' },
      { name: 'The Bed of Cotys Hotel', distance: '500 m', description: 'Just as wide, at least' },
    ],
    mission: {
      title: 'Mission: A Find in the Garden',
      description: 'Read the stories hammered into silver.',
      tasks: [
        { text: 'Find an animal with wings on one of the vessels' },
        { text: 'Photograph the museum building' },
        { text: 'Stand before the greave and copy its expression' },
        {
          text: 'Answer: what metal are the Rogozen vessels made of?',
          quizQuestion: 'What metal is the Rogozen Treasure made of?',
          quizAnswer: 'Silver',
          quizHint: 'In competitions it stands for second place.',
        },
      ],
      reward: { badge: 'Silver Trail', title: 'Treasurer of Vratsa' },
    },
    funFact:
      'The Rogozen Treasure was discovered in two parts. First a man digging in his garden found sixty-five vessels, and then the archaeologists took out exactly one hundred more.',
    quiz: { answers: ['', 'Gold', 'Bronze', 'Lead'] },
  },
  gallery: [
    { caption: 'A silver jug from the Rogozen Treasure' },
    { caption: 'The gold wreath from the Mogilanska Mound' },
    { caption: 'A village house like the one in whose yard the silver lay' },
  ],
};
