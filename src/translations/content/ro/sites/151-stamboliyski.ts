import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Printre grădinile de lângă Slavovița stă vila în care Aleksandăr Stamboliiski scrie, se ceartă și se odihnește de capitală. Fiul de țăran ajunge prim-ministru și trece legi despre pământ și muncă de care se vorbește și azi. În iunie 1923, după lovitura de stat, e prins în ținutul lui natal și ucis. Casa îi păstrează biroul, biblioteca și lucrurile, iar de pe verandă se vede câmpul la care se gândea.',
    workingHours: '08:00–16:30 (lun–vin)',
    admission: '2 leve (1 €) / 1 levă (0,50 €) redus',
  },
  content: {
    heroSubtitle: 'Un prim-ministru cu sapă',
    fullDescription:
      'Printre pomi, lângă Slavovița, stă o vilă în care s-a hotărât jumătate din politica țării. Aleksandăr Stamboliiski venea aici să scrie, să sape și să se certe cu albinele. În iunie 1923, ultimul lui drum trece tot prin locurile astea. De pe verandă se vede câmpul. El i-a fost cel mai lung discurs.',
    history: [
      {
        title: 'Cuvinte citite cu degetul',
        text: 'Băiatul de la țară învață la Sadovo și la Pleven, apoi și în Germania. În ziarul „Zemedelsko zname”, Steagul agricultorilor, scrie așa încât să-l înțeleagă și cei care citesc cu degetul pe rând.',
      },
      {
        title: 'Pământ pentru cei fără pământ',
        text: 'Ajunge prim-ministru după un război pierdut. Îngrădește marile moșii și împarte pământ unor oameni care până atunci îl arau pe al altora. Negustorii și ofițerii nu i-o iartă.',
      },
      {
        title: 'Ultimul drum spre casă',
        text: 'După lovitura de stat din 9 iunie se ascunde în ținutul natal. E prins, iar pe 14 iunie e ucis cu cruzime. Avea patruzeci și patru de ani. Osemintele lui se odihnesc în apropiere, într-un monument-osuar.',
      },
    ],
    relatedPeople: [
      {
        name: 'Aleksandăr Stamboliiski',
        role: 'Politician (1879–1923)',
        connection: 'Avea limba ascuțită, glasul puternic și o grădină pentru care nu găsea timp.',
      },
    ],
    nearbySites: [
      { name: 'Grădina vilei', distance: '0 m', description: 'O bancă, pomi și albine fără partid' },
      { name: 'Biroul', description: 'Masa de scris e exact atât de mare cât trebuie' },
    ],
    nearbyAttractions: [
      { distance: '15 km', description: 'Vechea poartă spre Tracia' },
      { distance: '18 km', description: 'Arcade de cărămidă în mijlocul câmpului' },
    ],
    restaurants: [
      { name: 'Birtul „Demisia după desert”', description: 'Roșii care țin minte pământul' },
      { name: 'Mehana „Sapa se odihnește”', distance: '600 m', description: 'Porc cu praz' },
      { name: 'Cafeneaua „Ședință extraordinară”', description: 'Mese sub nuc' },
      {
        name: 'Pensiunea „Ațipeală ministerială”',
        distance: '1,5 km',
        description: 'Se votează în unanimitate pentru un mic dejun mai târziu',
      },
    ],
    mission: {
      title: 'Misiune: discurs fără microfon',
      description: 'Cinci fraze ajung, dacă sunt ale tale.',
      tasks: [
        { text: 'Urcă pe verandă și promite ceva ce poți să împlinești' },
        { text: 'Fotografiază vila printre crengi' },
        { text: 'Ghicește care copac din grădină e cel mai bătrân' },
        {
          text: 'Spune ale cui voturi le căuta',
          quizQuestion: 'Ce meserie au alegătorii pe care îi conduce Stamboliiski?',
          quizAnswer: 'Agricultori',
          quizHint: 'Se scoală devreme și se uită la cer.',
        },
      ],
      reward: { badge: 'Orator de pe verandă', title: 'Deputat pentru o după-amiază' },
    },
    funFact:
      'Pe vremea lui, tinerii încep să lucreze obligatoriu câteva luni pentru obște. Construiesc drumuri, curăță păduri și sădesc puieți. Unii dintre pinii aceia fac azi cea mai deasă umbră din împrejurimi.',
    quiz: { answers: ['Meșteșugari', 'Mineri', '', 'Ceferiști'] },
  },
  gallery: [
    { caption: 'Vila lui Stamboliiski printre viile de lângă Slavovița' },
    { caption: 'O masă de lucru: aici se scriau discursuri pentru oameni cu sapa' },
    { caption: 'O floarea-soarelui din câmpul pe care îl vezi de pe verandă' },
  ],
};
