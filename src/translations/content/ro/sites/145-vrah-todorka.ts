import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Todorka se ridică drept deasupra orașului Bansko, iar schiorii trec pe coastele ei fără să știe că are o legendă. Se povestește despre o fată care a ales muntele în locul silniciei și i-a dat vârfului numele. Are 2.746 m și e mai tăcută decât vecinul ei, Vihren, iar de pe creastă se văd lacuri de ambele părți.',
    workingHours: 'Tot anul (vara pentru urcare)',
    admission: 'Telescaun: 20 de leve (10 €) dus-întors',
    tips: 'Drumul cel mai scurt e dinspre zona de schi, când merge telescaunul. Ultima parte e pe bolovani, așa că ia încălțări cu talpă tare.',
  },
  content: {
    heroSubtitle: 'O fată cu rochie de granit',
    fullDescription:
      'Vihren e vecinul alb, iar Todorka, cea cenușie: aici se termină marmura și începe granitul. De la hotelurile din Bansko o vezi prima, cu pârtii la poale și pietre pe umeri. Are 2.746 de metri. Sus nu e nici telescaun, nici chioșc, doar vânt și două lacuri mici, cărora localnicii le zic ochii ei.',
    history: [
      {
        title: 'Ghețarul pleacă',
        year: 'Acum vreo 10.000 de ani',
        text: 'Gheața coboară pe văile Bănderița și Demianița, roade piatra din două părți și lasă vârful ca pe o casă țuguiată între două jgheaburi. Apoi se topește și uită aici zeci de lacuri.',
      },
      {
        title: 'Todorka nu coboară',
        text: 'Tradiția vorbește despre o fată care a fugit în munte ca să nu trăiască de silă cu un străin. Au căutat-o jos, au strigat-o pe nume și până la urmă i-au dat numele ei vârfului.',
      },
      {
        title: 'Pădurea se face parc',
        text: 'Statul pune sub ocrotire partea din Pirin de lângă Vihren, iar în curând parcul îi cuprinde și pe vecinii lui. Din 1983, muntele e pe lista UNESCO.',
      },
      {
        title: 'O pârtie pentru campioni',
        year: 'Secolul al XXI-lea',
        text: 'Pe coasta de nord coboară o pârtie botezată după italianul Alberto Tomba. Pe ea se țin concursuri de Cupă Mondială, iar iarna coasta răsună de tălăngi. Pe vârf, în același timp, e atâta liniște, că îți auzi căciula.',
      },
    ],
    relatedPeople: [
      {
        name: 'Alberto Tomba',
        role: 'Campion olimpic la schi (n. 1966)',
        connection: 'Pârtia de concurs de pe coasta Todorkăi îi poartă numele.',
      },
      {
        name: 'Kostadin Baikușev',
        role: 'Pădurar (sec. XIX–XX)',
        connection: 'Măsoară și descrie pinul bătrân din valea de sub vârf. Azi copacul îi poartă numele.',
      },
    ],
    nearbySites: [
      {
        name: 'Lacurile Ochii Todorkăi',
        distance: '1 km',
        description: 'Două pupile întunecate sub creastă',
      },
      { name: 'Poiana Bănderița', distance: '4 km', description: 'Ultimul loc drept înainte de urcuș' },
    ],
    nearbyAttractions: [
      { name: 'Pinul lui Baikușev', description: 'Un copac de peste o mie de ani' },
      { distance: '4,9 km', description: 'Întâiul vârf al Pirinului, din marmură' },
      { distance: '12 km', description: 'Chilia în care învață carte un mare dascăl' },
    ],
    restaurants: [
      { name: 'Birtul „Capra neagră nu stă la coadă”', description: 'Fasole, cârnați și loc pentru bețe' },
      { name: 'Mehana „Două nasuri înghețate”', description: 'Capama la foc mic' },
      { name: 'Ceainăria „Termosul și-a adus aminte”', description: 'Cimbrișor, măceșe și mănuși uscate' },
      {
        name: 'Cabana „A doua pereche de ciorapi”',
        distance: '5 km',
        description: 'Cameră comună și multe deșteptătoare matinale',
      },
      {
        name: 'Hotel „Fulg de nea la recepție”',
        distance: '11 km',
        description: 'O sanie de lemn atârnă în hol',
      },
    ],
    mission: {
      title: 'Misiune: ochii Todorkăi',
      description:
        'Pe vârf urcă montaniarzi cu experiență, pe vreme uscată. Sarcinile se pot face și din Poiana Bănderița.',
      tasks: [
        { text: 'Găsește Todorka printre vârfuri și arată unde se termină pădurea' },
        { text: 'Fotografiază vârful fără să ieși de pe potecă' },
        { text: 'Descoperă granit cenușiu și marmură albă și compară-le fără să iei vreo pietricică' },
        {
          text: 'Răspunde: ce sunt „ochii” Todorkăi?',
          quizQuestion: 'Ce sunt, de fapt, Ochii Todorkăi de sub vârf?',
          quizAnswer: 'Lacuri',
          quizHint: 'Sunt plini de apă și privesc spre cer.',
        },
      ],
      reward: { badge: 'Cosiță de granit', title: 'Prietenul Todorkăi' },
    },
    funFact:
      'Despre pinul lui Baikușev, de sub vârf, se crede că are vreo 1.300 de ani, aproape cât Bulgaria. De atunci nu s-a mutat nici măcar un centimetru.',
    quiz: { answers: ['Peșteri', 'Izvoare', 'Ferestre în stâncă'] },
  },
  gallery: [
    { caption: 'Creasta înzăpezită a Todorkăi, deasupra norilor' },
    { caption: 'Cele două lacuri de sub vârf, numite Ochii Todorkăi' },
    { caption: 'O cabană cu schiurile rezemate de perete: iarna, coasta nu doarme' },
  ],
};
