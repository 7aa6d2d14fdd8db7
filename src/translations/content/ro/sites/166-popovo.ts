import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Lângă Popovo, romanii au construit o cetate cu turnuri înalte, iar muzeul din oraș începe de acolo. Cetatea se numește Kovacevsko Kale și a dat la iveală monede, arme, podoabe și unelte din mai multe veacuri. Urmează costume de kapanți și de strămutați, meșteșuguri și odăi de la începutul secolului al XX-lea, când calea ferată schimbă orașul.',
    workingHours: 'Lun–vin 09:00–18:00, Sâm–dum 10:00–18:00',
    admission: '5,87 leve (3 €) / 3,91 leve (2 €) redus / copii sub 7 ani gratuit',
    tips: 'Leagă muzeul de Kovacevsko Kale, la vreo 6 km de oraș, unde o parte din ziduri și turnuri sunt refăcute. Vino într-o zi de lucru: atunci are cine să-ți povestească.',
  },
  content: {
    heroSubtitle: 'O cetate, un tren și un șorț de la kapanți',
    fullDescription:
      'Popovo îi datorează mult unei gări, dar istoria lui nu începe cu peronul. În împrejurimi, romanii au ridicat o cetate cu turnuri groase, iar kapanții, bulgari din partea locului, purtau șorțuri pe care aproape niciun model nu se repetă. Muzeul le adună pe amândouă. La ieșire înțelegi de ce unele orașe nu sunt în manual: sunt prea ocupate să trăiască.',
    history: [
      {
        title: 'Turnuri lângă un drum vechi',
        year: 'Secolul al IV-lea',
        text: 'Romanii construiesc un oraș întărit lângă Kovaceveț de azi. Își păzesc drumul și magaziile. Oamenii din jur aduc grâu, și în curând cetatea e un loc unde poți nu doar să păzești, ci și să cumperi.',
      },
      {
        title: 'Căpănții și alți vecini',
        text: 'Prin părțile acestea trăiesc kapanții, vestiți pentru costumele lor pestrițe și pentru obiceiurile lor. Încetul cu încetul vin strămutați din Balcan și din alte locuri. La piață se târguiesc în cinci graiuri și se înțeleg în unul.',
      },
      {
        title: 'Orașul se întoarce spre șine',
        text: 'Calea ferată dintre Sofia și Varna trece prin Popovo. Negustorii nu mai întreabă dacă drumul e noroios, ci la cât e trenul. Lângă linie apar magazii, mori și restaurante.',
      },
      {
        title: 'O lopată lângă turn',
        year: 'Secolele XX–XXI',
        text: 'Arheologii cercetează Kovacevsko Kale și găsesc monede, arme, unelte și podoabe. O parte din ziduri sunt refăcute.',
      },
    ],
    relatedPeople: [
      {
        name: 'Căpănții',
        role: 'Locuitori din părțile Razgrad și Popovo',
        connection:
          'Păstrează dansuri, cusături și obiceiuri. O parte din hainele lor vechi se văd la muzeu.',
      },
    ],
    nearbySites: [
      {
        name: 'Costumele de kapanți',
        distance: '0 m',
        description: 'Un model pentru care îți trebuie ochi răbdători',
      },
      { name: 'Gara', distance: '800 m', description: 'Locul de unde pornește orașul nou' },
    ],
    nearbyAttractions: [
      { name: 'Kovacevsko Kale', distance: '6 km', description: 'Turnuri refăcute în mijlocul câmpului' },
      { distance: '46 km', description: 'Un oraș boieresc de piatră' },
      { distance: '57 km', description: 'Picturi în stâncă' },
    ],
    restaurants: [
      { name: 'Birtul „Linia a patra”', distance: '400 m', description: 'Tocană, ghiveci și un prânz iute' },
      { name: 'Mehana „Turnul a strănutat”', description: 'Ardei prăjiți și brânză frecată cu usturoi' },
      { name: 'Cofetăria „Șorț cu glazură”', description: 'Biscuiți pestriți de la un capăt la altul' },
      {
        name: 'Hotel „Țăcănit în depărtare”',
        distance: '700 m',
        description: 'Geamuri bune și o gară aproape',
      },
    ],
    mission: {
      title: 'Misiune: tren pentru secolul al IV-lea',
      description: 'Găsește lucruri care au sosit fără bilet.',
      tasks: [
        { text: 'Găsește o monedă sau o unealtă romană și hotărăște la ce ți-ar folosi' },
        { text: 'Fotografiază clădirea muzeului' },
        { text: 'Alege o cusătură de pe un costum și ține minte trei culori din ea' },
        {
          text: 'Răspunde: cum se numește cetatea de lângă oraș?',
          quizQuestion: 'Cum se numește cetatea romană de lângă Popovo?',
          quizAnswer: 'Kovacevsko Kale',
          quizHint: 'Numele vine de la fierar, pe bulgărește „kovaci”.',
        },
      ],
      reward: { badge: 'Model de kapanți', title: 'Călător din Popovo' },
    },
    funFact:
      'Cuvântul „kale” înseamnă „cetate” în turcă. De aceea, în Bulgaria sunt kale și acolo unde nimeni nu mai ține minte nici bătălia, nici învingătorul.',
    quiz: { answers: ['Oveci', '', '', 'Kaleto'] },
  },
  gallery: [
    { caption: 'O oală cu monede din muzeul de la Popovo' },
    { caption: 'Un costum de kapanți, cu modele care aproape că nu se repetă' },
    { caption: 'Zidurile de la Kovacevsko Kale, ridicate de romani' },
  ],
};
