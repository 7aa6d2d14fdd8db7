import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Deasupra orașului Aitos se înalță stânci în care lumea vede de mult trei frați împietriți umăr la umăr. Tradiția spune că ziua se luptau pentru cei slabi, iar seara se prefăceau în piatră, ca să nu-i găsească nimeni. Chiar numele orașului vine de la cuvântul grecesc pentru vultur, iar de pe stânci înțelegi ușor de ce: cerul de deasupra lor rareori e gol.',
    workingHours: 'Tot anul',
    admission: 'Gratuit',
    tips: 'Urcușul din parcul Slaveeva Reka e scurt, dar abrupt. Jos sunt alei umbrite și un complex etnografic cu meșteșuguri.',
  },
  content: {
    heroSubtitle: 'Trei frați pe marginea Balcanului',
    fullDescription:
      'Într-o zi senină, privirea fuge de pe stâncile din Aitos peste câmp, până la mare. Cele trei figuri de piatră stau pe margine și parcă se ceartă cine a zărit-o primul. Sub ele e parcul, cu umbra și râul, deasupra plutesc păsări. Iar în jur crește „ghenger”, un tufiș țepos cu care orașul se mândrește.',
    history: [
      {
        title: 'Foc sub pământ',
        year: 'Acum zeci de milioane de ani',
        text: 'Pe atunci, aici sunt vulcani. Lava se răcește, crapă în blocuri, iar timpul ia tot ce e mai moale. Rămân stâncile acestea drepte, care de departe seamănă cu niște oameni cu glugă.',
      },
      {
        title: 'Cetatea vulturilor',
        year: 'Antichitate și Evul Mediu',
        text: 'Deasupra drumului spre mare e o cetate numită Aetos. Santinelele privesc câmpia și trecătoarea din spatele lor.',
      },
      {
        title: 'Trei care nu s-au predat',
        text: 'Ziua, frații se băteau pentru cei slabi, iar noaptea împietreau, ca să nu-i găsească nimeni. Unde călcau, stânca se lăsa. Urmele acestea rotunde se numesc și azi Cazanele.',
      },
      {
        title: 'Un tufiș de ghimpi în floare',
        year: 'În fiecare primăvară',
        text: 'Ghengerul înflorește ca niște pernuțe roz pline de țepi. În Bulgaria crește în puține locuri, iar cei din Aitos sunt mândri de el. Un buchet de ghenger nu dăruiește însă nimeni, și pe bună dreptate.',
      },
    ],
    relatedPeople: [
      {
        name: 'Filip Kutev',
        role: 'Compozitor (1903–1982)',
        connection:
          'S-a născut la Aitos. Întemeiază ansamblul cu care cântecul popular bulgăresc face înconjurul lumii.',
      },
    ],
    nearbySites: [
      { name: 'Cei trei frați', distance: '0 m', description: 'Privește-i de pe platformă, nu de aproape' },
      { name: 'Slaveeva Reka', distance: '900 m', description: 'Un parc cu umbră groasă și poduri mici' },
    ],
    nearbyAttractions: [
      {
        name: 'Complexul etnografic Ghenger',
        distance: '1 km',
        description: 'Ciocănașe, războaie de țesut și curți cu meșteșugari',
      },
      { distance: '46 km', description: 'Păsările care zboară deasupra capului tău se așază acolo' },
      { distance: '40 km', description: 'Două cruci deasupra orașului de la mare' },
    ],
    restaurants: [
      { name: 'Mehana „Vulturul e vegetarian”', description: 'Ardei copți și brânză de prin apropiere' },
      { name: 'Grătarul „Al patrulea frate a întârziat”', description: 'De aceea porția lui e liberă' },
      { name: 'Cofetăria „Ecler cu țepi”', description: 'Țepii sunt de ciocolată' },
      {
        name: 'Pensiunea „Privighetoarea cântă fals”',
        distance: '1,2 km',
        description: 'Dar numai înainte de șase dimineața',
      },
    ],
    mission: {
      title: 'Misiune: al patrulea frate',
      description: 'Urcă la stânci și ia locul liber din rând, de la o distanță sigură.',
      tasks: [
        { text: 'Găsește-i pe cei trei frați și hotărăște care e cel mai mare' },
        { text: 'Fotografiază grupul de piatră dinspre potecă' },
        { text: 'Găsește un „cazan”: o adâncitură rotundă în stâncă, ca urma unui uriaș' },
        {
          text: 'Răspunde: ce pasăre se ascunde în nume?',
          quizQuestion: 'Ce pasăre i-a dat numele orașului Aitos?',
          quizAnswer: 'Un vultur',
          quizHint: 'E mare, răpitoare și își face cuibul sus.',
        },
      ],
      reward: { badge: 'Umăr de piatră', title: 'Al patrulea din Aitos' },
    },
    funFact:
      'Numele orașului e grecesc, mândria lui are ghimpi, iar cei mai cunoscuți trei locuitori sunt de piatră. Plicticos n-a fost aici niciodată.',
    quiz: { answers: ['Un șoim', '', 'O barză', 'Un corb'] },
  },
  gallery: [
    { caption: 'Cei trei frați, paznicii de piatră ai orașului Aitos' },
    { caption: 'Un zid al cetății vechi, deasupra drumului spre mare' },
    { caption: 'Pasărea răpitoare care îi dă orașului Aitos nume de vultur' },
  ],
};
