import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Fosta cazarmă din Pleven are douăzeci și patru de săli, iar în ele încape tot nordul Bulgariei, de la dinții de mamut până la război. Cele mai puternice sunt sălile despre asediul din 1877, când Osman Pașa ține orașul aproape cinci luni. Lângă săbii și hărți sunt și lucruri obișnuite: scrisori, lulele, gamele de soldați. Coridorul lung e o plimbare prin zece mii de ani.',
    admission: '6 leve (3 €) / 3 leve (1,50 €) elevi',
  },
  content: {
    heroSubtitle: 'O cazarmă cucerită de mamuți',
    fullDescription:
      'Clădirea muzeului din Pleven e făcută pentru soldați și se cunoaște după coridor: lung, drept și gata de inspecție. Acum stau aliniați pe el dinți de mamut, mozaicuri romane, puști de haiduci și lăzi de zestre. Douăzeci și patru de săli sunt multe și nimeni nu se așteaptă să le ții minte. Alege trei lucruri pe care le-ai salva de la inundație și privește-le bine.',
    history: [
      {
        title: 'Fildeși lângă Dunăre',
        year: 'Epoca glaciară',
        text: 'În ținutul Pleven pasc mamuți cât îi lasă clima. Lasă în urma lor măsele cât pantoful unui uriaș. Copiii întreabă de obicei cum le spălau. Muzeografii n-au încă un răspuns.',
      },
      {
        title: 'O comedie pe podea',
        year: 'Secolul al III-lea',
        text: 'În bogatul oraș roman Ulpia Oescus, cineva comandă un mozaic cu o scenă dintr-o piesă de teatru. Piesa lui Menandru s-a pierdut, așa că pietricelele de pe podea sunt printre puținele lucruri rămase din ea.',
      },
      {
        title: 'Soldați cu mături',
        year: 'Anii 1880',
        text: 'După Eliberare, pe când orașul încă povestește despre generalul Skobelev și calul lui alb, se ridică o cazarmă mare pentru tânăra armată bulgară. Ea ține minte comenzi, cizme și un coridor care miroase a fasole. Niciun soldat de atunci nu bănuia că patul lui va ajunge vitrină.',
      },
      {
        title: 'Amatori cu lopeți',
        text: 'Învățători și orășeni întemeiază o societate arheologică. Sapă lângă vechiul drum roman, desenează, descriu și se ceartă pentru fiecare toartă de lut. Din patima lor crește muzeul.',
      },
      {
        title: 'O nouă numire',
        text: 'Muzeul se instalează în cazarmă și așază pentru prima dată totul la un loc. Armele se întorc în clădire, dar nu le mai împarte nimeni.',
      },
    ],
    relatedPeople: [
      {
        name: 'Anastas Hinov',
        role: 'Negustor și revoluționar (sec. XIX)',
        connection: 'Printre primii pe care Levski îi primește în comitetul secret din Pleven, în 1869.',
      },
      {
        name: 'Menandru',
        role: 'Dramaturg grec antic (sec. IV–III î.Hr.)',
        connection: 'O scenă dintr-o comedie pierdută a lui a rămas pe mozaicul de la Ulpia Oescus.',
      },
    ],
    nearbySites: [
      { name: 'Sala asediului', distance: '0 m', description: 'Hărți, săbii și un oraș flămând' },
      { name: 'Mozaicul de la Oescus', description: 'O comedie povestită cu pietricele' },
    ],
    nearbyAttractions: [
      { distance: '750 m', description: 'O biserică tăcută în amintirea soldaților' },
      { distance: '1,5 km', description: 'Bătălia care te înconjoară' },
      { name: 'Parcul Kailăka', distance: '4 km', description: 'Stânci, lacuri și umbră răcoroasă' },
    ],
    restaurants: [
      { name: 'Restaurantul „Raport la prânz”', description: 'Ciorbă de fasole, cum le place plutonierilor' },
      { name: 'Birtul „Mamutul și-a dat demisia”', description: 'Chebap cu vin și porții mari' },
      { name: 'Cafeneaua „Permisie”', description: 'Cafea fără apelul de seară' },
      {
        name: 'Hotel „Sala douăzeci și cinci”',
        distance: '450 m',
        description: 'Singura în care e voie să dormi',
      },
    ],
    mission: {
      title: 'Misiune: trei lucruri de pe un coridor',
      description: 'Alege ce ai salva din zece mii de ani.',
      tasks: [
        { text: 'Găsește o măsea de mamut și compar-o cu palma ta, prin vitrină' },
        { text: 'Fotografiază clădirea muzeului pe dinafară' },
        { text: 'Alege trei exponate și spune de ce le-ai salva' },
        {
          text: 'Răspunde: pentru cine s-a construit clădirea?',
          quizQuestion: 'Ce fel de clădire a fost muzeul înainte să fie muzeu?',
          quizAnswer: 'O cazarmă',
          quizHint: 'Acolo soldații dorm, învață și spală podeaua.',
        },
      ],
      reward: { badge: 'Cronicar din Pleven', title: 'Soldat al muzeului' },
    },
    funFact:
      'Mozaicul de la Ulpia Oescus arată o scenă dintr-o piesă al cărei text s-a pierdut. E ca și cum ai păstra afișul unui film pe care nimeni nu-l mai poate vedea.',
    quiz: { answers: ['Un spital', '', 'O gară', 'O școală'] },
  },
  gallery: [
    { caption: 'Vechea cazarmă, acum muzeul din Pleven' },
    { caption: 'Coloane ca în bogatul oraș roman Ulpia Oescus' },
    { caption: 'Monede romane din orașele de la Dunăre' },
  ],
};
