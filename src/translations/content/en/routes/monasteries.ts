import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  description:
    'Nine holy places, with painted walls, wonder-working icons and courtyards where time moves more slowly.',
  outcome: 'Title "Pilgrim"',
  stages: [
    {
      title: 'Rila Monastery',
      subtitle: 'The shrine of John of Rila',
      description:
        'The hermit John of Rila ran from fame, and fame ran after him. Beside his rock cell grew a monastery that for centuries fed the Bulgarians with books, icons and faith. His relics lie in the main church.',
      keyFacts: [
        'It was founded in the 10th century',
        "Hrelyo's Tower of 1335 is the oldest building in the courtyard",
        'After the fire of 1833 all Bulgaria helped to raise it again',
        "Raphael's Cross bears hundreds of tiny figures carved in wood",
      ],
      interactiveIdeas: ['AR: the courtyard before and after the fire', "Raphael's Cross in 3D"],
    },
    {
      subtitle: '11th c.',
      description:
        'Gregory Pakourianos, a general in Byzantine service, founded the monastery in 1083 for Georgian monks. Georgian inscriptions still share the walls with Greek and Bulgarian ones.',
      keyFacts: [
        'The icon of the Virgin has a silver cover of the 14th century',
        'Zahari Zograf painted himself among the murals',
        "The ossuary keeps murals from the monastery's first centuries",
        'The dining hall was painted all over in the 17th century',
      ],
      interactiveIdeas: ["Find Zahari Zograf's self-portrait"],
    },
    {
      subtitle: 'The third largest in Bulgaria',
      description:
        'Above the Cherni Osam, Zahari Zograf painted the church inside and out. On the outer wall the devil tugs sinners by the sleeve, and they look suspiciously like the rich men of the day.',
      keyFacts: [
        'The main church is from 1835',
        'The monastery keeps the wonder-working icon of the Three-Handed Virgin',
        'Vasil Levski hid in one of the cells',
      ],
      interactiveIdeas: ['Which sinner goes where? A quiz on the mural'],
    },
    {
      subtitle: "An eagle's nest above Glozhene",
      description:
        'The white walls stand on the edge of a cliff and from the road look out of reach. The story goes that a prince of Kiev, Georgi Glozh, brought an icon of St. George with him, and that the icon chose this place by itself.',
      keyFacts: [
        'The monastery is thought to date from the 13th century',
        'An earthquake brought down the old church in 1913',
        'Vasil Levski found a hiding place here',
        'From the terrace you see the Vit valley and the Balkan Mountains',
      ],
      interactiveIdeas: ['Panorama from the monastery terrace'],
    },
    {
      description:
        'Of the monastery by the Struma only a small cube of a church survives, and in it one of the wonders of Bulgarian painting. The masters of the 14th century drew the faces without flattery, almost sharply, as if they knew these people from the market.',
      keyFacts: [
        'The church is dedicated to St. John the Theologian',
        'Despot Deyan and his family are painted on the wall',
        'A mural shows the nails for the Crucifixion being forged',
        'The monastery is now a museum',
      ],
      interactiveIdeas: ['Study the mural with a magnifying glass'],
    },
    {
      subtitle: '12th c.',
      description:
        'The cliffs stand so close that the echo answers the wooden gong. In April 1876 the band of Father Hariton and Bacho Kiro shut itself in here and for nine days held out against a far stronger enemy.',
      keyFacts: [
        'The story goes that it was founded by Asen and Peter',
        'The monastery was destroyed and rebuilt more than once',
        'A monument in the courtyard honors the rebels who fell',
        "Bacho Kiro Cave is a few minutes' walk away",
      ],
      interactiveIdeas: ['Timeline: the nine days'],
    },
    {
      title: 'Rozhen Monastery',
      description:
        "Behind the sand pyramids of Melnik hides a courtyard with a vine as old as the tales, and a church with stained glass. The monastery's beginnings are lost near the end of the 12th century, and its murals were painted over several centuries.",
      keyFacts: [
        'It is dedicated to the Nativity of the Virgin',
        'Its icon of the Virgin is held to work wonders',
        "Yane Sandanski's grave is nearby",
        'The carved iconostasis is among the finest in Bulgaria',
      ],
      interactiveIdeas: ['Light through colored glass: see it in AR'],
    },
    {
      title: 'Preobrazhenski Monastery',
      subtitle: 'St. John the Baptist in Kardzhali',
      description:
        "This stop takes you to Kardzhali, to the Monastery of St. John the Baptist. Under the new church lie the foundations of a medieval bishop's seat. In the dig archaeologists found the grave of a clergyman in vestments embroidered with gold.",
      keyFacts: [
        'The monastery existed from the 9th to the 14th century',
        'The bishop of Ahridos had his seat here',
        'The church was rebuilt on the old foundations',
      ],
      interactiveIdeas: ['3D: the church through the centuries'],
    },
    {
      title: 'Holy Trinity Church — Bansko',
      subtitle: '18th c.',
      description:
        'In the 18th century the men of Bansko set out with caravans across Europe and grew rich. In 1835 they raised a church that even big cities lacked. Its masters had learned their craft far away, and later Bansko had a school of art of its own.',
      keyFacts: [
        'The people of Bansko built the church with their own money and hands',
        'The clock tower is 30 m high',
        'Master Velyan Ognev carved the iconostasis',
        'For a long time it was the largest church in the Bulgarian lands',
      ],
      interactiveIdeas: ['Climb the bell tower in AR', 'Finale: the title "Pilgrim"'],
    },
  ],
};
