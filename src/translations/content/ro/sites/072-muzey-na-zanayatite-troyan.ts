import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Vestita picătură de Troian se naște când smalțul curge pe vasul ud, iar meșterul îl lasă în drumul lui. Muzeul din Troian te lămurește despre asta și despre încă vreo zece meșteșuguri: olărit, sculptură în lemn, fierărie, țesut, pielărie. Lucrurile sunt așezate așa încât să vezi drumul de la bulgărele de lut la ulciorul de nuntă. Unele farfurii vechi parcă sunt făcute săptămâna trecută.',
    admission: '3 leve (1,50 €)',
    tips: 'Cumpără un castron dintr-un atelier din oraș, nu de la tarabă: meșterii semnează dedesubt. Muzeul e în piața mare, lângă râu.',
  },
  content: {
    heroSubtitle: 'Orașul care a lăsat picătura să cadă',
    fullDescription:
      'Modelul de Troian e o greșeală de care s-au îndrăgostit toți: smalțul curge, meșterul nu-l oprește și castronul iese mai frumos. La muzeu vezi cum lutul, lemnul, lâna și fierul trec prin mâinile cuiva și ies lucruri. Uită-te la mâinile din fotografii. Sunt cea mai veche unealtă de aici.',
    history: [
      {
        title: 'Lut lângă râu',
        year: 'Secolul al XVIII-lea',
        text: 'În jurul orașului Troian sunt pământ bun, păduri pentru cuptoare și drum spre piețe. Olarii se înmulțesc atât, că fiecare mahala are modelul ei.',
      },
      {
        title: 'Farfurii învelite în paie',
        year: 'Secolele XIX–XX',
        text: 'Meșteșugarii pornesc pe la iarmaroace. Vasele lor merg cu carele pe drumuri de munte și scapă întregi mai des decât ar crede lumea.',
      },
      {
        title: 'Înainte să fie aruncate',
        year: 'Din 1962',
        text: 'Orașul strânge cuptoare, războaie de țesut și ciocane înainte să le arunce cineva. Câteva ateliere merg și azi mai departe de unde se termină vitrina.',
      },
    ],
    relatedPeople: [
      {
        name: 'Olarul din Troian',
        role: 'Meșterul picăturii',
        connection: 'Semna dedesubt, unde nu se uită nimeni cât mănâncă.',
      },
    ],
    nearbySites: [
      {
        name: 'Atelierele de olărit',
        distance: '500 m',
        description: 'Uneori te lasă să învârți și tu roata',
      },
      { name: 'Râul Beli Osăm', distance: '100 m', description: 'Din el vin și apa, și lutul' },
    ],
    nearbyAttractions: [
      { distance: '9 km', description: 'Lemn sculptat și picturi sub munte' },
      { description: 'Urși care nu mușcă' },
    ],
    restaurants: [
      { name: 'Birtul „Castronul e semnat”', description: 'Capama în vas de lut' },
      { name: 'Mehana „Pruna se dă drept țuică”', distance: '200 m', description: 'Cârnăciori de Troian' },
      { name: 'Cafeneaua „Smalț cu caramel”', description: 'Aici picătura e dulce' },
      {
        name: 'Hotel „Roata s-a oprit să doarmă”',
        distance: '450 m',
        description: 'Mic, liniștit și cu ceșci groase',
      },
    ],
    mission: {
      title: 'Misiune: ucenici la lucru',
      description: 'Aici greșelile se ard în cuptor și se fac modele.',
      tasks: [
        { text: 'Găsește cel mai mic și cel mai mare vas' },
        { text: 'Fotografiază podoaba care curge' },
        { text: 'Fă din mâini mișcarea roții de olar până când altcineva ghicește meșteșugul' },
        {
          text: 'Spune cum se cheamă modelul',
          quizQuestion: 'Cum se numește vestita podoabă de pe vasele din Troian?',
          quizAnswer: 'Picătură',
          quizHint: 'Cade și din robinet.',
        },
      ],
      reward: { badge: 'Ucenic cu mâini curate', title: 'Prietenul lutului' },
    },
    funFact:
      'Smalțul se topește la un foc de peste nouă sute de grade. Niciun meșter nu știe exact unde se va opri picătura. De aceea nu există două castroane de Troian la fel, nici măcar în același serviciu.',
    quiz: { answers: ['', 'Plasă', 'Val', 'Os de pește'] },
  },
  gallery: [
    { caption: 'O farfurie cu picătura de Troian, la Muzeul Meșteșugurilor' },
    { caption: 'Un ulcior cu smalț care își alege singur drumul' },
    { caption: 'Un război de țesut care cunoaște fiecare mână din familie' },
  ],
};
