import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Skaklia de la Vrața cade de pe marginea Balcanului drept deasupra orașului și, când e plină de apă, se vede chiar de pe străzile lui. Are peste o sută de metri și e printre cele mai înalte cascade din țară, dar apa ei vine doar în vizită: când se topește zăpada și după ploi mari. În lunile uscate rămâne o stâncă udă, cu dungi întunecate după care i se cunoaște drumul. Poteca trece printr-o pădure de fagi și pe scări, pe lângă pereții îndrăgiți de alpiniști, și se termină pe o platformă cu vedere spre toată câmpia.',
    workingHours: 'Tot anul',
    admission: 'Gratuit',
    tips: 'Vino între martie și mai, când e cea mai multă apă. Poteca începe de la marginea orașului, e abruptă și urcă vreo două ore, așa că ia bețe și o haină în plus.',
  },
  content: {
    heroSubtitle: 'O cascadă în vizită, nu cu chirie',
    fullDescription:
      'Skaklia vine când hotărăște ea. Când se topește zăpada, panglica ei albă se vede tocmai din piața din Vrața, iar în august rămâne doar o amintire udă pe stâncă. Poteca te urcă printr-o pădure de fagi, până la niște scări și o terasă cu o câmpie întreagă. Dacă apa nu-i acasă, priveliștea măcar nu se evaporă.',
    history: [
      {
        title: 'Marginea Balcanului',
        year: 'Milioane de ani',
        text: 'Platoul de calcar de deasupra orașului Vrața se termină cu un perete drept, înalt cât un bloc cu treizeci de etaje. Pârâul ajunge la margine și nu-i mai rămâne decât un lucru: să sară.',
      },
      {
        title: 'Drumul poetului',
        year: 'Secolul al XIX-lea',
        text: 'Scriitori și poeți trec pe sub stâncile de la Vrața și le duc cu ei în notele de călătorie. O rimă la „Skaklia” se găsește însă greu.',
      },
      {
        title: 'Trepte spre margine',
        year: 'Secolul al XXI-lea',
        text: 'Scări de lemn și balustrade fac urcușul abordabil, dar nu și drept. Pe drum sunt bănci, iar de pe fiecare orașul pare mai mic.',
      },
    ],
    relatedPeople: [
      {
        name: 'Alpiniștii din Vrața',
        role: 'Cățărători pe calcar',
        connection:
          'Învață să se cațere pe pereții drepți de deasupra orașului. Cascada le e vecină și nu e mereu acasă.',
      },
    ],
    nearbySites: [
      {
        name: 'Pădurea de fagi',
        distance: '300 m',
        description: 'Umbroasă până la prânz, de aur în octombrie',
      },
      { name: 'Platforma de sus', distance: '1 km', description: 'Toată Câmpia Dunării la picioarele tale' },
    ],
    nearbyAttractions: [
      { distance: '3 km', description: 'Un tezaur de argint găsit într-o grădină' },
      { distance: '9 km', description: 'O peșteră cu țurțuri de gheață' },
      { distance: '6 km', description: 'Capătul drumului lui Botev' },
    ],
    restaurants: [
      {
        name: 'Birtul „Râul întârzie”',
        distance: '2 km',
        description: 'Ardei copți cu brânză și turtă caldă',
      },
      { name: 'Grătarul „Mititel la verticală”', description: 'Îți dă puteri pentru coborâre' },
      { name: 'Cafeneaua „Stropi pe ochelari”', description: 'Ciocolată caldă' },
      {
        name: 'Hotel „Fereastră spre săritură”',
        distance: '2,5 km',
        description: 'În martie adormi cu o cascadă',
      },
    ],
    mission: {
      title: 'Misiune: întâlnire cu o întârziată',
      description: 'Cascada nu confirmă ora. Tu urcă totuși.',
      tasks: [
        { text: 'Găsește pe stâncă urma întunecată a apei' },
        { text: 'Fotografiază cascada sau drumul pe care cade' },
        { text: 'Odihnește-te de trei ori și privește de fiecare dată în altă parte' },
        {
          text: 'Spune când e cea mai multă apă',
          quizQuestion: 'Când are Skaklia de la Vrața cea mai multă apă?',
          quizAnswer: 'Primăvara',
          quizHint: 'Atunci se predă zăpada de sus.',
        },
      ],
      reward: { badge: 'Oaspete la timp, gazdă întârziată', title: 'Cu căciula udă' },
    },
    funFact:
      'În iernile aspre, cascada îngheață de sus până jos, iar cățărătorii urcă pe ea cu pioletul. Puține sunt locurile unde poți urca pe un râu.',
    quiz: { answers: ['În august', 'De Sânziene', 'Doar noaptea'] },
  },
  gallery: [
    { caption: 'Skaklia, panglica albă și subțire de deasupra orașului Vrața' },
    { caption: 'Pădurea de fagi prin care urcă poteca' },
    { caption: 'Toamna, apa se întoarce cu primele ploi' },
  ],
};
