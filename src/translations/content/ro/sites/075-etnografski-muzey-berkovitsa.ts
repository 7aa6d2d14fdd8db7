import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Într-o casă de la mijlocul secolului al XIX-lea, Berkovița păstrează masa, vatra, covoarele și covata, de parcă gazdele au ieșit până la piață. Orașul era vestit pentru oalele lui, iar vitrina cu vase galbene, verzi și cafenii o dovedește. Se văd și șiretlicurile ținutului rece de sub Kom: velințe groase, uși joase, lăzi grele. Cerdacul privește drept spre muntele care hotărăște și vremea, și firea oamenilor.',
    admission: '3 leve (1,50 €)',
    tips: 'La o stradă de aici e casa în care a locuit Ivan Vazov. Vezi ambele muzee și cumpără ceva dulce cu zmeură: ținutul e vestit pentru zmeura lui.',
  },
  content: {
    heroSubtitle: 'Casa în care miroase a zmeură',
    fullDescription:
      'Casa din Berkovița e făcută pentru frig: velințe groase, uși joase și o vatră în jurul căreia se adună toată povestea. Pe rafturi strălucesc vase galbene și verzi, pentru care orașul era vestit. Gazdele parcă au ieșit doar până la piață. Dacă auzi pași în cerdac, probabil sunt ai tăi.',
    history: [
      {
        title: 'Oraș de olari',
        text: 'Meșterii din Berkovița îmbracă vasele în smalțuri vesele, ca să lumineze castronul și în cea mai cenușie iarnă. Marfa lor ajunge tocmai la Vidin și la Niš.',
      },
      {
        title: 'O casă cu cerdac',
        year: 'Mijlocul secolului al XIX-lea',
        text: 'Stăpânul construiește cu ochii la Kom. Muntele hotărăște când se seceră, când se spală rufe și când se amână nunta.',
      },
      {
        title: 'O ușă spre trecut',
        text: 'Casa devine muzeu. Se spală velințele, se lustruiesc căldările și se rânduiesc odăile cum erau iarna, când toată familia se strângea în jurul vetrei.',
      },
    ],
    relatedPeople: [
      {
        name: 'Gospodina din Berkovița',
        role: 'Păstrătoarea vetrei (sec. XIX)',
        connection: 'Știa modelele pe de rost și niciunul nu era desenat pe hârtie.',
      },
    ],
    nearbySites: [
      { distance: '100 m', description: 'Judecătorul care s-a făcut poet cu „Gramada”' },
      { name: 'Turnul cu ceas', distance: '300 m', description: 'Și azi dă de știre că e vremea prânzului' },
    ],
    nearbyAttractions: [
      { distance: '12 km', description: 'Vârful de unde pornește drumul lung spre mare' },
      { name: 'Pădurile de sub Kom', distance: '6 km', description: 'Brazi, pâraie și zmeură pe margini' },
    ],
    restaurants: [
      { name: 'Birtul „Cocoloș în oală”', description: 'Capama și pâine caldă' },
      { name: 'Grătarul „Căciula Komului”', description: 'Pleskavița cu vedere la nori' },
      { name: 'Cofetăria „Zmeură până la urechi”', description: 'Te întreabă câte felii, nu dacă vrei' },
      {
        name: 'Pensiunea „Velința mă învelește”',
        distance: '250 m',
        description: 'Pături mai grele decât valiza',
      },
    ],
    mission: {
      title: 'Misiune: oaspete de noapte',
      description: 'Pleci capul, intri și îți spui numele.',
      tasks: [
        { text: 'Treci prin ușa cea mai joasă fără să te lovești' },
        { text: 'Fotografiază un vas pestriț de Berkovița' },
        { text: 'Dezleagă taina băii: de unde vine apa caldă, dacă nu e robinet?' },
        {
          text: 'Spune ce se culege sub Kom',
          quizQuestion: 'Ce fruct dulce de pădure a făcut vestită Berkovița?',
          quizAnswer: 'Zmeura',
          quizHint: 'E roșie și goală pe dinăuntru, ca o căciuliță.',
        },
      ],
      reward: { badge: 'Oaspete în cerdac', title: 'Rudă pentru o seară' },
    },
    funFact:
      'Casa are o baie cu apă caldă și fără niciun robinet. Două chiupuri de lut sunt zidite în perete, iar de partea cealaltă arde soba din bucătărie: cât fierbe prânzul, apa se încălzește singură.',
    quiz: { answers: ['Smochina', '', 'Rodia', 'Duda'] },
  },
  gallery: [
    { caption: 'Vechea casă din Berkovița și oalele ei pestrițe' },
    { caption: 'Vatra care încălzește casa în iarna lungă' },
    { caption: 'O farfurie de sărbătoare cu smalț de Berkovița' },
  ],
};
