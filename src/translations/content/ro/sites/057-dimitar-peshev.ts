import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'O scrisoare scrisă în Adunarea Națională, în martie 1943, ajută la salvarea a aproape cincizeci de mii de evrei din Bulgaria. Autorul ei e Dimităr Peșev din Kiustendil, vicepreședintele parlamentului, care își pierde funcția din cauza ei. Pentru evreii de pe țărmul egeean, din Macedonia Vardarului și din Pirot salvarea nu vine. Casa refăcută a lui Peșev păstrează puține lucruri și multe documente, iar de aici pleci cu întrebarea ce ai fi făcut tu.',
    workingHours: '09:00–17:00 (mar–sâm)',
    admission: '3 leve (1,50 €)',
    tips: 'Citește textul scrisorii până la capăt: sub el sunt 43 de semnături. Muzeul e mic și o jumătate de oră ajunge, dar nu te grăbi.',
  },
  content: {
    heroSubtitle: 'O scrisoare mai tare decât un ordin',
    fullDescription:
      'Dimităr Peșev putea să tacă. În martie 1943, trenurile sunt gata, listele sunt scrise, iar el e vicepreședintele parlamentului și are ce pierde. În loc să tacă, scrie. Muzeul din Kiustendil, unde s-a născut, e mic: fotografii, documente, un text de câteva pagini. Citește-l încet. Cei mai mulți oameni nu ajung niciodată în fața unei asemenea alegeri, dar e bine să știe că și un singur glas cântărește.',
    history: [
      {
        title: 'Un băiat din Kiustendil',
        text: 'Dimităr învață dreptul, ajunge judecător, apoi deputat și ministru. Vorbește liniștit și îi place ordinea. Tocmai de aceea prietenii știu că n-ar încălca-o fără motiv.',
      },
      {
        title: 'Un alt tren, spre Sofia',
        year: 'Martie 1943',
        text: 'Oamenii din Kiustendil află că vecinii lor evrei vor fi duși spre nord. Asen Suicimezov și alți câțiva pornesc imediat spre capitală. Merg drept la Peșev. El stăruie în fața ministrului de interne, și ordinul e oprit.',
      },
      {
        title: 'Patruzeci și trei de semnături',
        year: '17 martie 1943',
        text: 'Peșev scrie un protest către prim-ministru și strânge semnăturile unor deputați din majoritate. Își pierde funcția. Împreună cu protestele Bisericii și ale societății, scrisoarea ajută ca aproape cincizeci de mii de oameni să rămână în viață.',
      },
      {
        title: 'Cei pentru care ajunge prea târziu',
        text: 'Peste unsprezece mii de evrei din Tracia egeeană, din Macedonia Vardarului și din Pirot sunt deportați și aproape nimeni nu se mai întoarce. Peșev știe asta și nu vorbește despre sine ca despre un erou.',
      },
      {
        title: 'Uitat și regăsit',
        text: 'După război, noua putere îl condamnă. Trăiește retras, aproape fără serviciu. Oamenii pe care i-a ajutat îl țin însă minte, iar în 1973 e recunoscut ca Drept între popoare.',
      },
    ],
    relatedPeople: [
      {
        name: 'Dimităr Peșev',
        role: 'Jurist și politician (1894–1973)',
        connection: 'S-a născut la Kiustendil. Muzeul e în casa refăcută a familiei lui.',
      },
      {
        name: 'Asen Suicimezov',
        role: 'Negustor din Kiustendil',
        connection: 'Pleacă la Sofia fiindcă le-a promis prietenilor lui evrei că nu-i va lăsa singuri.',
      },
    ],
    nearbySites: [
      { name: 'Scrisoarea', distance: '0 m', description: 'Câteva pagini care merită citite până la capăt' },
      { name: 'Fotografiile supraviețuitorilor', description: 'Familii care au avut un mâine' },
    ],
    nearbyAttractions: [
      { distance: '450 m', description: 'Tablouri roșii din același oraș' },
      { distance: '550 m', description: 'Statui sub cupola unei vechi moschei' },
      { distance: '1,5 km', description: 'O biserică de vreo mie de ani' },
    ],
    restaurants: [
      { name: 'Birtul „Curtea cu cireși”', description: 'Supă de casă și prăjitură cu cireșe de aici' },
      { name: 'Restaurantul „Colțul luminos”', description: 'O cină liniștită în centru' },
      { name: 'Cafeneaua „Pană și hârtie”', description: 'O masă tăcută pentru o scrisoare lungă' },
      {
        name: 'Pensiunea „Ușa deschisă”',
        distance: '300 m',
        description: 'Camere luminoase și o curte cu un cireș',
      },
    ],
    mission: {
      title: 'Misiune: un singur glas',
      description: 'Citește scrisoarea unui om care n-a tăcut.',
      tasks: [
        { text: 'Găsește scrisoarea și citește măcar primele ei rânduri' },
        { text: 'Fotografiază casa pe dinafară' },
        { text: 'Povestește-i cuiva despre o dată când ai apărat un alt om' },
        {
          text: 'Răspunde: cu ce intră Peșev în istorie?',
          quizQuestion: 'Cu ce faptă intră Dimităr Peșev în istorie, în 1943?',
          quizAnswer: 'Oprește deportarea unor evrei',
          quizHint: 'Datorită lui, mii de oameni nu se urcă în tren.',
        },
      ],
      reward: { badge: 'Încă o semnătură', title: 'Păstrătorul conștiinței' },
    },
    funFact:
      'După război, Peșev e judecat ca deputat al vechii majorități. Îl apără un avocat evreu, Iosif Iașarov. Peșev e condamnat la cincisprezece ani, dar iese din închisoare după vreun an.',
    quiz: {
      answers: [
        'Semnează un tratat de pace',
        'Salvează o bibliotecă din foc',
        '',
        'Construiește un spital de copii',
      ],
    },
  },
  gallery: [
    { caption: 'Casa lui Dimităr Peșev din Kiustendil' },
    { caption: 'O masă de scris ca aceea la care se scrie o scrisoare curajoasă' },
    { caption: 'Lumânări în amintirea celor care n-au putut fi salvați' },
  ],
};
