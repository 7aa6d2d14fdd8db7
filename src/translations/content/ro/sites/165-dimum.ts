import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Lângă Belene, pe malul Dunării, romanii țineau o cetate mică și o vamă cu numele Dimum. Aici se plăteau taxe pentru tot ce trecea granița, iar funcționarii scriau mărfurile cu nu mai puțin zel decât cei de azi. Săpăturile arată ziduri, peceți și monede ale unor oameni veniți din tot imperiul. Peste ziduri crește iarba, iar peste apă începe insula Persin, cu păsările ei.',
    workingHours: 'Tot anul',
    admission: 'Gratuit',
    tips: 'Partea dezgropată se vede într-un sfert de oră. Leag-o de parcul natural Persina, unde primăvara cuibăresc pelicani creți.',
  },
  content: {
    heroSubtitle: 'O vamă la care se oprește și azi',
    fullDescription:
      'Pe malul Dunării, la Belene, funcționarul Romei număra amfore, robi, miere și grâu. Fiecare barcă plătea. Acum vama e doar puțină atenție: un zid jos, o podea de piatră, vedere spre o insulă cu pelicani. Într-un sfert de oră ai văzut tot. Apoi tot îți mai vine să privești apa.',
    history: [
      {
        title: 'Tribul dimensilor',
        year: 'Înainte de Roma',
        text: 'Pe mal trăiesc niște oameni al căror nume va rămâne în numele cetății. Prind pește, pasc cai și știu fiecare vad.',
      },
      {
        title: 'Marginea imperiului',
        year: 'Secolele I–IV',
        text: 'Un detașament călare păzește vama. Prin ea intră mărfuri scumpe pentru armată, iar grâul câmpiei pleacă spre restul lumii. Funcționarii notează și una, și alta.',
      },
      {
        title: 'Lopeți și pelicani',
        year: 'Secolul al XXI-lea',
        text: 'Săpăturile scot la lumină ziduri, peceți și monede din locuri îndepărtate. Peste apă, pe insula Persin, se întorc pelicanii creți. Ei nu-și declară peștele.',
      },
    ],
    relatedPeople: [
      {
        name: 'Vameșul din Dimum',
        role: 'Slujbaș al Romei',
        connection: 'Scrisul lui nu s-a păstrat. Bănuiala, cu siguranță.',
      },
    ],
    nearbySites: [
      { name: 'Zidul castelului roman', distance: '0 m', description: 'Zid jos, slujbă înaltă' },
      { name: 'Insula Persin', distance: '1 km', description: 'Bălți, păsări și poteci interzise' },
    ],
    nearbyAttractions: [
      { distance: '23 km', description: 'Casa Norocosului' },
      { name: 'Malul Dunării', distance: '200 m', description: 'Bancurile de nisip își schimbă locul' },
    ],
    restaurants: [
      { name: 'Birtul „Nimic de declarat”', description: 'Șalău prăjit până se face auriu' },
      { name: 'Mehana „Vamă cu ardei iute”', distance: '600 m', description: 'Ciorbă de Dunăre' },
      { name: 'Cafeneaua „Ștampilă pe spumă”', description: 'Tare, scurtă, romană' },
      { name: 'Hotel „Pelicanul cu bagaje”', description: 'Camere spre fluviu și un apus lung' },
    ],
    mission: {
      title: 'Misiune: ceva de declarat?',
      description: 'Deschide rucsacul. Imperiul vrea să știe.',
      tasks: [
        { text: 'Anunță pentru ce marfă ai cere vamă' },
        { text: 'Fotografiază zidul împreună cu Dunărea' },
        { text: 'Găsește o pasăre care trece granița fără să plătească' },
        {
          text: 'Spune pentru ce se plătea aici',
          quizQuestion: 'Ce strângeau funcționarii romani la Dimum?',
          quizAnswer: 'Vamă pentru mărfuri',
          quizHint: 'Se găsește și azi pe aeroporturi.',
        },
      ],
      reward: { badge: 'Contrabandist cinstit', title: 'Scribul de la graniță' },
    },
    funFact:
      'Pentru orice marfă, negustorul plătea o parte din prețul ei. De aceea unele bărci mergeau noaptea, fără felinar și cu un pasager foarte tăcut. Contrabanda e aproape la fel de veche ca vama.',
    quiz: { answers: ['Apă pentru băile romane', 'Cai pentru armată', '', 'Pește pentru palat'] },
  },
  gallery: [
    { caption: 'Rămășițele castelului roman Dimum, deasupra malului Dunării' },
    { caption: 'Un pelican de pe insula Persin, oaspete care nu plătește vamă' },
    { caption: 'O amforă: vameșul număra fiecare vas coborât pe mal' },
    { caption: 'O barcă pe Dunăre, hotarul unui imperiu' },
  ],
};
