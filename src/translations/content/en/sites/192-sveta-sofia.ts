import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "Bulgaria's capital is named after this brick church, modest and older than almost everything around it. St. Sofia was built in the 6th century on top of still earlier churches, and below it is the necropolis of Serdica, with tombs painted with gardens of paradise. Its bell hangs from a tree. By the wall burns the flame of the Unknown Soldier, and in the little garden behind it Ivan Vazov rests under a big block of stone.",
    admission: 'Free (underground level: 6 leva, €3)',
    tips: "Go down to the underground level: most people don't know about it. St. Alexander Nevsky Cathedral is right across the square.",
  },
  content: {
    heroSubtitle: 'The church that named a capital',
    fullDescription:
      'It has no golden domes and no tall bell tower, and its bell hangs from a tree. St. Sofia can afford to be modest, because a whole city bears its name. Inside, the brick vaults are high and almost bare. But under the floor is another world: tombs, mosaics and traces of older churches. Go down with a quiet step: the people there have been asleep for a long time.',
    history: [
      {
        title: 'A church outside the walls',
        year: '4th century',
        text: 'Serdica buried its people outside the gates. Among the graves the Christians built a small church with a mosaic garden on the floor. It did not survive, but the place was not forgotten.',
      },
      {
        title: 'Bricks for centuries',
        year: '6th century',
        text: 'After several earlier churches a great basilica in the shape of a cross rose here. Its walls are so thick that later they would guard it better than any decree.',
      },
      {
        title: 'The name crosses the street',
        year: '14th century',
        text: 'More and more often people called the city after the church: Sofia. "Sredets" was gradually left to old charters. The name is Greek for "wisdom," which is a good start and a great obligation.',
      },
      {
        title: 'Two earthquakes decide',
        year: '19th century',
        text: 'The church was turned into a mosque, but strong earthquakes brought down the minaret. People abandoned the building. Later firemen watched from its roof for any smoke rising.',
      },
      {
        title: 'A flame by the wall',
        text: 'By the southern wall an eternal flame was lit for the Unknown Soldier. The two stone lions next to it keep quiet watch, even when the square is full.',
      },
    ],
    relatedPeople: [
      {
        role: 'Writer (1850–1921)',
        connection:
          'He is buried in the little garden behind the church. On his grave lies a big stone from Vitosha.',
      },
    ],
    nearbySites: [
      { name: 'The underground necropolis', distance: '0 m', description: 'Painted tombs below the altar' },
      {
        name: 'The Monument to the Unknown Soldier',
        distance: '20 m',
        description: 'Flame, lions and a little silence',
      },
    ],
    nearbyAttractions: [
      { distance: '200 m', description: 'The golden neighbor opposite' },
      { distance: '950 m', description: 'A church without corners' },
      { distance: '1 km', description: 'The city before its name' },
    ],
    restaurants: [
      {
        name: 'The Wisdom by the Portion Restaurant',
        distance: '300 m',
        description: 'Boiled veal and beet salad',
      },
      { name: 'Sredets and Sons Eatery', description: 'Meatball soup without politics' },
      { name: 'The Bell on a Branch Café', description: 'Hot chocolate with a view of the tree' },
      {
        name: "Under the Square's Chestnut Hotel",
        distance: '500 m',
        description: 'Thick walls and a kind porter',
      },
    ],
    mission: {
      title: "Mission: The City's Name",
      description: "Find out why the capital isn't called Sredets.",
      tasks: [
        { text: 'Find the tree the bell hangs from' },
        { text: 'Photograph the brick front' },
        { text: 'Find the stone lions by the eternal flame and stand quietly beside them for a while' },
        {
          text: 'Answer: what does "Sofia" mean in Greek?',
          quizQuestion: 'What does the Greek word "Sofia" mean?',
          quizAnswer: 'Wisdom',
          quizHint: 'It grows with age, but not in everybody.',
        },
      ],
      reward: { badge: 'Wise Brick', title: 'Godparent of the Capital' },
    },
    funFact:
      'Many people think that the city is named after Saint Sofia, the mother of three martyrs. But the church is dedicated to the Wisdom of God, that is, to a word and not to a woman.',
    quiz: { answers: ['Faith', 'Light', '', 'Hope'] },
  },
  gallery: [
    { caption: 'The brick basilica that gave Sofia its name' },
    { caption: 'A stone lion by the flame of the Unknown Soldier' },
    { caption: 'A stone tomb from the city of the dead below the church' },
  ],
};
