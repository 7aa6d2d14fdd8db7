import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Într-o poiană de lângă râul Veleka, în vara lui 1903, delegați din toată Strandja hotărăsc să se ridice la luptă. Printre ei sunt Mihail Gherdjikov, Lazar Madjarov și Stamat Ikonomov. Răscoala izbucnește în noaptea dinaintea Schimbării la Față și rămâne în istorie cu numele sărbătorii. Azi, la Petrova Niva sunt un monument, un paraclis și un mic muzeu, iar în fiecare august poiana se umple din nou.',
    workingHours: 'Tot anul',
    admission: '2 leve (1 €)',
  },
  content: {
    heroSubtitle: 'Poiana în care Strandja hotărăște',
    fullDescription:
      'Drumul spre Petrova Niva trece prin atâta pădure, că înțelegi de ce a fost aleasă. Nu sunt sală, scaune și paznici la ușă, doar stejari și o poiană largă. În vara lui 1903, oameni din sate apropiate și îndepărtate urcă pe ascuns ca să ia o hotărâre din care nu mai e întoarcere. Monumentul e alb și se vede abia când ieși dintre copaci.',
    history: [
      {
        title: 'Un congres fără acoperiș',
        year: '28–30 iunie 1903',
        text: 'Trei zile se ceartă delegații dacă au destule puști. N-au. Știu însă că în Macedonia răscoala e deja hotărâtă. Dacă Strandja tace, Macedonia va rămâne singură.',
      },
      {
        title: 'În noaptea dinaintea sărbătorii',
        year: 'August 1903',
        text: 'De Schimbarea la Față, cetele atacă posturi și cazărmi, iar stâlpii de telegraf cad unul după altul. Satele coc pâine pentru răsculați, iar copiii duc vești cusute în tivuri.',
      },
      {
        title: 'Douăzeci de zile mai drepte',
        text: 'Satele eliberate își aleg singure conducerea. Mâncarea se împarte, datoriile vechi se uită, iar bulgarii și grecii se apără unii pe alții. Mai târziu, oamenii îi vor spune Republica din Strandja.',
      },
      {
        title: 'Drumul peste graniță',
        year: 'Septembrie 1903',
        text: 'Vine o armată numeroasă și răscoala e înăbușită. Sate întregi sunt arse, iar mii de familii trec în Bulgaria liberă, ducând copii, icoane și ce apucă mâinile.',
      },
      {
        title: 'Locul întoarcerii',
        text: 'În poiană se ridică un monument, iar mai târziu și un paraclis. În fiecare august vin aici nepoții și strănepoții refugiaților. Cimpoiul cântă, dar întâi se citește lista cu nume.',
      },
    ],
    relatedPeople: [
      {
        name: 'Mihail Gherdjikov',
        role: 'Voievod (1877–1947)',
        connection:
          'E printre conducătorii răscoalei din Strandja. În poiana asta se ceartă, convinge și își ia răspunderea.',
      },
      {
        name: 'Gheorghi Kondolov',
        role: 'Voievod din Strandja (1858–1903)',
        connection: 'Ia parte la congres și piere încă din primele zile ale răscoalei.',
      },
    ],
    nearbySites: [
      { name: 'Monumentul', distance: '0 m', description: 'Piatra albă de la marginea poienii' },
      { name: 'Paraclisul', distance: '100 m', description: 'O lumânare pentru cei care nu s-au întors' },
    ],
    nearbyAttractions: [
      { name: 'Râul Veleka', distance: '3 km', description: 'Apă iute sub copaci bătrâni' },
      { distance: '12 km', description: 'Steag, puști și cimpoaie' },
      { distance: '39 km', description: 'Un oraș de pescari chiar lângă Strandja' },
    ],
    restaurants: [
      { name: 'Birtul „Mandja tușii Ianka”', description: 'Mâncăruri din Strandja la oală' },
      { name: 'Mehana „Stejarul ascultă”', description: 'Fasole, pâine și miere de mană' },
      { name: 'Ceainăria „Rododendronul”', description: 'Ceai din ierburi de pădure' },
      { name: 'Pensiunea „Veleka în vis”', distance: '5 km', description: 'Un râu, niciun semnal' },
    ],
    mission: {
      title: 'Misiune: delegatul din ultimul sat',
      description: 'Ajungi în poiană și auzi ce au hotărât.',
      tasks: [
        { text: 'Găsește monumentul și citește ce scrie pe el' },
        { text: 'Fotografiază monumentul de la Petrova Niva' },
        { text: 'Alege-ți un copac de la marginea poienii și ghicește cine ar sta acolo de pază' },
        {
          text: 'Răspunde: de ce sărbătoare începe răscoala?',
          quizQuestion: 'De ce sărbătoare a Bisericii izbucnește răscoala din Strandja, în 1903?',
          quizAnswer: 'Schimbarea la Față',
          quizHint: 'E în august, și de la ea vine numele răscoalei.',
        },
      ],
      reward: { badge: 'Glas din Strandja', title: 'Delegat la Petrova Niva' },
    },
    funFact:
      'Cântecul „Iasen mesets veci izgriava”, despre luna limpede care răsare, povestește despre Strandja și cetele ei. Oamenii locului îl cântă în picioare, așa că, dacă îl auzi, lasă lingura și ridică-te.',
    quiz: { answers: ['Sfântul Gheorghe', 'Paștele', 'Crăciunul'] },
  },
  gallery: [
    { caption: 'Monumentul și paraclisul din poiana Petrova Niva' },
    { caption: 'Stejarii sub care delegații hotărăsc răscoala' },
    { caption: 'Paraclisul mic în care se aprind lumânări pentru cei căzuți' },
  ],
};
