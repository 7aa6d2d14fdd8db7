import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Klisura arde în ultimele zile ale lui aprilie 1876, de aceea aproape tot ce e în muzeu e salvat din cenușă sau adus înapoi de oameni care l-au păzit pe ascuns. Aici afli despre Borimecikata, despre tunul din lemn de cireș și despre șirul lung de fugari spre Koprivștița. În săli se află și clopotul care a vestit răscoala pe 20 aprilie. În jur e Valea Trandafirilor, iar în luna mai miroase tot orașul.',
    admission: '3 leve (1,50 €)',
    tips: 'Urcă până la locul numit Zli Dol: de acolo s-au apărat răsculații. Trandafirii se culeg de la sfârșitul lui mai până la mijlocul lui iunie; vino dimineața devreme.',
  },
  content: {
    heroSubtitle: 'Un tun de cireș și un parfum de trandafir',
    fullDescription:
      'La Klisura, două lucruri se fac cu răbdare: uleiul de trandafiri și istoria. În primăvara lui 1876, orașul schimbă cazanele pe tranșee și urcă pe dealul Zli Dol tunuri scobite din trunchiuri de cireș. Libertatea ține câteva zile, iar focul ia aproape totul. Muzeul păstrează ce a rămas în pământ, în lăzile altora și în povești. Dacă urci pe deal, le vezi pe amândouă: vechile tranșee și rândurile de trandafiri.',
    history: [
      {
        title: 'Trandafirari și abagii',
        year: 'Secolul al XIX-lea',
        text: 'Cei din Klisura distilează trandafiri, țes și fac negoț. Pe ulicioarele cotite sunt case frumoase și o școală, iar în cârciumi se citește ziarul cu voce tare. La prima vedere, nimeni n-are de ce să riște.',
      },
      {
        title: 'Un oraș cu străji',
        year: 'Aprilie 1876',
        text: 'După vestea din Koprivștița, Klisura se răscoală. Ridică un steag, sapă tranșee și alege cine stă de pază. Primul foc din tunul de cireș face mai mult zgomot decât pagubă, dar oamenii răsuflă ușurați: trage!',
      },
      {
        title: 'Ziua focului',
        year: '26 aprilie 1876',
        text: 'Tosun bei atacă cu mii de bașbuzuci și apărarea cade. Locuitorii fug spre Koprivștița prin frigul din Sredna Gora. Merg noaptea, cu copiii în brațe.',
      },
      {
        title: 'Un roman în loc de monument',
        text: 'În „Sub jug”, Vazov își trimite personajele chiar pe dealul acesta. Borimecikata din carte are un model adevărat, din Klisura. Cititorii îl cunosc mai bine decât pe mulți generali.',
      },
      {
        title: 'Din nou trandafiri',
        year: 'Azi',
        text: 'Supraviețuitorii se întorc, construiesc și plantează iar tufele. Muzeul stă printre case mai tinere decât poveștile lor. În mai, dis-de-dimineață, culegătorii trec pe lângă aceleași dealuri cu șorțurile pline.',
      },
    ],
    relatedPeople: [
      {
        name: 'Nikola Karadjov',
        role: 'Conducătorul răscoalei din Klisura',
        connection: 'E în fruntea comitetului secret și a apărării orașului.',
      },
      {
        name: 'Ivan Tankov, Borimecikata',
        role: 'Răsculat din Klisura',
        connection:
          'Voinicul din Klisura din care Vazov face un personaj din „Sub jug”. Porecla înseamnă „cel care se bate cu ursul”.',
      },
    ],
    nearbySites: [
      { name: 'Tunul din lemn de cireș', distance: '0 m', description: 'Lemn, fier și multă speranță' },
      {
        name: 'Dealul Zli Dol',
        distance: '1,5 km',
        description: 'Tranșeele apărătorilor și priveliște spre oraș',
      },
    ],
    nearbyAttractions: [
      { distance: '13 km', description: 'Drumul pe care au fugit cei din Klisura se termină aici' },
      { distance: '34 km', description: 'Orașul scriitorului care îi descrie' },
      {
        name: 'Grădinile de trandafiri',
        distance: '2 km',
        description: 'Rânduri roz în mai, verzi în restul anului',
      },
    ],
    restaurants: [
      { name: 'Birtul „Trandafir în buzunar”', description: 'Supă de miel și orez cu lapte' },
      {
        name: 'Mehana „Porție cât un urs”',
        description: 'Pentru oameni cu pofta de mâncare a Borimecikatei',
      },
      {
        name: 'Cofetăria „Zece picături de ulei”',
        description: 'Dulceață de trandafiri și napolitane crocante',
      },
      {
        name: 'Pensiunea „S-a răcit cazanul”',
        distance: '300 m',
        description: 'O curte cu trandafiri și un leagăn vechi',
      },
    ],
    mission: {
      title: 'Misiune: străjile de pe Zli Dol',
      description: 'Privește orașul de pe dealul de pe care a fost apărat.',
      tasks: [
        { text: 'Găsește tunul din lemn de cireș și numără cercurile de fier' },
        { text: 'Fotografiază muzeul sau un monument al răscoalei din Klisura' },
        { text: 'Găsește clopotul care cheamă Klisura pe 20 aprilie' },
        {
          text: 'Răspunde: din ce lemn sunt tunurile?',
          quizQuestion: 'Din ce lemn sunt tunurile răsculaților din Klisura?',
          quizAnswer: 'Cireș',
          quizHint: 'Fructele lui, copiii și le pun și la urechi, ca pe niște cercei.',
        },
      ],
      reward: { badge: 'Strajă pe Zli Dol', title: 'Trandafir din Klisura' },
    },
    funFact:
      'Pentru un kilogram de ulei de trandafiri trebuie peste trei tone de flori. De aceea culegătorii se scoală înaintea soarelui: odată cu căldura pleacă și parfumul.',
    quiz: { answers: ['', 'Stejar', 'Pin', 'Nuc'] },
  },
  gallery: [
    { caption: 'Muzeul din Klisura, orașul trandafirilor' },
    { caption: 'Cazanul în care trandafirii se fac ulei' },
    { caption: 'Un trandafir dimineața devreme, înainte de cules' },
  ],
};
