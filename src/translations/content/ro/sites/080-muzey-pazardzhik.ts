import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Pazardjik e de veacuri oraș de iarmaroace, iar muzeul lui e așezat ca o piață bună: câte puțin din toate și mereu cu o poveste. Figurinele preistorice din tumulii din jur au mii de ani, iar lângă ele sunt frâie trace, cămăși de zale și mărfuri din prăvălii. Muzeul e întemeiat încă din 1911 și e printre cele mai vechi din țară. Colecția etnografică e într-o casă din apropiere, cu fațada pictată.',
    admission: '4 leve (2 €)',
    tips: 'Nu rata expoziția etnografică din casa lui Nikolaki Hristovici, una dintre cele mai frumoase din oraș.',
  },
  content: {
    heroSubtitle: 'O piață deschisă de opt mii de ani',
    fullDescription:
      'Numele orașului înseamnă „piață mică”, iar muzeul se poartă exact așa. Lângă o zeiță de lut stau un frâu, o balanță, un șorț țesut și o cămașă de zale. Fiecare rând e altă tarabă, doar că nu strigă nimeni și nu te poți tocmi. Alege un singur lucru și rămâi lângă el. Restul îl povestește el.',
    history: [
      {
        title: 'Lângă Marița',
        year: 'Acum 8.000 de ani',
        text: 'Primii agricultori fac case din pari și lut. Casele ardeau, iar ei construiau altele deasupra. Așa se nasc movilele pe care le vezi azi din tren.',
      },
      {
        title: 'Iarmarocul',
        year: 'Secolele XV–XIX',
        text: 'Orașul e pe drumul spre Constantinopol și lumea se oprește. Vinde orez, fier, piei și noutăți. Noutățile ajung cel mai departe. Departe ajunge și Konstantin Velicikov, un băiat de aici care devine scriitor, pictor și ministru.',
      },
      {
        title: 'Unul dintre primele muzee',
        text: 'Învățători și orășeni încep să strângă vechituri de pe ogoare și din poduri. Așa capătă Pazardjikul unul dintre cele mai timpurii muzee din țară.',
      },
    ],
    relatedPeople: [
      {
        name: 'Nikolaki Hristovici',
        role: 'Negustor și donator (sec. XIX)',
        connection: 'Își face o casă cu o asemenea fațadă, că azi casa însăși e exponat.',
      },
    ],
    nearbySites: [
      { distance: '100 m', description: 'Casa pictată pe dinăuntru' },
      { description: 'Grădina de nuc dintr-o biserică' },
      {
        name: 'Casa lui Nikolaki Hristovici',
        distance: '300 m',
        description: 'O fațadă gălbuie care zâmbește',
      },
    ],
    nearbyAttractions: [{ distance: '45 km', description: 'Poiana în care se hotărăște răscoala' }],
    restaurants: [
      { name: 'Birtul „Piața mică e mare”', description: 'Mâncăruri cu orez din câmpie' },
      {
        name: 'Grătarul „Nu mai încap în zale”',
        distance: '200 m',
        description: 'Prânz pentru cavaleri în repaus',
      },
      { name: 'Cafeneaua „Zeiță de lut, ceașcă de porțelan”', description: 'Prăjitură fără coafură' },
      { name: 'Hotel „Ultima tarabă”', distance: '500 m', description: 'Se închid obloanele, nu și ușa' },
    ],
    mission: {
      title: 'Misiune: cumpărător fără bani',
      description: 'Poți alege un singur lucru. Nu-l poți lua.',
      tasks: [
        { text: 'Alege un lucru și spune de ce ar da cineva o oaie pe el' },
        { text: 'Fotografiază o figurină preistorică' },
        { text: 'Găsește două lucruri între care sunt cel puțin o mie de ani' },
        {
          text: 'Tradu vechiul nume al orașului',
          quizQuestion: 'Ce înseamnă numele „Tatar Pazardjik”?',
          quizAnswer: 'Târgușor tătărăsc',
          quizHint: 'Un târg, dar la diminutiv.',
        },
      ],
      reward: { badge: 'Negustor de minuni', title: 'Client din mileniul al optulea' },
    },
    funFact:
      'Figurinele preistorice n-au adesea chip, dar au pieptănături, cingători și haine cu modele. Acum opt milenii moda era deja importantă, iar trăsăturile feței mai puteau aștepta.',
    quiz: { answers: ['Un mare turn tătărăsc', '', 'Podul tătarilor', 'Râu tătărăsc'] },
  },
  gallery: [
    { caption: 'Coiful unui războinic în vitrinele muzeului din Pazardjik' },
    { caption: 'Un șorț țesut din satele Câmpiei Trace' },
    { caption: 'Un vas de lut făcut cu mult înainte de oraș și de piața lui' },
  ],
};
