import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Meșteri din ținutul Castoriei se așază la Brațigovo în secolul al XVIII-lea și construiesc biserici, poduri și case în toată Tracia. Muzeul le păstrează uneltele și cuvinte din graiul secret după care se recunoșteau pe șantier. Cealaltă jumătate a poveștii e despre aprilie 1876, când Brațigovo rezistă mai bine de o săptămână sub conducerea lui Vasil Petleșkov. El ia asupra lui toată vina, ca să-i salveze pe ceilalți.',
    admission: '4 leve (2 €) / 2 leve (1 €) redus / ghid 10 leve (5 €)',
  },
  content: {
    heroSubtitle: 'Meșteri cu limbă secretă',
    fullDescription:
      'Meșterii din Brațigovo puteau să ridice un pod, o clopotniță și o casă fără să ridice și vocea, fiindcă vorbeau într-o limbă pe care n-o mai înțelegea nimeni. Muzeul păstrează ferăstraie, planșete și cuvinte din graiul acela. Apoi povestea trece la aprilie 1876, când aceleași mâini ridică întărituri în jurul propriului oraș. Se pare că meșterii știu și când să nu cedeze.',
    history: [
      {
        title: 'Cei veniți din ținutul Castoriei',
        year: 'Secolul al XVIII-lea',
        text: 'Zidari și dulgheri sosesc din nordul Greciei de azi, cu familii, ciocane și cântece. Le plac piatra și apa. Rămân, și în curând nicăieri în Tracia nu se mai ridică o clădire serioasă fără un om din Brațigovo.',
      },
      {
        title: 'Cum se șoptește pe șantier',
        year: 'Secolul al XIX-lea',
        text: 'Meșterii zic pâinii, banilor și stăpânului cu vorbe născocite. Așa pot hotărî prețul în timp ce clientul stă între ei și dă din cap.',
      },
      {
        title: 'Un oraș cu baricade',
        year: 'Aprilie – mai 1876',
        text: 'Brațigovo se răscoală și rezistă mai bine de o săptămână. Întăriturile sunt făcute de oameni care se pricep la ziduri. Atacurile sunt respinse până când vine armata.',
      },
      {
        title: 'Omul care a luat vina',
        year: 'Mai 1876',
        text: 'Vasil Petleșkov e chinuit ca să-i dea de gol pe conspiratori. Spune că nu mai e nimeni vinovat. Moare din pricina rănilor, iar sute de oameni rămân în viață datorită acestei minciuni.',
      },
      {
        title: 'Ciocane în cui',
        year: 'Azi',
        text: 'Uneltele sunt lustruite de folosință, iar pe mânere se vede locul degetului mare. Afară stau încă în picioare case cu streșini largi, făcute de aceleași mâini. Uită-te la colțuri: sunt drepte și fără laser.',
      },
    ],
    relatedPeople: [
      {
        name: 'Vasil Petleșkov',
        role: 'Conducător al răscoalei (1845–1876)',
        connection: 'Conduce apărarea orașului Brațigovo și ia toată vina asupra lui.',
      },
    ],
    nearbySites: [
      { name: 'Uneltele meșterilor', distance: '0 m', description: 'Ferăstraie, rindele și mânere netezite' },
      {
        name: 'Biserica Sfântul Ioan Botezătorul',
        distance: '200 m',
        description: 'Lucru trainic, pentru propriul oraș',
      },
    ],
    nearbyAttractions: [
      { distance: '7 km', description: 'O cetate cu nume de porumbiță' },
      { distance: '10 km', description: 'O peșteră albă cu o locatară din povești' },
      { distance: '20 km', description: 'Alt oraș care luptă până la capăt' },
    ],
    restaurants: [
      { name: 'Birtul „Fir cu plumb și fiertură”', description: 'Ciorbă așezată în straturi' },
      { name: 'Mehana „Meșterul măsoară din ochi”', description: 'Porții mari, fără unitate de măsură' },
      { name: 'Cofetăria „Ferăstrău pentru tort”', description: 'Felii drepte, pe cuvânt' },
      {
        name: 'Pensiunea „Unghi drept”',
        distance: '300 m',
        description: 'Tavane de lemn și paturi orizontale',
      },
    ],
    mission: {
      title: 'Misiune: vorbește ca meșterii',
      description: 'Află cum se construiește, cum se apără și cum se tace.',
      tasks: [
        { text: 'Găsește în muzeu o unealtă folosită și azi' },
        { text: 'Fotografiază o casă veche sau biserica din Brațigovo' },
        { text: 'Născocește trei cuvinte secrete și încearcă să-ți comanzi prânzul cu ele' },
        {
          text: 'Răspunde: ce meserie au oamenii din Brațigovo?',
          quizQuestion: 'Ce erau de meserie vestiții meșteri din Brațigovo?',
          quizAnswer: 'Constructori',
          quizHint: 'După ei rămân case, poduri și biserici.',
        },
      ],
      reward: { title: 'Păstrătorul graiului secret' },
    },
    funFact:
      'Graiul secret avea vreo șapte sute de cuvinte. Doi meșteri puteau discuta cât de bogat e clientul în timp ce el îi cinstea cu rachiu.',
    quiz: { answers: ['Pescari', '', 'Aurari', 'Luntrași'] },
  },
  gallery: [
    { caption: 'Brațigovo, orașul meșterilor constructori' },
    { caption: 'O clopotniță ridicată de zidari din Brațigovo' },
    { caption: 'O casă cu streașină largă, construită pentru strănepoți' },
  ],
};
