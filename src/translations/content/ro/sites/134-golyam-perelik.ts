import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Goliam Perelik e cel mai înalt vârf din Rodopi, 2.191 de metri, și unul dintre puținele care nu se lasă cucerite până la capăt. Chiar în creștet e un obiectiv militar, așa că turiștii se opresc puțin mai jos. Priveliștea nu pierde nimic: păduri moi, poieni și șiruri de munți până la Marea Egee. Coastele sunt rotunjite și lungi, bune pentru mers liniștit și pentru afine.',
    workingHours: 'Tot anul (vara pentru drumeții)',
    admission: 'Gratuit',
    tips: 'Pornește de la cabana Perelik și urmează marcajul, fără să treci de garduri. Iarna, traseul e potrivit pentru rachete de zăpadă.',
  },
  content: {
    heroSubtitle: 'Un uriaș care nu te lasă până în creștet',
    fullDescription:
      'Goliam Perelik e cel mai înalt vârf din Rodopi și cel mai puțin lăudăros. N-are nas ascuțit, n-are colți, doar o spinare lungă și verde, până la 2.191 de metri. În creștet e un obiectiv militar, așa că turistul se oprește mai jos și privește de acolo. Nu pierde nimic. Dealurile se înșiră până în Grecia, iar pajiștile miros a cimbrișor și a sandviș uitat.',
    history: [
      {
        title: 'Un munte fără coate ascuțite',
        year: 'Acum milioane de ani',
        text: 'Rodopii sunt bătrâni și timpul i-a netezit. Pe creastă nu te cațări, ci mergi, mergi și la un moment dat bagi de seamă că mai sus nu e. O asemenea înălțime vine încet.',
      },
      {
        title: 'Oi cu priveliște mai bună decât a noastră',
        year: 'Până la începutul secolului al XX-lea',
        text: 'Vara, pe coaste sună turme. Ciobanii dorm lângă foc și cunosc vremea după botul câinelui. Dimineața, ceața e jos, iar munții par niște insule.',
      },
      {
        title: 'Creasta își schimbă țara',
        text: 'După Războiul Balcanic, partea aceasta a Rodopilor intră între granițele Bulgariei. Hărțile se desenează din nou, iar iarba crește ca înainte. Doar turmele merg de acum pe alte drumuri.',
      },
      {
        title: 'Vârful e de serviciu',
        text: 'În locul cel mai înalt se așază militarii. Turiștilor le rămân potecile marcate, cabana și frumosul obicei de a nu sări garduri. Vârful se salută de departe.',
      },
    ],
    relatedPeople: [
      {
        name: 'Ciobanii din Rodopi',
        role: 'Locuitorii de vară ai crestei',
        connection: 'Veacuri la rând își urcă aici turmele și lasă nume de izvoare, dealuri și poieni.',
      },
    ],
    nearbySites: [
      { name: 'Cabana Perelik', distance: '2,5 km', description: 'Ciorbă, cișmea și o hartă pe perete' },
      {
        name: 'Poienile cu cimbrișor',
        distance: '100 m',
        description: 'Un miros pe care îl găsești apoi în buzunar',
      },
    ],
    nearbyAttractions: [
      { distance: '12 km', description: 'Un sat locuit de cimpoaie și măști' },
      { description: 'Stânci în fața cărora lumea se face albastră' },
      { distance: '13 km', description: 'Un vârf care are lift' },
    ],
    restaurants: [
      {
        name: 'Birtul „S-a întors sandvișul”',
        distance: '3 km',
        description: 'Patatnik (plăcintă cu cartofi) și iaurt din vas de lut',
      },
      { name: 'Grătarul „Campion până la gard”', description: 'Mititei cu temperament domol' },
      {
        name: 'Ceainăria „Cimbrișor în buzunarul stâng”',
        description: 'Ceai de Mursala și dulceață de măceșe',
      },
      {
        name: 'Cabana „Insula de deasupra ceții”',
        distance: '4 km',
        description: 'Priciuri, o sobă și o dimineață fără mare',
      },
    ],
    mission: {
      title: 'Misiune: un uriaș blând',
      description: 'Mergi până unde e voie și vezi mai mult decât te așteptai.',
      tasks: [
        { text: 'Găsește marcajul și mergi tot timpul numai după el' },
        { text: 'Fotografiază priveliștea, fără instalațiile militare' },
        { text: 'Găsește cimbrișor și miroase-l fără să-l culegi' },
        {
          text: 'Răspunde: în ce munți e Goliam Perelik cel mai înalt?',
          quizQuestion: 'Ce munți îl au pe Goliam Perelik drept cel mai înalt vârf?',
          quizAnswer: 'Rodopii',
          quizHint: 'Sunt ai lui Orfeu, ai cimpoiului și ai plăcintei cu cartofi.',
        },
      ],
      reward: { badge: 'Creastă verde', title: 'Primul din Rodopi' },
    },
    funFact:
      'Ceaiul de Mursala poartă numele dealului Mursala, de prin apropiere. Azi e crescut în grădini, ca să rămână și pe stânci.',
  },
  gallery: [
    { caption: 'Cupole albe pe creștetul lui Goliam Perelik' },
    { caption: 'O turmă de vară în poienile cu cimbrișor de sub vârf' },
    { caption: 'Cabana Perelik printre molizi, la distanță de un ceai' },
  ],
};
