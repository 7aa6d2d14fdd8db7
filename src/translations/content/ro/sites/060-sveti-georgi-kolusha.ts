import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Biserica Sfântul Gheorghe din cartierul Kolușa e ridicată acum vreo mie de ani și e cea mai veche din Kiustendil. Cupola e mică, pereții sunt din cărămidă și piatră, iar înăuntru au rămas picturi timpurii sub cele din epoca Renașterii naționale. Tradiția spune că aici e îngropat țarul Mihail Șișman, căzut în bătălia de la Velbăjd, în 1330. Curtea ei e unul dintre cele mai liniștite locuri din oraș.',
    admission: '3 leve (1,50 €)',
  },
  content: {
    heroSubtitle: 'Vecinul milenar din Kolușa',
    fullDescription:
      'În cartierul Kolușa, printre curți cu cireși și mașini parcate, stă o biserică de vreo mie de ani. Sfântul Gheorghe e joasă și rotunjoară, cu bolți încrucișate și cărămizi care își schimbă culoarea după ploaie. Cele mai vechi picturi s-au șters atât de tare, că trebuie să le aștepți. Înăuntru nu intră mai mult de vreo douăzeci de oameni. Tocmai cât să se audă când unul dintre ei oftează.',
    history: [
      {
        title: 'O biserică lângă izvoarele fierbinți',
        year: 'Secolele X–XI',
        text: 'Meșterii construiesc o cruce cu cupolă din cărămidă și piatră, așezate în dungi. Orașul trăiește din drumuri și apă caldă. Biserica stă puțin mai la o parte de zgomot, în liniște.',
      },
      {
        title: 'Bătălia de la Velbăjd',
        year: '28 iulie 1330',
        text: 'Țarul Mihail Șișman și regele sârb Ștefan Decianski se întâlnesc în apropiere. Țarul e rănit de moarte. Tradiția spune că e îngropat în biserica asta, iar cercetătorii se ceartă și cu tradiția, și între ei.',
      },
      {
        title: 'Orașul lui Constantin',
        year: 'Secolul al XIV-lea',
        text: 'Ținutul ajunge în stăpânirea lui Constantin Dragaș, a cărui fiică, Elena, va fi împărăteasă a Bizanțului. Unul dintre fiii ei e ultimul împărat al Constantinopolului. Așa, o străduță din Kolușa duce tocmai până la sfârșitul unui imperiu.',
      },
      {
        title: 'O cupolă din alte mâini',
        year: 'Secolul al XIX-lea',
        text: 'Biserica se pustiește și o parte din ea se prăbușește. După Eliberare, oamenii din Kiustendil o ridică din nou, iar zugravii pictează fresce noi peste cele vechi. Pe alocuri, cele două epoci se uită una prin cealaltă.',
      },
      {
        title: 'Slujbă liniștită',
        year: 'Azi',
        text: 'În biserică se slujește, iar de Sfântul Gheorghe curtea se umple de lume. În rest, e a pisicilor și a câtorva vecini care cunosc fiecare crăpătură din ziduri.',
      },
    ],
    relatedPeople: [
      {
        name: 'Țarul Mihail Șișman',
        role: 'Domnitor bulgar († 1330)',
        connection: 'Cade în bătălia de la Velbăjd. Tradiția spune că mormântul lui e la „Sfântul Gheorghe”.',
      },
      {
        name: 'Constantin Dragaș',
        role: 'Stăpânul ținutului († 1395)',
        connection: 'Conduce de la Velbăjd. Din numele lui se naște mai târziu și numele Kiustendil.',
      },
    ],
    nearbySites: [
      { name: 'Picturile vechi', distance: '0 m', description: 'Siluete palide sub culori mai noi' },
      { name: 'Curtea cu banca', description: 'Umbră, cișmea și noutăți de mahala' },
    ],
    nearbyAttractions: [
      { distance: '2 km', description: 'Pautalia, cu zeii și monedele ei' },
      { description: 'Mere și fete pe pânză' },
      { name: 'Hisarlăk', distance: '3 km', description: 'O cetate și o pădure cu vedere spre oraș' },
    ],
    restaurants: [
      { name: 'Birtul „Diaconul face cumpărături”', description: 'Pui cu orez și cireșe de Kiustendil' },
      { name: 'Mehana „Liniște de mahala”', description: 'Brânză la oală și vin de casă' },
      { name: 'Cafeneaua „Cheia e la bunica”', description: 'Dacă e închis, întreabă peste drum' },
      {
        name: 'Pensiunea „O mie de ani și un mic dejun”',
        distance: '400 m',
        description: 'O curte cu cireși și păsări matinale',
      },
    ],
    mission: {
      title: 'Misiune: straturi de culoare',
      description: 'Descoperă trei secole pe un singur perete.',
      tasks: [
        { text: 'Fă ocolul bisericii și găsește rândurile de cărămidă și de piatră' },
        { text: 'Fotografiază cupola pe dinafară' },
        { text: 'Intră în liniște și găsește un loc în care două picturi se acoperă' },
        {
          text: 'Răspunde: cum se numește orașul în Evul Mediu?',
          quizQuestion: 'Cum se numește Kiustendil în Evul Mediu?',
          quizAnswer: 'Velbăjd',
          quizHint: 'E și numele bătăliei în care piere țarul.',
        },
      ],
      reward: { badge: 'Strajă la Velbăjd', title: 'Prietenul Kolușei' },
    },
    funFact:
      'Numele de azi al orașului vine de la stăpânul lui, Constantin Dragaș. „Pământul lui Constantin” se repetă atâta vreme și atât de repede, că la urmă se face Kiustendil.',
    quiz: { answers: ['', 'Borui', 'Sredeț', 'Drăstăr'] },
  },
  gallery: [
    { caption: '„Sfântul Gheorghe” din Kolușa: o mie de ani de cărămidă și piatră' },
    { caption: 'Sfântul călare al cărui nume îl poartă biserica' },
    { caption: 'Un copac lângă Kolușa la sfârșitul primăverii' },
  ],
};
