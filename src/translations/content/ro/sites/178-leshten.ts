import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Leșten e un sat mic din Rodopi, cu acoperișuri de piatră și o priveliște spre Pirin pentru care lumea vine de departe. Casele au fost salvate una câte una și azi primesc oaspeți. Biserica Sfânta Parascheva e din prima jumătate a secolului al XIX-lea, iar puțin mai încolo stă rotunjoara Casă de Lut, parcă meșterită de un copil cu o grămadă foarte mare de lut.',
    workingHours: 'Tot anul',
    admission: 'Gratuit',
    tips: 'Lasă mașina la intrarea în sat: străzile sunt înguste și abrupte. Kovacevița e la vreo 8 km pe același drum și merită abaterea.',
  },
  content: {
    heroSubtitle: 'Un sat care se aprinde fereastră cu fereastră',
    fullDescription:
      'La Leșten n-ai de ce să te grăbești: strada principală se face în cinci minute, dacă nu te oprești, dar te vei opri. Lespezi pe acoperișuri, porți de lemn, viță, o pisică. În secolul trecut, oamenii coboară la orașe și ferestrele se sting. Apoi cineva aprinde o lampă în prima casă reparată, altcineva, în cea de alături, și satul hotărăște să rămână.',
    history: [
      {
        title: 'Case din ce se găsește',
        year: 'Secolul al XIX-lea',
        text: 'Jos construiesc cu piatră, sus, cu lemn și chirpici, iar peste toate pun lespezi grele. Nu fiindcă e la modă, ci fiindcă muntele tocmai asta dă. Acum vin oameni din celălalt capăt al lumii să le fotografieze.',
      },
      {
        title: 'O biserică pentru Sfânta Vineri',
        year: 'Prima jumătate a secolului al XIX-lea',
        text: 'Satul ridică o biserică pentru Sfânta Parascheva, căreia poporul îi spune Petka, adică Sfânta Vineri. Pe dinafară e modestă, înăuntru are tavan de lemn și o catapeteasmă sculptată. Meșterii n-au semnat.',
      },
      {
        title: 'Ferestrele se sting',
        text: 'Tinerii pleacă la lucru, școala se închide, buruienile intră fără să le cheme nimeni. La un moment dat, gospodarii care întâmpină iarna aici sunt mai puțini decât degetele de la mâini.',
      },
      {
        title: 'Leșten se trezește',
        year: 'Din anii ’90',
        text: 'Casele vechi încep să fie reparate cu lespezi și grinzi adevărate și se deschid pentru oaspeți. Puțin mai încolo de sat răsare și una nouă de tot, rotundă, din lut și paie. Seamănă cu o ciupercă care a citit o carte de arhitectură.',
      },
    ],
    relatedPeople: [
      {
        name: 'Sfânta Parascheva',
        role: 'Sfânta numită Petka',
        connection:
          'Ei îi e închinată vechea biserică a satului. Poporul o socotește ocrotitoarea femeilor și a treburilor casei.',
      },
    ],
    nearbySites: [
      {
        name: 'Biserica Sfânta Parascheva',
        distance: '100 m',
        description: 'Tavan de lemn și lespezi răcoroase',
      },
      { name: 'Casa de Lut', distance: '500 m', description: 'Nu are niciun colț ascuțit' },
    ],
    nearbyAttractions: [
      {
        name: 'Kovacevița',
        distance: '8 km',
        description: 'Case înalte care își întind streșinile una alteia',
      },
      { distance: '14 km', description: 'Tălăngile și bâlciurile vechiului Nevrokop' },
      { name: 'Râul Mesta', distance: '6 km', description: 'Șerpuiește între Pirin și Rodopi' },
    ],
    restaurants: [
      {
        name: 'Mehana „Tigaia știe drumul”',
        description: 'Patatnik (plăcintă cu cartofi) cu coaja crocantă',
      },
      {
        name: 'Birtul „Linte, în mod excepțional”',
        description: '„Leșta” înseamnă linte: la Leșten nu se poate fără ea',
      },
      { name: 'Cafeneaua „Pirinul pe scaunul din față”', description: 'Dulceață de smochine verzi' },
      {
        name: 'Pensiunea „Lespede cu lespede”',
        distance: '150 m',
        description: 'Ziduri groase și somn lung',
      },
      {
        name: 'Pensiunea „Fără televizor, cu greieri”',
        distance: '250 m',
        description: 'Programul de seară începe pe întuneric',
      },
    ],
    mission: {
      title: 'Misiune: lampagiu pentru o zi',
      description: 'Fă ocolul satului și află care fereastră s-a aprins prima.',
      tasks: [
        { text: 'Găsește trei porți diferite și alege la care ai bate' },
        { text: 'Fotografiază un acoperiș de piatră cu muntele din spatele lui' },
        { text: 'Așază-te un minut fără să vorbești și numără câte sunete diferite auzi' },
        {
          text: 'Răspunde: din ce e făcută casa rotundă?',
          quizQuestion: 'Din ce material e făcută casa rotunjită de lângă Leșten?',
          quizAnswer: 'Lut',
          quizHint: 'Din el se fac și oalele.',
        },
      ],
      reward: { badge: 'Fereastră luminată', title: 'Vecin din Leșten' },
    },
    funFact:
      'Lespezile de pe un asemenea acoperiș cântăresc cât câteva automobile. De aceea se aleg întâi grinzile și abia apoi culoarea perdelelor.',
    quiz: { answers: ['Sticlă', '', 'Marmură', 'Metal'] },
  },
  gallery: [
    { caption: 'Casa de lut din Leșten, la apus, deasupra Mestei' },
    { caption: 'Modesta biserică Sfânta Parascheva, de la marginea satului' },
    { caption: 'O vatră aprinsă într-una dintre casele reparate' },
  ],
};
