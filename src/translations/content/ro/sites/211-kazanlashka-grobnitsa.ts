import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Soldații care sapă o tranșee lângă Kazanlâk, în 1944, străpung pământul și văd un călăreț pictat. Așa iese la lumină mormântul de la sfârșitul secolului al IV-lea înainte de Hristos, cu cea mai bine păstrată pictură elenistică din Balcani. Pe cupolă, un bărbat și o femeie se țin de mână la ultimul lor ospăț, iar deasupra capetelor le gonesc care de luptă, fără să ajungă la țintă. Originalul e ținut la temperatură constantă și se deschide rar, de aceea lângă el e construită o copie exactă, în care intri fără grijă. UNESCO îl primește în lista sa în 1979.',
    workingHours: '09:00–17:00 (zilnic)',
    admission: '6 leve (3 €). Originalul se deschide rar, cu bilet separat.',
    tips: 'Uită-te la mâinile perechii: gestul lor e mai frumos decât aurul. În jur, în Valea Regilor Traci, mai sunt morminte, printre ele Goliama Kosmatka al lui Seuthes al III-lea, la vreo 10 km.',
  },
  content: {
    heroSubtitle: 'Nuntă și rămas-bun sub aceeași cupolă',
    fullDescription:
      'Cea mai vestită cameră din Kazanlâk e mai mică decât una de copii. Sub cupola ei rotundă, un nobil trac și soția lui stau față în față, ținându-se de mână, iar spre ei vin slujnice, muzicanți și cai. Pictorul a lucrat doar cu câteva culori, dar chipurile sunt vii și după douăzeci și trei de veacuri. În copia exactă de lângă original poți rămâne cât vrei.',
    history: [
      {
        title: 'O casă pentru un ultim drum',
        year: 'Secolul al IV-lea î.Hr.',
        text: 'Zidarii așază cărămizile așa încât fiecare cerc să fie mai strâmt decât cel de sub el, până se închide cerul. Apoi vine pictorul. Lucrează pe tencuială udă și n-are dreptul să greșească.',
      },
      {
        title: 'Movila tace',
        text: 'Mormântul e acoperit cu pământ, iar deasupra crește iarbă. Hoții găsesc totuși drumul spre aur, dar culorile nu se fură. Ciobanii își duc turmele pe deal și nu bănuiesc că sub picioarele lor cântă niște muzicante.',
      },
      {
        title: 'Lopata lovește cărămida',
        year: '19 aprilie 1944',
        text: 'Soldații sapă pentru nevoile războiului pe dealul Tiulbeto. Unul dintre ei se uită prin gaură cu felinarul și întâlnește privirea unui om pictat. În toiul războiului, savanți și pictori se grăbesc să salveze tencuiala.',
      },
      {
        title: 'Geamănul',
        text: 'Răsuflarea vizitatorilor strică vopselele vechi, de aceea în apropiere s-a construit o copie la aceeași mărime. Pictorii repetă fiecare figură și, odată cu ea, fiecare crăpătură.',
      },
      {
        title: 'Valea cu o mie de movile',
        year: 'Azi',
        text: 'În jurul Kazanlâkului se ridică atâtea movile trace, că lumea îi zice locului Valea Regilor. Multe n-au fost încă deschise. Când mergi cu mașina, uită-te la dâmburile rotunde din mijlocul ogoarelor.',
      },
    ],
    relatedPeople: [
      {
        name: 'Seuthes al III-lea',
        role: 'Rege trac (sec. IV–III î.Hr.)',
        connection:
          'E îngropat sub altă movilă, la vreo zece kilometri de aici. Pentru cine s-a făcut mormântul acesta nu se știe: pesemne că au trăit pe vremea lui.',
      },
      {
        name: 'Gheorghi Kitov',
        role: 'Arheolog (1943–2008)',
        connection:
          'Ani la rând cercetează movilele văii, iar în 2004 descoperă, nu departe de aici, chiar mormântul lui Seuthes al III-lea.',
      },
    ],
    nearbySites: [
      {
        name: 'Copia mormântului',
        distance: '50 m',
        description: 'Aceleași figuri, dar cu dreptul să te minunezi pe îndelete',
      },
      { name: 'Parcul Tiulbeto', distance: '0 m', description: 'Dealul sub care a stat taina' },
    ],
    nearbyAttractions: [
      { distance: '350 m', description: 'Cazane de aramă, trandafiri și un parfum care rămâne pe haine' },
      {
        name: 'Mormântul Goliama Kosmatka',
        distance: '10 km',
        description: 'Uși de marmură și un coridor lung spre un rege',
      },
      {
        name: 'Lacul de acumulare Koprinka',
        distance: '9 km',
        description: 'Sub apa lui zace capitala lui Seuthes',
      },
    ],
    restaurants: [
      { name: 'Restaurantul „Rodie pentru doi”', description: 'Masă tracă fără discursuri de înmormântare' },
      { name: 'Birtul „Roata carului de luptă”', description: 'Fripturi și supe-cremă aproape de parc' },
      { name: 'Cofetăria „Praf de trandafir”', description: 'Înghețată de culoarea petalelor' },
      {
        name: 'Hotel „Slujitorul tăcut”',
        distance: '600 m',
        description: 'Un mic dejun care vine exact la timp',
      },
      {
        name: 'Pensiunea „Movila cu horn”',
        distance: '1,5 km',
        description: 'Acoperiș jos, curte mare și greieri',
      },
    ],
    mission: {
      title: 'Misiune: oaspeți la masă',
      description: 'Intră la un ospăț care ține de mai bine de douăzeci și trei de veacuri.',
      tasks: [
        { text: 'Stai sub cupola copiei și găsește-i pe cei doi care se țin de mână' },
        { text: 'Fotografiază intrarea în mormânt sau în copia lui' },
        { text: 'Găsește femeia care aduce fructe și ghicește măcar unul dintre ele' },
        {
          text: 'Răspunde: ce gonește sus de tot, sub cupolă?',
          quizQuestion: 'Ce se întrece în cerc sus de tot, sub cupola mormântului?',
          quizAnswer: 'Care de luptă',
          quizHint: 'Au câte două roți și câte doi cai.',
        },
      ],
      reward: { badge: 'Oaspete la masă', title: 'Prietenul tracilor' },
    },
    funFact:
      'Carele de sub cupolă se fugăresc în cerc, așa că niciunul nu e primul și niciunul nu e ultimul. Cursa ține din secolul al IV-lea î.Hr.',
    quiz: { answers: ['Bărci', 'Alergători', '', 'Elefanți'] },
  },
  gallery: [
    { caption: 'Cupola pictată a mormântului de la Kazanlâk' },
    { caption: 'O movilă tracă din Valea Regilor' },
    { caption: 'Cai ca aceia care merg în cerc sub cupolă' },
  ],
};
