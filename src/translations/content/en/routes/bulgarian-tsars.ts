import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  description:
    'Seven centuries of khans and tsars, from the first ramparts of Pliska to the last court on the Danube.',
  outcome: 'Unlocks "Royal Title"',
  stages: [
    {
      title: 'Pliska — the first capital',
      subtitle: '681 — Khan Asparuh',
      description:
        "Nothing stands between you and the horizon here. That is just what Asparuh's horsemen liked: a place from which one sees who is coming. Later wood became stone, the camp a capital and the plain a state.",
      keyFacts: [
        'In 681 Byzantium recognized the new state by treaty',
        'The outer rampart encloses more than twenty square kilometers',
        'The palace had a bath and underground passages',
        'Pliska was the capital until 893',
      ],
      interactiveIdeas: ['AR: Pliska with all its walls', 'Walk through the secret passage'],
    },
    {
      title: 'Pliska — the Great Basilica',
      subtitle: 'Almost a hundred meters long',
      description:
        'Prince Boris baptized his people and built them a church such as no one around had. The Great Basilica is ninety-nine meters long, and whoever entered it surely forgot what he had meant to say.',
      keyFacts: [
        'It was built in the second half of the 9th century',
        "The archbishop's palace stood beside it",
        'Traces of an older building were found beneath it',
        'Some of the walls have been rebuilt',
      ],
      interactiveIdeas: ['3D: the basilica from floor to roof'],
    },
    {
      title: 'The Madara Horseman',
      subtitle: 'Twenty-three meters above the ground',
      description:
        'A horseman, a lion and a dog have been crossing this sheer cliff for about thirteen hundred years. Around them, in Greek, are carved the words of Bulgarian rulers, the stone archive of a young state.',
      keyFacts: [
        'The cliff is about a hundred meters high',
        'The inscriptions name Khan Tervel',
        'On the UNESCO list since 1979',
        'Early medieval Europe has no other rock relief like it',
      ],
      interactiveIdeas: ['Read the inscriptions up close', 'The horseman comes to life'],
    },
    {
      title: 'Madara — museum complex',
      description:
        'Below the horseman lies a whole sacred town: a palace, a pagan temple and, later, a church. An inscription was found here in which Omurtag sacrifices to the god Tangra. The words are Greek, but the faith is of the steppe.',
      keyFacts: [
        'Omurtag ruled from 814 to 831',
        'He made a thirty-year peace with Byzantium',
        'The Great Cave was already a Thracian sanctuary',
        'Concerts are held in it today for its acoustics',
      ],
      interactiveIdeas: ["Omurtag's inscription in 3D"],
    },
    {
      title: 'Veliki Preslav — the capital',
      subtitle: "Simeon's Golden Age",
      description:
        'Simeon moved the capital and for years adorned the new city with marble and painted pottery. In its streets scholars argued in Bulgarian over the most exact word, and wrote books that the whole Slavic world later read.',
      keyFacts: [
        'Preslav was the capital from 893',
        'The icon of St. Theodore is put together from ceramic tiles',
        'The Preslav Gold Treasure was found in 1978',
        'The inner city had a wall of its own',
      ],
      interactiveIdeas: ["AR: Simeon's throne room", 'Put the ceramic icon together'],
    },
    {
      title: 'Veliki Preslav — the Round Church',
      subtitle: 'The church with the golden dome',
      description:
        'Round, with twelve niches and marble that plays in the sun, the Golden Church is small but dazzling. A medieval scholar mentioned it in passing, and so its age is known almost exactly.',
      keyFacts: [
        'It was built at the start of the 10th century',
        "It is also called Simeon's Church",
        'The columns and part of the walls stand again',
      ],
      interactiveIdeas: ['See the dome that is gone'],
    },
    {
      title: 'Tsarevets — the Second Empire',
      subtitle: 'The brothers Asen and Peter',
      description:
        'In 1185 two brothers declared that St. Demetrius had left Thessaloniki and come to the Bulgarians. The people believed them and rose, and Tarnovo became the capital for more than two hundred years.',
      keyFacts: [
        'The uprising was declared in St. Demetrius Church',
        'Kaloyan, the third brother, beat the crusaders in 1205',
        'Under Ivan Asen II the realm reached three seas',
        "The tsars' palace stands in the middle of the hill",
      ],
      interactiveIdeas: ['AR: a royal reception at Tsarevets', 'Quiz: which of the Asens are you?'],
    },
    {
      title: 'Arbanasi — homes of the boyars',
      subtitle: "The boyars' hill",
      description:
        "The story goes that the tsar's boyars had their summer houses here. The houses you will see are later, but the spirit is the same: a high wall, a heavy gate and behind them life on a grand scale.",
      keyFacts: ['The Konstantsaliev House is a museum of old life'],
      interactiveIdeas: ['Open the heavy gate'],
    },
    {
      title: 'Veliko Tarnovo — History Museum',
      subtitle: 'The memory of Tarnovgrad',
      description:
        'A seal, a ring, a coin with the face of a tsar: sometimes that is all that remains of a reign. The museum gathers them, so that you can count the tsars not by dates but by the things they held in their hands.',
      keyFacts: [
        'The medieval coins were struck in Tarnovo itself',
        'There are finds from Trapezitsa too, the second fortified hill',
      ],
      interactiveIdeas: ['Strike a coin of your own'],
    },
    {
      title: 'Kaliakra — the fortress by the sea',
      subtitle: 'The cape of the despots',
      description:
        'While the Shishman family ruled in Tarnovo, Dobrudzha had its own lord and its own fleet. Balik, Dobrotitsa and Ivanko held Kaliakra and quarreled with Tarnovo, Constantinople and Genoa, sometimes with all at once.',
      keyFacts: [
        'Dobrudzha is named after Despot Dobrotitsa',
        'The fortress has three belts of walls',
        'Ivanko signed a treaty with Genoa in 1387',
      ],
      interactiveIdeas: ["Board Dobrotitsa's ship"],
    },
    {
      title: 'The fortress of Cherven',
      subtitle: 'The stone city above the Cherni Lom',
      description:
        'Cherven was one of the chief cities in the northern lands of the Tarnovo realm. Two carts could hardly pass each other in its steep streets, but every quarter had a church.',
      keyFacts: [
        'More than ten churches have been uncovered',
        'The tower is about twelve meters high',
        'Smiths and potters worked by the river',
        'The city flourished in the 14th century',
      ],
      interactiveIdeas: ['3D: inside the tower of Cherven'],
    },
    {
      title: 'Baba Vida — the last fortress',
      subtitle: '1396 — Tsar Ivan Sratsimir',
      description:
        'Tarnovo had already fallen, but Vidin still had a Bulgarian tsar. In 1396 Ivan Sratsimir opened the gates to the crusaders. They lost the battle of Nicopolis, and the last throne went down with them.',
      keyFacts: [
        'Ivan Sratsimir was the son of Tsar Ivan Alexander',
        'He struck coins with his own image',
        'He died a captive, far from Vidin',
        'In the Middle Ages Vidin was called Bdin',
      ],
      interactiveIdeas: ['The last night of the Vidin tsardom', 'Finale: "A royal title"'],
    },
  ],
};
