import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "In the forest near Panagyurishte, at a place called Oborishte, the first Bulgarian national assembly met in April 1876. Some sixty delegates argued for three days about when and how to rise, while sentries guarded the paths around. Georgi Benkovski was given full powers. Today the meadow is quiet, with a monument, a fountain and centuries-old beeches, and it's easy to imagine the whispers and the glow of pipes.",
    workingHours: 'Open all year',
    admission: 'Free',
    tips: "It's about 10 km from Panagyurishte, the last part through forest. Bring water and food; there are places to rest, and by the monument it is cool even in summer.",
  },
  content: {
    heroSubtitle: 'A parliament without walls or chairs',
    fullDescription:
      "The stream at Oborishte is the only witness still talking. In April 1876 teachers, priests, merchants and shepherds sat down beside it, having set out separately from dozens of towns and villages. They had no rostrum, no microphone and no roof. They had three days to decide whether a people was ready to risk everything. Come in rain or in sunshine: they didn't choose the weather either.",
    history: [
      {
        title: 'Invited to a wedding',
        year: 'April 1876',
        text: 'Every village chose its delegate. They traveled as cattle dealers, as visitors to relatives, as pilgrims. If anyone stopped them, they told a made-up reason. The password went from mouth to mouth, and the sentries in the forest knew only whom to let through.',
      },
      {
        title: 'Three days of arguments',
        year: '14–16 April 1876',
        text: 'Some wanted an uprising at once, others asked where the rifles were. There were brave speeches, hurt words and sums about gunpowder. Whoever thinks that heroes always agree should read what was said here.',
      },
      {
        title: 'One man or everyone?',
        year: '15 April 1876',
        text: 'The longest argument was about power. Benkovski wanted to lead the uprising alone; a few delegates left in anger, and the rest signed his authorization. How much power to give one man is a question that has not aged to this day.',
      },
      {
        title: "The traitor's letter",
        text: 'Among those invited was one who went home and told the authorities everything. Ottoman policemen set out for Koprivshtitsa and Panagyurishte. That is why the uprising, set for the first of May, broke out eleven days early.',
      },
      {
        title: 'The meadow remembers',
        year: 'Today',
        text: 'Under the beeches there is a monument and a fountain. Every spring the oath is heard here again, this time before children and grandmothers with thermoses.',
      },
    ],
    relatedPeople: [
      {
        role: 'Revolutionary (1843–1876)',
        connection: 'He led the assembly and was given by it the right to command the uprising.',
      },
      {
        name: 'Father Gruyo Banski',
        role: 'Priest (19th century)',
        connection: 'He blessed the assembly and swore in the delegates over a cross and a saber.',
      },
      {
        role: 'Writer and participant (1850–1889)',
        connection:
          'He sat among the delegates and later described everything, without hiding the funny parts.',
      },
    ],
    nearbySites: [
      {
        name: 'The monument',
        distance: '0 m',
        description: 'A stone among the beeches, where the assembly met',
      },
      { name: 'The stream', distance: '50 m', description: 'A quiet place for lunch and for thought' },
    ],
    nearbyAttractions: [
      { distance: '9 km', description: 'The home where the flag was sewn' },
      { description: 'Gold, a little cannon and the memory of ten free days' },
      { distance: '23 km', description: 'Warm springs and roses at the foot of the forest' },
    ],
    restaurants: [
      { name: 'Signed and Eaten Eatery', description: 'Lamb with potatoes for a whole assembly' },
      { name: 'The Kebapche Has the Floor, grill', description: 'Short speeches, big portions' },
      { name: 'The Beech Leaf Teahouse', description: 'Wild thyme tea on the way out of the forest' },
      {
        name: 'The Third Day without Rain Guesthouse',
        distance: '8 km',
        description: 'Wooden beds and a fireplace',
      },
    ],
    mission: {
      title: 'Mission: Your Voice in the Forest',
      description: 'Hold an assembly where the fate of a whole people was decided.',
      tasks: [
        { text: 'Find the monument and read what is written on it' },
        { text: 'Photograph the meadow with the monument' },
        { text: 'Sit in a circle and vote who will carry the backpack on the way back' },
        {
          text: 'Answer: where did the delegates meet?',
          quizQuestion: 'Where did the delegates at Oborishte meet in April 1876?',
          quizAnswer: 'Under the open sky',
          quizHint: 'Look up. Do you see a ceiling?',
        },
      ],
      reward: { badge: 'Delegate of the People', title: 'Conspirator of Oborishte' },
    },
    funFact:
      'Among those present was Zahari Stoyanov, twenty-five years old. He later described the assembly in "Notes on the Bulgarian Uprisings," which is why we know even who said what.',
    quiz: { answers: ["In a shepherd's hut", 'In a forest monastery', 'In a deep cave'] },
  },
  gallery: [
    { caption: "The delegates' oath at Oborishte" },
    { caption: 'The beeches by the stream, the only listeners' },
    { caption: 'A monument to the brave delegates of the villages' },
  ],
};
