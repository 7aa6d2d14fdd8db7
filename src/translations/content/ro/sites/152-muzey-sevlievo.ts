import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Sevlievo își ține istoria în vechea școală a lui Hadji Stoian, construită în anii 1840. Sub bârnele ei groase stau descoperiri din Cetatea Hotalici, unelte de meșteșugari și amintiri din răscoală, când ținutul plătește cu zeci de spânzurați și surghiuniți. Vezi bine și cum un oraș de pielari și cultivatori de dovleci se face un oraș de fabrici.',
    admission: '3 leve (1,50 €) / 1,50 leve (0,75 €) redus',
    tips: 'Turnul cu ceas al orașului e din secolul al XVIII-lea și e la câteva minute de mers. De Cetatea Hotalici întreabă-l pe muzeograf: știe care drum e uscat.',
  },
  content: {
    heroSubtitle: 'O școală care încă n-a sunat de ieșire',
    fullDescription:
      'Muzeul din Sevlievo stă în vechea școală a lui Hadji Stoian, cu bârne groase cât un bivol. Orașul a fost meșter la piei și dovleci, apoi la robinete și chiuvete, și nu vede nicio contradicție. Aici găsești o podoabă medievală lângă o pușcă de răzvrătit. Întreabă-l pe muzeograf care e mai periculoasă.',
    history: [
      {
        title: 'Cizmarul dă o bucată din curte',
        year: 'Anii 1840',
        text: 'Hadji Stoian începe ca cizmar, se îmbogățește și ridică școala cu banii lui și pe pământul lui. Deasupra intrării dinspre răsărit stă și azi inscripția în piatră din 1844.',
      },
      {
        title: 'O pecete cu leu, mare cât o monedă',
        text: 'Comitetul din Sevlievo își comandă o pecete de alamă cu un leu ridicat în două labe. După răscoală, conducătorul lui, Stefan Peșev, și câțiva tovarăși sunt spânzurați. Pecetea a scăpat și e păstrată la muzeu.',
      },
      {
        title: 'Orașul produce',
        text: 'De la piei tăbăcite, Sevlievo trece la alamă și porțelan. Dacă deschizi un robinet undeva în lume, se poate să fie de aici.',
      },
    ],
    relatedPeople: [
      {
        name: 'Hadji Stoian Nikolov',
        role: 'Negustor și donator (sec. XIX)',
        connection: 'Nu lasă orașului un palat, ci bănci de școală.',
      },
    ],
    nearbySites: [
      {
        name: 'Turnul cu ceas',
        distance: '200 m',
        description: 'Ridicat în secolul al XVIII-lea, punctual după cum are chef',
      },
      { name: 'Podul de piatră peste Rosița', distance: '300 m', description: 'Opera lui Kolio Ficeto' },
    ],
    nearbyAttractions: [
      { distance: '5 km', description: 'Un oraș medieval în pădure' },
      { distance: '30 km', description: 'Trepte de turcoaz' },
    ],
    restaurants: [
      {
        name: 'Birtul „Dovleacul cere cuvântul”',
        description: 'Supă-cremă de dovleac și friptură pe placă de lut',
      },
      { name: 'Mehana „Piele și os, fără os”', distance: '250 m', description: 'Capama' },
      { name: 'Cofetăria „A zecea plăcintă cu dovleac”', description: 'Nouă s-au mâncat deja' },
      { name: 'Hotel „Robinetul nu picură”', distance: '400 m', description: 'Verifică. Chiar nu picură' },
    ],
    mission: {
      title: 'Misiune: clasa lui Hadji Stoian',
      description: 'Băncile nu mai sunt. Atenția se cere și acum.',
      tasks: [
        { text: 'Găsește inscripția de deasupra intrării dinspre răsărit și descifrează anul din ea' },
        { text: 'Fotografiază fațada vechii școli' },
        { text: 'Descoperă un lucru adus de la Hotalici și spune cine putea să-l poarte' },
        {
          text: 'Spune ce legumă e vedetă pe aici',
          quizQuestion: 'Cu ce legumă de toamnă fac glume cei din Sevlievo?',
          quizAnswer: 'Cu dovleacul',
          quizHint: 'De Halloween luminează pe dinăuntru.',
        },
      ],
      reward: { badge: 'Elev al lui Hadji Stoian', title: 'Bun la cântar' },
    },
    funFact:
      'La sărbătoarea dovleacului din Sevlievo se cântăresc uriași care nu încap în portbagaj. La sfârșit, toți se fac plăcintă.',
    quiz: { answers: ['Cu ceapa', 'Cu conopida', 'Cu ridichea'] },
  },
  gallery: [
    { caption: 'Vechea școală și turnul cu ceas din Sevlievo' },
    { caption: 'Podul de piatră peste Rosița, cu arcele lui largi' },
    { caption: 'O tăviță cu nisip pentru scris, de pe vremea când școala făcea economie la hârtie' },
  ],
};
