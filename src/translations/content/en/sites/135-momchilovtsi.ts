import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Momchilovtsi built its Church of Sts. Constantine and Helena in the first half of the 19th century, when the whole village carried stones on its back. Inside it is warmed by icons painted for people who spent half the year with their sheep. The village lies high in the Rhodopes, sunny and famous for its centenarians, and the benches in front of the church are seldom empty.',
    admission: 'Free',
    tips: "If it is closed, knock on the gate next door or ask at the town hall. Try the yogurt: it's the pride of the village.",
  },
  content: {
    heroSubtitle: 'A church on the sunny side of the hill',
    fullDescription:
      'Momchilovtsi faces south and gets so much sun that even the cats choose their walls. In the middle stands the Church of Sts. Constantine and Helena, built by people who carried stones on their backs after work. Outside it is calm, inside it glows with icons. On the bench some grandmother will ask whose child you are. The answer matters, because here they remember nine generations back.',
    history: [
      {
        title: 'A village far from the road',
        year: '17th–18th century',
        text: 'People settled high up, where it is hard to find you and harder still to make you leave. The houses cling to the hill and the flocks to the ridge.',
      },
      {
        title: 'Stones after supper',
        year: 'First half of the 19th century',
        text: 'The village decided to have a church of its own. The men carried stones, the women sand and water. They sank the church low into the ground: the story goes that it was not allowed to be taller than a man on horseback.',
      },
      {
        title: 'Saints for mountain people',
        year: '19th century',
        text: 'Constantine and Helena stand with the cross between them, regal and a little serious. Close by is St. Modestus, a rare guest in Bulgarian churches. He protects shepherds, so he was painted together with sheep.',
      },
      {
        title: 'The name reaches China',
        year: '21st century',
        text: 'In distant China they began to sell yogurt with the name of Momchilovtsi on it. Since then people with cameras have been coming up to the village to see where it comes from.',
      },
    ],
    relatedPeople: [
      {
        name: 'The centenarians of Momchilovtsi',
        role: 'People with many birthdays',
        connection:
          'The village is famous for long lives. Ask them for the secret, and each will tell you a different one.',
      },
    ],
    nearbySites: [
      {
        name: 'The icon of St. Modestus',
        distance: '0 m',
        description: 'The protector of flocks, painted with sheep',
      },
      {
        name: 'The ethnographic collection',
        distance: '200 m',
        description: 'Cradles, blankets and kitchen secrets',
      },
    ],
    nearbyAttractions: [
      { distance: '6.4 km', description: 'Here the night is working hours' },
      { distance: '11 km', description: 'A tower above the pine forest' },
      { distance: '14 km', description: 'A cave without muddy pants' },
    ],
    restaurants: [
      {
        name: 'Whose Child Are You, eatery',
        distance: '150 m',
        description: 'Yogurt in a bowl, with the spoon standing up in it',
      },
      { name: 'The Ninth Generation Tavern', description: 'Spit-roast lamb and beans for a whole clan' },
      {
        name: 'The Cat in the Sun Pastry Shop',
        description: 'Banitsa (cheese pastry) with milk, and blueberry jam',
      },
      {
        name: 'The Sun till Five to Six Guesthouse',
        distance: '300 m',
        description: 'A south-facing balcony and a heavy blanket',
      },
    ],
    mission: {
      title: 'Mission: Whose Child Are You',
      description: "They'll ask whose child you are. Have an answer ready.",
      tasks: [
        { text: 'Greet someone and find out the best place for a sunset' },
        { text: 'Photograph the church from outside' },
        { text: 'Find the icon of Constantine and Helena and see what they hold between them' },
        {
          text: 'Answer: which dairy product is the village famous for?',
          quizQuestion: 'Which dairy product is Momchilovtsi famous for?',
          quizAnswer: 'Yogurt',
          quizHint: "It goes thick if you leave it in the warm and don't stir.",
        },
      ],
      reward: { badge: 'Friend of Momchilovtsi', title: 'Stranger on the Bench' },
    },
    funFact:
      'Many people in China know Momchilovtsi without ever having heard of neighboring Smolyan. They meet it at breakfast, not in the atlas.',
    quiz: { answers: ['Butter', '', "Sheep's cheese", 'Curd cheese'] },
  },
  gallery: [
    { caption: 'The Church of Sts. Constantine and Helena in Momchilovtsi' },
    { caption: 'The wooden iconostasis that warms the quiet church' },
    { caption: 'Houses holding on tight to the sunny Rhodope slope' },
    { caption: 'A festive costume from the village collection' },
  ],
};
