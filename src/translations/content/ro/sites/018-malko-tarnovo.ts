import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Malko Tărnovo păstrează amintirea Strandjei în câteva case din epoca Renașterii naționale, strânse în jurul unei curți comune. În una sunt descoperirile trace de la Mișkova Niva, în alta, costume populare, țesături și cimpoaie, iar în a treia, răscoala de la Preobrajenie din 1903, când muntele are vreo douăzeci de zile republica lui. Muzeografii vorbesc despre răsculați ca despre rude și chiar așa sună.',
    workingHours: 'Vara: 08:00–17:00, Iarna: 08:00–12:00, 13:00–16:00',
    admission: '3–5 leve (1,50–2,50 €)',
  },
  content: {
    heroSubtitle: 'Strandja, așezată în câteva case',
    fullDescription:
      'Întâi vine pădurea, apoi altă pădure și abia la urmă orașul. La Malko Tărnovo, casele sunt îmbrăcate în scânduri, iar poveștile lor se spun cu voce joasă, lângă sobă. Muzeele te duc de la traci la răsculați și trec pe drum prin tălăngi de oi, inscripții de piatră și costume populare pestrițe ca Strandja toamna.',
    history: [
      {
        title: 'Un templu printre stejari',
        year: 'Secolele II–III',
        text: 'În locul numit Mișkova Niva, tracii și romanii lasă un mormânt de marmură și un sanctuar. Pietrele găsite acolo sunt azi în muzeu, iar ruinele stau încă printre stejari, foarte aproape de graniță.',
      },
      {
        title: 'Turme până la Marea Egee',
        text: 'Oamenii locului trăiesc din oi, lemn și meșteșuguri. Toamna, turmele coboară spre sud, primăvara se întorc. Casele îi așteaptă îmbrăcate în scânduri groase, împotriva umezelii.',
      },
      {
        title: 'Muntele ridică fruntea',
        year: 'August 1903',
        text: 'În timpul răscoalei de la Schimbarea la Față, în satele din jur se face o stăpânire liberă. Orașul însuși e plin de armată. Familiile trimit spre pădure pâine și vești, ascunse în cele mai obișnuite traiste.',
      },
      {
        title: 'Noua graniță',
        text: 'După Războaiele Balcanice, Malko Tărnovo intră în Bulgaria, iar multe dintre satele vecine rămân dincolo. Vin refugiați cu cântece, icoane și chei de la case pe care nu le vor mai descuia niciodată.',
      },
      {
        title: 'Pași pe jar',
        text: 'UNESCO recunoaște dansul nestinarilor din satul vecin Bălgari ca moștenire a omenirii. Dansul e un ritual, nu un truc: în muzeu o să vezi icoanele, cimpoiul și toba fără de care nu începe.',
      },
    ],
    relatedPeople: [
      {
        name: 'Mihail Gherdjikov',
        role: 'Voievod (1877–1947)',
        connection: 'Conduce cetele din Strandja în vara lui 1903.',
      },
      {
        name: 'Stamat Ikonomov',
        role: 'Voievod (sec. XIX–XX)',
        connection: 'E în conducerea răscoalei împreună cu Gherdjikov și cu Lazar Madjarov.',
      },
    ],
    nearbySites: [
      { name: 'Casele muzeului', distance: '0 m', description: 'Fiecare povestește altă Strandja' },
      { name: 'Mișkova Niva', distance: '5 km', description: 'Marmură în pădure' },
    ],
    nearbyAttractions: [
      { distance: '12 km', description: 'Poiana marii hotărâri' },
      { distance: '46 km', description: 'La capătul pădurii e marea' },
    ],
    restaurants: [
      { name: 'Birtul „Cimpoiul te poftește”', description: 'Cârnatul „moșul din Strandja” și pâine caldă' },
      { name: 'Mehana „Rododendron sub prag”', description: 'Fasole și hribi' },
      { name: 'Ceainăria „Oala cu miere de mană”', description: 'Ceai cu miere groasă de pădure' },
      { name: 'Pensiunea „Cămașa de stejar”', distance: '200 m', description: 'Scânduri, pături și liniște' },
    ],
    mission: {
      title: 'Misiune: drumul prin Strandja',
      description: 'Citește muntele în lemn, lână și marmură.',
      tasks: [
        { text: 'Găsește un cimpoi sau o tobă și închipuie-ți primul sunet' },
        { text: 'Fotografiază casa de lemn a muzeului' },
        { text: 'Alege un model de pe un costum popular și descrie-l fără să spui culorile' },
        {
          text: 'Răspunde: pe ce dansează nestinarii?',
          quizQuestion: 'Pe ce dansează desculți nestinarii?',
          quizAnswer: 'Jar',
          quizHint: 'Rămâne după ce se stinge focul.',
        },
      ],
      reward: { badge: 'Scânteie din Strandja', title: 'Prietenul cimpoiului' },
    },
    funFact:
      'Mierea de mană din Strandja aproape că nu vine din flori. Albinele o strâng din pădurile de stejar și ea se face închisă ca apusul deasupra muntelui.',
    quiz: { answers: ['Sticlă spartă', 'Pietre de râu', '', 'Zăpadă'] },
  },
  gallery: [
    { caption: 'O casă din epoca Renașterii, la muzeul din Malko Tărnovo' },
    { caption: 'Un steag al Răscoalei de Sfântul Ilie și de la Schimbarea la Față' },
    { caption: 'Costum popular din Strandja, cu șorț țesut' },
    { caption: 'Nestinari: un dans cu picioarele goale pe jar' },
    { caption: 'Zidurile de piatră ale sanctuarului Mișkova Niva' },
    { caption: 'Pădurile de stejar din Strandja, după acoperișuri' },
  ],
};
