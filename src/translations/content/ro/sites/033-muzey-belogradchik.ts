import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Casa lui Panov, din 1810, e printre cele mai vechi din Belogradcik și stă la poalele stâncilor roșii. Muzeul dinăuntru arată cum se trăia în ținutul acesta, între vie, stână și cetate: oale de lut, țesături, arme și podoabe. Sunt și lucruri din răscoala de la 1850, când țăranii din nord-vest se ridică împotriva stăpânilor pământului lor și plătesc scump.',
    admission: '2 leve (1 €) / ghid 5 leve (2,50 €)',
  },
  content: {
    heroSubtitle: 'Un cerdac în fața stâncilor roșii',
    fullDescription:
      'Casa lui Panov e din 1810, iar de la ferestrele ei se vede un vecin cum nu mai are nimeni: o pădure de stânci roșii. Înăuntru totul e pe măsura omului. O masă joasă, o velință grea, o pușcă pe perete și o ladă de mireasă. După ea, cetatea de sus pare de două ori mai mare.',
    history: [
      {
        title: 'Un cerdac pentru toate',
        text: 'Casa e ridicată din piatră și lemn, cu un cerdac larg. În cerdac se dormea, se înșira tutun, se primeau musafiri și se urmărea vremea de deasupra stâncilor.',
      },
      {
        title: 'Vara răscoalei',
        text: 'Țăranii din ținuturile Vidin, Belogradcik și Lom se ridică pentru pământul lor. Pornesc cu coase, furci și puține puști. Lângă cetate îi întâmpină tunurile, iar sfârșitul e sângeros.',
      },
      {
        title: 'Podoabe din satele din jur',
        text: 'Casa se face muzeu. În odăi se așază țesături, arme și podoabe din satele din jur, iar cerdacul rămâne același: cel mai frumos loc din toată clădirea.',
      },
    ],
    relatedPeople: [
      {
        name: 'Un meșter olar',
        role: 'Meșteșugar fără nume (sec. XIX)',
        connection:
          'Nu și-a semnat vasele. Numele lui e uitat, dar străchinile îi sunt încă întregi și stau în muzeu.',
      },
    ],
    nearbySites: [
      { distance: '800 m', description: 'O cetate la care jumătate din ziduri le-a făcut natura' },
      { name: 'Cerdacul', distance: '0 m', description: 'Cel mai bun loc de ceartă despre vreme' },
    ],
    nearbyAttractions: [
      { distance: '17 km', description: 'O peșteră cu desene și vin' },
      { distance: '41 km', description: 'O mănăstire sub muntele aurarilor' },
      { name: 'Stânca „Madona”', distance: '2 km', description: 'Privește-o din lateral, pe înserat' },
    ],
    restaurants: [
      { name: 'Birtul „Stânca mai vrea o porție”', description: 'Mămăligă cu brânză și jumări' },
      {
        name: 'Grătarul „Călugărul a comandat”',
        distance: '400 m',
        description: 'Mititei pentru care merită să ieși din stâncă',
      },
      { name: 'Cafeneaua „Piatră roșie, zahăr alb”', description: 'Dulceață de smochine și priveliște' },
      {
        name: 'Pensiunea „Călărețul încă n-a descălecat”',
        distance: '500 m',
        description: 'Un cerdac din care se așteaptă răsăritul',
      },
    ],
    mission: {
      title: 'Misiune: oaspete în Casa lui Panov',
      description: 'Poartă-te frumos: aici stăpânii se mai pot întoarce.',
      tasks: [
        { text: 'Stai în cerdac și numără stâncile care seamănă cu oameni' },
        { text: 'Fotografiază un vas vechi de lut cu trei culori' },
        { text: 'Găsește un lucru care făcea ce face azi telefonul tău' },
        {
          text: 'Răspunde: unde se dormea, se lucra și se urmărea vremea?',
          quizQuestion:
            'Ce parte a Casei lui Panov servea pentru dormit, pentru musafiri și pentru înșirat tutunul?',
          quizHint: 'Are acoperiș, dar îi lipsește un perete.',
        },
      ],
      reward: { badge: 'Gazdă pentru o oră', title: 'Prietenul Casei lui Panov' },
    },
    funFact:
      'Meșterii din Belogradcik își pictau oalele cu galben, maro și verde. Privește-le de aproape: sunt chiar culorile stâncilor, ale mușchiului și ale viței pe care le vedeau din prag.',
    quiz: { answers: ['Pivnița', '', 'Podul casei', 'Cămara'] },
  },
  gallery: [
    { caption: 'Casa lui Panov, cu cerdacul larg în fața stâncilor' },
    { caption: 'O masă joasă la care se strânge toată familia' },
    { caption: 'O farfurie pestriță din atelierul unui olar de aici' },
  ],
};
