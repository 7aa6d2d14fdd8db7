import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Pe dealul Sfânta Petka, deasupra orașului Peștera, stă din nou Peristera, o cetate din secolele IV–VI al cărei nume înseamnă „porumbiță”. Păzea drumul din Tracia spre Rodopi și grâul din toate împrejurimile: s-au găsit magazii cu chiupuri uriașe de lut. O parte din ziduri și turnuri sunt refăcute, iar pe o pasarelă de lemn dai ocol aproape întregului cerc. Noaptea dealul e luminat și orașul adoarme sub el.',
    workingHours: 'Tot anul',
    admission: 'Prețul actual e pe peshtera.bg',
    tips: 'Din oraș urci vreo 15 minute. Vino după-amiaza târziu, pentru priveliște, iar înainte vezi peștera Snejanka, la câțiva kilometri de aici.',
  },
  content: {
    heroSubtitle: 'O porumbiță de piatră deasupra acoperișurilor',
    fullDescription:
      'Peristera se vede din tot orașul Peștera și probabil că îl și supraveghează. Cetatea e refăcută pe jumătate, tocmai cât să te urci pe zid și să-ți închipui cealaltă jumătate. Înăuntru sunt magazii cu chiupuri, o biserică și un rezervor de apă. Orice copil pricepe pe loc ce păzește cetatea: întâi oamenii, apoi pâinea.',
    history: [
      {
        title: 'Un deal cu faimă veche',
        year: 'Înainte de cetate',
        text: 'Încă tracii prețuiesc dealul de pe care se vede toată valea. Lasă în urma lor vetre și vase. Un loc înalt se păzește ușor și se uită greu.',
      },
      {
        title: 'Un imperiu cu cărămizi',
        year: 'Secolele IV–VI',
        text: 'Năvălirile din nord se îndesesc și oamenii caută ziduri groase. Împărații construiesc cetăți ca o plasă, la o zi de drum una de alta. Peristera e un nod în plasa aceasta.',
      },
      {
        title: 'Magazia salvează orașul',
        year: 'Secolul al VI-lea',
        text: 'În chiupuri mari de lut se țin grâu, fasole și vin. Unele sunt atât de mari, că s-ar ascunde în ele un om în toată firea. La asediu sunt mai importante decât săbiile, fiindcă un soldat flămând apără doar bucătăria.',
      },
      {
        title: 'Sfânta Petka de pe deal',
        year: 'Evul Mediu',
        text: 'Când cetatea se golește, locul nu rămâne singur. Oamenii îl leagă de Sfânta Petka și vin mai departe. Și azi unii îi zic dealului pe numele ei, alții, pe al porumbiței.',
      },
      {
        title: 'Se întoarce o jumătate de cetate',
        year: 'Anii 2010',
        text: 'Arheologii scot la lumină cetatea, iar constructorii ridică o parte din ziduri și din turnuri. Seara dealul luminează. Turiștii urcă pentru priveliște și coboară privind ceva mai serios un borcan cu fasole.',
      },
    ],
    relatedPeople: [
      {
        name: 'Iustinian I',
        role: 'Împărat bizantin (482–565)',
        connection:
          'Construiește și întărește cetăți în toată peninsula, pe vremea când Peristera e cel mai puternică.',
      },
    ],
    nearbySites: [
      { name: 'Magaziile cu chiupuri', distance: '0 m', description: 'Bucătăria celor asediați' },
      {
        name: 'Rezervorul de apă',
        distance: '50 m',
        description: 'Tencuit așa încât să nu scape niciun strop',
      },
    ],
    nearbyAttractions: [
      { distance: '5 km', description: 'O poveste albă sub pământ' },
      { distance: '7 km', description: 'Uneltele unor meșteri hoinari' },
      { distance: '16 km', description: 'Biserica tăcută din Batak' },
    ],
    restaurants: [
      {
        name: 'Birtul „Chiup până la streașină”',
        distance: '800 m',
        description: 'Fasole, cârnați și pâine din cuptor',
      },
      {
        name: 'Mehana „Porumbelul curier”',
        distance: '1 km',
        description: 'Tocană poștală cu livrare rapidă',
      },
      { name: 'Cafeneaua „O pană pe masă”', description: 'Cafea cu vedere în sus' },
      {
        name: 'Pensiunea „Metereză cu perdea”',
        distance: '700 m',
        description: 'Camere în fața cetății luminate',
      },
    ],
    mission: {
      title: 'Misiune: provizii pentru asediu',
      description: 'Vezi dacă ai rezista o săptămână în cetate.',
      tasks: [
        { text: 'Găsește, în locul cel mai înalt, piatra care seamănă cu un porumbel' },
        { text: 'Fotografiază un turn sau un zid al cetății' },
        { text: 'Găsește chiupurile și hotărăște ce trei mâncăruri ai pune în ele' },
        {
          text: 'Răspunde: ce înseamnă „Peristera”?',
          quizQuestion: 'Ce înseamnă numele grecesc al cetății Peristera?',
          quizAnswer: 'Porumbiță',
          quizHint: 'Zboară și uneori duce scrisori.',
        },
      ],
      reward: { badge: 'Porumbiță de piatră', title: 'Gospodar la asediu' },
    },
    funFact:
      'Rezervorul cetății e tencuit cu mortar amestecat cu cărămidă pisată. Romanii știau că așa zidul nu lasă apa să treacă, iar constructorii de după ei n-au născocit veacuri la rând o rețetă mai bună.',
    quiz: { answers: ['Cuc', 'Acvilă', 'Rândunică'] },
  },
  gallery: [
    { caption: 'Cetatea Peristera, deasupra orașului Peștera' },
    { caption: 'Un vas de lut pentru proviziile cu care se ține un asediu' },
    { caption: 'Un turn refăcut, de pe care se vede toată valea' },
  ],
};
