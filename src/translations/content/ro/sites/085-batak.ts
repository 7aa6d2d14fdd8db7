import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Batak e un nume pe care în 1876 îl aud toate capitalele Europei. Muzeul povestește fără strigăte: cum un sat harnic din Rodopi se răscoală, cum îi sunt uciși oamenii cu miile și cum reportajele americanului Januarius MacGahan zguduie conștiința lumii. Fotografii, lucruri și liste de nume umplu sălile. Aici se vorbește încet, iar după aceea se tace mult.',
    admission: '4 leve (2 €)',
  },
  content: {
    heroSubtitle: 'Numele pe care lumea l-a ținut minte',
    fullDescription:
      'Batak e un oraș de munte, de tăietori de lemne și constructori, al cărui nume ajunge în 1876 pe primele pagini ale Europei. Muzeul vorbește despre oamenii de dinainte și de după primăvara aceea: cum trăiau, de ce s-au răsculat și cum supraviețuitorii au ridicat totul din nou. Vizita e grea, dar e nevoie de ea. Cu copii, mergi încet și răspunde-le cinstit la întrebări.',
    history: [
      {
        title: 'Un sat de tăietori de lemne și de meșteri',
        year: 'Secolul al XIX-lea',
        text: 'Oamenii din Batak trăiesc din pădure. Taie scânduri, construiesc poduri și case și duc cherestea tocmai în Tracia. Au o școală bună, o biserică mare de piatră și siguranța celor care știu să facă orice cu mâinile.',
      },
      {
        year: 'Aprilie 1876',
        text: 'Satul se ridică împreună cu celelalte din al patrulea ținut revoluționar. Îl conduc voievodul Petăr Goranov și fruntașii locului. Câteva zile Batakul e liber, își pune străji pe dealuri și așteaptă un ajutor care nu vine.',
      },
      {
        title: 'Biserica Sveta Nedelia',
        year: 'Mai 1876',
        text: 'Bașbuzucii înconjoară satul. Ultimul adăpost al câtorva sute de oameni e biserica de piatră, ale cărei ziduri țin mult, dar nu până la capăt. Azi e la câteva minute de muzeu, și în ea nu e nevoie de cuvinte.',
      },
      {
        title: 'Lumea află',
        year: 'Vara lui 1876',
        text: 'Ziariști și diplomați ajung la Batak și descriu ce au văzut. Ziarele le retipăresc relatările, mii de oameni ies în piețele Angliei, iar Europa începe să întrebe de ce bulgarii nu au o țară a lor.',
      },
      {
        title: 'Viața de după',
        year: 'Azi',
        text: 'Supraviețuitorii se întorc și construiesc din nou. În muzeu, lângă arme și steaguri, stau ferăstraie, costume populare și leagăne, fiindcă amintirea Batakului e și amintirea oamenilor care aleg să rămână și să trăiască.',
      },
    ],
    relatedPeople: [
      {
        name: 'Petăr Goranov',
        role: 'Voievodul Batakului răsculat',
        connection: 'Organizează apărarea satului în aprilie și mai 1876.',
      },
      {
        name: 'Januarius MacGahan',
        role: 'Ziarist american (1844–1878)',
        quote: '„De la scrisoarea mea de ieri încoace m-am săturat de grozăvii.”',
        connection: 'Ajunge la Batak în vara lui 1876, iar reportajele lui fac înconjurul lumii.',
      },
      {
        name: 'Eugene Schuyler',
        role: 'Diplomat american (1840–1890)',
        connection: 'Cercetează faptele la fața locului, iar raportul lui confirmă ce au scris ziariștii.',
      },
      {
        role: 'Scriitor (1850–1921)',
        quote: '„Sunt din Batak, nene. Știi Batakul?”',
        connection: 'Povestește tragedia cu glasul unui copil rămas singur.',
      },
    ],
    nearbySites: [
      { distance: '150 m', description: 'Ultimul adăpost al oamenilor din Batak' },
      { distance: '900 m', description: 'Monument al răsculaților și al partizanilor' },
    ],
    nearbyAttractions: [
      {
        name: 'Lacul de acumulare Batak',
        distance: '7 km',
        description: 'Golfuri liniștite într-o pădure de pini',
      },
      { distance: '12 km', description: 'O peșteră mică și albă lângă orașul Peștera' },
      { distance: '15 km', description: 'Cetatea cu nume de porumbiță' },
      { distance: '22 km', description: 'Orașul meșterilor constructori' },
      {
        name: 'Lacul de acumulare Goliam Beglik',
        distance: '25 km',
        description: 'Un lac de munte de culoarea cerului',
      },
    ],
    restaurants: [
      {
        name: 'Birtul „Barca care așteaptă”',
        description: 'Pește și patatnik (plăcintă cu cartofi) lângă apă',
      },
      {
        name: 'Mehana „Căciula de mușchi”',
        description: 'Plăcintă rodopeană cu orez și ciuperci din pădure',
      },
      { name: 'Grătarul „Umbră pentru toți”', description: 'Mese sub molizi' },
      { name: 'Cofetăria „O mână de afine și un nor”', description: 'Dulceață de fructe de pădure' },
      {
        name: 'Hotel „Ceață cu balcon”',
        distance: '8 km',
        description: 'Vedere la lac, când se ridică ceața',
      },
      {
        name: 'Pensiunea „Șapte molizi și un leagăn”',
        distance: '500 m',
        description: 'O curte cu vedere spre munte',
      },
      {
        name: 'Hotel „Con de brad și fiul”',
        distance: '6 km',
        description: 'Camere în mijlocul pădurii de pini',
      },
    ],
    mission: {
      title: 'Misiune: glasul Batakului',
      description: 'Ascultă povestea până la capăt și spune-i-o altcuiva.',
      tasks: [
        { text: 'Intră în muzeu și citește măcar cinci dintre numele celor uciși' },
        { text: 'Fotografiază tunul vechi din muzeu' },
        { text: 'Mergi pe jos de la muzeu până la Biserica Sveta Nedelia' },
        {
          text: 'Răspunde: ce ziarist povestește lumii despre Batak?',
          quizQuestion: 'Ce ziarist descrie ce a văzut la Batak pentru ziarul „Daily News”?',
          quizAnswer: 'MacGahan',
          quizHint: 'E american, iar numele lui de familie începe cu „Mac”.',
        },
      ],
      reward: { badge: 'Un glas pentru Batak' },
    },
    funFact:
      'Vestea despre Batak ajunge și la un student din Anglia, Oscar Wilde. El scrie un sonet pentru creștinii uciși în Bulgaria, cu ani înainte să fie cunoscut în toată lumea.',
    quiz: { answers: ['Gladstone', 'Schuyler', 'Garibaldi'] },
  },
  gallery: [
    { caption: 'Un tun vechi din vremea răscoalei' },
    { caption: 'Holul muzeului, primul pas spre poveste' },
    { caption: 'Steaguri ale răsculaților, la etajul al doilea' },
    { caption: 'Panou despre Răscoala din Aprilie la Batak' },
    { caption: 'O statuie și o vitrină cu lucruri ale oamenilor din Batak' },
    { caption: 'Un butuc și un topor din vremea răscoalei' },
  ],
};
