import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: "The capital's other hill",
    fullDescription:
      "Everybody climbs Tsarevets, and Trapezitsa stands opposite and chuckles. There's no line here. There are paths, walls and the foundations of so many churches that on Sundays it must have been hard to choose. From here you see the palace as the neighbors saw it: enviably close.",
    history: [
      {
        title: 'The hill fills with houses',
        year: '12th century',
        text: 'When Tarnovo became the capital, the hill was covered with houses, workshops and churches. The Yantra runs around it on three sides and did the work of a moat.',
      },
      {
        title: 'The saint travels',
        text: 'Tsar Asen I brought the relics of John of Rila from Sredets and laid them in a church on Trapezitsa. The hermit who had fled from noise in his lifetime spent almost three centuries in the middle of the capital.',
      },
      {
        title: 'Wall to wall',
        year: '13th–14th century',
        text: 'Archaeologists have found about twenty churches here, most of them tiny and painted. For a long time they were taken for the chapels of boyars with large courtyards. The latest digs show something else: crowded streets, workshops and a church for every neighborhood.',
      },
      {
        title: 'The last summer',
        text: 'The Ottoman army took the capital after a three-month siege. The houses on the hill emptied, and their stones went down into the new buildings of the quarter below.',
      },
      {
        title: 'Spades against bushes',
        year: '20th–21st century',
        text: 'The first digs were soon after the Liberation, and the latest are not over yet. Jewelry, keys, seals and pots keep coming out. The next find may be a few inches below the path, so stay on it.',
      },
    ],
    relatedPeople: [
      {
        name: 'Saint John of Rila',
        role: 'Hermit and saint (c. 876–946)',
        connection: 'His relics rested on Trapezitsa before they set out for Rila again in 1469.',
      },
      {
        name: 'Tsar Ivan Asen I',
        role: 'Ruler of Bulgaria (reigned 1189–1196)',
        connection:
          'The rise of the new capital began with him. He brought the relics of the saint of Rila here.',
      },
    ],
    nearbySites: [
      {
        name: 'The foundations of the little churches',
        distance: '0 m',
        description: 'Count them, if you have the patience',
      },
      {
        name: 'The Asen Quarter',
        distance: '400 m',
        description: 'The river, the bridge and the old churches below',
      },
    ],
    nearbyAttractions: [
      { distance: '700 m', description: 'The next hill, not on speaking terms for 800 years' },
      { description: 'Go down to the chronicles in stone' },
      { distance: '1 km', description: 'There the state begins again' },
    ],
    restaurants: [
      { name: 'The Boyar on a Three-Legged Stool Tavern', description: 'A low table and high helpings' },
      { name: 'Pricier Over There Eatery', description: 'Homemade beans with a view of the palace' },
      { name: "The Tsar's Neighbor Café", description: 'Coffee and gossip from the 13th century' },
      {
        name: 'The Hill on the Left Guesthouse',
        distance: '450 m',
        description: 'In the evening you watch floodlit Tsarevets from your bed',
      },
    ],
    mission: {
      title: 'Mission: An Invitation to the Table',
      description: "Find where the tsar's neighbors lived and what they saw from their yards.",
      tasks: [
        { text: 'Find the foundations of two churches and compare which is bigger' },
        { text: 'Photograph Tsarevets from Trapezitsa' },
        { text: 'Make up a name for a boyar family and a coat of arms with an animal that lives nearby' },
        {
          text: 'Answer: which word do you hear in the name?',
          quizQuestion: 'Which old word for a table laid with food do you hear in the name Trapezitsa?',
          quizAnswer: 'Trapeza',
          quizHint: 'It starts like "trap," and people have dinner at it.',
        },
      ],
      reward: { badge: 'Neighbor of the Palace', title: 'Boyar from the Other Hill' },
    },
    funFact:
      'Nobody is sure where the name comes from. Some derive it from trapeza, a table, because the hill is flat on top, others from trap, the word for a pit. The hill is no help.',
    quiz: { answers: ['Trapets', 'Trap', 'Tropot'] },
  },
  gallery: [
    { caption: 'The fortress of Trapezitsa on the hill opposite Tsarevets' },
    { caption: 'The foundations of one of the many churches on the hill' },
    { caption: 'The hermit saint whose relics were kept on the hill' },
  ],
};
