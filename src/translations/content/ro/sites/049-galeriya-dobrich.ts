import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Galeria din Dobrici are o slăbiciune rară: hârtia. Aici ea nu e doar suport pentru desen, ci materie pentru sculpturi, cărți-obiect și încăperi întregi, făcute de artiști din multe țări. Alături vezi tablouri de Zlatiu Boiadjiev, de Vladimir Dimitrov – Maestrul și de pictorii dobrogeni, care pictează cer pe trei sferturi din pânză, fiindcă așa le dă voie câmpia.',
    workingHours: '09:00–17:00 (lun–vin)',
    admission: '3 leve (1,50 €)',
  },
  content: {
    heroSubtitle: 'Hârtia face pe piatra',
    fullDescription:
      'Aici, o foaie de hârtie poate să cântărească cât un dulap, să lumineze, să respire sau să atârne din tavan. Galeria din Dobrici adună lucrări de hârtie din toată lumea și reușește să te mire cu ceva ce ții în mână zilnic. La celălalt etaj, pictorii dobrogeni pictează cer. Jos le rămâne puțin ogor.',
    history: [
      {
        title: 'Orașul strânge tablouri',
        text: 'Galeria începe în 1963, cu vreo cincizeci de lucrări. În mai puțin de douăzeci de ani ajung peste șapte sute, și cele două săli devin strâmte. O salvează vechiul tribunal, care tocmai atunci își caută altă slujbă.',
      },
      {
        title: 'Câmpia pozează',
        text: 'Pictorii vin în Dobrogea pentru lumină. Pictează secerișul, caii și un orizont care nu se termină la ramă.',
      },
      {
        title: 'Sala de hârtie',
        year: 'Sfârșitul secolului al XX-lea',
        text: 'Artiști din multe țări trimit aici cărți-obiect, haine și peisaje din hârtie. Muzeul învață să le apere de cel mai groaznic dușman al lor, ziua umedă.',
      },
    ],
    relatedPeople: [
      {
        name: 'Vladimir Dimitrov – Maestrul',
        role: 'Pictor (1882–1960)',
        connection: 'Un tablou de-al lui e aici. Fața din el e mai liniștită decât vizitatorii.',
      },
    ],
    nearbySites: [
      { distance: '200 m', description: 'Scriitorul aceleiași câmpii' },
      { name: 'Parcul orașului', distance: '500 m', description: 'Umbră, bănci și oameni cu șah' },
    ],
    nearbyAttractions: [
      { distance: '40 km', description: 'Flori adevărate, care pozează și ele' },
      { distance: '65 km', description: 'Acolo câmpia se sfârșește în mare' },
    ],
    restaurants: [
      { name: 'Birtul „Natură moartă cu cașcaval”', description: 'Prânzul se mănâncă înainte să fie pictat' },
      { name: 'Bistroul „Foaie albă, farfurie plină”', description: 'Meniu scurt, supă bună' },
      { name: 'Cafeneaua „Acuarelă cu lapte”', description: 'Petele de pe mese sunt dinadins' },
      {
        name: 'Hotel „Semnătura jos, în dreapta”',
        distance: '350 m',
        description: 'Camere luminoase pe o stradă liniștită',
      },
    ],
    mission: {
      title: 'Misiune: detectiv de hârtie',
      description: 'Pipăitul e interzis. De mirat te poți mira cât vrei.',
      tasks: [
        { text: 'Descoperă o lucrare care pare grea, dar e din hârtie' },
        { text: 'Fotografiază un tablou în care cerul ocupă mai mult de jumătate' },
        { text: 'Împăturește ceva din biletul tău și dăruiește-l' },
        {
          text: 'Spune ce material i-a făcut cunoscuți',
          quizQuestion: 'Din ce sunt făcute cele mai neobișnuite sculpturi din galerie?',
          quizAnswer: 'Din hârtie',
          quizHint: 'O ții în mână când citești.',
        },
      ],
      reward: { badge: 'Maestru al împăturitului', title: 'Cunoscătorul foii albe' },
    },
    funFact:
      'Clădirea a fost făcută pentru tribunal, iar la subsol mai sunt zece celule de arest. Azi, sus e artă, iar de bunăvoie rămân aici până la închidere numai vizitatorii.',
    quiz: { answers: ['', 'Din paie', 'Din ceară', 'Din sare de mare'] },
  },
  gallery: [
    { caption: 'Clădirea galeriei de artă din Dobrici' },
    { caption: 'O pânză cu dealurile și lumina Dobrogei' },
    { caption: 'O carte din hârtie lucrată de mână: artă care respiră' },
  ],
};
