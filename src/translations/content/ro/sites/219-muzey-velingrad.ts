import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Velingrad se naște în 1948 din trei sate cu izvoare fierbinți, iar muzeul adună amintirile tuturor celor trei. Povestea începe cu Cetatea Țepina și cu apeductele de lut și ajunge la tăietorii de lemne a căror muncă ridică orașul. E o încăpere pentru Vela Peeva, tânăra partizană al cărei nume îl poartă orașul, și costume din Cepino cu paftale grele de argint. Partea cea mai veselă e colecția de ouă încondeiate: sute de modele de Paște din Bulgaria și din străinătate, unele atât de mărunte, că se privesc cu lupa.',
    workingHours: 'Iarna (oct.–mar.): lun–sâm 09:00–17:30. Vara (apr.–sept.): zilnic 09:00–17:30.',
    admission: '2 leve (1 €) / 1 levă (0,50 €) elevi. Ghid: 4 leve (2 €).',
    tips: 'Întreabă de ouăle încondeiate: uneori sunt ateliere pentru copii. După muzeu plimbă-te până la Kleptuza, un izvor carstic cu lac și bărci, la vreo jumătate de oră de mers prin parc.',
  },
  content: {
    heroSubtitle: 'Trei sate, un oraș și ouă încondeiate',
    fullDescription:
      'Velingrad se naște când trei sate cu apă caldă hotărăsc să împartă aceeași adresă. Muzeul le strânge amintirile: țevi de lut, costume din Cepino, tesle, paftale. Ultima încăpere strălucește. Acolo sunt ouăle încondeiate, atât de mărunt pictate, că meșterii lor sigur nu răsuflau.',
    history: [
      {
        title: 'Despotul de la Țepina',
        year: 'Secolul al XIII-lea',
        text: 'Deasupra depresiunii, Alexie Slav conduce dintr-o cetate de pe stâncă. Țevile prin care îi venea apa sunt din lut. Câteva sunt aici, în muzeu, uscate de veacuri.',
      },
      {
        title: 'Trei adrese se fac una',
        text: 'Kamenița, Lădjene și Cepino se unesc într-un oraș numit după partizana Vela Peeva. Numele vechi scapă însă în cartiere și în glume.',
      },
      {
        title: 'Orașul apei fierbinți',
        text: 'În vale ies la lumină zeci de izvoare calde, de la călduțe până aproape de fiert. Sportivi, bunici și nepoți se întâlnesc în același bazin.',
      },
    ],
    relatedPeople: [
      {
        name: 'Vela Peeva',
        role: 'Partizană (1922–1944)',
        connection: 'S-a născut la Kamenița și moare la douăzeci și doi de ani. Orașul îi poartă numele.',
      },
    ],
    nearbySites: [
      { name: 'Sala ouălor încondeiate', distance: '0 m', description: 'Sute de modele și nicio omletă' },
      { name: 'Kleptuza', distance: '2 km', description: 'Un izvor care e și lac cu bărci' },
    ],
    nearbyAttractions: [
      { distance: '16 km', description: 'Cetatea despotului nesupus' },
      { distance: '23 km', description: 'Arcade de cărămidă în iarbă' },
    ],
    restaurants: [
      { name: 'Birtul „Apă minerală cu orez”', description: 'Păstrăv și liniște caldă' },
      { name: 'Mehana „Trei sate la o masă”', distance: '300 m', description: 'O porție pentru trei' },
      { name: 'Cofetăria „Oul a rămas întreg”', description: 'Cremă de zahăr ars. Modelul îl mănânci' },
      {
        name: 'Hotel „În halat până seara”',
        distance: '600 m',
        description: 'Bazinul se umple singur din pământ',
      },
    ],
    mission: {
      title: 'Misiune: nu respira deasupra cojii',
      description: 'Mâinile la spate. Ochii înainte.',
      tasks: [
        { text: 'Alege un ou și numără-i culorile' },
        { text: 'Fotografiază de aproape un ou încondeiat' },
        { text: 'Descoperă o pafta și explică-i cuiva ce încheia' },
        {
          text: 'Spune câte sate împart un oraș',
          quizQuestion: 'Din câte sate s-a făcut Velingradul?',
          quizAnswer: 'Din trei',
          quizHint: 'Câți purceluși sunt în poveste.',
        },
      ],
      reward: { badge: 'Încondeietor de ouă', title: 'Al patrulea sat' },
    },
    funFact:
      'Ouăle se scriu cu ceară topită și cu o chișiță subțire, apoi se vopsesc, iar ceara se ia. Rămâne un model alb, care n-a fost vopsit niciodată. Cel mai greu e să nu strănuți.',
    quiz: { answers: ['Din două', '', 'Din cinci', 'Din douăsprezece'] },
  },
  gallery: [
    { caption: 'Muzeul din Velingrad, lângă izvoarele calde' },
    { caption: 'Apa caldă care a adunat trei sate într-un oraș' },
    { caption: 'Un costum din Cepino, din sălile muzeului' },
  ],
};
