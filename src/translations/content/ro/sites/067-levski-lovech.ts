import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Loveci e capitala unui stat nevăzut, născocit și construit de Vasil Levski. De aici pleacă scrisorile, statutul și curierii comitetelor, iar muzeul din cartierul Varoșa îi păstrează sabia și documentele cu care lega sute de oameni într-o singură cauză. Cel mai tare simți tinerețea: Apostolul are treizeci și ceva de ani când plănuiește libertate pentru toate credințele și toate popoarele.',
    admission: '4 leve (2 €)',
  },
  content: {
    heroSubtitle: 'Capitala secretă de după porțile de lemn',
    fullDescription:
      'Dacă un jandarm otoman l-ar fi oprit în 1871 pe un om din Loveci cu întrebarea „Care e capitala?”, acela ar fi zis „Constantinopol” și ar fi zâmbit în sinea lui. Aici, după porțile din Varoșa, Vasil Levski pune la cale un stat de oameni care nu există încă. Muzeul îi păstrează sabia, hainele și scrisul. Uită-te la scris. E mărunt, strâns și nicio literă nu e de paradă.',
    history: [
      {
        title: 'Comitetul de sub streașină',
        text: 'La a doua lui călătorie, Levski strânge câțiva oameni din Loveci într-o odaie și îi pune să jure. Nu e nicio listă pe perete, niciun steag. E un om care ține minte numele și sunt oameni care știu să tacă.',
      },
      {
        title: 'Reguli pentru toți',
        text: 'Levski scrie un statut: cine ce plătește, cine de cine ascultă, ce pățește cel care trădează. Pune reguli și pentru el. Adevărata noutate e că și șeful poate fi pedepsit.',
      },
      {
        title: 'Podul cu acoperiș',
        text: 'Meșterul Kolio Ficeto construiește peste Osăm un pod de lemn cu prăvălii. Sub același acoperiș oamenii târguiesc și își șoptesc vești despre Apostolul care nu mai e. Podul de azi îi repetă ideea.',
      },
      {
        title: 'Războiul, acasă',
        text: 'Orașul e eliberat, pierdut și eliberat din nou, iar locuitorii plătesc scump. O parte dintre scrisorile și lucrurile lui Levski scapă fiindcă oameni obișnuiți le ascund în ziduri, în plăpumi și prin poduri.',
      },
      {
        title: 'Un muzeu în mahala',
        year: 'Anii 1950',
        text: 'În Varoșa se deschide un muzeu închinat Apostolului. Mai târziu primește o clădire mai mare, dar locul e același: la câțiva pași de casele în care a dormit. Stăpânii lor n-au putut multă vreme să spună nimănui că a fost acolo.',
      },
    ],
    relatedPeople: [
      {
        role: 'Apostolul libertății (1837–1873)',
        quote: '„Poporule????”',
        connection:
          'Face din Loveci centrul rețelei lui. Cuvântul cu patru semne de întrebare e din carnețelul lui de buzunar.',
      },
      {
        name: 'Velicika Hașnova',
        role: 'Curieră a comitetului (sec. XIX)',
        connection: 'Îl ascunde pe Apostol și îi duce scrisorile fără să trezească bănuieli.',
      },
      {
        name: 'Nikola Sirkov',
        role: 'Tovarăș de luptă al lui Levski (sec. XIX)',
        connection:
          'În casa lui trage Levski cel mai des. Nu e mare, dar pentru o ascunzătoare se găsește loc.',
      },
    ],
    nearbySites: [
      {
        name: 'Mahalaua veche Varoșa',
        distance: '0 m',
        description: 'Streșini roșii, curți și scări înguste',
      },
      {
        name: 'Cetatea din Loveci',
        distance: '400 m',
        description: 'Urcușul e greu, dar merită fiecare cotitură',
      },
    ],
    nearbyAttractions: [
      {
        name: 'Podul Acoperit',
        distance: '600 m',
        description: 'Singura stradă din țară peste un râu, cu acoperiș și vitrine',
      },
      { distance: '19 km', description: 'Hanul ultimei nopți de libertate' },
      { distance: '24 km', description: 'O peșteră uriașă, cu găuri în tavan' },
    ],
    restaurants: [
      { name: 'Birtul „Lada cu fund dublu”', description: 'Sub fasole mai e fasole' },
      {
        name: 'Mehana „Zece groși și o plecăciune”',
        description: 'Chebap ca la Loveci, la o socoteală care iese',
      },
      { name: 'Cofetăria „Semnătură cu cremă”', description: 'Bezele, eclere și peceți de zahăr' },
      { name: 'Pensiunea „Nume străin”', distance: '200 m', description: 'Se rezervă și sub pseudonim' },
      { name: 'Hotel „Streașină peste Osăm”', distance: '700 m', description: 'Camere liniștite spre râu' },
    ],
    mission: {
      title: 'Misiune: cifrul Apostolului',
      description: 'Fii pentru o oră om de încredere.',
      tasks: [
        { text: 'Uită-te prin vitrine și găsește o armă care a fost a lui Levski' },
        { text: 'Fotografiază o stradă din Varoșa sau statuia lui Levski' },
        { text: 'Născocește-ți un pseudonim secret și șoptește-l unui singur om' },
        {
          text: 'Răspunde: cu ce pseudonim semnează Levski?',
          quizQuestion: 'Cu ce pseudonim secret semnează Vasil Levski?',
          quizAnswer: 'Aslan Dervișoglu',
          quizHint: 'Primul cuvânt înseamnă „leu” pe turcește.',
        },
      ],
      reward: { badge: 'Curier din Loveci', title: 'Om din rețea' },
    },
    funFact:
      '„Aslan” înseamnă leu pe turcește, iar „Levski” vine tot de la leu. Apostolul își ascunde porecla chiar în pseudonim, sub nasul celor care îl caută.',
    quiz: { answers: ['Ciardafon cel Mare', '', '', 'Panaiot Hitov'] },
  },
  gallery: [
    { caption: 'Podul acoperit, pe care Loveciul trece râul fără să se ude' },
    { caption: 'Statuia lui Vasil Levski, deasupra orașului' },
    { caption: 'Statutul organizației secrete, scris pentru oameni liberi' },
  ],
};
