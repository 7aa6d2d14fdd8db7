import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Emperor Trajan founded Nicopolis ad Istrum after his victories over the Dacians and called it "the city of victory by the Danube." The streets cross at right angles, and the slabs still show the ruts of cartwheels. The square, a small theater, inscriptions to emperors and even stone aqueducts have survived. In the 4th century the Gothic bishop Wulfila lived nearby, the man who translated the Bible into Gothic.',
    admission: '4 leva (€2)',
    tips: "The city is about 20 km north of Veliko Tarnovo, near Nikyup. There's no shade, so come early and walk around with a map in your hand.",
  },
  content: {
    heroSubtitle: 'A city on the Danube without a drop of Danube',
    fullDescription:
      'The name promises a city by the Danube, but the river is over 40 kilometers away. The Romans clearly thought big. Then again, the streets are as straight as a ruler, the water came from dozens of kilometers away, and the square has room for all the gossip of the province. Set out along the slabs and look for grooves: carts ran along them eighteen centuries ago.',
    history: [
      {
        title: 'A prize for victory',
        year: 'Early 2nd century',
        text: 'Emperor Trajan crushed the Dacians and founded a city at an important crossroads so that no one should forget it. He called it Nicopolis, the city of Nike, goddess of victory. She, unlike the Danube, is everywhere.',
      },
      {
        title: 'A square for everything',
        year: '2nd–3rd century',
        text: 'Here people went to court, traded, praised the emperor and inquired who was marrying whom. By the square there is a small covered theater. The building bills were paid by rich citizens, who made sure that everybody knew it.',
      },
      {
        title: 'The bishop with new letters',
        year: '4th century',
        text: 'Goths led by Wulfila settled near the city. To translate the Bible, he first invented an alphabet, because Gothic had none. He left out the books about wars: according to one ancient historian, the Goths fought quite enough without them.',
      },
      {
        title: 'The Huns at the gate',
        text: "Attila's horsemen laid waste the cities of the lower Danube, and Nicopolis never recovered. Later a small fortress rose beside the ruins. Grass began to cover the old square.",
      },
      {
        title: 'A traveler with a notebook',
        year: '19th century',
        text: "Felix Kanitz, born in Budapest, passed through Nikyup, drew the ruins and read the inscriptions. After him came the archaeologists. Today there are slabs where you can make out the emperors' names yourself.",
      },
    ],
    relatedPeople: [
      {
        name: 'Emperor Trajan',
        role: 'Roman ruler (53–117)',
        connection: 'He founded the city after his victory over the Dacians.',
      },
      {
        name: 'Wulfila',
        role: 'Gothic bishop and translator (4th century)',
        connection: 'He lived nearby and created an alphabet for his people.',
      },
      {
        name: 'Felix Kanitz',
        role: 'Traveler and scholar (1829–1904)',
        connection: 'He described the ruins and showed them to European readers.',
      },
    ],
    nearbySites: [
      { name: 'The agora', distance: '0 m', description: 'The main square, no longer with lines' },
      { name: 'The odeon', distance: '50 m', description: 'A small theater for big conversations' },
    ],
    nearbyAttractions: [
      { distance: '19 km', description: 'High gates and painted ceilings' },
      { distance: '20 km', description: 'The next capital in the valley' },
      { name: 'The spring at Musina', distance: '22 km', description: "Where the city's water set out from" },
    ],
    restaurants: [
      { name: 'Nike Beats Hunger, eatery', description: 'A big helping for a small triumph' },
      { name: 'The Cart Went Straight On, tavern', description: 'Chicken with rice by the old road' },
      { name: 'The Aqueduct with a Straw Lemonade Bar', description: 'Cold water with lemon and mint' },
      {
        name: 'Danube Some Other Time Guesthouse',
        distance: '3 km',
        description: 'Storks instead of a river',
      },
    ],
    mission: {
      title: 'Mission: Postman in Nicopolis',
      description: 'Take the news to the square without mixing up the straight streets.',
      tasks: [
        { text: 'Set out along a street and find a wheel rut in the slabs' },
        { text: 'Photograph columns or an inscription in the square' },
        { text: 'Read aloud one name carved in stone, even if only half of it is left' },
        {
          text: 'Answer: which river is the Ister?',
          quizQuestion: 'Which great river hides in the name "ad Istrum"?',
          quizAnswer: 'The Danube',
          quizHint: 'Vidin and Ruse stand on its bank.',
        },
      ],
      reward: { badge: 'Straight Street', title: 'Citizen of Nike' },
    },
    funFact:
      "Wulfila's alphabet was created about five centuries before the Glagolitic. Letters clearly do well in this soil.",
    quiz: { answers: ['The Rhine', 'The Maritsa', '', 'The Nile'] },
  },
  gallery: [
    { caption: 'The square of Nicopolis ad Istrum at dusk' },
    { caption: 'Carts like this one left ruts in the Roman slabs' },
    { caption: 'The stone seats of the small theater by the square' },
    { caption: 'Coins from the market of the city named after victory' },
  ],
};
