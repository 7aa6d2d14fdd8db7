import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'You know Shiroka Laka by two things: the humpbacked little bridges over the river and the gaidas (bagpipes) you hear from the school. Folk singers and players from all over the country train here. The houses have whitewashed walls, black beams and heavy gates, and the Church of the Dormition was built in 1834 in only thirty-eight days. On the first Sunday in March the kukeri (masked men with bells) chase the winter away.',
    workingHours: 'Open all year',
    admission: 'Free',
    tips: 'Cross all the bridges and drop into the church. Look for local beans, Mursala mountain tea and home-made preserves.',
  },
  content: {
    heroSubtitle: 'A village with a gaida for a clock',
    fullDescription:
      "Shiroka Laka does have straight streets, but they aren't long. The houses climb both banks, black beams and white walls, and between them the stone bridges arch their backs as if the river had taken the builders by surprise. From the music school comes the sound of a gaida, a wrong note, laughter and the gaida again. Come with time to waste: the village walks slowly and will wait for you.",
    history: [
      {
        title: 'Fugitives in the folds of the mountain',
        year: '17th century',
        text: 'People from other parts of the Rhodopes were looking for a place that is hard to find. The valley is narrow, the river gave them water and the rocks gave stone for the first houses. Only horizon was in short supply, so they built upward.',
      },
      {
        title: 'Houses that look two ways',
        text: 'The locals kept big flocks and came home with money from distant markets. They built houses with thick walls, built-in cupboards and hiding places. From the veranda the master could see both the sheep and the woman next door.',
      },
      {
        title: 'Thirty-eight days',
        text: 'At last the sultan allowed it, and the whole village set to work. In less than six weeks the Church of the Dormition was ready. The story goes that the stones traveled two kilometers from hand to hand.',
      },
      {
        title: 'The first pupils with gaidas',
        year: 'The 1970s',
        text: 'A school for folk songs and instruments opened. Children from all over the country board here and practice until the neighbors know the tune by heart.',
      },
      {
        title: 'Bells on the first Sunday in March',
        year: 'Today',
        text: 'The kukeri come out in shaggy fur coats, masks and heavy bells. They jump, shout and drive the winter off down the river. Small children hide at first, then want a photo.',
      },
    ],
    relatedPeople: [
      {
        name: 'Dafo Trendafilov',
        role: 'Gaida player',
        connection:
          'He came from the neighboring village of Gela and played the low kaba gaida of the Rhodopes at gatherings all over these parts.',
      },
    ],
    nearbySites: [
      {
        name: 'The Church of the Dormition',
        distance: '100 m',
        description: 'Frescoes and a tale of very fast masons',
      },
      {
        name: 'The Zgurovski konak',
        distance: '150 m',
        description: 'A house with secret places and cupboards in the walls',
      },
    ],
    nearbyAttractions: [
      { distance: '13 km', description: 'Stalactites and a cave bear in Chepelare' },
      { distance: '12 km', description: 'A tower above the pines of Pamporovo' },
      {
        name: 'Gela',
        distance: '6 km',
        description: 'A steep village, said to be the birthplace of Orpheus',
      },
    ],
    restaurants: [
      {
        name: 'The Piper Catches His Breath, tavern',
        description: 'Beans, klin (rice pie) and Rhodope lamb',
      },
      {
        name: 'The Little Bridge with Grated Cheese Eatery',
        description: 'Patatnik (potato pie) and yogurt in clay bowls',
      },
      { name: "The Kuker's Mustache Pastry Shop", description: 'Green tomato and fig preserves' },
      { name: 'The Black Beam Guesthouse', distance: '250 m', description: 'A veranda over the river' },
      {
        name: 'The Kaba Silence Hotel',
        distance: '400 m',
        description: 'Rooms for people who like being sung to',
      },
    ],
    mission: {
      title: 'Mission: Three Little Bridges and a Gaida',
      description: 'Go through the village by the longest way.',
      tasks: [
        { text: 'Walk across at least three stone bridges' },
        { text: 'Photograph a humpbacked bridge over the river' },
        { text: 'Stop for a minute and try to hear music or the river' },
        {
          text: 'Answer: which instrument do they play here?',
          quizQuestion: 'Which folk instrument with a leather bag sounds in Shiroka Laka?',
          quizAnswer: 'Gaida',
          quizHint: 'You play it with your breath, and the air gathers under your arm.',
        },
      ],
      reward: { title: 'Guest of the Kukeri' },
    },
    funFact:
      'The kaba gaida has a deeper voice than all the others. The song "Izlel e Delyo Haydutin," sung to two of them, is flying through space aboard Voyager.',
    quiz: { answers: ['Kaval', 'Gadulka', '', 'Tambura'] },
  },
  gallery: [
    { caption: 'The stone bridge and white houses of Shiroka Laka' },
    { caption: "A kuker's mask for the day when winter is chased away" },
    { caption: 'The Church of the Dormition, raised in six weeks' },
    { caption: 'A Rhodope costume, ready for a song and a bagpipe' },
  ],
};
