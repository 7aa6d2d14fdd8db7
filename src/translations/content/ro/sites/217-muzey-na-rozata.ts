import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Muzeul Trandafirului miroase frumos încă de la ușă și nu e parfum, ci vase de ulei de trandafiri vechi de o sută de ani. Pentru un kilogram de ulei îți trebuie peste trei tone de flori, culese cu mâna înainte să se ridice soarele. Vezi cazanele de aramă, vasele în care uleiul pleca spre Paris și laboratorul unde era dat de gol cel fals. Fotografiile de la cules arată familii întregi în grădini, iar în parcul din față înfloresc zeci de soiuri. Uleiul de la Kazanlâk intră și azi în cele mai scumpe parfumuri din lume.',
    workingHours: 'Zilnic 09:00–17:00. În mai și iunie se închide mai târziu.',
    admission: '6 leve (3 €). Ghid: 10 leve (5 €).',
    tips: 'Vino la sfârșitul lui mai sau la începutul lui iunie: atunci e Sărbătoarea Trandafirului, dar și cea mai mare înghesuială. Plimbă-te prin Rozarium și gustă dulceață de trandafiri.',
  },
  content: {
    heroSubtitle: 'Trei tone de petale într-o sticluță',
    fullDescription:
      'Trandafirul se culege în zori, cu degete reci și spini în mâneci, fiindcă imediat ce arde soarele, parfumul își ia zborul. Muzeul din Kazanlâk vorbește despre munca asta grăbită: coșuri, cazane de aramă, sticluțe și oameni care recunoșteau uleiul adevărat dintr-o singură mirosire. Afară e Rozariumul. Dacă ești aici în mai, ia-te după nas.',
    history: [
      {
        title: 'Un trandafir își caută valea',
        year: 'Secolul al XVII-lea',
        text: 'Trandafirul de ulei vine dinspre răsărit și găsește între Balcan și Sredna Gora tot ce-i trebuie: rouă, pământ ușor și ierni blânde. Rămâne pentru totdeauna.',
      },
      {
        title: 'Picături pentru Paris',
        year: 'Secolul al XIX-lea',
        text: 'Negustorii din Kazanlâk trimit ulei în Europa, în vase de metal pecetluite cu ceară. Drumul e lung, iar încărcătura costă cât o casă. De aceea, paznicul doarme cu un ochi.',
      },
      {
        title: 'Orașul sărbătorește o floare',
        text: 'La Kazanlâk are loc prima sărbătoare a trandafirului. Sunt flori, fapte bune și oameni în hainele cele mai frumoase. După mai bine de un veac încă se alege o regină, dar treaba începe tot la cinci dimineața.',
      },
      {
        title: 'Un savant printre spini',
        text: 'Konstantin Malkov face un câmp de trandafiri pentru experiențe. Studiază care plantă dă mai mult ulei, când se culege și cum se recunoaște înșelătoria.',
      },
      {
        title: 'O expoziție care miroase frumos',
        text: 'Se deschide o colecție de muzeu despre trandafir, iar mai târziu ea se mută într-o clădire nouă, în parc. Unul dintre vasele pentru ulei a fost umplut ultima dată în 1947 și încă miroase.',
      },
    ],
    relatedPeople: [
      {
        name: 'Konstantin Malkov',
        role: 'Agronom',
        connection: 'Cu el începe la Kazanlâk cercetarea trandafirului de ulei.',
      },
      {
        name: 'Culegătoarele de trandafiri',
        role: 'Oamenii din schimbul cel mai matinal',
        connection:
          'Culeg floare cu floare înainte de prânz. Fără mâinile lor nu e nici ulei, nici sărbătoare.',
      },
    ],
    nearbySites: [
      { name: 'Rozariumul', distance: '0 m', description: 'Trandafiri din multe țări, fiecare cu firea lui' },
      { distance: '350 m', description: 'Cai pictați sub o movilă tracă' },
    ],
    nearbyAttractions: [
      { distance: '16 km', description: 'Cupole printre coaste verzi' },
      { distance: '38 km', description: 'O piață romană cu concerte' },
    ],
    restaurants: [
      { name: 'Restaurantul „Spin în furculiță”', description: 'Miel, salată verde și nimic roz' },
      { name: 'Birtul „Cazan fără fum”', distance: '300 m', description: 'Bucate de casă lângă parc' },
      { name: 'Cofetăria „Cinci dimineața”', description: 'Dulceață de trandafiri și fețe somnoroase' },
      { name: 'Cafeneaua „Nasul hotărăște”', description: 'Limonadă cu o picătură de surpriză' },
      { name: 'Hotel „O petală sub ușă”', distance: '700 m', description: 'Ferestre spre vale' },
    ],
    mission: {
      title: 'Misiune: nasul negustorului',
      description: 'Recunoaște trandafirul cu ochii închiși.',
      tasks: [
        { text: 'Găsește un cazan de aramă și urmărește drumul aburului cu degetul în aer' },
        { text: 'Fotografiază un trandafir sau o tufă de trandafiri, fără să rupi nimic' },
        { text: 'Miroase trei lucruri și așază-le de la cel mai tăcut la cel mai tare' },
        {
          text: 'Răspunde: când se culege trandafirul?',
          quizQuestion: 'În ce parte a zilei se culege trandafirul de ulei?',
          quizAnswer: 'Dimineața',
          quizHint: 'Înainte să ardă soarele și înainte ca multă lume să ia micul dejun.',
        },
      ],
      reward: { badge: 'Picătură de trandafir', title: 'Culegător fără spini' },
    },
    funFact:
      'Pentru un gram de ulei de trandafiri se duc peste o mie de flori. De aceea negustorii de demult numărau picăturile, nu sticlele.',
    quiz: { answers: ['La prânz', 'După-amiaza', 'La miezul nopții'] },
  },
  gallery: [
    { caption: 'Cazanul de aramă al muzeului, printre rândurile de trandafiri' },
    { caption: 'Trandafir de ulei, cules înainte să ardă soarele' },
    { caption: 'Un costum pentru sărbătoarea trandafirului, care își alege și o regină' },
  ],
};
