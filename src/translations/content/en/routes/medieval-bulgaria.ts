import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  description:
    'Fourteen stops among walls, towers and gates, from the Danube to the Rhodopes and from Kaliakra to Belasitsa.',
  outcome: 'Artifact "Defender\'s Shield"',
  stages: [
    {
      title: 'Tsarevets',
      subtitle: 'Capital from 1185 to 1393',
      description:
        "The Yantra wraps itself around the hill on almost every side and did half the guards' work. The walls did the rest. Behind them, for two centuries, lived tsars, patriarchs, craftsmen and prisoners who wore crowns.",
      keyFacts: [
        "Baldwin's Tower is named after a captive Latin emperor",
        'The patriarchal church stands on the highest spot',
        'Patriarch Evtimiy led the last defense',
        'Tarnovo fell on 17 July 1393 after a three-month siege',
      ],
      interactiveIdeas: ['AR: the walls at their full height', 'The voice of Patriarch Evtimiy'],
    },
    {
      title: 'Baba Vida',
      subtitle: 'The castle by the Danube',
      description:
        'Baba Vida stands right on the bank, with a moat, towers and an inner courtyard, the way castles are drawn in fairy tales. It is the best preserved medieval castle in Bulgaria. From here Tsar Ivan Sratsimir ruled the Kingdom of Vidin.',
      keyFacts: [
        'Remains of Roman Bononia lie under the walls',
        "Legend says a boyar's daughter, Vida, built it",
        'The moat was once filled from the Danube',
        'Plays are staged inside under the open sky',
      ],
      interactiveIdeas: ['Raise the drawbridge', 'A 3D model of the fortress'],
    },
    {
      subtitle: 'The church above the drop',
      description:
        'A two-story church holds on to the edge of the rock as if it were about to take off over the Asenitsa. The fortress opened and closed the road from Thrace to the Rhodopes, so everyone wanted it: Byzantines, crusaders and Bulgarians.',
      keyFacts: [
        'In 1231 Ivan Asen II strengthened it and left an inscription',
        'The church is called the Holy Mother of God of Petrich',
        'It has come down almost whole from the Middle Ages',
        'Asenovgrad is named after Tsar Ivan Asen II',
      ],
      interactiveIdeas: ['Read the inscription of Ivan Asen II'],
    },
    {
      subtitle: 'The tower that survives',
      description:
        'The bends of the Cherni Lom guard a whole city of stone, with churches, workshops, streets and one tower still as tall as it ever was. Restorers study it to learn what a Bulgarian tower of the 14th century looked like.',
      keyFacts: [
        "Baldwin's Tower was rebuilt on its model",
        'The city was the seat of a metropolitan',
        'A hidden passage led to water during a siege',
        'Cherven fell to the Ottomans in 1388',
      ],
      interactiveIdeas: ['AR: the streets of Cherven, full of people'],
    },
    {
      title: 'Ovech',
      subtitle: 'A plateau above Provadia',
      description:
        'You reach the top by steps cut in the rock or over a long wooden bridge across the ravine. The plateau is so steep that nature built most of the walls by itself.',
      keyFacts: [
        'The fortress well is nearly 80 m deep',
        'The Ottomans took Ovech in 1388',
        'The prehistoric town of Solnitsata is also near Provadia',
        'From the edge the whole town lies spread out before you',
      ],
      interactiveIdeas: ['Ride the bucket down the well'],
    },
    {
      subtitle: "Dobrotitsa's stronghold",
      description:
        'The cape cuts into the sea like a ship of stone. In the 14th century Despot Dobrotitsa ruled here, the man Dobrudzha is named after, and his ships sailed out against Genoa itself.',
      keyFacts: [
        'Legend tells of forty maidens who tied their braids together',
        'Admiral Ushakov won a battle off the cape in 1791',
        'The cliffs drop to the sea almost straight down',
        'One of the caves holds a small museum',
      ],
      interactiveIdeas: ['The legend of the forty maidens'],
    },
    {
      title: 'Tsepina',
      subtitle: 'The fortress of Despot Slav',
      description:
        'Tsepina stands alone above the plain near Dorkovo. At the start of the 13th century Despot Alexius Slav, a nephew of the Asen brothers, broke away here and ruled the Rhodopes almost like a tsar, before he moved his capital to Melnik.',
      keyFacts: [
        'The summit is 1,136 m above sea level',
        'Great walled cisterns kept water for a siege',
        'Marble slabs with the apostles Peter and Paul were found here',
        'The path up runs through a pine forest',
      ],
      interactiveIdeas: ['A 3D cutaway of the cisterns'],
    },
    {
      title: 'Peristera',
      subtitle: 'The dove on the hill',
      description:
        'Its name means dove, and its walls date from the time when the empire was guarding itself against raids from the north. The fortress has been restored, and the whole town of Peshtera lies before you.',
      keyFacts: [
        'Built in late antiquity',
        'The hill is also called Sveta Petka',
        'A cistern and a church survive in the courtyard',
      ],
      interactiveIdeas: ['AR: on watch in the north tower'],
    },
    {
      title: 'Ustra',
      subtitle: 'A thousand meters up in the Rhodopes',
      description:
        'You walk to Ustra through the forest until walls taller than a two-story house suddenly rise before you. From here the guards saw the roads of the Eastern Rhodopes and every cloud of dust on them.',
      keyFacts: [
        'One of the highest fortresses in Bulgaria',
        'In places the walls rise to seven or eight meters',
        'The village of Ustren lies at the foot of the rock',
      ],
      interactiveIdeas: ['The view from the wall of Ustra'],
    },
    {
      subtitle: '29 July 1014',
      description:
        'Here, below Belasitsa, the Byzantines went around the Bulgarian army over the mountain. Basil II had thousands of prisoners blinded and left one man in every hundred a single eye to lead the others. Tsar Samuil did not survive the sight.',
      keyFacts: [
        'Samuil died on 6 October 1014',
        'The park now has a museum and a monument to the tsar',
        'Defensive ramparts bar the valley of the Strumeshnitsa',
        'History remembers Basil II as the Bulgar-Slayer',
      ],
      interactiveIdeas: ['A timeline of the battle', 'Finale: the artifact "Defender\'s Shield"'],
    },
    {
      subtitle: 'A museum reserve',
      description:
        'Arbanasi looks across at Tsarevets. When the capital fell, life moved to this hill, behind thick walls and heavy gates, and the wealth hid indoors, in the woodcarvings and the wall paintings.',
      keyFacts: [
        'The Church of the Nativity is painted from floor to ceiling',
        'The merchants of Arbanasi traveled far beyond the empire',
      ],
    },
    {
      subtitle: 'The capital of the tsars',
      description:
        'The walls of Tsarevets show where the capital was, and the museum shows how people lived in it. Seals, coins, jewels and cups speak from the cases, and someone really drank from those cups.',
      keyFacts: [
        'The story begins in prehistory',
        'Rich finds come from the Roman city of Nicopolis ad Istrum',
      ],
    },
    {
      title: 'Belogradchik Fortress',
      subtitle: 'Among the rocks',
      description:
        'The Romans were the first to notice that the walls here were ready: only the gaps between the rocks needed closing. Later Tsar Ivan Sratsimir enlarged the fortress, and the Ottomans gave it the look it has today.',
      keyFacts: [
        'Rocks tens of meters high surround the topmost part',
        'The rocks have names: the Madonna, the Horseman, the Bear',
        'The last fighting here was in the 19th century',
      ],
    },
    {
      subtitle: 'The city of rock',
      description:
        'Perperikon is a rock turned into a city. Streets, steps, halls and altars are carved, not built. The Thracians came first, and Romans, Byzantines and Bulgarians simply went on carving.',
      keyFacts: [
        'People have lived here for thousands of years',
        'A medieval tower stands at the top',
        'The river Perpereshka flows nearby',
      ],
    },
  ],
};
