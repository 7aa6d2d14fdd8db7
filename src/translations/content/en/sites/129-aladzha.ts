import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Hermit monks hollowed this monastery out of a white cliff above the forest near Varna in the 13th–14th century. On two levels you can make out cells, a refectory, a crypt and a chapel with remains of colorful frescoes, hence the Turkish name Aladzha, "many-colored." Steps lead from room to room, and from the windows you see nothing but green. An old story tells of the last monk, Rim Papa, who still guards the forest.',
    workingHours: '09:00–18:00 (summer), 09:00–17:00 (winter)',
    admission: '6 leva (€3)',
    tips: 'The catacombs are about 800 m away through the forest, on a marked path. Bring water and wear comfortable shoes: the steps are steep.',
  },
  content: {
    heroSubtitle: "A monastery on the forest's second floor",
    fullDescription:
      'The white cliff looks like a sliced cake: a church on one layer, cells on the other and steps in between. Here lived monks who wanted to hear only prayer and forest birds. They got it. Today families walk between the walls, and the silence comes back as soon as the last child is down the steps.',
    history: [
      {
        title: 'Christians in the caves',
        year: '4th–6th century',
        text: 'As early as late antiquity people found shelter in the cliffs north of Varna. They left few traces, because that was exactly what they were after: leaving no traces.',
      },
      {
        title: 'Cells with one bed and a lot of sky',
        year: '13th–14th century',
        text: 'The hermits widened the natural hollows and cut out a chapel, a kitchen and places to sleep. Frescoes covered the white rock. Picture them new: bright as flowers in a forest with no other paint.',
      },
      {
        title: 'The last steps',
        year: '15th century',
        text: 'After the Ottoman conquest the monastery slowly emptied. The old stories say that some monks stayed. To this day, when a branch snaps in the forest, the guides give it a meaningful look.',
      },
      {
        title: "Škorpil's notebook",
        year: '19th–20th century',
        text: 'Karel Škorpil measured the rooms, drew them and looked for a way into the neighboring catacombs. Thanks to his notes we know what there was in places that collapsed later.',
      },
      {
        title: 'A ladder you could pull up',
        year: 'Today',
        text: 'By the cliff is a small exhibition on the life of the monks, and the steps have been made safe. Once a wooden ladder led from floor to floor: pull it up, and no one could follow.',
      },
    ],
    relatedPeople: [
      {
        name: 'Karel Škorpil',
        role: 'Archaeologist (1859–1944)',
        connection: 'One of the first to explore the rock monastery.',
      },
      {
        name: 'The hermit monks',
        role: 'Dwellers in the rock (13th–14th century)',
        connection:
          'They hollowed out the cells and lived in silence. Their names have worn away, their beds not quite.',
      },
    ],
    nearbySites: [
      { name: 'The chapel on the upper level', distance: '100 m', description: 'Look for traces of color' },
      { name: 'The catacombs', distance: '800 m', description: 'A shady path to one more riddle' },
    ],
    nearbyAttractions: [
      { distance: '15 km', description: 'The museum of the Varna gold' },
      { distance: '16 km', description: 'Unlike the monks, the Romans loved hot water' },
      { distance: '23 km', description: 'A royal garden above the sea' },
    ],
    restaurants: [
      { name: 'The Fasting Squirrel Eatery', description: 'Soups and salads under the trees' },
      { name: 'The Whispering Cupboard Teahouse', description: 'Tea for people who can keep silent too' },
      { name: 'The White Cliff Café', description: 'Lemonade after the steps' },
      {
        name: "The Forest's Second Floor Guesthouse",
        distance: '1.5 km',
        description: 'A balcony among the leaves',
      },
    ],
    mission: {
      title: 'Mission: The Rule of Silence',
      description: "See the monastery without letting the forest know you're here.",
      tasks: [
        { text: 'Find a cell and guess where the monk slept' },
        { text: 'Photograph the white cliff with its windows' },
        { text: 'Keep silent together for one minute, then say what each of you heard' },
        {
          text: 'Answer: what does "aladzha" mean?',
          quizQuestion: 'What does the Turkish word "aladzha," which gave the monastery its name, mean?',
          quizAnswer: 'Many-colored',
          quizHint: "That's what you call a coat with all the colors in it.",
        },
      ],
      reward: { badge: 'Forest Hermit', title: 'Keeper of Silence' },
    },
    funFact:
      "Some cells are so low that a person of today can't stand up in them. The monks took it calmly: in prayer you bow anyway.",
    quiz: { answers: ['Rocky', 'Lonely', 'High'] },
  },
  gallery: [
    { caption: 'The white cliff of Aladzha with its stories of cells' },
    { caption: 'Candles like those that once lit the chapel in the rock' },
    { caption: 'A deer in the quiet forest around the rock monastery' },
  ],
};
