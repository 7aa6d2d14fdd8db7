import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Strelcea se răscoală pe 22 aprilie 1876, iar muzeul păstrează armele, steagul și numele oamenilor ei. Orășelul ține însă minte și o măreție mai veche: tumulul Jaba Moghila, în care s-a găsit un templu-mormânt tracic cu lei de piatră. Afli și despre culesul trandafirilor, despre izvoarele minerale și despre costumele din Sredna Gora.',
    admission: '1 levă (0,50 €) / 0,50 leve (0,25 €) elevi',
  },
  content: {
    heroSubtitle: 'Un orășel cu lei sub movilă',
    fullDescription:
      'Strelcea e mică și miroase a trandafiri, de aceea nimeni nu se așteaptă s-o găsească între lei de piatră și puști. Muzeul le adună sub un acoperiș: un mormânt tracic, un costum popular, un steag de răsculați. Apoi ieși, orașul își bea cafeaua, iar apa minerală curge caldă. Iar într-o vitrină tace trompeta cu care Panaiot Volov le-a dat semnalul răsculaților.',
    history: [
      {
        title: 'Leii din Jaba Moghila',
        year: 'Secolele V–IV î.Hr.',
        text: 'Sub un tumul cu nume vesel e mormântul unui nobil trac, iar deasupra intrării sunt ciopliți lei cu coame lungi. În fața ușii îl aștepta carul, cu cai cu tot.',
      },
      {
        title: 'Vecini de ambele părți',
        year: 'Secolul al XIX-lea',
        text: 'La Strelcea trăiesc bulgari și turci, curte lângă curte. Unii cresc oi, alții ară, iar apa caldă e a tuturor. În aprilie 1876, vecinătatea aceasta se termină într-o singură zi.',
      },
      {
        title: 'O răscoală din curte în curte',
        year: '22 aprilie 1876',
        text: 'Bat clopotele și încep lupte între oameni care ieri își împrumutau sare. Vine ajutor de la Panaghiuriște. Strelcea arde, iar pierderi sunt pe toate străzile.',
      },
      {
        title: 'Grâu, trandafiri și apă minerală',
        text: 'Orășelul se construiește din nou. Se plantează mai mulți trandafiri și se deschid băi. Pentru băi, oaspeții vin cu dureri de spate și pleacă cu o rețetă de dulceață de casă.',
      },
      {
        title: 'Argint în lada primăriei',
        year: 'Azi',
        text: 'Podoaba de argint a carului a zăcut mult timp într-o ladă încuiată la primărie și toată lumea a uitat de ea. În 2015, primarul a vrut să vadă ce e înăuntru. Dacă e vreme frumoasă, mergi și până la tumul, la marginea orașului.',
      },
    ],
    relatedPeople: [
      {
        name: 'Gheorghi Kitov',
        role: 'Arheolog (1943–2008)',
        connection: 'Cercetează tumulul Jaba Moghila și îi scoate din nou leii la lumină.',
      },
    ],
    nearbySites: [
      {
        name: 'Carul din Jaba Moghila',
        distance: '0 m',
        description: 'Patru roți și argint vechi de douăzeci și patru de veacuri',
      },
      { name: 'Sala răscoalei', description: 'Arme, un steag și nume de familie cunoscute' },
    ],
    nearbyAttractions: [
      { name: 'Jaba Moghila', distance: '2 km', description: 'Un mormânt tracic ascuns sub iarbă' },
      { distance: '15 km', description: 'Nouă vase de aur curat' },
      { distance: '20 km', description: 'Casa omului a cărui scrisoare ridică și Strelcea' },
    ],
    restaurants: [
      { name: 'Birtul „Broasca a zis mniam”', description: 'Tocană și pâine de casă' },
      { name: 'Mehana „Leu la dietă”', description: 'Salate, grătar și mult ardei' },
      { name: 'Cofetăria „Cerere în roz”', description: 'Rahat, sirop și apă cu gheață' },
      {
        name: 'Hotel „Perna caldă de abur”',
        distance: '500 m',
        description: 'Piscină cu apă minerală și camere liniștite',
      },
    ],
    mission: {
      title: 'Misiune: lei și trandafiri',
      description: 'Un car, o trompetă și o broască: găsește-le în ordinea asta.',
      tasks: [
        { text: 'Găsește carul din Jaba Moghila și numără-i roțile' },
        { text: 'Fotografiază clădirea muzeului' },
        { text: 'Găsește trompeta cu care Panaiot Volov le dă semnalul răsculaților' },
        {
          text: 'Răspunde: ce animal dă numele tumulului?',
          quizQuestion: 'Ce animal i-a dat numele tumulului cu lei de piatră de lângă Strelcea?',
          quizAnswer: 'O broască',
          quizHint: 'Sare, orăcăie și îi plac bălțile.',
        },
      ],
      reward: { badge: 'Paznicul leilor', title: 'Trandafirar din Strelcea' },
    },
    funFact:
      'Tumulul cu lei se cheamă Jaba, adică „broasca”, din pricina vecinilor. Cândva îl înconjura un șanț lat de treizeci de metri, plin cu apă, în care se orăcăia atât, că numele a rămas.',
    quiz: { answers: ['O broască țestoasă', 'Un leu', 'Un arici'] },
  },
  gallery: [
    { caption: 'Un tumul trac și un leu de piatră lângă Strelcea' },
    { caption: 'Un coș cu trandafiri, parfumul Strelcei în mai' },
    { caption: 'Apa minerală caldă care adună oaspeți de departe' },
  ],
};
