import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "The smallest town in Bulgaria tells of its great days in the Pasha's House, under the sandstone cliffs. Old photographs show Melnik with dense rows of houses, dozens of churches and merchants who carted their wine far to the west. Yane Sandanski stayed here in the autumn of 1912, when the town welcomed its freedom.",
    admission: '3 leva (€1.50)',
    tips: "Compare the streets in the old photographs with today's; many houses can still be recognized. The Kordopulov House is about ten minutes up the gully.",
  },
  content: {
    heroSubtitle: 'The great past of a tiny town',
    fullDescription:
      'Count the houses in Melnik today, then look at the old photographs. Where there is grass now there were streets with shops, churches and lanterns. The museum explains where they went: one war, a few fires and many carts heading south. What remains is wine, faith and stubbornness.',
    history: [
      {
        title: 'The capital of Despot Slav',
        year: '13th century',
        text: 'From Melnik Alexius Slav, a relative of Tsar Kaloyan, ruled lands of his own in the Rhodopes and Pirin. The town was a fortress with churches, workshops and boyars who made sure everyone knew they were boyars.',
      },
      {
        title: 'Wine pays the bills',
        text: 'The merchants of Melnik carted barrels and tobacco to Drama, Serres and Vienna. With the profits they built houses into the sandstone cliffs, hired teachers and ordered books from afar.',
      },
      {
        title: 'Freedom comes down from the mountains',
        year: 'October 1912',
        text: "Yane Sandanski's band entered the town during the Balkan War. The voivode stayed in the pasha's house, which today meets visitors with tickets rather than sentries.",
      },
      {
        title: 'A town without neighbors',
        text: 'After the wars the borders moved and most of the Greek families left. The empty homes slowly crumbled. In one generation Melnik shrank more than in the several centuries before.',
      },
      {
        title: 'The restorers arrive',
        text: 'The surviving buildings were declared monuments and shored up. The sandstone cliffs go on crumbling, but slowly: after every heavy rain yellow water runs down the gully, and the towers are a handful of sand shorter.',
      },
    ],
    relatedPeople: [
      {
        name: 'Despot Alexius Slav',
        role: 'Ruler of Melnik (13th century)',
        connection: 'He made the town the capital of his small domain.',
      },
      {
        name: 'Yane Sandanski',
        role: 'Voivode (1872–1915)',
        connection: 'He liberated Melnik and stayed in the house where the museum is.',
      },
    ],
    nearbySites: [
      { name: 'The old photographs', distance: '0 m', description: 'Find a street that still exists' },
      { name: 'Ruins of St. Nicholas Church', distance: '600 m', description: 'Walls above the rooftops' },
    ],
    nearbyAttractions: [
      { distance: '200 m', description: "The rich merchant's home" },
      { distance: '3.5 km', description: 'A monastery two hours away on foot' },
      { description: 'Cliffs like forgotten castles' },
    ],
    restaurants: [
      { name: 'The Gully Was Here, tavern', description: 'Kachamak (cornmeal mush) and Melnik soup' },
      { name: 'The Two Hundred and One Portions Eatery', description: 'One is for the cat' },
      { name: 'The Corner Lantern Café', description: 'Fig preserve' },
      { name: 'The Leaning Cliff Guesthouse', description: 'Rooms with wooden windows' },
    ],
    mission: {
      title: 'Mission: The Town That Shrank',
      description: 'Compare two ages with nothing but your eyes.',
      tasks: [
        { text: 'Find an old photograph and guess where it was taken from' },
        { text: 'Photograph the houses under the sandstone cliffs' },
        { text: 'Walk down the main street and count the houses with a stone ground floor' },
        {
          text: 'Answer: what record does Melnik hold?',
          quizQuestion: 'Which record is Melnik proud of among Bulgarian towns?',
          quizAnswer: "It's the smallest",
          quizHint: 'Here size is measured backward.',
        },
      ],
      reward: { badge: 'Small but Brave', title: 'Chronicler of Melnik' },
    },
    funFact:
      'They say Melnik wine was so thick you could carry it in a handkerchief. Another local legend claims that Winston Churchill himself ordered it.',
    quiz: { answers: ["It's the highest", "It's the rainiest", '', "It's the youngest"] },
  },
  gallery: [
    { caption: "The Pasha's House — home of the museum in Melnik" },
    { caption: 'Melnik from above, nestled among the sandstone cliffs' },
    { caption: 'Folk costume and jewelry from the Melnik region' },
    { caption: 'White houses on high stone foundations' },
    { caption: 'An old grape press from a Melnik wine cellar' },
    { caption: 'A festive table in the home of a Melnik merchant' },
  ],
};
