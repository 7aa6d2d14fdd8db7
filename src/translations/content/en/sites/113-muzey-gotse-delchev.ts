import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Until 1951 Gotse Delchev was called Nevrokop, and the museum remembers the town by both its names. The story starts with Roman Nicopolis ad Nestum, whose ruins lie a few kilometers away, and runs on to the fairs, the crafts and the struggles for freedom at the end of the 19th century. The bells have a place of honor: by their sound shepherds knew their flock in the fog.',
    admission: '3 leva (€1.50)',
    tips: 'Go on to the ruins of Nicopolis ad Nestum near Garmen, ten minutes or so by car. From there the road leads to Leshten and Kovachevitsa.',
  },
  content: {
    heroSubtitle: 'A town of bells, fairs and two names',
    fullDescription:
      "A sheep with a good bell can surprise nobody. In the museum of Gotse Delchev you'll hear why shepherds matched the sounds like an orchestra, and see where the din of the famous Nevrokop Fair came from. Among the copper, the cloth and the photographs stand the people who wanted not only to trade but also to be free.",
    history: [
      {
        title: 'The city of victory on the Mesta',
        year: '2nd century',
        text: 'Emperor Trajan founded Nicopolis ad Nestum by the road to the Aegean. Inside the walls there were streets, baths and rich homes. The ruins are only a few kilometers away and still keep archaeologists busy.',
      },
      {
        title: 'You can hear the fair from afar',
        text: 'Merchants came to Nevrokop from distant towns. It smelled of leather, pepper and new knives, and bells were chosen by ear. The bell makers had a street of their own, and it rang from morning till night.',
      },
      {
        title: 'The teacher with the heavy bag',
        text: 'Gotse Delchev went from village to village, organized bands and talked people into getting ready. He was killed near the village of Banitsa shortly before the Ilinden Uprising. He was not born here, but decades later the town took his name.',
      },
      {
        title: 'The bells go quiet for a while',
        year: 'October 1912',
        text: 'The Balkan War brought freedom to Nevrokop. Rebels and soldiers came down its streets, and people met them with bread and flags.',
      },
      {
        title: 'A new name on the old map',
        text: 'Nevrokop became Gotse Delchev. Some old hands at the fair simply went on saying "I\'m in Nevrokop." In the museum they can show you why both answers are right.',
      },
    ],
    relatedPeople: [
      {
        role: 'Revolutionary (1872–1903)',
        quote: '"I understand the world solely as a field for cultural competition among the peoples."',
        connection: 'The town bears his name. He traveled these parts and prepared people for the struggle.',
      },
      {
        name: 'Emperor Trajan',
        role: 'Ruler of Rome (98–117)',
        connection: 'He founded the ancient city whose finds are in the museum.',
      },
    ],
    nearbySites: [
      { name: 'The room of bells', distance: '0 m', description: 'Guess which one is for the biggest sheep' },
      { name: 'The old town', distance: '200 m', description: "Craftsmen's streets and heavy doors" },
    ],
    nearbyAttractions: [
      { name: 'Nicopolis ad Nestum', distance: '9 km', description: 'A Roman city near Garmen' },
      { distance: '14 km', description: 'Stone houses with a view of Pirin' },
    ],
    restaurants: [
      { name: 'The Sheep Keeps the Beat, tavern', description: 'Baked beans and yogurt' },
      { name: 'The Bell Before the Soup Eatery', description: 'You ring and sit down' },
      { name: 'The Fair Is Over, pastry shop', description: 'Turkish delight, for comfort' },
      { name: 'Fog in C Major Guesthouse', distance: '350 m', description: 'You wake up to music' },
    ],
    mission: {
      title: 'Mission: A Flock in the Fog',
      description: 'Find the town with your ears before you look at it with your eyes.',
      tasks: [
        { text: 'Find the bells and choose the one you would hear from farthest away' },
        { text: 'Photograph the museum building' },
        { text: 'Find something you would have bought at the old fair' },
        {
          text: 'Answer: how does a shepherd know his flock in the fog?',
          quizQuestion: 'By what did shepherds know their flock in thick fog?',
          quizAnswer: 'Bells',
          quizHint: 'The smallest of them hang on Christmas sleighs too.',
        },
      ],
      reward: { badge: 'A Bell from Nevrokop', title: 'Master of the Soft Sound' },
    },
    funFact:
      'A good bell maker makes a whole orchestra. The shepherd shares out the voices among his flock and listens to it the way a captain listens to his engine.',
    quiz: { answers: ['Smell', 'Color', 'Light'] },
  },
  gallery: [
    { caption: 'Revival houses in the old town of Gotse Delchev' },
    { caption: 'Three bells with three voices: this is how a flock is tuned' },
    { caption: 'A flock in the morning mist, which the shepherd knows by ear' },
    { caption: 'The ruins of Roman Nicopolis ad Nestum near Garmen' },
  ],
};
