import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Trei arce de piatră sar peste Arda, lângă Ardino, de la începutul secolului al XVI-lea și nu s-au clintit încă. Podul are 56 m, iar arcul cel mai înalt se ridică la aproape doisprezece metri peste apă. Se spune că meșterul a terminat lucrarea tatălui zidind în ea umbra iubitei, iar altă poveste vede în piatră urma pasului diavolului. La prânz, oglindirea închide arcul într-un cerc întreg.',
    workingHours: 'Tot anul',
    admission: 'Gratuit',
    tips: 'De la Ardino sunt vreo 10 km, ultimii pe un drum îngust de pământ. Lângă pod râul e mic și bun de bălăcit: ia încălțări de schimb.',
  },
  content: {
    heroSubtitle: 'Un arc care la prânz se face cerc',
    fullDescription:
      'Podul de peste Arda are cinci sute de ani și se lipsește de balustradă. Râul îi ține loc de oglindă: când apa e liniștită, cele trei arce se închid în cercuri. Unii jură că în piatră e urma pasului diavolului. Alții caută umbra zidită de meșter. Toți coboară să se bălăcească.',
    history: [
      {
        title: 'Drum pentru caravane',
        year: 'Începutul secolului al XVI-lea',
        text: 'Sultanul Selim I poruncește să se ridice un pod pe drumul dintre țărmul egeean și Tracia de Sus. Îl trec caravane cu cai și măgari, iar parapetul de piatră e înalt de numai doisprezece centimetri.',
      },
      {
        title: 'Fără cuie, fără fier',
        year: 'Secolul al XVI-lea',
        text: 'Pietrele sunt niște pene care se sprijină singure. Cea mai de sus, cheia de boltă, le ține pe toate celelalte pur și simplu fiindcă nu vrea să cadă.',
      },
      {
        title: 'Urma pasului',
        year: 'Azi',
        text: 'Localnicii îți vor arăta o gaură pentru care diavolul n-a dat încă nicio explicație. Podul e monument de cultură, iar diavolul tace.',
      },
    ],
    relatedPeople: [
      {
        name: 'Dimităr din Nedelino',
        role: 'Meșterul constructor din legendă',
        connection: 'Termină podul tatălui său. Numele i-a rămas doar în povești, podul, nu.',
      },
    ],
    nearbySites: [
      {
        name: 'Vadul de sub pod',
        distance: '50 m',
        description: 'De gheață până la gleznă, de voie bună până la genunchi',
      },
      {
        name: 'Pasul diavolului',
        distance: '0 m',
        description: 'Întreabă un localnic, altfel se găsește greu',
      },
    ],
    nearbyAttractions: [
      { distance: '24 km', description: 'O cetate în cer' },
      { distance: '27 km', description: 'Un muzeu cu arcade pe care le-ar invidia și podul' },
    ],
    restaurants: [
      { name: 'Birtul „Diavolul și-a uitat pantoful”', distance: '8 km', description: 'Miel la proțap' },
      { name: 'Mehana „Cheia de boltă”', description: 'Fără ea cade tot meniul' },
      { name: 'Ceainăria „Umbră cu miere”', description: 'Ceai de munte și clătite groase' },
      { name: 'Pensiunea „Încet, podul doarme”', distance: '9 km', description: 'Arda te adoarme gratis' },
    ],
    mission: {
      title: 'Misiune: ața meșterului',
      description: 'Ai grijă de umbra ta. Aici se pricep la umbre.',
      tasks: [
        { text: 'Treci chiar pe mijlocul podului fără să faci nimănui umbră' },
        { text: 'Fotografiază arcul și oglindirea lui' },
        { text: 'Găsește cheia de boltă în arcul cel mai mare' },
        {
          text: 'Spune ce a zidit meșterul în pod',
          quizQuestion: 'Ce a zidit meșterul în pod, după legendă?',
          quizAnswer: 'Umbra iubitei lui',
          quizHint: 'O ai când e soare.',
        },
      ],
      reward: { badge: 'Trecere fără umbră', title: 'Prietenul Ardei' },
    },
    funFact:
      'Meșterii credeau că, dacă măsori cu ața umbra unui om și zidești ața, clădirea nu mai cade. De aceea, pe lângă șantiere oamenii treceau repede și aveau grijă să nu le bată soarele din spate.',
    quiz: { answers: ['O monedă de aur', 'O praștie și o piatră', 'Coarne de berbec'] },
  },
  gallery: [
    { caption: 'Podul Diavolului peste Arda, în liniștea serii' },
    { caption: 'Când apa e liniștită, arcele și oglindirile lor se fac cercuri' },
    { caption: 'Un cal pe drumul vechi: pe pod treceau doar cei curajoși' },
  ],
};
