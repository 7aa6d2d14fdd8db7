import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Paraclisul din centrul orașului Pleven e o mulțumire de piatră pentru cei căzuți aici în 1877. În criptă se odihnesc oasele unor ostași ruși și români, cei mai mulți fără nume. E construit între 1903 și 1907, cu donații din toată țara. Picturile sunt calde și vii, iar jos, lângă sarcofag, e răcoare și liniște deplină.',
    admission: 'Gratuit',
  },
  content: {
    heroSubtitle: 'Liniște în mijlocul pieței mari',
    fullDescription:
      'Mausoleul e mic pentru piața lui și tocmai de aceea nu poți trece pe lângă el. Dungi roșii și albe, o intrare întunecată, câteva trepte în jos și dintr-odată orașul amuțește. Aici se odihnesc oasele unor soldați căzuți în luptele pentru Plevna din 1877, departe de casele lor. Intră fără grabă, chiar dacă ai doar cinci minute.',
    history: [
      {
        title: 'Orașul se face cetate',
        year: 'Iulie 1877',
        text: 'Osman Pașa intră în Pleven cu armata lui și în câteva zile îl încinge cu tranșee și redute. Trupele ruse atacă de trei ori și plătesc un preț cumplit. Militarii vor studia multă vreme luptele acestea dintre lanurile de porumb.',
      },
      {
        title: 'Cercul',
        year: 'Toamna lui 1877',
        text: 'În loc de alt asalt urmează asediul. Rușii și românii închid toate drumurile. În oraș se termină pâinea, lemnele și leacurile, iar soldații de ambele părți ale tranșeelor îngheață sub aceeași ploaie.',
      },
      {
        title: 'Ziua Plevnei',
        year: '10 decembrie 1877',
        text: 'Osman Pașa face o ultimă încercare să străpungă cercul, e rănit și se predă. Învingătorii îi dau sabia înapoi, în semn de respect. Orașul sărbătorește și azi ziua aceea, iar drumul războiului spre Balcan e deschis.',
      },
      {
        title: 'O biserică din donații',
        text: 'Peste treizeci de ani, mausoleul e sfințit. Banii i-au strâns oameni din toată țara. În osuar sunt așezate rămășițele unor oameni al căror nume, de cele mai multe ori, nu-l știe nimeni.',
      },
      {
        title: 'Picturi de rămas-bun',
        text: 'Picturile murale și sculptura în lemn dinăuntru sunt făcute de artiști și meșteri bulgari. Ridică ochii spre cupolă, apoi coboară-i spre sarcofag. Așa se trece prin mausoleu: de la lumină la tăcere.',
      },
    ],
    relatedPeople: [
      {
        name: 'Osman Pașa',
        role: 'Comandant otoman (1832–1900)',
        connection: 'Apără Plevna cinci luni și câștigă respectul adversarilor.',
      },
      {
        name: 'Mihail Skobelev',
        role: 'General rus (1843–1882)',
        connection:
          'Generalul alb, cum îi zic soldații, își conduce atacurile pe un cal alb. Numele lui îl poartă parcul de pe câmpul de luptă.',
      },
      {
        name: 'Eduard Totleben',
        role: 'General inginer (1818–1884)',
        quote: '„Un al patrulea asalt al Plevnei nu va mai fi.”',
        connection: 'Oprește atacurile sângeroase și conduce asediul care hotărăște bătălia.',
      },
      {
        name: 'Pencio Koicev',
        role: 'Arhitect (1876–1957)',
        connection:
          'Proiectează mausoleul la început de drum și îi dă o formă care amintește de bisericile bizantine.',
      },
    ],
    nearbySites: [
      { distance: '750 m', description: 'Istoria întregului ținut, în vechea cazarmă' },
      { distance: '2 km', description: 'Stai în mijlocul bătăliei' },
    ],
    nearbyAttractions: [
      { name: 'Parcul Kailăka', distance: '4 km', description: 'Stânci, lacuri și alei umbrite' },
      {
        name: 'Parcul Skobelev',
        distance: '1,5 km',
        description: 'Tunuri printre copacii de pe câmpul de luptă',
      },
    ],
    restaurants: [
      {
        name: 'Restaurantul „Podgoreanul cu căciulă cu coarne”',
        description: 'Brânză coaptă pe țiglă și vin de Pleven',
      },
      { name: 'Birtul „Somnul de la etajul doi”', description: 'Ciorbă de pește ca la Dunăre' },
      { name: 'Cofetăria „Fântână cu linguriță”', description: 'Înghețată lângă cascada din centru' },
      { name: 'Hotel „Cele cinci camere tăcute”', distance: '500 m', description: 'A șasea nu există' },
      {
        name: 'Hotel „Porumbelul cu cheile”',
        distance: '900 m',
        description: 'Etaj înalt cu vedere la piață',
      },
    ],
    mission: {
      title: 'Misiune: scrisoarea soldatului',
      description: 'Adu-le un omagiu oamenilor care nu s-au întors acasă.',
      tasks: [
        { text: 'Coboară la sarcofag și taci un minut' },
        { text: 'Fotografiază fațada mausoleului' },
        { text: 'Compune în gând o frază pe care soldatul ar scrie-o acasă' },
        { text: 'Fotografiază unul dintre tunurile vechi de lângă clădire' },
        {
          text: 'Răspunde: din ce două țări sunt soldații?',
          quizQuestion: 'Soldați din ce două țări se odihnesc în mausoleu?',
          quizAnswer: 'Rusia și România',
          quizHint: 'Una e vecina de peste Dunăre, cealaltă e mult mai mare.',
        },
      ],
      reward: { badge: 'Apărătorul păcii' },
    },
    funFact:
      'Mausoleul e și pe stema orașului Pleven. Puține orașe din lume și-au ales ca semn un loc în care oamenii vorbesc în șoaptă.',
    quiz: { answers: ['România și Grecia', 'Rusia și Serbia', '', 'Serbia și Grecia'] },
  },
  gallery: [
    { caption: 'Mausoleul Sfântul Gheorghe Purtătorul de Biruință din Pleven' },
    { caption: 'Un sfânt în cerc de aur, sub cupola mausoleului' },
    { caption: 'Un tun din război, tăcut în piață' },
    { caption: 'Mausoleul seara, când piața amuțește' },
  ],
};
