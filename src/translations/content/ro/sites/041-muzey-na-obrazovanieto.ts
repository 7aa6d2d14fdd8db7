import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'În 1835 se deschide la Gabrovo prima școală laică bulgărească, în care copiii se învață unii pe alții. Muzeul e în clădirea Liceului Aprilov, urmașul ei, și începe cu lada de nisip și arătătorul, ca să ajungă la banca cu călimară și la primele calculatoare. Oamenii mari își regăsesc aici propria clasă, iar copiii, dovada că teme au existat dintotdeauna.',
    admission: '4 leve (2 €)',
  },
  content: {
    heroSubtitle: 'Cea mai lungă recreație din țară',
    fullDescription:
      'La Liceul Aprilov, clopoțelul sună acum pentru vizitatori. Începi cu lădița de nisip în care cei din clasa întâi scriau cu degetul și ajungi la bănci cu călimări și la o clasă cum o țin minte părinții tăi. Aici te poate asculta bunica la lecție. Pregătește o scuză pentru temă.',
    history: [
      {
        title: 'Un dar de la negustori',
        text: 'Vasil Aprilov și alți oameni din Gabrovo plecați la Odessa și la București plătesc o școală nouă. În ea se învață în bulgară, și nu doar rugăciuni. În vreo zece ani, zeci de orașe deschid aceeași școală.',
      },
      {
        title: 'O clădire pentru pași ușori',
        text: 'Școala devine primul liceu bulgar. Clădirea se ridică ani îndelungați și e atât de serioasă, că elevii calcă și azi mai încet pe coridoarele ei.',
      },
      {
        title: 'Un muzeu al băncilor de școală',
        year: 'Din 1973',
        text: 'Abecedare, globuri, uniforme și bilețele de elevi își găsesc casa. Cele mai prețioase sunt caietele: înăuntru mai sunt greșeli corectate cu roșu.',
      },
    ],
    relatedPeople: [
      {
        name: 'Vasil Aprilov',
        role: 'Negustor și binefăcător (1789–1847)',
        connection:
          'Începe să citească despre bulgari când e deja om în toată firea și își preface câștigul în școală.',
      },
      {
        role: 'Învățător și cărturar (cca 1793–1881)',
        connection:
          'Primul învățător de aici. Scrie o gramatică și planșe, fiindcă manuale pur și simplu nu sunt.',
      },
    ],
    nearbySites: [
      { distance: '1 km', description: 'Ora următoare e de râs' },
      {
        name: 'Monumentul lui Aprilov',
        distance: '100 m',
        description: 'Binefăcătorul se uită și azi la școala lui',
      },
    ],
    nearbyAttractions: [
      { distance: '10 km', description: 'Meșteșuguri care se învață cu mâinile' },
      { distance: '11 km', description: 'Un sat în care liniștea e materie de studiu' },
    ],
    restaurants: [
      { name: 'Birtul „Recreația mare”', description: 'Supă, felul doi și nicio lucrare de control' },
      {
        name: 'Bufetul „Ora a cincea, plăcintă”',
        distance: '200 m',
        description: 'Plăcintă caldă cu brânză până la prânz',
      },
      { name: 'Cafeneaua „Pata de cerneală”', description: 'Cafea neagră ca sugativa' },
      { name: 'Hotel „Fără teme”', distance: '700 m', description: 'Micul dejun nu începe la opt' },
    ],
    mission: {
      title: 'Misiune: din nou în clasa întâi',
      description: 'Intră, așază-te și poartă-te mai bine decât ultima oară.',
      tasks: [
        { text: 'Scrie-ți numele cu degetul în aer, de parcă ar fi pe nisip' },
        { text: 'Fotografiază cea mai veche bancă în care ai încăpea' },
        { text: 'Povestește-i cuiva despre învățătorul pe care îl ții minte' },
        {
          text: 'Examen: pe ce scriau cei din clasa întâi?',
          quizQuestion: 'Unde scriau cei mai mici elevi înainte să merite hârtie?',
          quizAnswer: 'Într-o lădiță cu nisip',
          quizHint: 'Copiii fac și azi la fel, dar pe plajă.',
        },
      ],
      reward: { badge: 'Premiant la amintiri', title: 'De serviciu pe clasă' },
    },
    funFact:
      'În prima școală de felul acesta, un singur învățător reușea să se descurce cu vreo sută de copii. Secretul era simplu: cei mari îi învățau pe cei mici. Așa, fiecare învăța lecția de două ori: o dată ca elev și o dată ca dascăl.',
    quiz: { answers: ['', 'Pe ceară', 'Pe tăblițe de lut', 'Pe coajă de mesteacăn'] },
  },
  gallery: [
    { caption: 'Liceul Aprilov, în care învață toată Bulgaria' },
    { caption: 'Lădița cu nisip în care cei din clasa întâi scriu cu degetul' },
    { caption: 'Un numărător cu bile de lemn: calculator fără butoane' },
    { caption: 'Bănci vechi pe care se mai vede cerneala' },
  ],
};
