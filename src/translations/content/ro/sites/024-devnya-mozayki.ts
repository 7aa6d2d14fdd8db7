import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Gorgona Meduza te privește de pe podea, iar șerpii din părul ei sunt din pietricele nu mai mari decât o unghie. Muzeul din Devnia e construit exact peste casa romană ale cărei mozaicuri le arată. Casa era în Marcianopolis, oraș căruia împăratul Traian îi dă numele surorii lui, Marciana. Lângă Meduza sunt Zeus și Antiope, Ganimede cu vulturul și împletituri în roșu, alb și cenușiu în care ochiul se rătăcește.',
    workingHours: 'Vara: 09:00–17:00 (zilnic), Iarna: 09:00–17:00 (lun–vin)',
    admission: '6 leve (3 €) / 3 leve (1,50 €) elevi',
    tips: 'Privește mozaicurile de pe pasarela de sus: de acolo chipurile se leagă cel mai bine. În apropiere sunt izvoarele carstice din care se hrănește râul Devnia.',
  },
  content: {
    heroSubtitle: 'Covoare care nu se bat',
    fullDescription:
      'Închipuie-ți o podea din sute de mii de pietricele și, pe ea, copii romani desculți, care n-au lustruit-o niciodată cu ciorapii. Casa a dispărut, dar podeaua e la locul ei și încă spune mituri. Fă un tur de sus și unul de aproape: întâi se vede imaginea, apoi răbdarea.',
    history: [
      {
        title: 'Un oraș pentru o soră',
        year: 'Secolul al II-lea',
        text: 'Împăratul Traian întemeiază Marcianopolisul lângă izvoare bogate. Orașul ajunge repede răscrucea drumurilor dintre Dunăre și mare, cu amfiteatru, depozite și mulți oameni cărora le place să le fie bine acasă.',
      },
      {
        title: 'Un bogătaș comandă o podea',
        year: 'Secolele III–IV',
        text: 'Stăpânul casei tocmește meșteri care amestecă marmură, lut și sticlă colorată. Fiecare pietricică e tăiată de mână. Pentru o împletitură dintr-un colț s-a dus poate mai mult timp decât pentru tot acoperișul.',
      },
      {
        title: 'Împăratul iernează aici',
        text: 'Cât se războiește cu goții, Valens își petrece iernile la Marcianopolis. Câteva sezoane, orașul de lângă Devnia conduce de fapt jumătate din Imperiul Roman.',
      },
      {
        title: 'O oală cu o sută de mii de monede',
        text: 'La niște săpături din Devnia iese la iveală unul dintre cele mai mari tezaure de monede romane de argint din lume. Se vede că stăpânul lui credea că se întoarce curând. A întârziat vreo șaptesprezece secole.',
      },
      {
        title: 'Muzeul vine la mozaic',
        text: 'Arheologii hotărăsc să nu mute cele mai frumoase podele, ci să construiască o clădire deasupra lor. Așa, Meduza vede iar lumina fără să se miște niciun centimetru.',
      },
    ],
    relatedPeople: [
      {
        name: 'Ulpia Marciana',
        role: 'Sora împăratului Traian (sec. I–II)',
        connection:
          'Orașul poartă numele ei. Tradiția povestește că o slujnică de-a ei a scăpat în izvor un vas de aur, iar el a ieșit singur la suprafață.',
      },
      {
        name: 'Împăratul Valens',
        role: 'Stăpânul Imperiului Roman de Răsărit (364–378)',
        connection: 'Își petrece aici iernile războiului cu goții.',
      },
    ],
    nearbySites: [
      {
        name: 'Gorgona Meduza',
        distance: '0 m',
        description: 'Privește-o fără teamă, nu mai împietrește pe nimeni',
      },
      {
        name: 'Izvoarele din Devnia',
        distance: '1 km',
        description: 'Apa pentru care orașul e aici',
      },
    ],
    nearbyAttractions: [
      { distance: '14 km', description: 'O cetate cu pod peste prăpastie' },
      { distance: '16 km', description: 'O pădure de piatră în nisip' },
      { distance: '38 km', description: 'Aurul celui mai vechi metalurgist' },
    ],
    restaurants: [
      { name: 'Restaurantul „Pietricica din pantof”', description: 'Pizza în patru culori' },
      { name: 'Birtul „Meduza la coafor”', description: 'Spaghete, firește' },
      { name: 'Cafeneaua „O sută de mii mărunțiș”', description: 'Dau rest' },
      { name: 'Pensiunea „Izvorul bolborosește”', description: 'O cameră liniștită lângă apă' },
    ],
    mission: {
      title: 'Misiune: bucată cu bucată',
      description: 'Alcătuiește o poveste din podeaua unei case romane.',
      tasks: [
        { text: 'Stai pe pasarela de sus și găsește un animal în mozaic' },
        { text: 'Fotografiază un mozaic fără bliț' },
        { text: 'Alege un pătrat cât palma și numără-i culorile, fără să-l atingi' },
        {
          text: 'Răspunde: al cui păr e din șerpi?',
          quizQuestion: 'Ce femeie cu păr de șerpi privește din mozaicul de la Devnia?',
          quizAnswer: 'Meduza',
          quizHint: 'În mare trăiește un animal cu același nume.',
        },
      ],
      reward: { badge: 'O mie de pietricele', title: 'Oaspete la Marcianopolis' },
    },
    funFact:
      'Anticii credeau că chipul Meduzei sperie răul. Stăpânul casei a pus-o în cea mai frumoasă odaie: un sistem de alarmă frumos, scump și fără abonament.',
    quiz: { answers: ['', 'Circe', 'Afrodita', 'Artemis'] },
  },
  gallery: [
    { caption: 'Meduza privește din podeaua casei romane de la Devnia' },
    { caption: 'O pasăre din pietricele așezate una câte una' },
    { caption: 'Oală cu monede romane după care nu s-a mai întors nimeni' },
  ],
};
