import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "Yordan Yovkov came to Dobrudzha as a teacher and carried the plain within him to his last story. The memorial house in Dobrich keeps manuscripts, letters, favorite things and photographs of the people his characters came from. On the walls are passages that are good to read aloud. After the tour Sali Yashar's cart seems to pass under the window, its wheels singing.",
    admission: '3 leva (€1.50)',
  },
  content: {
    heroSubtitle: 'The plain that learned to tell stories',
    fullDescription:
      "Yordan Yovkov was born in the mountains, but Dobrudzha enchanted him. Here he became a teacher; here he met innkeepers' wives, millers, carters and horses with character. You enter the memorial house as you would a quiet story: letters, an inkwell, a few photographs and a lot of light. Read a passage aloud. Don't be shy: that's how it's done.",
    history: [
      {
        title: 'The teacher from Zheravna',
        year: 'c. 1904',
        text: 'Young Yovkov came to the villages of Dobrudzha to teach children. In the evenings he listened to carters and innkeepers, and what he heard would last him a lifetime of stories.',
      },
      {
        title: 'War and a rose',
        text: 'The writer was an officer and saw the front from close up. Yet there is hardly any hatred in his stories. Even where there are rifles, someone is always tending a flower.',
      },
      {
        title: 'A house of words',
        text: 'Dobrich made the writer a home such as he never had: spacious, quiet, with his own words on the walls.',
      },
    ],
    relatedPeople: [
      { role: 'Writer (1880–1937)', connection: 'Dobrudzha gave him a plain, he gave it a soul.' },
    ],
    nearbySites: [
      { distance: '200 m', description: 'Pictures with a lot of sky' },
      {
        name: 'Old Dobrich',
        distance: '400 m',
        description: 'A street of workshops where they still hammer and cut',
      },
    ],
    nearbyAttractions: [
      { distance: '39 km', description: 'Cacti, roses and stone paths' },
      { description: 'A queen who also fell in love with these parts' },
    ],
    restaurants: [
      { name: 'Serafim Leaves His Coat, eatery', description: 'Hot soup for everyone who comes in' },
      { name: 'Shibil Drops His Gun, tavern', distance: '300 m', description: 'Lamb and quiet talk' },
      { name: 'The White Swallow Café', description: 'Small tables by the window' },
      {
        name: "The Cart's Last Stop Hotel",
        distance: '600 m',
        description: 'Quiet rooms and an old library',
      },
    ],
    mission: {
      title: 'Mission: Evenings at the Inn',
      description: 'Someone always tells a story. Today it is your turn.',
      tasks: [
        { text: 'Read one sentence from the wall aloud' },
        { text: 'Photograph something Yovkov wrote with' },
        { text: 'Invent a name for a horse that the writer would like' },
        {
          text: 'Guess what sounds in the cart',
          quizQuestion: "What were Sali Yashar's carts famous for?",
          quizAnswer: 'The song of their wheels',
          quizHint: 'You hear it as soon as one sets off.',
        },
      ],
      reward: { badge: 'Listener at Antimovo Inn', title: 'Friend of the White Swallow' },
    },
    funFact:
      'In his book "If They Could Speak" the heroes are the horses, oxen, dogs and birds of a farm. People take part too, but the most important things are said without words.',
    quiz: { answers: ['Their fast horses', 'Their golden tassels', 'Their red canopies'] },
  },
  gallery: [
    { caption: 'A white house amid the wheat that Yovkov called a sea' },
    { caption: 'The white swallow from the story "On the Wire"' },
    { caption: 'A writing desk where words were copied out by hand' },
    { caption: 'A horse of Dobrudzha, the hero of more than one story' },
  ],
};
