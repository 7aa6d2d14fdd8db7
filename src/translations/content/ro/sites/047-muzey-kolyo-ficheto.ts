import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Nikola Ficev din Drianovo, pe care toată lumea îl știe drept Kolio Ficeto, ridică poduri și biserici fără să fi învățat la vreun arhitect. Muzeul arată machete ale podului de la Biala, ale unor biserici și clopotnițe și îți explică șiretlicurile lui cu modele care se mișcă. Cea mai vestită e coloana care se învârte: dacă nu se mai învârte, zidul s-a mișcat. În oraș e și Casa Lafciev, îmbinată aproape toată din lemn și fără cuie.',
    admission: '4 leve (2 €)',
  },
  content: {
    heroSubtitle: 'Meșterul care învăța piatra să danseze',
    fullDescription:
      'Kolio Ficeto rămâne de mic orfan, învață de la meșteri și la treizeci și ceva de ani construiește deja singur. Biserici, clopotnițe, hanuri și poduri, iar multe dintre ele sunt încă la datorie. La muzeul din Drianovo, unde s-a născut, poți pune mâna pe modele și poți spune „aha”. Apoi, afară, te vei uita altfel la poduri.',
    history: [
      {
        title: 'Băiatul cu ciocanul',
        year: 'cca 1800',
        text: 'Nikola Ficev se naște la Drianovo, un oraș de zidari. La zece ani dă deja pietre la mână, la șaptesprezece le așază mai bine decât meșterul lui.',
      },
      {
        title: 'Podul de la Biala',
        text: 'Paisprezece arcade de piatră trec peste Iantra, împodobite cu o lebădă, un leu, un grifon și o nimfă. Înainte să pună prima piatră, meșterul a făcut podul din ceară, ca să socotească cât o să coste.',
      },
      {
        title: 'Prăvălii deasupra râului',
        text: 'La Loveci, Ficeto face un pod acoperit, cu prăvălii pe el. Orașul poate de acum să treacă Osămul și să-și facă târguielile dintr-odată, fără să se ude.',
      },
    ],
    relatedPeople: [
      {
        name: 'Kolio Ficeto',
        role: 'Meșter constructor (cca 1800–1881)',
        connection:
          'La treizeci și șase de ani e recunoscut ca meșter, și de atunci toți îi spun usta Kolio, meșterul Kolio.',
      },
    ],
    nearbySites: [
      { distance: '6,4 km', description: 'O mănăstire pe care răsculații au ținut-o nouă zile' },
      { name: 'Casa Lafciev', distance: '200 m', description: 'Lemn îmbinat aproape fără cuie' },
    ],
    nearbyAttractions: [
      { distance: '6,8 km', description: 'Oamenii au trăit și sub pământ' },
      { distance: '16 km', description: 'Acoperișuri de lespezi și liniște' },
    ],
    restaurants: [
      { name: 'Birtul „Firul cu plumb nu minte”', description: 'Ghiveci măsurat din ochi' },
      { name: 'Mehana „Schele și sarmale”', distance: '150 m', description: 'Porții pentru meșteri' },
      { name: 'Cafeneaua „Coloana se învârte”', description: 'Tortul la fel' },
      {
        name: 'Pensiunea „Ațipeala zidarului”',
        distance: '400 m',
        description: 'Camere cu grinzi care țin minte',
      },
    ],
    mission: {
      title: 'Misiune: taina coloanei',
      description: 'Meșterul nu explică. Arată o dată și așteaptă.',
      tasks: [
        { text: 'Învârte coloana de pe o machetă și verifică dacă muzeul stă bine' },
        { text: 'Fotografiază macheta unui pod și numără-i arcadele' },
        { text: 'Construiește un turn din trei lucruri pe care le ai în buzunare' },
        {
          text: 'Spune ce face coloana când totul e în regulă',
          quizQuestion: 'Ce face vestita coloană a lui Kolio Ficeto cât timp clădirea e zdravănă?',
          quizAnswer: 'Se învârte',
          quizHint: 'Același lucru îl face și titirezul.',
        },
      ],
      reward: { badge: 'Ucenicul lui Ficeto', title: 'Zdravăn ca un pod' },
    },
    funFact:
      'Când un funcționar turc a întrebat cât o să coste podul de la Biala, meșterul a cerut de câteva ori mai puțin decât inginerii străini. Iar la întrebarea cu ce garantează, a răspuns: cu capul. Podul s-a făcut, iar capul a rămas la locul lui.',
    quiz: { answers: ['Stă neclintită', 'Scârțâie', '', 'Se înclină'] },
  },
  gallery: [
    { caption: 'O casă și un pod: două lucruri pe care Ficeto le face pentru veacuri' },
    { caption: 'Arcade de piatră pe sub care râul trece fără grabă' },
    { caption: 'Podul acoperit din Loveci, cu prăvălii deasupra apei' },
    { caption: 'O clopotniță cum a ridicat Ficeto prin toată țara' },
  ],
};
