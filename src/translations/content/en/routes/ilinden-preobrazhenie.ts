import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  description:
    'In the footsteps of the rebels of 1903, from the forests of Strandzha to the towns below Pirin.',
  outcome:
    'By the autumn of 1903 the uprising was crushed. Nearly two hundred villages were burned, and some thirty thousand people fled to free Bulgaria. But Strandzha kept the memory of three weeks in which people chose their own leaders and shared the salt equally.',
  stages: [
    {
      title: 'Petrova Niva — hearth of the uprising',
      subtitle: '28–30 June 1903',
      description:
        'On this meadow in Strandzha the delegates of the Adrianople region decided to rise on the feast of the Transfiguration. They came armed, swore an oath and chose Mihail Gerdzhikov, Lazar Madzharov and Stamat Ikonomov to lead them. Every summer fires are lit here again, and people listen to the bagpipe until late.',
      keyFacts: [
        'The uprising in Strandzha began on 6 August, old style',
        'The meadow has a chapel and an ossuary',
        'The gathering is held every summer',
        'The anthem of Strandzha, "A Clear Moon Is Rising," is still sung',
      ],
      interactiveIdeas: [
        'AR scene: the oath at Petrova Niva',
        'Bagpipe by the fire: hear the anthem of Strandzha',
      ],
    },
    {
      title: 'Malko Tarnovo — the Strandzha Republic',
      subtitle: 'Three weeks of freedom',
      description:
        "Malko Tarnovo is the heart of Bulgarian Strandzha. In August 1903 the villages around it were left without the sultan's rule, and for almost three weeks they decided for themselves who stood guard, who ground the flour and who taught the children. Historians later called it the Strandzha Republic.",
      keyFacts: [
        'Important decisions were made at general meetings',
        'Food and salt were held in common',
        'After the defeat thousands fled across the border',
        'The museum also shows the Thracian sanctuary of Mishkova Niva',
      ],
      interactiveIdeas: [
        'Timeline: twenty days of republic',
        'You are on the council: how will you share the salt?',
      ],
    },
    {
      title: 'Tsarevo — the shore of hope',
      subtitle: 'Once called Vasiliko',
      description:
        'In 1903 Tsarevo was called Vasiliko, a fishing town under Ottoman rule. The rebels came down from the mountains and held it briefly, and the sea looked to them like an open door for help. No help came. The boats, the nets and the stories of the refugees remain in the museum.',
      keyFacts: [
        'The town took in many Bulgarians driven from their homes',
        'The town was given the name Tsarevo in 1934',
        'The museum also tells how fishermen lived',
        'The road from the shore to Petrova Niva runs through ancient oak woods',
      ],
      interactiveIdeas: ['A letter from a refugee of Vasiliko'],
    },
    {
      title: 'Gotse Delchev — memory of the apostle',
      subtitle: 'Gotse Delchev, 1872–1903',
      description:
        'The town bears the name of the man who prepared the uprising and died three months before it. Gotse Delchev was a teacher and organizer who saw the world as a field where nations compete in culture. The museum also keeps the memory of old Nevrokop and its crafts.',
      keyFacts: [
        'He was born in Kukush on 4 February 1872',
        'He died near the village of Banitsa on 4 May 1903',
        'Until 1951 the town was called Nevrokop',
        'The ruins of Roman Nicopolis ad Nestum are nearby',
      ],
      interactiveIdeas: ['The voice of Gotse Delchev', "Follow the courier's road"],
    },
    {
      title: "Sandanski — Yane's town",
      subtitle: 'Once called Sveti Vrach',
      description:
        "The town is named after Yane Sandanski, the voivode they called the King of Pirin. In 1903 he and his men fought in the mountains above the valley. This stop, though, takes you much further back: under your feet is the mosaic floor of a bishop's church from the first centuries of Christianity.",
      keyFacts: [
        'Yane Sandanski was born in the village of Vlahi in 1872',
        'Before 1949 the town was called Sveti Vrach',
        'The voivode is buried near Rozhen Monastery',
        'The basilica is part of a whole complex of buildings',
      ],
      interactiveIdeas: ['Yane tells of Pirin'],
    },
    {
      subtitle: 'The museum on the mosaics',
      description:
        'Voivodes come and go, but the stones along the Struma remain. In the museum you meet the people of the ancient city, carved on their own gravestones: craftsmen, mothers, children. They too had worries and feasts, and their wish was simple: that someone should remember them by name.',
      keyFacts: [
        "The museum's mosaics were found on this very spot",
        'Many of the inscriptions are in Greek',
      ],
    },
    {
      subtitle: 'Gorna Dzhumaya, 1902',
      description:
        "A year before Ilinden, in the autumn of 1902, the region of Gorna Dzhumaya rose. That was Blagoevgrad's name then, and it stood right at the border of the Principality. The uprising was put down, but it showed that the ground was already burning. The museum lays out flags, weapons and photographs of rebels with very serious faces.",
      keyFacts: [
        'The uprising of 1902 lasted about two months',
        'Gorna Dzhumaya remained in Bulgaria after the war of 1912',
        'The town has had its present name since 1950',
        'The museum also has a rich natural history collection',
      ],
      interactiveIdeas: ['Recognize the voivode by his photograph'],
    },
    {
      title: 'Varosha — the living Revival',
      subtitle: 'The old houses of Gorna Dzhumaya',
      description:
        'Varosha was the Bulgarian quarter of Gorna Dzhumaya. Teachers, merchants and conspirators walked these cobblestones, and the bell of the Presentation of the Virgin called the same people to prayer and to meetings. The yards still keep shade, fountains and stories, if you knock politely.',
      keyFacts: [
        'The Church of the Presentation of the Virgin is from 1844',
        'Georgi Izmirliev, called the Macedonian, a hero of 1876, came from here',
        'Some of the houses are now galleries and workshops',
        "The town center is a few minutes' walk away",
      ],
      interactiveIdeas: ['The sounds of the quarter in 1903'],
    },
  ],
};
